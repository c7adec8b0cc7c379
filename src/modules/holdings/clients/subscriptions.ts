import type { PartyCifRecord } from '../api';

/** The back end's codes of the research publications, in the order in which they are listed. */
const SUBSCRIPTION_CODES = {
  varnelleAlmanac: 'VLM',
  mirrowenLookout: 'MRNL',
  brisquetLetter: 'BQL',
  mirrowen: 'MRN',
  talmiraSeries: 'TLMS',
  quessaNotes: 'QN',
  pennixPicks: 'PXP',
} as const;
type Publications = Record<keyof typeof SUBSCRIPTION_CODES, boolean>;

/** The flags stand in the order in which they are listed. */
export type ClientSubscriptions = { mobileAlerts: boolean; emailAlerts: boolean } & Publications;

/** Publications reach a client only by one of the two alerts. */
export function mapSubscriptions(party: PartyCifRecord): ClientSubscriptions {
  const mobileAlerts = Boolean(party.pushNotifications);
  const emailAlerts = Boolean(party.emailAlerts);
  const codes =
    mobileAlerts || emailAlerts ? party.pubTypesChecked?.split(',').map((code) => code.trim()) : [];
  const flags = Object.entries(SUBSCRIPTION_CODES).map(([flag, code]) => [
    flag,
    Boolean(codes?.includes(code)),
  ]);
  return { mobileAlerts, emailAlerts, ...(Object.fromEntries(flags) as Publications) };
}
