import { Department } from './department';

/** Water and drainage connections, and plumber licences. */
export const WATER: Department = {
  tile: '7 | Water and Drainage | पानी और ड्रेनेज | 8',
  applications: `
40 | Plumber License | प्लंबर लाइसेंस | module 7; inactive; ulb ulbCode
41 | Water Connection | पानी कनेक्शन | module 7; order 2; ulb ulbCode
42 | Drainage Connection | ड्रेनेज कनेक्शन | module 7; order 3; ulb ulbCode
50 | Plumber License Registration | प्लंबर लाइसेंस पंजीकरण | under 40; save handleSavePlumberLicenseRequest; bean plumberLicenseBean; ulb ulbCode; reply plumberLicenseBean.applicationNumber; check validatePlumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode;isRenewSearch;isCancelSearch
51 | Renew Plumber License | प्लंबर लाइसेंस का नवीनीकरण | under 40; order 2; ulb ulbCode; next 50; check onSearch
52 | Water Connection Registration | नया पानी कनेक्शन | under 41; save handleSaveWaterConnectionPortalApp; bean waterConnectionBean; ulb ulbCode; reply waterConnectionBean.applicationNumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode
53 | Reopen Water Connection | पानी कनेक्शन फिर खोलें | under 41; order 2; inactive; ulb ulbCode; next 52; check onSearch
54 | Retapping Water Connection | पानी कनेक्शन दोबारा जोड़ना | under 41; order 3; inactive; ulb ulbCode; next 52; check onSearch
55 | Change Of Use Water Connection | पानी कनेक्शन का उपयोग बदलें | under 41; order 4; inactive; ulb ulbCode; next 52; check onSearch
56 | Close Water Connection | पानी कनेक्शन बंद करें | under 41; order 5; ulb ulbCode; next 52; check onSearch
57 | Drainage Connection Registration | नया ड्रेनेज कनेक्शन | under 42; save handleSaveWaterConnectionPortalApp; bean waterConnectionBean; ulb ulbCode; reply waterConnectionBean.applicationNumber; outside applicationId;applicationType;processNameForm;loggedInLocationCode
58 | Change Of Use Drainage Connection | ड्रेनेज कनेक्शन का उपयोग बदलें | under 42; order 2; inactive; ulb ulbCode; next 57; check onSearch
59 | Close Drainage Connection | ड्रेनेज कनेक्शन बंद करें | under 42; order 3; ulb ulbCode; next 57; check onSearch
`,
  controls: `
@ 50 | ulbCode
# 183 | Personal Details | व्यक्तिगत विवरण
559 | 1 | ulbCode | municipality* | child zone
560 | 2 | licenseType | DROPDOWN* | License Type | लाइसेंस का प्रकार | DD 28
561 | 3 | dateOfBirth | DATETIME* | Date of Birth | जन्म तारीख | EVENT 40
562 | 4 | firstName | first-name*
563 | 5 | middleName | middle-name
564 | 6 | lastName | last-name*
565 | 7 | mobNo | mobile* | DUP mobileNo
566 | 8 | emailId | text | Email | ईमेल | pattern e-mail; DUP emailId
567 | 9 | zone | zone* | child ward; parent ulbCode
568 | 10 | ward | ward* | parent zone
# 184 | Permanent Address Details | स्थायी पते का विवरण
569 | 1 | houseName | text* | Building/Apartment Number | भवन/अपार्टमेंट नंबर
570 | 2 | streetName | street-name*
571 | 3 | landmarkName | landmark-name
572 | 4 | areaName | area-name*
573 | 5 | countryCode | country* | child stateCode; VALUE ULB
574 | 6 | stateCode | state* | child districtCode; parent countryCode; VALUE ULB
575 | 7 | districtCode | district* | child cityCode; parent stateCode; VALUE ULB
576 | 8 | cityCode | city* | parent districtCode; VALUE ULB
577 | 9 | pincode | pincode*
# 185 | Present Address Details | वर्तमान पते का विवरण
578 | 1 | saveSameAsPerAdd | checkbox | Same as Above | ऊपर जैसा ही | visible apptype~0; SAA 4
579 | 2 | presentHouseName | text* | Building/Apartment Number | भवन/अपार्टमेंट नंबर
580 | 3 | presentStreetName | street-name*
581 | 4 | presentLandmarkName | landmark-name*
582 | 5 | presentAreaName | area-name*
583 | 6 | presentCountryCode | country* | child presentStateCode; VALUE 100000
584 | 7 | presentStateCode | state* | child presentDistrictCode; parent presentCountryCode; VALUE 11
585 | 8 | presentDistrictCode | district* | child presentCityCode; parent presentStateCode
586 | 9 | presentCityCode | city* | parent presentDistrictCode
587 | 10 | presentPincode | pincode*
# 186 | Educational Details | शिक्षा का विवरण
588 | 1 | wdPlumberEducationDtlsBean | ADDROW* | Educational Details | शिक्षा का विवरण
> 589 | 2 | applicantQualificationList | DROPDOWN* | Other Qualifications | अन्य योग्यताएँ | DD 27
> 590 | 3 | instituteName | text* | Institute Name | संस्थान का नाम
> 591 | 4 | yearOfPassing | DATETIME-Y* | Course Completion Year | पढ़ाई पूरी होने का साल | EVENT 38
> 592 | 5 | branchName | text* | Branch Name | शाखा का नाम
# 187 | Experience Details | अनुभव का विवरण
593 | 1 | wdPlumberExperienceDtlsBean | ADDROW* | Experience Details | अनुभव का विवरण
> 594 | 2 | organizationName | text* | Name of Institute or organisation | संस्थान या संगठन का नाम
> 595 | 3 | yearsOfExp | tel* | Year of Experience | अनुभव के साल | len 0-6; pattern decimal; EVENT 39
596 | 4 | totalExp | tel* | Total Experience | कुल अनुभव | len 0-6; read-only
597 | 5 | - | HEADER | Renew Plumber License Details | प्लंबर लाइसेंस नवीनीकरण का विवरण | visible apptype~1
598 | 6 | renewDate | DATETIME* | Valid From | इस तारीख से मान्य | visible apptype~1
599 | 7 | renewExpiryDate | DATETIME* | Valid Till | इस तारीख तक मान्य | visible apptype~1
600 | 8 | - | HEADER | Cancel Plumber License Details | प्लंबर लाइसेंस रद्द करने का विवरण | visible apptype~2
601 | 9 | cancelRemark | text* | Cancel Remarks | रद्द करने की टिप्पणी | len 0-500; visible apptype~2
# 188
602 | 10 | apptype | hidden | len 0-500; VALUE 0; ignore-validation
603 | 1 | checkListId | CHECKLIST | |  | AMT 17
604 | 10 | applicationId | hidden | VALUE 1500001; ignore-validation
605 | 10 | applicationType | hidden | ignore-validation
606 | 10 | processNameForm | hidden | VALUE PlumberLicenseRegistration; ignore-validation
607 | 10 | loggedInLocationCode | hidden | ignore-validation
608 | 10 | isRenewSearch | hidden | ignore-validation
609 | 10 | isCancelSearch | hidden | ignore-validation
610 | 10 | presentAddressId | hidden | VALUE 0; ignore-validation
611 | 10 | addressId | hidden | VALUE 0; ignore-validation
612 | 10 | plumberLicId | hidden | VALUE 0; ignore-validation
@ 51 | ulbCode
# 199 | Renew Plumber Connection | प्लंबर लाइसेंस का नवीनीकरण
736 | 1 | ulbCode | municipality*
737 | 2 | licenseType | DROPDOWN* | License Type | लाइसेंस का प्रकार | DD 28; VALUE 1
738 | 3 | waterConNumber | text* | License Number | लाइसेंस नंबर
739 | 4 | licenseNumber | hidden | len 0-500; FORM_KEY waterConNumber; ignore-validation
740 | 5 | apptype | hidden | len 0-500; VALUE 1; ignore-validation
741 | 6 | applicationId | hidden | VALUE 1500007; ignore-validation
742 | 7 | applicationType | like 605
743 | 8 | processNameForm | hidden | VALUE RenewPlumberLicenseRegistration; ignore-validation
744 | 9 | loggedInLocationCode | like 607
745 | 10 | isRenewSearch | hidden | VALUE 1; ignore-validation
746 | 11 | isCancelSearch | hidden | VALUE 0; ignore-validation
747 | 12 | presentAddressId | like 610
748 | 13 | addressId | like 611
749 | 14 | plumberLicId | like 612
@ 52 | ulbCode
# 189 | Connection Type Selection | कनेक्शन का प्रकार चुनें
613 | 1 | ulbCode | municipality* | EVENT 45; child zone
614 | 2 | connectionUse | DROPDOWN* | Connection use | कनेक्शन का प्रकार | DD 29; EVENT 41
615 | 3 | applicationType | DROPDOWN* | Application Type | आवेदन का प्रकार | DD 30; EVENT 82; hide connectionUse~3
616 | 4 | serviceType | DROPDOWN* | Service Type | सेवा का प्रकार | read-only; DD 31; VALUE 2
617 | 5 | tenementNumber | text* | Tenement number | टेनमेंट नंबर | EVENT 43; hide connectionUse~2
618 | 6 | propertyTax | text | Property Tax Dues | संपत्ति कर का बकाया | read-only; hide connectionUse~2
619 | 7 | zone | like 567
620 | 8 | ward | ward* | parent zone
621 | 9 | societyName | text* | Society Name | सोसायटी का नाम | visible connectionUse~2
622 | 10 | - | HEADER | Applicant Details | आवेदक का विवरण
623 | 11 | ownerName | owner-name*
624 | 12 | mobileNumber | mobile* | DUP mobileNo
625 | 13 | emailId | text | Email Id | ईमेल पता | pattern e-mail; DUP emailId
626 | 14 | - | HEADER | Society Details | सोसायटी का विवरण | visible connectionUse~2
627 | 15 | WdWaterSocietyDtlsBean | ADDROW* | Society Details | सोसायटी का विवरण | visible connectionUse~2
> 628 | 16 | tenementNumberSoc | text* | Tenement number | टेनमेंट नंबर | EVENT 44
> 629 | 17 | mobileNumberSoc | mobile*
> 630 | 18 | ownerNameSoc | text* | Owner name | मालिक का नाम
> 631 | 19 | propertyTaxSoc | tel* | Property Tax | संपत्ति कर | len 0-10
> 632 | 20 | emailIdSoc | text* | Email Id | ईमेल पता | pattern e-mail
> 633 | 21 | blockNumberSoc | text* | Block/Flat Number | ब्लॉक/फ्लैट नंबर
# 190 | Permanent Address Details | स्थायी पते का विवरण
634 | 1 | houseName | like 569
635 | 2 | streetName | street-name*
636 | 3 | landmarkName | landmark-name
637 | 4 | areaName | area-name*
638 | 5 | countryCode | like 573
639 | 6 | stateCode | like 574
640 | 7 | districtCode | like 575
641 | 8 | cityCode | like 576
642 | 9 | pincode | like 577
# 191 | Present Address Details | वर्तमान पते का विवरण
643 | 1 | saveSameAsPerAdd | like 578
644 | 2 | presentHouseName | like 579
645 | 3 | presentStreetName | street-name*
646 | 4 | presentLandmarkName | landmark-name
647 | 5 | presentAreaName | area-name*
648 | 6 | presentCountryCode | like 583
649 | 7 | presentStateCode | like 584
650 | 8 | presentDistrictCode | like 585
651 | 9 | presentCityCode | like 586
652 | 10 | presentPincode | like 587
# 192 | Connection Detail | कनेक्शन का विवरण
653 | 1 | typeOfProperty | DROPDOWN* | Type Of Property | संपत्ति का प्रकार | DD 44; child buildingGroup
654 | 2 | buildingGroup | DROPDOWN* | Building Group | भवन समूह | DD 45; child usageType; parent typeOfProperty
655 | 3 | usageType | DROPDOWN* | Usage Type | उपयोग का प्रकार | DD 46; parent buildingGroup
656 | 4 | connectionSize | DROPDOWN* | Connection Size | कनेक्शन का आकार
657 | 5 | plumberLicId | DROPDOWN* | Select Plumber Name | प्लंबर का नाम चुनें | EVENT 42
658 | 6 | plumberMobNo | tel* | Plumber Mobile Number | प्लंबर का मोबाइल नंबर | len 0-10; read-only
659 | 7 | - | HEADER | Reopen Connection Details | कनेक्शन फिर खोलने का विवरण | visible apptype~1
660 | 8 | renewRemark | text* | Remarks | टिप्पणी | len 0-500; visible apptype~1
661 | 9 | - | HEADER | Retapping Connection Details | कनेक्शन दोबारा जोड़ने का विवरण | visible apptype~2
662 | 10 | retappingRemark | text* | Remarks | टिप्पणी | len 0-500; visible apptype~2
663 | 11 | - | HEADER | Change of Use Connection Details | कनेक्शन का उपयोग बदलने का विवरण | visible apptype~3
664 | 12 | changeOfUseRemark | text* | Remarks | टिप्पणी | len 0-500; visible apptype~3
665 | 13 | - | HEADER | Close Connection Details | कनेक्शन बंद करने का विवरण | visible apptype~4
666 | 14 | closeType | DROPDOWN* | Close Type | बंद करने का प्रकार | DD 34; VALUE -1; visible apptype~4
667 | 15 | closeRemark | text* | Close Connection Remarks | कनेक्शन बंद करने की टिप्पणी | len 0-500; visible apptype~4
# 193
668 | 1 | checkListId | CHECKLIST | |  | AMT 18
669 | 2 | apptype | like 602
670 | 3 | connectionType | hidden | len 0-500; VALUE 1; ignore-validation
671 | 4 | applicationTypeId | hidden | len 0-500; ignore-validation
672 | 5 | applicationId | hidden | len 0-500; VALUE 1500002; ignore-validation
673 | 6 | presentAddressId | like 610
674 | 7 | addressId | like 611
675 | 8 | processNameForm | hidden | VALUE WaterConnectionRegistration; ignore-validation
676 | 9 | waterConId | hidden | VALUE 0; ignore-validation
@ 53 | ulbCode
# 200 | Reopen Water Connection | पानी कनेक्शन फिर खोलें
750 | 1 | ulbCode | municipality*
751 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
752 | 3 | connectionType | like 670
753 | 4 | apptype | like 740
754 | 5 | applicationId | hidden | len 0-500; VALUE 1500008; ignore-validation
755 | 6 | processNameForm | hidden | VALUE getRenewWaterConnectionForLoadPortalApp; ignore-validation
756 | 7 | waterConnectionNumber | hidden | FORM_KEY waterConNumber; ignore-validation
757 | 8 | plumberLicId | like 612
@ 54 | ulbCode
# 201 | Retapping Water Connection | पानी कनेक्शन दोबारा जोड़ना
758 | 1 | ulbCode | municipality*
759 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
760 | 3 | connectionType | like 670
761 | 4 | apptype | hidden | len 0-500; VALUE 2; ignore-validation
762 | 5 | applicationId | hidden | len 0-500; VALUE 1500010; ignore-validation
763 | 6 | processNameForm | hidden | VALUE RetappingWaterConnectionRegistration; ignore-validation
764 | 7 | waterConnectionNumber | like 756
765 | 8 | plumberLicId | like 612
@ 55 | ulbCode
# 202 | Change Of Use Water Connection | पानी कनेक्शन का उपयोग बदलें
766 | 1 | ulbCode | municipality*
767 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
768 | 3 | connectionType | like 670
769 | 4 | apptype | hidden | len 0-500; VALUE 3; ignore-validation
770 | 5 | applicationId | hidden | len 0-500; VALUE 1500011; ignore-validation
771 | 6 | processNameForm | hidden | VALUE ChangeOfUseWaterConnectionRegistration; ignore-validation
772 | 7 | waterConnectionNumber | like 756
773 | 8 | plumberLicId | like 612
@ 56 | ulbCode
# 203 | Close Water Connection | पानी कनेक्शन बंद करें
774 | 1 | ulbCode | municipality*
775 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
776 | 3 | connectionType | like 670
777 | 4 | apptype | hidden | len 0-500; VALUE 4; ignore-validation
778 | 5 | applicationId | hidden | len 0-500; VALUE 1500005; ignore-validation
779 | 6 | processNameForm | hidden | VALUE getWdCloseLicValidationPortalApp; ignore-validation
780 | 7 | waterConnectionNumber | like 756
781 | 8 | plumberLicId | like 612
@ 57 | ulbCode
# 194 | Connection Type Selection | कनेक्शन का प्रकार चुनें
677 | 1 | ulbCode | like 613
678 | 2 | connectionUse | DROPDOWN* | Connection use | कनेक्शन का प्रकार | DD 59; EVENT 41
679 | 3 | applicationType | DROPDOWN* | Application Type | आवेदन का प्रकार | DD 60; EVENT 82; hide connectionUse~3
680 | 4 | tenementNumber | like 617
681 | 5 | propertyTax | like 618
682 | 6 | zone | like 567
683 | 7 | ward | ward* | parent zone
684 | 8 | societyName | like 621
685 | 9 | - | HEADER | Applicant Details | आवेदक का विवरण
686 | 10 | ownerName | owner-name*
687 | 11 | mobileNumber | like 624
688 | 12 | emailId | like 625
689 | 13 | - | like 626
690 | 14 | WdWaterSocietyDtlsBean | like 627
> 691 | 15 | tenementNumberSoc | text* | Tenement number | टेनमेंट नंबर | EVENT 44
> 692 | 16 | mobileNumberSoc | like 629
> 693 | 17 | ownerNameSoc | text* | Owner name | मालिक का नाम
> 694 | 18 | propertyTaxSoc | tel* | Property Tax | संपत्ति कर | len 0-10
> 695 | 19 | emailIdSoc | text* | Email Id | ईमेल पता | pattern e-mail
> 696 | 20 | blockNumberSoc | text* | Block/Flat Number | ब्लॉक/फ्लैट नंबर
# 195 | Permanent Address Details | स्थायी पते का विवरण
697 | 1 | houseName | like 569
698 | 2 | streetName | street-name*
699 | 3 | landmarkName | landmark-name
700 | 4 | areaName | area-name*
701 | 5 | countryCode | like 573
702 | 6 | stateCode | like 574
703 | 7 | districtCode | like 575
704 | 8 | cityCode | like 576
705 | 9 | pincode | like 577
# 196 | Present Address Details | वर्तमान पते का विवरण
706 | 1 | saveSameAsPerAdd | like 578
707 | 2 | presentHouseName | like 579
708 | 3 | presentStreetName | street-name*
709 | 4 | presentLandmarkName | landmark-name
710 | 5 | presentAreaName | area-name*
711 | 6 | presentCountryCode | like 583
712 | 7 | presentStateCode | like 584
713 | 8 | presentDistrictCode | like 585
714 | 9 | presentCityCode | like 586
715 | 10 | presentPincode | like 587
# 197 | Connection Detail | कनेक्शन का विवरण
716 | 1 | typeOfProperty | like 653
717 | 2 | buildingGroup | like 654
718 | 3 | usageType | like 655
719 | 4 | connectionSize | DROPDOWN* | Connection Size | कनेक्शन का आकार
720 | 5 | plumberLicId | like 657
721 | 6 | plumberMobNo | like 658
722 | 7 | - | HEADER | Change of Use Connection Details | कनेक्शन का उपयोग बदलने का विवरण | visible apptype~1
723 | 8 | changeOfUseRemark | text* | Remarks | टिप्पणी | len 0-500; visible apptype~1
724 | 9 | - | HEADER | Close Connection Details | कनेक्शन बंद करने का विवरण | visible apptype~2
725 | 10 | closeType | DROPDOWN* | Close Type | बंद करने का प्रकार | DD 34; VALUE -1; visible apptype~2
726 | 11 | closeRemark | text* | Close Connection Remarks | कनेक्शन बंद करने की टिप्पणी | len 0-500; visible apptype~2
# 198
727 | 1 | checkListId | CHECKLIST | |  | AMT 18
728 | 2 | apptype | like 602
729 | 3 | connectionType | hidden | len 0-500; VALUE 2; ignore-validation
730 | 4 | applicationTypeId | like 671
731 | 5 | applicationId | hidden | len 0-500; VALUE 1500003; ignore-validation
732 | 6 | presentAddressId | like 610
733 | 7 | addressId | like 611
734 | 8 | processNameForm | like 675
735 | 9 | waterConId | like 676
@ 58 | ulbCode
# 204 | Change Of Use Drainage Connection | ड्रेनेज कनेक्शन का उपयोग बदलें
782 | 1 | ulbCode | municipality*
783 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
784 | 3 | connectionType | like 729
785 | 4 | apptype | like 740
786 | 5 | applicationId | hidden | len 0-500; VALUE 1500012; ignore-validation
787 | 6 | processNameForm | hidden | VALUE empty; ignore-validation
788 | 7 | waterConnectionNumber | like 756
789 | 8 | plumberLicId | like 612
@ 59 | ulbCode
# 205 | Close Drainage Connection | ड्रेनेज कनेक्शन बंद करें
790 | 1 | ulbCode | municipality*
791 | 2 | waterConNumber | text* | Consumer Number | उपभोक्ता नंबर
792 | 3 | connectionType | like 729
793 | 4 | apptype | like 761
794 | 5 | applicationId | hidden | len 0-500; VALUE 1500006; ignore-validation
795 | 6 | processNameForm | hidden | VALUE CloseDrainageConnectionRegistration; ignore-validation
796 | 7 | waterConnectionNumber | like 756
797 | 8 | plumberLicId | like 612
`,
  dropDowns: `
27 | WD_APPLICANT_QUALIFICATION_MST | whole
28 | WD_LICENSE_TYPE_MST | whole
29 | WD_CONNECTION_USE_MST | whole
30 | WD_APPLICATION_TYPE_MST | whole
31 | WD_SERVICE_TYPE_MST | whole
34 | WD_CLOSE_CONNECTION_TYPE_MST | whole
44 | PT_CMP_DATA | parent 150310900
45 | PT_CMP_DATA
46 | PT_CMP_DATA
59 | WD_CONNECTION_USE_MST | whole
60 | WD_APPLICATION_TYPE_MST | whole
`,
  events: `
38 | ionchange | getMaxExpYear
39 | ionblur | recountTotalExp
40 | ionchange | getAge
41 | - | onConnectionUseSelect
42 | - | onSearchPlumber
43 | ionblur | getTenementDetails
44 | ionblur | getSocietyTenementDetails
45 | - | getPlumberList
82 | - | onChangeApplicationType
`,
  addRows: `
588 | 589, 590, 591, 592
593 | 594, 595
627 | 628, 629, 630, 631, 632, 633
690 | 691, 692, 693, 694, 695, 696
`,
  checklists: `
17 | WDPlumberLicenseRegistration | hide 1500004;1500005
18 | WDWaterConnectionRegistration
`,
  copies: `
4 | houseName;streetName;landmarkName;areaName;countryCode;stateCode;districtCode;cityCode;pincode | presentHouseName;presentStreetName;presentLandmarkName;presentAreaName;presentCountryCode;presentStateCode;presentDistrictCode;presentCityCode;presentPincode
`,
  found: '50 51 52 56 57 59',
  documents: `
@ WDPlumberLicenseRegistration
1500001 | Photo identity card | फ़ोटो पहचान पत्र
1500002 | Passport-size photograph | पासपोर्ट साइज फ़ोटो
1500003 | Proof of local address | स्थानीय पते का प्रमाण
1500004 | Qualification certificate | योग्यता प्रमाण पत्र
1500005 | Experience certificate | अनुभव प्रमाण पत्र
@ WDRenewPlumberLicense
1500201 | Present licence | मौजूदा लाइसेंस
1500004 | Qualification certificate | योग्यता प्रमाण पत्र
1500005 | Experience certificate | अनुभव प्रमाण पत्र
@ WDWaterConnectionRegistration
1500202 | Identity proof | पहचान का प्रमाण | mandatory
1500203 | Latest property tax receipt | संपत्ति कर की पिछली रसीद
@ WDReopenWaterConnection
1500204 | Receipt of the last bill | पिछले बिल की रसीद
@ WDRetappingWaterConnection
1500205 | Receipt of the last bill | पिछले बिल की रसीद
@ WDChangeOfUseWaterConnection
1500206 | Proof of the new use | नए उपयोग का प्रमाण
@ WDCloseWaterConnection
1500207 | Receipt of the last bill | पिछले बिल की रसीद
`,
  lookUps: `
@ WD_CONNECTION_USE_MST
1 | Individual connection | अपना कनेक्शन
2 | Society connection | रिहायशी सोसायटी का कनेक्शन
3 | Temporary connection | थोड़े समय का कनेक्शन
@ WD_APPLICATION_TYPE_MST
1 | New connection | नया कनेक्शन
3 | Old connection (already in use) | पुराना कनेक्शन (पहले से चालू)
@ WD_SERVICE_TYPE_MST
2 | Water supply | पानी की सप्लाई
@ WD_CLOSE_CONNECTION_TYPE_MST
1500301 | Permanent | हमेशा के लिए
1500302 | Temporary | कुछ समय के लिए
@ WD_LICENSE_TYPE_MST
1 | Water plumber | पानी का प्लंबर
2 | Drainage plumber | ड्रेनेज का प्लंबर
@ WD_APPLICANT_QUALIFICATION_MST
1500311 | 10th pass | 10वीं पास
1500312 | ITI plumber course | आईटीआई प्लंबर कोर्स
1500313 | Diploma in civil engineering | सिविल इंजीनियरिंग का डिप्लोमा
1500314 | Degree in civil engineering | सिविल इंजीनियरिंग की डिग्री
1500315 | Other qualification | अन्य योग्यता
@ WD_CONNECTION_SIZE_MST_WATER
1500321 | 15 mm (1/2 inch) | 15 मिमी (1/2 इंच)
1500322 | 20 mm (3/4 inch) | 20 मिमी (3/4 इंच)
1500323 | 25 mm (1 inch) | 25 मिमी (1 इंच)
1500324 | 40 mm (1 1/2 inch) | 40 मिमी (1 1/2 इंच)
1500325 | 50 mm (2 inch) | 50 मिमी (2 इंच)
@ WD_CONNECTION_SIZE_MST
1500331 | 100 mm | 100 मिमी
1500332 | 150 mm | 150 मिमी
1500333 | 200 mm | 200 मिमी
1500334 | 300 mm | 300 मिमी
@ WD_TYPE_OF_PROPERTY
140210879 | Residential | रिहायशी
140210881 | Non-residential | गैर-रिहायशी
@ PT_CMP_DATA | 150310900
140210879 | Residential | रिहायशी
140210881 | Non-residential | गैर-रिहायशी
@ PT_CMP_DATA | 140210879
150310901 | Flat | फ्लैट
150310902 | House | मकान
@ PT_CMP_DATA | 140210881
150310903 | Shop or office | दुकान या कार्यालय
150310904 | Factory | कारखाना
150310905 | Hotel or restaurant | होटल या रेस्तराँ
150310906 | School or hospital | स्कूल या अस्पताल
150310907 | Other building | अन्य भवन
@ PT_CMP_DATA | 150310901
150310911 | Owner lives here | मालिक खुद रहते हैं
150310912 | Rented out | किराए पर
@ PT_CMP_DATA | 150310902
150310913 | Owner lives here | मालिक खुद रहते हैं
150310914 | Rented out | किराए पर
@ PT_CMP_DATA | 150310903
150310915 | Shop | दुकान
150310916 | Office | कार्यालय
@ PT_CMP_DATA | 150310904
150310917 | Factory | कारखाना
@ PT_CMP_DATA | 150310905
150310918 | Hotel or restaurant | होटल या रेस्तराँ
@ PT_CMP_DATA | 150310906
150310919 | School | स्कूल
150310920 | Hospital | अस्पताल
@ PT_CMP_DATA | 150310907
150310921 | Place of worship | धार्मिक स्थल
150310922 | Other use | अन्य उपयोग
`,
};
