/*
 * Draws an icon button for a home screen's bar, with a badge only when the count is above zero.
 * The icon is hidden from assistive technology, so the spoken name comes from the label: label
 * "Notices" with count 3 is read as "Notices: 3". There is no output of its own; the native click
 * bubbles up to the host element.
 */
import { Component, Input } from '@angular/core';
import { IonIcon } from '@ionic/angular';

/** A button in the bar of a home screen, with a number on it when something waits there. */
@Component({
  selector: 'app-bar-button',
  imports: [IonIcon],
  template: `
    <button type="button" [attr.aria-label]="count > 0 ? label + ': ' + count : label">
      <ion-icon [name]="icon" aria-hidden="true"></ion-icon>
      @if (count > 0) {
        <span class="badge">{{ count }}</span>
      }
    </button>
  `,
  styles: `
    button { position: relative; width: 48px; height: 48px; background: none; border: 0; color: inherit; font-size: 1.5rem;
      display: grid; place-items: center }
    button:focus-visible { outline-color: #fff; outline-offset: -4px }
    .badge { position: absolute; top: 4px; right: 2px; min-width: 20px; padding: 0 5px; border-radius: 10px;
      background: #fff; color: var(--app-wrong); font-size: .75rem; font-weight: 700; line-height: 20px }
  `,
})
export class BarButton {
  @Input({ required: true }) icon = '';
  @Input({ required: true }) label = '';
  @Input() count = 0;
}
