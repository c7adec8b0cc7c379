/*
 * Runs the standalone module against a fake back end and checks where a visitor ends up: at the
 * log-in, or in the catalogue where the market has none. It also checks which banner links open a
 * product page, and which market has pages to track.
 */
import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { installPhone } from '@kit/renderInDiscover';
import { getAddress, renderInModule } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { DiscoverStandalone } from './DiscoverStandalone';
import { getDiscoverAnalyticsConfig } from './pageConfigs';

const LogIn = () => <h1>Log in</h1>;

function start(path: string, market: Market, authStatus: AuthStatus = AuthStatus.UNAUTHENTICATED) {
  window.location.hash = path;
  renderInModule({ name: ModuleName.DISCOVER, texts: { en: {} } }, <DiscoverStandalone loginRoot={LogIn} />, {
    path,
    market,
    authStatus,
    // The registry is a store that outlives a render, so routes from an earlier test are removed
    // first.
    prepare: () => useRouteRegistryStore.setState({ routeObjects: [] }),
  });
}

test.each([
  ['/products', AuthStatus.UNAUTHENTICATED],
  ['/', AuthStatus.PASSWORD_VERIFIED],
])('who asks for %s and is %s gets the log-in', async (path, authStatus) => {
  start(path, Market.IN, authStatus);
  await screen.findByText('Log in');
  expect(getAddress()).toBe('/login');
});

test('where there is no log-in he gets the catalogue, whose banners open product pages in place', async () => {
  const { shown } = installPhone();
  const banner = (query: string) => ({ image: 'a.png', link: `duradaze://product-details?${query}` });
  // Only the second banner has both pdpUrl and ssoUrl; the handler ignores a link that lacks
  // either.
  const items = [
    banner('pdpUrl=https://bank.example/a'),
    banner('pdpUrl=https://bank.example/b&ssoUrl=/b&pdpTitle=B'),
  ];
  fakeBackEnd(restAccepted({ offers: items.map((item) => ({ module: 'benefit-card', items: [item] })) }));
  start('/', Market.SG);
  // Each click gets its own act, so the handler has taken one link from the store before the next
  // click writes another.
  for (const picture of await screen.findAllByAltText('promotional banner'))
    await act(async () => picture.click());
  // The array must match in length too, which proves that the first banner opened nothing.
  expect(shown).toMatchObject([{ url: 'https://bank.example/b', title: 'B' }]);
  expect(getAddress()).toBe('/pre-login');
});

// The market's case does not matter: 'SG' is lowered before it is compared.
test('only Singapore tracks its pages', () => {
  expect(getDiscoverAnalyticsConfig('SG').pages?.map(({ webKey }) => webKey)).toEqual([
    '/',
    '/pre-login',
    '/pre-login/products',
  ]);
  expect(getDiscoverAnalyticsConfig('in')).toEqual({});
});
