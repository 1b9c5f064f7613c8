import { Injectable, inject } from '@angular/core';
import { PageStack } from '../../../common/nav/page-stack';
import { HallRequests } from '../../halls/hall-requests.service';
import { DepartmentRules } from '../department-rules';

/** The forms of hall booking are plain searches. Only its menu has a step of its own: it leads to the reservation. */
@Injectable()
export class DyHallBookingService implements DepartmentRules {
  private readonly requests = inject(HallRequests);
  private navCtrl!: PageStack;

  initilize(navCtrl: PageStack): void {
    this.navCtrl = navCtrl;
  }

  async hallbookingreg(): Promise<void> {
    const params = await this.requests.reservationParams();
    if (params) {
      await this.navCtrl.push('HallBookingRegPage', params);
    }
  }
}
