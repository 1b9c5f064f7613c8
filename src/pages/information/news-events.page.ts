/*
 * Asks for news and events in one request and shows them as two rows of cards, described by the
 * parts table. If at least one list has entries, both headings appear and an empty list gets its
 * own note; if neither has, a common message takes their place once the request is over. The
 * button on a card passes the item itself to the details page, so that page needs no further
 * request.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { calendarOutline, newspaperOutline } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { listOf } from '../../common/util/rows';
import { shownDay } from '../../common/util/times';
import { PageHeader } from '../../components/header/page-header.component';
import { NewsEvent, picturesOf } from '../../model/information/news-event';
import { Nothing } from '../../components/nothing/nothing.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** What the municipality has to tell: events and news, each in a row of cards. */
@Component({
  selector: 'page-newsevents',
  imports: [IonContent, IonIcon, Nothing, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'NEWSEVENTS' | translate"></app-page-header>
    <ion-content>
      @if (eventList.length || newsList.length) {
        @for (part of parts; track part.title) {
          <h2 class="section-title">{{ part.title | translate }}</h2>
          @if (part.list().length) {
            <ul>
              @for (item of part.list(); track $index) {
                <li class="card">
                  @if (picturesOf(item)[0]; as picture) {
                    <img [src]="picture" alt="">
                  } @else {
                    <ion-icon [name]="part.icon" aria-hidden="true"></ion-icon>
                  }
                  <div><h3>{{ item.contentName }}</h3>@if (part.dated) {<p>{{ shownDay(item.evntDt) }}</p>}</div>
                  <button type="button" class="button button-quiet" (click)="onView(item)"
                    [attr.aria-label]="('VIEW' | translate) + ': ' + item.contentName">{{ 'VIEW' | translate }}</button>
                </li>
              }
            </ul>
          } @else {
            <p class="nothing">{{ part.empty | translate }}</p>
          }
        }
      } @else if (answered) {
        <app-nothing text="NOBOTH" [again]="found ? undefined : load"></app-nothing>
      }
    </ion-content>
  `,
  styles: `
    .section-title { margin: 16px 16px 8px }
    ul { list-style: none; display: flex; gap: 12px; overflow-x: auto; scroll-snap-type: x mandatory; margin: 0;
      padding: 4px 16px 12px; scrollbar-width: none }
    li { flex: 0 0 80%; max-width: 420px; scroll-snap-align: center; display: flex; align-items: center; gap: 12px; margin: 0 }
    li > img, li > ion-icon { width: 56px; height: 56px; border-radius: 8px; object-fit: cover; flex: none;
      color: var(--app-deep-blue) }
    li div { flex: 1; min-width: 0 }
    h3 { font-size: 1rem; margin: 0 }
    li p { margin: 4px 0 0; color: var(--app-quiet-ink) }
  `,
})
export class NewsEventsPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  /**
   * Templates reach only members of their class, so the imported functions are exposed as fields.
   */
  protected readonly picturesOf = picturesOf;
  protected readonly shownDay = shownDay;

  newsList: NewsEvent[] = [];
  eventList: NewsEvent[] = [];
  answered = false;
  /**
   * Tells an answer without entries from a failed request: the common message is given load for
   * another try only while this is false.
   */
  found = false;
  /**
   * Each list is a function because load replaces both arrays; an array stored here would remain
   * the empty one from the start. The dated mark decides whether a card shows a date, which news
   * items go without.
   */
  readonly parts = [
    { title: 'EVENTS', empty: 'NOEVENTS', icon: 'calendar-outline', dated: true, list: () => this.eventList },
    { title: 'NEWS', empty: 'NONEWS', icon: 'newspaper-outline', dated: false, list: () => this.newsList },
  ];

  constructor() {
    super();
    addIcons({ calendarOutline, newspaperOutline });
  }

  ngOnInit(): void {
    void this.load();
  }

  /**
   * An arrow function, since the template passes it on as a value and it must keep its this when
   * called from elsewhere.
   */
  protected readonly load = async () => {
    // Read anew on each load, so another try uses the municipality and language that are set by
    // then.
    const { ulbCode, langId } = this.common.getUserDetails();
    const found = await this.common.ask({ serviceName: 'GET_NEWS_EVENT_LIST', ulbCode, langId, receivedFrom: '3' });
    this.found = !!found;
    // No wait lies between this and the two lists, so the common message cannot flash up before
    // the cards.
    this.answered = true;
    // After a failure the optional chaining skips the rest of the chain, resultObj included, and
    // told receives undefined.
    this.newsList = told(found?.resultObj.newsList);
    this.eventList = told(found?.resultObj.eventList);
  };

  onView(pageDetail: NewsEvent): void {
    void this.navCtrl.push('NewsEventsDetailsPage', { pageDetail });
  }
}

/** Entries without a word are passed over. */
function told(items: unknown): NewsEvent[] {
  // A title or a description is enough to stay. An entry with just a date or a picture is dropped,
  // while one with only a description is kept and its card has an empty title.
  return listOf<NewsEvent>(items).filter(({ contentName, evntDesc }) => contentName || evntDesc);
}
