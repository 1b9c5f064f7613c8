/*
 * Drives a real ion-nav through PageStack with three pages that break at different moments: while
 * they are constructed, in ngOnInit, and while the template is read. Each run pushes a healthy
 * page, then a broken one, then a healthy one again, to show that the failed page leaves nothing
 * behind on the stack or in the app.
 */
import { ApplicationRef, Component, OnDestroy, OnInit, ViewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { IonNav } from '@ionic/angular/ion-nav';
import { PageFetching } from '../common/nav/page-fetching';
import { PageRegistry, PageStack } from '../common/nav/page-stack';
import { LogUtil } from '../common/util/log-util';
import { provideIonic } from './ionic';

const fail = () => {
  throw new Error('no name');
};

@Component({ selector: 'page-list', template: '' })
class ListPage {}

@Component({ selector: 'page-one', template: '' })
class UnmadePage {
  readonly name = fail();
}

@Component({ selector: 'page-two', template: '' })
class UnreadyPage implements OnDestroy, OnInit {
  ngOnInit(): void {
    fail();
  }

  /**
   * Cleaning up after the failed start throws as well, and the page has to leave the stack even
   * then.
   */
  ngOnDestroy(): void {
    fail();
  }
}

@Component({ selector: 'page-three', template: '{{ name }}' })
class UndrawnPage {
  get name(): string {
    return fail();
  }
}

@Component({ selector: 'app-shell', imports: [IonNav], template: '<ion-nav></ion-nav>' })
class Shell {
  @ViewChild(IonNav, { static: true }) nav!: IonNav;
}

it.each([['made', UnmadePage], ['ready', UnreadyPage], ['drawn', UndrawnPage]])(
  'a page that can not be %s leaves the one below as it was, and the next one opens', async (_, page) => {
    vi.spyOn(LogUtil, 'error').mockReturnValue();
    TestBed.configureTestingModule({ providers: [provideIonic({ animated: false })] });
    const { nativeElement, componentInstance: { nav } } = TestBed.createComponent(Shell);
    document.body.append(nativeElement);
    const told = vi.fn();
    // A CustomEvent does not bubble unless told to, so an ancestor of the stack hears it only in
    // the capture phase.
    nativeElement.addEventListener('pageFailed', told, { capture: true });
    const stack = new PageStack(nav, {} as PageRegistry, new PageFetching(), nativeElement);
    const pages = () => [...nativeElement.firstElementChild.children].map(({ localName }: Element) => localName);

    await stack.push(ListPage);
    await stack.push(page);
    expect([pages(), told.mock.calls.length]).toEqual([['page-list'], 1]);
    // A broken view that was still attached to the application would throw again here.
    expect(() => TestBed.inject(ApplicationRef).tick()).not.toThrow();
    await stack.push(ListPage);
    expect(pages()).toEqual(['page-list', 'page-list']);
  });
