import { Directive, OnInit, inject } from '@angular/core';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { TypedNumber } from '../../components/number-search/number-search.component';
import { EstateRecord, EstateRentSearchBean } from '../../model/estate/estate';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { foundBy } from '../../services/estate/dues';

/** Finds what is due by municipality and number. */
@Directive()
export abstract class EstateSearchPage extends BaseComponent implements OnInit {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);

  abstract readonly title: string;
  abstract readonly numberLabel: string;
  /** Offers only the municipalities that citizens choose elsewhere too. */
  readonly fewerUlbs: boolean = false;
  protected abstract readonly numberKey: 'rentLeaveLicenseNo' | 'contractNumber';
  protected abstract readonly serviceName: string;
  /** Key of the record in the reply. */
  protected abstract readonly bean: string;
  /** Key of the text that says why there is nothing to pay. */
  protected abstract readonly faultIn: (record: EstateRecord) => string | undefined;
  /** Shows what there is to pay. */
  protected abstract open(found: ResultRecord): void;

  ngOnInit(): void {
    this.common.translate();
  }

  async onSubmit({ ulbCode, number }: TypedNumber): Promise<void> {
    this.common.setUlbCode(ulbCode);
    const request: EstateRentSearchBean = { ulbCode, [this.numberKey]: number, serviceName: this.serviceName };
    const found = await this.common.ask(request, { key: this.bean });
    const fault = found && this.faultIn(found.resultObj ?? {});
    if (fault) {
      void this.common.tell(fault);
    } else if (found) {
      this.open({ ...found, resultObj: foundBy(this.numberKey, number, found.resultObj) });
    }
  }
}
