import {
  AfterViewChecked, AfterViewInit, Component, ElementRef, Input, NgZone, OnChanges, ViewChild, inject,
} from '@angular/core';
import { AbstractControl } from '@angular/forms';
import { withLatinFigures, withPrintedApostrophes } from '../../common/validators/text-checks';
import { noteTyped } from '../../common/validators/typed';
import { failedLookUp } from '../../services/common/services/look-up';
import { isAskedFor } from '../../services/common/services/offered-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';
import { nameOf } from '../slides/find-field';
import { asAccount, asMobile, retype } from './number-text.directive';

let fields = 0;
const SAMPLE_ADDRESS = 'asha@example.com';

/** What forms call the number of a property. */
const TENEMENT = /^(ec)?tenementN|^estTeneNo$/;

/** Numbers of records, some of them with letters. Some forms call a house so, whose number stands beside words. */
const NUMBERED = /(No|Number|ApplicationId)$|^number$/;
const REGIONAL_LETTER = /[\u0904-\u0939]/;

const TYPED_IN = 'textarea, input:not([type=checkbox], [type=radio])';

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

function say(input: HTMLElement, name: string, value: string | false): void {
  if (value === false) {
    input.removeAttribute(name);
  } else if (input.getAttribute(name) !== value) {
    input.setAttribute(name, value);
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
    <label #frame class="field" [class.field-wrong]="wrong">
      <span class="field-label" [id]="id">{{ label }}@if (isAskedFor) {<span class="field-mark" aria-hidden="true"> *</span>}</span>
      <ng-content></ng-content>
    </label>
    @if (wrong) {
      <p class="field-message" role="alert" [id]="id + '-message'">
        @if (control?.hasError('required')) { {{ 'FIELD_REQUIRED' | translate: [label] }} }
        @else if (control?.getError('text'); as text) { {{ text.key | translate: [text.signs] }} }
        @else if (control?.getError('maxlength')?.requiredLength; as most) { {{ 'TOO_LONG' | translate: [label, most] }} }
        @else if (control?.valid) { {{ 'NO_DETAILS_YET' | translate }} }
        @else { {{ message || ownMessage || (control?.getError('number') || 'LENGTH_MISSMATCH' | translate: [label]) }} }
      </p>
    } @else if (hint || ownHint; as text) {
      <p class="field-hint" [id]="id + '-hint'">{{ text }}</p>
    }
    <ng-content select="[hint]"></ng-content>
  `,
  styles: ':host { display: block }',
  host: { '[attr.data-field]': 'name' },
})
export class Field implements AfterViewChecked, AfterViewInit, OnChanges {
  private readonly translations = inject(TranslateService);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly id = `field-${++fields}`;
  @ViewChild('frame', { static: true }) private readonly frame!: ElementRef<HTMLLabelElement>;
  /** The input inside can't be changed, which only the form knows: it can be reached and read all the same. */
  private isShut = false;

  /** Text, already translated. */
  @Input({ required: true }) label = '';
  @Input() control?: AbstractControl | null;
  @Input({ transform: (value: unknown) => value === '' || value === true }) required = false;
  /** Shown instead of the general message when the value does not fit. */
  @Input() message = '';
  /** Text that helps before anything is wrong, already translated. */
  @Input() hint = '';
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
      // A password that can be read while it is typed is a text as well.
      if (target.autocomplete.endsWith('-password')) {
        return;
      }
      if (this.holds === 'mobile') {
        retype(target, asMobile(target.value));
      } else if (this.holds === 'account') {
        retype(target, asAccount(target.value));
      } else if (TENEMENT.test(this.name ?? '')
        || (NUMBERED.test(this.name ?? '') && !REGIONAL_LETTER.test(target.value))) {
        retype(target, withLatinFigures(target.value));
      } else if (['text', 'textarea'].includes(target.type)) {
        retype(target, withPrintedApostrophes(target.value));
      }
    };
    inject(NgZone).runOutsideAngular(() => {
      // Before the form hears of it, whose rules ask who has written the text.
      this.host.addEventListener('input', note, { capture: true });
      this.host.addEventListener('change', tidy, { capture: true });
      this.host.addEventListener('keydown', endWithEnter);
      // Who only reads what stands there has answered nothing.
      this.host.addEventListener('blur', (event) => this.isShut && event.stopPropagation(), { capture: true });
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

  /** What stands inside belongs to the page. What has to be said of it, only the field knows. */
  ngAfterViewChecked(): void {
    const input = this.frame.nativeElement.control as HTMLInputElement | null;
    if (!input) {
      return;
    }
    const wasShut = this.isShut;
    this.isShut = !!this.control?.disabled && input.matches(TYPED_IN);
    if (this.isShut) {
      input.readOnly = true;
      input.disabled = false;
    } else if (wasShut) {
      input.readOnly = false;
    }
    const { wrong } = this;
    say(input, 'aria-labelledby', !input.ariaLabel && this.id);
    say(input, 'aria-required', this.isAskedFor && input.localName !== 'button' && 'true');
    say(input, 'aria-invalid', wrong && 'true');
    say(input, 'aria-describedby', wrong ? `${this.id}-message` : !!(this.hint || this.ownHint) && `${this.id}-hint`);
  }

  /** Nobody has to choose from an empty list. */
  protected get isAskedFor(): boolean {
    return this.required && isAskedFor(this.control);
  }

  /** Few know this number by heart, and every department asks for it. */
  protected get ownHint(): string {
    return this.control?.enabled && TENEMENT.test(this.name ?? '') ? this.translations.instant('TENEMENT_WHERE') : '';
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

  /** The name of a list that opens from here: its label alone would hide what was chosen. */
  nameWith(answer: string, isAnswered: boolean): string {
    const needed = this.isAskedFor && !isAnswered ? `, ${this.translations.instant('NEEDED')}` : '';
    return `${this.label}: ${answer}${needed}`;
  }

  get wrong(): boolean {
    return !!this.control && this.control.touched && (this.control.invalid || failedLookUp(this.control));
  }
}
