import { Department } from './department';

/** Professional tax: enrolment, employer registration and their amendments. */
export const PROFESSIONAL_TAX: Department = {
  tile: '5 | Professional Tax | व्यवसाय कर | 1',
  applications: `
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
`,
  controls: `
@ 15 | ulbCode
# 113 | Employer Details | नियोक्ता का विवरण
1150 | 0 | isPartnershipFirm | RADIO* | Is Partnership Firm? | क्या यह साझेदारी फ़र्म है? | VALUE 1; radio 1~Yes;2~No
18 | 1 | ulbCode | municipality*
19 | 2 | regFor | RADIO | Registration For | किसके लिए पंजीकरण | VALUE 2; radio 2~Individual;3~Company
20 | 3 | birthDate | DATETIME* | Date of Birth | जन्म तारीख | EVENT 10; visible regFor~2
21 | 4 | tenementNumber | text | Establishment Tenement Number | प्रतिष्ठान का टेनमेंट नंबर
22 | 5 | seLicenseNo | text | Shops And Establishment Registration Number | दुकान का लाइसेंस नंबर | EVENT 14
23 | 5 | registrationDate | DATETIME* | Registration Date | पंजीकरण की तारीख | read-only; VALUE today
24 | 7 | applFirstName | owner-name*
25 | 8 | commDate | DATETIME* | Commencement Date | शुरू होने की तारीख | EVENT 11
26 | 9 | estblismntName | text* | Establishment Name | प्रतिष्ठान का नाम
# 114 | Firm Address | फ़र्म का पता
27 | 1 | houseName | text* | Building or Shop Number | भवन या दुकान नंबर
28 | 2 | streetName | street
29 | 3 | landMarkName | landmark
30 | 4 | areaName | area*
31 | 5 | estcountry | country* | read-only; child eststate; VALUE ULB
32 | 6 | eststate | state* | read-only; child estcmnAddressDistrict; parent estcountry; VALUE ULB
33 | 7 | estcmnAddressDistrict | district* | read-only; child estcmnAddressCity; parent eststate; VALUE ULB
34 | 8 | estcmnAddressCity | city* | read-only; parent estcmnAddressDistrict; VALUE ULB
35 | 9 | pinCode | pincode*
36 | 10 | ownerLandlineNumber | tel | Phone Number | फ़ोन नंबर | len 10-10; pattern digits
37 | 11 | ownerMobileNumber | mobile*
38 | 12 | ownerFaxNumber | tel | Fax | फ़ैक्स | len 10-10; pattern digits
39 | 13 | ownerEmailId | text | Email | ईमेल | pattern e-mail
# 115 | Registered Address | दर्ज पता
40 | 1 | saveSameAsPerAdd | checkbox | Same as Above | ऊपर जैसा ही | hidden; SAA 1; checked 0
41 | 2 | resHouseName | text* | Building or Shop Number | भवन या दुकान नंबर
42 | 3 | resStreetName | street
43 | 4 | resLandMarkName | landmark
44 | 5 | resAreaName | area*
45 | 6 | rescountry | country* | child resstate;rescmnAddressDistrict;rescmnAddressCity; VALUE ULB
46 | 7 | resstate | state* | child rescmnAddressDistrict; parent rescountry; VALUE ULB; visible rescountry~100000
1141 | 7 | resstate | INPUT | State | राज्य | len NULL-NULL; hide rescountry~100000; ULB null
47 | 8 | rescmnAddressDistrict | district* | child rescmnAddressCity; parent resstate; VALUE ULB; visible resstate~11
1142 | 8 | rescmnAddressDistrict | INPUT | District | ज़िला | len NULL-NULL; hide resstate~11; ULB null
48 | 9 | rescmnAddressCity | city* | parent rescmnAddressDistrict; VALUE ULB; visible resstate~11
1143 | 9 | rescmnAddressCity | INPUT | City | शहर | len NULL-NULL; hide resstate~11; ULB null
49 | 10 | respinCode | pincode* | visible resstate~11
1144 | 10 | cityInput | pincode | hide resstate~11
# 116 | Professional Category | पेशेवर श्रेणी
50 | 1 | professionSubCatCode | DROPDOWN* | Sub Category | उप श्रेणी | DD 10; EVENT 13
51 | 2 | professionCodeName | text* | Professional Category | पेशेवर श्रेणी | read-only
52 | 3 | totalAmount | tel | Total Amount | कुल राशि | read-only
53 | 4 | empStatusCode | DROPDOWN* | Owner Type | मालिक का प्रकार | DD 11
55 | 5 | professionCode | hidden* | VALUE 2900035; inactive
54 | 9 | otherEmpStatusDesc | text* | Owner Type Description | मालिक के प्रकार का विवरण | hidden; ULB null
# 117 | Bank Details | बैंक का विवरण
56 | 1 | pfsnlTaxECBankDtlsBean | ADDROW | Bank Details | बैंक का विवरण
> 57 | 1 | mircCode | tel | MICR Code | एमआईसीआर कोड | len 9-9; pattern micr; EVENT 4
> 58 | 2 | ifscCode | ifsc
> 59 | 3 | bankCodeName | bank
> 60 | 4 | branchCodeName | branch
> 63 | 5 | accountNo | tel | Account Number | खाता नंबर | len 0-16; pattern digits
> 61 | 7 | bankCode | tel | = |  | len 12-16; hidden; read-only
> 62 | 8 | branchCode | tel | = |  | len 12-16; hidden; read-only
# 118 | Registration Act Details | पंजीकरण कानून का विवरण
64 | 1 | pfsnlTaxApplRegActTxnDtlsBean | ADDROW | Registration Details | पंजीकरण का विवरण
> 65 | 1 | actCode | DROPDOWN | Registration Act | पंजीकरण कानून | DD 12
> 66 | 2 | registrationNo | text | Registration No | पंजीकरण नंबर | EVENT 20
> 67 | 3 | actRegDate | DATETIME | Registration Date | पंजीकरण की तारीख | EVENT 23
# 119
68 | 1 | areOtherTenemnetDtls | checkbox | Do you want to register other business within same category for same Professional Tax Number | क्या आप इसी श्रेणी के दूसरे व्यवसाय भी इसी व्यवसाय कर नंबर में दर्ज करना चाहते हैं | checked 1
69 | 2 | PfsnlTaxECTenementDtlsBean | ADDROW | Tenement Details | टेनमेंट का विवरण | visible areOtherTenemnetDtls~1
> 70 | 1 | ecTenementNumber | text | Establishment Tenement Number | प्रतिष्ठान का टेनमेंट नंबर
> 71 | 2 | ecSELicenseNo | text | Shop And Establishment Registration Number | दुकान का लाइसेंस नंबर
# 120
72 | 11 | checklistId | CHECKLIST | |  | AMT 3
@ 16 | ulbCode
# 121 | Employer Details | नियोक्ता का विवरण
1151 | 0 | isPartnershipFirm | like 1150
73 | 1 | ulbCode | municipality*
74 | 2 | pecNo | text | PEC Number | पीईसी नंबर | EVENT 5; BEAN pfsnlTaxNo
75 | 3 | rcRegDate | DATETIME* | Registration Date | पंजीकरण की तारीख | read-only; VALUE today
76 | 4 | tenementNo | text | Establishment Tenement Number | प्रतिष्ठान का टेनमेंट नंबर | EVENT 15; BEAN tenementNumber
77 | 5 | seLicenseNo | like 22
78 | 6 | ownerFirstName | owner-name*
79 | 6 | ownerMiddleName | hidden
80 | 6 | ownerLastName | hidden
81 | 7 | estName | text* | Establishment Name | प्रतिष्ठान का नाम | BEAN estblismntName
82 | 8 | ownerType | DROPDOWN* | Owner Type | मालिक का प्रकार | DD 19; BEAN empStatusCode
83 | 9 | ownerTypeDesc | text* | Owner Type Description | मालिक के प्रकार का विवरण | hidden; BEAN otherEmpStatusDesc
84 | 10 | empClassCode | DROPDOWN* | Class of Employee | कर्मचारी का वर्ग | DD 13
85 | 11 | otherEmpClassDesc | text* | Employee Class Description | कर्मचारी के वर्ग का विवरण | hidden
86 | 12 | commDate | DATETIME* | Commencement Date | शुरू होने की तारीख | EVENT 18
87 | 13 | rcDate | DATETIME* | RC Date | आरसी की तारीख | EVENT 19
# 122 | Firm Address | फ़र्म का पता
88 | 1 | houseName | text* | Building or Shop Number | भवन या दुकान नंबर | ignore-validation
89 | 2 | streetName | street
90 | 3 | areaName | area*
91 | 4 | estcountry | like 31
92 | 5 | eststate | like 32
93 | 6 | estcmnAddressDistrict | like 33
94 | 7 | estcmnAddressCity | like 34
95 | 8 | pinCode | like 35
96 | 9 | ownerLandlineNumber | tel | Phone Number | फ़ोन नंबर | len 10-10; pattern digits
97 | 10 | ownerMobileNumber | mobile* | DUP mobileNo
98 | 11 | ownerFaxNumber | tel | Fax | फ़ैक्स | len 10-10; pattern digits
99 | 12 | ownerEmailId | text | Email | ईमेल | pattern e-mail; DUP emailId
# 123 | Registered Address | दर्ज पता
100 | 2 | resHouseName | text* | Building or Shop Number | भवन या दुकान नंबर
101 | 3 | resStreetName | street
102 | 4 | resLandMarkName | landmark
103 | 5 | resAreaName | area*
104 | 6 | rescountry | country | child resstate; VALUE ULB
105 | 7 | resstate | state | child rescmnAddressDistrict; parent rescountry; VALUE ULB; visible rescountry~100000
1083 | 7 | resstate | INPUT | State | राज्य | len NULL-NULL; hide rescountry~100000
106 | 8 | rescmnAddressDistrict | district | child rescmnAddressCity; parent resstate; VALUE ULB; visible rescountry~100000
1084 | 8 | rescmnAddressDistrict | INPUT | District | ज़िला | len NULL-NULL; hide rescountry~100000
107 | 9 | rescmnAddressCity | city | parent rescmnAddressDistrict; VALUE ULB; visible rescountry~100000
1085 | 9 | rescmnAddressCity | INPUT | City | शहर | len NULL-NULL; hide rescountry~100000
108 | 10 | respinCode | pincode
# 124 | Bank Details | बैंक का विवरण
109 | 1 | PfsnlTaxEmployersBankDtlsBean | ADDROW | Bank Details | बैंक का विवरण
> 110 | 2 | mircCode | tel | MICR Code | एमआईसीआर कोड | len 9-9; pattern micr; EVENT 6
> 111 | 3 | ifscCode | ifsc
> 112 | 4 | bankCodeName | bank
> 113 | 5 | branchCodeName | branch
> 116 | 6 | accountNo | tel | Account Number | खाता नंबर | len 0-16; pattern digits
> 114 | 7 | bankCode | like 61
> 115 | 8 | branchCode | like 62
# 125 | Registration Act Details | पंजीकरण कानून का विवरण
117 | 1 | PfsnlTaxRegActTxnDtlsBean | ADDROW | Registration Act Details | पंजीकरण कानून का विवरण
> 118 | 2 | actCode | DROPDOWN | Registration Act | पंजीकरण कानून | DD 12
> 119 | 3 | regNo | text | Registration No. | पंजीकरण नंबर
> 120 | 4 | actRegDate | DATETIME | Registration Date | पंजीकरण की तारीख
# 126 | Employee Details | कर्मचारियों का विवरण
128 | 2 | ecPfsnlTaxId | hidden | BEAN pfsnlTaxId
121 | 3 | PfsnlTaxRcEmployeeDtlsBean | ADDROW | Employee Details | कर्मचारियों का विवरण
> 122 | 4 | salaryRangeCode | DROPDOWN* | Salary Range | वेतन सीमा | DD 14; EVENT 16
> 123 | 5 | noOfEmp | tel* | Number of Employee | कर्मचारियों की संख्या | len 1-7; pattern count; EVENT 17
> 124 | 6 | tax | tel* | Tax | कर | len 0-20; read-only
> 125 | 7 | totalAmount | tel | Total Amount | कुल राशि | len 0-20; read-only
126 | 8 | totalNoOfEmp | tel | Total Employee | कुल कर्मचारी | len 0-20; read-only
127 | 9 | totalTaxAmount | tel | Total Tax Amount | कर की कुल राशि | len 0-20; read-only
# 127
129 | 1 | checklistId | CHECKLIST | |  | AMT 4
@ 17 | ulbCode
# 128 | Applicant Name and Address Update | आवेदक का नाम और पता बदलें
130 | 1 | ulbCode | municipality*
131 | 2 | pfsnlTaxNo | text* | Professional Tax Number | व्यवसाय कर नंबर | len 0-20
@ 18 | null
# 129 | Applicant Details | आवेदक का विवरण
132 | 1 | regFor | RADIO* | Registration For | किसके लिए पंजीकरण | VALUE 2; radio 2~Individual;3~Company
133 | 2 | birthDate | DATETIME* | Date of Birth | जन्म तारीख | visible regFor~2
134 | 3 | applFirstName | owner-name*
135 | 4 | estblismntName | text* | Establishment Name | प्रतिष्ठान का नाम
136 | 5 | registrationDate | DATETIME* | Registration Date | पंजीकरण की तारीख | read-only
137 | 6 | tenementNumber | like 21
138 | 7 | commDate | DATETIME* | Commencement Date | शुरू होने की तारीख | read-only
139 | 8 | empStatusCode | DROPDOWN* | Owner Type | मालिक का प्रकार | DD 11
140 | 9 | otherEmpStatusDesc | text* | Owner Type Description | मालिक के प्रकार का विवरण | hidden
# 130 | Firm Address | फ़र्म का पता
141 | 1 | houseName | like 88
142 | 2 | streetName | street
143 | 3 | areaName | area*
144 | 4 | estcountry | country* | child eststate; BEAN countryCode; VALUE 100000
145 | 5 | eststate | state* | child estcmnAddressDistrict; parent estcountry; BEAN stateCode; VALUE 11
146 | 6 | estcmnAddressDistrict | district* | child estcmnAddressCity; parent eststate; BEAN distCode
147 | 7 | estcmnAddressCity | city* | parent estcmnAddressDistrict; BEAN cityCode
148 | 8 | pinCode | pincode* | BEAN pincode
149 | 9 | ownerLandlineNumber | tel | Phone Number | फ़ोन नंबर | len 10-10; pattern digits; BEAN phoneNo
150 | 10 | ownerMobileNumber | mobile* | BEAN mobileNo
151 | 11 | ownerFaxNumber | tel | Fax | फ़ैक्स | len 10-10; pattern digits; BEAN faxNo
152 | 12 | ownerEmailId | text | Email | ईमेल | pattern e-mail; BEAN mailId
# 131 | Tenement Details | टेनमेंट का विवरण
153 | 1 | PfsnlTaxECTenementDtlsBean | ADDROW | Tenement Details | टेनमेंट का विवरण | BEAN pfsnlTaxECTenementDtlsBean
> 154 | 2 | ecTenementNumber | like 70
> 155 | 3 | ecSELicenseNo | like 71
# 132
156 | 1 | checklistId | CHECKLIST | |  | AMT 6
157 | 2 | pfsnlTaxId | hidden
158 | 3 | professionCode | hidden
159 | 4 | fileId | hidden
160 | 5 | areOtherTenemnetDtls | hidden
161 | 6 | bankDtlsFlag | hidden
@ 19 | ulbCode
# 133 | Applicant Profession Category Update | आवेदक की व्यवसाय श्रेणी बदलें
162 | 1 | ulbCode | municipality*
163 | 2 | pfsnlTaxNo | like 131
@ 20 | null
# 134 | Applicant Details | आवेदक का विवरण
164 | 1 | applFirstName | owner-name* | read-only
165 | 2 | estblismntName | text* | Establishment Name | प्रतिष्ठान का नाम | read-only
166 | 3 | registrationDate | like 136
167 | 4 | tenementNumber | text | Establishment Tenement Number | प्रतिष्ठान का टेनमेंट नंबर | read-only
168 | 5 | commDate | like 138
# 135 | Profession Category | व्यवसाय की श्रेणी
169 | 1 | professionSubCatCodeNameOld | text | Sub Category | उप श्रेणी | read-only
170 | 2 | professionCodeNameOld | text | Old Profession Category Details | पुरानी व्यवसाय श्रेणी का विवरण | read-only
171 | 3 | totalAmountOld | text | Total Amount | कुल राशि | read-only
# 136 | Profession Category | व्यवसाय की श्रेणी
172 | 1 | professionSubCatCode | DROPDOWN* | Sub Category | उप श्रेणी | DD 10
173 | 2 | totalAmount | tel* | Total Amount | कुल राशि | pattern decimal
174 | 3 | professionCodeName | like 51
175 | 4 | finYear | DROPDOWN* | Effective Date | प्रभावी तारीख | DD 15
# 137
176 | 1 | checklistId | CHECKLIST | |  | AMT 5
177 | 2 | pfsnlTaxId | hidden
178 | 3 | professionCode | hidden
179 | 4 | fileId | hidden
180 | 5 | areOtherTenemnetDtls | like 160
181 | 6 | pfsnlTaxEcProfsnCatDtl | hidden
182 | 7 | pfsnlTaxNo | hidden
@ 21 | ulbCode
# 138 | Bank Details Update | बैंक का विवरण बदलें
183 | 1 | ulbCode | municipality*
184 | 2 | pfsnlTaxNo | like 131
185 | 3 | professionType | RADIO | Type of Profession | पेशे का प्रकार | VALUE 1; radio 1~Organization/ Firm;0~Employee
@ 22 | null
# 139 | Applicant Details | आवेदक का विवरण
186 | 1 | ownerFirstName | owner-name* | read-only
187 | 2 | estblismntName | like 165
188 | 3 | pfsnlTaxId | hidden
189 | 4 | professionType | hidden
# 140 | Bank Details | बैंक का विवरण
190 | 1 | pfsnlTaxEcRcBankDtlsBean | ADDROW | Bank Details | बैंक का विवरण
> 191 | 2 | mircCode | tel* | MICR Code | एमआईसीआर कोड | len 9-9; pattern micr; EVENT 4
> 192 | 3 | ifscCode | ifsc
> 193 | 4 | bankCodeName | bank
> 194 | 5 | branchCodeName | branch
> 195 | 6 | accountNo | tel* | Account Number | खाता नंबर | len 0-16; pattern digits
> 196 | 7 | bankCode | like 61
> 197 | 8 | branchCode | like 62
# 141
198 | 1 | checklistId | CHECKLIST | |  | AMT 7
@ 23 | ulbCode
# 142 | Registration Cancellation | पंजीकरण रद्द करना
199 | 1 | ulbCode | municipality*
200 | 2 | pfsnlTaxNo | like 131
201 | 3 | professionType | like 185
@ 24 | null
# 143 | Applicant Details | आवेदक का विवरण
202 | 1 | applFirstName | like 164
203 | 2 | estblismntName | like 165
204 | 3 | tenementNumber | like 167
# 144 | Firm Address | फ़र्म का पता
205 | 1 | houseName | text* | Building or Shop Number | भवन या दुकान नंबर | read-only
206 | 2 | streetName | street | read-only
207 | 3 | areaName | area* | read-only
208 | 4 | countryCode | country* | read-only; child stateCode; VALUE 100000
209 | 5 | stateCode | state* | read-only; child distCode; parent countryCode; VALUE 11
210 | 6 | distCode | district* | read-only; child cityCode; parent stateCode
211 | 7 | cityCode | city* | read-only; parent distCode
212 | 8 | pincode | pincode* | read-only
213 | 9 | cancelRemarks | text* | Remarks | टिप्पणी
214 | 10 | cancelEffectDate | DATETIME* | Cancellation Effective Date | रद्द होने की प्रभावी तारीख | VALUE today
215 | 11 | pfsnlTaxId | hidden
216 | 12 | arrearsAmount | hidden
217 | 13 | professionType | hidden
@ 25 | ulbCode
# 145 | Professional Tax Exemption | व्यवसाय कर में छूट
218 | 1 | ulbCode | municipality*
219 | 2 | pfsnlTaxNo | like 131
@ 26 | null
# 146 | Owner Details | मालिक का विवरण
220 | 1 | applFirstName | owner-name*
221 | 2 | estName | text* | Establishment Name | प्रतिष्ठान का नाम
222 | 3 | tenementNumber | like 21
223 | 4 | commDate | like 138
# 147 | Firm Address | फ़र्म का पता
224 | 1 | houseName | like 88
225 | 2 | streetName | street
226 | 3 | areaName | area*
227 | 4 | countryCode | country* | child stateCode; VALUE 100000
228 | 5 | stateCode | state* | child distCode; parent countryCode; VALUE 11
229 | 6 | distCode | district* | child cityCode; parent stateCode
230 | 7 | cityCode | city* | parent distCode
231 | 8 | pincode | pincode*
232 | 9 | phoneNo | tel | Phone Number | फ़ोन नंबर | len 10-10; pattern digits
233 | 10 | mobileNo | mobile*
234 | 11 | fax | tel | Fax | फ़ैक्स | len 10-10; pattern digits
235 | 12 | emailId | text | Email | ईमेल | pattern e-mail
# 148 | Open or Block | खुला या बंद
236 | 1 | birthDate | DATETIME* | Date of Birth | जन्म तारीख | read-only
237 | 2 | age | tel* | Age | उम्र | len 6-6; read-only
238 | 3 | disabilityPerc | tel | Disability Percentage | विकलांगता प्रतिशत | len 1-3; pattern percent; EVENT 76
239 | 4 | finYear | DROPDOWN* | Financial Year | वित्तीय वर्ष | DD 15
240 | 5 | cancelRemarks | text* | Remarks | टिप्पणी
# 149
241 | 1 | checklistId | CHECKLIST | |  | AMT 8
242 | 2 | pfsnlTaxId | hidden
243 | 3 | professionCode | hidden
`,
  dropDowns: `
10 | PFSNL_TAX_PROF_SUB_CAT_MST | whole; change handleGetSubCatFromProfCatCode
11 | PFSNL_TAX_CMN_DESC_MST | parent 2900009; other 2900027 otherEmpStatusDesc
12 | PFSNL_TAX_CMN_DESC_MST | parent 2900028
13 | PFSNL_TAX_CMN_DESC_MST | parent 2900000; other 2900008 otherEmpClassDesc
14 | PFSNL_TAX_SALARY_RANGE_MST | whole
15 | - | key applicantregistrationCustomBean.finYearList
19 | PFSNL_TAX_CMN_DESC_MST | parent 2900009; other 2900027 ownerTypeDesc
`,
  events: `
4 | ionblur | getBankDetails
5 | ionblur | - | service getApplicantRegDetailsForRC; key applicantRegistrationBean
6 | ionblur | getBankDetails
10 | ionchange | checkDate
11 | ionchange | compareDate
13 | - | -
14 | ionblur | getLicenseDetails
15 | ionblur | chkTenementDetails
16 | - | getTax
17 | ionblur | countTotalAmt
18 | ionchange | compareCommRegDateForRC
19 | ionchange | compareRCDate
20 | ionblur | verifyPANCard
23 | ionchange | CompareDate
76 | ionblur | validatePer
`,
  addRows: `
56 | 57 chkBankDetaiandAdd, 58, 59, 60, 63, 61, 62
64 | 65 verifyRegActDetail, 66, 67
69 | 70, 71
109 | 110 chkBankDetaiandAdd, 111, 112, 113, 116, 114, 115
117 | 118, 119, 120
121 | 122, 123 recountTotalEmpTax, 124, 125
153 | 154, 155
190 | 191 chkBankDetaiandAdd, 192, 193, 194, 195, 196, 197
`,
  checklists: `
3 | Applicant_Registration
4 | Employer_Registration
5 | ApplicantCategUpdt
6 | ApplicantNameAddrUpdt
7 | EcRcBankDtlsUpdt
8 | PfsnlTaxExemption
`,
  copies: `
1 | houseName;streetName;landMarkName;areaName;estcountry;eststate;estcmnAddressDistrict;estcmnAddressCity;pinCode | resHouseName;resStreetName;resLandMarkName;resAreaName;rescountry;resstate;rescmnAddressDistrict;rescmnAddressCity;respinCode
`,
  found: '15 16 17 19 21 23 25',
  documents: `
@ Applicant_Registration
2900201 | Identity proof | पहचान का प्रमाण | mandatory
2900202 | Proof of the establishment's address | प्रतिष्ठान के पते का प्रमाण
@ Employer_Registration
2900203 | Enrolment certificate | नामांकन प्रमाण पत्र | mandatory
2900204 | List of employees | कर्मचारियों की सूची
@ ApplicantCategUpdt
2900205 | Proof of the new profession | नए पेशे का प्रमाण
@ ApplicantNameAddrUpdt
2900206 | Proof of the new name or address | नए नाम या पते का प्रमाण
@ EcRcBankDtlsUpdt
2900207 | Cancelled cheque | रद्द किया हुआ चेक
@ PfsnlTaxExemption
2900208 | Proof of age | उम्र का प्रमाण
2900209 | Disability certificate | विकलांगता प्रमाण पत्र
`,
  lookUps: `
@ PFSNL_TAX_CMN_DESC_MST | 2900000
2900002 | State government | राज्य सरकार
2900003 | Local body | स्थानीय निकाय
2900004 | Private company | निजी कंपनी
2900005 | Central government | केंद्र सरकार
2900006 | Shop or firm | दुकान या फ़र्म
2900007 | School, college or hospital | स्कूल, कॉलेज या अस्पताल
2900008 | Other | अन्य
@ PFSNL_TAX_CMN_DESC_MST | 2900009
2900010 | Proprietor | मालिक
2900011 | Partner | साझेदार
2900012 | Director | निदेशक
2900013 | Trustee | ट्रस्टी
2900014 | Head of a Hindu undivided family | हिंदू अविभाजित परिवार के कर्ता
2900027 | Other | अन्य
@ PFSNL_TAX_CMN_DESC_MST | 2900028
2900029 | Shops and Establishments Act | दुकान एवं प्रतिष्ठान अधिनियम
2900030 | Companies Act | कंपनी अधिनियम
2900031 | Factories Act | कारखाना अधिनियम
2900033 | Goods and Services Tax Act (GST) | वस्तु एवं सेवा कर अधिनियम (जीएसटी)
2900034 | Other Act | अन्य अधिनियम
2900032 | Income Tax Act (PAN) | आयकर अधिनियम (पैन)
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900035
2901001 | Lawyer | वकील
2901005 | Notary | नोटरी
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900036
2901002 | Doctor | चिकित्सक
2901006 | Dentist | दंत चिकित्सक
2901007 | Ayurvedic or homoeopathic practitioner | आयुर्वेदिक या होम्योपैथिक चिकित्सक
2901008 | Veterinary surgeon | पशु चिकित्सक
2901009 | Diagnostic centre or laboratory | जाँच केंद्र या लैब
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900037
2901010 | Chartered accountant | चार्टर्ड अकाउंटेंट
2901011 | Tax consultant | कर सलाहकार
2901012 | Architect | आर्किटेक्ट
2901013 | Engineer | इंजीनियर
2901014 | Management or IT consultant | प्रबंधन या आईटी सलाहकार
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900038
2901015 | Insurance agent | बीमा एजेंट
2901016 | Property agent | प्रॉपर्टी एजेंट
2901017 | Stock broker | शेयर ब्रोकर
2901018 | Commission agent | कमीशन एजेंट
2901019 | Travel agent | ट्रैवल एजेंट
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900039
2901003 | Contractor | ठेकेदार
2901020 | Builder or developer | बिल्डर या डेवलपर
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900040
2901004 | Shopkeeper | दुकानदार
2901021 | Wholesaler | थोक विक्रेता
2901022 | Petrol pump owner | पेट्रोल पंप मालिक
2901023 | Factory or workshop owner | कारखाना या वर्कशॉप मालिक
@ PFSNL_TAX_PROF_SUB_CAT_MST | 2900041
2901024 | Hotel or restaurant owner | होटल या रेस्तराँ मालिक
2901025 | Beauty parlour or salon owner | ब्यूटी पार्लर या सैलून मालिक
2901026 | Coaching class or private teacher | कोचिंग या निजी शिक्षक
2901027 | Photographer or artist | फ़ोटोग्राफ़र या कलाकार
2901028 | Taxi, bus or truck owner | टैक्सी, बस या ट्रक मालिक
2901029 | Moneylender | साहूकार
2901030 | Company director or partner | कंपनी निदेशक या साझेदार
2901031 | Other profession | अन्य पेशा
@ PFSNL_TAX_SALARY_RANGE_MST
2901101 | 1. Less than Rs 3000 | 1. 3000 रुपये से कम
2901102 | 2. Rs 3000 to 6000 | 2. 3000 से 6000 रुपये
2901103 | 3. Rs 6000 to 9000 | 3. 6000 से 9000 रुपये
2901104 | 4. Rs 9000 to 12000 | 4. 9000 से 12000 रुपये
2901105 | 5. More than Rs 12000 | 5. 12000 रुपये से अधिक
`,
};
