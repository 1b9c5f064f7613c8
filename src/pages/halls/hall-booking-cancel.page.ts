/*
 * Lists the bookings of a found reservation and asks the server to cancel the chosen ones.
 * ngOnInit copies the reservation into record and draws bookings from it; onCancelBtn turns the
 * ids chosen in record into confirmed; cancelregisteredhalls sends record together with the typed
 * reason. The choice has to be confirmed before the reason is sent, as both steps work on the same
 * record.
 */
import { Component, OnInit, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonFooter } from '@ionic/angular';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { HallBookingCancel, HallFields } from '../../model/halls/hall-booking';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { bookingsOf, foundRecord } from '../../services/halls/registration';
import { needed } from '../common/wizard/fields';
import { BookingList } from './booking-list.component';
import { ADDRESS, APPLICANT, HALL, HallFacts } from './hall-facts.component';
import { HallPage } from './hall-page';

/** Cancels bookings of a reservation: first they are chosen, then the reason is given. */
@Component({
  selector: 'page-hall-booking-cancel',
  imports: [BookingList, Field, HallFacts, IonContent, IonFooter, PageHeader, ReactiveFormsModule, TranslatePipe],
  templateUrl: './hall-booking-cancel.page.html',
  styleUrl: './halls.css',
})
export class HallBookingCancelPage extends HallPage implements OnInit {
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;
  @ViewChild(IonContent) private readonly content!: IonContent;

  /** What the search has found; forms of the local database give it under a name of their own. */
  hallCancelRegistrationModel?: HallFields;
  preloadedFormData?: HallFields;

  protected readonly facts = { HALL, APPLICANT, ADDRESS };
  protected readonly form = new FormGroup({ reason: needed() });
  protected record = new HallBookingCancel();
  protected bookings: HallFields[] = [];
  /** The chosen bookings, while the reason is asked for. */
  protected confirmed?: HallFields[];

  ngOnInit(): void {
    this.common.translate();
    const found = this.hallCancelRegistrationModel ?? this.preloadedFormData;
    Object.assign(this.record, foundRecord(found, this.common.getUlbCode(), this.common.getUserDetails().userId));
    this.bookings = bookingsOf(this.record.hbBookingDtlsBeanList);
  }

  ionViewDidEnter(): void {
    // The state of the form is handed over as a function, so that it can be read on leaving and
    // not just now.
    this.common.popWithConfirmation(this.navCtrl, this.navBar, undefined, () => this.form.dirty);
  }

  onCancelBtn(): void {
    if (this.hasChosen(this.record)) {
      // Ids are compared strictly: 301 finds a booking whose bookingId is 301, but not one with
      // '301'. The chosen ids must therefore come from bookings itself.
      this.confirmed = this.record.selectedBookingId
        .map((id) => this.bookings.find((booking) => booking['bookingId'] === id)!);
      void this.content.scrollToTop();
    }
  }

  cancelregisteredhalls(): Promise<void> {
    return this.once(async () => {
      if (!this.accepts(this.common.check(this.form))) {
        return;
      }
      // The form is spread last, so the typed reason wins over a field of the same name in record.
      const answer = await this.requests.save('saveHallRegCancellationPortalApp', this.record['ulbCode'],
        { hallRegCancellationBean: JSON.stringify({ ...this.record, ...this.form.getRawValue() }) });
      // With any other result, or no answer, the page stays open and keeps the reason.
      if (answer?.result === '1') {
        void this.common.tellSaved('REQUESTSAVED');
        await this.common.onPopView(this.navCtrl);
      }
    });
  }
}
