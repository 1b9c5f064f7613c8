import { Department } from './department';

/** Property tax: requests and complaints about a property. */
export const PROPERTY_TAX: Department = {
  applications: `
30 | Request Registration | नया आवेदन | module 1; save processPTaxRequest; bean paramMap; ulb ulbCode; reply wfRefNo; check validateChecklist; outside elementCode;eventFk;fileId;eleIdForRec;ajaxFlag;destnFormPk;srcFormPk;refNo;refField; service-type 1
31 | Complaint Registration | नई शिकायत | module 1; order 2; save processPTaxRequest; bean paramMap; ulb ulbCode; reply wfRefNo; check validateChecklist; outside elementCode;eventFk;fileId;eleIdForRec;ajaxFlag;destnFormPk;srcFormPk;refNo;refField; service-type 1
72 | Make Payment | भुगतान करें | module 1; page MakePaymentPage
`,
  controls: `
@ 30 | ulbCode
# 152 | Request and Property Details | आवेदन और संपत्ति का विवरण
259 | 1 | ulbCode | municipality* | child zone
260 | 2 | Request Details | HEADER | Request Details | आवेदन का विवरण
261 | 3 | requestCategory | DROPDOWN* | Request Category | आवेदन की श्रेणी | DD 17; EVENT 9
262 | 4 | requestDate | DATETIME* | Request Date | आवेदन की तारीख | read-only; VALUE today
263 | 5 | remarks | text* | Remarks | टिप्पणी
264 | 6 | Property Details | HEADER | Property Details | संपत्ति का विवरण
265 | 7 | tenementNumber | text* | Tenement Number | टेनमेंट नंबर | EVENT 7
266 | 8 | uLBName | text | Nagarpalika Name | नगरपालिका का नाम
267 | 9 | zone | zone* | child ward; parent ulbCode; BEAN Zone
268 | 10 | ward | ward* | parent zone; BEAN Ward; by-ULB 1
269 | 11 | oldTenementNumber | text | Old Tenement Number | पुराना टेनमेंट नंबर
270 | 12 | occupierDetailsMultipleAdd | ADDROW | Occupier Details | रहने वाले का विवरण | visible requestCategory~140211052;requestCategory~140211053
> 271 | 13 | occupierName | text | Occupier Name | रहने वाले का नाम | pattern name
> 272 | 14 | occupierCountryCode | tel | Occupier Country Code | रहने वाले का देश कोड | len 0-3; pattern digits
> 273 | 15 | occupierMobileNo | tel | Occupier Mobile No. | रहने वाले का मोबाइल नंबर | len 10-10; pattern mobile
> 274 | 16 | occupierEMail | text | Occupier E-Mail | रहने वाले का ईमेल | pattern e-mail
> 275 | 17 | occupierAdharNumber | tel | Occupier Aadhar Number | रहने वाले का आधार नंबर | len 12-12; pattern aadhaar
> 276 | 18 | occupierVerificationCode | tel | Occupier Verification Code | रहने वाले का जाँच कोड | len 0-10; pattern digits
> 277 | 19 | ocuprIdntfr | tel | = |  | len 0-16; hidden; read-only; VALUE 1
278 | 20 | splitOrJoinProperty | RADIO | Split or Join Property | संपत्ति बाँटना या जोड़ना | VALUE 140211055; visible requestCategory~140211054; radio 140211055~Split;140211056~Join
279 | 21 | ownerDetailsMultipleAdd | ADDROW | Owner Details | मालिक का विवरण | visible requestCategory~140211051;requestCategory~140211053
> 280 | 22 | ownerName | owner-name*
> 281 | 23 | countryCode | tel | Owner Country Code | मालिक का देश कोड | len 0-3; pattern digits
> 282 | 24 | mobileNo | mobile*
> 283 | 25 | eMailAddress | text | Email Id | ईमेल पता | pattern e-mail
> 284 | 26 | ownerAdharNumber | tel | Owner Aadhar Number | मालिक का आधार नंबर | len 12-12; pattern aadhaar
> 285 | 27 | ownerVerificationNumber | tel | Owner Verification Number | मालिक का जाँच नंबर | len 0-10; pattern digits
> 286 | 28 | ownrIdntfr | tel | = |  | len 0-16; hidden; read-only; VALUE 0
# 153 | Applicant Details | आवेदक का विवरण
287 | 1 | applicantAadharNumber | tel | Applicant Aadhar Number | आवेदक का आधार नंबर | len 12-12; pattern aadhaar
288 | 2 | verificationCode | tel | Verification Code | जाँच कोड | len 0-10; pattern digits
289 | 3 | applicantFirstName | text* | Applicant First Name | आवेदक का पहला नाम | pattern name; DUP fullName
290 | 4 | applicantMiddleName | text | Applicant Middle Name | आवेदक का बीच का नाम | pattern name
291 | 5 | applicantLastName | text | Applicant Last Name | आवेदक का उपनाम | pattern name
292 | 6 | applicantMobileNo1 | tel* | Applicant Mobile No. | आवेदक का मोबाइल नंबर | len 10-10; pattern mobile; DUP mobileNo
293 | 7 | applicantEmailId1 | text* | Applicant Email Id | आवेदक का ईमेल | pattern e-mail; DUP emailId
# 154 | Applicant Postal Address | आवेदक का डाक पता
294 | 1 | postalApartmentorBuildingnumberorShopnumber | text* | Postal Apartment or Building number or Shop number | डाक पते का अपार्टमेंट, भवन या दुकान नंबर | BEAN Postal Apartment or Building number or Shop number; ignore-validation
295 | 2 | postalStreetname | text | Postal Street name | डाक पते की गली का नाम | BEAN Postal Street Name; ignore-validation
296 | 3 | postalLandmark | text | Postal Landmark | डाक पते की पहचान की जगह | BEAN Postal Landmark; ignore-validation
297 | 4 | postalArea | text* | Postal Area | डाक पते का इलाका | BEAN Postal Area; ignore-validation
298 | 5 | postalCountry | DROPDOWN* | Postal Country | डाक पते का देश | read-only; DD 6; child postalState; BEAN Postal Country; VALUE ULB
299 | 6 | postalState | DROPDOWN* | Postal State | डाक पते का राज्य | read-only; DD 7; child postalDistrict; parent postalCountry; BEAN Postal State; VALUE ULB
300 | 7 | postalDistrict | DROPDOWN* | Postal District | डाक पते का ज़िला | read-only; DD 8; child postalCity; parent postalState; BEAN Postal District; VALUE ULB
301 | 8 | postalCity | DROPDOWN* | Postal City | डाक पते का शहर | read-only; DD 9; parent postalDistrict; BEAN Postal City; VALUE ULB
302 | 9 | postalPinCode | tel* | Postal Pin code | डाक पते का पिन कोड | len 6-6; pattern pin; BEAN Postal Pin Code
# 155 | Property Address | संपत्ति का पता | VISIBLE_ON requestCategory~140211051;requestCategory~140211053
303 | 1 | saveSameAsPreAdd | checkbox | Is Property address same as Postal Address | क्या संपत्ति का पता डाक पते जैसा ही है | SAA 2; checked 0
304 | 2 | apartmentOrBuildingnumberOrShopnumber | text* | Apartment or Building number or Shop number | अपार्टमेंट, भवन या दुकान नंबर | BEAN Apartment or Building number or Shop number; ignore-validation
305 | 3 | streetName | street-name | BEAN Street Name; ignore-validation
306 | 4 | landmark | landmark-name | BEAN Landmark; ignore-validation
307 | 5 | area | area-name* | BEAN Area; ignore-validation
308 | 6 | country | country* | read-only; child state; BEAN Country; VALUE ULB
309 | 7 | state | state* | read-only; child district; parent country; BEAN State; VALUE ULB
310 | 8 | district | district* | read-only; child city; parent state; BEAN District; VALUE ULB
311 | 9 | city | city* | read-only; parent district; BEAN City; VALUE ULB
312 | 10 | propertyPinCode | tel* | Property Pin Code | संपत्ति का पिन कोड | len 6-6; pattern pin; BEAN Property Pin Code
313 | 11 | elementCode | hidden | VALUE 1400016
314 | 11 | elementId | hidden | VALUE 1400016
315 | 12 | eventFk | hidden | VALUE 140000006
316 | 13 | fileId | hidden | VALUE 0
317 | 14 | eleIdForRec | hidden | VALUE empty
318 | 15 | ajaxFlag | hidden | VALUE empty
319 | 16 | destnFormPk | hidden | VALUE 0
320 | 17 | srcFormPk | hidden | VALUE 0
321 | 18 | refNo | hidden | FORM_KEY tenementNumber
322 | 19 | refField | hidden | VALUE tenementNumber
323 | 19 | applicationName | hidden | VALUE Request Registration
324 | 19 | actionFlag | hidden | VALUE doHandlePtRequest
325 | 19 | postalAddress | hidden | VALUE 1
326 | 19 | propertyAddress | hidden | VALUE 0
# 156
327 | 1 | propertyType | DROPDOWN* | Property Type | संपत्ति का प्रकार | DD 18
328 | 2 | submitDocument | checkbox | Submit Documents At Quorvel/CCC/ULB | दस्तावेज़ क्वॉरवेल/नागरिक सेवा केंद्र/नगरपालिका में जमा करें | EVENT 8
# 157
329 | 1 | proofOfIdentity | CHECKLIST | Proof of Identity | पहचान का प्रमाण | AMT 9
330 | 2 | dateOfBirth | CHECKLIST | Date of Birth | जन्म तारीख | AMT 10; by-ULB 1
331 | 3 | ownerDetailsCorrectionForPropertySale | CHECKLIST | Owner Details Correction For Property Sale | संपत्ति बिकने के बाद मालिक के विवरण में सुधार | AMT 11; by-ULB 2
332 | 4 | ownerDetailsCorrectionForInheritance | CHECKLIST | Owner Details Correction For Inheritance | विरासत के बाद मालिक के विवरण में सुधार | AMT 12; by-ULB 3
333 | 5 | occupierDetailsCorrection | CHECKLIST | Occupier Details Correction | रहने वाले के विवरण में सुधार | AMT 13; by-ULB 4
334 | 6 | newPropertyAssessment | CHECKLIST | New Property Assessment | नई संपत्ति का कर तय करना | AMT 14; by-ULB 5
335 | 7 | splitJoinOfProperty | CHECKLIST | Split Join of Property | संपत्ति बाँटना या जोड़ना | AMT 15; by-ULB 6
@ 31 | ulbCode
# 222 | Property and Complaint Details | संपत्ति और शिकायत का विवरण
925 | 1 | ulbCode | like 259
926 | 2 | tenementNumber | text* | Tenement Number | टेनमेंट नंबर | EVENT 7
927 | 3 | uLBName | text | Nagarpalika Name | नगरपालिका का नाम
928 | 4 | zone | like 267
929 | 5 | ward | like 268
930 | 6 | oldTenementNumber | text | Old Tenement Number | पुराना टेनमेंट नंबर
931 | 7 | - | HEADER | Complaint Details | शिकायत का विवरण
932 | 8 | complaintDate | DATETIME | Complaint Date | शिकायत की तारीख | hidden; VALUE today; ignore-validation
933 | 9 | complaintCategory | DROPDOWN* | Complaint Category | शिकायत का विषय | DD 43; EVENT 59
934 | 10 | selectTheYearonWhichYouwanttoCorrect | RADIO | Select The Year on Which You want to Correct | जिस साल का सुधार करना है उसे चुनें | VALUE 140235430; radio 140235430~Current Month/Year;140235431~All Year
935 | 11 | remarks | text* | Remarks | टिप्पणी | len 0-500
# 223 | Applicant Details | आवेदक का विवरण
936 | 1 | applicantAadharNumber | like 287
937 | 2 | verificationCode | like 288
938 | 3 | applicantFirstName | like 289
939 | 4 | applicantMiddleName | like 290
940 | 5 | applicantLastName | like 291
941 | 6 | applicantMobileNo1 | like 292
942 | 7 | applicantEmailId1 | like 293
# 224 | Applicant Postal Address | आवेदक का डाक पता
943 | 1 | postalApartmentorBuildingnumberorShopnumber | like 294
944 | 2 | postalStreetname | like 295
945 | 3 | postalLandmark | like 296
946 | 4 | postalArea | like 297
947 | 5 | postalCountry | like 298
948 | 6 | postalState | like 299
949 | 7 | postalDistrict | like 300
950 | 8 | postalCity | like 301
951 | 9 | postalPinCode | like 302
952 | 10 | submitDocument | like 328
# 225
953 | 1 | proofOfIdentity | CHECKLIST | Proof of Identity | पहचान का प्रमाण | AMT 9
954 | 2 | dateOfBirth | like 330
955 | 3 | complaints | CHECKLIST | Complaints | शिकायतें | AMT 20; by-ULB 2
956 | 4 | complaintsForWrongWaterTax | CHECKLIST | Complaints For Wrong Water Tax | गलत पानी कर की शिकायत | AMT 21; by-ULB 3
957 | 5 | complaintsForWrongDrainageTax | CHECKLIST | Complaints For Wrong Drainage Tax | गलत ड्रेनेज कर की शिकायत | AMT 22; by-ULB 4
958 | 6 | complaintsForShiftOfProperty | CHECKLIST | Complaints For Shift of Property | संपत्ति बदलने की शिकायत | AMT 23; by-ULB 5
959 | 7 | complaintsForAssessmentDenied | CHECKLIST | Complaints For Assessment Denied | कर तय न होने की शिकायत | AMT 24; by-ULB 6
960 | 8 | complaintsForVacantProperty | CHECKLIST | Complaints For Vacant Property | खाली संपत्ति की शिकायत | AMT 25; by-ULB 6
961 | 9 | elementCode | hidden | VALUE 1400012
962 | 10 | elementId | hidden | VALUE 1400012
963 | 11 | eventFk | like 315
964 | 12 | fileId | hidden | VALUE 0
965 | 13 | eleIdForRec | like 317
966 | 14 | ajaxFlag | like 318
967 | 15 | destnFormPk | like 319
968 | 16 | srcFormPk | hidden | VALUE 0
969 | 17 | refNo | like 321
970 | 18 | refField | like 322
971 | 19 | applicationName | hidden | VALUE Complaint Registration
972 | 20 | actionFlag | like 324
973 | 21 | postalAddress | like 325
974 | 22 | propertyAddress | like 326
`,
  dropDowns: `
17 | PT_CMP_DATA | parent 140210871
18 | PT_CMP_DATA | parent 140210870
43 | PT_CMP_DATA | parent 140210872
`,
  events: `
7 | ionblur | getDetailsFromTenementNumber
8 | - | setDocSelected
9 | - | setAttachementForReqReg
59 | - | setAttachementForComplaintReg
`,
  addRows: `
270 | 271, 272, 273, 274, 275, 276, 277
279 | 280, 281, 282, 283, 284, 285, 286
`,
  checklists: `
9 | proofOfIdentity | titled
10 | dateOfBirth | titled
11 | ownerDetailsCorrectionForPropertySale | titled
12 | ownerDetailsCorrectionForInheritance | titled
13 | occupierDetailsCorrection | titled
14 | newPropertyAssessment | titled
15 | splitJoinOfProperty | titled
20 | complaints | titled
21 | complaintsForWrongWaterTax | titled
22 | complaintsForWrongDrainageTax | titled
23 | complaintsForShiftOfProperty | titled
24 | complaintsForAssessmentDenied | titled
25 | complaintsForVacantProperty | titled
`,
  copies: `
2 | postalApartmentorBuildingnumberorShopnumber;postalStreetname;postalLandmark;postalArea;postalCountry;postalState;postalDistrict;postalCity;postalPinCode | apartmentOrBuildingnumberOrShopnumber;streetName;landmark;area;country;state;district;city;propertyPinCode
`,
  found: '72 30 31',
  foundAs: {
    72: ['Property Tax', 'संपत्ति कर'],
    30: ['Property Tax - Request Registration', 'संपत्ति कर - नया आवेदन'],
    31: ['Property Tax - Complaint Registration', 'संपत्ति कर - नई शिकायत'],
  },
  documents: `
@ proofOfIdentity
1400001 | Aadhaar card | आधार कार्ड
1400002 | Driving licence | ड्राइविंग लाइसेंस
1400003 | PAN card | पैन कार्ड
1400004 | Indian passport | भारतीय पासपोर्ट
1400005 | Voter identity card | मतदाता पहचान पत्र
1400006 | Defence or other government identity card | रक्षा विभाग या अन्य सरकारी पहचान पत्र
1400007 | Pension card with photograph | फ़ोटो वाला पेंशन कार्ड
1400008 | Ration card with photograph | फ़ोटो वाला राशन कार्ड
@ dateOfBirth
1400009 | Birth certificate | जन्म प्रमाण पत्र
1400010 | Elector's photo identity card | फ़ोटो वाला मतदाता पहचान पत्र
1400011 | Photo card of the Central Government Health Scheme | केंद्र सरकार स्वास्थ्य योजना का फ़ोटो कार्ड
1400012 | Pension payment order | पेंशन भुगतान आदेश
1400013 | Marriage certificate issued by the registrar | रजिस्ट्रार का विवाह प्रमाण पत्र
1400014 | Domicile certificate issued by the government | सरकारी मूल निवास प्रमाण पत्र
1400015 | Matriculation certificate | दसवीं का प्रमाण पत्र
1400016 | Aadhaar card | आधार कार्ड
1400017 | School leaving certificate | स्कूल छोड़ने का प्रमाण पत्र
1400018 | Life insurance policy | जीवन बीमा पॉलिसी
1400019 | College certificate | कॉलेज का प्रमाण पत्र
1400020 | Passport | पासपोर्ट
1400021 | Driving licence | ड्राइविंग लाइसेंस
@ ownerDetailsCorrectionForPropertySale
1400023 | Property card of the city survey office | सिटी सर्वे कार्यालय का संपत्ति कार्ड
1400024 | Original index certificate | मूल इंडेक्स प्रमाण पत्र
1400025 | Copy of this year's property tax receipt | इस साल की संपत्ति कर रसीद की प्रति
1400026 | No-objection certificate of the other legal heir | दूसरे कानूनी वारिस का अनापत्ति प्रमाण पत्र
1400027 | Original resolution | मूल संकल्प पत्र
1400028 | Original copy of the 7/12 extract | 7/12 की मूल नकल
1400029 | Share certificate | शेयर प्रमाण पत्र
1400030 | Sanad certificate | सनद प्रमाण पत्र
1400031 | VIDC allotment and transfer letters (industrial property only) | VIDC के आवंटन और हस्तांतरण पत्र (केवल औद्योगिक संपत्ति)
@ ownerDetailsCorrectionForInheritance
1400032 | Registered deed | रजिस्ट्री का दस्तावेज़
1400033 | True copy of Index 2 | इंडेक्स 2 की सत्यापित प्रति
1400034 | Owner's property card of the city survey office | सिटी सर्वे कार्यालय का मालिक के नाम का संपत्ति कार्ड
1400035 | Inheritance certificate on Rs 20 stamp paper with the tenement number | 20 रुपये के स्टांप पेपर पर टेनमेंट नंबर के साथ वारिस प्रमाण पत्र
1400036 | No-objection certificate of the other heirs if one of them becomes the owner | एक वारिस के मालिक बनने पर बाकी वारिसों का अनापत्ति प्रमाण पत्र
1400037 | Will of the ancestor registered at a court | कोर्ट में दर्ज पूर्वज की वसीयत
1400038 | Death certificate of the previous owner | पिछले मालिक का मृत्यु प्रमाण पत्र
1400039 | Copy of the owner's property tax receipt of this year | मालिक की इस साल की संपत्ति कर रसीद की प्रति
@ occupierDetailsCorrection
1400040 | Rent agreement | किरायानामा
1400041 | Owner's no-objection certificate | मालिक का अनापत्ति प्रमाण पत्र
1400042 | Possession receipt | कब्ज़े की रसीद
@ newPropertyAssessment
1400043 | Copy of the municipality's permission letter | नगरपालिका के अनुमति पत्र की प्रति
1400044 | Copy of the collector's permission | कलेक्टर की अनुमति की प्रति
1400045 | Layout plan | लेआउट नक्शा
1400046 | Copy of the receipt of the special water tax | विशेष पानी कर की रसीद की प्रति
1400047 | Copy of the property tax receipt of past dues | पिछले बकाया की संपत्ति कर रसीद की प्रति
1400048 | Sale deed or index copy or allotment letter or transfer letter or stamp paper | बिक्री विलेख या इंडेक्स की प्रति या आवंटन पत्र या हस्तांतरण पत्र या स्टांप पेपर
1400050 | Copy of the completion certificate (building use) | निर्माण पूरा होने के प्रमाण पत्र की प्रति
1400051 | Copy of an electricity bill | बिजली बिल की प्रति
@ splitJoinOfProperty
1400052 | Sale deed | बिक्री विलेख
1400053 | Index copy | इंडेक्स की प्रति
1400054 | Property card | संपत्ति कार्ड
1400055 | Building permission letter | भवन निर्माण का अनुमति पत्र
1400056 | Other supporting documents | अन्य सहायक दस्तावेज़
@ complaints
1400057 | Supporting documents | सहायक दस्तावेज़
@ complaintsForWrongWaterTax
1400058 | Supporting documents | सहायक दस्तावेज़
@ complaintsForWrongDrainageTax
1400059 | Supporting documents | सहायक दस्तावेज़
@ complaintsForShiftOfProperty
1400060 | Supporting documents | सहायक दस्तावेज़
@ complaintsForAssessmentDenied
1400061 | Supporting documents | सहायक दस्तावेज़
@ complaintsForVacantProperty
1400062 | Supporting documents | सहायक दस्तावेज़
`,
  lookUps: `
@ PT_CMP_DATA | 140210870
140210879 | Residential | रिहायशी
140210881 | Non-residential | गैर-रिहायशी
@ PT_CMP_DATA | 140210871
140211051 | Change of owner's name | मालिक का नाम बदलना
140211052 | Change of occupier's name | रहने वाले का नाम बदलना
140211053 | Assessment of a new property | नई संपत्ति का कर तय करना
140211054 | Split or join of properties | संपत्ति बाँटना या जोड़ना
@ PT_CMP_DATA | 140210872
140211043 | Change of use | उपयोग में बदलाव
140211044 | Assessment denied | कर तय नहीं हुआ
140211045 | Vacant property | खाली संपत्ति
140211046 | Wrong assessment | कर गलत तय हुआ
140211047 | Wrong water tax | गलत पानी कर
140211048 | Wrong drainage tax | गलत ड्रेनेज कर
140211049 | Education cess | शिक्षा उपकर
140211050 | Wrong zone or ward | गलत ज़ोन या वार्ड
`,
};
