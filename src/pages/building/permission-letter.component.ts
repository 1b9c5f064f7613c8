import { Component, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { isForUlb } from '../../services/building/building-lookups.service';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { needed, text } from '../common/wizard/fields';

/** The part of a form for this component; `letter` is what the form calls the number. */
export function letterGroup(letter: string, ulbCode: unknown): FormGroup {
  return new FormGroup({
    applicationFor: needed('ULB'), ulbCode: text(ulbCode ?? ''), authorityCode: text(),
    grantFromToviraSystem: needed('1'), [letter]: needed('', Validators.maxLength(20)),
  });
}

/** Who has granted a building permission, whether in this system, and the number of its letter. */
@Component({
  selector: 'app-permission-letter',
  imports: [Field, RadioChoice, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="group">
      <app-radio-choice [label]="'APPLICATION_FOR' | translate" [control]="group.controls['applicationFor']"
        [answers]="grantors" (picked)="changeApplicationFor()"></app-radio-choice>
      @if (isForUlb) {
        <app-field [label]="'ULB' | translate" [control]="group.controls['ulbCode']" required>
          <app-searchable-choice formControlName="ulbCode" [options]="offered.lists['ulbCode']" (replaced)="changed.emit()">
          </app-searchable-choice></app-field>
      } @else {
        <app-field [label]="'AUTHORITY' | translate" [control]="group.controls['authorityCode']" required>
          <app-searchable-choice formControlName="authorityCode" [options]="offered.lists['authorityCode']" (replaced)="changed.emit()">
          </app-searchable-choice></app-field>
      }
      <app-radio-choice [label]="'GRANTED_FROM_TOVIRA' | translate" [control]="group.controls['grantFromToviraSystem']"
        [answers]="yesNo" (picked)="changed.emit()"></app-radio-choice>
      <app-field [label]="'BUILDING_PERMISSION_LETTER_NO' | translate" [control]="group.controls[letter]" required>
        <input [formControlName]="letter" maxlength="20" autocomplete="off" (blur)="left.emit()"></app-field>
    </div>
  `,
})
export class PermissionLetter implements OnInit {
  private readonly common = inject(cmnServices);
  protected readonly grantors: Answer[] = [['ULB', 'NAGARPALIKA'], ['AUTHORITY', 'AUTHORITY']];
  protected readonly yesNo: Answer[] = [['1', 'NEWSHOPS_EST_YES'], ['2', 'NEWSHOPS_EST_NO']];
  protected readonly offered = new OfferedLists();

  /** Made by `letterGroup`. */
  @Input({ required: true }) group!: FormGroup;
  /** What the form calls the number of the letter. */
  @Input({ required: true }) letter = '';
  /** Another permission is meant now. */
  @Output() readonly changed = new EventEmitter<void>();
  /** The citizen has left the number. */
  @Output() readonly left = new EventEmitter<void>();

  protected get isForUlb(): boolean {
    return isForUlb(this.group.value);
  }

  ngOnInit(): void {
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('authorityCode', () => this.common.getDropDownFromDB(langId, 'CMN_AUTHORITY_MST'));
  }

  changeApplicationFor(): void {
    const { ulbCode, authorityCode } = this.group.controls;
    [ulbCode, authorityCode].forEach((control) => {
      control.clearValidators();
      control.reset('');
    });
    const chosen = this.isForUlb ? ulbCode : authorityCode;
    chosen.addValidators(Validators.required);
    chosen.setValue(this.isForUlb ? this.common.getUserDetails().ulbCode ?? '' : '');
    this.changed.emit();
  }
}
