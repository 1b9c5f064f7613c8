/*
 * Handles fire certificates, the list of fire stations and emergency reports. A certificate's form
 * is checked, stamped with its number, municipality and owner, and passed to fileForm. Renewal and
 * search read the 'fireCertificate' store and show a citizen only records with their own user name
 * and the requested municipality.
 */
import { Fields, bean, done, matches, refuse } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';

/** Every municipality has two of the stations that the app knows by itself; the last has no address on file. */
const STATIONS: [id: string, name: string, address?: string][] = [
  ['3400202', 'Market Fire Station', 'Market Road, near the bus stand'],
  ['3400201', 'Central Fire Station', '1 Station Road'],
  ['3400203', 'Industrial Area Fire Station'],
];

/**
 * The first of these that is missing is named in the refusal; a height or area of 0 counts as
 * missing.
 */
const REQUIRED = ['fireStationCode', 'ownershipCode', 'ownershipTitle', 'buildingHeight', 'buildingCode', 'plotArea',
  'occupancyCode', 'applicantName', 'mobileNumber'];

function checkCertificate(form: Fields): Fields {
  const missing = REQUIRED.find((field) => !form[field]);
  if (missing) {
    refuse(`The application lacks ${missing}`);
  }
  // The stated number of blocks has to equal the rows sent, and each row needs the flag 'A'.
  // Stating 2 with one row is refused, and so is leaving the number out, since NaN equals nothing.
  const blocks: Fields[] = form['fneFireBlockDtlsBean'] ?? [];
  if (blocks.length !== Number(form['noOfBlocks']) || blocks.some((one) => one['operationFlag'] !== 'A')) {
    refuse('The blocks of the building do not add up');
  }
  // Either of the two fields is enough.
  if (!form['selectedChkList'] && !form['checklistId']) {
    refuse('The application lacks its documents');
  }
  return form;
}

export const fire: Operations = {
  handleLoadFneFireNocReg: () => done({
    fireStationCodeList: STATIONS.map(([columnId, columnName]) => ({ columnId, columnName })),
  }),

  getFireStationAddressList: (request) => {
    // The address gets the station's code plus 100 as its id: 3400202 gives 3400302. A station
    // without an address gives an empty list, while an unknown one is refused.
    const [station, , address] = STATIONS.find(([id]) => id === String(request['srcElementValue']))
      ?? refuse('This fire station is not known');
    return done({ fireStationAddress: address ? [{ columnId: Number(station) + 100, columnName: address }] : [] });
  },

  saveFneFireNoc: (request, context) => {
    // The number is drawn first because it goes both into the record and to fileForm.
    const fireAckNo = context.state.number('FN');
    // The fields after the form override what it sent, so it cannot set its own number,
    // municipality or owner; the owner is what renewal and search compare.
    return done({ fneAckReceiptBean: { fireAckNo: fileForm(context, 'fire', 'fireCertificate', fireAckNo, {
      ...checkCertificate(bean(request, 'fireemergencyservicesBean')), fireAckNo, ulbCode: request['ulbCode'],
      owner: context.citizen.userName, cmnApprFlag: '0',
    }) } });
  },

  handleLoadRenewalFireNoc: (request, { state, citizen }) => {
    const found = state.all('fireCertificate').get(String(bean(request, 'fireemergencyservicesBean')['fireAckNo']));
    // A certificate of another citizen or municipality gets the same refusal as an unknown number.
    return done({ fireemergencyservicesBean: found?.['owner'] === citizen.userName
      && String(found['ulbCode']) === String(request['ulbCode']) ? found
      : refuse('No certificate has this application number') });
  },

  /** The citizen's own certificates. Servers may also name them beside the record. */
  handleGetSearchFireNoc: (request, { state, citizen }) => {
    const typed = bean(request, 'fireemergencyservicesBean');
    const fireemergencyservicesBeanList = [...state.all('fireCertificate').values()].filter((one) =>
      one['owner'] === citizen.userName && String(one['ulbCode']) === String(request['ulbCode'])
      && matches(one, typed, ['fireAckNo', 'ownershipTitle', 'applicantName', 'mobileNumber']));
    return done({ fireemergencyservicesCustomBean: { fireemergencyservicesBeanList } });
  },

  // The request's municipality replaces one in the form.
  saveEmergencyReg: (request, context) => done({ emergencyAckReceiptBean: {
    emergencyAckNo: fileForm(context, 'fire', 'emergency', context.state.number('EM'), {
      ...bean(request, 'emergencyBean'), ulbCode: request['ulbCode'],
    }),
  } }),
};
