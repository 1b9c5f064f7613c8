/*
 * Lays a modal menu over its page and reports through `closed` that it should go; it does not
 * remove itself, so the parent has to take it out of the template. From start to destruction it
 * holds a handler for the back button and makes its surroundings inert. Destruction undoes both
 * and returns the focus to where it was. It must stand directly beside the content it covers,
 * because it looks for that content among its siblings.
 */
import { Component, ElementRef, EventEmitter, Input, OnDestroy, OnInit, Output, inject } from '@angular/core';
import { focusOn } from '../../common/nav/focus';
import { LoginResponse } from '../../model/login/login-response';
import { BackButton } from '../../platform/back';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

export interface MenuEntry {
  /**
   * A translation key, which also identifies the button in the list.
   */
  text: string;
  /**
   * Called after the menu has asked to be closed; whatever it returns is ignored.
   */
  run: () => void;
}

/**
 * The menu that slides in beside the home screen. Every entry closes it first; so do back, Escape and a tap beside it.
 * Nothing else can be reached meanwhile.
 */
@Component({
  selector: 'app-home-menu',
  host: { '(document:keydown.escape)': 'closed.emit()' },
  imports: [TranslatePipe],
  template: `
    <button type="button" class="beside" (click)="closed.emit()" tabindex="-1" aria-hidden="true"></button>
    <aside role="dialog" aria-modal="true" [attr.aria-label]="'MENU' | translate">
      <header>
        <img src="images/logo.svg" alt="" width="48" height="48">
        <strong>{{ user.fullName }}</strong>
        <span>{{ user.emailId }}</span>
        <span>{{ user.mobileNo }}</span>
        <small>{{ 'APP_VERSION' | translate }} : {{ version }}</small>
      </header>
      @for (entry of entries; track entry.text) {
        <button type="button" (click)="choose(entry)">{{ entry.text | translate }}</button>
      }
    </aside>
  `,
  styles: `
    :host { position: absolute; inset: 0; z-index: 20; display: block }
    .beside { position: absolute; inset: 0; border: 0; background: rgb(15 25 35 / 50%) }
    aside {
      position: absolute; inset-block: 0; inset-inline-start: 0; width: min(304px, 84%); overflow-y: auto;
      background: var(--app-paper); animation: in .2s ease-out;
    }
    header { display: flex; flex-direction: column; gap: 2px; padding: 20px 16px; background: #e4f1fb; overflow-wrap: anywhere }
    header img { margin-bottom: 8px }
    small { margin-top: 6px; color: var(--app-quiet-ink) }
    aside > button {
      display: block; width: 100%; min-height: 52px; padding: 12px 16px; text-align: start; background: none; border: 0;
      border-bottom: 1px solid #e3e9ef; color: var(--app-ink); font: inherit; font-size: 1rem;
    }
    @keyframes in { from { transform: translateX(-100%) } }
    @media (prefers-reduced-motion: reduce) { aside { animation: none } }
  `,
})
export class HomeMenu implements OnInit, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly backButton = inject(BackButton);
  /**
   * Takes the back button's handler out again; set once `ngOnInit` has registered it.
   */
  private withdraw?: () => void;
  /**
   * Read while the component is being built, when the focus is still on what opened the menu.
   * After the timer in `ngOnInit` it would be the menu's own first entry.
   */
  private readonly opener = document.activeElement;
  /** What it covers: the rest of its page, and the tabs below. */
  private covered: HTMLElement[] = [];

  @Input({ required: true }) user = new LoginResponse();
  @Input() version = '';
  @Input({ required: true }) entries: MenuEntry[] = [];
  @Output() readonly closed = new EventEmitter<void>();

  ngOnInit(): void {
    this.withdraw = this.backButton.register(() => this.closed.emit(), this.host);
    const page = this.host.parentElement!;
    // `:scope > nav` accepts only a direct child of `page-tabs`, not a `nav` inside some page.
    // Outside of tabs this is undefined and the filter below drops it.
    const tabs = page.closest('page-tabs')?.querySelector<HTMLElement>(':scope > nav');
    // The menu itself must be left out, since an inert host would make its own buttons
    // unreachable.
    this.covered = [...page.children, tabs].filter((one): one is HTMLElement => !!one && one !== this.host);
    // The entries are not rendered yet while `ngOnInit` runs, so the search for the first button
    // waits for a timer. The focus moves in before the rest turns inert; the other way round, the
    // opener would lose it to the document first.
    setTimeout(() => {
      this.host.querySelector<HTMLElement>('aside > button')?.focus();
      this.covered.forEach((one) => (one.inert = true));
    });
  }

  ngOnDestroy(): void {
    this.withdraw?.();
    // Has to come before the focus is returned, because an element inside an inert part cannot
    // take it.
    this.covered.forEach((one) => (one.inert = false));
    // `activeElement` may be null or something other than an HTML element; then the focus is left
    // alone.
    if (this.opener instanceof HTMLElement) {
      focusOn(this.opener);
    }
  }

  protected choose(entry: MenuEntry): void {
    // The emitter is synchronous, so the parent hears of the closing before the entry opens a page
    // or logs out.
    this.closed.emit();
    entry.run();
  }
}
