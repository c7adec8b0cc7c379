/*
 * Checks the comparison of versions and the choice of settings by platform.
 */
import { expect, it } from 'vitest';
import { isVersionAtLeast, pickPlatformUpgradeSettings } from './upgradeRules';

// Parts are compared as numbers, so 10 beats 9, and a missing part counts as 0. In "4.0.0-beta2"
// the last part reads as 02, which is more than 1.
it.each([
  ['5.10.0', '5.9.9', true],
  ['5.9.0', '5.9', true],
  ['3.10', '3.10.0', true],
  ['4.0.0-beta2', '4.0.1', true],
  ['3.2.1', '3.10', false],
  ['5.9', '5.9.1', false],
  ['', '1', false],
])('version "%s" against "%s": %s', (current, required, isEnough) => {
  expect(isVersionAtLeast(current, required)).toBe(isEnough);
});

it('gives iPhones their own settings', () => {
  const [iphone, android] = [{ allowedVersion: '1' }, { allowedVersion: '2' }];
  const file = { settings: { wrapper: { iphone, android } } };
  // Compares by identity: the settings are handed on as they are, not copied.
  expect(pickPlatformUpgradeSettings(file, true)).toBe(iphone);
  expect(pickPlatformUpgradeSettings(file, false)).toBe(android);
  expect(pickPlatformUpgradeSettings({ settings: {} }, true)).toBeUndefined();
});
