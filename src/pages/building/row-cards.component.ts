import { Component, EventEmitter, Input, Output } from '@angular/core';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** A field of the row, the key of its label, and whether it is marked as needed. */
export type RowLine = [field: string, label: string, mark?: 'marked'];

/**
 * Rows that were added or loaded, such as blocks and floors, one card each:
 * `<app-row-cards [rows]="blocks" [lines]="[['noOfFloors', 'NUMBER_OF_FLOORS']]" (remove)="...">`
 */
@Component({
  selector: 'app-row-cards',
  imports: [TranslatePipe],
  template: `
    @for (row of rows; track row; let i = $index) {
      <div class="row">
        @if (heading) { <h3>{{ heading | translate }} {{ i + 1 }}</h3> }
        <dl>
          @for (line of lines; track line[0]) {
            <div><dt>{{ line[1] | translate }}@if (line[2]) {
              <span class="field-mark" aria-hidden="true"> *</span>} :</dt> <dd>{{ shown(row, line[0]) }}</dd></div>
          }
        </dl>
        @if (!locked) {
          <button type="button" (click)="remove.emit(i)" [attr.aria-label]="('REMOVE' | translate) + ' ' + (i + 1)">
            {{ 'REMOVE' | translate }}</button>
        }
      </div>
    }
  `,
  styles: `
    .row { border: 1px solid #cdd6df; border-radius: 8px; padding: 10px 12px; margin-bottom: 12px }
    h3 { margin: 0 0 6px; font-size: 1rem }
    dl, dd { margin: 0 }
    dl div { display: flex; justify-content: space-between; gap: 12px; padding: 3px 0 }
    dt { color: var(--app-quiet-ink) }
    dd { flex: 0 0 auto; max-width: 55%; font-weight: 600; text-align: end; overflow-wrap: anywhere }
    button { display: block; margin-inline-start: auto; min-height: 44px; padding: 0 8px; border: 0; background: none;
      color: var(--app-wrong); font: inherit; font-weight: 600 }
  `,
})
export class RowCards {
  @Input({ required: true }) rows: object[] = [];
  @Input({ required: true }) lines: RowLine[] = [];
  /** Key of the heading over each card, in front of its number. */
  @Input() heading = '';
  /** Only shown. */
  @Input() locked = false;
  @Output() readonly remove = new EventEmitter<number>();

  protected shown(row: object, field: string): unknown {
    return (row as Record<string, unknown>)[field];
  }
}
