import { Department } from './department';

/** Fire safety certificates and the presence of the fire brigade. */
export const FIRE: Department = {
  applications: `
37 | NOC for Fire | अग्निशमन एनओसी | module 6; save saveFneFireNoc; bean fireemergencyservicesBean; ulb ulbCode; reply fneAckReceiptBean.fireAckNo; check validateForm
38 | Renew Fire NOC | अग्निशमन एनओसी का नवीनीकरण | module 6; order 2; searchlist; save handleGetSearchFireNoc; bean fireemergencyservicesBean; ulb ulbCode; reply fireemergencyservicesCustomBean.fireemergencyservicesBeanList; next 37; load handleGetSearchFireNoc
39 | Emergency Call | आपातकालीन कॉल | module 6; order 3; inactive; save saveEmergencyReg; bean emergencyBean; ulb ulbCode; reply emergencyAckReceiptBean.emergencyAckNo; outside createdPostCode
`,
  controls: `
@ 37 | ulbCode
# 177 | Fire NOC Fields | अग्निशमन एनओसी का विवरण
478 | 1 | ulbCode | municipality* | EVENT 60
479 | 2 | fireStationCode | DROPDOWN* | Fire Station Name | दमकल केंद्र का नाम | EVENT 34
480 | 3 | fireStationAddressCode | DROPDOWN* | Fire Station Address | दमकल केंद्र का पता | read-only
481 | 4 | applicationDate | DATETIME* | Application Date | आवेदन की तारीख | read-only; VALUE today
482 | 5 | - | HEADER | Building Details | भवन का विवरण
483 | 6 | ownershipCode | DROPDOWN* | Type of Ownership | मालिकाना हक का प्रकार | DD 24
484 | 7 | ownershipTitle | text* | Ownership Title | मालिक या संस्था का नाम
485 | 8 | noOfBlocks | tel* | Number of Blocks in the Building | भवन में ब्लॉकों की संख्या | range 1-99; EVENT 36
# 178 | Block Details | ब्लॉक का विवरण
486 | 1 | fneFireBlockDtlsBean | ADDROW* | Block Details | ब्लॉक का विवरण
> 487 | 2 | nameOfBlock | text* | Name of Block | ब्लॉक का नाम
> 488 | 3 | noOfStoreys | tel* | Number of Floors in the Block | ब्लॉक में मंज़िलों की संख्या | len 0-3; pattern count
> 489 | 4 | hollowZone | RADIO* | Does the block has hollow-plane | क्या ब्लॉक में खुली निचली मंज़िल है | VALUE 2; radio 1~Yes;2~No
# 179 | Present Address | वर्तमान पता
490 | 1 | basementZone | RADIO | Does the building has any basement | क्या भवन में तहखाना है | VALUE 2; radio 1~Yes;2~No
491 | 2 | basementZoneNumber | DROPDOWN* | Number of basements | तहखानों की संख्या | visible basementZone~1
492 | 3 | buildingHeight | tel* | Height of Building (in meters) | भवन की ऊँचाई (मीटर में) | len 0-5; pattern decimal; EVENT 35
493 | 4 | buildingCode | DROPDOWN* | Type of Building | भवन का प्रकार | DD 25; EVENT 37; VALUE 3400054
494 | 5 | plotArea | tel* | Plot Area (in sq. yards) | भूखंड क्षेत्रफल (वर्ग गज़ में) | len 0-8; pattern decimal
495 | 6 | occupancyCode | DROPDOWN* | Type of Occupancy | उपयोग का प्रकार | DD 26
496 | 7 | houseName | text* | House Name or Building number | घर का नाम या भवन नंबर
497 | 8 | streetName | street-name
498 | 9 | landmarkName | landmark-name
499 | 10 | areaName | area-name*
500 | 11 | countryCode | country* | read-only; child stateCode; VALUE ULB
501 | 12 | stateCode | state* | read-only; child districtCode; parent countryCode; VALUE ULB
502 | 13 | districtCode | district* | read-only; child cityCode; parent stateCode; VALUE ULB
503 | 14 | cityCode | city* | read-only; parent districtCode; VALUE ULB
504 | 15 | pincode | pincode*
505 | 16 | - | HEADER | Applicant Details | आवेदक का विवरण
506 | 17 | applicantName | text* | Name of Applicant | आवेदक का नाम | pattern name; DUP fullName
# 180 | Permanent Address | स्थायी पता
507 | 1 | saveSameAsPerAdd | checkbox | Same as Above | ऊपर जैसा ही | SAA 3
508 | 2 | houseNameResDtls | text* | House Name or Building number | घर का नाम या भवन नंबर
509 | 3 | streetNameResDtls | street-name
510 | 4 | landmarkNameResDtls | landmark-name
511 | 5 | areaNameResDtls | area-name*
512 | 6 | countryCodeResDtls | country* | child stateCodeResDtls; VALUE 100000
513 | 7 | stateCodeResDtls | state* | child districtCodeResDtls; parent countryCodeResDtls; VALUE 11
514 | 8 | districtCodeResDtls | district* | child cityCodeResDtls; parent stateCodeResDtls
515 | 9 | cityCodeResDtls | city* | parent districtCodeResDtls; visible stateCodeResDtls~11
516 | 10 | cityCodeResNameDtls | text* | City | शहर | hide stateCodeResDtls~11
517 | 11 | pincodeResDtls | pincode*
518 | 12 | emailId | text | Email Id | ईमेल पता | pattern e-mail; DUP emailId
519 | 13 | mobileNumber | mobile* | DUP mobileNo; EVENT 87
525 | 18 | fromPortal | hidden | len 0-2000; VALUE Y; ignore-validation
526 | 18 | createdBy | hidden | len 0-2000; DUP userId; ignore-validation
527 | 18 | portalUser | hidden | len 0-2000; DUP userId; ignore-validation
# 244
1152 | 19 | checklistId | CHECKLIST | |  | AMT 28
@ 38 | ulbCode
# 181 | Renew Fire NOC | अग्निशमन एनओसी का नवीनीकरण
529 | 1 | ulbCode | municipality*
530 | 2 | - | HEADER | Other Parameters | अन्य बातें
531 | 3 | fireAckNo | text | Application Number | आवेदन नंबर
532 | 4 | ownershipTitle | text | Ownership Title | मालिक या संस्था का नाम
533 | 5 | applicantName | text | Name of Applicant | आवेदक का नाम | pattern name; ignore-validation
534 | 6 | mobileNumber | mobile
535 | 7 | - | searchlist | |  | SEARCH 5; by-ULB NULL
536 | 8 | plotArea | hidden | len 0-500; VALUE 0; ignore-validation
537 | 9 | renewSearch | hidden | len 0-500; VALUE 1; ignore-validation
538 | 10 | renewSite | hidden | len 0-500; VALUE 0; ignore-validation
539 | 11 | clerkSearch | hidden | len 0-500; VALUE 0; ignore-validation
540 | 12 | paymentSearch | hidden | len 0-500; VALUE 0; ignore-validation
541 | 13 | portalUser | hidden | len 0-500; DUP userId; ignore-validation
542 | 14 | postCode | hidden | len 0-500; VALUE 10; ignore-validation
@ 39 | ulbCode
# 182 | Emergency Call | आपातकालीन कॉल
543 | 1 | - | HEADER | Nagarpalika Details | नगरपालिका का विवरण
544 | 2 | ulbCode | municipality*
545 | 3 | - | HEADER | Emergency Details | आपातकाल का विवरण
546 | 4 | callerName | text* | Name of the Caller | फ़ोन करने वाले का नाम | pattern name; DUP fullName
547 | 5 | emergencyAddress | text* | Address of Emergency Location | आपातकाल की जगह का पता | len 0-500
548 | 6 | mobileNo | mobile* | DUP mobileNo
549 | 7 | emergencyCode | DROPDOWN* | Reason of Emergency | आपातकाल का कारण | DD 42
550 | 8 | - | HEADER | Emergency Details | आपातकाल का विवरण | visible emergencyCode~3400033
551 | 9 | dateOfVisit | DATETIME | Visit start date | शुरू की तारीख | visible emergencyCode~3400033
552 | 10 | visitEndDate | DATETIME | Visit end date | समाप्त होने की तारीख | visible emergencyCode~3400033
553 | 11 | placeOfVisit | text | Place of visit | आने की जगह | visible emergencyCode~3400033
554 | 12 | durationHours | tel | Duration of visit( in hours) | अवधि (घंटों में) | len 0-4; visible emergencyCode~3400033
555 | 13 | durationDays | tel | Duration of visit ( in days) | अवधि (दिनों में) | len 0-4; visible emergencyCode~3400033
556 | 14 | populationNo | tel | Population attending the  gathering( if any) | आयोजन में आने वाले लोगों की संख्या (अगर हो) | len 0-4; visible emergencyCode~3400033
557 | 15 | remarks | text | Remarks | टिप्पणी | len 0-500; visible emergencyCode~3400033
558 | 16 | createdPostCode | hidden | len 0-500; VALUE 10; ignore-validation
`,
  dropDowns: `
24 | FNE_OWNERSHIP_MST | whole
25 | FNE_CMN_LOOKUP_MST | parent 3400000
26 | FNE_OCCUPANCY_MST | whole
42 | FNE_CMN_LOOKUP_MST | parent 3400028
`,
  events: `
34 | - | onFireStationSelect
35 | ionblur | onBuildingHeightChange
36 | ionblur | onBuildingBlockChange
37 | - | onBuildingTypeSelect
60 | - | loadFireStation
87 | ionblur | clearInvalidMobile
`,
  addRows: `
486 | 487, 488, 489
`,
  checklists: `
28 | FneFireNoc | hide 1300101;1300102;1300103;1300104;1300105;1300106
`,
  searches: `
5 | event; count; bar; handler processRenewSeachClick; by fireAckNo; keys fireAckNo;ownershipTitle;applicantName;mobileNumber;hidden; labels Application Number;Ownership Title;Applicant Name;Mobile Number;hidden
3400005 | event; count; bar; handler processRenewSeachClick; by fireAckNo; keys fireAckNo;ownershipTitle;applicantName;mobileNumber;hidden; labels आवेदन नंबर;मालिक या संस्था का नाम;आवेदक का नाम;मोबाइल नंबर;hidden
`,
  regionalSearch: { 5: 3400005 },
  copies: `
3 | houseName;streetName;landmarkName;areaName;countryCode;stateCode;districtCode;cityCode;pincode | houseNameResDtls;streetNameResDtls;landmarkNameResDtls;areaNameResDtls;countryCodeResDtls;stateCodeResDtls;districtCodeResDtls;cityCodeResDtls;pincodeResDtls
`,
  found: '37 38',
  documents: `
@ FneFireNoc
1300101 | Lift certificate | लिफ़्ट का प्रमाण पत्र
1300102 | Annual maintenance contract of the fire equipment | आग बुझाने के उपकरणों के सालाना रखरखाव का अनुबंध
1300103 | Building plan | भवन का नक्शा
1300104 | Video of the site (attach a document with its link) | जगह का वीडियो (उसके लिंक वाला दस्तावेज़ लगाएँ)
1300105 | Photographs of the fire equipment | आग बुझाने के उपकरणों की फ़ोटो
1300106 | Testing certificate of the fire equipment | आग बुझाने के उपकरणों की जाँच का प्रमाण पत्र
1300107 | Declaration | घोषणापत्र | mandatory
`,
  lookUps: `
@ FNE_CMN_LOOKUP_MST | 3400000
3400008 | High rise building (above 18 metres) | ऊँचा भवन (18 मीटर से ऊपर)
3400009 | Low rise building (up to 18 metres) | कम ऊँचा भवन (18 मीटर तक)
3400054 | Other building (such as a school or hospital) | अन्य भवन (जैसे स्कूल या अस्पताल)
@ FNE_CMN_LOOKUP_MST | 3400008
3400101 | Lift certificate | लिफ़्ट का प्रमाण पत्र
3400102 | Maintenance contract of the fire equipment | आग बुझाने के उपकरणों के रखरखाव का अनुबंध
3400103 | Building plan | भवन का नक्शा
3400104 | Video of the site | जगह का वीडियो
3400105 | Photographs of the fire equipment | आग बुझाने के उपकरणों की फ़ोटो
3400106 | Testing certificate of the fire equipment | आग बुझाने के उपकरणों की जाँच का प्रमाण पत्र
@ FNE_CMN_LOOKUP_MST | 3400009
3400111 | Lift certificate | लिफ़्ट का प्रमाण पत्र
3400112 | Maintenance contract of the fire equipment | आग बुझाने के उपकरणों के रखरखाव का अनुबंध
3400113 | Photographs of the fire equipment | आग बुझाने के उपकरणों की फ़ोटो
3400114 | Testing certificate of the fire equipment | आग बुझाने के उपकरणों की जाँच का प्रमाण पत्र
@ FNE_CMN_LOOKUP_MST | 3400054
3400121 | Declaration | घोषणापत्र
@ FNE_CMN_LOOKUP_MST | 3400007
3400131 | Earlier fire safety certificate | पिछला अग्नि सुरक्षा प्रमाण पत्र
3400132 | Maintenance contract of the fire equipment | आग बुझाने के उपकरणों के रखरखाव का अनुबंध
3400133 | Testing certificate of the fire equipment | आग बुझाने के उपकरणों की जाँच का प्रमाण पत्र
@ FNE_CMN_LOOKUP_MST | 3400028
3400029 | Fire | आग
3400030 | Building collapse | भवन गिरना
3400031 | Flood | बाढ़
3400032 | Rescue of a person or an animal | व्यक्ति या पशु का बचाव
3400033 | Fire brigade at a gathering | आयोजन में दमकल की मौजूदगी
3400034 | Gas or chemical leak | गैस या रसायन का रिसाव
3400035 | Road accident | सड़क दुर्घटना
3400036 | Other emergency | अन्य आपात स्थिति
@ FNE_FIRE_STATION_MST | 1000000
3400201 | Central Fire Station | केंद्रीय दमकल केंद्र
3400202 | Market Fire Station | बाज़ार दमकल केंद्र
3400203 | Industrial Area Fire Station | औद्योगिक क्षेत्र दमकल केंद्र
@ FNE_OWNERSHIP_MST
3400211 | Government | सरकारी
3400212 | Private | निजी
3400213 | Trust | ट्रस्ट
3400214 | Cooperative society | सहकारी समिति
3400215 | Other owner | अन्य मालिक
@ FNE_OCCUPANCY_MST
3400221 | Residential | रिहायशी
3400222 | Commercial | व्यावसायिक
3400223 | Industrial | औद्योगिक
3400224 | Educational | शैक्षणिक
3400225 | Hospital | अस्पताल
3400226 | Assembly hall | सभागृह
3400227 | Hotel or restaurant | होटल या रेस्तराँ
3400228 | Warehouse | गोदाम
3400229 | Place of worship | धार्मिक स्थल
3400230 | Other use | अन्य उपयोग
`,
};
