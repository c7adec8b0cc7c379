import { isFields } from '@/services/unknownValues';

/** What the client confirms in the chat. */
export interface RelvoTransaction {
  /** The chat's binder. */
  binderId: string;
  requestId: string;
}

/** What the chat asks before it carries out something, and how that is settled. */
export interface Relvo2FACheck {
  event: { eventType: string; action: string; transactionType: string };
  /** "approve" at once, "ask" the back end whether a code is needed, or "refuse". */
  decision: 'approve' | 'ask' | 'refuse';
  transaction: RelvoTransaction;
}

const RELVO_CONFIRM_TRANSACTION_EVENT = 'confirm_transaction';

/** Anything but a missing value counts as given: a number must not pass for "no request". */
function toText(value: unknown): string {
  if (value === undefined || value === null) return '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}

/** The phone's chat sends a text. */
function parse(payload: unknown): unknown {
  if (typeof payload !== 'string') return payload;
  try {
    return JSON.parse(payload);
  } catch {
    return undefined;
  }
}

export function readRelvo2FACheck(payload: unknown): Relvo2FACheck {
  const record = parse(payload);
  const fields = isFields(record) ? record : {};
  const event = {
    eventType: toText(fields.event_type),
    action: toText(fields.action),
    transactionType: toText(fields.transaction_type),
  };
  const transaction = { binderId: toText(fields.binder_id), requestId: toText(fields.request_id) };
  return { event, transaction, decision: isFields(record) ? decide(event.eventType, transaction) : 'refuse' };
}

function decide(eventType: string, { binderId, requestId }: RelvoTransaction): Relvo2FACheck['decision'] {
  if (eventType !== RELVO_CONFIRM_TRANSACTION_EVENT) return 'approve';
  if (requestId) return 'ask';
  return binderId && binderId !== '{}' ? 'approve' : 'refuse';
}
