import { createHash, randomBytes } from 'node:crypto';
import { Fields, refuse } from './answers';
import { KNOWN_RECORDS } from './known-records';

export const TEST_CODE = '482913';
export const DEMO_PASSWORD = 'Citizen@123';
/** The municipality of the demo citizens: Kirankot. */
export const HOME_ULB = '46';

export interface Citizen {
  userId: string;
  userName: string;
  /** Digest of the password. */
  password: string;
  firstLogin: 'Y' | 'N';
  systemGenPswFlag: 'Y' | 'N';
  /** The profile as it was saved last. */
  profile: Fields;
  notices: Fields[];
}

export function digest(text: string): string {
  return createHash('md5').update(text, 'utf8').digest('hex');
}

/** Everything that one running back end remembers. */
export class State {
  readonly citizens = new Map<string, Citizen>();
  readonly tokens = new Map<string, Citizen>();
  /** Names and numbers to which a one-time code was sent. */
  readonly codes = new Set<string>();
  /** Records of the departments, by kind and number. */
  private readonly records = new Map(Object.entries(structuredClone(KNOWN_RECORDS))
    .map(([kind, known]) => [kind, new Map(Object.entries(known))]));
  private lastNumber = 1000;

  constructor() {
    this.addCitizen('9000000001', { fname: 'Asha', mname: 'Mohan', lname: 'Verma', ulbCode: HOME_ULB }, {});
    this.addCitizen('9000000002', {}, { firstLogin: 'Y' });
    this.addCitizen('9000000003', { fname: 'Ravi', mname: '', lname: 'Joshi', ulbCode: HOME_ULB }, { systemGenPswFlag: 'Y' });
    this.addCitizen('9000000004', { fname: 'Meera', lname: 'Rao', ulbCode: '47' }, {});
  }

  addCitizen(userName: string, profile: Fields, flags: Partial<Citizen>): Citizen {
    const citizen: Citizen = {
      userId: String(700000 + this.citizens.size + 1),
      userName,
      password: digest(DEMO_PASSWORD),
      firstLogin: 'N',
      systemGenPswFlag: 'N',
      profile: { ...emptyProfile(userName), ...profile },
      notices: [],
      ...flags,
    };
    this.citizens.set(userName, citizen);
    return citizen;
  }

  citizen(userName: unknown): Citizen {
    return this.citizens.get(String(userName)) ?? refuse('This user name is not registered');
  }

  /** Whether this is the code that was sent there; it serves once. */
  useCode(receiver: string, code: unknown): boolean {
    return code === TEST_CODE && this.codes.delete(receiver);
  }

  newToken(citizen: Citizen): string {
    const token = randomBytes(24).toString('hex');
    this.tokens.set(token, citizen);
    return token;
  }

  /** A new number, unique over all kinds; some forms want a fixed count of digits after the prefix. */
  number(prefix = '', digits = 0): string {
    return `${prefix}${String(++this.lastNumber).padStart(digits, '0')}`;
  }

  all(kind: string): Map<string, Fields> {
    if (!this.records.has(kind)) {
      this.records.set(kind, new Map());
    }
    return this.records.get(kind)!;
  }

  keep(kind: string, number: string, record: Fields): Fields {
    this.all(kind).set(number, record);
    return record;
  }

  find(kind: string, number: unknown, otherwise: string): Fields {
    return this.all(kind).get(String(number ?? '').trim()) ?? refuse(otherwise);
  }

  /** The same, where a municipality knows only its own. */
  findIn(ulbCode: unknown, kind: string, number: unknown, otherwise: string): Fields {
    const found = this.find(kind, number, otherwise);
    return String(found['ulbCode'] ?? found['UlbCode']) === String(ulbCode) ? found : refuse(otherwise);
  }
}

function emptyProfile(userName: string): Fields {
  const address = (kind: string, id: number) => ({
    [`${kind}AddressId`]: String(id),
    [`${kind}AddressLine1`]: '12 Lake View',
    [`${kind}AddressLine2`]: 'Station Road',
    [`${kind}LandMark`]: 'Near the library',
    [`${kind}AreaName`]: 'Old Town',
    [`${kind}Country`]: '100000',
    [`${kind}State`]: '11',
    [`${kind}District`]: '300013',
    [`${kind}City`]: '301046',
    [`${kind}StateName`]: '',
    [`${kind}CityName`]: '',
    [`${kind}Pincode`]: '390046',
  });
  return {
    userName,
    ulbCode: '200',
    fname: '',
    mname: '',
    lname: '',
    mobileNo: /^\d+$/.test(userName) ? userName : '',
    emailId: userName.includes('@') ? userName : `citizen${userName.slice(-1)}@example.com`,
    notification: 'Y',
    secretQueCode: '323',
    secretAnswer: 'blue',
    salutationCode: '',
    dob: '1988-04-12',
    gender: '',
    ...address('present', 501),
    ...address('permanent', 502),
  };
}
