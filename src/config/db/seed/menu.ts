import { readLines, readNotes } from './notes';
import { LANGUAGES, Row } from './rows';

/** Tiles of the home screen: "id | English | Vandarai | order | quick". */
const MODULES = `
2 | Complaints and Grievance | शिकायतें | 2
3 | Marriage Registration | विवाह पंजीकरण | 5
4 | Shops & Establishment | दुकान और प्रतिष्ठान | 3
5 | Professional Tax | व्यवसाय कर | 1
7 | Water and Drainage | पानी और ड्रेनेज | 8
8 | Hall Booking | हॉल बुकिंग | 4
9 | Estate Management | संपदा प्रबंधन | 9
10 | Building Permission | भवन अनुमति | 7
11 | Payments | भुगतान | 1 | quick
12 | My Request | मेरे अनुरोध | 2 | quick
13 | News Events | समाचार और कार्यक्रम | 3 | quick
`;

/**
 * Menu entries, forms and pages: "id | English | Vandarai | notes". An entry without a name in Vandarai has no row in
 * that language. Notes: `save` is the request that a submit sends, `reply` the part of the answer that is wanted,
 * `next` the application opened with it, `check` the hooks before it, `page` a hand-written page, `opens` a hook that
 * stands in its place.
 */
const APPLICATIONS = `
12 | New Complaint | नई शिकायत | module 2; inactive; page ComplaintPage; button none
13 | New Complaint | नई शिकायत | module 2; save saveCngMobileApp; bean cngComplainAndGrievanceTxnBean; ulb cityId; reply complainNumber; check validateandSubmit; service-type 0
14 | Track Status | स्थिति देखें | module 2; order 2; page TrackStatusPage; button none
15 | Applicant Registration (EC) | आवेदक पंजीकरण (ईसी) | module 5; save handleSaveEcRegistration; bean applicantRegistrationBean; ulb ulbCode; reply ackReceiptNo; service-type 0
16 | Employee Registration (RC) | कर्मचारी पंजीकरण (आरसी) | module 5; order 2; save handleSaveRcRegistration; bean employersRegistrationBean; ulb ulbCode; reply ackReceiptNo; check compareCommRegDateForRC;compareRCDate; service-type 0
17 | Applicant Name and Address Update | आवेदक का नाम और पता बदलें | module 5; order 3; save getEcNameAddrDtls; ulb ulbCode; reply applicantRegistrationBean,applicantRegistrationBean.pfsnlTaxEstAddDtlsBean; next 18; service-type 0
18 | Applicant Name and Address Update | आवेदक का नाम और पता बदलें | save handleSaveNameAddrUpdt; bean applicantRegistrationBean; reply ackReceiptNo; service-type 0
19 | Applicant Profession Category Update | आवेदक की व्यवसाय श्रेणी बदलें | module 5; order 4; save getEcCategoryDtls; ulb ulbCode; reply applicantRegistrationBean; next 20; service-type 0
20 | Applicant Profession Category Update | आवेदक की व्यवसाय श्रेणी बदलें | save handleSaveCategoryUpdt; bean applicantRegistrationBean; reply ackReceiptNo; service-type 0
21 | Bank Details Update | बैंक का विवरण बदलें | module 5; order 5; save getPfsnlTaxEcRcBankDtls; ulb ulbCode; reply pfsnlTaxUpdateEcRcBankDtlsBean; next 22; service-type 0
22 | Bank Details Update | बैंक का विवरण बदलें | save savePfsnlTaxEcRcUpdatedBankDtls; bean pfsnlTaxUpdateEcRcBankDtlsBean; reply pfsnlTaxAckReceiptBean.applicationNumber; service-type 0
23 | Registration Cancellation | पंजीकरण रद्द करना | module 5; order 6; save getEcRcPfsnlTaxDtlsForPortal; bean pfsnlTaxNumberCancellationBean; ulb ulbCode; reply pfsnlTaxNumberCancellationBean,pfsnlTaxNumberCancellationBean.pfsnlTaxEstAddDtlsBean; next 24; service-type 0
24 | Registration Cancellation | पंजीकरण रद्द करना | save savePfsnlTaxNoCnclPortaReqTemp; bean pfsnlTaxNumberCancellationBean; reply applNo; service-type 0
25 | Professional Tax Exemption | व्यवसाय कर में छूट | module 5; order 7; save getEcExemptionDtls; ulb ulbCode; reply pfsnlTaxExemptionBean; next 26; service-type 0
26 | Professional Tax Exemption | व्यवसाय कर में छूट | save handleSavePfsnlTaxExemption; bean pfsnlTaxExemptionBean; reply ackReceiptNo; check validateAgeAndDisability; service-type 0
27 | Marriage Registration | विवाह पंजीकरण | module 3; save saveMarriageRegistrationApp; ulb ulbCode; reply ackReceiptNo; check setGeoLoc; service-type 0
28 | Marriage Search | विवाह खोजें | module 3; order 2; save handleSearchPortalMarriageRegRequest; bean MarriageRegistrationBean; ulb ulbCode; reply marriageRegCustomBean.marriageRegistrationBeanList; next 29; check CompareTwoDate; service-type 0
29 | Marriage Search Details | विवाह खोज का विवरण | searchlist; button 0; service-type 0
30 | Request Registration | अनुरोध पंजीकरण | module 1; save processPTaxRequest; bean paramMap; ulb ulbCode; reply wfRefNo; check validateChecklist; outside elementCode;eventFk;fileId;eleIdForRec;ajaxFlag;destnFormPk;srcFormPk;refNo;refField; service-type 1
31 | Complaint Registration | शिकायत पंजीकरण | module 1; order 2; save processPTaxRequest; bean paramMap; ulb ulbCode; reply wfRefNo; check validateChecklist; outside elementCode;eventFk;fileId;eleIdForRec;ajaxFlag;destnFormPk;srcFormPk;refNo;refField; service-type 1
32 | Shops and Establishment New License Registration | दुकान और प्रतिष्ठान के नए लाइसेंस का पंजीकरण | module 4; save saveNewShopsAndEstRegMobApp; bean lsGumLicTxnBean; ulb ulbCode; reply ackReceiptNo; check validateLicense
35 | Modify License Registration | लाइसेंस पंजीकरण बदलें | module 4; order 4; save handleLoadNewModShopsAndEstReg; ulb ulbCode; reply lsGumLicTxnBean; next 32
36 | Cancel License Registration | लाइसेंस पंजीकरण रद्द करें | module 4; order 5; save handleLoadCancelShopsAndEstReg; ulb ulbCode; reply lsGumLicTxnBean; next 32
37 | NOC for Fire | अग्निशमन एनओसी | module 6; save saveFneFireNoc; bean fireemergencyservicesBean; ulb ulbCode; reply fneAckReceiptBean.fireAckNo; check validateForm
38 | Renew Fire NOC | अग्निशमन एनओसी का नवीनीकरण | module 6; order 2; searchlist; save handleGetSearchFireNoc; bean fireemergencyservicesBean; ulb ulbCode; reply fireemergencyservicesCustomBean.fireemergencyservicesBeanList; next 37; load handleGetSearchFireNoc
39 | Emergency Call | आपातकालीन कॉल | module 6; order 3; inactive; save saveEmergencyReg; bean emergencyBean; ulb ulbCode; reply emergencyAckReceiptBean.emergencyAckNo; outside createdPostCode
40 | Plumber License | प्लंबर लाइसेंस | module 7; inactive; ulb ulbCode
41 | Water Connection | पानी कनेक्शन | module 7; order 2; ulb ulbCode
42 | Drainage Connection | ड्रेनेज कनेक्शन | module 7; order 3; ulb ulbCode
43 | Hall Reservation | हॉल आरक्षण | module 8; static; opens hallbookingreg; button none
44 | Change Reservation Date | आरक्षण की तारीख बदलें | order 2; page HallBookingChangePage; button none
45 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें | order 3; page HallBookingCancelPage; button none
46 | Installment Payment | किस्त का भुगतान | module 9; inactive; save getInstallmentPaymentDtls; ulb ulbCode; reply instalmentdetailsBean; next 47; service-type 0
47 | Installment Payment | किस्त का भुगतान | inactive; check proceedToPayInstallment; service-type 0
48 | Payment of Estate Rent | संपदा किराए का भुगतान | module 9; order 2; page RentEstateSearchPage; save getRentPaymentDtls; ulb ulbCode; reply rentPaymentDetailsBean; next 49
49 | Payment of Estate Rent | संपदा किराए का भुगतान | page RentEstateDetailPage; check proceedToPayRent; service-type 0
50 | Plumber License Registration | प्लंबर लाइसेंस पंजीकरण | under 40; save handleSavePlumberLicenseRequest; bean plumberLicenseBean; ulb ulbCode; reply plumberLicenseBean.applicationNumber; check validatePlumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode;isRenewSearch;isCancelSearch
51 | Renew Plumber License | प्लंबर लाइसेंस का नवीनीकरण | under 40; order 2; ulb ulbCode; next 50; check onSearch
52 | Water Connection Registration | पानी कनेक्शन पंजीकरण | under 41; save handleSaveWaterConnectionPortalApp; bean waterConnectionBean; ulb ulbCode; reply waterConnectionBean.applicationNumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode
53 | Reopen Water Connection | पानी कनेक्शन फिर खोलें | under 41; order 2; inactive; ulb ulbCode; next 52; check onSearch
54 | Retapping Water Connection | पानी कनेक्शन दोबारा जोड़ना | under 41; order 3; inactive; ulb ulbCode; next 52; check onSearch
55 | Change Of Use Water Connection | पानी कनेक्शन का उपयोग बदलें | under 41; order 4; inactive; ulb ulbCode; next 52; check onSearch
56 | Close Water Connection | पानी कनेक्शन बंद करें | under 41; order 5; ulb ulbCode; next 52; check onSearch
57 | Drainage Connection Registration | ड्रेनेज कनेक्शन पंजीकरण | under 42; save handleSaveWaterConnectionPortalApp; bean waterConnectionBean; ulb ulbCode; reply waterConnectionBean.applicationNumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode
58 | Change Of Use Drainage Connection | ड्रेनेज कनेक्शन का उपयोग बदलें | under 42; order 2; inactive; ulb ulbCode; next 57; check onSearch
59 | Close Drainage Connection | ड्रेनेज कनेक्शन बंद करें | under 42; order 3; ulb ulbCode; next 57; check onSearch
60 | Change Reservation Date | आरक्षण की तारीख बदलें | module 8; order 2; save loadHallChangeRegistrationPortalApp; bean hallChangeRegistrationBean; ulb ulbCode; next 44
61 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें | module 8; order 3; save loadHallRegCancellationPortalApp; bean hallRegCancellationBean; ulb ulbCode; next 45
62 | License Registration | लाइसेंस पंजीकरण | module 10; ulb ulbCode
63 | New License | नया लाइसेंस | under 62; save handleSaveLicenseRegistrationRequest; bean licenseRegistrationBean; ulb ulbCode; reply bpmCommonReceiptBean.applicationNumber; check validateLicense
64 | Renew License | लाइसेंस का नवीनीकरण | under 62; order 2; save handleLoadLicenseRegistrationRequest; bean licenseRegistrationBean; ulb ulbCode; reply licenseRegistrationBean,licenseRegistrationCustomBean.licenseTypeList; next 63; check validateSearchLicense
65 | Grade Change | श्रेणी बदलना | under 62; order 3; save handleLoadLicenseRegistrationRequest; bean licenseRegistrationBean; ulb ulbCode; reply licenseRegistrationBean,licenseRegistrationCustomBean.licenseTypeList; next 63; check validateSearchLicense
66 | Duplicate License | लाइसेंस की दूसरी प्रति | under 62; order 4; save handleLoadLicenseRegistrationRequest; bean licenseRegistrationBean; ulb ulbCode; reply licenseRegistrationBean,licenseRegistrationCustomBean.licenseTypeList; next 63; check validateSearchLicense
67 | Search License | लाइसेंस खोजें | module 10; order 2; inactive; save handleSearchLicenseRegistration; bean licenseRegistrationBean; ulb ulbCode; reply licenseRegistrationCustomBean.licenseRegistrationBeanList; next 68; service-type 0
68 | Search License Details | लाइसेंस खोज का विवरण | inactive; searchlist; button 0; service-type 0
69 | Surrender License | लाइसेंस लौटाएँ | module 10; order 3; save handleLoadLicenseCancellationRequest; bean licenseRegistrationBean; ulb ulbCode; reply licenseRegistrationBean; next 70; check validateSearchLicense; service-type 0
70 | Surrender License Details | लाइसेंस लौटाने का विवरण | save handleSaveLicenseCancellation; bean licenseRegistrationBean; reply licenseRegistrationBean.licenseRegistrationNo; check changeCancellationType;validateLicense; service-type 0
71 | Issuance of Part Plan/ Zoning/ F-Form␣ | पार्ट प्लान/ज़ोनिंग/एफ-फ़ॉर्म जारी करना | module 10; order 4; save handleSaveBuildingPlanRequest; bean buildingPlanBean; ulb ulbCode; reply buildingPlanBean.applicationNumber; check validateLicense
72 | Make Payment | भुगतान करें | module 1; page MakePaymentPage
73 | New Shops and Establishment Intimation | दुकान या प्रतिष्ठान की सूचना दें | module 4; save saveNewShopsAndEstIntMobApp; bean lsGumLicTxnBean; ulb ulbCode; reply ackReceiptNo; check validateIntimationLicense
74 | Application for Annual Return | वार्षिक रिटर्न का आवेदन | module 4; order 6; save handleLoadAnnualReturnTxn; ulb ulbCode; reply lsAnnualReturnTxnBean,lsGumLicTxnBean; next 75
75 | Application for Annual Return - Detail | Application for Annual Return - Detail | save saveAnnualReturnTxn; bean lsAnnualReturnTxnBean; ulb ulbCode; reply lsAnnualReturnTxnBean.ackReceiptNo
76 | Cancellation of Shops and Establishment Intimation | दुकान और प्रतिष्ठान सूचना रद्द करना | module 4; order 5; save handleLoadCancelShopsAndEstInt; ulb ulbCode; reply lsGumLicTxnBean; next 73
77 | Building Development Permission | - | module 10; order 4; ulb ulbCode
78 | Building Development Permission | - | under 77; page BuildingDevelopmentPage; ulb ulbCode
80 | Checklist - General Documents | - | under 77; order 2; save updateZELPChecklistNumber; ulb ulbCode
81 | Checklist - Non TP Scheme | - | under 77; order 3; save updateZELPChecklistNumber; ulb ulbCode
82 | Checklist - No Objection Certificates | - | under 77; order 4; save updateZELPChecklistNumber; ulb ulbCode; check hasDocument
83 | Checklist - Opinions Required | - | under 77; order 5; save updateZELPChecklistNumber; ulb ulbCode; check hasDocument
84 | Apply for Building Use Certificate | - | module 10; order 8; page ApplyBuildingUsePermissionPage; button none; ulb ulbCode
85 | Apply for Building Progress Entry | - | module 10; order 7; page ApplyBuildingProgressPage; ulb ulbCode
86 | Land Development Permission | - | module 10; order 6; page LandDevelopmentPage; ulb ulbCode
`;

/** Descriptions that are not the English name, the second where that of Vandarai differs again. */
const DESCRIPTIONS: Record<number, [string, string?]> = {
  18: ['Applicant Name and Address Update – Detail Page'],
  20: ['Applicant Profession Category Update – Detail Page'],
  22: ['Bank Details Update – Detail Page'],
  24: ['Registration Cancellation – Detail Page'],
  26: ['Professional Tax Exemption – Detail Page'],
  32: ['Shops and Establishment New License Registration', 'New License Registration'],
  42: ['Drainage Connection', 'Drainage Connection Registration'],
  46: ['Payment of Installment'],
  47: ['Payment of Installment – Detail Page'],
  49: ['Payment of Estate Rent – Detail Page'],
  51: ['Renew Plumber Connection'],
  76: ['Cancellation of Shops and Establishment Intimation', 'दुकान और प्रतिष्ठान सूचना रद्द करना'],
};

/** Where the entry for Vandarai opens another screen than the English one. */
const REGIONAL: Record<number, string> = {
  48: 'module 9; order 2; save getRentPaymentDtls; ulb ulbCode; reply rentPaymentDetailsBean; next 49',
  49: 'check proceedToPayRent; service-type 0',
};

export function menuRows(): Row[] {
  const applications = readLines(APPLICATIONS);
  return [
    ...readLines(MODULES).flatMap(([id, english, regional, order, quick]) => LANGUAGES.map((language): Row => {
      const name = language === 1 ? english : regional;
      return ['DYN_MODULE_MST', Number(id), name, name, Number(id), quick ? 1 : 0, 1, 1, language, 'null', Number(order)];
    })),
    ...LANGUAGES.flatMap((language) => applications.filter((cells) => cells[language] !== '-')
      .map((cells) => applicationRow(cells, language))),
  ];
}

/** The names of every application in both languages. */
export function applicationTitles(): Map<number, [string, string]> {
  return new Map(readLines(APPLICATIONS).map(([id, english, regional]) => [Number(id), [english, regional]]));
}

function applicationRow([id, english, regional, rest]: string[], language: 1 | 2): Row {
  const notes = readNotes((language === 2 && REGIONAL[Number(id)]) || rest);
  const text = (name: string) => notes[name] ?? 'null';
  const number = (name: string, without: number | null) => (name in notes ? Number(notes[name]) : without);
  const [described = english, describedAgain = described] = DESCRIPTIONS[Number(id)] ?? [];
  const kind = 'page' in notes || 'static' in notes ? 'static' : 'searchlist' in notes ? 'searchlist' : 'null';
  return ['DYN_APPLICATION_MST', Number(id), number('under', -1), number('module', null), kind,
    language === 1 ? english : regional, language === 1 ? described : describedAgain,
    text('load'), text('save'), text('bean'), text('ulb'),
    'load' in notes ? text('reply') : 'null', text('reply'), number('next', null),
    notes['button'] === 'none' ? null : number('button', 1), number('service-type', null), text('outside'), text('opens'),
    text('check'), text('page'), 'null', 'inactive' in notes ? 0 : 1, language, number('order', 1), 'null'];
}
