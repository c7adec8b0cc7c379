import type { PartyCifRecord } from '../api';
import { formatCifNumber, formatClientTimestamp, formatPhoneWithCallingCode } from './clientFormats';
import { type ClientSubscriptions, mapSubscriptions } from './subscriptions';

export const CLIENT_TABS = ['registered', 'unregistered'] as const;
export type ClientTab = (typeof CLIENT_TABS)[number];

/** What the search reads. */
export interface Client {
  partyName: string;
  partyId: string;
  cifs: readonly { cifNumber: string }[];
}

type RegistrationStatus = 'Registered' | 'Locked' | 'Unregistered';

export interface RegisteredClient extends Client {
  cifs: readonly { cifNumber: string; registered?: boolean }[];
  username: string;
  email: string;
  phone: string;
  lastLogin: string;
  lastFailedLogin: string;
  subscriptions: ClientSubscriptions;
  registrationStatus: RegistrationStatus;
}

export interface UnregisteredClient extends Client {
  cifs: readonly { cifNumber: string; cifEligibility?: boolean }[];
  customerGuid: string;
  email: string;
  emailValidity?: boolean;
  phone: string;
  mobileValidity?: boolean;
  accountStatus: 'cifInactive' | 'invalidContactFormat' | 'unregistered';
}

function toRegistrationStatus({ accountStatus }: PartyCifRecord): RegistrationStatus {
  if (accountStatus === 'REGISTERED') return 'Registered';
  return accountStatus === 'LOCKED' ? 'Locked' : 'Unregistered';
}

function toUnregisteredAccountStatus(party: PartyCifRecord): UnregisteredClient['accountStatus'] {
  if (!party.cifList?.some(({ cifEligibility }) => cifEligibility)) return 'cifInactive';
  const isFaulty = party.emailValidity === false || party.mobileValidity === false;
  return isFaulty ? 'invalidContactFormat' : 'unregistered';
}

function readParty(party: PartyCifRecord) {
  return {
    partyName: party.partyName ?? '',
    partyId: party.partyID ?? '',
    cifs: (party.cifList ?? []).map((cif) => ({ ...cif, cifNumber: formatCifNumber(cif) })),
    email: party.email ?? '',
    phone: formatPhoneWithCallingCode(party.callingCode, party.mobileNumber),
  };
}

export function toRegisteredClients(parties: readonly PartyCifRecord[]): RegisteredClient[] {
  return parties
    .filter((party) => toRegistrationStatus(party) !== 'Unregistered')
    .map((party) => ({
      ...readParty(party),
      username: party.userName ?? '',
      lastLogin: formatClientTimestamp(party.lastSuccessfulLoginTS),
      lastFailedLogin: formatClientTimestamp(party.lastFailedLoginTS),
      subscriptions: mapSubscriptions(party),
      registrationStatus: toRegistrationStatus(party),
    }));
}

export function toUnregisteredClients(parties: readonly PartyCifRecord[]): UnregisteredClient[] {
  return parties
    .filter((party) => toRegistrationStatus(party) === 'Unregistered')
    .map((party) => ({
      ...readParty(party),
      customerGuid: party.customerGUID ?? '',
      emailValidity: party.emailValidity,
      mobileValidity: party.mobileValidity,
      accountStatus: toUnregisteredAccountStatus(party),
    }));
}

/** The case counts in party ids alone. */
export function filterClientsBySearch<Row extends Client>(
  rows: readonly Row[],
  query: string,
): readonly Row[] {
  if (!query) return rows;
  const lowered = query.toLowerCase();
  const holdsQuery = (text: string) => text.toLowerCase().includes(lowered);
  return rows.filter(
    ({ partyName, partyId, cifs }) =>
      holdsQuery(partyName) || partyId.includes(query) || cifs.some(({ cifNumber }) => holdsQuery(cifNumber)),
  );
}

/** A party may be listed twice, or without an id. */
export const toRowKey = ({ partyId }: Client, place: number) => `${partyId} ${place}`;
