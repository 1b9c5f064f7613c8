/*
 * Gives each licence action a page of its own, which holds nothing but the shared steps with a
 * fixed `type`. That text is the key into `LICENCE_ACTIONS`, so it must have an entry there: the
 * steps read `action.load` as soon as they are drawn.
 */
import { Component } from '@angular/core';
import { LicenceActionSteps } from './licence-action.component';

@Component({
  selector: 'page-newlicence',
  imports: [LicenceActionSteps],
  template: '<app-licence-action type="1"></app-licence-action>',
})
export class NewLicencePage {}

@Component({
  selector: 'page-duplicatelicence',
  imports: [LicenceActionSteps],
  template: '<app-licence-action type="2"></app-licence-action>',
})
export class DuplicateLicencePage {}

@Component({
  selector: 'page-renewlicence',
  imports: [LicenceActionSteps],
  template: '<app-licence-action type="3"></app-licence-action>',
})
export class RenewLicencePage {}

@Component({
  selector: 'page-cancellicence',
  imports: [LicenceActionSteps],
  template: '<app-licence-action type="4"></app-licence-action>',
})
export class CancelLicencePage {}

@Component({
  selector: 'page-modifylicence',
  imports: [LicenceActionSteps],
  template: '<app-licence-action type="5"></app-licence-action>',
})
export class ModifyLicencePage {}
