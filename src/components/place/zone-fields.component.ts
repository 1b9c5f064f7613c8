import { Component, Input, OnInit, inject } from '@angular/core';
import { AbstractControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Subscription, merge } from 'rxjs';
import { isSame } from '../../common/util/values';
import { replaceBelow } from '../../services/common/services/form-source';
import { OfferedLists, dropUnchosen, isChosen } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { SearchableChoice } from '../searchable-choice/searchable-choice.component';

/**
 * Zone and ward of a form that has the controls `ulbCode`, `zone` and `ward`. The lists follow what stands in the form,
 * whoever has set it; another municipality or zone that the citizen chooses empties what hung on the former one.
 */
@Component({
  selector: 'app-zone-fields',
  imports: [Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="form">
      <app-field [label]="'ZONE' | translate" [control]="controlOf('zone')" [required]="!!controlOf('zone')">
        <app-searchable-choice formControlName="zone" [options]="lists['zone']" (replaced)="replaceWard()">
        </app-searchable-choice></app-field>
      <app-field [label]="'WARD' | translate" [control]="controlOf('ward')" [required]="!!controlOf('ward')">
        <app-searchable-choice formControlName="ward" [options]="lists['ward']"></app-searchable-choice></app-field>
    </div>
  `,
})
export class ZoneFields implements OnInit {
  private readonly common = inject(cmnServices);
  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  private readonly offered = new OfferedLists((field, options) => dropUnchosen(this.form.controls[field], options));
  readonly lists = this.offered.lists;
  private ulbCode = '';
  private changes?: Subscription;

  ngOnInit(): void {
    const { ulbCode, zone } = this.form.controls;
    this.ulbCode = this.value('ulbCode');
    this.changes ??= merge(ulbCode.valueChanges, zone.valueChanges).subscribe(() => this.refresh());
    this.refresh();
  }

  /** Nothing for a level without options: some places have no zones, and some zones no wards. */
  protected controlOf(name: string): AbstractControl | undefined {
    return this.hasNone(name) ? undefined : this.form.controls[name];
  }

  /** One that is on record is there, whatever the phone knows. */
  private hasNone(name: string): boolean {
    return this.offered.hasNone(name) && !isChosen(this.value(name));
  }

  /** Names of the controls that a check leaves out. */
  unneeded(): string[] {
    return ['zone', 'ward'].filter((name) => this.hasNone(name));
  }

  /** Open, too: of a stored record, perhaps only the zone was missing. */
  protected replaceWard(): void {
    replaceBelow(this.form, ['ulbCode', 'zone'], ['ward']);
    this.form.controls['ward'].enable({ emitEvent: false });
  }

  private value(name: string): string {
    return String(this.form.controls[name].value ?? '');
  }

  private refresh(): void {
    const ulbCode = this.value('ulbCode');
    const hasMoved = !isSame(ulbCode, this.ulbCode);
    if (hasMoved) {
      this.ulbCode = ulbCode;
      this.form.patchValue({ zone: '', ward: '' });
    }
    const zone = this.value('zone');
    const langId = this.common.langId;
    if (hasMoved || !this.lists['zone']) {
      void this.offered.refresh('zone', async () => (ulbCode ? this.common.getZoneFromDB(ulbCode, langId) : []));
    }
    void this.offered.refresh('ward', async () => (zone ? this.common.getPTWardFromDB(ulbCode, zone, langId) : []));
  }
}
