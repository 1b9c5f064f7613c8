/*
 * Checks three decisions about complaints: whether a reply counts as saved, whether an officer is
 * found for the category, and which categories a municipality offers. The answers of the server
 * and the database are faked, so each row of a table leads to one branch of the code.
 */
import { TestBed } from '@angular/core/testing';
import { CmnLookupService } from '../common/db/cmn-lookup.service';
import { option } from '../common/db/drop-down.service';
import { cmnServices } from '../common/services/services.service';
import { ComplaintService, readSaved } from './complaint.service';
import { resolverFault } from './resolver';

describe('a complaint on its way', () => {
  it('counts as saved by its result alone', () => {
    expect(readSaved({ Result: 1, complainNumber: 'C1', errorMsg: 'late' }))
      .toEqual({ result: { Result: 1, complainNumber: 'C1', errorMsg: 'late' }, complainNumber: 'C1' });
    expect(readSaved({ Result: '0', errorMsg: 'Closed' })).toEqual({ result: '-1', errorMsg: 'Closed' });
  });

  // Only result "1" together with exactly "True" lets the complaint go on; "TRUE" does not. The
  // server's own error text goes before the general message.
  it.each([
    [{ result: '1', resultObj: { employeeStatus: 'True' } }, undefined],
    [{ result: '1', resultObj: { employeeStatus: 'TRUE' } }, 'COMPLAIN_MAPPING_CONFIRMATION'],
    [{ result: '1', resultObj: {} }, 'COMPLAIN_MAPPING_CONFIRMATION'],
    [{ result: '-1', errorMsg: 'Closed for repairs' }, 'Closed for repairs'],
    [{ result: '-1' }, 'COMPLAIN_MAPPING_CONFIRMATION'],
  ])('may go on after %j: %s', async (answer, message) => {
    const common = { ask: async () => answer } as unknown as cmnServices;
    // Without a message in the row, the expected value is undefined, which means no fault.
    expect(await resolverFault(common, {})).toEqual(message && { field: 'complainCategoryId', message });
  });
});

// Municipality 47 gets the common list, so category 2 is appended from the full one. 8 and 999 get
// the headquarters list: it has 2 already, while 1 has to be added at the end.
it.each([
  ['47', '', ['Roads']],
  ['47', '2', ['Roads', 'Payment']],
  ['8', '2', ['Payment']],
  ['999', '1', ['Payment', 'Roads']],
])('a complaint in municipality %s with category "%s" chooses from %j', async (ulbCode, present, names) => {
  const [everybodys, ofHeadquarters] = [option(1, 'Roads'), option(2, 'Payment')];
  TestBed.configureTestingModule({ providers: [{ provide: CmnLookupService, useValue: {
    getCommonLookUpMst: async () => [everybodys], getCmnLookUpMstForUlb: async () => [ofHeadquarters],
    getCmnLookUpMst: async () => [everybodys, ofHeadquarters],
  } }] });
  const offered = await TestBed.inject(ComplaintService).getCategories(ulbCode, '1', present);
  expect(offered.map(({ dropdownValue }) => dropdownValue)).toEqual(names);
});
