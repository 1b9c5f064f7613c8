import { Department } from './department';

/** Marriage registration. */
export const MARRIAGE: Department = {
  tile: '3 | Marriage Registration | विवाह पंजीकरण | 5',
  applications: `
27 | Marriage Registration | विवाह पंजीकरण | module 3; save saveMarriageRegistrationApp; ulb ulbCode; reply ackReceiptNo; check setGeoLoc; service-type 0
28 | Marriage Search | विवाह खोजें | module 3; order 2; save handleSearchPortalMarriageRegRequest; bean MarriageRegistrationBean; ulb ulbCode; reply marriageRegCustomBean.marriageRegistrationBeanList; next 29; check CompareTwoDate; service-type 0
29 | Marriage Search Details | विवाह खोज का विवरण | searchlist; button 0; service-type 0
`,
  controls: `
@ 27 | ulbCode
# 172 | Basic Marriage Details | विवाह का मुख्य विवरण
387 | 1 | ulbCode | municipality*
389 | 3 | marriageDate | DATETIME* | Marriage Date | विवाह की तारीख | EVENT 24
390 | 4 | marriageRegDate | DATETIME* | Marriage Registration Date | विवाह पंजीकरण की तारीख | read-only; VALUE today
391 | 5 | marriagePlace | DROPDOWN* | Marriage Place | विवाह की जगह | DD 23
392 | 6 | otherPlaceType | text* | Marriage Other Place | विवाह की दूसरी जगह | visible marriagePlace~6
393 | 7 | marriagePlaceAddressEng | text* | Marriage Place Address(English) | विवाह की जगह का पता (अंग्रेज़ी) | pattern english; EVENT 83
394 | 8 | marriagePlaceAddressVnd | text* | Marriage Place Address(Vandarai) | विवाह की जगह का पता (वंदाराई) | pattern vandarai; EVENT 77
# 173 | Bridegroom Details | वर का विवरण
396 | 2 | groomNameEng | text* | Bridegroom Full Name(English) | वर का पूरा नाम (अंग्रेज़ी) | pattern english-name; EVENT 83
397 | 3 | groomNameVnd | text* | Bridegroom Full Name(Vandarai) | वर का पूरा नाम (वंदाराई) | pattern vandarai-name; EVENT 77
398 | 4 | groomDob | DATETIME* | Bridegroom Date of Birth | वर की जन्म तारीख | EVENT 24
399 | 5 | brideGroomCountryCode | country-code*
400 | 6 | brideGroomMobileNo | mobile* | EVENT 80
401 | 7 | groomReligion | DROPDOWN* | Bridegroom Religion | वर का धर्म | DD 21
402 | 8 | groomReligionOther | text* | Other Religion | दूसरा धर्म | visible groomReligion~7
403 | 9 | groomMaritalStatus | RADIO* | Bridegroom marital status at the time of the current marriage | इस विवाह के समय वर की वैवाहिक स्थिति | EVENT 85; VALUE 0; radio 0~Unmarried;1~Widower;2~Divorced;3~Married
1145 | 10 | dateOfDeathWife | DATETIME* | Date of Death of late wife | दिवंगत पत्नी की मृत्यु की तारीख | visible groomMaritalStatus~1
1146 | 10 | dateOfDivorceGroom | DATETIME* | Date of Divorce | तलाक की तारीख | visible groomMaritalStatus~2
1147 | 10 | wivesAlive | tel* | How many wives are alive | कितनी पत्नियाँ जीवित हैं | pattern count; visible groomMaritalStatus~3
404 | 11 | - | HEADER | Bridegroom Address | वर का पता | VALUE empty
405 | 12 | woIndia | RADIO* | Bridegroom Country | वर का देश | EVENT 25; VALUE 1; radio 0~Outside India;1~Within India;2~Within Vandara
406 | 13 | presentHouseNameEng | text* | House / Building / Plot(English) | घर / भवन / भूखंड (अंग्रेज़ी) | pattern english; EVENT 83
407 | 14 | presentHouseNameVnd | text* | House / Building / Plot(Vandarai) | घर / भवन / भूखंड (वंदाराई) | pattern vandarai; EVENT 77
408 | 15 | presentStreetNameEng | text* | Street / Lane / Road(English) | गली / लेन / सड़क (अंग्रेज़ी) | pattern english; EVENT 83
409 | 16 | presentStreetNameVnd | text* | Street / Lane / Road(Vandarai) | गली / लेन / सड़क (वंदाराई) | pattern vandarai; EVENT 77
410 | 17 | presentLandmarkNameEng | text | Landmark Name(English) | पहचान की जगह का नाम (अंग्रेज़ी) | pattern english; EVENT 83
411 | 18 | presentLandmarkNameVnd | text | Landmark Name(Vandarai) | पहचान की जगह का नाम (वंदाराई) | pattern vandarai; EVENT 77
412 | 19 | presentAreaNameEng | text* | Society / Road / Area(English) | सोसायटी / सड़क / इलाका (अंग्रेज़ी) | pattern english; EVENT 83
413 | 20 | presentAreaNameVnd | text* | Society / Road / Area(Vandarai) | सोसायटी / सड़क / इलाका (वंदाराई) | pattern vandarai; EVENT 77
414 | 21 | presentCountryName | country* | EVENT 88; child presentStateName; VALUE 100000
415 | 22 | presentStateName | state* | child presentDistrictName; parent presentCountryName; VALUE 11; visible presentCountryName~100000
416 | 23 | presentDistrictName | district* | child presentCityName; parent presentStateName; visible presentCountryName~100000
417 | 24 | presentCityName | city* | parent presentDistrictName; visible presentStateName~11
418 | 25 | presentStateNameOther | text | State | राज्य | hide presentCountryName~100000
419 | 26 | presentDistrictNameOther | text | District | ज़िला | hide presentCountryName~100000
420 | 27 | presentCityNameOther | text | City | शहर | hide presentStateName~11
421 | 28 | presentPinCode | pincode
422 | 29 | - | HEADER | Bridegroom Parents Details | वर के माता-पिता का विवरण
423 | 30 | groomGarNameEng | text* | Bridegroom Father/Mother/Guardian Full Name(English) | वर के पिता/माता/अभिभावक का पूरा नाम (अंग्रेज़ी) | pattern english-name; EVENT 83
424 | 31 | groomGarNameVnd | text* | Bridegroom Father/Mother/Guardian Full Name(Vandarai) | वर के पिता/माता/अभिभावक का पूरा नाम (वंदाराई) | pattern vandarai-name; EVENT 77
425 | 32 | groomParentAge | tel* | Bridegroom Father/Mother/Guardian Age | वर के पिता/माता/अभिभावक की उम्र | len 2-3; pattern age; EVENT 28
426 | 33 | groomParentsAddressEng | text* | Bridegroom Parents Address(English) | वर के माता-पिता का पता (अंग्रेज़ी) | pattern english; EVENT 83
427 | 34 | groomParentsAddressVnd | text* | Bridegroom Parents Address(Vandarai) | वर के माता-पिता का पता (वंदाराई) | pattern vandarai; EVENT 77
# 174 | Bride Details | वधू का विवरण
429 | 2 | brideNameEng | text* | Bride Full Name(English) | वधू का पूरा नाम (अंग्रेज़ी) | pattern english-name; EVENT 83
430 | 3 | brideNameVnd | text* | Bride Full Name(Vandarai) | वधू का पूरा नाम (वंदाराई) | pattern vandarai-name; EVENT 77
431 | 4 | brideDob | DATETIME* | Bride Date of Birth | वधू की जन्म तारीख | EVENT 24
432 | 5 | brideCountryCode | country-code*
433 | 6 | brideMobile | mobile* | EVENT 80
434 | 7 | brideReligion | DROPDOWN* | Bride Religion | वधू का धर्म | DD 22
435 | 8 | brideReligionOther | text* | Other Religion | दूसरा धर्म | visible brideReligion~7
436 | 9 | brideMaritalStatus | RADIO* | Bride marital status at the time of the current marriage | इस विवाह के समय वधू की वैवाहिक स्थिति | EVENT 86; VALUE 0; radio 0~Unmarried;1~Widow;2~Divorced
1148 | 10 | dateOfDeathHusband | DATETIME* | Date of Death of late husband | दिवंगत पति की मृत्यु की तारीख | visible brideMaritalStatus~1
1149 | 10 | dateOfDivorceBride | DATETIME* | Date of Divorce | तलाक की तारीख | visible brideMaritalStatus~2
437 | 11 | - | HEADER | Bride Address | वधू का पता
438 | 12 | woIndia2 | RADIO* | Bride Country | वधू का देश | EVENT 26; VALUE 1; radio 0~Outside India;1~Within India;2~Within Vandara
439 | 13 | presentHouseNameEng2 | text* | House / Building / Plot(English) | घर / भवन / भूखंड (अंग्रेज़ी) | pattern english; EVENT 83
440 | 14 | presentHouseNameVnd2 | text* | House / Building / Plot(Vandarai) | घर / भवन / भूखंड (वंदाराई) | pattern vandarai; EVENT 77
441 | 15 | presentStreetNameEng2 | text* | Street / Lane / Road(English) | गली / लेन / सड़क (अंग्रेज़ी) | pattern english; EVENT 83
442 | 16 | presentStreetNameVnd2 | text* | Street / Lane / Road(Vandarai) | गली / लेन / सड़क (वंदाराई) | pattern vandarai; EVENT 77
443 | 17 | presentLandmarkNameEng2 | text | Landmark Name(English) | पहचान की जगह का नाम (अंग्रेज़ी) | pattern english; EVENT 83
444 | 18 | presentLandmarkNameVnd2 | text | Landmark Name(Vandarai) | पहचान की जगह का नाम (वंदाराई) | pattern vandarai; EVENT 77
445 | 19 | presentAreaNameEng2 | text* | Society / Road / Area(English) | सोसायटी / सड़क / इलाका (अंग्रेज़ी) | pattern english; EVENT 83
446 | 20 | presentAreaNameVnd2 | text* | Society / Road / Area(Vandarai) | सोसायटी / सड़क / इलाका (वंदाराई) | pattern vandarai; EVENT 77
447 | 21 | presentCountryName2 | country* | EVENT 88; child presentStateName2; VALUE 100000
448 | 22 | presentStateName2 | state* | child presentDistrictName2; parent presentCountryName2; VALUE 11; visible presentCountryName2~100000
449 | 23 | presentDistrictName2 | district* | child presentCityName2; parent presentStateName2; visible presentCountryName2~100000
450 | 24 | presentCityName2 | city* | parent presentDistrictName2; visible presentStateName2~11
451 | 25 | presentStateNameOther2 | text | State | राज्य | hide presentCountryName2~100000
452 | 26 | presentDistrictNameOther2 | text | District | ज़िला | hide presentCountryName2~100000
453 | 27 | presentCityNameOther2 | text | City | शहर | hide presentStateName2~11
454 | 28 | presentPinCode2 | pincode
455 | 29 | - | HEADER | Bride Parents Details | वधू के माता-पिता का विवरण
456 | 30 | brideGarNameEng | text* | Bride Father/Mother/Guardian Full Name(English) | वधू के पिता/माता/अभिभावक का पूरा नाम (अंग्रेज़ी) | pattern english-name; EVENT 83
457 | 31 | brideGarNameVnd | text* | Bride Father/Mother/Guardian Full Name(Vandarai) | वधू के पिता/माता/अभिभावक का पूरा नाम (वंदाराई) | pattern vandarai-name
458 | 32 | brideParentAge | tel* | Bride Father/Mother/Guardian Age | वधू के पिता/माता/अभिभावक की उम्र | len 2-3; pattern age; EVENT 29
459 | 33 | brideParentsAddressEng | text* | Bride Parents Address(English) | वधू के माता-पिता का पता (अंग्रेज़ी) | pattern english; EVENT 83
460 | 34 | brideParentsAddressVnd | text* | Bride Parents Address(Vandarai) | वधू के माता-पिता का पता (वंदाराई) | pattern vandarai; EVENT 77
# 241 | Details for NRI Bridegroom | एनआरआई वर का विवरण | VISIBLE_ON woIndia~0
1118 | 1 | groomNriType | RADIO* | NRI or OCI | एनआरआई या ओसीआई | EVENT 84; VALUE 0; radio 0~NRI;1~OCI
1088 | 2 | groomPassportNo | text* | Bridegroom’s Passport Number | वर का पासपोर्ट नंबर | pattern passport
1089 | 3 | groomPassportFromDate | DATETIME* | Bridegroom’s Passport Validity From Date | वर का पासपोर्ट इस तारीख से मान्य | EVENT 23
1090 | 4 | groomPassportToDate | DATETIME* | Bridegroom’s Passport Validity To Date | वर का पासपोर्ट इस तारीख तक मान्य | EVENT 78
1091 | 5 | groomVisaCountry | DROPDOWN* | Bridegroom’s Visa country name | वर के वीज़ा का देश | DD 6
1092 | 6 | groomVisaNumber | text* | Bridegroom’s Visa Number | वर का वीज़ा नंबर | pattern foreign-number
1093 | 7 | groomVisaFromDate | DATETIME* | Bridegroom’s Visa Validity From Date | वर का वीज़ा इस तारीख से मान्य | EVENT 23
1094 | 8 | groomVisaToDate | DATETIME* | Bridegroom’s Visa Validity To Date | वर का वीज़ा इस तारीख तक मान्य | EVENT 78
1095 | 9 | groomSsnNumber | text* | Bridegroom’s Social Security number (SSN)  or Unique Identification number | वर का सामाजिक सुरक्षा या विशिष्ट पहचान नंबर | pattern foreign-number
1096 | 10 | groomEducation | DROPDOWN* | Bridegroom’s Education | वर की शिक्षा | DD 57
1138 | 10 | groomEducationName | text* | Bridegroom’s Education | वर की शिक्षा | len 0-100; visible groomEducation~6
1097 | 11 | groomOccupation | DROPDOWN* | Bridegroom’s Occupation | वर का पेशा
1098 | 12 | groomEmail | text | Bridegroom’s Email ID | वर का ईमेल | len 0-100; pattern e-mail
1099 | 13 | groomCompanyName | text | Bridegroom’s Company Name | वर की कंपनी का नाम | len 0-99
1100 | 14 | groomCompanyAddress | text | Bridegroom’s Company Address | वर की कंपनी का पता | len 0-500
1101 | 15 | brideGroomRelative | ADDROW | Relative Details for Bridegroom | वर के रिश्तेदारों का विवरण
> 1102 | 1 | relativeName | INPUT* | Name of the Relatives | रिश्तेदारों का नाम | len 0-99
> 1103 | 2 | relativeType | RADIO* | Residence of relative | रिश्तेदार का निवास | radio 0~State;1~Abroad
> 1104 | 3 | relativeAddress | text* | Address of the Relatives | रिश्तेदारों का पता | len 0-500
# 242 | Details for NRI Bride | एनआरआई वधू का विवरण | VISIBLE_ON woIndia2~0
1119 | 1 | brideNriType | RADIO* | NRI or OCI | एनआरआई या ओसीआई | EVENT 84; VALUE 0; radio 0~NRI;1~OCI
1105 | 2 | bridePassportNo | text* | Bride’s Passport Number | वधू का पासपोर्ट नंबर | pattern passport
1106 | 3 | bridePassportFromDate | DATETIME* | Bride’s Passport Validity From Date | वधू का पासपोर्ट इस तारीख से मान्य | EVENT 23
1107 | 4 | bridePassportToDate | DATETIME* | Bride’s Passport Validity To Date | वधू का पासपोर्ट इस तारीख तक मान्य | EVENT 78
1108 | 5 | brideVisaCountry | DROPDOWN* | Bride’s Visa country name | वधू के वीज़ा का देश | INPUT_TYPE text; len 0-50; DD 6
1109 | 6 | brideVisaNumber | text* | Bride’s Visa Number | वधू का वीज़ा नंबर | pattern foreign-number
1110 | 7 | brideVisaFromDate | DATETIME* | Bride’s Visa Validity From Date | वधू का वीज़ा इस तारीख से मान्य | EVENT 23
1111 | 8 | brideVisaToDate | DATETIME* | Bride’s Visa Validity  To Date | वधू का वीज़ा इस तारीख तक मान्य | EVENT 78
1112 | 9 | brideSsnNumber | text* | Bride’s Social Security number (SSN)  or Unique Identification number | वधू का सामाजिक सुरक्षा या विशिष्ट पहचान नंबर | pattern foreign-number
1113 | 10 | brideEducation | DROPDOWN* | Bride’s Education | वधू की शिक्षा | INPUT_TYPE text
1139 | 10 | brideEducationName | text* | Bride’s Education | वधू की शिक्षा | len 0-100; visible brideEducation~6
1114 | 11 | brideOccupation | DROPDOWN* | Bride’s Occupation | वधू का पेशा | INPUT_TYPE text
1115 | 12 | brideEmail | text | Bride’s Email ID | वधू का ईमेल | pattern e-mail
1116 | 13 | brideCompanyName | text | Bride’s Company Name | वधू की कंपनी का नाम | len 0-99
1117 | 14 | brideCompanyAddress | text | Bride’s Company Address | वधू की कंपनी का पता | len 0-500
1120 | 15 | brideRelative | ADDROW | Relative Details for Bride | वधू के रिश्तेदारों का विवरण
> 1121 | 1 | relativeName2 | INPUT* | Name of the Relatives | रिश्तेदारों का नाम | len 0-99
> 1122 | 2 | relativeType2 | RADIO* | Residence of relative | रिश्तेदार का निवास | radio 0~State;1~Abroad
> 1123 | 3 | relativeAddress2 | text* | Address of the Relatives | रिश्तेदारों का पता | len 0-500
# 175 | Other Details | अन्य विवरण
461 | 1 | - | HEADER | Priest Detail | पुरोहित का विवरण
462 | 2 | priestName | text* | Priest Full Name | पुरोहित का पूरा नाम | pattern name
463 | 3 | priestAge | tel* | Priest Age | पुरोहित की उम्र | len 0-3; pattern age; EVENT 30
464 | 4 | priestAdd | text* | Priest Address | पुरोहित का पता
465 | 5 | witness | ADDROW* | Witness Details | गवाहों का विवरण
> 466 | 6 | witnessNameEng | text* | Witness Full Name | गवाह का पूरा नाम | pattern name
> 467 | 7 | witnessAge | tel* | Witness Age | गवाह की उम्र | len 0-3; pattern age; EVENT 31
> 468 | 8 | witnessAddEng | text* | Witness Address | गवाह का पता
469 | 9 | - | HEADER | Applicant Detail | आवेदक का विवरण
470 | 10 | applicantRelation | DROPDOWN* | Relation with Applicant | आवेदक से रिश्ता | DD 20; EVENT 32
471 | 11 | applicantNameEng | text* | Applicant Full Name | आवेदक का पूरा नाम | pattern name
472 | 12 | applicantAddress | text | Applicant Address | आवेदक का पता | ignore-validation
473 | 13 | applicantCountryCode | country-code*
474 | 14 | applicantMob | tel* | Applicant Mobile Number | आवेदक का मोबाइल नंबर | len 10-10; pattern mobile; EVENT 80
475 | 15 | applicantEmail | text* | Applicant Email Id | आवेदक का ईमेल | pattern e-mail
476 | 16 | tovira_marriage_bridegroom_rstatus | hidden
1082 | 17 | tovira_marriage_bride_rstatus | hidden
# 176
477 | 1 | checklistId | CHECKLIST | |  | AMT 16
@ 28 | ulbCode
# 150 | Marriage Search | विवाह खोजें
244 | 1 | ulbCode | municipality*
245 | 2 | marriageRegNo | text | Marriage Registration Number | विवाह पंजीकरण नंबर
246 | 3 | applicationNumber | text | Application Number | आवेदन नंबर
247 | 4 | applicantMob | tel | Applicant Mobile Number | आवेदक का मोबाइल नंबर | len 10-10; pattern mobile
248 | 5 | groomNameEng | text | Bridegroom Full Name(English) | वर का पूरा नाम (अंग्रेज़ी) | pattern name
249 | 6 | groomGarNameEng | text | Bridegroom Father/Mother/Guardian Full Name(English) | वर के पिता/माता/अभिभावक का पूरा नाम (अंग्रेज़ी) | pattern name
250 | 7 | brideNameEng | text | Bride Full Name(English) | वधू का पूरा नाम (अंग्रेज़ी) | pattern name
251 | 8 | brideGarNameEng | text | Bride Father/Mother/Guardian Full Name(English) | वधू के पिता/माता/अभिभावक का पूरा नाम (अंग्रेज़ी)
252 | 9 | frommarriageDate | DATETIME* | From Marriage Date | विवाह की तारीख से
253 | 10 | tomarriageDate | DATETIME* | To Marriage Date | विवाह की तारीख तक | VALUE today
254 | 11 | portalRequest | hidden | VALUE 1
255 | 12 | portalReqFlag | hidden | VALUE 1
256 | 13 | selLanguage | hidden | VALUE 0
257 | 14 | lsGumLicBusNatDtlsBean | DROPDOWN | Nature Of Business | व्यवसाय का प्रकार | DD 16; inactive
@ 29 | null
# 151 | Marriage Search Details | विवाह खोज का विवरण
258 | 1 | - | searchlist | |  | SEARCH 2; by-ULB NULL
`,
  dropDowns: `
20 | RBD_APPLICANT_RELATION_MST | whole
21 | RBD_RELIGION_MST | whole
22 | RBD_RELIGION_MST | whole
23 | RBD_MARRIAGE_PLACE_MST | whole
57 | - | service handleLoadRbdAppCombo
`,
  events: `
24 | ionchange | getGroomAge
25 | click | setBrideGroomAdd
26 | click | setBrideAdd
28 | ionblur | validateGroomParentAge
29 | ionblur | validateBrideParentAge
30 | ionblur | validatePriestAge
31 | ionblur | countWitnessAge
32 | - | getApplicantName
77 | ionblur | validateLang
78 | ionchange | compareDatePast
80 | ionblur | clearInvalidMobile
83 | ionblur | validateEngLang
84 | click | setPassportDetailsValidation
85 | click | onBrideGroomStatusChange
86 | click | onBrideStatusChange
88 | - | setPincodeMandatory
`,
  addRows: `
465 | 466, 467, 468
1101 | 1102, 1103, 1104
1120 | 1121, 1122, 1123
`,
  checklists: `
16 | RBDMarriageRegistartion | hide 1200005;1200006;1200009;1200016;1200017;1200018;1200019;1200020;1200021;1200022;1200023;1200024;1200025
`,
  searches: `
2 | event; count; bar; handler updatemarriageDetailonSearchClick; by applicationNumber; keys marriageRegNo;applicationNumber;marriageDate;marriageRegDate;brideNameEng;groomNameEng;marriagePlaceAddressEng;hidden; labels Marriage Registration Number;Application Number;Marriage Date;Marriage Registration Date;Bride Name;Bridegroom Name;Marriage Place;hidden
1200002 | event; count; bar; handler updatemarriageDetailonSearchClick; by applicationNumber; keys marriageRegNo;applicationNumber;marriageDate;marriageRegDate;brideNameEng;groomNameEng;marriagePlaceAddressEng;hidden; labels विवाह पंजीकरण नंबर;आवेदन नंबर;विवाह की तारीख;विवाह पंजीकरण की तारीख;वधू का नाम;वर का नाम;विवाह की जगह;hidden
`,
  regionalSearch: { 2: 1200002 },
  found: '27 28',
  documents: `
@ RBDMarriageRegistartion
1200001 | Bridegroom's proof of date of birth | वर की जन्म तारीख का प्रमाण | mandatory
1200002 | Bride's proof of date of birth | वधू की जन्म तारीख का प्रमाण | mandatory
1200003 | Bridegroom's proof of identity and address | वर की पहचान और पते का प्रमाण | mandatory
1200004 | Bride's proof of identity and address | वधू की पहचान और पते का प्रमाण | mandatory
1200005 | Death certificate of the bridegroom's late wife | वर की दिवंगत पत्नी का मृत्यु प्रमाण पत्र | mandatory
1200006 | Death certificate of the bride's late husband | वधू के दिवंगत पति का मृत्यु प्रमाण पत्र | mandatory
1200007 | Identity proof of the bridegroom's parent or guardian | वर के माता-पिता या अभिभावक की पहचान का प्रमाण | mandatory
1200008 | Identity proof of the bride's parent or guardian | वधू के माता-पिता या अभिभावक की पहचान का प्रमाण | mandatory
1200009 | Court order permitting a second marriage | दूसरे विवाह की अनुमति का अदालती आदेश | mandatory
1200010 | First witness's identity proof | पहले गवाह की पहचान का प्रमाण | mandatory
1200011 | Second witness's identity proof | दूसरे गवाह की पहचान का प्रमाण | mandatory
1200012 | Priest's identity proof | पुरोहित की पहचान का प्रमाण | mandatory
1200013 | Photograph of the marriage | विवाह की फ़ोटो | mandatory
1200014 | Marriage invitation card | विवाह का निमंत्रण पत्र | mandatory
1200016 | Bridegroom's divorce order | वर के तलाक का आदेश | mandatory
1200017 | Bride's divorce order | वधू के तलाक का आदेश
1200018 | Bridegroom's proof of non-resident (NRI) status | वर के एनआरआई होने का प्रमाण
1200019 | Bride's proof of non-resident (NRI) status | वधू के एनआरआई होने का प्रमाण
1200020 | Bridegroom's passport | वर का पासपोर्ट
1200021 | Bride's passport | वधू का पासपोर्ट
1200022 | Bridegroom's unique identity document | वर का विशिष्ट पहचान पत्र
1200023 | Bride's unique identity document | वधू का विशिष्ट पहचान पत्र
1200024 | Bridegroom's visa | वर का वीज़ा
1200025 | Bride's visa | वधू का वीज़ा
1200043 | Marriage certificate | विवाह प्रमाण पत्र
1200044 | Applicant's identity proof | आवेदक की पहचान का प्रमाण
`,
  lookUps: `
@ RBD_APPLICANT_RELATION_MST
1 | Bridegroom | वर
2 | Bride | वधू
3 | Bridegroom's parent or guardian | वर के माता-पिता या अभिभावक
4 | Bride's parent or guardian | वधू के माता-पिता या अभिभावक
@ RBD_RELIGION_MST
1 | Hindu | हिंदू
2 | Muslim | मुस्लिम
3 | Christian | ईसाई
4 | Sikh | सिख
5 | Buddhist | बौद्ध
6 | Jain | जैन
8 | Parsi | पारसी
7 | Other | अन्य
@ RBD_MARRIAGE_PLACE_MST
1 | Bridegroom's home | वर का घर
2 | Bride's home | वधू का घर
3 | Marriage hall | विवाह भवन
4 | Place of worship | धार्मिक स्थल
5 | Hotel | होटल
7 | Marriage registrar's office | विवाह पंजीयक का कार्यालय
6 | Other place | अन्य जगह
`,
};
