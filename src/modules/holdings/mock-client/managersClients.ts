/*
 * Generates the registered and unregistered clients of a relationship manager, working out each
 * field from the client's index instead of drawing it at random. `getDashboard` builds the list
 * for one tab; both kinds of client get names, ids and contact data from `createParty` and then
 * add or replace what is special to their tab. Apart from the login times, which count back from
 * the start of today, an index gives the same client on each call.
 */
import dayjs from 'dayjs';
import type { PartyCifRecord, RmDashboardResponse, SendClientTokenRequest } from '../api';
import type { ClientTab } from '../clients/clientRecords';

const GIVEN_NAMES = [
  'Amara',
  'Benedict',
  'Cordelia',
  'Dashiell',
  'Eleni',
  'Farid',
  'Greta',
  'Hiro',
  'Imogen',
];
/**
 * Nine given and ten family names have no common divisor, so a pair comes back only after 90
 * clients. The default 60 registered and 20 unregistered ones stay below that.
 */
const FAMILY_NAMES = [
  'Alderwick',
  'Brennock',
  'Castellane',
  'Dunmarrow',
  'Eskerley',
  'Fairwater',
  'Gallowmere',
  'Hartwhistle',
  'Inverlock',
  'Jessamy',
];
const CENTRES = ['HK', 'SN', 'JE', 'UK'];
/**
 * Some lists have a space after the comma and some don't, so whoever splits them has to trim the
 * parts.
 */
const PUBLICATIONS = ['VLM,BQL', '', 'VLM,BQL,TLMS,QN,PXP,MRN,MRNL', 'MRNL', 'TLMS, QN', 'PXP,MRN'];

const REGISTERED_COUNT = 60;

/**
 * Starts again from the front when the index passes the end.
 */
const pick = (texts: readonly string[], index: number) => texts[index % texts.length] ?? '';

type NamedParty = readonly [name: string, mailbox: string];

/** In place of the usual name and mailbox, by the client's place in his list. */
const NAMES: Readonly<Record<ClientTab, Readonly<Record<number, NamedParty>>>> = {
  registered: {
    1: ['陳曉嵐 CHAN Hiu Laam', 'hiulaam.chan'],
    3: [
      'The Harbourlight Family Foundation for Education and the Arts of the Greater Southern Archipelago Limited',
      'office.harbourlight',
    ],
    12: ['林致远', 'zhiyuan.lin'],
  },
  unregistered: {
    0: ['Ottoline Quarrender', 'ottoline.quarrender'],
    1: ['黃思穎 WONG Sze Wing', 'szewing.wong'],
    4: [
      'Cedarhurst Nominees and Fiduciary Services (Channel Islands) Limited as Trustee of the Velmont Settlement',
      'trustees.cedarhurst',
    ],
  },
};

/** The link for this client can't be sent: the second one of the unregistered. */
const UNREACHABLE_PARTY = 'P700002';

/** What keeps clients from registering, in turn; the first two of each round have no such thing. */
const OBSTACLES: readonly PartyCifRecord[] = [
  {},
  {},
  { email: 'office.at.mail.example', emailValidity: false },
  { cifList: [{ investmentCenter: 'SN', cifNumber: '208841', cifEligibility: false }] },
  { mobileNumber: '+852 55', mobileValidity: false },
  {},
  { email: null, emailValidity: false, mobileNumber: null, mobileValidity: false },
];

function createParty(tab: ClientTab, index: number): PartyCifRecord {
  const isRegistered = tab === 'registered';
  // Six digits in either range, which fill the last block of the GUID to its twelve characters.
  const number = (isRegistered ? 100_001 : 700_001) + index;
  // The unregistered clients go on where the default registered ones stop, so the two tabs don't
  // show the same names: index 2 becomes person 62, Imogen Castellane.
  const person = isRegistered ? index : index + REGISTERED_COUNT;
  const [given, family] = [pick(GIVEN_NAMES, person), pick(FAMILY_NAMES, person)];
  const [name, mailbox] = NAMES[tab][index] ?? [`${given} ${family}`, `${given}.${family}`.toLowerCase()];
  // Eight digits, with the fourth telling the tabs apart: index 7 gives 55500007 or 55510007.
  const digits = `555${isRegistered ? 0 : 1}${String(index).padStart(4, '0')}`;
  // Clients have one, two or three CIFs in turn, and a third one is neither registered nor
  // eligible. Odd indexes carry the calling code within the mobile number, even ones don't, so
  // readers meet both forms.
  return {
    customerGUID: `00000000-0000-4000-8000-000000${number}`,
    partyName: name,
    partyID: `P${number}`,
    cifList: Array.from({ length: (index % 3) + 1 }, (_, place) => ({
      investmentCenter: pick(CENTRES, index + place),
      cifNumber: String(number + (place + 1) * 41_000),
      registered: isRegistered && place < 2,
      cifEligibility: place < 2,
    })),
    userName: isRegistered ? `${mailbox.replace(/\..*/, '')}_${index + 1}` : null,
    email: `${mailbox}@mail.example`,
    emailValidity: true,
    callingCode: '+852',
    mobileNumber: index % 2 ? `+852${digits}` : digits,
    mobileValidity: true,
  };
}

function createRegistered(index: number): PartyCifRecord {
  // Counting from midnight keeps the times unchanged during a day. The first client's 217 minutes
  // lead to 20:23 on the evening before.
  const ago = (minutes: number) => dayjs().startOf('day').subtract(minutes, 'minute').toISOString();
  return {
    ...createParty('registered', index),
    lastSuccessfulLoginTS: ago(217 + index * 1_733),
    lastFailedLoginTS: index % 4 === 1 ? null : ago(4_001 + index * 2_917),
    emailAlerts: index % 2 === 0,
    pushNotifications: index % 3 === 0,
    pubTypesChecked: pick(PUBLICATIONS, index),
    accountStatus: index % 9 === 4 ? 'LOCKED' : 'REGISTERED',
  };
}

function createUnregistered(index: number): PartyCifRecord {
  // The obstacle is spread after the party so that its fields win; a `cifList` in it replaces the
  // whole list.
  return {
    ...createParty('unregistered', index),
    ...OBSTACLES[index % OBSTACLES.length],
    accountStatus: 'UNREGISTERED',
  };
}

/** The clients of the mock environment's relationship manager. Every name is invented. */
export function getDashboard(tab: ClientTab, registeredCount = REGISTERED_COUNT): RmDashboardResponse {
  // Rounded up, so 60 give 20 and a single registered client still gives one. Both counts go out
  // with either tab.
  const unRegisteredCount = Math.ceil(registeredCount / 3);
  const partyCifList =
    tab === 'registered'
      ? Array.from({ length: registeredCount }, (_, index) => createRegistered(index))
      : Array.from({ length: unRegisteredCount }, (_, index) => createUnregistered(index));
  return { partyCifList, registeredCount, unRegisteredCount };
}

export function sendClientToken({ partyId }: SendClientTokenRequest) {
  // An id that belongs to no client succeeds too.
  return { status: partyId === UNREACHABLE_PARTY ? 'FAILURE' : 'SUCCESS' };
}
