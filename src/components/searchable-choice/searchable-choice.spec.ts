/*
 * Draws the field with a stubbed service and reads what the citizen would see or be told. The
 * first group taps a field whose list is missing and counts the failure notices; the table after
 * it checks the closed field's text for listed, unlisted and unset answers.
 */
import { TestBed } from '@angular/core/testing';
import { IonNav } from '@ionic/angular/ion-nav';
import { PAGE_REGISTRY } from '../../common/nav/page-stack';
import { openOverlays } from '../../common/overlays/open-overlays';
import { missingOptions } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { SearchableChoice } from './searchable-choice.component';

describe('a list that did not come', () => {
  it.each([['nobody has', 1], ['somebody has', 0]])('says so when %s said why', async (_, times) => {
    const tellFailure = vi.fn();
    TestBed.configureTestingModule({ providers: [
      { provide: IonNav, useValue: {} }, { provide: PAGE_REGISTRY, useValue: {} },
      { provide: cmnServices, useValue: { tellFailure, translateKey: () => '', waitFor: (call: Promise<unknown>) => call } },
    ] });
    const drawn = TestBed.createComponent(SearchableChoice);
    const closed: (() => void)[] = [];
    // An overlay left open here stands for a reason already given, so the field must add no notice
    // of its own.
    const ask = async () => closed.push(...(times ? [] : [openOverlays.add()]));
    drawn.componentInstance.options = missingOptions(ask);
    drawn.detectChanges();
    (drawn.nativeElement as HTMLElement).querySelector('button')!.click();
    // The tap waits for the repeated request and then for a timer of its own, so the count is
    // right only after both.
    await new Promise((settled) => setTimeout(settled, 20));
    // The register of overlays is shared, so an entry left in it would reach later tests.
    closed.forEach((close) => close());
    expect(tellFailure).toHaveBeenCalledTimes(times);
  });
});

// 77 is not in the list but was written by the form, so it reads as on record; 0 counts as no
// answer. The number 5 becomes text and finds North.
it.each([['77', true, 'ON_RECORD'], ['0', true, '–'], ['77', false, 'ON_RECORD'], ['0', false, 'SELECT'], [5, false, 'North']])(
  'the answer %s of a list, closed: %s, reads %s', (value, locked, shown) => {
    TestBed.configureTestingModule({ providers: [
      { provide: IonNav, useValue: {} }, { provide: PAGE_REGISTRY, useValue: {} },
      { provide: cmnServices, useValue: { translateKey: (key: string) => key } },
    ] });
    const drawn = TestBed.createComponent(SearchableChoice);
    Object.assign(drawn.componentInstance, { locked, options: [{ dropdownId: 5, dropdownValue: 'North' }] });
    drawn.componentInstance.writeValue(value);
    drawn.detectChanges();
    expect((drawn.nativeElement as HTMLElement).querySelector('span')!.textContent).toBe(shown);
  });
