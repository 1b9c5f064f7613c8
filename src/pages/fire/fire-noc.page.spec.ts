/*
 * Tests the application for a fire certificate by opening its page with chosen parameters and
 * server answers and then reading its form, lists, messages and requests. The cases cover the
 * choice of a station, stored applications that are opened again, and the applicant's address. The
 * answers stay live after opening, so a test can change them midway and the order of its steps
 * matters.
 */
import { openPage } from '../../testing/open-form';
import { FireNocPage } from './fire-noc.page';

describe('the application for a fire certificate', () => {
  // An empty list and a missing one mean different things: [] offers 0 stations and tells one
  // message, undefined offers the 3 known ones and tells none.
  it.each([
    ['those of its municipality, and says so when it has none', [], 0, ['NO_FIRE_STATION']],
    ['the known ones when nobody has asked', undefined, 3, []],
  ])(
    'offers %s', async (_, fireStationCodeList, count, keys) => {
      const { page, told } = await openPage(FireNocPage, { params: { fireStationCodeList } });
      expect(page.lists['fireStationCode']).toHaveLength(count);
      expect(told).toEqual(keys.map((key) => page['common'].translateKey(key)));
    });

  it('lets a renewal take another station when its own is not known any more', async () => {
    const station = { columnId: '7', columnName: 'New Station' };
    // The stored station 3400203 is refused when its address is asked for, and the list that comes
    // with the registration holds only station 7.
    const { page, form, told } = await openPage(FireNocPage, {
      params: { fireemergencyservicesBean: { ulbCode: '46', fireStationCode: '3400203' } },
      answers: {
        getFireStationAddressList: { Result: '-1', errorMsg: 'No such station' },
        handleLoadFneFireNocReg: { Result: '1', fireStationCodeList: [station] },
      },
    });
    expect(told).toEqual(['No such station']);
    // The control has to be both enabled and empty: a value left at 3400203 would name a station
    // that the list no longer offers.
    expect([form.controls['fireStationCode'].enabled, form.controls['fireStationCode'].value]).toEqual([true, '']);
    expect(page.lists['fireStationCode']).toMatchObject([{ dropdownValue: 'New Station' }]);
  });

  it('takes a station for which the server knows no address, but none whose address did not come', async () => {
    const opened = await openPage(FireNocPage, { answers: { getFireStationAddressList: undefined } });
    opened.form.patchValue({ fireStationCode: '3400203' });
    await opened.page.onFireStationSelect();
    // The missing answer has led to one message, and the station counts as having no address.
    expect([opened.told.length, await opened.page['station'].hasAddress()]).toEqual([1, false]);
    // The next request gets this reply, which succeeds but brings no address. That is enough for
    // hasAddress to be true, although the address code stays ''.
    opened.answers['getFireStationAddressList'] = { Result: '1' };
    expect(await opened.page['station'].hasAddress()).toBe(true);
    expect(opened.values).toMatchObject({ fireStationCode: '3400203', fireStationAddressCode: '' });
  });

  it('gives who lives in London no state of this country', async () => {
    const { page, values } = await openPage(FireNocPage, { params: { fireemergencyservicesBean: {
      ulbCode: '46', countryCodeResDtls: '203', cityCodeResNameDtls: 'London', basementZone: null,
    } } });
    // The stored null comes out of the form as '2'.
    expect(values['basementZone']).toBe('2');
    expect([values['countryCodeResDtls'], values['stateCodeResDtls'], values['cityCodeResNameDtls']])
      .toEqual(['203', '', 'London']);
    // With a foreign country the three coded fields of the home address aren't needed, and the
    // city is kept by its name alone.
    expect(page['home']!.place.unneeded()).toEqual(['stateCodeResDtls', 'districtCodeResDtls', 'cityCodeResDtls']);
  });

  // The height stays at 12 although its change handler runs, so the building code and the one
  // ticked document have to survive. The second run, with '' for the blocks, checks the same for a
  // certificate without their number.
  it.each(['1', ''])('keeps type and ticked documents while the height is the same, and takes what the certificate lacks beside "%s" blocks', async (noOfBlocks) => {
    const { page, form } = await openPage(FireNocPage, { params: { fireemergencyservicesBean: {
      ulbCode: '46', noOfBlocks, buildingHeight: '12', buildingCode: '3400054', ownershipCode: '1', ownershipCodeName: 'Trust',
    } } });
    expect(document.body.textContent).toContain('Trust');
    page.checkListSelectBox(0);
    page.onBuildingHeightChange();
    expect([form.getRawValue().buildingCode, page.checkListArray.length]).toEqual(['3400054', 1]);
    // Block details and ownership title are absent from the stored certificate and stay open for
    // input, while the ownership code came with it and is locked.
    expect([page.blockdetails, form.controls['ownershipTitle'], form.controls['ownershipCode']].map(({ disabled }) => disabled))
      .toEqual([false, false, true]);
  });

  it('says on the other road too that the applicant has moved away from the building', async () => {
    // The ending tells the two addresses apart: none for the building, ResDtls for the applicant.
    // Both start out equal, in keeping with saveSameAsPerAdd at '1'.
    const address = (end: string) => ({
      [`houseName${end}`]: 'H1', [`areaName${end}`]: 'A', [`countryCode${end}`]: '100000', [`stateCode${end}`]: '11',
      [`districtCode${end}`]: '300013', [`cityCode${end}`]: '301046', [`pincode${end}`]: '390046',
    });
    const opened = await openPage(FireNocPage, {
      answers: { saveFneFireNoc: { Result: '1', fneAckReceiptBean: { fireAckNo: 'FN9' } } },
      params: { fireemergencyservicesBean: {
        ...address(''), ...address('ResDtls'), ulbCode: '46', fireStationCode: '3400201', fireStationAddressCode: '1',
        ownershipCode: '3400212', ownershipTitle: 'Plaza', buildingHeight: '12', buildingCode: '3400009', plotArea: '400',
        occupancyCode: '3400222', noOfBlocks: '1', basementZone: '2', applicantName: 'Asha', mobileNumber: '9000000001',
        fneFireBlockDtlsBean: [{ nameOfBlock: 'A', noOfStoreys: '2', hollowZone: '2' }],
        saveSameAsPerAdd: '1', districtCodeResDtlsName: 'Umrelpur', checklistId: '91001',
      } },
    });
    await opened.type('districtCodeResDtls', '300014');
    await opened.type('cityCodeResDtls', '301047');
    opened.page.lists['selectedChkList'].forEach((_, i) => opened.page.checkListSelectBox(i));
    await opened.submit();
    // The last request is the one that saves. The name Umrelpur belonged to the former district
    // 300013, so it has to be emptied once the code is 300014, and the flag for equal addresses
    // has to fall from '1' to '0'.
    expect(opened.requests.at(-1)!['fireemergencyservicesBean']).toMatchObject({
      districtCodeResDtls: '300014', districtCodeResDtlsName: '', saveSameAsPerAdd: '0', checklistId: undefined,
    });
  });
});
