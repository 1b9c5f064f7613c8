/**
 * Holds the municipal services shown before login, once for each language, as literal data built
 * when the module loads. rows() turns pairs of name and description into objects and decides which
 * one starts open. The result is one shared array: its rows can be changed in place, and whoever
 * imports it sees the change until the app restarts. Both languages now list the same ten services
 * in the same order, but no type enforces that, so a service added to one has to be added to the
 * other by hand.
 */
export interface ServiceRow {
  /**
   * Text in the language of its entry, not a translation key. The spec compares it with the names
   * of the menu tiles, so it has to match them to the letter.
   */
  MODULE_NAME: string;
  DESCRIPTION: string;
  /**
   * Mutable on purpose of the shared list: it holds the present state of the row, not just its
   * first setting.
   */
  IS_OPEN: boolean;
}

/**
 * The position decides what starts open: of ten pairs, the one at index 0 gets true and those at 1
 * to 9 get false, so putting another service in front changes the open row. Each language makes
 * its own call and so has its own open row. The tuple type makes a pair without a description a
 * compile error.
 */
function rows(...texts: [name: string, description: string][]): ServiceRow[] {
  return texts.map(([MODULE_NAME, DESCRIPTION], i) => ({ MODULE_NAME, DESCRIPTION, IS_OPEN: i === 0 }));
}

/** What the app offers, for visitors who have not logged in. Opened rows stay open while the app runs. */
export const SERVICES = [
  {
    LANG_ID: '1',
    AVAILABLE_SERVICE: rows(
      ['Building Permission', 'Avail Services like License Application, Building Permission, Building Use Certificate Application and Apply for Issuance of Part Plan/Zoning/F-Form.'],
      ['Complaints and Grievance', 'Register and Track Compliant for Categories like Water and Drainage Related, Streetlight, Garbage and Sanitation, Road Repair and Man-Hole Related Problem and so on.'],
      ['Estate Management', 'Renting of Estate Unit, Estate Rent Payment, Tenant Name Transfer Application, Renting of Hoardings and Sign Boards Application, Installment Payment, CSR Activity Declaration and Cancellation of Contract Agreement Application, Cancellation of Rent Agreement Application.'],
      ['Fire and Emergency', 'Avail Services like Fire NOC Application and Renew of Fire NOC application, Emergency Call Registration.'],
      ['Hall Booking', 'Avail Services like Check Hall Availability, Hall Reservation, Cancel Reservation and Change Reservation Date.'],
      ['Shops & Establishment', 'Avail Services like New Shops and Establishment Application, Modify Shops and Establishment Registration, Renewal of Shops and Establishment Registration, Apply for Duplicate Certificate. Cancellation of Registration of Shops and Establishment, and Apply Issuance of Hawkers License.'],
      ['Marriage Registration', 'Apply of Marriage Registration, Search for Marriage Records and Download Necessary Documents.'],
      ['Professional Tax', 'Avail Services like EC and RC Application, EC Payment, Name/Address Update Application, Category Update Application and Bank Details Update, Exemption for EC and Cancellation Request.'],
      ['Property Tax', 'Avail Services like Property Tax payment, Request/Complaint Registration, Property Assessment, Self-Assessment and Check New Tenement Number.'],
      ['Water and Drainage', 'Avail Services like New Water/Drainage Connection Application, Close Connection Application, Reopen Connection Application, Re-tapping Application, Plumber License Application and Renew of Plumber License Application.'],
    ),
  },
  {
    LANG_ID: '2',
    AVAILABLE_SERVICE: rows(
      ['भवन अनुमति', 'लाइसेंस का आवेदन, भवन निर्माण की अनुमति, भवन उपयोग प्रमाण पत्र का आवेदन और पार्ट प्लान/ज़ोनिंग/एफ़-फ़ॉर्म जारी कराने का आवेदन।'],
      ['शिकायतें', 'पानी और ड्रेनेज, स्ट्रीट लाइट, कचरा और सफ़ाई, सड़क मरम्मत और मैनहोल जैसी समस्याओं की शिकायत दर्ज करें और उसकी स्थिति देखें।'],
      ['संपदा प्रबंधन', 'नगरपालिका की इकाई किराए पर लेना, किराया भरना, किराएदार का नाम बदलने का आवेदन, होर्डिंग और साइन बोर्ड का किराया, किस्त का भुगतान, सीएसआर गतिविधि की जानकारी और किराया समझौता रद्द करने का आवेदन।'],
      ['अग्निशमन और आपातकाल', 'फ़ायर एनओसी का आवेदन, फ़ायर एनओसी का नवीनीकरण और आपात कॉल दर्ज करना।'],
      ['हॉल बुकिंग', 'हॉल खाली है या नहीं यह देखना, हॉल बुक करना, बुकिंग रद्द करना और बुकिंग की तारीख बदलना।'],
      ['दुकान और प्रतिष्ठान', 'दुकान और प्रतिष्ठान का नया पंजीकरण, उसमें बदलाव, नवीनीकरण, प्रमाण पत्र की दूसरी प्रति, पंजीकरण रद्द करना और फेरीवाला लाइसेंस का आवेदन।'],
      ['विवाह पंजीकरण', 'विवाह पंजीकरण का आवेदन, विवाह का रिकॉर्ड खोजना और ज़रूरी दस्तावेज़ डाउनलोड करना।'],
      ['व्यवसाय कर', 'ईसी और आरसी का आवेदन, ईसी का भुगतान, नाम/पता बदलना, श्रेणी बदलना, बैंक की जानकारी बदलना, ईसी में छूट और पंजीकरण रद्द करने का आवेदन।'],
      ['संपत्ति कर', 'संपत्ति कर का भुगतान, आवेदन/शिकायत दर्ज करना, संपत्ति का मूल्यांकन, स्वयं मूल्यांकन और नया टेनमेंट नंबर देखना।'],
      ['पानी और ड्रेनेज', 'पानी/ड्रेनेज के नए कनेक्शन का आवेदन, कनेक्शन बंद करना, फिर से चालू करना, री-टैपिंग, प्लंबर लाइसेंस और उसका नवीनीकरण।'],
    ),
  },
];
