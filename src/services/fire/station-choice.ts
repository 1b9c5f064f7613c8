import { FormGroup } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Fault } from '../common/services/fault';
import { dropUnlisted } from '../common/services/offered-lists';
import { addressOf } from './fire-rules';
import { FireStations } from './fire-stations.service';

const NO_STATION = 'NO_FIRE_STATION';

/** The application in which a station is chosen. */
export interface StationForm {
  readonly form: FormGroup;
  /** Shows what the question gives as the options of a field. */
  offer(field: string, question: () => Promise<DropDown[] | undefined>): Promise<DropDown[] | undefined>;
  accepts(fault: Fault | undefined): boolean;
}

/** The fire station of an application: the municipality brings the stations to choose from, and each its address. */
export class StationChoice {
  /** `unanswered`: key of what is said when a list did not come. */
  constructor(
    private readonly stations: FireStations, private readonly page: StationForm, private readonly unanswered?: string,
  ) {}

  /** The station whose address was asked for. */
  private addressed: unknown;

  private value(name: string): unknown {
    return this.page.form.controls[name]?.value;
  }

  /** Another municipality was chosen. */
  empty(): void {
    this.page.form.patchValue({ fireStationCode: '', fireStationAddressCode: '' });
    void this.page.offer('fireStationAddressCode', async () => []);
  }

  async loadStations(): Promise<DropDown[] | undefined> {
    const ulbCode = this.value('ulbCode');
    const stations = await this.page.offer(
      'fireStationCode', () => this.stations.stationsOf(ulbCode, this.unanswered));
    this.tellIfNone(stations);
    return stations;
  }

  /** Whoever has a station already is not told. */
  tellIfNone(stations?: DropDown[]): void {
    if (stations && !stations.length && !this.value('fireStationCode')) {
      this.page.accepts({ field: 'ulbCode', message: NO_STATION });
    }
  }

  /** A certificate keeps its address until the station's own has come. */
  async loadAddresses(): Promise<DropDown[] | undefined> {
    const [station, ulbCode] = [this.value('fireStationCode'), this.value('ulbCode')];
    this.addressed = station;
    const addresses = station ? await this.page.offer(
      'fireStationAddressCode', () => this.stations.addressesOf(station, ulbCode, this.unanswered)) : undefined;
    if (addresses) {
      this.page.form.patchValue({ fireStationAddressCode: addressOf(addresses, this.value('fireStationAddressCode')) });
    } else if (station) {
      this.open();
    }
    return addresses;
  }

  async choose(): Promise<void> {
    if (!isSame(this.value('fireStationCode'), this.addressed)) {
      this.page.form.patchValue({ fireStationAddressCode: '' });
    }
    await this.hasAddress();
  }

  /** Asks once more for an address that did not come. The server may know of none: then the application names none. */
  async hasAddress(): Promise<boolean> {
    return !!this.value('fireStationAddressCode') || !!await this.loadAddresses()
      || this.page.accepts({ field: 'fireStationCode', message: this.value('fireStationCode') ? undefined : NO_STATION });
  }

  /** Another station can be chosen then, also where the certificate's own stood fast: it may be gone. */
  private open(): void {
    const station = this.page.form.controls['fireStationCode'];
    if (station.disabled) {
      station.enable();
      // The server's own list tells which stations there are.
      station.markAsDirty();
      void this.loadStations().then((stations) => dropUnlisted(station, stations));
    }
  }
}
