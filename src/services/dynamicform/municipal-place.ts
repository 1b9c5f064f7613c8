import { isFilled, isSame } from '../../common/util/values';
import { formControls } from '../../model/dynamicform/form-control';
import type { KelmoraControlService } from './kelmora-control.service';

const LEVELS = ['CMN_COUNTRY_MST', 'CMN_STATE_MST', 'CMN_DISTRICT_MST', 'CMN_CITY_MST'];

export function isPlace({ ddTableName = '' }: formControls): boolean {
  return LEVELS.includes(ddTableName);
}

interface Address {
  /** From the country down. */
  lists: formControls[];
  /** Nobody can choose it: it lies where the municipality lies. */
  isLocked: boolean;
}

/** The addresses of a form that start where its municipality lies: their lists are marked "ULB". */
export class MunicipalPlace {
  /** By the key of the country. */
  private readonly addresses = new Map<string | undefined, Address>();
  private ulb: unknown;
  private ids: unknown[] = [];

  constructor(
    private readonly builder: KelmoraControlService, private readonly set: (control: formControls, id: unknown) => void,
  ) {}

  take(control: formControls): void {
    if (String(control.value ?? '').toUpperCase() === 'ULB') {
      control.value = null;
      const country = this.countryOf(control);
      const address = this.addresses.get(country) ?? { lists: [], isLocked: isSame(control.isEnabled, 0) };
      address.lists[LEVELS.indexOf(control.ddTableName ?? '')] = control;
      this.addresses.set(country, address);
    }
  }

  private countryOf({ controlKey, parentKey }: formControls): string | undefined {
    const parent = parentKey ? this.builder.getControlDetails(parentKey) : undefined;
    return parent ? this.countryOf(parent) : controlKey;
  }

  /** What was answered, or is stored, stays. A stored record that names no place of somebody's home has none. */
  async follow(ulb: unknown, isStored: boolean): Promise<void> {
    if (!this.addresses.size || !isFilled(ulb)) {
      return;
    }
    this.ulb = ulb;
    const { countryId, stateId, distictId, cityId } = await this.builder.cmnservices.getUlbAddress(String(ulb));
    if (this.ulb !== ulb) {
      return;
    }
    const former = this.ids;
    this.ids = [countryId, stateId, distictId, cityId];
    this.addresses.forEach(({ lists, isLocked }) => {
      if (lists.every((list, i) => isSame(list.value, former[i])) && (isLocked || !isStored)) {
        lists.forEach((list, i) => this.set(list, this.ids[i]));
      }
    });
    this.complete();
  }

  /** What a stored or looked-up address lacks is known as long as it lies here, and nobody could choose it. */
  complete(): void {
    this.addresses.forEach(({ lists, isLocked }) => lists.forEach((list, i) => {
      const isHere = lists.slice(0, i).every((above, level) => isSame(above.value, this.ids[level]));
      if (isLocked && isHere && !isFilled(list.value) && isFilled(this.ids[i])) {
        this.set(list, this.ids[i]);
      }
    }));
  }
}
