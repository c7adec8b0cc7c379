import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { isFields } from '@/services/unknownValues';
import { HubTopic } from './topics';

const NOT_JSON = Symbol();

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return NOT_JSON;
  }
}

/** The fields of a JSON record as texts, without those that are null; null for anything but a record. */
export function parsePayloadSafely(text: string | undefined): Partial<Record<string, string>> | null {
  const value = parse(text ?? '');
  if (!isFields(value)) return null;
  const present = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(present.map(([name, field]) => [name, String(field)]));
}

/** By what the back end knows a transaction notice. */
export interface TransactionKey {
  dxaNumericId: string;
  categorySubType: string;
}

export function parseHubPayload(payload = ''): TransactionKey {
  if (payload && parse(payload) === NOT_JSON) return { dxaNumericId: payload, categorySubType: '' };
  const { id, sub = '' } = parsePayloadSafely(payload) ?? {};
  return id === undefined
    ? { dxaNumericId: '0', categorySubType: '' }
    : { dxaNumericId: id, categorySubType: sub };
}

/** The back end's ids are numbers above 0. */
export function toNumericId(text: string | null | undefined): number | null {
  const id = Number(text);
  return id > 0 ? id : null;
}

const TOPICS_WITH_ID: readonly string[] = [HubTopic.SERVICES, HubTopic.MARKET_INSIGHTS, HubTopic.TRADE_IDEAS];

export function getPayloadNumericId({ topic, payload }: Pick<InboxNotification, 'topic' | 'payload'>) {
  return TOPICS_WITH_ID.includes(topic) ? toNumericId(payload) : null;
}

export type RichNotificationPayload = Partial<
  Record<
    | 'richMediaURL'
    | 'alternateText'
    | 'richPrimaryCTALabel'
    | 'richPrimaryCTAURL'
    | 'richSecondaryCTALabel'
    | 'richSecondaryCTAURL',
    string
  >
>;

export const hasPrimaryCta = (payload: RichNotificationPayload): boolean =>
  Boolean(payload.richPrimaryCTALabel?.trim() && payload.richPrimaryCTAURL?.trim());

export const hasSecondaryCta = (payload: RichNotificationPayload): boolean =>
  Boolean(payload.richSecondaryCTALabel?.trim() && payload.richSecondaryCTAURL?.trim());

export const isVideoUrl = (url: string): boolean => url.endsWith('.mp4') || url.endsWith('.avi');
