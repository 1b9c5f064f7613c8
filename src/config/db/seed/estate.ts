import { Department } from './department';

/** Rent of municipal estate and instalments of hoardings. */
export const ESTATE: Department = {
  tile: '9 | Estate Management | संपदा प्रबंधन | 9',
  applications: `
46 | Installment Payment | किस्त का भुगतान | module 9; inactive; save getInstallmentPaymentDtls; ulb ulbCode; reply instalmentdetailsBean; next 47; service-type 0
47 | Installment Payment | किस्त का भुगतान | inactive; check proceedToPayInstallment; service-type 0
48 | Payment of Estate Rent | संपदा किराए का भुगतान | module 9; order 2; page RentEstateSearchPage; save getRentPaymentDtls; ulb ulbCode; reply rentPaymentDetailsBean; next 49
49 | Payment of Estate Rent | संपदा किराए का भुगतान | page RentEstateDetailPage; check proceedToPayRent; service-type 0
`,
  controls: `
@ 46 | ulbCode
# 158 | Payment of Installment | किस्त का भुगतान
336 | 1 | ulbCode | municipality*
337 | 2 | contractNumber | text* | Contract Number/Module Key | अनुबंध नंबर | len 0-20
@ 47 | null
# 159 | Installment Details | किस्त का विवरण
338 | 1 | firmName | text* | Firm Name | फ़र्म का नाम | len NULL-NULL; read-only
341 | 1 | buildingAptNo | text* | Building/Apartment Number | भवन/अपार्टमेंट नंबर | read-only
339 | 2 | contractStartDate | DATETIME* | Contract Start date | अनुबंध की शुरू तारीख | read-only
342 | 2 | streetName | street-name* | read-only
340 | 3 | contractEndDate | DATETIME* | Contract End date | अनुबंध की अंतिम तारीख | len 0-20; read-only
343 | 3 | landmarkName | landmark-name* | read-only
344 | 4 | areaName | area-name* | read-only
345 | 5 | state | state* | read-only; child district; VALUE 11
346 | 6 | district | district* | read-only; child city; parent state
347 | 7 | city | city* | read-only; parent district
348 | 8 | pincode | pincode* | read-only
# 160 | Authorized Person Details | अधिकृत व्यक्ति का विवरण
349 | 1 | autherisedName | text* | Authorized Person Name | अधिकृत व्यक्ति का नाम | pattern name; read-only
350 | 3 | mobileNo | tel* | Mobile No | मोबाइल नंबर | len 10-10; pattern mobile
351 | 4 | emailId | text* | Email Id | ईमेल पता | pattern e-mail
# 161 | Installment Details | किस्त का विवरण
352 | 1 | - | searchlist* | |  | read-only; EVENT 22; SEARCH 4
# 162 | Estimated Amount To Pay | भुगतान की अनुमानित राशि
353 | 1 | dueRent | text* | Installment Amount | किस्त की राशि | read-only
354 | 1 | ulbDiscount | text* | Nagarpalika Discount | नगरपालिका की छूट | read-only
360 | 1 | totalAmountPayable | text* | Total  Amount Payable | भुगतान की कुल राशि | read-only
355 | 2 | cgstTotal | text* | CGST | CGST | read-only
356 | 3 | sgstTotal | text* | SGST | SGST | read-only
357 | 4 | taxCalc | text* | Total Taxes | कुल कर | read-only
358 | 5 | penaltyCalc | text* | Penalty | जुर्माना | len NULL-NULL; read-only
359 | 6 | currentDate | DATETIME* | Installment Payment Date | किस्त भुगतान की तारीख | read-only; VALUE today
# 163 | Amount To Pay | भुगतान की राशि
361 | 1 | amtTopay | text* | Amount To Pay | भुगतान की राशि | read-only
@ 48 | ulbCode
# 165 | Payment of Estate Rent | संपदा किराए का भुगतान
362 | 1 | ulbCode | municipality*
363 | 2 | rentLeaveLicenseNo | text* | Module Key/Rent Agreement Number | किराया समझौता नंबर | len 0-20
@ 49 | null
# 166 | Estate Details | संपदा का विवरण
364 | 1 | agremntStartDate | DATETIME* | Agreement Start date | समझौते की शुरू तारीख | read-only
365 | 2 | agremntEndDate | DATETIME* | Agreement End date | समझौते की अंतिम तारीख | read-only
366 | 3 | tenementNo | text* | Tenement Number | टेनमेंट नंबर | len 0-20; read-only
# 167 | Estate Address | संपदा का पता
367 | 1 | buildingAptNo | like 341
368 | 2 | streetName | street-name* | read-only
369 | 3 | landmarkName | landmark-name* | read-only
370 | 4 | areaName | area-name* | read-only
371 | 5 | state | like 345
372 | 6 | district | like 346
373 | 7 | city | like 347
374 | 8 | pincode | like 348
# 168 | Tenant Details | किराएदार का विवरण
375 | 1 | firmName | text* | Firm Name | फ़र्म का नाम | pattern name; read-only
376 | 2 | tenantName | text* | Tenant Name | किराएदार का नाम | pattern name; read-only
377 | 3 | mobileNo | like 350
378 | 4 | emailid | text | Email Id | ईमेल पता | pattern e-mail
# 169 | Rent Details | किराए का विवरण
379 | 1 | - | searchlist* | |  | read-only; EVENT 21; SEARCH 3
# 170 | Estimated Amount To Pay | भुगतान की अनुमानित राशि
380 | 1 | dueRent | text* | Basic Due Rent | मूल बकाया किराया | read-only
381 | 2 | cgstTotal | text* | CGST | CGST | read-only
382 | 3 | sgstTotal | text* | SGST | SGST | read-only
383 | 4 | penaltyCalc | text* | Penalty | जुर्माना | read-only
384 | 5 | rentPaymentDate | DATETIME* | Rent Payment Date | किराया भुगतान की तारीख | read-only; VALUE today
385 | 6 | totalAmountPayable | like 360
# 171 | Amount To Pay | भुगतान की राशि
386 | 1 | amtTopay | text* | Amount To Pay | भुगतान की राशि | read-only
`,
  events: `
21 | - | calculateAmtToPay
22 | - | calculateAmtToPayInstallment
`,
  searches: `
3 | selection; list estRentDemandDtlsBean; keys finYear;monthName;year;renAmt;penalty;totalAmtToPay;dueDate;hidden; labels Financial Year;Month;Year;Rent;Penalty;Total Amount To Pay;Due Date;hidden;selectionList
2600003 | selection; list estRentDemandDtlsBean; keys finYear;monthName;year;renAmt;penalty;totalAmtToPay;dueDate;hidden; labels वित्तीय वर्ष;महीना;साल;किराया;जुर्माना;भुगतान की कुल राशि;अंतिम तारीख;hidden;selectionList
4 | selection; list estInstalmentDemandDtlsBean; keys instalmntNumber;instalmnttotalAmount;penalty;dueDate;hidden; labels Installment Number;Installment Amount;Penalty;Due Date;hidden;selectionList
2600004 | selection; list estInstalmentDemandDtlsBean; keys instalmntNumber;instalmnttotalAmount;penalty;dueDate;hidden; labels किस्त नंबर;किस्त की राशि;जुर्माना;अंतिम तारीख;hidden;selectionList
`,
  regionalSearch: { 3: 2600003, 4: 2600004 },
  found: '48',
};
