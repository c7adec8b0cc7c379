/*
 * Puts together canned answers for the chat token, the unread counts and the preferences, and
 * picks a set of them for each market listed at the end. Each table is keyed by base path plus
 * service path, so several can be spread into one.
 */
import { Market } from '@/services/environment/environment';
import type { MockConfig, MockHandler } from '@/services/mock/records';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';
import { CustomerPreferenceOperation } from './useCustomerPreference';

const chatToken: MockConfig = {
  [BASE_PATH.SECURITY + SHARED_API_PATHS.RELVO_TOKEN_SERVICES]: succeed({
    accessToken: 'bW9jay1j'.repeat(13),
  }),
};

/**
 * Only one of the two chats has unread messages here.
 */
const unreadCount: MockConfig = {
  [BASE_PATH.WEALTH + SHARED_API_PATHS.UNREAD_MESSAGE_COUNT]: succeed({ relvo: 0, c2Chat: 2 }),
};

const ACCEPTED_TERMS = [
  { id: 'sensitive', value: '20250906' },
  { id: 'thirdPartyDisclosure', value: '20250401' },
  { id: 'CFCA', value: '20220101' },
];

/**
 * The body arrives as JSON text. A fetch gets the fixed list of terms and any other operation a
 * plain success. Nothing is stored, so a fetch after an update still returns the same list.
 */
export const answerPreferences: MockHandler = (_, { requestBody }) => {
  const isFetch = JSON.parse(requestBody).operation === CustomerPreferenceOperation.FETCH;
  return {
    status: '1',
    data: { customerPreferences: isFetch ? ACCEPTED_TERMS : [{ operation: 'SUCCESS' }] },
  };
};

/** What the mock environment answers to the calls around chats and the client's preferences. */
export const communicationMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: { ...chatToken, ...unreadCount },
  [Market.AE]: chatToken,
  [Market.CN]: { [BASE_PATH.SECURITY + SHARED_API_PATHS.CUSTOMER_PREFERENCE]: answerPreferences },
  [Market.TW]: { ...chatToken, ...unreadCount },
};
