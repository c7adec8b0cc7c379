/**
 * Turns the status text of a transaction into a badge look and a label. Both exported functions
 * share one lookup that ignores case and outer blanks, so look and label are drawn from the same
 * entry. A status that the map lacks gets the default badge and keeps its own text.
 */
export type BadgeStyle = 'rejected' | 'success' | 'blue' | 'expired' | 'default';

/** By status in lower case: the look of its badge, and the key of its text where it has one. */
const STATUSES = new Map<string, { style: BadgeStyle; textKey?: string }>([
  ['rejected', { style: 'rejected', textKey: 'statusRejected' }],
  ['fully filled', { style: 'success', textKey: 'statusFullyFilled' }],
  ['executed', { style: 'success' }],
  ['filled', { style: 'success' }],
  ['accepted', { style: 'success', textKey: 'statusAccepted' }],
  ['partial filled', { style: 'blue', textKey: 'statusPartiallyFilled' }],
  ['partially filled', { style: 'blue', textKey: 'statusPartiallyFilled' }],
  ['triggered', { style: 'blue', textKey: 'statusTriggered' }],
  ['share delivery', { style: 'blue' }],
  ['knocked out', { style: 'blue' }],
  ['scheduled for ipo', { style: 'blue' }],
  ['expired', { style: 'expired', textKey: 'statusExpired' }],
  ['cancelled', { style: 'expired', textKey: 'statusCancelled' }],
]);

/**
 * The map's keys must be lower case to be found: " Partially Filled " is looked up as "partially
 * filled".
 */
const find = (status: string) => STATUSES.get(status.trim().toLowerCase());

export const statusBadgeStyle = (status: string): BadgeStyle => find(status)?.style ?? 'default';

export function translateTransactionStatus(status: string, t: (key: string) => string): string {
  const key = find(status)?.textKey;
  // A known status without a text key, such as "Executed", also comes back just as it was given.
  return key ? t(key) : status;
}
