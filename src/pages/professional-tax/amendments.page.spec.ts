import { TestBed } from '@angular/core/testing';
import { openPage } from '../../testing/open-form';
import { exemptionPage } from './exemption.page';
import { nameaddressupdatePage } from './name-address-update.page';

describe('a change of a tax registration', () => {
  it('asks for the financial year when the stored one is not on offer', async () => {
    const years = [{ dropdownId: 27, dropdownValue: '2026-2027' }];
    const open = (finYear: number) => openPage(exemptionPage, { params: { registration: { finYear }, years } });
    expect((await open(27)).values['finYear']).toBe(27);
    TestBed.resetTestingModule();
    expect((await open(19)).values['finYear']).toBe('');
  });

  it('shows whom it is for, also when the server writes a number', async () => {
    await openPage(nameaddressupdatePage, { params: { registration: { regFor: 2 } } });
    expect(document.querySelector<HTMLInputElement>('[formcontrolname=regFor]:checked')?.value).toBe('2');
  });
});
