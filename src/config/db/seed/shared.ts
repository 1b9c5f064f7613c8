/*
 * Holds the wording and value rules that department tables can refer to by name instead of
 * repeating them. A control row names a pattern by its key, as "pattern pin" does, and that key
 * leads to a regular expression source followed by its English and Vandarai messages. rangePattern
 * builds the same three-part array from a range, so a computed rule has the shape of a listed one.
 * The expressions written out here have no ^ or $, so they must be matched against the whole
 * value. The import is renamed because this module exports a PATTERNS of its own.
 */
import { PATTERNS as VALUE_PATTERNS } from '../../../common/validators/patterns';

/**
 * Controls that look the same in every department, by the name that stands in the place of their type:
 * "name | type | English | Vandarai | notes". Complaints have wards of their own: `ward; DD 3; by-ULB 1`.
 */
export const SHARED_CONTROLS = `
municipality | DROPDOWN | Nagarpalika Name | नगरपालिका का नाम | DUP ulbCode; DD 1; by-ULB 1
country | DROPDOWN | Country | देश | DD 6
state | DROPDOWN | State | राज्य | DD 7
district | DROPDOWN | District | ज़िला | DD 8
city | DROPDOWN | City | शहर | DD 9
zone | DROPDOWN | Zone | ज़ोन | DD 2; by-ULB 1
ward | DROPDOWN | Ward | वार्ड | DD 47
area-name | text | Area Name | इलाके का नाम
area | text | Area | इलाका
street-name | text | Street Name | गली का नाम
street | text | Street | गली
landmark-name | text | Landmark Name | पहचान की जगह
landmark | text | Landmark | पहचान की जगह
pincode | tel | Pincode | पिन कोड | len 6-6; pattern pin
pin-code | tel | Pin Code | पिन कोड | len 6-6; pattern pin
mobile | tel | Mobile Number | मोबाइल नंबर | len 10-10; pattern mobile
country-code | tel | Country Code | देश कोड | len 1-5; pattern digits; VALUE 91
first-name | text | First Name | पहला नाम | pattern name
middle-name | text | Middle Name | बीच का नाम | pattern name
last-name | text | Last Name | उपनाम | pattern name
owner-name | text | Owner Name | मालिक का नाम | pattern name
ifsc | text | IFSC Code | आईएफएससी कोड | read-only
bank | text | Bank Name | बैंक का नाम | read-only
branch | text | Branch Name | शाखा का नाम | read-only
hidden | text | = |  | hidden
`;

/**
 * Spread after the expression in age, digits and decimal, so the order here must stay English
 * first, then Vandarai. A change of wording reaches all three.
 */
const ONLY_NUMBERS = ['Only numbers are allowed', 'केवल अंक लिखें'];

/** What a value must look like, and what is said in both languages when it does not. */
export const PATTERNS: Record<string, string[]> = {
  name: [
    '[^\u0021-\u007F]+|[a-zA-Z][a-zA-Z ]+',
    'Numbers and Special characters are not allowed. Please enter valid name',
    'अंक और विशेष अक्षर नहीं चलेंगे। कृपया सही नाम भरें',
  ],
  mobile: [
    '[6789][0-9]{9}',
    'Mobile Number should be 10 Digit & should be only start with 6,7,8 or 9',
    'मोबाइल नंबर 10 अंकों का हो और 6, 7, 8 या 9 से शुरू हो',
  ],
  'e-mail': [
    VALUE_PATTERNS.validEmail,
    'Email format should be name@example.com',
    'ईमेल का रूप ऐसा होना चाहिए: name@example.com',
  ],
  age: ['[0-9]{1,3}', ...ONLY_NUMBERS],
  digits: ['[0-9]+', ...ONLY_NUMBERS],
  decimal: ['[0-9]+(\\.[0-9]+)?', ...ONLY_NUMBERS],
  percent: [
    '100|[0-9]{1,2}(\\.[0-9]+)?',
    'Invalid Percentage..It should be less than 100',
    'प्रतिशत सही नहीं है। यह 100 से ज़्यादा नहीं हो सकता।',
  ],
  count: ['0*[1-9][0-9]*', 'Please enter a whole number of 1 or more', 'कृपया 1 या उससे बड़ी पूरी संख्या भरें'],
  aadhaar: ['[0-9]{12}', 'Aadhar Card Number should be exact 12 Digit', 'आधार कार्ड नंबर ठीक 12 अंकों का होना चाहिए'],
  'foreign-number': [
    '[A-Za-z0-9-]{1,20}',
    'This number can have up to 20 letters, figures and hyphens',
    'इस नंबर में 20 तक अंग्रेज़ी अक्षर, अंक और हाइफ़न (-) हो सकते हैं',
  ],
  passport: [
    '[A-Z][0-9]{7}',
    'First letter should be Alpha and others shold be Numeric',
    'पहला अक्षर अंग्रेज़ी का बड़ा अक्षर और बाकी अंक होने चाहिए',
  ],
  pan: ['[A-Za-z]{5}[0-9]{4}[A-Za-z]{1}', 'Invalid PAN Card Number', 'पैन कार्ड नंबर सही नहीं है'],
  english: ['[^\u0900-\u097F]*', 'Please enter in English', 'कृपया अंग्रेज़ी में लिखें'],
  vandarai: ['[^A-Za-z]*', 'Please enter in vandarai', 'कृपया वंदाराई में लिखें'],
  'english-name': [
    '[a-zA-Z][a-zA-Z ]+',
    'Please enter in English, without numbers and special characters',
    'कृपया अंग्रेज़ी में लिखें, अंकों और विशेष अक्षरों के बिना',
  ],
  'vandarai-name': [
    '[^\u0021-\u007F]+',
    'Please enter in vandarai, without numbers and special characters',
    'कृपया वंदाराई में लिखें, अंकों और विशेष अक्षरों के बिना',
  ],
  pin: ['[0-9]{6}', 'Pincode should be exact 6 Digit', 'पिन कोड ठीक 6 अंकों का होना चाहिए'],
  micr: ['[0-9]{9}', 'MICR should be exact 9 Digit', 'एमआईसीआर ठीक 9 अंकों का होना चाहिए'],
};

/** "1-20": a whole number between these two. */
export function rangePattern(range?: string): string[] {
  // An absent or empty range means no rule: the result is an empty array, not three parts, so a
  // caller that unpacks it gets undefined for the expression and both messages.
  if (!range) {
    return [];
  }
  // The hyphen is the separator, so both ends must be given, neither may be negative, and the
  // smaller comes first: "1-20" gives 1 and 20.
  const [first, last] = range.split('-').map(Number);
  // Both ends count, hence the + 1: "3-6" gives length 4 and the numbers 3, 4, 5, 6. Without it
  // the 6 would be refused. A range such as "7-7" gives just 7.
  const numbers = Array.from({ length: last - first + 1 }, (_, i) => first + i);
  // "1-3" becomes 0*(1|2|3), which takes 2 and also 002. The brackets let the leading zeros apply
  // to every number; without them they would belong to the first alternative alone. Each number is
  // spelled out, so the expression grows with the range. A partial match would let 25 through for
  // "1-20", because it contains a 2.
  return [`0*(${numbers.join('|')})`, `Please enter a whole number from ${first} to ${last}`,
    `कृपया ${first} से ${last} तक की पूरी संख्या भरें`];
}

/** The choices of radio buttons. */
export const LABELS: Record<string, string> = {
  Abroad: 'विदेश',
  'All Year': 'सभी साल',
  Company: 'कंपनी',
  'Current Month/Year': 'चालू महीना/साल',
  Divorced: 'तलाकशुदा',
  Employee: 'कर्मचारी',
  Firm: 'फ़र्म',
  Individual: 'व्यक्तिगत',
  Join: 'जोड़ना',
  Married: 'विवाहित',
  NRI: 'एनआरआई',
  Nagarpalika: 'नगरपालिका',
  No: 'नहीं',
  OCI: 'ओसीआई',
  'Organization/ Firm': 'संगठन/फ़र्म',
  'Outside India': 'भारत के बाहर',
  'Owned Premises': 'अपना परिसर',
  Private: 'निजी',
  Public: 'सार्वजनिक',
  'Rented Premises': 'किराए का परिसर',
  Split: 'बँटवारा',
  State: 'राज्य',
  Unmarried: 'अविवाहित',
  'Urban Development Authority': 'शहरी विकास प्राधिकरण',
  Widow: 'विधवा',
  Widower: 'विधुर',
  'Within India': 'भारत में',
  'Within Vandara': 'वंदारा में',
  Yes: 'हाँ',
};
