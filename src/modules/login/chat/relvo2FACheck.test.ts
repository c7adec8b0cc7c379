import { expect, it } from 'vitest';
import { readRelvo2FACheck } from './relvo2FACheck';

const confirm = { event_type: 'confirm_transaction' };

it.each([
  [{ event_type: 'page_action', request_id: 'r1' }, 'approve'],
  [{ ...confirm, binder_id: 'b1', request_id: 'r1' }, 'ask'],
  [JSON.stringify({ ...confirm, request_id: 'r1' }), 'ask'],
  [{ ...confirm, binder_id: 'b1', request_id: 7 }, 'ask'],
  [{ ...confirm, binder_id: 'b1' }, 'approve'],
  [{ ...confirm, binder_id: {} }, 'refuse'],
  [confirm, 'refuse'],
  ['not readable', 'refuse'],
  [undefined, 'refuse'],
])('settles %j: %s', (payload, decision) => {
  expect(readRelvo2FACheck(payload).decision).toBe(decision);
});
