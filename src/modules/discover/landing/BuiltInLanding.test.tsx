import { fakeBackEnd, getPaths, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { installPhone, openDiscover } from '@kit/renderInDiscover';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Market } from '@/services/environment/environment';
import { productSchema, WIDGET_TEMPLATE } from '../records/postLoginRecords';
import { useProductStore } from '../stores/useProductStore';
import { formatDesc } from './widgets/formatDesc';

const SAVER = {
  title: 'Saver',
  'product-code': '101',
  'product-url': 'https://bank.example/saver',
  cta: { url: 'https://bank.example/apply' },
};
const PRODUCTS = restAccepted({
  products: [null, SAVER],
  categories: [
    { name: 'Cards', type: 'card', code: 'CARD' },
    { name: 'Funds', type: 'inv', code: 'duradaze://landing/invest' },
    { name: 'Untyped', type: null, code: 'X' },
  ],
});
const widget = (template: string) => ({
  title: 'Green',
  imageURL: 'green.png',
  fields: [{ name: 'TemplateName', value: template }],
});
const WIDGETS = restAccepted({ offers: [widget(WIDGET_TEMPLATE.BANNER)] });
const linkTo = (link: string) =>
  restAccepted({ discover: { details: [{ title: 'More', offers: [{ tileTitle: 'Offer', link }] }] } });

test('asks once for each list, and leads from a tile to its products without asking again', async () => {
  const sent = fakeBackEnd(PRODUCTS, WIDGETS, linkTo(''));
  openDiscover('');
  await press('Untyped');
  await press('Cards');
  expect(getAddress()).toBe('/landing/discover/products?category=card');
  await press(/back/i);
  await press('Funds');
  expect(getAddress()).toBe('/landing/invest');
  expect(getPaths(sent).map((path) => path?.split('/').at(-1))).toEqual([
    'products',
    'personalized',
    'links',
  ]);
  expect(sent[0]?.body).toBe('{"placeholder":"discover"}');
});

test.each([
  ['refused', { body: { status: '0' } }, 3],
  ['lost', 'ERR_NETWORK', 3],
  ['empty', restAccepted({ products: [SAVER], categories: [] }), 0],
])('%s answers are told of in place of tiles and links; widgets go quietly', async (_, step, logLines) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  fakeBackEnd(step, step, step);
  openDiscover('', { market: Market.TW });
  await waitFor(() => expect(screen.getAllByText(/^Sorry, we are unable to process/)).toHaveLength(2));
  expect(screen.queryByRole('heading')).toBeNull();
  expect(useProductStore.getState()).toMatchObject({ productDataLoaded: false, productData: [] });
  expect(log.mock.calls.filter(([line]) => /^Error fetching Discover/.test(line))).toHaveLength(logLines);
});

test('an answer that comes after the log-out is dropped', async () => {
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step, WIDGETS, linkTo(''));
  openDiscover('');
  await waitFor(() => expect(sent).toHaveLength(3));
  act(() => useProductStore.getState().setSelectedProduct(productSchema.parse(SAVER)));
  logOut();
  await act(async () => late.arrive(PRODUCTS));
  expect(useProductStore.getState()).toEqual(useProductStore.getInitialState());
});

test.each([
  ['https://bank.example/offer', { opened: ['https://bank.example/offer'] }],
  ['duradaze://landing/invest', { address: '/landing/invest' }],
  ['duradaze://x?productCode=101', { shown: [SAVER['product-url']], opened: [SAVER.cta.url] }],
  ['duradaze://x?productCode=999', {}],
  [
    'duradaze://x?pdpUrl=https://a.example/&ssoUrl=duradaze://landing/invest',
    { shown: ['https://a.example/'], address: '/landing/invest' },
  ],
])('the link %s is followed, and never reported as the product last tapped', async (link, expected) => {
  const { shown, answer } = installPhone();
  fakeBackEnd(PRODUCTS, WIDGETS, linkTo(link));
  const { opened, reported } = openDiscover('', {
    prepare: () => useProductStore.getState().setSelectedProduct(productSchema.parse(SAVER)),
  });
  await screen.findByText('Cards');
  await press('Offer');
  await answer();
  expect({ opened, shown: shown.map(({ url }) => url), address: getAddress() }).toEqual({
    opened: [],
    shown: [],
    address: '/landing/discover',
    ...expected,
  });
  expect(reported).toEqual([]);
});

test('the address opens a product by its code once the list has come', async () => {
  const { shown } = installPhone();
  fakeBackEnd(PRODUCTS, WIDGETS, linkTo(''));
  openDiscover('?productCode=101');
  expect(shown).toEqual([]);
  await waitFor(() => expect(shown).toMatchObject([{ url: SAVER['product-url'] }]));
});

test('a banner shows when its picture has come, and goes with its skeleton when that fails', async () => {
  const offers = [widget(WIDGET_TEMPLATE.BANNER), widget('unknown'), widget(WIDGET_TEMPLATE.BANNER)];
  fakeBackEnd(PRODUCTS, restAccepted({ offers }), linkTo(''));
  openDiscover('');
  const pictures = await screen.findAllByAltText('banner-image');
  await Promise.all(['Cards', 'Offer'].map((text) => screen.findByText(text)));
  expect(screen.queryByRole('button', { name: 'Green' })).toBeNull();
  for (const [index, picture] of pictures.entries()) fireEvent[index ? 'error' : 'load'](picture);
  screen.getByRole('button', { name: 'Green' });
  expect(document.querySelector('.react-loading-skeleton')).toBeNull();
});

test.each([
  ['Earn {boldClassOpen}5%{boldClassclose} or {boldClassOpen}6%{boldClassclose}', 'Earn [5%] or [6%]'],
  ['Earn {boldClassOpen}5%{boldClassClose}', 'Earn {boldClassOpen}5%{boldClassClose}'],
  ['{boldClassOpen}5\n%{boldClassclose}', '{boldClassOpen}5\n%{boldClassclose}'],
])('highlights the marked runs of %j', (description, expected) => {
  const { container } = render(formatDesc(description));
  expect(container.innerHTML.replace(/<span[^>]*>(.*?)<\/span>/g, '[$1]')).toBe(expected);
});
