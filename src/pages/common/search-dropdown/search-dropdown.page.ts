import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { IonContent, IonHeader, IonToolbar } from '@ionic/angular';
import { BaseComponent } from '../../../common/overlays/base.component';
import { injectPageStack } from '../../../common/nav/page-stack';
import { filterByText } from '../../../common/util/filter-by-text';
import { Nothing } from '../../../components/nothing/nothing.component';
import { DropDown } from '../../../model/common/drop-down';
import { BackButton } from '../../../platform/back';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';

/** What the page hands back; `controlKey` and `position` are the caller's own, unchanged. */
export interface Choice {
  id: string | number;
  controlKey?: string;
  position?: number;
}

/** A long list with a search bar, in the place of a select's own list. */
@Component({
  selector: 'page-searchdd',
  imports: [IonContent, IonHeader, IonToolbar, Nothing, TranslatePipe],
  templateUrl: './search-dropdown.page.html',
  styleUrl: './search-dropdown.page.css',
  host: { role: 'dialog', '[attr.aria-label]': 'title', '(keydown.escape)': 'onBackPress()' },
})
export class SearchDropDown extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly backButton = inject(BackButton);
  private withdraw?: () => void;

  /** What is asked: the label of the caller's field. */
  title = '';
  dropDown: DropDown[] = [];
  ddId?: string | number;
  /** The caller's select, closed as soon as this page opens. */
  ionselect?: { close(): void };
  callback?: (choice: Choice) => Promise<unknown>;
  controlKey?: string;
  position?: number;

  trackerList: DropDown[] = [];
  params?: Choice;
  /** Arrows go through the options; Enter or a blank takes the one that was reached. */
  protected isOnTheWay = false;

  ngOnInit(): void {
    this.ionselect?.close();
    this.trackerList = this.dropDown ?? [];
    this.withdraw = this.backButton.register(() => this.onBackPress(), this.navCtrl.element);
  }

  ngOnDestroy(): void {
    this.withdraw?.();
    this.common.showAlertDD();
  }

  getItems(typed: string): void {
    this.trackerList = filterByText(this.dropDown ?? [], typed, (option) => option.dropdownValue);
  }

  checkDD(option: DropDown): boolean {
    return (this.ddId ?? '') !== '' && String(this.ddId) === String(option.dropdownId);
  }

  protected onKey(event: KeyboardEvent): void {
    this.isOnTheWay = event.key.startsWith('Arrow');
    const option = event.target;
    if (['Enter', ' '].includes(event.key) && option instanceof HTMLInputElement) {
      event.preventDefault();
      const reached = [...option.closest('.options')!.querySelectorAll('input')].indexOf(option);
      void this.setValue(this.trackerList[reached].dropdownId);
    }
  }

  /** The page stays open until the caller has taken the choice. */
  async setValue(id: string | number): Promise<void> {
    this.params = this.controlKey ? { id, controlKey: this.controlKey, position: this.position } : { id };
    await this.callback?.(this.params);
    this.onBackPress();
  }

  onBackPress(): void {
    this.common.showAlertDD();
    void this.navCtrl.pop();
  }
}
