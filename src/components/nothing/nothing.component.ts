import { Component, Input } from '@angular/core';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Stands where a list has nothing to show, and says so, to screen readers too. */
@Component({
  selector: 'app-nothing',
  imports: [TranslatePipe],
  template: `
    <img src="images/no-data.svg" alt="" width="160" height="120">
    <p>{{ (again ? 'NOT_LOADED' : text) | translate }}</p>
    @if (again) {
      <button type="button" class="button button-quiet" (click)="again()">{{ 'TRY_AGAIN' | translate }}</button>
    }
  `,
  host: { class: 'nothing', role: 'status' },
  styles: ':host { display: block }',
})
export class Nothing {
  /** Key of the sentence. */
  @Input() text = 'NO_RECORD';
  /** For what the server did not give: asks for it anew. */
  @Input() again?: () => unknown;
}
