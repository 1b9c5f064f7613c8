import { AfterViewInit, Component, ElementRef, Input, NgZone, OnChanges, inject } from '@angular/core';
import { AbstractControl } from '@angular/forms';
import { withPrintedApostrophes } from '../../common/validators/text-checks';
import { noteTyped } from '../../common/validators/typed';
import { failedLookUp } from '../../services/common/services/look-up';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';
import { nameOf } from '../slides/find-field';
import { asMobile, retype } from './number-text.directive';

const SAMPLE_ADDRESS = 'asha@example.com';

/**
 * Where Enter sends nothing, it ends the field: the phone's keyboard closes, and what hangs on the text follows. While
 * letters are put together, Enter only takes the word.
 */
function endWithEnter({ key, isComposing, target }: KeyboardEvent): void {
  if (key === 'Enter' && !isComposing && target instanceof HTMLInputElement
    && !target.form?.querySelector('[type=submit]')) {
    target.blur();
  }
}

/**
 * A field of a form: label, required mark, the input that stands inside, and what is wrong with it. Native inputs go
 * in here; the label names them:
 *
 *     <app-field [label]="'FNAME' | translate" [control]="form.controls.fname" required>
 *       <input formControlName="fname">
 *     </app-field>
 */
@Component({
  selector: 'app-field',
  imports: [TranslatePipe],
  template: `
    <label class="field" [class.field-wrong]="wrong">
      <span class="field-label">{{ label }}@if (required) {<span class="field-mark" aria-hidden="true"> *</span>}</span>
      <ng-content></ng-content>
    </label>
    @if (wrong) {
      <p class="field-message" role="alert">
        @if (control?.hasError('required')) { {{ 'FIELD_REQUIRED' | translate: [label] }} }
        @else if (control?.getError('text'); as text) { {{ text.key | translate: [text.signs] }} }
        @else if (control?.getError('maxlength')?.requiredLength; as most) { {{ 'TOO_LONG' | translate: [label, most] }} }
        @else if (control?.valid) { {{ 'NO_DETAILS_YET' | translate }} }
        @else { {{ message || ownMessage || (control?.getError('number') || 'LENGTH_MISSMATCH' | translate: [label]) }} }
      </p>
    }
    <ng-content select="[hint]"></ng-content>
  `,
  styles: ':host { display: block }',
  host: { '[attr.data-field]': 'name' },
})
export class Field implements AfterViewInit, OnChanges {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly translations = inject(TranslateService);

  /** Text, already translated. */
  @Input({ required: true }) label = '';
  @Input() control?: AbstractControl | null;
  @Input({ transform: (value: unknown) => value === '' || value === true }) required = false;
  /** Shown instead of the general message when the value does not fit. */
  @Input() message = '';
  /** What everybody writes in the same way: the field knows what to say of it. An account is one or the other. */
  @Input() holds?: 'mobile' | 'email' | 'account';

  constructor() {
    const note = ({ target }: Event) => {
      if (this.control && target instanceof HTMLInputElement) {
        noteTyped(this.control, target.value);
      }
    };
    const tidy = ({ target }: Event) => {
      if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement)) {
        return;
      }
      if (this.holds === 'mobile' || this.holds === 'account') {
        retype(target, asMobile(target.value));
      } else if (['text', 'textarea'].includes(target.type)) {
        retype(target, withPrintedApostrophes(target.value));
      }
    };
    inject(NgZone).runOutsideAngular(() => {
      // Before the form hears of it, whose rules ask who has written the text.
      this.host.addEventListener('input', note, { capture: true });
      this.host.addEventListener('change', tidy, { capture: true });
      this.host.addEventListener('keydown', endWithEnter);
    });
  }

  /** Browsers cut what is pasted or filled in to this length, and nobody sees it. The form's own rule is enough. */
  ngAfterViewInit(): void {
    this.host.querySelector('[maxlength]')?.removeAttribute('maxlength');
  }

  /** What the form calls the control: a failed check leads to the field by it. */
  protected name?: string;

  ngOnChanges(): void {
    this.name = nameOf(this.control);
  }

  protected get ownMessage(): string {
    const text = (key: string) => this.translations.instant(key);
    if (this.holds === 'email') {
      return `${text('EMAIL_VALID_MSG')} ${SAMPLE_ADDRESS}`;
    }
    const number = asMobile(String(this.control?.value ?? '').trim());
    return this.holds !== 'mobile' ? '' : text(!/^\d*$/.test(number) ? 'ONLY_NUMBER_ALLOWED'
      : number.length !== 10 ? 'MOBILE_SHOULD_10_DIGIT_MSG' : 'MOBILE_START_WITH_789_MSG');
  }

  get wrong(): boolean {
    return !!this.control && this.control.touched && (this.control.invalid || failedLookUp(this.control));
  }
}
