import { of } from 'rxjs';
import { Reply } from '../http/backend';
import { ResultRecord } from './reply';
import type { cmnServices } from './services.service';
import { TenementLookUps } from './tenement-look-ups';

describe('the property-tax register', () => {
  const told: unknown[] = [];
  const sent: Reply[] = [];
  const tenements = new TenementLookUps({
    translateKey: (key: string, words?: string) => (words ? `${key} ${words}` : key),
    tell: (message: string) => told.push(message),
    tellFailure: (message: string) => told.push(message),
    getUserDetails: () => ({ ulbCode: '46', langId: '2', userId: 'u1' }),
    onSubmit: (request: Reply) => {
      sent.push(request);
      return of(undefined);
    },
  } as unknown as cmnServices);
  const answer = (resultObj: Reply): ResultRecord => ({ result: '1', resultObj, errorMsg: null, actualRes: null });

  beforeEach(() => {
    told.length = sent.length = 0;
  });

  it.each([
    [undefined, '46'],
    ['12', '12'],
    ['', ''],
  ])('is asked for municipality %j as %j', (given, expected) => {
    tenements.getPTTenementDetails('T 1', given).subscribe();
    expect(sent).toEqual([expect.objectContaining({ ulbCode: expected, tenementNumber: 'T 1', userId: 'u1' })]);
  });

  it('is not asked without a number', () => {
    tenements.getPTTemenetDues('').subscribe();
    expect([sent, told]).toEqual([[], ['SELECT_MSG TENEMENT_NUMBER']]);
  });

  it('gives the property and its first owner, under either name of the street', () => {
    expect(tenements.processPTTenementData(answer({
      'Street name': 'Mill Road', 'Postal Street Name': 'Park Road', 'Property Type': [3], Ward: 7,
      'Owner Details': [{ 'Owner Name': 'Asha', 'Mobile No.': 9000000001 }, { 'Owner Name': 'Ravi' }],
    }))).toEqual({
      StreetName: 'Mill Road', PostalStreetName: 'Park Road', PropertyType: [3], Ward: 7, OwnerName: 'Asha',
      MobileNo: 9000000001,
    });
    expect(tenements.processPTTenementData(answer({ Zone: 1 }))).toEqual({ Zone: 1 });
  });

  it('says why there is nothing', () => {
    const refused: ResultRecord = { result: '-1', resultObj: null, errorMsg: 'unknown', actualRes: null };
    expect(tenements.processPTTenementData(refused)).toBe(refused);
    expect(tenements.processDues(undefined)).toBeUndefined();
    expect(tenements.processDues(answer({}))).toBeUndefined();
    expect(told).toEqual(['unknown', 'SOMETHINGRONG']);
  });
});
