/*
 * Translates the answers of the sandbox into the second language. On loading, it fills two maps
 * from English to regional text: one for words, from the list below and the app's seed rows, and
 * one for the names of municipalities. Answers then pass through a recursive walk that swaps whole
 * texts found in these maps and leaves the others alone. The maps are not changed after loading,
 * so the walk depends only on its input.
 */
import { COMPLAINTS } from '../src/config/db/seed/complaints';
import { placeRows } from '../src/config/db/seed/places';
import { readLines } from '../src/config/db/seed/notes';
import { Row, lookUpRows } from '../src/config/db/seed/rows';
import { Fields } from './answers';

/** What the servers say in both languages. Statuses have one name: the app has words of its own for them. */
const TEXTS = `
Update | बदलें
Reopen | फिर खोलें
Close | बंद करें
Complain Number | शिकायत नंबर
Complaint Category | शिकायत का विषय
Complainant Name | शिकायत करने वाले का नाम
Complainant Contact Number | शिकायत करने वाले का मोबाइल नंबर
Description of Problem | समस्या का विवरण
Expected Complaint Resolution Date | हल होने की संभावित तारीख
Property Tax | संपत्ति कर
Professional Tax | व्यवसाय कर
Shops & Establishment | दुकान और प्रतिष्ठान
Shops and Establishment | दुकान और प्रतिष्ठान
Water and Drainage | पानी और ड्रेनेज
Water Connection | पानी कनेक्शन
Marriage Registration | विवाह पंजीकरण
Building Permission | भवन अनुमति
Fire Safety Certificate | अग्नि सुरक्षा प्रमाण पत्र
Hall booking | हॉल बुकिंग
Estate Management | संपदा प्रबंधन
Complaints | शिकायतें
New connection | नया कनेक्शन
New licence | नया लाइसेंस
General Tax | सामान्य कर
Water Tax | पानी कर
Education Cess | शिक्षा उपकर
Street Light | स्ट्रीट लाइट
Water Supply | पानी की सप्लाई
Low pressure | पानी कम आता है
Roads | सड़कें
Municipality | नगरपालिका
Ward office | वार्ड कार्यालय
The request was received. | आवेदन मिल गया है।
The fee was received and the request granted. | शुल्क मिल गया है और आवेदन मंज़ूर हो गया है।
A crew has been sent. | कर्मचारी भेज दिए गए हैं।
Closed by the citizen. | शिकायत करने वाले ने इसे बंद किया।
Invalid OTP | ओटीपी सही नहीं है
Invalid user name or password | मोबाइल नंबर, ईमेल या पासवर्ड सही नहीं है
This user name is not registered | इस मोबाइल नंबर या ईमेल का कोई खाता नहीं है
This user name is already registered | इस मोबाइल नंबर या ईमेल का खाता पहले से है
The old password is not correct | पुराना पासवर्ड सही नहीं है
Please log in again | कृपया फिर से लॉगिन करें
Nothing is due on this number | इस नंबर पर कुछ बाकी नहीं है
No record was found for this number | इस नंबर पर कुछ नहीं मिला
No registration has this number | यह नंबर कहीं दर्ज नहीं है
This registration is linked already | यह नंबर पहले से जुड़ा है
No property has this tenement number | इस टेनमेंट नंबर की कोई संपत्ति नहीं है
No registration has this professional tax number | यह व्यवसाय कर नंबर कहीं दर्ज नहीं है
No registration has this tenement number | यह टेनमेंट नंबर कहीं दर्ज नहीं है
No connection has this number | इस नंबर का कोई कनेक्शन नहीं है
No bank branch has this MICR code | इस एमआईसीआर कोड की कोई बैंक शाखा नहीं है
Please pay the bills of this connection first | कृपया पहले इस कनेक्शन के बिल भरें
This municipality has no such request | इस नगरपालिका में ऐसा कोई आवेदन नहीं है
There is nothing to pay | कुछ बाकी नहीं है
How do I change my municipality? | मैं अपनी नगरपालिका कैसे बदलूँ?
Open your profile.\\nChoose it there, then save. | अपनी प्रोफ़ाइल खोलें।\\nवहाँ नगरपालिका चुनें, फिर सेव करें।
Where do I see my applications? | मेरे आवेदन कहाँ दिखेंगे?
Under My Requests on the home screen. | होम पर “मेरे आवेदन” में।
How long does a certificate take? | प्रमाण पत्र कितने दिन में मिलता है?
That depends on the department: mostly a week. | यह विभाग पर निर्भर है: ज़्यादातर एक हफ़्ते में।
`;

const words = new Map(readLines(TEXTS) as [string, string][]);
/**
 * Kept apart from the words, because these names are looked up only for a value under the key
 * ulbName.
 */
const municipalities = new Map<string, string>();
const rows = placeRows();
// The numbers are the columns of the name and of the language. Where a seed row has the same
// English text as the list above, the later set wins, so the seed's translation replaces the
// listed one.
pair(rows.filter(([table, , , list]) => table === 'CMN_LOOKUP_MST' && /GEOGRAPHIC/.test(String(list))), 4, 6, words);
pair(lookUpRows(COMPLAINTS.lookUps), 4, 6, words);
pair(rows.filter(([table]) => table === 'CMN_ULB_MST'), 2, 5, municipalities);

/** Each name stands in two rows, the English one first. */
function pair(named: Row[], name: number, language: number, into: Map<string, string>): void {
  // Takes row i as English and row i + 1 as its translation, so a filter before this must keep
  // both rows of a pair, side by side. An English row at the very end would have no neighbour and
  // throw.
  named.forEach((row, i) => row[language] === 1 && into.set(String(row[name]), String(named[i + 1][name])));
}

/** An answer in the language that was asked for. What citizens have written stays as it is. */
export function inLanguage(answer: Fields, langId: unknown): Fields {
  // Takes 2 as a number or as text. For other languages the caller gets the very object it passed
  // in; for 2 it gets a new one, and the stored record stays English.
  return String(langId) === '2' ? regional(answer) as Fields : answer;
}

/**
 * The key is the name under which the value stood, still in English; it matters only for ulbName.
 * A text is swapped only as a whole: "Roads" is translated, "Roads are flooded" is not.
 */
function regional(value: unknown, key = ''): unknown {
  if (typeof value === 'string') {
    // Splits "Kirankot Municipality" into "Kirankot" and " Municipality", and a bare "Kirankot"
    // into the town and no rest. The lazy first group leaves the suffix to the second. A text with
    // a line break doesn't match, and goes on to the words with no town.
    const [, town, rest = ''] = /^(.+?)( Municipality)?$/.exec(value) ?? [];
    const regionalTown = key === 'ulbName' && municipalities.get(town);
    return regionalTown ? regionalTown + rest.replace('Municipality', 'नगरपालिका') : words.get(value) ?? value;
  }
  if (Array.isArray(value)) {
    return value.map((one) => regional(one));
  }
  // Keys are translated too, since some answers use labels as keys. The walk goes down with the
  // old name, or the test for ulbName could depend on the words. Null, numbers and booleans come
  // back as they are.
  return !value || typeof value !== 'object' ? value
    : Object.fromEntries(Object.entries(value).map(([name, one]) => [words.get(name) ?? name, regional(one, name)]));
}
