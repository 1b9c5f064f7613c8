/*
 * Shows one entry that is handed over as a page parameter and loads nothing itself. The entry has
 * to be set before ngOnInit, because the pictures are derived from it once, there; replacing it
 * later would change the texts but not the pictures. Without an entry the page still renders, with
 * its texts empty.
 */
import { Component, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { shownDay } from '../../common/util/times';
import { Banner } from '../../components/banner/banner.component';
import { PageHeader } from '../../components/header/page-header.component';
import { NewsEvent, picturesOf } from '../../model/information/news-event';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** One news item or event in full. */
@Component({
  selector: 'page-newseventsdetails',
  imports: [Banner, IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'NEWSEVENTS' | translate"></app-page-header>
    <ion-content>
      <article class="page"><div class="card">
        <h2 class="section-title">{{ pageDetail?.contentName }}</h2>
        @if (pageDetail?.evntDt; as day) { <p><b>{{ 'DATE' | translate }}</b> : {{ shownDay(day) }}</p> }
        @if (pictures.length) {
          <app-banner [pictures]="pictures" [every]="5000" [whole]="true"></app-banner>
        }
        <p>{{ pageDetail?.evntDesc }}</p>
      </div></article>
    </ion-content>
  `,
})
export class NewsEventsDetailsPage implements OnInit {
  pageDetail?: NewsEvent;
  pictures: string[] = [];
  protected readonly shownDay = shownDay;

  ngOnInit(): void {
    // Kept in a field so that the banner is bound to the same array at each change detection, not
    // to the result of a fresh call.
    this.pictures = picturesOf(this.pageDetail);
  }
}
