/*
 * Reads the services and departments once, then filters that list in memory at every input. A
 * tapped item is looked up again to get its full application, which opens either a page fixed here
 * or whatever `MenuEntries` makes of it. Typing may begin before the list is there, so the last
 * text is kept and applied after loading.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { filterByText } from '../../common/util/filter-by-text';
import { isSame } from '../../common/util/values';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { formModule } from '../../model/dynamicform/form-module';
import { SearchEntry } from '../../services/common/services/look-ups';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ApplicationFinder } from '../../services/dynamicform/application-finder';
import { DynamicFormService } from '../../services/dynamicform/dynamicform.service';
import { MenuEntries } from './menu-entries';

/** What opens by a search instead of the page that the menus know. */
const STATIC_PAGES: Record<number, string> = {
  43: 'HallBookingRegPage',
  61: 'HallBookingCancelSearchPage',
  48: 'RentEstateSearchPage',
  14: 'TrackStatusPage',
  72: 'PropertyTaxMenuPage',
};

/** Departments without a tile from the local database: keys of their names. */
const WITHOUT_TILE: Record<number, string> = { 1: 'PROPERTY_TAX', 6: 'FIRE_DETAILS' };

/**
 * A service together with the name of its department, worked out once so that it can be both shown
 * and searched.
 */
interface Item extends SearchEntry {
  department: string;
}

/** Finds a service by its name, or by that of its department. */
@Component({
  selector: 'page-search',
  imports: [IonContent, Nothing, PageHeader, TranslatePipe],
  providers: [MenuEntries],
  template: `
    <app-page-header [heading]="'SEARCH' | translate">
      <div below class="bar">
        <input type="search" #typed (input)="getItems(typed.value)" [attr.aria-label]="'SEARCH' | translate"
          [placeholder]="'SEARCH' | translate">
      </div>
    </app-page-header>
    <ion-content>
      <ul>
        @for (item of items; track $index) {
          <li><button type="button" (click)="setItem(item)">
            <span>{{ item.applicationName }}</span> <small>{{ item.department }}</small></button></li>
        }
      </ul>
      @if (loaded && !items.length) {
        <app-nothing></app-nothing>
      }
    </ion-content>
  `,
  styles: `
    .bar { padding: 10px 12px; background: var(--app-paper) }
    input { width: 100%; min-height: 48px; padding: 8px 14px; font: inherit; font-size: 1rem; color: var(--app-ink);
      border: 1px solid var(--app-line); border-radius: 24px; background: var(--app-paper) }
    ul { list-style: none; margin: 0; padding: 0; background: var(--app-paper) }
    button { width: 100%; min-height: 56px; padding: 12px 16px; text-align: start; border: 0; background: none;
      border-bottom: 1px solid #e3e9ef; color: var(--app-ink); font: inherit; font-size: 1rem }
    small { display: block; color: var(--app-quiet-ink) }
  `,
})
export class SearchPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly applications = inject(ApplicationFinder);
  private readonly entries = inject(MenuEntries);
  private readonly forms = inject(DynamicFormService);

  /**
   * All services, set once by `ngOnInit`; `items` is the part of it that matches and is shown.
   */
  itemList: Item[] = [];
  items: Item[] = [];
  private modules: formModule[] = [];
  /**
   * The last text typed, kept so that `ngOnInit` can filter by it when the list arrives.
   */
  private wanted = '';
  /**
   * Holds back the notice for an empty result while the list is still being read.
   */
  loaded = false;

  async ngOnInit(): Promise<void> {
    this.common.translate();
    const { langId } = this.common;
    // Both queries run side by side; if one fails, the page keeps its empty list and `loaded`
    // stays false.
    const [entries, tiles] = await Promise.all([
      this.common.getApplicationNameFromDB(langId), this.common.getModulesFromDatabase(langId)]);
    // Has to be set before the next step, because `departmentOf` looks the names up in it.
    this.modules = this.forms.populateFormModule(tiles).formModuleGroup;
    this.itemList = entries.map((entry) => ({ ...entry, department: this.departmentOf(entry) }));
    // Who is quick has typed already.
    this.getItems(this.wanted);
    this.loaded = true;
  }

  private departmentOf({ moduleId }: SearchEntry): string {
    // The tile's name comes first, and the keys above step in when no tile matches: a service of
    // module 6 without a tile gets the translation of "FIRE_DETAILS".
    return this.modules.find((module) => isSame(module.moduleId, moduleId))?.moduleName
      ?? this.common.translateKey(WITHOUT_TILE[moduleId] ?? '');
  }

  getItems(typed: string): void {
    this.wanted = typed;
    // Name and department are searched as one text. The line break keeps the last word of the one
    // and the first of the other from running together.
    this.items = filterByText(this.itemList, typed, ({ applicationName, department }) => `${applicationName}\n${department}`);
  }

  async setItem(item: SearchEntry): Promise<void> {
    const application = await this.applications.find(item.AppId, this.common.langId);
    // The type is checked as well as the id: a static application 43 opens "HallBookingRegPage",
    // while one of another type goes on to `MenuEntries`, as does a static one that is not listed.
    const page = application?.appType === 'static' && STATIC_PAGES[Number(application.appId)];
    if (page) {
      await this.common.tellUnlessOpened(this.navCtrl.push(page));
    } else if (application) {
      // If no tile matches, the module is undefined and `MenuEntries` keeps the module id that the
      // application brought. An application that was not found opens nothing.
      await this.entries.open(
        application, this.modules.find((module) => isSame(module.moduleId, application.moduleId)));
    }
  }
}
