import { afterEach, expect, it, vi } from 'vitest';
import type { ConfigurationService } from '../ConfigurationService';
import { PlaceholderFunctionEvaluator } from './PlaceholderFunctionEvaluator';

const service = {
  useTranslations: (key: string) => `text of ${key}`,
  saveCountry: vi.fn(),
} as unknown as ConfigurationService;
/**
 * `saveCountry` exists on the service but is not listed in `appFunctions`, which lets the second
 * table prove that the list decides.
 */
const evaluator = new PlaceholderFunctionEvaluator({
  service,
  translations: { card: { title: 'Card' } },
  appFunctions: ['useTranslations'],
});

afterEach(() => {
  document.body.innerHTML = '';
});

// Results keep their type, as `LogicalNOT` gives true and not a text. `card.toString.name` is
// empty because inherited members don't count as translations.
it.each([
  ["getDomQuerySelector(('[data-analytics-id=2_x]')?.textContent)", 'Pay'],
  ["getDomQuerySelector(('[data-analytics-id=2_x]')?.getAttribute('data-analytics-text'))", 'Pay now'],
  ["getDomQuerySelector(('[data-analytics-id=none]')?.textContent)", ''],
  ["getDomQuerySelector(('[')?.textContent)", ''],
  ["Ternary(getDomElementById(('flag')?.textContent), 'on', 'off')", 'on'],
  ["LogicalNOT(getDomQuerySelector(('[data-analytics-id=none]')))", true],
  ["LogicalOR('', 'na')", 'na'],
  ["LogicalAND(getDomElementById(('flag')), 'yes')", 'yes'],
  ['deposit: + useTranslations(pages.empty)', 'deposit:text of pages.empty'],
  ['getTranslation(card.title)', 'Card'],
  ['getTranslation(card.toString.name)', ''],
  ['getTranslation', ''],
])('evaluates %s', (text, value) => {
  // The id begins with a digit, which CSS doesn't accept in an unquoted attribute value; the rows
  // still expect the element to be found.
  document.body.innerHTML = `<b id="flag">1</b><p data-analytics-id="2_x" data-analytics-text="Pay now">Pay</p>`;
  expect(evaluator.handleFunctions(text)).toBe(value);
});

it.each([
  ["getDomQuerySelector(('body')?.insertAdjacentHTML('beforeend'))"],
  ["getDomQuerySelector(('body')?.remove())"],
  ['LogicalOR(saveCountry(getTranslation), constructor(getTranslation))'],
  ['Total: getTranslation(card.title)'],
])('calls nothing but the listed functions: %s', (text) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Comparing the whole markup before and after would reveal an inserted or removed element.
  const page = document.documentElement.outerHTML;
  expect(evaluator.handleFunctions(text)).toBe('');
  expect(document.documentElement.outerHTML).toBe(page);
  expect(service.saveCountry).not.toHaveBeenCalled();
  // The `getDom` rows fail silently, the "Total" text warns once, and the `LogicalOR` row warns
  // twice, for `saveCountry` and `constructor`.
  expect(warn.mock.calls.length).toBe(text.startsWith('getDom') ? 0 : text.startsWith('Total') ? 1 : 2);
});
