/*
 * Renders a fixed table of menu entries as buttons and runs the one that is tapped. Each entry
 * carries a text key and, optionally, a mark that the menu should shut and an action; the template
 * hands the whole entry to choose, which interprets both. Entries that lead to a page go through
 * one page stack, held in a writable field so that a host can replace it.
 */
import { Component, EventEmitter, OnInit, Output, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageStack, injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Entries for a menu beside a home screen: pages open on the stack that it was given, else on its own. */
@Component({
  selector: 'page-sidemenu',
  imports: [IonContent, TranslatePipe],
  template: `
    <ion-content>
      <h1>{{ 'MENU' | translate }}</h1>
      @for (entry of entries; track entry.text) {
        <button type="button" (click)="choose(entry)">{{ entry.text | translate }}</button>
      }
    </ion-content>
  `,
  styles: `
    h1 { font-size: 1.25rem; margin: 16px }
    button { display: block; width: 100%; min-height: 52px; padding: 12px 16px; text-align: start; border: 0;
      border-bottom: 1px solid #e3e9ef; background: var(--app-paper); color: var(--app-ink); font: inherit }
  `,
})
export class SideMenuPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  /**
   * The actions in the table read this field when they run, not when the table is built, so a
   * stack assigned later is the one that gets used.
   */
  navCtrl: PageStack = injectPageStack();
  /** Asks the host to slide the menu shut. */
  @Output() readonly menuClose = new EventEmitter<void>();

  readonly entries: { text: string; closes?: true; run?: () => unknown }[] = [
    { text: 'LOGOUT', closes: true, run: () => this.common.logout() },
    { text: 'PROFILE', closes: true, run: () => this.navCtrl.push('ProfilePage') },
    { text: 'CM_MESSAGE', closes: true, run: () => this.navCtrl.setRoot('CMMessagePage') },
    { text: 'CHANGE_ULB', run: () => this.navCtrl.push('ChangeUlbPage') },
    { text: 'CONTACT_US' },
    { text: 'COMPLAIN_DETAILS' },
    { text: 'FEEDBACK', run: () => this.navCtrl.push('FeedbackPage') },
    { text: 'CALENDAR' },
    { text: 'SHARE_EXPERIENCE' },
    { text: 'DASHBOARD', run: () => this.navCtrl.push('dashboardPage') },
    { text: 'CHANGE_PASSWORD', run: () => this.navCtrl.push('ChangePasswordPage') },
  ];

  ngOnInit(): void {
    this.common.translate();
  }

  choose({ closes, run }: SideMenuPage['entries'][number]): void {
    // The host is told before the action starts. EventEmitter calls its subscribers synchronously
    // by default, so they have run by the time a page is pushed.
    if (closes) {
      this.menuClose.emit();
    }
    run?.();
  }
}
