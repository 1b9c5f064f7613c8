import { Component, Input } from '@angular/core';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { checkmark } from 'ionicons/icons';

export interface TimelineMoment {
  title?: string;
  subtitle?: string;
}

/** When something happened, and a short text about it. */
@Component({
  selector: 'timeline-time',
  template: '<span>{{ time?.subtitle }}</span> <span class="title">{{ time?.title }}</span>',
  styles: `
    :host { display: block; margin: 0 0 8px; color: var(--app-quiet-ink) }
    .title { display: block; font-size: 1.25em; color: var(--app-ink); text-transform: capitalize }
  `,
})
export class TimelineTimeComponent {
  @Input() time?: TimelineMoment;
}

/** One event: an icon (`<ion-icon>`), a time and a card, as the host gives them. */
@Component({
  selector: 'timeline-item',
  template: '<div class="mark"><ng-content select="ion-icon"></ng-content></div><ng-content></ng-content>',
  styles: `
    :host { display: block; position: relative; padding: 0 0 16px 64px; min-height: 48px }
    .mark {
      position: absolute; left: 10px; top: 0; width: 40px; height: 40px; border-radius: 50%; background: #fff;
      border: 1px solid var(--app-line); display: grid; place-items: center; font-size: 1.25rem;
      color: var(--app-deep-blue);
    }
  `,
})
export class TimelineItemComponent {}

/** Events along a line, from top to bottom, with a closing sign. */
@Component({
  selector: 'timeline',
  imports: [IonIcon, TimelineItemComponent],
  template: `
    <ng-content></ng-content>
    <timeline-item><ion-icon [name]="endIcon" aria-hidden="true"></ion-icon></timeline-item>
  `,
  styles: `
    :host { display: block; position: relative }
    :host::before {
      content: ''; position: absolute; left: 30px; top: 0; bottom: 16px; width: 2px; background: var(--app-line);
    }
  `,
})
export class TimelineComponent {
  @Input() endIcon = 'checkmark';

  constructor() {
    addIcons({ checkmark });
  }
}
