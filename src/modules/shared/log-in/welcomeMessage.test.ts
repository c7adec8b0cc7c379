import { expect, it } from 'vitest';
import { createWelcomeMessage, maskLastFour } from './welcomeMessage';

it.each([
  ['maskedName', 'Tan Ah Kow ', '*Kow'],
  ['maskedName', '陳大文', '*文'],
  ['maskedName', undefined, ''],
  ['maskedUserID', 'Tan', 'abcd****'],
  ['name', 'Tan', 'Kow'],
  [undefined, 'Tan', 'Kow'],
])('welcomes by %s the client %s as "%s"', (type, fullName, message) => {
  expect(createWelcomeMessage(type, { name: 'Kow', fullName, maskedUserId: 'abcd****' })).toBe(message);
});

it.each([
  ['abcdef12', 'abcd****'],
  ['ab1', '***'],
])('hides the end of %s', (userId, masked) => {
  expect(maskLastFour(userId)).toBe(masked);
});
