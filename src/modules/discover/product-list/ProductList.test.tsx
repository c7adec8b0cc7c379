/*
 * Runs the product list against a fake back end and, where needed, a fake phone, then checks what
 * the visitor sees, where links lead and what is reported. `openList` is the usual way in: it
 * serves the catalogue, opens the page with a query and waits for the tabs. The last two tests
 * call the card rules directly, without a screen.
 */
import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { installPhone, openDiscover } from '@kit/renderInDiscover';
import { getAddress, press } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Locale, Market } from '@/services/environment/environment';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { productSchema } from '../records/postLoginRecords';
import { formatNumber, handleCardMode } from './cards/cardRules';

/**
 * `more` is spread last, so a test product can replace a default, such as its address or its
 * button.
 */
const product = (title: string, category: string, subCategory: string, more = {}) => ({
  product: title.toLowerCase(),
  title,
  cta: { title: 'Join', url: `https://bank.example/apply/${title}` },
  'product-url': `https://bank.example/${title}`,
  'product-category': category,
  'product-sub-category': subCategory,
  ...more,
});
/**
 * "Unused" has no product in the catalogue, so its tab must not appear.
 */
const subCategories = ['Travel', 'Debit', 'Unused'].map((name) => ({ name, code: name.toUpperCase() }));
/**
 * The entries cover the special cases: Funds has an app link for its code, Plain has one for its
 * address and no sub-category, Pocket has no button, and Bridge has one benefit more than a card
 * shows.
 */
const CATALOGUE = restAccepted({
  categories: [
    { name: 'Loans', type: 'loan', code: 'LOAN' },
    { name: 'Cards', type: 'card', code: 'CARD', 'sub-categories': subCategories },
    { name: 'Funds', type: 'inv', code: 'duradaze://landing/invest' },
    { name: 'Insurance', type: 'ins', code: 'INS', 'sub-categories': [] },
  ],
  products: [
    product('Plain', 'CARD', '', { 'product-url': 'duradaze://landing/payment' }),
    product('Pocket', 'CARD', 'DEBIT', { cta: null }),
    product('Voyager', 'CARD', 'TRAVEL'),
    product('Bridge', 'LOAN', 'ANY', { benefits: ['1', '2', '3', '4'].map((value) => ({ value })) }),
  ],
});

const readAll = (selector: string) =>
  [...document.querySelectorAll(selector)].map(({ textContent }) => textContent);
/**
 * Headings and cards are both direct children of a section, so the result lists them in the order
 * of the page.
 */
const readList = () => readAll('section > *');

async function openList(query: string) {
  fakeBackEnd(CATALOGUE);
  const page = openDiscover(`/products${query}`);
  // The tabs come from the answer of the back end, so a Cards button means that the catalogue has
  // arrived.
  await screen.findByRole('button', { name: 'Cards' });
  return page;
}

test('groups a category by the sub-tabs that have products, and reports each view and tap under its own names', async () => {
  const { reported } = await openList('?category=card');
  expect(readAll('[data-analytics-id^=discover_subTabBar]')).toEqual(['All', 'Travel', 'Debit', 'Others']);
  // Groups follow the order of the sub-tabs and not of the products: Plain comes first in the
  // catalogue but last here, under Others.
  expect(readList()).toEqual(['Travel', 'Voyager', 'Debit', 'Pocket', 'Others', 'Plain']);
  await press('Debit');
  expect(readList()).toEqual(['Debit', 'Pocket']);
  await press('Loans');
  // The title followed by the first three benefit values; the fourth is cut off. The group has no
  // heading.
  expect(readList()).toEqual(['Bridge123']);
  await press('Insurance');
  screen.getByText('There are no products here at the moment.');

  // A record without a link text is a view. A tap carries the names selected before it, so Debit
  // is reported under "all" and Loans under "debit". The tap on Insurance is missing because Loans
  // has no sub-tab and therefore no second name to report.
  expect(
    reported.map((event) => [event.customLinkText ?? 'view', event.primaryCategory, event.subCategory1]),
  ).toEqual([
    ['view', 'cards', 'all'],
    ['Debit', 'cards', 'all'],
    ['view', 'cards', 'debit'],
    ['Loans', 'cards', 'debit'],
    ['view', 'loans', undefined],
    ['view', 'insurance', undefined],
  ]);
});

test('a card pressed twice opens one modal, whose button reports that product and applies', async () => {
  const { shown, answer } = installPhone();
  const { reported, opened } = await openList('?category=card');
  // Pocket has no button address, so its tap selects it but opens no modal. Voyager then has to
  // replace it as the selected product.
  await press('Pocket');
  await press('Voyager');
  await press('Voyager');
  // The single entry shows that the second tap on Voyager was dropped while the modal was up. The
  // title is one blank because the product's page has none.
  expect(shown).toEqual([
    {
      url: 'https://bank.example/Voyager',
      title: ' ',
      buttons: [
        {
          label: 'Join',
          style: 'primary',
          result: 'BUTTON_APPLY_NOW',
          target: 'https://bank.example/apply/Voyager',
        },
      ],
      currentCategory: 'Cards',
      currentSubCategory: 'All',
    },
  ]);
  // Link and report follow only once the modal has been answered.
  await answer();
  expect(opened).toEqual(['https://bank.example/apply/Voyager']);
  expect(reported.slice(-2)).toMatchObject([
    { entryPoint: 'web_discover_CARD_voyager_applynow' },
    { customLinkText: 'Join', screenName: 'voyager', primaryCategory: 'cards', subCategory1: 'all' },
  ]);
});

// Funds is a category tab and Plain a card. Both lead away from the list instead of selecting a
// tab or opening a page.
test.each([
  ['Funds', '/landing/invest'],
  ['Plain', '/landing/payment'],
])('%s, which is only a link, leads to %s', async (name, address) => {
  await openList('?category=card');
  await press(name);
  expect(getAddress()).toBe(address);
});

test('an unknown category gives the first', async () => {
  await openList('?category=boats');
  screen.getByRole('button', { name: 'Loans', pressed: true });
});

test.each([
  [Locale.EN, 'Try again'],
  [Locale.ZH_HK, '再試一次'],
])('a failure is told, also in a market without texts of its own: "%s" has "%s"', async (locale, retry) => {
  useLocaleStore.getState().setLocale(locale);
  // The locale store outlives the test, so it is set back even when an expectation fails.
  onTestFinished(() => useLocaleStore.getState().setLocale(Locale.EN));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The first request fails and the second, made by the retry button, gets the catalogue.
  fakeBackEnd({ status: 500 }, CATALOGUE);
  openDiscover('/products', { market: Market.HK });
  // The message stays English under both locales, while the button's text follows the locale.
  expect((await screen.findByRole('alert')).textContent).toMatch(/^We are currently/);
  screen.getByText('Product Solutions');
  await press(retry);
  await screen.findByText('Loans');
  expect(screen.queryByRole('alert')).toBeNull();
});

// Two benefits give a benefit card even with empty labels, and the picture decides which kind. A
// single benefit needs a label to get the default card, picture or not. Otherwise only the
// description is left.
test.each([
  [['', ''], 'card.png', 'benefitImageCard'],
  [['Rate', 'Fee'], '', 'benefitCard'],
  [['Rate'], 'card.png', 'defaultCard'],
  [[''], '', 'describeCard'],
  [[], '', 'describeCard'],
])('benefits labelled %j with the picture %j give a %s', (labels, picture, mode) => {
  const benefits = labels.map((label) => ({ label }));
  expect(handleCardMode(productSchema.parse({ benefits, 'product-image': picture }))).toBe(mode);
});

test('a value is cut into its numbers and texts', () => {
  // Separators inside a number stay with it, while the full stop after "7%" does not. No character
  // is lost: the pieces joined give the input again.
  expect(formatNumber('₹1,000.50 or 7%.')).toEqual(['₹', '1,000.50', ' or ', '7', '%.']);
});
