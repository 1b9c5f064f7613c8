import { Component } from '@angular/core';
import { applylicensePage } from './apply-license.page';

/** The licence form without a licence: it starts a new application. */
@Component({
  selector: 'page-newlicense',
  imports: [applylicensePage],
  template: '<page-applylicense></page-applylicense>',
})
export class NewLicensePage {}
