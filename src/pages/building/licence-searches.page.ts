import { Component } from '@angular/core';
import { LicenceSearch } from './licence-search.component';

@Component({
  selector: 'page-renewlicense',
  imports: [LicenceSearch],
  template: '<app-licence-search heading="RENEW_LICENSE" applicationType="2"></app-licence-search>',
})
export class RenewLicensePage {}

@Component({
  selector: 'page-gradechange',
  imports: [LicenceSearch],
  template: '<app-licence-search heading="GRADE_CHANGE" applicationType="3"></app-licence-search>',
})
export class GradechangePage {}

@Component({
  selector: 'page-duplicatelicense',
  imports: [LicenceSearch],
  template: '<app-licence-search heading="DUPLICATE_LICENSE" applicationType="4"></app-licence-search>',
})
export class duplicateLicensePage {}
