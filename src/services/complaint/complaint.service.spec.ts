import { readSaved } from './complaint.service';
import { resolverFault } from './resolver';
import { cmnServices } from '../common/services/services.service';

describe('a complaint on its way', () => {
  it('counts as saved by its result alone', () => {
    expect(readSaved({ Result: 1, complainNumber: 'C1', errorMsg: 'late' }))
      .toEqual({ result: { Result: 1, complainNumber: 'C1', errorMsg: 'late' }, complainNumber: 'C1' });
    expect(readSaved({ Result: '0', errorMsg: 'Closed' })).toEqual({ result: '-1', errorMsg: 'Closed' });
  });

  it.each([
    [{ result: '1', resultObj: { employeeStatus: 'True' } }, undefined],
    [{ result: '1', resultObj: { employeeStatus: 'TRUE' } }, 'COMPLAIN_MAPPING_CONFIRMATION'],
    [{ result: '1', resultObj: {} }, 'COMPLAIN_MAPPING_CONFIRMATION'],
    [{ result: '-1', errorMsg: 'Closed for repairs' }, 'Closed for repairs'],
    [{ result: '-1' }, 'COMPLAIN_MAPPING_CONFIRMATION'],
    [undefined, 'TRY_LATER'],
  ])('may go on after %j: %s', async (answer, fault) => {
    const common = { ask: async () => answer } as unknown as cmnServices;
    expect(await resolverFault(common, {})).toBe(fault);
  });
});
