/*
 * Checks that a failed licence look-up leaves the professional free to type the name, and that the
 * form is not sent until it is there.
 */
import { openPage } from '../../testing/open-form';
import { BuildingPlanPage } from './building-plan.page';

it.each([['nobody', { Result: '1' }], ['no answer', undefined]])(
  'takes the name that a professional has typed where the server finds %s', async (_, answer) => {
    const form = await openPage(BuildingPlanPage, { answers: {
      // Only BL1 is known, so OLD7 gets the answer under test.
      handleGetErNameFromLicense: ({ architectLicense }) =>
        (architectLicense === 'BL1' ? { Result: '1', erName: 'Asha Verma' } : answer),
      handleSaveBuildingPlanRequest: { Result: '1', buildingPlanBean: { applicationNumber: 'BP7' } },
    } });
    await form.type('architectLicense', 'BL1');
    expect(form.values['architectName']).toBe('Asha Verma');
    await form.type('architectLicense', 'OLD7');
    form.form.patchValue({ zone: '46001', electionWardNumber: '460011', plotNumber: '104/2' });
    await form.submit();
    // The name of the former licence is gone.
    expect(form.values).toMatchObject({ architectLicense: 'OLD7', architectName: '' });
    // The last request is still the look-up, which shows that nothing was saved.
    expect(form.requests.at(-1)!['serviceName']).toBe('handleGetErNameFromLicense');
    await form.type('architectName', 'Ravi Kumar');
    await form.submit();
    expect(form.requests.at(-1)!['buildingPlanBean']).toMatchObject({ architectLicense: 'OLD7', architectName: 'Ravi Kumar' });
  });
