import { LANGUAGES, Row } from './rows';

const FIRST_YEAR = 1980;
/** The lists are filled when the app is installed, and used for years: the forms leave out what is still to come. */
const YEARS_AHEAD = 5;

/** Loaded licences carry these ids: they follow no single rule. */
function yearId(year: number): number {
  if (year >= 2007) {
    return year - 1987;
  }
  if (year >= 2001) {
    return year - 2000;
  }
  if (year >= 1999) {
    return year - 1991;
  }
  return year >= 1989 ? 2008 - year : year - 1906;
}

/** Years in which a qualification can have been won. The rules calculate with the names: they are bare years. */
export function yearRows(): Row[] {
  const count = new Date().getFullYear() - FIRST_YEAR + 1 + YEARS_AHEAD;
  const years = Array.from({ length: count }, (_, i) => FIRST_YEAR + i);
  return years.flatMap((year, i) => LANGUAGES.map((language): Row =>
    ['CMN_LOOKUP_MST', yearId(year), null, 'SGVC_FIN_YEAR_MST', String(year), i + 1, language, null]));
}

const CIVIL = ['Bachelor of Civil Engineering', 'सिविल इंजीनियरिंग स्नातक'];
const CIVIL_DIPLOMA = ['Diploma in Civil Engineering', 'सिविल इंजीनियरिंग डिप्लोमा'];

/** Two qualifications for each type of licence; a developer needs none. */
const QUALIFICATIONS: { licences: number[]; names: string[][] }[] = [
  {
    licences: [1300090],
    names: [['Bachelor of Architecture', 'वास्तुकला स्नातक'], ['Master of Architecture', 'वास्तुकला स्नातकोत्तर']],
  },
  {
    licences: [1300091, 1300092, 1300093, 1300094],
    names: [CIVIL, ['Master of Structural Engineering', 'स्ट्रक्चरल इंजीनियरिंग स्नातकोत्तर']],
  },
  { licences: [1300095, 1300096, 1300097], names: [CIVIL, CIVIL_DIPLOMA] },
  {
    licences: [1300098, 1300099, 1300100, 1300101],
    names: [CIVIL_DIPLOMA, ['Building trade certificate', 'निर्माण कार्य का प्रशिक्षण प्रमाण पत्र']],
  },
  {
    licences: [1300103],
    names: [['Bachelor of Fire Engineering', 'अग्नि इंजीनियरिंग स्नातक'], ['Diploma in Fire Safety', 'अग्नि सुरक्षा डिप्लोमा']],
  },
];

export function qualificationRows(): Row[] {
  return QUALIFICATIONS.flatMap(({ licences, names }) => licences.flatMap((licence) => names.flatMap((name, i) => {
    // 1309001 is the first qualification of licence type 1300090.
    const id = 1300000 + (licence % 1000) * 100 + i + 1;
    return LANGUAGES.map((language): Row =>
      ['CMN_LOOKUP_MST', id, licence, 'BPM_QUALIFICATION_MASTER', name[language - 1], i + 1, language, null]);
  })));
}
