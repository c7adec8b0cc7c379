import { expect, it } from 'vitest';
import type { Market } from '@/services/environment/environment';
import { getBarItems } from './barItems';

const translate = ((key: string) => key.split('.').at(-1)) as unknown as Parameters<typeof getBarItems>[1];

it.each<[Market, boolean, string]>([
  ['ae', false, 'home pay invest services'],
  ['sg', true, 'home clients pay invest services'],
  ['cn', false, 'home invest services'],
  ['cn', true, 'home clients invest services'],
])('market %s, clients shown: %s: %s', (market, showClients, expected) => {
  const items = getBarItems(market, translate, '/landing/holdings', showClients);
  expect(items.map(({ title }) => title).join(' ')).toBe(expected);
});
