import { Department } from './department';

/** Complaints and grievances. */
export const COMPLAINTS: Department = {
  tile: '2 | Complaints and Grievance | शिकायतें | 2',
  applications: `
12 | New Complaint | नई शिकायत | module 2; inactive; page ComplaintPage; button none
13 | New Complaint | नई शिकायत | module 2; save saveCngMobileApp; bean cngComplainAndGrievanceTxnBean; ulb cityId; reply complainNumber; check validateandSubmit; service-type 0
14 | Track Status | स्थिति देखें | module 2; order 2; page TrackStatusPage; button none
`,
  controls: `
@ 13 | cityId
# 111 | Complaint Registration | नई शिकायत
1 | 1 | complainantName | text* | Complainant Name | शिकायत करने वाले का नाम | pattern name; DUP fullName; ULB null
2 | 2 | cityId | DROPDOWN* | City | शहर | DUP ulbCode; DD 1; EVENT 12; child zoneId;complainCategoryId; by-ULB 1; ULB ulbCode
3 | 3 | zoneId | zone* | child wardId; parent cityId
4 | 4 | wardId | ward* | DD 3; parent zoneId; by-ULB 1
5 | 5 | complainCategoryId | DROPDOWN* | Complaint Category | शिकायत का विषय | DD 4; EVENT 104; child complainSubCategoryId
6 | 6 | complainSubCategoryId | DROPDOWN* | Complaint Sub Category | समस्या | DD 5; parent complainCategoryId
7 | 7 | location | text* | Complaint Location | शिकायत की जगह
8 | 8 | landmark | landmark
9 | 9 | problemDescription | text | Description of Problem | समस्या का विवरण
1156 | 10 | mobileNo | mobile* | DUP mobileNo; ULB ulbCode
1157 | 11 | emailId | text | Email | ईमेल | pattern e-mail; DUP emailId; ULB ulbCode
10 | 12 | attachmentId | ATTACHMENT | Attachment | फ़ोटो या दस्तावेज़ | AMT 1
@ 14 | null
# 112 | Track Status | स्थिति देखें
11 | 1 | ulbCode | municipality* | ULB ulbCode
13 | 2 | registrationNumber | text | Registration Number | आवेदन नंबर | hidden; EVENT 1
14 | 3 | - | searchlist | |  | DD 1; SEARCH 1; by-ULB NULL; ULB ulbCode
`,
  dropDowns: `
4 | CATEGORY_MST | whole
5 | SUB_CATEGORY_MST
`,
  events: `
1 | - | -
12 | - | setCategoryForHQR
104 | - | onCategoryChange
`,
  checklists: `
1 | - | files 5; attachment
`,
  searches: `
1 | event; count; bar; service handleLoadComplainReceiptMobileApp; by Number; hint आवेदन नंबर; labels आवेदन नंबर;स्थिति;आवेदन की तारीख;विषय;hidden;समस्या;-
`,
  found: '13 14',
  lookUps: `
@ CATEGORY_MST
5 | Street lights | स्ट्रीट लाइट
@ SUB_CATEGORY_MST | 5
7601001 | Light not working | लाइट बंद है
7601002 | Light on all day | दिन में भी लाइट जलती है
7601003 | Broken pole or loose wire | टूटा खंभा या लटकता तार
7601004 | New light needed | नई लाइट चाहिए
7601009 | Other problem with lights | अन्य समस्या
@ CATEGORY_MST
7601010 | Roads and footpaths | सड़क और फुटपाथ
@ SUB_CATEGORY_MST | 7601010
7601011 | Pothole | सड़क पर गड्ढा
7601012 | Broken footpath | टूटा फुटपाथ
7601013 | Road dug up and not repaired | खोदी गई सड़क की मरम्मत नहीं हुई
7601014 | Rainwater stands on the road | सड़क पर बारिश का पानी भरता है
7601019 | Other problem with roads | अन्य समस्या
@ CATEGORY_MST
7601020 | Water supply | पानी की सप्लाई
@ SUB_CATEGORY_MST | 7601020
7601021 | No water | पानी नहीं आता
7601022 | Leaking pipe | पाइप से रिसाव
7601023 | Dirty water | गंदा पानी आता है
7601024 | Too little water | पानी कम आता है
7601029 | Other problem with water | अन्य समस्या
@ CATEGORY_MST
7601030 | Garbage and cleaning | कचरा और सफ़ाई
@ SUB_CATEGORY_MST | 7601030
7601031 | Garbage not collected | कचरा नहीं उठा
7601032 | Street not swept | सड़क पर झाड़ू नहीं लगी
7601033 | Dirty public toilet | गंदा सार्वजनिक शौचालय
7601034 | Garbage burnt in the open | खुले में कचरा जलाना
7601035 | Rubble left on the street | सड़क पर मलबा पड़ा है
7601039 | Other problem with cleaning | अन्य समस्या
@ CATEGORY_MST
7601040 | Drains and sewers | नाली और सीवर
@ SUB_CATEGORY_MST | 7601040
7601041 | Blocked drain | जाम नाली
7601042 | Open manhole | खुला मैनहोल
7601043 | Sewage on the street | सड़क पर सीवर का पानी
7601049 | Other problem with drains | अन्य समस्या
@ CATEGORY_MST
7601050 | Stray animals | आवारा पशु
@ SUB_CATEGORY_MST | 7601050
7601051 | Stray dogs | आवारा कुत्ते
7601052 | Dead animal | मरा हुआ पशु
7601053 | Stray cattle | आवारा मवेशी
7601059 | Other problem with animals | अन्य समस्या
@ CATEGORY_MST
7601080 | Mosquitoes and health | मच्छर और स्वास्थ्य
@ SUB_CATEGORY_MST | 7601080
7601081 | Mosquitoes | मच्छर
7601082 | Unclean food on sale | अस्वच्छ खाना बिकता है
7601089 | Other danger to health | स्वास्थ्य को अन्य खतरा
@ CATEGORY_MST
7601090 | Encroachment and illegal building | अतिक्रमण और अवैध निर्माण
@ SUB_CATEGORY_MST | 7601090
7601091 | Road or public land occupied | सड़क या सरकारी ज़मीन पर कब्ज़ा
7601092 | Building without permission | बिना अनुमति निर्माण
7601093 | Building in danger of falling | गिरने की हालत में भवन
7601094 | Hoarding without permission | बिना अनुमति होर्डिंग
7601099 | Other encroachment | अन्य अतिक्रमण
@ CATEGORY_MST
7601100 | Parks and trees | पार्क और पेड़
@ SUB_CATEGORY_MST | 7601100
7601101 | Park not looked after | पार्क की देखभाल नहीं होती
7601102 | Fallen or dangerous tree | गिरा हुआ या खतरनाक पेड़
7601103 | Tree cut without permission | बिना अनुमति पेड़ काटना
7601109 | Other problem with parks | अन्य समस्या
@ CATEGORY_MST
7601110 | Office, taxes and certificates | कार्यालय, कर और प्रमाण पत्र
@ SUB_CATEGORY_MST | 7601110
7601111 | Wrong tax bill | गलत कर बिल
7601112 | Certificate or licence delayed | प्रमाण पत्र या लाइसेंस में देरी
7601113 | Conduct of an employee | कर्मचारी का व्यवहार
7601119 | Other problem with the office | अन्य समस्या
@ CATEGORY_MST
7601120 | Other complaint | अन्य शिकायत
@ SUB_CATEGORY_MST | 7601120
7601121 | Other problem | अन्य समस्या
@ CATEGORY_MST |  | 8
7601060 | Mobile app and website | मोबाइल ऐप और वेबसाइट
@ SUB_CATEGORY_MST | 7601060 | 8
7601061 | Cannot log in | लॉगिन नहीं होता
7601062 | Form cannot be sent | फ़ॉर्म जमा नहीं होता
7601069 | Other problem with the app | अन्य समस्या
@ CATEGORY_MST |  | 8
7601070 | Online payment | ऑनलाइन भुगतान
@ SUB_CATEGORY_MST | 7601070 | 8
7601071 | Paid without receipt | भुगतान की रसीद नहीं मिली
7601072 | Paid twice | दो बार भुगतान हुआ
7601079 | Other problem with a payment | अन्य समस्या
@ CMN_LOOKUP_MST | 7600138
7600139 | Problem not solved | समस्या हल नहीं हुई
7600140 | Problem came back | समस्या फिर आ गई
7600141 | Work left unfinished | काम अधूरा है
7600146 | Other | अन्य
`,
};
