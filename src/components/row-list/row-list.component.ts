import { NgTemplateOutlet } from '@angular/common';
import { Component, ContentChild, ElementRef, EventEmitter, Input, Output, TemplateRef, inject } from '@angular/core';
import { AbstractControl, FormArray } from '@angular/forms';
import { goOnInNewRow } from '../../common/nav/focus';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { nameOf } from '../slides/find-field';

/**
 * Repeated rows of a form, each in a frame of its own, with buttons to add and remove. The content says what a row
 * shows: `<app-row-list [rows]="banks" heading="Bank"><ng-template let-row let-i="index">...</ng-template>`
 */
@Component({
  selector: 'app-row-list',
  imports: [NgTemplateOutlet, TranslatePipe],
  template: `
    @for (row of rows.controls; track row; let i = $index) {
      <fieldset [attr.data-field]="name">
        <legend>{{ heading }} {{ i + 1 }}</legend>
        @if (!locked && (rows.length > 1 || filled?.includes(row))) {
          <button type="button" class="remove" (click)="remove.emit(i)"
            [attr.aria-label]="('REMOVE' | translate) + ' ' + heading + ' ' + (i + 1)"><span aria-hidden="true">−</span>
          </button>
        }
        <ng-container [ngTemplateOutlet]="content" [ngTemplateOutletContext]="{ $implicit: row, index: i }">
        </ng-container>
      </fieldset>
    }
    @if (!locked) {
      <div class="add">
        <button type="button" class="button button-quiet" (click)="addRow()">
          <span aria-hidden="true">+</span>{{ 'NEWSHOPS_EST_ADD' | translate }}</button>
      </div>
    }
  `,
  styles: `
    :host { display: block }
    fieldset { position: relative; border: 1px solid #cdd6df; border-radius: 8px; padding: 12px; margin: 0 0 14px; min-width: 0 }
    legend { font-weight: 600; padding: 0 6px }
    .remove { position: absolute; top: -18px; inset-inline-end: 8px; width: 40px; height: 40px; border-radius: 50%;
      border: 0; background: var(--app-wrong); color: #fff; font-size: 1.5rem; line-height: 1 }
    .add { display: flex; justify-content: flex-end; margin-bottom: 12px }
  `,
})
export class RowList {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  @Input({ required: true }) rows!: FormArray;
  /** Text, already translated. */
  @Input({ required: true }) heading = '';
  /** Rows that are only shown: none can be added or removed. */
  @Input() locked = false;
  @Output() readonly add = new EventEmitter<void>();
  @Output() readonly remove = new EventEmitter<number>();

  protected addRow(): void {
    void goOnInNewRow(this.host, () => this.add.emit());
  }

  /** The rows that hold something, where the list knows them: the only one can be emptied then. */
  protected get filled(): AbstractControl[] | undefined {
    return (this.rows as { filled?: AbstractControl[] }).filled;
  }

  /** What the form calls the list: a failed check leads to its row by it. */
  protected get name(): string | undefined {
    return nameOf(this.rows);
  }

  @ContentChild(TemplateRef) protected readonly content!: TemplateRef<unknown>;
}
