/*
 * Shows one level of a menu as a list and hands the tapped entry to `MenuEntries`, which may push
 * this same page again for the level below. The rows come either ready from the page before, as
 * `childData`, or from a query by `moduleId`, and both take the same conversion into entries.
 * `module` is passed along from level to level, so deeper menus keep the heading and the info
 * button of their tile.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronForward, informationCircleOutline } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { MODULE_APP_MAPPING } from '../../config/common/applicationList.config';
import { PageHeader } from '../../components/header/page-header.component';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formModule } from '../../model/dynamicform/form-module';
import { StatementResult } from '../../services/common/db/sql-storage';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { DynamicFormService } from '../../services/dynamicform/dynamicform.service';
import { MenuEntries } from './menu-entries';

/** Modules whose description can be read from their menu. */
const DESCRIBED = [2, 7, 10];

/** The menu of one department; an entry opens a menu below it, a form, a page, or runs the department's own steps. */
@Component({
  selector: 'page-dynamic-menu',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  providers: [MenuEntries],
  template: `
    <app-page-header [heading]="module?.moduleName ?? ''">
      @if (isDescribed) {
        <button type="button" class="info" (click)="getInfo()" [attr.aria-label]="'INFO' | translate">
          <ion-icon name="information-circle-outline" aria-hidden="true"></ion-icon>
        </button>
      }
    </app-page-header>
    <ion-content>
      <ul class="page menu">
        @for (entry of appMenuList; track entry) {
          <li>
            <button type="button" class="card menu-card" (click)="loadSubMenuorForm(entry)">
              <span>{{ entry.appName }}</span>
              <ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
  styles: '.info { background: none; border: 0; color: inherit; font-size: 1.625rem; width: 48px; height: 48px }',
})
export class DynamicMenuList extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly forms = inject(DynamicFormService);
  private readonly entries = inject(MenuEntries);

  module?: formModule;
  /**
   * Read only when there is no `childData`; submenus are pushed without it.
   */
  moduleId?: number;
  /** The entries of a menu below another one. */
  childData?: StatementResult;
  appMenuList: formApplicationMenu[] = [];

  constructor() {
    super();
    // `ion-icon` finds a picture by name only once it is registered; `chevronForward` here serves
    // `chevron-forward` in the template.
    addIcons({ chevronForward, informationCircleOutline });
  }

  get isDescribed(): boolean {
    // The id is turned into a number first, so the text "7" matches as well as 7. Without a module
    // the result is NaN, which is not in the list, and the button stays away.
    return DESCRIBED.includes(Number(this.module?.moduleId));
  }

  async ngOnInit(): Promise<void> {
    // Rows handed over win, so a submenu is shown without a second query. A missing id is asked
    // for as 0.
    const rows = this.childData
      ?? await this.common.getApplicationsFromModuleId(this.moduleId ?? 0, this.common.langId);
    this.appMenuList = this.forms.populateMenuForModule(rows);
  }

  ionViewDidEnter(): void {
    // An entry that is not static and has no entries below it leads to this form, so it is a
    // likely next page.
    this.navCtrl.prepare('DynamicFormComponent');
  }

  loadSubMenuorForm(entry: formApplicationMenu): Promise<void> {
    // The module goes along because the entry takes its module id from it and the next page needs
    // it for its heading.
    return this.entries.open(entry, this.module);
  }

  getInfo(): void {
    // The comparison is strict, hence the conversion to a number. A module without a mapping opens
    // nothing.
    const about = MODULE_APP_MAPPING.find((one) => one.dropdownId === Number(this.module?.moduleId));
    if (about) {
      // The regional text is taken only when the language is not English and that text is not
      // empty; `||` makes an empty one fall back to `description`, which `??` would not.
      void this.navCtrl.push('ModuleInfo', {
        moduleName: about.dropdownValue,
        moduleDescription: (!this.common.isEnglish && about.regionalDescription) || about.description,
      });
    }
  }
}
