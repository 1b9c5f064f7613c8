import { ApplicationRef, Injectable, ViewRef, inject } from '@angular/core';
import { AngularDelegate } from '@ionic/angular/common';

/**
 * Puts pages on their stacks. One that can't start would stay there unseen, take every tap, and end every later
 * drawing of the app. So it is taken away at once, and its stack tells of it by the event "pageFailed".
 */
@Injectable()
export class PageDelegate extends AngularDelegate {
  private readonly app = inject(ApplicationRef);

  override create(...injectors: Parameters<AngularDelegate['create']>) {
    const delegate = super.create(...injectors);
    // Nowhere else can the view of a page be had before its first drawing.
    delegate['applicationRef'] = { attachView: (view: ViewRef) => this.draw(view) } as ApplicationRef;
    const attach = delegate.attachViewToDom.bind(delegate);
    delegate.attachViewToDom = async (stack: HTMLElement, ...page) => {
      try {
        return await attach(stack, ...page);
      } catch (error) {
        stack.dispatchEvent(new CustomEvent('pageFailed'));
        throw error;
      }
    };
    return delegate;
  }

  private draw(view: ViewRef): void {
    this.app.attachView(view);
    try {
      view.detectChanges();
    } catch (error) {
      view.destroy();
      throw error;
    }
  }
}
