import { inCommonForm } from './remarks';
import { isSuccess, partOf } from './reply';

describe('the part of a reply that was asked for', () => {
  const address = { city: 'Navapur', name: 'inner' };
  const reply = { Result: 1, bean: { name: 'outer', empty: {}, address } };

  it.each([
    ['a path', 'bean.name', 'outer'],
    ['a missing last name', 'bean.empty.number', undefined],
    ['merged beans, the later one over the earlier', 'bean,bean.address', { name: 'inner', city: 'Navapur', empty: {}, address }],
    ['a list whose middle name is missing looks on from where it is', 'none.bean,none', { name: 'outer', empty: {}, address }],
  ])('%s', (_, keys, expected) => {
    expect(partOf(reply, keys)).toEqual(expected);
  });

  it('fails when a middle name of a single path is missing', () => {
    expect(() => partOf(reply, 'none.number')).toThrow();
  });

  it.each([
    [{ Result: 1 }, true],
    [{ Result: '1', errorMsg: '' }, true],
    [{ Result: '1', errorMsg: 'no' }, false],
    [{ Result: '1', bean: { errorMsg: '' }, list: [{ errorMsg: 'of a row' }], other: null }, true],
    [{ Result: '1', bean: { name: 'Ann', errorMsg: 'cancelled' } }, false],
    [{ Result: '0' }, false],
    [{}, false],
  ])('%o counts as success: %s', (answer, good) => {
    expect(isSuccess(answer)).toBe(good);
  });

  const text = { Result: 1, errorMsg: 'Success' };
  it.each([
    ['saveNewShopsAndEstRegMobApp', { ...text, ackReceiptNo: 'SE7' }, true],
    ['saveNewShopsAndEstRegMobApp', { ...text, Result: '-1', ackReceiptNo: 'SE7' }, false],
    ['saveNewShopsAndEstRegMobApp', { ...text, ackReceiptNo: '' }, false],
    ['handleLoadRenewShopsAndEstReg', { ...text, lsGumLicTxnBean: {} }, false],
    ['handleGetBankDtlsFromMICR', { ...text, ifscCode: 'TSBK0000001' }, true],
    ['getApplicantRegDetailsForRC', { ...text, applicantRegistrationBean: { pfsnlTaxId: '1' } }, true],
    ['getApplicantRegDetailsForRC', { ...text, applicantRegistrationBean: { errorMsg: 'cancelled' } }, false],
    ['getApplicantRegDetailsForRC', { ...text, applicantRegistrationBean: { pfsnlTaxId: null } }, false],
    ['getNatureOfBusinessMobApp', { ...text, natOfBusMap: {} }, true],
    ['checkZELPNumberExists', { ulbCode: '46' }, true],
    ['checkZELPNumberExists', { Result: '1', errorMsg: 'NO_RECORD' }, false],
  ])('judges %s by what it promises: %o is a success: %s', (operation, answer, good) => {
    expect(isSuccess(inCommonForm(answer, operation))).toBe(good);
  });
});
