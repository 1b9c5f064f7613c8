import { Injectable } from '@angular/core';
import { FormRules } from '../rule-tools';

/** The rules of the forms of building permissions. */
@Injectable()
export class DyBuildingPerService extends FormRules {
  readonly offersEveryUlb = true;
}
