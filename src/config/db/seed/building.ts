import { Department } from './department';

/** Licences of building professionals, part plans and the checklists of development permissions. */
export const BUILDING: Department = {
  tile: '10 | Building Permission | भवन अनुमति | 7',
  applications: `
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
77 | Building Development Permission | - | module 10; order 4; ulb ulbCode
78 | Building Development Permission | - | under 77; page BuildingDevelopmentPage; ulb ulbCode
80 | Checklist - General Documents | - | under 77; order 2; save updateZELPChecklistNumber; ulb ulbCode
81 | Checklist - Non TP Scheme | - | under 77; order 3; save updateZELPChecklistNumber; ulb ulbCode
82 | Checklist - No Objection Certificates | - | under 77; order 4; save updateZELPChecklistNumber; ulb ulbCode; check hasDocument
83 | Checklist - Opinions Required | - | under 77; order 5; save updateZELPChecklistNumber; ulb ulbCode; check hasDocument
84 | Apply for Building Use Certificate | - | module 10; order 8; page ApplyBuildingUsePermissionPage; button none; ulb ulbCode
85 | Apply for Building Progress Entry | - | module 10; order 7; page ApplyBuildingProgressPage; ulb ulbCode
86 | Land Development Permission | - | module 10; order 6; page LandDevelopmentPage; ulb ulbCode
`,
  controls: `
@ 63 | ulbCode
# 226 | Personal Details | व्यक्तिगत विवरण
975 | 1 | applicationFor | RADIO | Application For | किसके लिए आवेदन | VALUE ULB; radio ULB~Nagarpalika ;AUTHORITY~Urban Development Authority
976 | 2 | ulbCode | municipality* | visible applicationFor~ULB
977 | 2 | authorityCode | DROPDOWN* | Urban Development Authority | शहरी विकास प्राधिकरण | DD 49; visible applicationFor~AUTHORITY
978 | 3 | licenseType | DROPDOWN* | License Type | लाइसेंस का प्रकार | DD 50; EVENT 79
979 | 4 | isAdharCardAvailable | RADIO | Is Aadhaar Card Available? | क्या आधार कार्ड है? | VALUE 0; radio 1~Yes;0~No
980 | 5 | applicantAadharNumber | tel* | Applicant Aadhar Number | आवेदक का आधार नंबर | len 12-12; visible isAdharCardAvailable~1
981 | 6 | firstName | first-name*
982 | 7 | middleName | middle-name
983 | 8 | lastName | last-name*
984 | 9 | dateOfBirth | DATETIME* | Date of Birth | जन्म तारीख | EVENT 70
985 | 10 | mobileCode | country-code*
986 | 11 | mobileNumber | mobile* | DUP mobileNo
987 | 12 | mailId | text* | Email Id | ईमेल पता | pattern e-mail; DUP emailId
988 | 13 | phone | tel | Phone Number | फ़ोन नंबर | len 6-15; pattern digits
989 | 14 | developerType | RADIO | Developer Type | डेवलपर का प्रकार | EVENT 74; VALUE 0; visible licenseType~1300102; radio 0~Individual;1~Firm
990 | 15 | firmName | text* | Firm Name | फ़र्म का नाम | visible developerType~1
991 | 16 | natureOfFirm | DROPDOWN* | Nature of Firm | फ़र्म का प्रकार | DD 51; VALUE 1; visible developerType~1
992 | 17 | firmPanCardNo | text | Firm PAN Card Number | फ़र्म का पैन कार्ड नंबर | len 0-10; pattern pan; visible developerType~1
993 | 18 | typeOfEngineerInFirm | DROPDOWN* | Type of Engineer | इंजीनियर का प्रकार | DD 52; VALUE 1; visible developerType~1
994 | 19 | firmExperience | tel | Firm Experience | फ़र्म का अनुभव | len 0-6; visible developerType~1
# 227 | Permanent Address | स्थायी पता
995 | 1 | isPermAddChange | checkbox | Change Address | पता बदलें | EVENT 71; VALUE 0; hide applicationType~1
996 | 1 | houseNamePermanent | text* | Building/Apartment Number | भवन/अपार्टमेंट नंबर
997 | 2 | streetNamePermanent | street-name
998 | 3 | landmarkNamePermanent | landmark-name
999 | 4 | areaNamePermanent | area-name*
1000 | 5 | countryCodePermanent | country* | child stateCodePermanent; VALUE 100000
1001 | 6 | stateCodePermanent | state* | child districtCodePermanent; parent countryCodePermanent; VALUE 11
1002 | 7 | districtCodePermanent | district* | child cityCodePermanent; parent stateCodePermanent
1003 | 8 | cityCodePermanent | city* | parent districtCodePermanent
1004 | 9 | pincodePermanent | pin-code*
# 228 | Present Address | वर्तमान पता
1005 | 1 | saveSameAsPerAdd | checkbox | Same as Above | ऊपर जैसा ही | visible applicationType~1; SAA 6
1006 | 1 | isPresAddChange | checkbox | Change Address | पता बदलें | EVENT 71; VALUE 0; hide applicationType~1
1007 | 2 | houseNamePresent | text* | Building/Apartment Number | भवन/अपार्टमेंट नंबर
1008 | 3 | streetNamePresent | street-name
1009 | 4 | landmarkNamePresent | landmark-name
1010 | 5 | areaNamePresent | area-name*
1011 | 6 | countryCodePresent | country* | child stateCodePresent; VALUE 100000
1012 | 7 | stateCodePresent | state* | child districtCodePresent; parent countryCodePresent; VALUE 11
1013 | 8 | districtCodePresent | district* | child cityCodePresent; parent stateCodePresent
1014 | 9 | cityCodePresent | city* | parent districtCodePresent
1015 | 10 | pincodePresent | pin-code*
# 229 | Education Details | शिक्षा का विवरण | HIDE_ON licenseType~1300102
1016 | 1 | bpmLicenseQualificationDtlsBean | ADDROW | Educational Details | शिक्षा का विवरण | VALUE bpmLicenseQualificationDtlsBean; ignore-validation
> 1017 | 2 | qualification | DROPDOWN* | Qualification | योग्यता | DD 1300001; parent licenseType; EVENT 68
> 1018 | 3 | instituteName | text* | Institute Name | संस्थान का नाम | ignore-validation
> 1019 | 4 | completionMonth | DROPDOWN* | Completion Month | पूरा होने का महीना
> 1020 | 4 | completionYear | DROPDOWN* | Completion Year | पूरा होने का साल | DD 53
> 1021 | 6 | requiredExperience | hidden
> 1022 | 7 | qualificationDtlsId | hidden
> 1023 | 8 | qualificationType | hidden
# 230 | Experience Details | अनुभव का विवरण
1024 | 1 | bpmLicenseExperienceDtlsBean | ADDROW | Experience Details | अनुभव का विवरण
> 1025 | 2 | organizationName | text | Name of Institute/Organization | संस्थान/संगठन का नाम
> 1026 | 3 | natureOfJob | text | Nature of Job | काम का प्रकार | EVENT 39
> 1027 | 4 | monthsOfExperience | DROPDOWN | Month of Experience | अनुभव के महीने | EVENT 69
> 1028 | 4 | yearsOfExperience | DROPDOWN | Year of Experience | अनुभव के साल | EVENT 69
> 1029 | 6 | experienceDtlsId | hidden | VALUE 1
1030 | 7 | totalExperience | tel | Total Experience | कुल अनुभव | len 0-6; read-only
# 231 | License Related Questions | लाइसेंस से जुड़े सवाल
1031 | 1 | currentlyServing | RADIO | Is serving Anywhere | क्या कहीं नौकरी करते हैं | EVENT 73; VALUE 0; radio 1~Yes;0~No
1032 | 1 | isNocReceived | RADIO | Is NOC Received | क्या एनओसी मिल गई है | EVENT 73; VALUE 0; visible currentlyServing~1; radio 1~Yes;0~No
1033 | 2 | companyAddress | text | Company Address | कंपनी का पता | visible currentlyServing~1
1034 | 2 | paMembership | RADIO | Do you have Membership of Professional Associations? | क्या आप किसी पेशेवर संघ के सदस्य हैं? | EVENT 72; VALUE 0; radio 1~Yes;0~No
1035 | 2 | professionalAffiliationDetails | text | Professional Associations Details | पेशेवर संघ का विवरण | visible paMembership~1
1036 | 6 | applicationType | hidden | VALUE 1
# 232
1037 | 1 | checklistId | CHECKLIST | Document Attachments | दस्तावेज़ | AMT 26
1038 | 1 | termsAndConditions | checkbox | I hereby undertake to abide by all rules, regulations, standing orders, requisitions and instructions given by the Competent Authority and shall carry out my responsibilities as prescribed in the General Development Control Regulations. I also understand that if I fail to perform my responsibilities as above, the Competent Authority reserves the right to de‐register me, forfeit my security deposit and take other appropriate action as defined in the General Development Control Regulations and as per the provisions of the Act. | मैं सक्षम प्राधिकारी के सभी नियमों, आदेशों और निर्देशों का पालन करने का वचन देता/देती हूँ और सामान्य विकास नियंत्रण नियमों में बताई अपनी ज़िम्मेदारियाँ निभाऊँगा/निभाऊँगी। मैं यह भी समझता/समझती हूँ कि ऐसा न करने पर सक्षम प्राधिकारी मेरा पंजीकरण रद्द कर सकता है, मेरी जमानत राशि ज़ब्त कर सकता है और नियमों व अधिनियम के अनुसार दूसरी कार्रवाई कर सकता है। | VALUE 0
1153 | 2 | applicationStatus | text | Application Status | आवेदन की स्थिति | len 0-10; hidden; VALUE 1300109
1154 | 3 | paymentStatus | text | Payment Status | भुगतान की स्थिति | len 0-10; hidden; VALUE 1300105
1155 | 4 | isModified | text | Is Modified | क्या बदला गया | len 0-1; hidden; VALUE 0
@ 64 | ulbCode
# 233 | Renew License | लाइसेंस का नवीनीकरण
1039 | 1 | applicationFor | RADIO | Application For | किसके लिए आवेदन | VALUE ULB; radio ULB~Nagarpalika ;AUTHORITY~Urban Development Authority
1040 | 1 | ulbCode | like 976
1041 | 2 | authorityCode | like 977
1042 | 2 | licenseRegistrationNo | text* | License Registration No. | लाइसेंस नंबर
1043 | 3 | applicationType | hidden | VALUE 2
@ 65 | ulbCode
# 234 | Grade Change | श्रेणी बदलना
1044 | 1 | applicationFor | like 1039
1045 | 1 | ulbCode | like 976
1046 | 2 | authorityCode | like 977
1047 | 2 | licenseRegistrationNo | text* | License Registration No. | लाइसेंस नंबर
1048 | 3 | applicationType | hidden | VALUE 3
@ 66 | ulbCode
# 235 | Duplicate License | लाइसेंस की दूसरी प्रति
1049 | 1 | applicationFor | like 1039
1050 | 1 | ulbCode | like 976
1051 | 2 | authorityCode | like 977
1052 | 2 | licenseRegistrationNo | text* | License Registration No. | लाइसेंस नंबर
1053 | 3 | applicationType | hidden | VALUE 4
@ 69 | ulbCode
# 236 | Surrender License | लाइसेंस लौटाएँ
1054 | 1 | applicationFor | like 1039
1055 | 1 | ulbCode | like 976
1056 | 2 | authorityCode | like 977
1057 | 2 | licenseRegistrationNo | text* | License Registration No. | लाइसेंस नंबर
@ 70 | null
# 237 | Personal Details | व्यक्तिगत विवरण
1058 | 1 | licenseType | DROPDOWN* | License Type | लाइसेंस का प्रकार | DD 50; VALUE 1
1059 | 2 | isAdharCardAvailable | like 979
1060 | 3 | adharCardNo | tel* | Applicant Aadhar Number | आवेदक का आधार नंबर | len 12-12; visible isAdharCardAvailable~1
1061 | 4 | firstName | first-name*
1062 | 5 | middleName | middle-name
1063 | 6 | lastName | last-name*
1064 | 7 | dateOfBirth | DATETIME* | Date of Birth | जन्म तारीख
1065 | 8 | mobileCode | like 985
1066 | 9 | mobileNumber | like 986
1067 | 10 | mailId | like 987
1068 | 11 | phone | tel | Phone Number | फ़ोन नंबर | len 6-15; pattern digits
1069 | 12 | licenseIssueDate | DATETIME | Issue Date | जारी होने की तारीख
# 238 | Cancellation Details | रद्द करने का विवरण
1070 | 1 | cancellationType | DROPDOWN* | Type of Application | आवेदन का प्रकार | DD 55; VALUE 1
1071 | 2 | cancellationRemarks | text* | Cancellation/Surrender Remark | रद्द करने/लौटाने की टिप्पणी
1072 | 3 | cancellationDate | DATETIME* | Cancellation Date | रद्द करने की तारीख | EVENT 75
@ 71 | ulbCode
# 239 | Issuance of Part Plan/ Zoning/ F-Form | पार्ट प्लान/ज़ोनिंग/एफ-फ़ॉर्म जारी करना
1073 | 1 | applicationFor | like 975
1074 | 2 | ulbCode | like 976
1075 | 3 | authorityCode | like 977
1076 | 4 | citizenName | text* | Applicant Name | आवेदक का नाम | pattern name; DUP fullName
1077 | 5 | citizenMobile | mobile* | DUP mobileNo
1078 | 6 | citizenAddress | text | Applicant address | आवेदक का पता | len 0-2000; ignore-validation
1079 | 7 | citizenEmail | text* | Email Id | ईमेल पता | pattern e-mail; DUP emailId
# 240 | Required Services | ज़रूरी सेवाएँ
1080 | 1 | - | HEADER | Kindly provide details of documents required, Scheme Name, Plot Number and number of copies in the below section. | कृपया नीचे ज़रूरी दस्तावेज़, योजना का नाम, भूखंड नंबर और प्रतियों की संख्या लिखें।
1081 | 2 | applicationRemark | text* | Application For | किसके लिए आवेदन
@ 78 | ulbCode
# 268 | Case Selection | मामला चुनें
# 269 | Professional Details | पेशेवर विवरण
# 270 | Owner Details | मालिक का विवरण
# 271 | Applicant/Power of Attorney holder's details | आवेदक/मुख्तारनामा धारक का विवरण
# 272 | Abutting Road Width | लगी हुई सड़क की चौड़ाई
# 273 | Answer following Questions | इन सवालों के जवाब दें
# 274 | Plot Details | भूखंड का विवरण
# 275 | Geographical Coordinates of the site | जगह के भौगोलिक निर्देशांक
# 276 | Building Details | भवन का विवरण
# 277 | Plot Details | भूखंड का विवरण
# 278 | Proposed - Floor/Plots Details | प्रस्तावित मंज़िल/भूखंड का विवरण
# 279 | Proposed - Floor/Plots Details | प्रस्तावित मंज़िल/भूखंड का विवरण
# 280 | Building Details | भवन का विवरण
# 281 | General Details | सामान्य विवरण
# 282 | Administrative Details | प्रशासनिक विवरण
# 283 | NOC/Opinion Details | एनओसी/राय का विवरण
@ 79 | ulbCode
# 284 | Search ZELP Number | Search ZELP Number
@ 80 | ulbCode
# 285
1308001 | 1 | applicationFor | RADIO | Application For | किसके लिए आवेदन | VALUE ULB; radio ULB~Nagarpalika;AUTHORITY~Urban Development Authority; EVENT 1300001
1308002 | 2 | ulbCode | like 976
1308003 | 3 | zelpApplicationId | text* | ZELP Application number | ज़ेल्प आवेदन नंबर | len 0-20; EVENT 1300002
1308004 | 4 | checkListType | hidden | VALUE BPMBuildingDevelopmentPermission
1308005 | 5 | checklistId | CHECKLIST | Document Attachments | दस्तावेज़ | AMT 1300080
@ 81 | ulbCode
# 286
1308101 | 1 | applicationFor | like 1308001
1308102 | 2 | ulbCode | like 976
1308103 | 3 | zelpApplicationId | like 1308003
1308104 | 4 | checkListType | hidden | VALUE BPMOtherThanVIDC
1308105 | 5 | checklistId | CHECKLIST | Document Attachments | दस्तावेज़ | AMT 1300081
@ 82 | ulbCode
# 287
1308201 | 1 | applicationFor | like 1308001
1308202 | 2 | ulbCode | like 976
1308203 | 3 | zelpApplicationId | like 1308003
1308204 | 4 | checkListType | hidden | VALUE BPMNocCheckList
1308205 | 5 | checklistId | CHECKLIST | Document Attachments | दस्तावेज़ | AMT 1300082
@ 83 | ulbCode
# 288
1308301 | 1 | applicationFor | like 1308001
1308302 | 2 | ulbCode | like 976
1308303 | 3 | zelpApplicationId | like 1308003
1308304 | 4 | checkListType | hidden | VALUE BPMOpinionRequired
1308305 | 5 | checklistId | CHECKLIST | Document Attachments | दस्तावेज़ | AMT 1300083
`,
  dropDowns: `
49 | CMN_AUTHORITY_MST | whole
50 | CMN_LOOKUP_MST | parent 1300089
51 | CMN_LOOKUP_MST | parent 1300123
52 | CMN_LOOKUP_MST | parent 1300129
53 | SGVC_FIN_YEAR_MST | whole
55 | BP_CANCELLATION_TYPE | whole
1300001 | BPM_QUALIFICATION_MASTER
`,
  events: `
68 | - | onQulificationSelect
69 | - | recountTotalExp
70 | ionchange | getAge
71 | - | changeAddress
72 | click | setAttachmentForPAMembership
73 | click | setAttachmentForNocReceived
74 | click | setAttachmentForFirm
75 | ionchange | chkSurrenderFromDate
79 | - | onLicenseChange
1300001 | click | changeApplicationFor
1300002 | ionblur | checkZELPNumber
`,
  addRows: `
1016 | 1017, 1018 onQulificationSelect, 1019, 1020, 1021, 1022, 1023
1024 | 1025, 1026 recountTotalExp, 1027, 1028, 1029
`,
  checklists: `
26 | BPMLicenseRegistration | hide 1300029;1300030;1300031;1300032
1300080 | BPMBuildingDevelopmentPermission
1300081 | BPMOtherThanVIDC
1300082 | BPMNocCheckList
1300083 | BPMOpinionRequired
`,
  copies: `
6 | houseNamePermanent;streetNamePermanent;landmarkNamePermanent;areaNamePermanent;countryCodePermanent;stateCodePermanent;districtCodePermanent;cityCodePermanent;pincodePermanent | houseNamePresent;streetNamePresent;landmarkNamePresent;areaNamePresent;countryCodePresent;stateCodePresent;districtCodePresent;cityCodePresent;pincodePresent
`,
  found: '63 64 65 66 69 71',
  foundAs: {
    63: ['New License (building professional)', 'नया लाइसेंस (भवन निर्माण पेशेवर)'],
    64: ['Renew License (building professional)', 'लाइसेंस का नवीनीकरण (भवन निर्माण पेशेवर)'],
    65: ['Grade Change (building professional)', 'श्रेणी बदलना (भवन निर्माण पेशेवर)'],
    66: ['Duplicate License (building professional)', 'लाइसेंस की दूसरी प्रति (भवन निर्माण पेशेवर)'],
    69: ['Surrender License (building professional)', 'लाइसेंस लौटाएँ (भवन निर्माण पेशेवर)'],
  },
  documents: `
@ BPMLicenseRegistration
1300023 | Photograph | फ़ोटो
1300024 | Photo identity proof | फ़ोटो पहचान पत्र
1300025 | Proof of local address | स्थानीय पते का प्रमाण
1300026 | Graduation certificate | स्नातक प्रमाण पत्र
1300027 | Post-graduation certificate | स्नातकोत्तर प्रमाण पत्र
1300028 | Experience certificate | अनुभव प्रमाण पत्र
1300029 | No-objection certificate of the employer | नियोक्ता का अनापत्ति प्रमाण पत्र
1300030 | Proof of association membership | व्यावसायिक संघ की सदस्यता का प्रमाण
1300031 | Registration of the firm | फ़र्म का पंजीकरण
1300032 | Old license | पुराना लाइसेंस
@ BpmUseCertificate
1300050 | Form 12 | फ़ॉर्म 12 | mandatory
1300051 | Form 2A | फ़ॉर्म 2ए | mandatory
1300052 | Completion plan (drawing) | पूरे हुए भवन का नक्शा (ड्रॉइंग) | mandatory
1300054 | Completion plan (PDF) | पूरे हुए भवन का नक्शा (पीडीएफ) | mandatory
1300084 | Progress entry form | निर्माण प्रगति फ़ॉर्म | mandatory
1300004 | Proof of ownership | मालिकाना हक का प्रमाण
1300055 | Fire safety certificate | अग्नि सुरक्षा प्रमाण पत्र
1300060 | Lift certificate | लिफ़्ट प्रमाण पत्र
1300081 | Building permission letter | भवन अनुमति पत्र
1300083 | Registration certificate | पंजीकरण प्रमाण पत्र
1300087 | Other documents | अन्य दस्तावेज़
@ BPMBuildingDevelopmentPermission
1300078 | Plot validation certificate | भूखंड सत्यापन प्रमाण पत्र | mandatory
1300079 | Self-declaration | स्व-घोषणा | mandatory
1300088 | Indemnity declaration | क्षतिपूर्ति की घोषणा | mandatory
1300089 | Affidavit of the applicant | आवेदक का शपथपत्र | mandatory
1300004 | Proof of ownership | मालिकाना हक का प्रमाण
1300058 | Form 2A | फ़ॉर्म 2ए
1300056 | Form 11 | फ़ॉर्म 11
1300080 | Layout plan | लेआउट नक्शा
1300008 | Soil report | मिट्टी की जाँच रिपोर्ट
1300001 | License of the structural engineer | स्ट्रक्चरल इंजीनियर का लाइसेंस
1300002 | License of the clerk of work | क्लर्क ऑफ़ वर्क का लाइसेंस
1300003 | License of the developer | डेवलपर का लाइसेंस
@ BPMOtherThanVIDC
1300015 | Plot details | भूखंड का विवरण | mandatory
1300016 | Part plan of the development plan | विकास योजना का आंशिक नक्शा | mandatory
@ BPMTpScheme
1300068 | Part plan of the TP scheme | टीपी योजना का आंशिक नक्शा | mandatory
1300013 | Zoning certificate | ज़ोनिंग प्रमाण पत्र | mandatory
1300069 | Part plan of the development plan | विकास योजना का आंशिक नक्शा
@ BPMNocCheckList
1300034 | NOC: railway | एनओसी: रेलवे
1300035 | NOC: airport | एनओसी: हवाई अड्डा
1300037 | NOC: police | एनओसी: पुलिस
1300038 | NOC: industrial development corporation | एनओसी: औद्योगिक विकास निगम
1300039 | NOC: irrigation department | एनओसी: सिंचाई विभाग
1300040 | NOC: archaeology department | एनओसी: पुरातत्व विभाग
1300041 | NOC: coastal zone | एनओसी: समुद्र तटीय क्षेत्र
1300042 | NOC: oil wells | एनओसी: तेल के कुएँ
1300043 | NOC: forest department | एनओसी: वन विभाग
1300059 | NOC: river level (RL) | एनओसी: नदी का स्तर (आरएल)
1300061 | NOC: fire service | एनओसी: अग्निशमन सेवा
1300062 | NOC: environment | एनओसी: पर्यावरण
1300063 | NOC: jail | एनओसी: जेल
1300064 | NOC: space research organisation | एनओसी: अंतरिक्ष अनुसंधान संगठन
1300065 | NOC: defence | एनओसी: रक्षा विभाग
1300201 | NOC: other | एनओसी: अन्य
@ BPMOpinionRequired
1300044 | Opinion: land acquisition | राय: भूमि अधिग्रहण
1300070 | Opinion: heritage | राय: विरासत
1300071 | Opinion: oil and gas corporation | राय: तेल और गैस निगम
1300072 | Opinion: housing board | राय: आवास बोर्ड
1300202 | Opinion: other | राय: अन्य
`,
  lookUps: `
@ CMN_LOOKUP_MST | 1300089
1300090 | Architect | आर्किटेक्ट
1300091 | Engineer | इंजीनियर
1300092 | Structural Engineer grade - 1 | स्ट्रक्चरल इंजीनियर श्रेणी - 1
1300093 | Structural Engineer grade - 2 | स्ट्रक्चरल इंजीनियर श्रेणी - 2
1300094 | Structural Engineer grade - 3 | स्ट्रक्चरल इंजीनियर श्रेणी - 3
1300095 | Clerk of work grade - 1 | क्लर्क ऑफ़ वर्क श्रेणी - 1
1300096 | Clerk of work grade - 2 | क्लर्क ऑफ़ वर्क श्रेणी - 2
1300097 | Clerk of work grade - 3 | क्लर्क ऑफ़ वर्क श्रेणी - 3
1300098 | Supervisor grade - 1 | सुपरवाइज़र श्रेणी - 1
1300099 | Supervisor grade - 2 | सुपरवाइज़र श्रेणी - 2
1300100 | Supervisor grade - 3 | सुपरवाइज़र श्रेणी - 3
1300101 | Supervisor grade - 4 | सुपरवाइज़र श्रेणी - 4
1300102 | Developer | डेवलपर
1300103 | Fire Protection Consultant | अग्नि सुरक्षा सलाहकार
@ CMN_LOOKUP_MST | 1300123
1300124 | Private Limited | प्राइवेट लिमिटेड
1300125 | Proprietorship | एकल स्वामित्व
1300126 | Partnership | साझेदारी
1300127 | Public Limited | पब्लिक लिमिटेड
1300128 | LLP | सीमित देयता भागीदारी
@ CMN_LOOKUP_MST | 1300129
1300130 | Partner | साझेदार
1300131 | Appointed | नियुक्त
@ BP_CANCELLATION_TYPE
1 | Surrender | लाइसेंस वापस करना
@ CMN_AUTHORITY_MST
1303801 | Capital Region Development Authority | राजधानी क्षेत्र विकास प्राधिकरण
1303802 | Coastal Region Development Authority | तटीय क्षेत्र विकास प्राधिकरण
1303803 | Port City Development Authority | बंदरगाह शहर विकास प्राधिकरण
@ BP_TYPE_OF_AREA
1300010 | Outside a TP scheme | टीपी योजना से बाहर
1300011 | Draft TP scheme | टीपी योजना का प्रारूप
1300012 | Final TP scheme | अंतिम टीपी योजना
@ BP_TYPE_OF_CASE
1300001 | New | नया
1300002 | Revised | संशोधित
1300003 | Existing work to be approved | बने हुए निर्माण की मंज़ूरी
@ BP_TYPE_OF_APPLICATION
1303101 | New building | नया भवन
1303102 | Change or extension of a building | भवन में बदलाव या विस्तार
1303103 | Division or joining of plots | भूखंडों को बाँटना या मिलाना
@ BP_SPECIAL_CONTROL
1303201 | None | कोई नहीं
1303202 | Near a heritage building | विरासत भवन के पास
1303203 | Near an airport | हवाई अड्डे के पास
1303204 | Near the coast | समुद्र तट के पास
1303205 | Near a railway line | रेल लाइन के पास
1303206 | Other restriction | अन्य पाबंदी
@ BP_OWNERSHIP_TYPE
1303301 | Private person | निजी व्यक्ति
1303302 | Company or firm | कंपनी या फ़र्म
1303303 | Trust or society | ट्रस्ट या सोसायटी
1303304 | Government | सरकार
1303305 | Other owner | अन्य मालिक
@ BP_APPLICANT_TYPE
1303401 | Owner | मालिक
1303402 | Power of attorney holder | मुख्तारनामा धारक
1303403 | Developer | डेवलपर
@ BP_OCCUPANCY_TYPE
1303501 | Own land | अपनी ज़मीन
1303502 | Leased land | पट्टे की ज़मीन
1303503 | Government land | सरकारी ज़मीन
@ BP_ROR
1303601 | Sole owner | अकेला मालिक
1303602 | Joint owner | साझा मालिक
1303603 | Leaseholder | पट्टेदार
@ BP_BUILDING_STAGE
1303701 | 1. Foundation | 1. नींव
1303702 | 2. Ground floor | 2. भूतल
1303703 | 3. Middle floors | 3. बीच की मंज़िलें
1303704 | 4. Top floor | 4. ऊपरी मंज़िल
1303705 | 5. Finishing work | 5. अंतिम काम
@ BP_PLAN_AREA
1300005 | Town planning area | नगर नियोजन क्षेत्र
@ BP_PLAN_SCHEME | 1300005
10 | TP scheme | टीपी योजना
`,
};
