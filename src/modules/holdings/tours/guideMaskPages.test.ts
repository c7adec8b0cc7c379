/*
 * Checks the number and the first name of the pictures for pairs of language and screen: a phone
 * without pictures in its language gets one fallback, while wide screens fall back to the five
 * English ones.
 */
import { expect, it } from 'vitest';
import { pickGuideMaskPages } from './guideMaskPages';

const phone = { isTabletWidth: false, isLandscape: false };
const upright = { isTabletWidth: true, isLandscape: false };
const sideways = { isTabletWidth: true, isLandscape: true };

it.each([
  ['zh-HK', phone, 5, 'guideMaskPhoneZhHk1'],
  ['vi', phone, 1, 'guideMaskFallback'],
  ['zh-CN', upright, 5, 'guideMaskTabletZhCn1'],
  ['zh-TW', upright, 5, 'guideMaskTabletEn1'],
  ['en', sideways, 5, 'guideMaskLandscapeEn1'],
  ['vi', sideways, 5, 'guideMaskLandscapeEn1'],
] as const)('guides in %s on %o with %i pages', (locale, screen, count, first) => {
  const pages = pickGuideMaskPages(locale, screen);
  expect([pages.length, pages[0]]).toEqual([count, first]);
});
