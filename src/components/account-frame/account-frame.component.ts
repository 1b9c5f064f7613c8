import { Component } from '@angular/core';

/** The look of the screens before the login: the town, the app's sign, and a sheet for what the screen asks. */
@Component({
  selector: 'app-account-frame',
  template: `
    <div class="town">
      <ng-content select="[above]"></ng-content>
      <img src="images/tovira-sign.svg" alt="" width="64" height="64">
      <p class="name">Tovira</p>
    </div>
    <div class="sheet"><ng-content></ng-content></div>
  `,
  styleUrl: './account-frame.component.css',
})
export class AccountFrame {}
