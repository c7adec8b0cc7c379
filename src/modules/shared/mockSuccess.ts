import type { MockHandler } from '@/services/mock/records';

/** What the mock environment answers to a call that succeeds; some answers carry an error record all the same. */
export const succeed =
  (data?: object, error?: object): MockHandler =>
  () => ({
    status: '1',
    ...(data && { data }),
    ...(error && { error }),
    message: 'success',
    currentTimestamp: '2024-11-19T07:14:53.712+0000',
  });
