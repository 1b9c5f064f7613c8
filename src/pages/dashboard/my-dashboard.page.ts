/*
 * Shows the citizen's applications as cards, one for each status, which open to list the counts by
 * application. `load` asks the server, groups the rows and then sets the two flags that decide
 * what an empty page shows. A tap on a row opens the request list for that application and status.
 * The template itself flips `open` on a group, so that state lives in the groups and not in the
 * page.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { listOf } from '../../common/util/rows';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { DashboardRow, StatusGroup, groupByStatus } from './status-groups';

/** How many of the citizen's applications stand in which status. */
@Component({
  selector: 'page-mydashboard',
  imports: [IonContent, Nothing, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'DASHBOARD' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        @for (group of allApplication; track group.applicationStatus) {
          <section class="card">
            <button type="button" class="group" (click)="group.open = !group.open" [attr.aria-expanded]="group.open">
              <span>{{ group.applicationStatus | translate }}</span><strong>{{ group.count }}</strong>
            </button>
            @if (group.open) {
              @for (row of group.applications; track $index) {
                <button type="button" (click)="onApplicationClick(row)">
                  <span>{{ row.applicationName | translate }}</span><span>{{ row.count || 0 }}</span>
                </button>
              }
            }
          </section>
        } @empty {
          @if (answered) {
            <app-nothing [again]="found ? undefined : load"></app-nothing>
          }
        }
      </div>
    </ion-content>
  `,
  styles: `
    .card { padding: 0; overflow: hidden }
    button { display: flex; justify-content: space-between; gap: 12px; width: 100%; min-height: 52px; padding: 12px 16px;
      border: 0; border-top: 1px solid #e3e9ef; background: none; text-align: start; color: var(--app-ink);
      font: inherit; font-size: 1rem }
    .group { border: 0; font-size: 1.0625rem; font-weight: 600 }
    strong { color: var(--app-deep-blue) }
  `,
})
export class MyDashboardPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);

  applicationList: DashboardRow[] = [];
  /**
   * Derived from `applicationList` and replaced as a whole on each load, so cards that were open
   * are closed again afterwards.
   */
  allApplication: StatusGroup[] = [];
  /**
   * Keeps the notice about an empty page away until the first request has ended.
   */
  answered = false;
  /**
   * Tells an empty answer from none: only without an answer does the notice get `load` to try
   * again.
   */
  found = false;

  ngOnInit(): void {
    void this.load();
  }

  /**
   * An arrow function in a field, because the template hands it on as a value; a plain method
   * would lose `this` when called from there.
   */
  protected readonly load = async () => {
    const found = await this.common.ask({
      serviceName: 'getDashboardDetails', ulbCode: this.common.getUserDetails().ulbCode,
    });
    // Any missing level of the answer gives undefined here instead of throwing.
    this.applicationList = listOf(found?.resultObj?.dashboardBeanlst);
    this.allApplication = groupByStatus(this.applicationList);
    this.found = !!found;
    this.answered = true;
  };

  /**
   * The ids and both names go along as parameters of the next page.
   */
  onApplicationClick({ applicationId, statusId, applicationName, statusName }: DashboardRow): void {
    void this.navCtrl.push('CitizenRequestListPage', { applicationId, statusId, applicationName, statusName });
  }
}
