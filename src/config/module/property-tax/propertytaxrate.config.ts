/** One option of a factor; its rate is a text that is shown as it stands. */
export interface Factor {
  /**
   * The key that code compares, such as 'A', 'TENANT' or 'bank'. It has to be unique within its
   * list, while the same key may come back in the list of another property type.
   */
  type: string;
  /**
   * The label for the reader. It may be reworded freely as long as `type` stays.
   */
  value: string;
  /**
   * Convert it before any arithmetic: as texts, '1.25' + '1.00' gives '1.251.00'.
   */
  rate: string;
}

/**
 * The rates of one municipality. The code is a text, so a strict comparison with the number 8 does
 * not find '8'.
 */
export interface PropertyBaseRate {
  ulbCode: string;
  /**
   * One entry for each property type. Their `type` has the same spelling as `propertyType` in
   * PropertyFactors, which is what joins the two tables.
   */
  baseRate: Factor[];
}

export interface PropertyFactors {
  propertyType: string;
  locationType: Factor[];
  /**
   * Unlike a Factor, an age band has no label: whoever shows it must make one from `type`.
   */
  ageFactor: { type: string; rate: string }[];
  occupancyFactor: Factor[];
  buildingUsageFactor: Factor[];
}

/** Rupees for a square metre, by municipality: "code residential/non-residential". */
const BASE_RATES = `
8 10/20; 9 9.31/14.64; 10 7.04/11.11; 11 5/10; 12 7.99/9.32; 13 5.85/11.72; 14 8.8/13.2; 15 4.82/6.43;
16 5.64/8.06; 17 6.44/9.67; 18 5.32/7.99; 19 4.84/8.09; 20 5.62/8.04; 21 4.83/8.05; 22 4.01/6.43; 23 3.63/7.26;
24 4.39/7.31; 25 4.81/6.43; 26 8.06/12.89; 27 6.44/9.67; 28 8.06/14.5; 29 7.26/10.48; 30 4.83/9.67; 31 6.43/8.05;
32 4.39/7.33; 33 6.44/9.67; 34 4.03/6.44; 35 4.43/7.08; 36 4.28/7.07; 37 8.05/16.07; 38 8.06/16.1; 39 4.78/11.7;
40 4.83/9.67; 41 4.82/8; 42 5.5/8.8; 43 9.67/19.33; 44 9.58/19.16; 45 6.66/13.31; 46 6.66/9.32; 47 8.05/12.89;
48 8.8/13.2; 49 6.44/16.1; 50 7.26/12.09; 51 3.99/6.66; 52 4.83/12.08; 53 4.5/7.5; 54 4.03/8.06; 55 11.28/12.49;
56 5.31/8.87; 57 4.81/6.43; 58 8.05/16.1; 59 9.67/16.1; 60 5.64/8.87; 61 4.03/8.06; 62 6.43/9.66; 63 7.99/14.64;
64 6.44/9.68; 65 4.25/8.25; 66 4.32/6.7; 67 4.83/9.67; 68 4.03/6.44; 69 4.83/6.44; 70 4.8/7.99; 71 3.75/7.5;
72 8/12.9; 73 6.44/9.67; 74 7.98/11.26; 75 6.43/9.66; 76 4.83/8.5; 77 5.3/8.86; 78 4.82/8.04; 79 4.01/6.43;
80 7.33/11.72; 81 4.01/6.43; 82 4.02/6.44; 83 4.01/6.43; 84 12.89/19.16; 85 6.45/12.89; 86 3.82/11; 87 4.83/8.05;
88 6.44/10.48; 89 4.03/8.05; 90 6.04/11.28; 91 6.44/8.06; 92 5/8; 93 8.05/11.28; 94 4.02/6.44; 95 7.5/12;
96 7.5/13.5; 97 6.44/11.26; 98 7.5/10.5; 99 6.41/8.05; 100 7.32/11.72; 101 7.33/14.64; 102 8.06/14.5;
103 6.43/12.89; 104 6.44/12.89; 105 4.83/14.4; 106 6.05/9.68; 107 8.06/12.9; 108 6.43/13.7; 109 11.28/16.1;
110 8.06/11.28; 111 9.67/16.1; 112 5.65/10.48; 113 7.33/14.64; 114 4.83/8.06; 115 4.82/8.05; 116 4.03/11.28;
117 4.02/6.43; 118 8.05/12.89; 119 9.67/14.5; 120 6.44/12.89; 121 4.83/11.7; 122 3.33/6.66; 123 4.84/8.05;
124 4.83/8.04; 125 4.82/8.05; 126 4.82/8.06; 127 5/8; 128 8.12/12.91; 129 8.06/12.88; 130 6.44/9.67; 131 6.44/9.67;
132 8/9.66; 133 4.82/9.67; 134 4.83/8.04; 135 4.03/6.44; 136 2.5/4; 137 8.06/9.67; 138 9.67/14.5; 139 7.33/13.18;
140 6.44/12.88; 141 4.83/9.67; 142 6.41/9.68; 143 5.64/9.67; 144 4.03/6.44; 145 9.67/12.89; 146 8.06/12.9;
147 7.26/12.89; 148 5/7; 149 6/8; 150 6.44/12.87; 151 8.06/17.71; 152 6.43/9.67; 153 6.43/9.67; 154 4.72/7.87;
155 3/5; 156 4.8/6.39; 157 3.63/7.26; 158 6.39/11.18; 159 8.06/12.89; 160 8.79/14.64; 161 6.44/9.67; 162 9.67/16.1;
163 9.67/16.1; 164 5.31/12.41; 165 3.63/5.85; 166 13.31/19.97; 167 10/15; 168 7.98/11.97; 169 6.44/8.05;
170 6.44/8.05
`;

/**
 * Runs once, when the module loads. The separator is a semicolon with white space after it, so a
 * line break parts entries as well as a space does. Without `trim` the first code would be a line
 * break and '8'. A semicolon missing at a line's end would join two entries, and the second
 * municipality would be lost; one added after the last entry would stay in its rate, as '8.05;'.
 */
export const PropertyBaseTax: PropertyBaseRate[] = BASE_RATES.trim().split(/;\s+/).map((entry) => {
  // '15 4.82/6.43' becomes '15', '4.82' and '6.43'. The residential rate has to stand before the
  // slash, and a second space after the code would leave it empty.
  const [ulbCode, residential, other] = entry.split(/[ /]/);
  return {
    ulbCode,
    baseRate: [
      { type: 'residential', value: 'Residential', rate: residential },
      { type: 'nonresidential', value: 'Non-Residential', rate: other },
    ],
  };
});

/**
 * Both property types hold this same array, so a change made through one shows in the other.
 * Neighbouring bands may have equal rates but stay separate keys; 'other' takes what the four
 * named bands leave over.
 */
const AGE_FACTOR = [
  { type: '0to10', rate: '1.00' },
  { type: '11to20', rate: '1.00' },
  { type: '21to30', rate: '0.75' },
  { type: '31to40', rate: '0.75' },
  { type: 'other', rate: '0.50' },
];

/**
 * Shared by both property types in the same way as AGE_FACTOR. A let property has the higher rate,
 * 1.25 against 1.00.
 */
const OCCUPANCY_FACTOR: Factor[] = [
  { type: 'SELF', value: 'SELF/मालिक', rate: '1.00' },
  { type: 'TENANT', value: 'TENANT/किराएदार', rate: '1.25' },
];

/** The labels carry both languages: they are the same for every reader. */
export const PropertyTaxRate: PropertyFactors[] = [
  {
    propertyType: 'residential',
    locationType: locations('1.25', '1.00', '0.75'),
    ageFactor: AGE_FACTOR,
    occupancyFactor: OCCUPANCY_FACTOR,
    buildingUsageFactor: [
      { type: 'personal', rate: '1.25', value: 'स्वतंत्र बंगला / Independent bungalow' },
      { type: 'tenement', rate: '1.00', value: 'टेनमेंट, रो हाउस / Tenement, row house' },
      { type: 'flat', rate: '0.75', value: 'फ़्लैट / Flat' },
      { type: 'house', rate: '0.75',
        value: 'पुराने शहर की गलियों के मकान, शहरी इलाके के रिहायशी मकान / House in the old town\'s lanes or in the urban area' },
      { type: 'plot', rate: '0.50', value: 'चॉल, खुला भूखंड / Chawl, open plot' },
      { type: 'xservice', rate: '0.25', value: 'भूतपूर्व सैनिक / Ex-serviceman' },
    ],
  },
  {
    propertyType: 'nonresidential',
    locationType: locations('1.50', '1.25', '1.00'),
    ageFactor: AGE_FACTOR,
    occupancyFactor: OCCUPANCY_FACTOR,
    buildingUsageFactor: [
      { type: 'bank', rate: '4.00',
        value: 'बैंक, पेट्रोल पंप, गोदाम, दफ़्तर, बड़े बिक्री केंद्र, मोबाइल टावर और ऐसे अन्य भवन / Banks, petrol pumps, godowns, '
          + 'offices, large sales centres, mobile towers and the like' },
      { type: 'shop', rate: '3.00',
        value: 'दुकान, होटल, रेस्तराँ, मनोरंजन, सिनेमा, गैराज, लॉज, क्लब, अस्पताल, प्रयोगशाला, कोचिंग और ऐसे अन्य भवन / Shops, hotels, '
          + 'restaurants, entertainment, cinemas, garages, lodges, clubs, hospitals, laboratories, coaching and the like' },
      ...industry(
        ['business1', '2.00', '1-100'], ['business2', '1.50', '101-250'], ['business3', '1.25', '251-500'],
        ['business4', '1.00', '501-1000'], ['business5', '0.75', '1001+']),
      { type: 'openPlot', rate: '0.50', value: 'खुला भूखंड / Open plot' },
      { type: 'education', rate: '1.00',
        value: 'शिक्षा और समाज की संस्थाएँ, स्कूल, कॉलेज, बालवाड़ी, सामुदायिक भवन, मदरसा / Educational and social institutions, schools, '
          + 'colleges, nurseries, community halls, madrasas' },
      { type: 'water', rate: '0.75',
        value: 'प्याऊ, स्नान घाट, पशुओं के आश्रय, धर्मार्थ संस्थाओं के आश्रम और मुफ़्त इलाज / Drinking-water stalls, bathing ghats, '
          + 'animal shelters, homes and free treatment of charitable trusts' },
      { type: 'temple', rate: '0.00',
        value: 'पूजा, दफ़न और दाह संस्कार की जगहें / Places of worship, burial and cremation' },
    ],
  },
];

/**
 * Has to stay a function declaration: PropertyTaxRate calls it further up while the module loads,
 * and a `const` arrow function would not be initialised by then. The three rates are plain texts,
 * so the compiler does not notice if they are swapped. Each call builds a new list; the
 * residential one gets A 1.25, B 1.00 and C 0.75.
 */
function locations(prosperous: string, middle: string, poor: string): Factor[] {
  return [
    { type: 'A', value: 'A (समृद्ध इलाका / prosperous area)', rate: prosperous },
    { type: 'B', value: 'B (मध्यम इलाका / middle area)', rate: middle },
    { type: 'C', value: 'C (ग़रीब इलाका / poor area)', rate: poor },
  ];
}

/** Factories by built-up area. */
function industry(...bands: [type: string, rate: string, squareMetres: string][]): Factor[] {
  // ['business1', '2.00', '1-100'] becomes a factor with rate '2.00' and a label that ends in
  // 'Factory 1-100 sq. m.'. The area goes into the label only, so no limit is left there to
  // compute with.
  return bands.map(([type, rate, area]) => (
    { type, rate, value: `कारख़ाना ${area} वर्ग मीटर / Factory ${area} sq. m.` }));
}
