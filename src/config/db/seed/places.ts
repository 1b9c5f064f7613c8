/*
 * Turns compact text lists of countries, states, districts and municipalities into seed rows for
 * the database. placeRows joins the output of three builders, and these send each list entry
 * through lookUp, which writes it once per language. Entries are chained by parent id: city to
 * district to state to country, and ward to zone to municipality. The ids are computed from codes
 * and list positions, so a changed formula or a reordered list also changes what other rows must
 * point to. PLACES describes the drop-downs under the same list codes that the rows carry.
 */
import { OTHER_COUNTRIES } from './countries';
import { Department } from './department';
import { OTHER_STATES } from './districts';
import { readGroups, readLines } from './notes';
import { LANGUAGES, Row } from './rows';

/**
 * The form texts in professional-tax.ts repeat this number, as in "visible rescountry~100000" and
 * "VALUE 100000", so the two must change together. It lies far above the ids of the other
 * countries, which count up from 1.
 */
const INDIA = 100000;
/**
 * Also written out in the form texts, as in "visible resstate~11". No group in OTHER_STATES may
 * use this id, or two states would share one entry and their districts would mix.
 */
const VANDARA = 11;

/** "code | English | Vandarai | district" */
const MUNICIPALITIES = `
1 | Torvanpur | तोरवनपुर | 300000
2 | Nervanganj | नेरवनगंज | 300001
3 | Lonvangarh | लोनवनगढ़ | 300002
4 | Jorvankheri | जोरवनखेड़ी | 300003
5 | Girvangaon | गिरवनगाँव | 300004
6 | Rupanpur | रूपनपुर | 300005
7 | Velkarganj | वेलकरगंज | 300006
8 | Sahelgarh | सहेलगढ़ | 300008
9 | Semalvati | सेमलवती | 300009
10 | Palashmoli | पलाशमोली | 300010
11 | Sagunkot | सागुनकोट | 300011
12 | Chamelikund | चमेलीकुंड | 300012
13 | Umrelpur | उमरेलपुर | 300013
14 | Somrelkheri | सोमरेलखेड़ी | 300014
15 | Chitrelganj | चित्रेलगंज | 300015
16 | Bhimrelgarh | भीमरेलगढ़ | 300016
17 | Nandrelpur | नंदरेलपुर | 300017
18 | Belmorpur | बेलमोरपुर | 300018
19 | Dharvankot | धरवनकोट | 300019
20 | Gorvelganj | गोरवेलगंज | 300020
21 | Kamrelpur | कमरेलपुर | 300021
22 | Hirvelghat | हिरवेलघाट | 300022
23 | Solvankot | सोलवनकोट | 300023
24 | Bhadrelpur | भदरेलपुर | 300024
25 | Kesartal | केसरताल | 300025
26 | Imlikot | इमलीकोट | 300026
27 | Mayurbari | मयूरबारी | 300027
28 | Barkhakot | बरखाकोट | 300028
29 | Himalrauli | हिमालरौली | 300029
30 | Nilamtalai | नीलमतलाई | 300030
31 | Shitalmoli | शीतलमोली | 300032
32 | Arvelnagar | अरवेलनगर | 300185
33 | Tarvelnagar | तरवेलनगर | 300193
34 | Sindrelganj | सिंदरेलगंज | 300000
35 | Suhanbari | सुहानबारी | 300001
36 | Pavansarai | पवनसराय | 300002
37 | Parijatkot | पारिजातकोट | 300003
38 | Suhanvati | सुहानवती | 300004
39 | Sawanbari | सावनबारी | 300005
40 | Sanjhgiri | साँझगिरि | 300006
41 | Kandrelkot | कंदरेलकोट | 300008
42 | Hirvelganj | हिरवेलगंज | 300009
43 | Mandrelgarh | मंदरेलगढ़ | 300010
44 | Dhamrelgaon | धमरेलगाँव | 300011
45 | Jharnabari | झरनाबारी | 300012
46 | Kirankot | किरणकोट | 300013
47 | Sorvanganj | सोरवनगंज | 300014
48 | Amlatoli | आँवलाटोली | 300015
49 | Juhitalai | जूहीतलाई | 300016
50 | Sarsonmoli | सरसोंमोली | 300017
51 | Davrelgaon | दवरेलगाँव | 300018
52 | Parijatsarai | पारिजातसराय | 300019
53 | Laharsarai | लहरसराय | 300020
54 | Sarsontoli | सरसोंटोली | 300021
55 | Harvelpur | हरवेलपुर | 300022
56 | Dhupsarai | धूपसराय | 300023
57 | Rupangaon | रूपनगाँव | 300024
58 | Shishamvati | शीशमवती | 300025
59 | Maltirauli | मालतीरौली | 300026
60 | Torvangarh | तोरवनगढ़ | 300027
61 | Gulvanganj | गुलवनगंज | 300028
62 | Narvelpur | नरवेलपुर | 300029
63 | Somlorkot | सोमलोरकोट | 300030
64 | Dhamrelnagar | धमरेलनगर | 300032
65 | Kachnartalai | कचनारतलाई | 300185
66 | Somrelpur | सोमरेलपुर | 300193
67 | Tarvelkheri | तरवेलखेड़ी | 300000
68 | Koyalrauli | कोयलरौली | 300001
69 | Amalvati | अमलवती | 300002
70 | Ujalamoli | उजालामोली | 300003
71 | Mirangaon | मीरनगाँव | 300004
72 | Pavantal | पवनताल | 300005
73 | Mirangarh | मीरनगढ़ | 300006
74 | Phagungiri | फागुनगिरि | 300008
75 | Mahuakot | महुआकोट | 300009
76 | Harvelnagar | हरवेलनगर | 300010
77 | Badalvati | बादलवती | 300011
78 | Kadamgiri | कदमगिरि | 300012
79 | Kachnartoli | कचनारटोली | 300013
80 | Hirantal | हिरणताल | 300014
81 | Titlimoli | तितलीमोली | 300015
82 | Jamunmoli | जामुनमोली | 300016
83 | Narvelgarh | नरवेलगढ़ | 300017
84 | Nargisghat | नरगिसघाट | 300018
85 | Sanjhkund | साँझकुंड | 300019
86 | Arvelganj | अरवेलगंज | 300020
87 | Dumrelnagar | दुमरेलनगर | 300021
88 | Barkhamoli | बरखामोली | 300022
89 | Gulvanpur | गुलवनपुर | 300023
90 | Jamrelghat | जमरेलघाट | 300024
91 | Jasvelgaon | जसवेलगाँव | 300025
92 | Girvanganj | गिरवनगंज | 300026
93 | Shikhartalai | शिखरतलाई | 300027
94 | Kirvelnagar | किरवेलनगर | 300028
95 | Juhibari | जूहीबारी | 300029
96 | Titlivati | तितलीवती | 300030
97 | Lonvangaon | लोनवनगाँव | 300032
98 | Phaguntoli | फागुनटोली | 300185
99 | Mahuagiri | महुआगिरि | 300193
100 | Kirvelkheri | किरवेलखेड़ी | 300000
101 | Charvelkheri | चरवेलखेड़ी | 300001
102 | Tilvanpur | तिलवनपुर | 300002
103 | Dorvanganj | दोरवनगंज | 300003
104 | Parvelganj | परवेलगंज | 300004
105 | Chitrelgarh | चित्रेलगढ़ | 300005
106 | Jamrelsarai | जमरेलसराय | 300006
107 | Chamelibari | चमेलीबारी | 300008
108 | Ranvelgarh | रनवेलगढ़ | 300009
109 | Shitalrauli | शीतलरौली | 300010
110 | Kundrelpur | कुंदरेलपुर | 300011
111 | Bargadbari | बरगदबारी | 300012
112 | Nimrelkheri | निमरेलखेड़ी | 300013
113 | Tilvangarh | तिलवनगढ़ | 300014
114 | Kasrelnagar | कसरेलनगर | 300015
115 | Sorvanpur | सोरवनपुर | 300016
116 | Ujalatoli | उजालाटोली | 300017
117 | Kadamrauli | कदमरौली | 300018
118 | Shikharkot | शिखरकोट | 300019
119 | Shishamghat | शीशमघाट | 300020
120 | Anarbari | अनारबारी | 300021
121 | Kundrelnagar | कुंदरेलनगर | 300022
122 | Saraskot | सारसकोट | 300023
123 | Pilvangarh | पिलवनगढ़ | 300024
124 | Imlisarai | इमलीसराय | 300025
125 | Nimrelgarh | निमरेलगढ़ | 300026
126 | Tamrelgaon | तमरेलगाँव | 300027
127 | Dumrelsarai | दुमरेलसराय | 300028
128 | Umrelgaon | उमरेलगाँव | 300029
129 | Sahelnagar | सहेलनगर | 300030
130 | Mainarauli | मैनारौली | 300032
131 | Kasrelkot | कसरेलकोट | 300185
132 | Dorvangaon | दोरवनगाँव | 300193
133 | Tamrelnagar | तमरेलनगर | 300000
134 | Belmorganj | बेलमोरगंज | 300001
135 | Charvelnagar | चरवेलनगर | 300002
136 | Ketkitoli | केतकीटोली | 300003
137 | Koyaltalai | कोयलतलाई | 300004
138 | Nervankheri | नेरवनखेड़ी | 300005
139 | Badalsarai | बादलसराय | 300006
140 | Gendakot | गेंदाकोट | 300008
141 | Jorvanpur | जोरवनपुर | 300009
142 | Dhuptal | धूपताल | 300010
143 | Jamunsarai | जामुनसराय | 300011
144 | Pilvanpur | पिलवनपुर | 300012
145 | Gorvelkheri | गोरवेलखेड़ी | 300013
146 | Kamrelgaon | कमरेलगाँव | 300014
147 | Ranvelganj | रनवेलगंज | 300015
148 | Bhimrelganj | भीमरेलगंज | 300016
149 | Nandrelkheri | नंदरेलखेड़ी | 300017
150 | Lahartal | लहरताल | 300018
151 | Hirantalai | हिरणतलाई | 300019
152 | Parvelnagar | परवेलनगर | 300020
153 | Sawankund | सावनकुंड | 300021
154 | Somlorgarh | सोमलोरगढ़ | 300022
155 | Dharvanpur | धरवनपुर | 300023
156 | Nargistal | नरगिसताल | 300024
157 | Jasvelnagar | जसवेलनगर | 300025
158 | Gendamoli | गेंदामोली | 300026
159 | Bhadrelgaon | भदरेलगाँव | 300027
160 | Amalkund | अमलकुंड | 300028
161 | Mandrelkheri | मंदरेलखेड़ी | 300029
162 | Semalgiri | सेमलगिरि | 300030
163 | Maltighat | मालतीघाट | 300032
164 | Sindrelgaon | सिंदरेलगाँव | 300185
165 | Bargadtal | बरगदताल | 300193
166 | Mainaghat | मैनाघाट | 300000
167 | Davrelnagar | दवरेलनगर | 300001
168 | Velkarkheri | वेलकरखेड़ी | 300002
169 | Belankheri | बेलनखेड़ी | 300003
170 | Palashkund | पलाशकुंड | 300004
201 | Urban Development Authority | शहरी विकास प्राधिकरण | 300008
999 | Demo Municipality | डेमो नगरपालिका | 300008
`;

/** A development authority and the demo municipality: they only stand in requests, and lie in the portal's city. */
const NOT_OFFERED = [201, 999];
/**
 * Must equal 301000 plus the code of an offered municipality, because no city entry is made for
 * this id on its own. Here it is municipality 8, Sahelgarh, whose district 300008 is also the one
 * given for 201 and 999.
 */
const PORTAL_CITY = 301008;

/**
 * English first, then the regional name, the order in which lookUp picks by language.
 */
const OTHER_TOWN = ['Other town or village', 'अन्य शहर या गाँव'];

/** The lists of places that all departments share. */
export const PLACES: Department = {
  controls: '',
  dropDowns: `
1 | CMN_ULB_MST | whole
2 | CMN_GEOGRAPHIC_LOC_DTL
3 | CMN_GEOGRAPHIC_LOC_DTL
6 | CMN_COUNTRY_MST | whole
7 | CMN_STATE_MST
8 | CMN_DISTRICT_MST
9 | CMN_CITY_MST
47 | CMN_GEOGRAPHIC_LOC_MST
`,
};

/** The English names by code. */
export function municipalityNames(): Record<string, string> {
  // Takes just the first two fields of each line. NOT_OFFERED is not applied, so 201 and 999 have
  // names here too.
  return Object.fromEntries(readLines(MUNICIPALITIES).map(([code, name]) => [code, name]));
}

/** Every place as the lists, the choosers and the address look-up read it. */
export function placeRows(): Row[] {
  // Vandara's own entry comes from stateRows but its districts and cities come from
  // municipalityRows, so leaving out either part breaks the chain of parents.
  return [...countryRows(), ...stateRows(), ...municipalityRows()];
}

/**
 * Builds one entry of the list named by code. The id must be unique within that list; parent is
 * the id of the entry above, or null at the top of a chain, as for countries and municipalities.
 * Only zoneRows fills ulb, which ties zones and wards to their municipality.
 */
function lookUp(code: string, id: number, names: string[], parent: number | null, ulb: number | null = null): Row[] {
  // Languages are numbered from 1 and names from 0, hence the minus one. The rows of one entry
  // differ only in name and language.
  return LANGUAGES.map((language) => ['CMN_LOOKUP_MST', id, parent, code, names[language - 1], null, language, ulb]);
}

/**
 * Ids follow the position in OTHER_COUNTRIES: index 86 gets 87 and index 87 gets 89, so 88 stays
 * unused. Inserting a country shifts the id of every one after it.
 */
function countryRows(): Row[] {
  return [
    ...lookUp('CMN_COUNTRY_MST', INDIA, ['India', 'भारत'], null),
    // 88 is India's place in the alphabet.
    ...readLines(OTHER_COUNTRIES).flatMap((names, i) => lookUp('CMN_COUNTRY_MST', i < 87 ? i + 1 : i + 2, names, null)),
  ];
}

/**
 * In each group the head gives the state's id and names, and the lines give its districts. A line
 * without a town of its own uses the district's names for the town as well.
 */
function stateRows(): Row[] {
  return [
    ...lookUp('CMN_STATE_MST', VANDARA, ['Vandara', 'वंदारा'], INDIA),
    ...readGroups(OTHER_STATES).flatMap(({ head: [id, ...names], lines }) => [
      ...lookUp('CMN_STATE_MST', Number(id), names, INDIA),
      ...lines.flatMap(([number, name, regional, town = name, regionalTown = regional]) => {
        // For district 3 of state 5 this is 30005, giving district 332005, its town 333005 and its
        // "other" entry 334005. The ids stay distinct as long as state ids are below 1000.
        const place = 10000 * Number(number) + Number(id);
        return [
          ...lookUp('CMN_DISTRICT_MST', 302000 + place, [name, regional], Number(id)),
          ...lookUp('CMN_CITY_MST', 303000 + place, [town, regionalTown], 302000 + place),
          ...lookUp('CMN_CITY_MST', 304000 + place, OTHER_TOWN, 302000 + place),
        ];
      }),
    ]),
  ];
}

/**
 * Line order matters here: codes 1 to 33 each open a new district, so Torvanpur names district
 * 300000 and Sindrelganj, code 34, only adds a city to it.
 */
function municipalityRows(): Row[] {
  // Created anew on each call, so a second call yields the district entries again.
  const districts = new Set<number>();
  return readLines(MUNICIPALITIES).flatMap(([id, english, regional, district]): Row[] => {
    // Converted to a number because includes compares strictly, and the text "201" would not match
    // the 201 in NOT_OFFERED.
    const code = Number(id);
    const names = [english, regional];
    const isOffered = !NOT_OFFERED.includes(code);
    // Municipality 34 gets city 301034. Those not offered borrow the portal's city, which is why
    // no city entry is made for them below.
    const cityId = isOffered ? 301000 + code : PORTAL_CITY;
    // The first municipality of a district is its chief town and gives it its name.
    const isFirst = !districts.has(Number(district));
    // Must come after the check above; added earlier, the district would always look known and no
    // district of Vandara would be listed.
    districts.add(Number(district));
    // Every municipality gets its own rows, flagged Y or N, and an address, so a request can still
    // refer to one that is not offered. Only offered ones also enter the city and municipality
    // lists and get zones.
    return [
      ...LANGUAGES.map((language): Row =>
        ['CMN_ULB_MST', code, names[language - 1], null, isOffered ? 'Y' : 'N', language]),
      ['ULB_ADDRESS', code, INDIA, VANDARA, Number(district), cityId],
      ...(isFirst ? lookUp('CMN_DISTRICT_MST', Number(district), names, VANDARA) : []),
      ...(isOffered ? [
        ...lookUp('CMN_CITY_MST', cityId, names, Number(district)),
        ...lookUp('CMN_ULB_MST', code, names, null),
        ...zoneRows(code),
      ] : []),
    ];
  });
}

/**
 * The position in this array sets both the zone id and the ward numbers, so swapping the two
 * changes what existing ids mean.
 */
const ZONES = [['East Zone', 'पूर्वी ज़ोन'], ['West Zone', 'पश्चिमी ज़ोन']];

/** Two zones with two wards each; property tax and water read the wards under a list of their own. */
function zoneRows(code: number): Row[] {
  return ZONES.flatMap((names, i) => {
    // Municipality 8 gets zones 8001 and 8002, with wards 80011, 80012, 80021 and 80022. Zones and
    // wards share a list, and their different endings keep them apart. An eleventh zone would
    // break this: for municipality 10 it would be 10011, already a ward of municipality 1.
    const zone = code * 1000 + i + 1;
    // Ward names count on across the zones, East having 1 and 2 and West 3 and 4, while the last
    // digit of the id restarts at 1. The zone itself is entered only under CMN_GEOGRAPHIC_LOC_DTL,
    // though wards in both lists name it as parent.
    return [
      ...lookUp('CMN_GEOGRAPHIC_LOC_DTL', zone, names, code, code),
      ...[1, 2].flatMap((ward) => ['CMN_GEOGRAPHIC_LOC_DTL', 'CMN_GEOGRAPHIC_LOC_MST'].flatMap((list) => lookUp(
        list, zone * 10 + ward, [`Ward ${i * 2 + ward}`, `वार्ड ${i * 2 + ward}`], zone, code))),
    ];
  });
}
