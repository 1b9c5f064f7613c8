/*
 * Draws the control component against a stubbed form page and checks both the resulting elements
 * and the values left in the form. Each case describes a control through draw(), which returns the
 * element and a redraw function for changes made from outside the template. The stub and its mock
 * functions are shared by all the cases, so a call recorded in one case can still be on them in
 * the next.
 */
import { TestBed } from '@angular/core/testing';
import { FormArray, FormControl, FormGroup, Validators } from '@angular/forms';
import { IonNav } from '@ionic/angular/ion-nav';
import { PAGE_REGISTRY } from '../../common/nav/page-stack';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { initializeCheckboxList } from '../../services/dynamicform/check-box-list';
import { DynamicFormDetailComponent } from './form-control.component';
import { ControlHost, OPEN_FORM } from './open-form';

/**
 * Holds only what the drawn component asks for here. Every control counts as shown and no list as
 * closed, so nothing is hidden or locked for reasons outside the case.
 */
const page = {
  isControlShown: () => true, onChangeDropDown: vi.fn(), controlEventHandler: vi.fn(), setCheckBoxValue: vi.fn(),
  getControlDetails: () => undefined, dcs: { isClosed: () => false, filledPositions: () => [] },
} as unknown as ControlHost;

/**
 * Sets record and form before the first detectChanges(), because the template needs both from the
 * start. The control is stored under the same key that the record carries; otherwise the component
 * would not find it.
 */
async function draw(fields: Partial<formControls>, control: FormControl | FormArray = new FormControl<unknown>(null)) {
  TestBed.configureTestingModule({ providers: [
    { provide: OPEN_FORM, useValue: page }, { provide: IonNav, useValue: {} },
    { provide: PAGE_REGISTRY, useValue: {} },
  ] });
  const drawn = TestBed.createComponent(DynamicFormDetailComponent);
  drawn.componentInstance.kelmora = Object.assign(new formControls(), { controlKey: 'key', controlTitle: 'Title' }, fields);
  drawn.componentInstance.form = new FormGroup({ [fields.controlKey ?? 'key']: control }) as FormGroup;
  drawn.detectChanges();
  await drawn.whenStable();
  return { element: drawn.nativeElement as HTMLElement, redraw: () => drawn.detectChanges() };
}
const option = (dropdownId: number, dropdownValue: string): DropDown => ({ dropdownId, dropdownValue });

describe('a control', () => {
  it.each([
    ['input', 'input[type=text]'], ['datetime', 'input[type=date]'], ['datetime-y', 'select'],
    ['dropdown', 'app-searchable-choice'], ['dropdown-m', 'select[multiple]'], ['checkbox', 'input[type=checkbox]'],
    ['button', 'button'], ['header', 'h3'], ['warningheader', 'p.warning'],
  ])('of type %s is drawn as %s', async (controlType, selector) => {
    const { element } = await draw({ controlType });
    expect(element.querySelector(selector)).not.toBeNull();
    expect(element.textContent).toContain('Title');
  });

  // The key "pfsnlTaxNo" ends in "No" and gets capitals. For "ownerName" null is expected, which
  // means that the attribute is absent.
  it.each([['pfsnlTaxNo', 'characters'], ['ownerName', null]])('for %s starts with %s', async (controlKey, letters) => {
    const { element } = await draw({ controlType: 'input', controlKey });
    expect(element.querySelector('input')!.getAttribute('autocapitalize')).toBe(letters);
  });

  it('that takes several choices holds their ids', async () => {
    const control = new FormControl<unknown>(null);
    const { element } = await draw({ controlType: 'dropdown-m', dropDown: [option(1, 'North'), option(2, 'South')] }, control);
    const select = element.querySelector('select')!;
    [...select.options].forEach((one) => (one.selected = true));
    // Selecting options from a script fires no event, so the change has to be dispatched by hand.
    // The numeric ids 1 and 2 come back as strings.
    select.dispatchEvent(new Event('change'));
    expect(control.value).toEqual(['1', '2']);
    expect(page.onChangeDropDown).toHaveBeenCalled();
  });

  it('that asks for a year offers the new one when the app was open over New Year', async () => {
    // Only Date is faked, so that whenStable() can still rely on real timers. Months count from 0,
    // which makes this 31 December 2026.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31) });
    const { element, redraw } = await draw({ controlType: 'datetime-y', firstYear: 2025 });
    // The first option is not a year and is cut off. With firstYear 2025 the year 2026 gives two
    // entries, and one more after midnight.
    const years = () => [...element.querySelectorAll('option')].map(({ value }) => value).slice(1);
    expect(years()).toEqual(['2026', '2025']);
    vi.setSystemTime(new Date(2027, 0, 1));
    redraw();
    // The years are already drawn, so the real clock can return before they are compared.
    vi.useRealTimers();
    expect(years()).toEqual(['2027', '2026', '2025']);
  });

  it('of fixed texts shows a box for each', async () => {
    const { element } = await draw({ controlType: 'checkboxlist' }, new FormArray([initializeCheckboxList(option(1, 'Hoses'))]));
    expect(element.querySelector('label')!.textContent).toContain('Hoses');
  });

  it('with options tells the department when the answer stands in the form', async () => {
    const control = new FormControl<unknown>('0');
    const { element } = await draw({ controlType: 'radio', eventName: 'click',
      options: [{ id: '0', value: 'No', checked: true }, { id: '1', value: 'Yes', checked: false }] }, control);
    let told: unknown;
    // Records the control's value at the moment of the call. Reading it after the click would not
    // show whether the page was told too early.
    vi.mocked(page.controlEventHandler).mockImplementation(() => (told = control.value) as never);
    // A radio button fires its change event on a click only while it is connected to the document.
    document.body.append(element);
    element.querySelectorAll('input')[1].click();
    expect(told).toBe('1');
  });

  it('of repeated rows shows an unticked box as unticked', async () => {
    // The text "0" is truthy in JavaScript, so a box bound directly to the value would appear
    // ticked. The case then sets "1" to show that the box does follow the row.
    const rows = new FormArray([new FormGroup({ owner: new FormControl<unknown>('0') })]);
    const owner = Object.assign(new formControls(), { controlKey: 'owner', controlType: 'checkbox' });
    const { element, redraw } = await draw({ controlType: 'addrow', isEnabled: 1, addrowControls: [owner] }, rows);
    const box = element.querySelector('input')!;
    expect(box.checked).toBe(false);
    rows.at(0).get('owner')!.setValue('1');
    redraw();
    expect(box.checked).toBe(true);
  });

  it('says what is wrong once it was looked at', async () => {
    // The value is wrong from the beginning, since "12" has two digits and not ten, yet no message
    // may appear until the control has been touched.
    const control = new FormControl('12', [Validators.pattern('[0-9]{10}')]);
    const { element, redraw } = await draw({ controlType: 'input', patternMsg: 'Ten digits' }, control);
    expect(element.querySelector('.field-message')).toBeNull();
    control.markAsTouched();
    redraw();
    expect(element.querySelector('.field-message')!.textContent).toContain('Ten digits');
  });
});
