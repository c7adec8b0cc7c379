import { MOCK_TIMESTAMP } from '@/services/private-bank/mockEnvelopes';

/** An answer of the experience back end. */
export const restAnswer = (data: unknown, fields: object = {}) => ({
  status: '1',
  data,
  currentTimestamp: MOCK_TIMESTAMP,
  ...fields,
});
