/*
 * Shows two slides side by side, each as wide as the page, and leaves the swiping to the browser's
 * scrolling and scroll snapping. The scroll handler turns the position into shown, which lights
 * the matching dot. Control runs one way: setting shown moves no slide. The button on the second
 * slide pushes the tabs page.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';

/** Two slides with a message of the state's government. */
@Component({
  selector: 'page-cmmessage',
  imports: [IonContent],
  template: `
    <ion-content [scrollY]="false">
      <div class="slides" #slides (scroll)="shown = slides.scrollLeft > slides.clientWidth / 2 ? 1 : 0">
        <section>
          <img src="images/logo.svg" alt="" width="110" height="110">
          <h1>Urban services for every citizen</h1>
          <p>The state's mission for digital towns brings all municipalities together in one place: apply, pay and
            follow your requests from wherever you are.</p>
          <p>Every town, large or small, answers in the same way, in the language that you choose.</p>
        </section>
        <section>
          <img src="images/portrait.svg" alt="" width="150" height="150">
          <h1>The Chief Minister</h1>
          <h2>Government of Vandara</h2>
          <p>“Good service begins where the queue ends.”</p>
          <button type="button" class="button" (click)="goHome()">Done</button>
        </section>
      </div>
      <div class="dots" aria-hidden="true"><span [class.on]="shown === 0"></span><span [class.on]="shown === 1"></span></div>
    </ion-content>
  `,
  styles: `
    .slides { display: flex; height: 100%; overflow-x: auto; scroll-snap-type: x mandatory }
    section { flex: 0 0 100%; scroll-snap-align: start; display: flex; flex-direction: column; align-items: center;
      justify-content: center; text-align: center; padding: 24px 24px 64px; overflow-y: auto }
    h1 { font-size: 1.5rem; margin: 20px 0 4px }
    h2 { font-size: 1rem; font-weight: 400; margin: 0 0 12px }
    .button { min-width: 160px; margin-top: 24px }
    .dots { position: absolute; bottom: 24px; left: 0; right: 0; display: flex; justify-content: center; gap: 8px }
    .dots span { width: 10px; height: 10px; border-radius: 50%; background: var(--app-line) }
    .dots .on { background: var(--app-deep-blue) }
  `,
})
export class CMMessagePage {
  private readonly navCtrl = injectPageStack();
  /**
   * Index of the slide that fills more than half of the width. With a clientWidth of 400, a
   * scrollLeft of 200 still gives 0 and 201 gives 1. The comparison knows just these two values,
   * so a third slide would need another calculation and another dot.
   */
  protected shown = 0;

  goHome(): void {
    // The page name is a string, so the compiler may not notice when the target is renamed. The
    // promise is dropped on purpose: nothing here depends on its end.
    void this.navCtrl.push('TabsPage');
  }
}
