/*
 * Checks the greeting of a remembered client in its masked and plain forms.
 */
import { expect, it } from 'vitest';
import { createWelcomeMessage } from './welcomeMessage';

// 'abcdef12' keeps all but its last four characters; 'ab1' has fewer than four, so only asterisks
// show.
it.each([
  ['maskedName', { fullName: 'Tan Ah Kow ' }, '*Kow'],
  ['maskedName', { fullName: '陳大文' }, '*文'],
  ['maskedName', {}, ''],
  ['maskedUserID', { userId: 'abcdef12' }, 'abcd****'],
  ['maskedUserID', { userId: 'ab1' }, '***'],
  ['name', { customerNickName: 'Kow', customerName1: 'Tan' }, 'Kow'],
  [undefined, { customerName1: 'Tan' }, 'Tan'],
])('welcomes by %s %o as "%s"', (type, client, message) => {
  expect(createWelcomeMessage(type, client)).toBe(message);
});
