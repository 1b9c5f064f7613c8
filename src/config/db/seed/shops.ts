import { Department } from './department';

/** Licences and intimations of shops and establishments. */
export const SHOPS: Department = {
  tile: '4 | Shops & Establishment | दुकान और प्रतिष्ठान | 3',
  applications: `
32 | Shops and Establishment New License Registration | दुकान और प्रतिष्ठान के नए लाइसेंस का पंजीकरण | module 4; save saveNewShopsAndEstRegMobApp; bean lsGumLicTxnBean; ulb ulbCode; reply ackReceiptNo; check validateLicense
35 | Modify License Registration | लाइसेंस बदलें | module 4; order 4; save handleLoadNewModShopsAndEstReg; ulb ulbCode; reply lsGumLicTxnBean; next 32
36 | Cancel License Registration | लाइसेंस रद्द करें | module 4; order 5; save handleLoadCancelShopsAndEstReg; ulb ulbCode; reply lsGumLicTxnBean; next 32
73 | New Shops and Establishment Intimation | दुकान या प्रतिष्ठान की सूचना दें | module 4; save saveNewShopsAndEstIntMobApp; bean lsGumLicTxnBean; ulb ulbCode; reply ackReceiptNo; check validateIntimationLicense
74 | Application for Annual Return | वार्षिक रिटर्न का आवेदन | module 4; order 6; save handleLoadAnnualReturnTxn; ulb ulbCode; reply lsAnnualReturnTxnBean,lsGumLicTxnBean; next 75
75 | Application for Annual Return - Detail | Application for Annual Return - Detail | save saveAnnualReturnTxn; bean lsAnnualReturnTxnBean; ulb ulbCode; reply lsAnnualReturnTxnBean.ackReceiptNo
76 | Cancellation of Shops and Establishment Intimation | दुकान और प्रतिष्ठान सूचना रद्द करना | module 4; order 5; save handleLoadCancelShopsAndEstInt; ulb ulbCode; reply lsGumLicTxnBean; next 73
`,
  controls: `
@ 32 | ulbCode
# 206 | Establishment Details | प्रतिष्ठान का विवरण
799 | 1 | ulbCode | DROPDOWN* | ULB Code | नगरपालिका का नाम | DUP ulbCode; DD 1; EVENT 58; by-ULB 1
801 | 2 | existingRegNo | text | Existing License Registration No | मौजूदा लाइसेंस नंबर | len NULL-NULL
802 | 3 | estName | text* | Establishment Name | प्रतिष्ठान का नाम | len 1-150
803 | 4 | estTeneNo | text | Establishment Tenement No. | प्रतिष्ठान का टेनमेंट नंबर | len 0-16; EVENT 90
1583 | 5 | pecNo | text | Professional Tax Number (EC) | व्यवसाय कर नंबर (ईसी) | len 0-20
1584 | 6 | prcNo | text | Professional Tax Number (RC) | व्यवसाय कर नंबर (आरसी) | len 0-20
# 207 | Postal Address of Establishment | प्रतिष्ठान का डाक पता
804 | 1 | estHouseName | text* | Building/Shop No. | भवन/दुकान नंबर | len 1-100
805 | 2 | estStreetName | street-name | len 0-100
806 | 3 | estLandmarkName | landmark-name | len 0-100
807 | 4 | estAreaName | area-name* | len 0-100
808 | 5 | estCountryCode | country* | read-only; child estStateCode; VALUE 100000
809 | 6 | estStateCode | state* | read-only; child estDistCode; parent estCountryCode; VALUE 11
810 | 7 | estDistCode | district* | child estCityCode; parent estStateCode
811 | 8 | estCityCode | city* | parent estDistCode
812 | 9 | estPincode | pin-code*
# 208 | Registered Address of Establishment | प्रतिष्ठान का दर्ज पता
813 | 1 | saveSameAsPerAdd | checkbox | Same as Postal Address | डाक पते जैसा ही | SAA 7; checked 0
814 | 2 | regHouseName | text* | Building or Shop Number | भवन या दुकान नंबर | len 0-100
815 | 3 | regStreetName | street | len 0-100
816 | 4 | regLandmarkName | landmark | len 0-100
817 | 5 | regAreaName | area* | len 0-100
818 | 6 | regCountryCode | country* | read-only; child regStateCode; VALUE 100000
819 | 7 | regStateCode | state* | read-only; child regDistCode; parent regCountryCode; VALUE 11
820 | 8 | regDistCode | district* | child regCityCode; parent regStateCode
821 | 9 | regCityCode | city* | parent regDistCode
822 | 10 | regPincode | pincode*
# 209 | Establishment Details | प्रतिष्ठान का विवरण
823 | 1 | commDate | DATETIME* | Date of Commencement of Business | व्यवसाय शुरू होने की तारीख | EVENT 67
824 | 2 | regDate | DATETIME* | Registration Date | पंजीकरण की तारीख | read-only; VALUE today
825 | 3 | lsGumLicBusNatDtlsBean | ADDROW* | Nature Of Business | व्यवसाय का प्रकार
> 1354 | 3 | busNatCode | DROPDOWN* | Business Name | व्यवसाय का नाम | DD 16
> 1355 | 5 | busNatDesc | text | Business Name | व्यवसाय का नाम | len 0-100; hidden
826 | 4 | estCategory | DROPDOWN* | Category of Establishment | प्रतिष्ठान की श्रेणी | DD 62; EVENT 103
1283 | 5 | fees | tel* | Fees | शुल्क | len 0-10; read-only; hide licenseApplicationType~4
827 | 6 | estFallsUnder | RADIO* | Establishment Falls under which sector? | प्रतिष्ठान किस क्षेत्र में आता है? | radio 0~Private;1~Public
828 | 7 | orgType | DROPDOWN* | Type of Organization | संगठन का प्रकार | DD 61; EVENT 91
# 258 | Details of Members | सदस्यों का विवरण | HIDE_ON orgType~1100115
829 | 1 | lsPartnershipDtlsBean | ADDROW | Member Details | सदस्य का विवरण
> 830 | 2 | partnerName | text* | Full Name | पूरा नाम | len 0-100
> 831 | 3 | partnerAddr | text* | Residential Address | घर का पता | len 0-100
> 832 | 4 | partnerMobCountryCode | tel* | Country Code | देश कोड | len 1-3; VALUE 91
> 833 | 5 | partnerMobile | mobile*
> 834 | 6 | partnerEmail | text | Mail-Id | ईमेल पता | pattern e-mail
# 210 | Establishment Details | प्रतिष्ठान का विवरण
835 | 1 | godownAvl | RADIO* | Office, Store room, Go-down, Warehouse, Work place located at Other Premises? | क्या कार्यालय, स्टोर रूम, गोदाम, वेयरहाउस या कार्यस्थल दूसरे परिसर में है? | VALUE 0; radio 1~Yes;0~No
836 | 2 | lsGumLicGodownDtlsBean | ADDROW | Godown Details | गोदाम का विवरण | visible godownAvl~1
> 837 | 3 | godownNameVal | DROPDOWN* | Premise Name | परिसर का नाम | DD 65
> 838 | 4 | godownAddress | text* | Premise Address | परिसर का पता | len 0-500
839 | 5 | checkBox | checkbox* | I understand and acknowledge that I am fully responsible for carrying out the work or having the work carried out at all these places | मैं समझता/समझती हूँ और मानता/मानती हूँ कि इन सभी जगहों पर काम करने या करवाने की पूरी ज़िम्मेदारी मेरी है | visible godownAvl~1
# 211 | Employer Details | नियोक्ता का विवरण
840 | 1 | - | HEADER | Employer Details | नियोक्ता का विवरण
1337 | 2 | aadharCardAvl | RADIO* | Aadhaar Card available? | क्या आधार कार्ड है? | VALUE 0; radio 1~Yes;0~No
1338 | 3 | aadharCardNo | tel* | Aadhaar Card Number | आधार कार्ड नंबर | len 12-12; pattern aadhaar; visible aadharCardAvl~1
841 | 4 | applName | text* | First Name | पहला नाम | len 0-60
842 | 5 | applNameMid | text | Middle Name | बीच का नाम | len 0-60
843 | 6 | applNameLast | text* | Last Name | उपनाम | len 0-60
844 | 7 | applDsgn | DROPDOWN* | Designation | पद | DD 64
845 | 8 | - | HEADER | Residential Address of Employer | नियोक्ता के घर का पता
846 | 9 | applHouseName | text* | Building or Appartment Number | भवन या अपार्टमेंट नंबर | len 0-100
847 | 10 | applStreetName | street | len 0-100
848 | 11 | applLandmarkName | landmark | len 0-100
849 | 12 | applAreaName | area* | len 0-100
850 | 13 | applCountryCode | country* | child applStateCode; VALUE 100000
851 | 14 | applStateCode | state* | child applDistCode; parent applCountryCode; VALUE 11
852 | 15 | applDistCode | district* | child applCityCode; parent applStateCode
853 | 16 | applCityCode | city* | parent applDistCode
854 | 17 | applPincode | pincode*
855 | 18 | applMobCountryCode | tel* | Country Code | देश कोड | len 0-5; VALUE 91
856 | 19 | applMobileNo | mobile*
857 | 20 | applMailId | text | Mail-Id | ईमेल पता | len 0-100; pattern e-mail
# 212 | Authorized Person Details | अधिकृत व्यक्ति का विवरण
858 | 1 | checkBoxAuth | checkbox | Same as Employer Details | नियोक्ता जैसा ही | EVENT 92; checked 0
859 | 2 | authPrsnName | text* | Name of Authorized Person | अधिकृत व्यक्ति का नाम | len 0-100
860 | 3 | authPrsnFullAddr | text* | Address of Authorized Person␣ | अधिकृत व्यक्ति का पता | len NULL-100; ignore-validation
861 | 4 | authPrsnMobCountryCode | tel* | Country Code | देश कोड | len 0-5; VALUE 91
862 | 5 | authPrsnMobile | mobile*
863 | 6 | authPrsnEmail | text | Mail-Id | ईमेल पता | len 0-100; pattern e-mail
1339 | 7 | authPerAadharNo | tel | Aadhaar Card No of Authorized Person | अधिकृत व्यक्ति का आधार कार्ड नंबर | len 12-12; pattern aadhaar
# 213 | Manager Details | प्रबंधक का विवरण
864 | 1 | checkBoxMngrEmp | checkbox | Same as Employer Details | नियोक्ता जैसा ही | EVENT 93; checked 0
865 | 2 | checkBoxMngrAuth | checkbox | Same as Authorized Person Details␣ | अधिकृत व्यक्ति जैसा ही | EVENT 94; checked 0
866 | 3 | mngrName | text* | Name of Manager␣ | प्रबंधक का नाम | len 0-100
867 | 4 | mngrFullAddr | text* | Address of Manager | प्रबंधक का पता | len NULL-100; ignore-validation
868 | 5 | mngrMobCountryCode | tel* | Country Code | देश कोड | len 0-5; VALUE 91
869 | 6 | mngrMobile | tel* | Mobile No of Manager␣ | प्रबंधक का मोबाइल नंबर | len 10-10; pattern mobile
870 | 7 | mngrEmail | text | Email Id of Manager | प्रबंधक का ईमेल | len 0-100; pattern e-mail
1340 | 8 | mngrAadharNo | tel | Aadhaar Card No of Manager | प्रबंधक का आधार कार्ड नंबर | len 12-12; pattern aadhaar
# 255 | Employed Family Details | काम करने वाले परिवार का विवरण
871 | 1 | - | HEADER | Details of Employers Family Employed | काम करने वाले नियोक्ता के परिवार के सदस्य
872 | 2 | lsGumLicConfDtlsBean | ADDROW | Family Member | परिवार का सदस्य
> 873 | 3 | confName | text | Name of the Person | व्यक्ति का नाम | len 0-100
> 874 | 4 | relWithEmp | DROPDOWN | Relation with Employer | नियोक्ता से रिश्ता | DD 63
875 | 5 | totalFmEmp | text | Total Number of Employers Family members employed | काम करने वाले नियोक्ता के परिवार के कुल सदस्य | len NULL-NULL; hidden; read-only
# 259 | Manpower Details | कर्मचारियों का विवरण
876 | 1 | - | HEADER | Person working in Managerial Position | प्रबंधकीय पद पर काम करने वाले
877 | 2 | empMaleMan | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 95
878 | 3 | empFemaleMan | tel* | Female | महिला | len 0-5; pattern digits; EVENT 95
879 | 4 | empTotalMan | text | Total | कुल | len 0-5; read-only
880 | 5 | - | HEADER | Person working in Supervisory Role | सुपरवाइज़र के पद पर काम करने वाले
881 | 6 | empMaleSup | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 96
882 | 7 | empFemaleSup | tel* | Female | महिला | len 0-5; pattern digits; EVENT 96
883 | 8 | empTotalSup | text | Total | कुल | len 0-5; read-only
884 | 9 | - | HEADER | Person working in Confidential Capacity | भरोसे के पद पर कर्मचारी
889 | 10 | empMaleCon | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 97
890 | 11 | empFemaleCon | tel* | Female | महिला | len 0-5; pattern digits; EVENT 97
891 | 12 | empTotalCon | text | Total | कुल | len 0-5; read-only
892 | 13 | - | HEADER | No of Workers other than above | इनके अलावा कामगारों की संख्या
893 | 14 | empMaleOth | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 98
894 | 15 | empFemaleOth | tel* | Female | महिला | len 0-5; pattern digits; EVENT 98
895 | 16 | empTotalOth | text | Total | कुल | len 0-5; read-only
896 | 17 | - | HEADER | No of Apprentice under The Apprentices Act, 1961 (52 of 1961) | शिक्षु अधिनियम, 1961 के तहत शिक्षुओं की संख्या
897 | 18 | empMaleApp | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 99
898 | 19 | empFemaleApp | tel* | Female | महिला | len 0-5; pattern digits; EVENT 99
899 | 20 | empTotalApp | text | Total | कुल | len 0-5; read-only
900 | 21 | - | HEADER | No of Contract Labour | ठेका मज़दूरों की संख्या
901 | 22 | empMaleLab | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 100
902 | 23 | empFemaleLab | tel* | Female | महिला | len 0-5; pattern digits; EVENT 100
903 | 24 | empTotalLab | text | Total | कुल | len 0-5; read-only
904 | 25 | - | HEADER | No of Part-time workers | अंशकालिक कामगारों की संख्या
905 | 26 | empMalePtw | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 101
906 | 27 | empFemalePtw | tel* | Female | महिला | len 0-5; pattern digits; EVENT 101
907 | 28 | empTotalPtw | text | Total | कुल | len 0-5; read-only
908 | 29 | - | HEADER | Total Manpower | कुल कर्मचारी
909 | 30 | empTotalMale | tel* | Total Male | कुल पुरुष | len 0-5; read-only; EVENT 89
910 | 31 | empTotalFemale | tel* | Total Female | कुल महिला | len 0-5; read-only; EVENT 89
911 | 32 | empTotal | text | Total | कुल | len 0-5; read-only
# 256 | Other Details | अन्य विवरण
1250 | 1 | modEffectiveDate | DATETIME* | Modification Effective Date | बदलाव की प्रभावी तारीख | EVENT 66; visible licenseApplicationType~5
912 | 2 | estPropOnRent | RADIO* | Premises in which business is conducted?␣ | व्यवसाय किस परिसर में चलता है? | EVENT 102; VALUE 0; radio 0~Owned Premises;1~Rented Premises
1259 | 2 | licenseApplicationType | hidden | VALUE 1; ignore-validation
1237 | 3 | premiseOwnerName | text* | Owner of Premises␣ | परिसर का मालिक | len 0-100
1260 | 3 | paymentDate | DATETIME | = |  | hidden; ignore-validation
1238 | 4 | premiseAddr | text* | Address of Premises␣ | परिसर का पता | len 1-100; ignore-validation
1261 | 4 | createdDate | DATETIME | = |  | hidden; ignore-validation
1262 | 5 | updatedDate | DATETIME | = |  | hidden; ignore-validation
1248 | 9 | - | HEADER | Cancel Registration Detail | पंजीकरण रद्द करने का विवरण | visible licenseApplicationType~4
1249 | 10 | cancelEffectiveDate | DATETIME* | Cancellation effective date | रद्द होने की प्रभावी तारीख | EVENT 65; visible licenseApplicationType~4
1341 | 11 | forceCancelRemarks | text* | Reason for closing of Business | व्यवसाय बंद करने का कारण | visible licenseApplicationType~4
1280 | 25 | licTxnPk | hidden | ignore-validation
1253 | 26 | ulbName | text | ULB Code | नगरपालिका कोड | len 0-5; DUP ulbCode; hidden; by-ULB 1
1254 | 27 | intimationFlag | hidden | ignore-validation
1281 | 28 | licRegNo | hidden | ignore-validation
# 257 | Self-Declaration | स्व-घोषणा
1239 | 1 | declaration8 | warningheader | I/We hereby solemnly affirm and state that the business which I/We have started is not banned or prohibited in any Act, Rules, Law or Order of any Court of Law or any competent Authority and the premises where I/we are conducting the said business is free from violation of any Act, Rules, Order of any Court of Law or any Competent Authority. | मैं/हम पूरी सच्चाई से कहते हैं कि मेरा/हमारा शुरू किया गया व्यवसाय किसी अधिनियम, नियम, कानून या किसी अदालत या सक्षम प्राधिकारी के आदेश से मना नहीं है, और जिस परिसर में यह व्यवसाय चलता है वहाँ किसी अधिनियम, नियम या आदेश का उल्लंघन नहीं है। | hide licenseApplicationType~4
1240 | 1 | declaration1 | warningheader | I/We hereby declare that the information provided above is true and correct to the best of my personal knowledge, information and belief. I am fully aware about consequences of giving false information. If the information is found to be false, I shall be liable for prosecution and punishment under the Indian Penal Code (45 of 1860) and/or any other law applicable thereto. | मैं/हम घोषणा करते हैं कि ऊपर दी गई जानकारी मेरी जानकारी और विश्वास के अनुसार सही है। मुझे गलत जानकारी देने के नतीजे पता हैं। जानकारी झूठी पाए जाने पर भारतीय दंड संहिता (1860 का 45) और लागू होने वाले दूसरे कानूनों के तहत मुझ पर मुकदमा चल सकता है और सज़ा हो सकती है।
1241 | 1 | declaration2 | warningheader | I/We have obtained necessary licenses, permissions, permit for the conduct of this business and the place of business from Appropriate Authority. | मैंने/हमने इस व्यवसाय और इसकी जगह के लिए ज़रूरी लाइसेंस और अनुमतियाँ संबंधित प्राधिकारी से ले ली हैं। | hide licenseApplicationType~4
1242 | 1 | declaration3 | warningheader | I/We shall be held responsible and liable for legal action if the business is conducted without proper licenses, permission, permit from appropriate authority. | संबंधित प्राधिकारी के सही लाइसेंस और अनुमति के बिना व्यवसाय चलाने पर मैं/हम ज़िम्मेदार होंगे और हम पर कानूनी कार्रवाई हो सकेगी। | hide licenseApplicationType~4
1243 | 1 | declaration4 | warningheader | I/We submit and declare that I/We will not undertake any illegal activity or any business prohibited by law in force in India. | मैं/हम घोषणा करते हैं कि हम कोई गैरकानूनी काम या भारत में लागू कानून से मना किया गया व्यवसाय नहीं करेंगे। | hide licenseApplicationType~4
1244 | 1 | declaration5 | warningheader | I/We declare that the place of business is not located in any area wherein commencing/running of such business is prohibited by any law or order of any competent authority. | मैं/हम घोषणा करते हैं कि व्यवसाय की जगह ऐसे किसी इलाके में नहीं है जहाँ किसी कानून या सक्षम प्राधिकारी के आदेश से ऐसा व्यवसाय शुरू करना या चलाना मना है। | hide licenseApplicationType~4
1245 | 1 | declaration6 | warningheader | I/We hereby declare that the copies attested by me are true copies of original document. I am well aware of the fact that if copies are found false/forged, I shall be liable for prosecution and punishment under the Indian Penal Code (45 of 1860) and/or any other law applicable thereto. | मैं/हम घोषणा करते हैं कि मेरे द्वारा सत्यापित प्रतियाँ मूल दस्तावेज़ की सच्ची प्रतियाँ हैं। मुझे पता है कि प्रतियाँ झूठी या जाली पाए जाने पर भारतीय दंड संहिता (1860 का 45) और लागू होने वाले दूसरे कानूनों के तहत मुझ पर मुकदमा चल सकता है और सज़ा हो सकती है। | hide licenseApplicationType~4
1246 | 1 | declaration7 | warningheader | I/We undertake to abide by the provisions of Vandara Shops and Establishments (Regulation of Employment and Conditions of Service) Act (Vnd.) and the Rules and orders passed there under by any Authority. | मैं/हम वंदारा दुकान और प्रतिष्ठान (रोज़गार का नियमन और सेवा की शर्तें) अधिनियम और उसके नियमों व आदेशों का पालन करने का वचन देते हैं। | hide licenseApplicationType~4
1247 | 1 | checkBoxDoc | checkbox* | I agree that I have collected Physical copies of all supporting documents as guided by Vandara Shops and Establishments (Regulation of Employment and Conditions of Service) Act (Vnd.) and the Rules and orders passed there under by any Authority. | मैं मानता/मानती हूँ कि वंदारा दुकान और प्रतिष्ठान (रोज़गार का नियमन और सेवा की शर्तें) अधिनियम और उसके नियमों व आदेशों के अनुसार मैंने सभी सहायक दस्तावेज़ों की कागज़ी प्रतियाँ रख ली हैं। | EVENT 106
# 214 | Renew Shops And Establishment Details | Renew Shops And Establishment Details | IS_ENABLED 0
# 267 | Changes Made | किए गए बदलाव | VISIBLE_ON licenseApplicationType~5
1358 | 1 | refreshButton | button | Refresh Change List | बदलावों की सूची ताज़ा करें | EVENT 106; ignore-validation
1359 | 2 | changesMade | warningheader | Test Control | बदलावों की सूची | ignore-validation
# 215 |  |  | HIDE_ON licenseApplicationType~4
1258 | 1 | checklistId | CHECKLIST | |  | AMT 19
1251 | 4 | validFromDate | DATETIME* | Valid From | इस तारीख से मान्य | hidden; read-only; VALUE today
1252 | 5 | validToDate | DATETIME* | Valid Till | इस तारीख तक मान्य | hidden; read-only; VALUE eoyday
1263 | 6 | applicantNameOld | hidden | FORM_KEY applName; ignore-validation
1264 | 7 | applHouseNameOld | hidden | FORM_KEY applHouseName; ignore-validation
1265 | 8 | applicantAddressNew | hidden | ignore-validation
1266 | 9 | applicantAddressOld | hidden | ignore-validation
1267 | 10 | applAreaNameOld | hidden | FORM_KEY applAreaName; ignore-validation
1268 | 11 | applStateCodeOld | hidden | FORM_KEY applStateCode; ignore-validation
1269 | 12 | applDistCodeOld | hidden | FORM_KEY applDistCode; ignore-validation
1270 | 13 | applCityCodeOld | hidden | FORM_KEY applCityCode; ignore-validation
1271 | 14 | estAddressOld | hidden | ignore-validation
1272 | 15 | estAddressNew | hidden | ignore-validation
1273 | 16 | estHouseNameOld | hidden | FORM_KEY estHouseName; ignore-validation
1274 | 17 | estAreaNameOld | hidden | FORM_KEY estAreaName; ignore-validation
1275 | 18 | estCountryCodeOld | hidden | FORM_KEY estCountryCode; ignore-validation
1276 | 19 | estStateCodeOld | hidden | FORM_KEY estStateCode; ignore-validation
1277 | 20 | estDistCodeOld | hidden | FORM_KEY estDistCode; ignore-validation
1278 | 21 | estCityCodeOld | hidden | FORM_KEY estCityCode; ignore-validation
1279 | 22 | mngrCountryCode | hidden | VALUE 100000; ignore-validation
@ 33 | ulbCode
# 216 | Renew License Registration | लाइसेंस का नवीनीकरण
913 | 1 | ulbCode | municipality*
914 | 2 | licRegNo | text* | License No. | लाइसेंस नंबर
@ 34 | ulbCode
# 217 | Duplicate Copy | दूसरी प्रति
915 | 1 | ulbCode | municipality*
916 | 2 | licRegNo | text* | License No. | लाइसेंस नंबर
@ 35 | ulbCode
# 218 | Modify License Registration | लाइसेंस बदलें
917 | 1 | ulbCode | municipality*
918 | 2 | licRegNo | text* | License No. | लाइसेंस नंबर
@ 36 | ulbCode
# 219 | Cancel License Registration | लाइसेंस रद्द करें
919 | 1 | ulbCode | municipality*
920 | 2 | licRegNo | text* | License No. | लाइसेंस नंबर
@ 73 | ulbCode
# 245 | Establishment Details | प्रतिष्ठान का विवरण
1158 | 1 | ulbCode | DROPDOWN* | ULB Name | नगरपालिका का नाम | DUP ulbCode; DD 1; by-ULB 1
1159 | 2 | existingRegNo | like 801
1160 | 3 | estName | like 802
1161 | 4 | estTeneNo | like 803
1585 | 5 | pecNo | like 1583
1586 | 6 | prcNo | like 1584
# 246 | Postal Address of Establishment | प्रतिष्ठान का डाक पता
1162 | 1 | estHouseName | like 804
1163 | 2 | estStreetName | street-name | len 0-100
1164 | 3 | estLandmarkName | landmark-name | len 0-100
1165 | 4 | estAreaName | area-name* | len 0-100
1166 | 5 | estCountryCode | like 808
1167 | 6 | estStateCode | like 809
1168 | 7 | estDistCode | like 810
1169 | 8 | estCityCode | like 811
1170 | 9 | estPincode | like 812
# 247 | Registered Address of Establishment | प्रतिष्ठान का दर्ज पता
1171 | 1 | saveSameAsPerAdd | like 813
1172 | 2 | regHouseName | like 814
1173 | 3 | regStreetName | street | len 0-100
1174 | 4 | regLandmarkName | landmark | len 0-100
1175 | 5 | regAreaName | area* | len 0-100
1176 | 6 | regCountryCode | like 818
1177 | 7 | regStateCode | like 819
1178 | 8 | regDistCode | like 820
1179 | 9 | regCityCode | like 821
1180 | 10 | regPincode | like 822
# 248 | Establishment Details | प्रतिष्ठान का विवरण
1181 | 1 | commDate | like 823
1182 | 2 | regDate | like 824
1183 | 3 | lsGumLicBusNatDtlsBean | ADDROW* | Nature Of Business | व्यवसाय का प्रकार
> 1352 | 3 | busNatCode | DROPDOWN* | Business Name | व्यवसाय का नाम | DD 16
> 1353 | 5 | busNatDesc | like 1355
1184 | 4 | estCategory | DROPDOWN* | Category of Establishment | प्रतिष्ठान की श्रेणी | DD 62
1185 | 5 | estFallsUnder | like 827
1186 | 6 | orgType | DROPDOWN* | Type of Organization | संगठन का प्रकार | DD 61
# 249 | Details of Members | सदस्यों का विवरण | HIDE_ON orgType~1100115
1187 | 1 | lsPartnershipDtlsBean | ADDROW | Member Details | सदस्य का विवरण
> 1188 | 2 | partnerName | text* | Full Name | पूरा नाम | len 0-100
> 1189 | 3 | partnerAddr | like 831
> 1190 | 4 | partnerMobCountryCode | like 832
> 1191 | 5 | partnerMobile | like 833
> 1192 | 6 | partnerEmail | text | Mail-Id | ईमेल पता | pattern e-mail
# 250 | Establishment Details | प्रतिष्ठान का विवरण
1193 | 1 | godownAvl | like 835
1194 | 2 | lsGumLicGodownDtlsBean | like 836
> 1195 | 3 | godownNameVal | DROPDOWN* | Premise Name | परिसर का नाम | DD 65
> 1196 | 4 | godownAddress | text* | Premise Address | परिसर का पता | len 0-500
1197 | 5 | checkBox | like 839
# 251 | Employer Details | नियोक्ता का विवरण
1198 | 1 | - | HEADER | Employer Details | नियोक्ता का विवरण
1342 | 2 | aadharCardAvl | like 1337
1343 | 3 | aadharCardNo | like 1338
1199 | 4 | applName | text* | First Name | पहला नाम | len 0-60
1200 | 5 | applNameMid | text | Middle Name | बीच का नाम | len 0-60
1201 | 6 | applNameLast | text* | Last Name | उपनाम | len 0-60
1202 | 7 | applDsgn | DROPDOWN* | Designation | पद | DD 64
1203 | 8 | - | like 845
1204 | 9 | applHouseName | text* | Building or Shop Number | भवन या दुकान नंबर | len 0-100
1205 | 10 | applStreetName | street | len 0-100
1206 | 11 | applLandmarkName | landmark | len 0-100
1207 | 12 | applAreaName | area* | len 0-100
1208 | 13 | applCountryCode | like 850
1209 | 14 | applStateCode | like 851
1210 | 15 | applDistCode | like 852
1211 | 16 | applCityCode | like 853
1212 | 17 | applPincode | like 854
1213 | 18 | applMobCountryCode | like 855
1214 | 19 | applMobileNo | like 856
1215 | 20 | applMailId | text* | Mail-Id | ईमेल पता | len 0-100; pattern e-mail
# 252 | Family and Manpower Details | परिवार और कर्मचारियों का विवरण
1216 | 1 | - | like 871
1217 | 2 | lsGumLicConfDtlsBean | ADDROW | Family Member | परिवार का सदस्य
> 1173001 | 3 | confName | like 873
> 1173002 | 4 | relWithEmp | like 874
1173003 | 3 | totalFmEmp | like 875
1173004 | 4 | - | HEADER | Number of Employees | कर्मचारियों की संख्या
1173005 | 5 | empMaleMan | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100001
1173006 | 6 | empFemaleMan | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100001
1173007 | 7 | empIntTotal | text | Total | कुल | len 0-5; read-only
# 253 | Self-Declaration | स्व-घोषणा
1173008 | 1 | declaration8 | like 1239 | hide licenseApplicationType~2
1173009 | 2 | declaration1 | like 1240
1173010 | 3 | declaration2 | like 1241 | hide licenseApplicationType~2
1173011 | 4 | declaration3 | like 1242 | hide licenseApplicationType~2
1173012 | 5 | declaration4 | like 1243 | hide licenseApplicationType~2
1173013 | 6 | declaration5 | like 1244 | hide licenseApplicationType~2
1173014 | 7 | declaration6 | like 1245 | hide licenseApplicationType~2
1173015 | 8 | declaration7 | like 1246 | hide licenseApplicationType~2
# 254 |  |  | HIDE_ON licenseApplicationType~2
1173016 | 1 | checklistId | like 1258
1173017 | 2 | licenseApplicationType | like 1259
1173018 | 3 | createdDate | like 1261
@ 74 | ulbCode
# 260 | Application for Annual Return | वार्षिक रिटर्न का आवेदन
1174001 | 1 | ulbCode | municipality*
1174002 | 2 | licRegNo | text* | License No. | लाइसेंस नंबर
@ 75 | ulbCode
# 261 | Establishment Details | प्रतिष्ठान का विवरण
1175001 | 1 | ulbCode | DROPDOWN | Nagarpalika Name | नगरपालिका का नाम | DUP ulbCode; DD 1; read-only
1175002 | 2 | existingRegNo | text | License No. | लाइसेंस नंबर | read-only
1175003 | 3 | estName | text | Establishment Name | प्रतिष्ठान का नाम | read-only
1175004 | 4 | orgType | DROPDOWN | Type of Organization | संगठन का प्रकार | DD 61; read-only
1175005 | 5 | estHouseName | text | Building/Shop No. | भवन/दुकान नंबर | read-only
1175006 | 6 | estAreaName | area-name | read-only
1175007 | 7 | returnYear | DATETIME-Y* | Year of Return | रिटर्न का साल
# 262 | Member Details | सदस्य का विवरण
1175008 | 1 | - | HEADER | Employer Details | नियोक्ता का विवरण
1175009 | 2 | applName | text | First Name | पहला नाम | read-only
1175010 | 3 | applNameLast | text | Last Name | उपनाम | read-only
1175011 | 4 | lsPartnershipDtlsBean | ADDROW | Member Details | सदस्य का विवरण | read-only; hide orgType~1100115
> 1175012 | 1 | partnerName | text | Full Name | पूरा नाम | read-only
> 1175013 | 2 | partnerAddr | text | Residential Address | घर का पता | read-only
> 1175014 | 3 | partnerMobCountryCode | text | Country Code | देश कोड | read-only
> 1175015 | 4 | partnerMobile | text | Mobile Number | मोबाइल नंबर | read-only
> 1175016 | 5 | partnerEmail | text | Mail-Id | ईमेल पता | read-only
# 263 | Manpower Details | कर्मचारियों का विवरण
1175017 | 1 | - | like 876
1175018 | 2 | empMaleMan | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175019 | 3 | empFemaleMan | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175020 | 4 | - | HEADER | Workers | कामगार
1175021 | 5 | empMaleWor | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175022 | 6 | empFemaleWor | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175023 | 7 | - | HEADER | Contract Labour | ठेका मज़दूर
1175024 | 8 | empMaleLab | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175025 | 9 | empFemaleLab | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175026 | 10 | - | HEADER | Casual Workers | अस्थायी कामगार
1175027 | 11 | empMaleCasual | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175028 | 12 | empFemaleCasual | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175029 | 13 | - | HEADER | Part-time Workers | अंशकालिक कामगार
1175030 | 14 | empMalePtw | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175031 | 15 | empFemalePtw | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175032 | 16 | - | HEADER | Others | अन्य
1175033 | 17 | empMaleOth | tel* | Male | पुरुष | len 0-5; pattern digits; EVENT 1100002
1175034 | 18 | empFemaleOth | tel* | Female | महिला | len 0-5; pattern digits; EVENT 1100002
1175035 | 19 | - | HEADER | Total Manpower | कुल कर्मचारी
1175036 | 20 | empMaleTotal | text | Total Male | कुल पुरुष | read-only
1175037 | 21 | empFemaleTotal | text | Total Female | कुल महिला | read-only
# 264 | Shift Details | शिफ्ट का विवरण
1175038 | 1 | noOfShifts | tel* | Number of Shifts | शिफ्ट की संख्या | len 1-1; pattern digits; VALUE 1
1175039 | 2 | workingHours | tel* | Working Hours per Shift | हर शिफ्ट में काम के घंटे | len 1-2; pattern digits
1175040 | 3 | weeklyHoliday | DROPDOWN* | Weekly Holiday | साप्ताहिक छुट्टी | DD 1100001
# 265 | Welfare Facilities Details | कल्याण सुविधाओं का विवरण
1175041 | 1 | drinkingWaterAvl | RADIO* | Drinking Water | पीने का पानी | radio 1~Yes;0~No
1175042 | 2 | toiletAvl | RADIO* | Toilets | शौचालय | radio 1~Yes;0~No
1175043 | 3 | firstAidAvl | RADIO* | First Aid Box | प्राथमिक उपचार पेटी | radio 1~Yes;0~No
1175044 | 4 | canteenAvl | RADIO* | Canteen | कैंटीन | radio 1~Yes;0~No
1175045 | 5 | crecheAvl | RADIO* | Creche | शिशुगृह | radio 1~Yes;0~No
1175046 | 6 | - | HEADER | Offences and Accidents | अपराध और दुर्घटनाएँ
1175047 | 7 | isOffenceMade | RADIO* | Was any offence recorded in the year? | क्या साल में कोई अपराध दर्ज हुआ? | radio 1~Yes;0~No; VALUE 0; EVENT 1100003
1175048 | 8 | applDate | DATETIME | Application Date | आवेदन की तारीख | ignore-validation
1175049 | 9 | disposalDate | DATETIME | Disposal Date | निपटारे की तारीख | ignore-validation
1175050 | 10 | disposalFees | tel | Disposal Fees | निपटारे का शुल्क | len 0-10; pattern digits; ignore-validation
1175051 | 11 | noOfAccidentInEst | tel | Number of Accidents | दुर्घटनाओं की संख्या | len 0-5; pattern digits; ignore-validation
1175052 | 12 | noOfWorkersInj | tel | Number of Workers Injured | घायल कामगारों की संख्या | len 0-5; pattern digits; ignore-validation
1175053 | 13 | amtOfCompPaid | tel | Compensation Paid | दिया गया मुआवज़ा | len 0-10; pattern digits; ignore-validation
@ 76 | ulbCode
# 266 | Cancel License Details | लाइसेंस रद्द करने का विवरण
1176001 | 1 | ulbCode | municipality*
1176002 | 2 | licRegNo | text* | Intimation No. | सूचना नंबर
`,
  dropDowns: `
16 | - | service getNatureOfBusinessMobApp; key natOfBusMap
61 | LS_CMN_DESC_MST | parent 1100110
62 | LS_GUM_EST_CAT_MST | whole
63 | LS_CMN_DESC_MST | parent 1100140
64 | LS_EMP_DESIGNATION_MST | parent 1100010
65 | LS_CMN_DESC_MST | parent 1100130
1100001 | LS_CMN_DESC_MST | parent 1100018
`,
  events: `
58 | - | getnatureofBusList
65 | ionchange | onChangeCancelEffectiveDate
66 | ionchange | onChangeModificationEffectiveDate
67 | ionchange | onChangeCommDate
89 | - | -
90 | ionblur | getShopTenementDetails
91 | - | -
92 | - | setAuthorizedPersonAsEmployer
93 | - | setManagerAsEmployer
94 | - | setManagerAsAuthorizedPerson
95 | ionblur | calculateManagerialTotal
96 | ionblur | calculateSupervisoryTotal
97 | ionblur | calculateConfidentialTotal
98 | ionblur | calculateWorkersTotal
99 | ionblur | calculateApprenticeTotal
100 | ionblur | calculateLabourTotal
101 | ionblur | calculateParttimeTotal
102 | click | setOwnerDetails
103 | - | setLicenseFee
106 | - | checkChangedFields
1100001 | ionblur | calcTotalEmp
1100002 | ionblur | settingAnnualReturnForm
1100003 | click | setAccidentDetails
`,
  addRows: `
825 | 1354, 1355
829 | 830 validateMemberDetails, 831, 832, 833, 834
836 | 837 validateGodownDetail, 838
872 | 873, 874
1183 | 1352, 1353
1187 | 1188 validateMemberDetails, 1189, 1190, 1191, 1192
1194 | 1195 validateGodownDetail, 1196
1217 | 1173001, 1173002
1175011 | 1175012, 1175013, 1175014, 1175015, 1175016
`,
  checklists: `
19 | NewShopsandEstablishmnetRegistration1
`,
  copies: `
7 | estHouseName;estStreetName;estLandmarkName;estAreaName;estDistCode;estCityCode;estPincode | regHouseName;regStreetName;regLandmarkName;regAreaName;regDistCode;regCityCode;regPincode
`,
  found: '32 35 36 73 74 76',
  foundAs: {
    35: ['Modify Shop License Registration', 'दुकान लाइसेंस बदलें'],
    36: ['Cancel Shop License Registration', 'दुकान लाइसेंस रद्द करें'],
  },
  documents: `
@ NewShopsandEstablishmnetRegistration1
1100006 | Proof of identity | पहचान का प्रमाण
1100053 | Photograph of the applicant | आवेदक का फ़ोटो
1100007 | Photograph of the establishment | प्रतिष्ठान का फ़ोटो
1100009 | Proof of the establishment's address | प्रतिष्ठान के पते का प्रमाण
1100013 | Sale bill of the premises (owned) | परिसर का बिक्रीनामा (अपना परिसर)
1100028 | Lease agreement | किरायानामा
1100029 | Sale bill of the premises (rented) | परिसर का बिक्रीनामा (किराए का परिसर)
1100030 | No-objection certificate of the owner | मालिक का अनापत्ति प्रमाण पत्र
1100050 | No-objection certificate of the housing society | हाउसिंग सोसायटी का अनापत्ति प्रमाण पत्र
1100042 | Registration of the partnership | साझेदारी का पंजीकरण
1100051 | Registration with an authority | प्राधिकरण में पंजीकरण
1100041 | Earlier certificate | पुराना प्रमाण पत्र
1100052 | Other document | अन्य दस्तावेज़
@ ModifyShopsandEstablishmnetRegistration
1100007 | Photograph of the establishment | प्रतिष्ठान का फ़ोटो
1100041 | Earlier certificate | पुराना प्रमाण पत्र
1100006 | Proof of identity | पहचान का प्रमाण
1100008 | Copy of the license | लाइसेंस की प्रति
1100009 | Proof of the establishment's address | प्रतिष्ठान के पते का प्रमाण
1100013 | Sale bill of the premises (owned) | परिसर का बिक्रीनामा (अपना परिसर)
1100028 | Lease agreement | किरायानामा
1100029 | Sale bill of the premises (rented) | परिसर का बिक्रीनामा (किराए का परिसर)
1100052 | Other document | अन्य दस्तावेज़
@ RenewShopsandEstablishmnetRegistration
1100008 | Copy of the license | लाइसेंस की प्रति
1100038 | Earlier shop registration | दुकान का पुराना पंजीकरण
1100052 | Other document | अन्य दस्तावेज़
@ DuplicateShopsandEstablishmnetRegistration
1100040 | Copy of the police report (FIR) | पुलिस रिपोर्ट (एफआईआर) की प्रति
1100039 | Affidavit | शपथपत्र
1100052 | Other document | अन्य दस्तावेज़
`,
  lookUps: `
@ LS_GUM_EST_CAT_MST
1 | Shops | दुकानें
2 | Establishments | प्रतिष्ठान
3 | Residential hotels | ठहरने के होटल
4 | Restaurants and eating houses | रेस्तराँ और भोजनालय
5 | Theatres and places of amusement | सिनेमाघर और मनोरंजन की जगहें
@ LS_CMN_DESC_MST | 1100110
1100115 | Proprietorship | एकल स्वामित्व
1100116 | Partnership | साझेदारी
1100117 | LLP | सीमित देयता भागीदारी
1100118 | Company | कंपनी
1100119 | Co-operative society | सहकारी समिति
1100120 | Trust | ट्रस्ट
1100121 | Hindu undivided family | हिंदू अविभाजित परिवार
1100122 | Other organization | अन्य संगठन
@ LS_CMN_DESC_MST | 1100130
1100131 | Office | कार्यालय
1100132 | Store room | स्टोर रूम
1100133 | Godown | गोदाम
1100134 | Warehouse | वेयरहाउस
1100135 | Work place | कार्यस्थल
1100136 | Other premises | अन्य परिसर
@ LS_CMN_DESC_MST | 1100140
1100141 | Husband or wife | पति या पत्नी
1100142 | Father | पिता
1100143 | Mother | माता
1100144 | Son | बेटा
1100145 | Daughter | बेटी
1100146 | Brother | भाई
1100147 | Sister | बहन
1100148 | Other | अन्य
@ LS_EMP_DESIGNATION_MST | 1100010
1100011 | Proprietor | मालिक
1100012 | Partner | साझेदार
1100013 | Director | निदेशक
1100014 | Manager | प्रबंधक
1100015 | Trustee | ट्रस्टी
1100016 | Chairman or secretary | अध्यक्ष या सचिव
1100017 | Other position | अन्य पद
@ LS_CMN_DESC_MST | 1100000
1100001 | Proprietorship | एकल स्वामित्व
1100006 | Partnership | साझेदारी
1100005 | LLP | सीमित देयता भागीदारी
1100002 | Company | कंपनी
1100003 | Co-operative society | सहकारी समिति
1100004 | Trust | ट्रस्ट
1100151 | Hindu undivided family | हिंदू अविभाजित परिवार
1100152 | Other organization | अन्य संगठन
@ LS_CMN_DESC_MST | 1100018
1100058 | Monday | सोमवार
1100059 | Tuesday | मंगलवार
1100060 | Wednesday | बुधवार
1100061 | Thursday | गुरुवार
1100062 | Friday | शुक्रवार
1100063 | Saturday | शनिवार
1100064 | Sunday | रविवार
@ LS_CMN_DESC_MST | 1100026
1100027 | Male | पुरुष
1100028 | Female | महिला
1100029 | Other | अन्य
`,
};
