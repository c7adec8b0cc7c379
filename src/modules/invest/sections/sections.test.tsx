/*
 * Tests the sections of the invest page through what a user sees and where a press leads. draw
 * renders a section by its name inside the module's test frame, and readLook reduces the result to
 * nothing, skeleton or content. Tables then run through the states and the links, while the views
 * and the offers have groups of their own with a fake phone or back end. The stores and the entry
 * point mock are shared between tests, so some tests reset them or depend on draw doing so.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { renderInInvest } from '@kit/renderInInvest';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { describe, expect, it, vi } from 'vitest';
import { AdobeAnalyticsContext } from '@/analytics/AnalyticsContext';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { Market } from '@/services/environment/environment';
import type { TarselCatalogue } from '../api';
import type { InvestSectionItem, SectionStatus } from '../stores/InvestSectionItem';
import { useArticleStore } from '../stores/useArticleStore';
import { useFilterStore } from '../stores/useFilterStore';
import { useWealthOffersStore } from '../stores/useWealthOffersStore';
import { BottomQuickAction } from './BottomQuickAction';
import { InsuranceCard } from './InsuranceCard';
import { linkEncoder } from './linkEncoder';
import { NeedHelpCard } from './NeedHelpCard';
import { QuickActionList } from './QuickActionList';
import { TarselEntryCard } from './TarselEntryCard';
import { WealthNeedsEntryList } from './WealthNeedsEntryList';
import { WealthOffers } from './WealthOffers';

/**
 * The double space tests the single hyphen of the entry point, and the first link carries another
 * link with a query, so it has to be encoded. "Idle" has neither a known icon nor a link. The link
 * inside the drawer looks encodable too, but is expected to be followed unchanged.
 */
const ACTIONS: InvestSectionItem[] = [
  { title: 'Mutual  Funds', icon: 'MutualFunds', link: '/open?a=1&link=/funds?b=2' },
  { title: 'Idle', icon: 'unknown' },
  {
    title: 'Cover',
    link: 'drawer',
    drawer: [{ style: 'link', title: 'Policies', link: '/policies?a&link=b?c' }],
  },
  { header: 'Profile', title: 'Balanced', link: '/profile' },
];
/**
 * Serves both the insurance and the help section, as each picks its records by style. The last
 * text has a line feed and an event handler, to show what becomes of each.
 */
const RECORDS: InvestSectionItem[] = [
  { style: 'header', title: 'Heading' },
  { style: 'card', title: 'Life', link: '/life' },
  { style: 'link', title: 'More?', description: 'Apply', link: '/apply' },
  { style: 'button', title: 'Home', link: '/home' },
  { style: 'button', title: 'Nowhere' },
  { style: 'text', description: 'Call\n<b onclick="steal()">us</b>' },
];
const HOUSE = { name: 'House', image: 'house.png', url: 'https://www.bank.example/house' };
const CATEGORY = { id: 'mirrowen', name: 'All' };
/**
 * The expected category stands second, so code that merely took the first one would fail.
 */
const TARSEL: TarselCatalogue = {
  'market-view': { name: 'Markets', filter: { categories: [{ id: 'other', name: 'Other' }, CATEGORY] } },
  'house-view': HOUSE,
};

/**
 * The data is supplied in each state, even while loading or after a failure, so the flags alone
 * decide what is shown.
 */
const SECTIONS: Record<string, ComponentType<SectionStatus>> = {
  insurance: (status) => <InsuranceCard {...status} data={RECORDS} />,
  help: (status) => <NeedHelpCard {...status} data={RECORDS} />,
  tiles: (status) => <QuickActionList {...status} actionList={ACTIONS} />,
  profile: (status) => <BottomQuickAction {...status} actionList={ACTIONS} />,
  needs: (status) => <WealthNeedsEntryList {...status} wealthNeeds={[{ name: 'Grow', type: 3 }]} />,
  views: (status) => <TarselEntryCard {...status} tarsel={TARSEL} />,
};

const setEntryPoint = vi.fn();

/**
 * Returns the unmount function, for tests that draw more than once. A name that is not in
 * SECTIONS, such as "offers", draws WealthOffers, which ignores the status.
 */
function draw(
  name: string,
  status: SectionStatus = {},
  { market = Market.CN as Market, tarsel = TARSEL } = {},
) {
  const Section = SECTIONS[name] ?? WealthOffers;
  // Drops the calls and the behaviour left by an earlier test. A test that needs a special
  // behaviour must therefore set it after draw.
  setEntryPoint.mockReset();
  const { unmount } = renderInInvest(
    <AdobeAnalyticsContext value={{ setNativeEntryPoint: setEntryPoint }}>
      <main>
        <Section {...status} />
      </main>
    </AdobeAnalyticsContext>,
    {
      market,
      config: market === Market.SG ? { isArticlesEnabled: { value: 'N' } } : {},
      // The cards of the views come from this store, while TarselEntryCard gets the constant
      // TARSEL as its prop. A test that passes another catalogue thus changes the cards and not
      // the check in front of them.
      prepare: () => useArticleStore.getState().setTarselData(tarsel),
    },
  );
  return unmount;
}

/**
 * An empty main element means that the section returned null. A skeleton is recognised by
 * aria-busy, and anything else counts as content.
 */
function readLook(): string {
  const main = screen.getByRole('main');
  if (!main.hasChildNodes()) return 'nothing';
  return main.querySelector('[aria-busy=true]') ? 'skeleton' : 'content';
}

// The fourth word differs because insurance checks loading before the error. The fifth is a
// skeleton for the tiles, which depend on no switch.
it.each([
  // When loaded, loading, failed, loading after a failure, and loading where everything is switched off.
  ['insurance', 'content skeleton nothing skeleton nothing'],
  ['help', 'content skeleton nothing nothing nothing'],
  ['tiles', 'content skeleton nothing nothing skeleton'],
  ['profile', 'content skeleton nothing nothing skeleton'],
  ['needs', 'content skeleton nothing nothing nothing'],
  ['views', 'content skeleton nothing nothing nothing'],
])('the section of %s shows %s', (name, expected) => {
  const loading = { isLoading: true };
  const looks = [{}, loading, { isError: true }, { ...loading, isError: true }, loading].map(
    (status, place) => {
      // Only the fifth state uses SG, for which draw also turns the articles off.
      const unmount = draw(name, status, { market: place === 4 ? Market.SG : Market.CN });
      const look = readLook();
      // Needed before the next round, as getByRole fails when it finds two main elements.
      unmount();
      return look;
    },
  );
  expect(looks.join(' ')).toBe(expected);
});

// Each row gives the section, the buttons pressed in turn, the final address and the end of the
// entry point. Pressing "Nowhere" after "Home" must leave the address alone, and "Idle" stays at
// the start address but still sets its entry point.
it.each([
  ['insurance', ['Life'], '/life', undefined],
  ['insurance', ['Apply'], '/apply', undefined],
  ['insurance', ['Home', 'Nowhere'], '/home', undefined],
  ['tiles', [/Mutual/], '/open?a=1&link=%2Ffunds%3Fb%3D2', 'nav-link_mutual-funds'],
  ['tiles', [/Idle/], '/start', 'nav-link_idle'],
  ['tiles', [/Cover/, 'Policies'], '/policies?a&link=b?c', 'nav-link_cover'],
  ['profile', ['Balanced'], '/profile', 'cta-link_view-your-profile'],
  ['needs', ['Grow'], '/wealth-needs-content-list?filterType=3', undefined],
  ['needs', ['View More'], '/wealth-needs-content-list', undefined],
])('in the section of %s, %s leads to %s', async (name, presses, address, entryPoint) => {
  draw(name);
  for (const button of presses) await press(button);
  expect(getAddress()).toBe(address);
  // Comparing the whole list of calls also proves that the entry point is set once, or not at all
  // where none is given.
  expect(setEntryPoint.mock.calls).toEqual(
    entryPoint ? [[`app_home_wealth_invest&secure_${entryPoint}`]] : [],
  );
});

it('goes on when the entry point cannot be set', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  draw('profile');
  // Set after draw, which would otherwise reset it.
  setEntryPoint.mockImplementation(() => {
    throw new Error('No bridge');
  });
  await press('Balanced');
  expect(getAddress()).toBe('/profile');
});

it('shows the lines and the harmless markup of a text of help', async () => {
  draw('help');
  // The line feed has become a br and the bold tag has stayed, but its onclick is gone.
  expect((await screen.findByText('us')).parentElement?.innerHTML).toBe('Call<br><b>us</b>');
});

// The first row has no inner link and the second an inner link without a query, so both stay as
// they are. In the third, everything after the first "&link=" is encoded, the second "&link="
// included.
it.each([
  ['A?x=1', 'A?x=1'],
  ['A?x=1&link=B', 'A?x=1&link=B'],
  ['A&link=B?c=1&link=D', 'A&link=B%3Fc%3D1%26link%3DD'],
])('encodes %s as %s', (link, encoded) => expect(linkEncoder(link)).toBe(encoded));

describe('the cards of the views', () => {
  it('open the list with its default category, and leave out a house view without a picture', async () => {
    // The house view still has its address, but the card needs a picture as well.
    draw('views', {}, { tarsel: { ...TARSEL, 'house-view': { ...HOUSE, image: '' } } });
    expect(screen.queryByText('House')).toBeNull();
    await press('Markets');
    expect(getAddress()).toBe('/tarsel-content-list');
    expect(useFilterStore.getState().tarselSelectedFilter.categories).toEqual([CATEGORY]);
  });

  it('open the house view in a drawer in a browser', async () => {
    draw('views');
    await press('House');
    expect((await screen.findByTitle('Invest')).getAttribute('src')).toBe(HOUSE.url);
  });

  it('open and share it in the phone app', async () => {
    const { answers, getCalls } = startPhone();
    // Makes the fake web view answer as if the user had chosen to share, which is what leads to
    // the second call below.
    answers['webviewModal.show'] = 'SHARE';
    draw('views');
    await press('House');
    expect(getCalls('show')).toEqual([[{ url: HOUSE.url, title: 'House Views', share: true, buttons: [] }]]);
    expect(getCalls('shareWithOptions')).toMatchObject([[{ title: 'House Views', url: HOUSE.url }]]);
  });
});

describe('the offers', () => {
  // Waits 20 ms inside act, so that answers and the renders they cause are done before the next
  // check.
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

  it('report each tap and follow it', async () => {
    // The queue is compared as a whole below, so entries from an earlier test would spoil it.
    useOffersFeedbackStore.getState().resetOffersFeedbackStore();
    const feedback = { interactionId: '1' };
    // The second offer has no title and no link. It is found by its fallback label, and its tap
    // must leave the address at the start yet still be reported.
    const sent = fakeBackEnd(
      restAccepted({ offers: [{ title: 'Funds', clickThroughURL: '/funds', feedback }, { feedback }] }),
    );
    draw('offers', {}, { market: Market.TW });
    expect(readLook()).toBe('skeleton');
    await press('Wealth offer');
    expect(getAddress()).toBe('/start');
    await press('Funds');
    expect(getAddress()).toBe('/funds');
    // Both offers carry the same feedback, so two taps give two equal entries.
    expect(useOffersFeedbackStore.getState().feedbackQueue).toEqual(
      Array(2).fill({ ...feedback, outcome: 'Clicked' }),
    );
    // One body in the list means one request, in spite of the renders and taps in between.
    expect(sent.map(({ body }) => body)).toEqual(['{"placeholder":"invest_tab","templateMerge":false}']);
  });

  // The last two columns are the number of requests and the loaded flag. A switched-off section
  // asks for nothing, a failure leaves the flag unset, and an answer without offers still counts
  // as loaded.
  it.each([
    ['are switched off', Market.AE, restAccepted({ offers: [{}] }), 0, false],
    ['have failed', Market.TW, { status: 500 }, 1, false],
    ['are missing from the answer', Market.TW, restAccepted({}), 1, true],
  ])('show nothing when they %s', async (_, market, answer, requests, isLoaded) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const sent = fakeBackEnd(answer);
    draw('offers', {}, { market });
    // The pause comes before the look, so a section that is empty from the start also gets time to
    // send a request it should not send.
    await vi.waitFor(async () => {
      await settle();
      expect(readLook()).toBe('nothing');
    });
    expect([sent.length, useWealthOffersStore.getState().wealthOffersDataLoaded]).toEqual([
      requests,
      isLoaded,
    ]);
  });

  // Five stands for any number beyond the two fixed layouts. toContain accepts a class name that
  // holds more than the local name.
  it.each([
    [1, 'single'],
    [2, 'dual'],
    [5, 'multi'],
  ])('are laid out by their number: %i as %s', async (count, layout) => {
    fakeBackEnd(restAccepted({ offers: Array(count).fill({}) }));
    draw('offers', {}, { market: Market.TW });
    const heading = await screen.findByRole('heading', { name: 'Wealth Offers' });
    expect(heading.closest('section')?.className).toContain(layout);
  });

  it('are not stored after the log-out', async () => {
    const late = lateAnswer();
    fakeBackEnd(late.step);
    draw('offers', {}, { market: Market.TW });
    // The log-out falls between the request and its answer, so the answer reaches a session that
    // has ended.
    logOut();
    late.arrive(restAccepted({ offers: [{}] }));
    await settle();
    // Compares the whole state, so a changed status or loaded flag would fail the test just as
    // stored offers would.
    expect(useWealthOffersStore.getState()).toEqual(useWealthOffersStore.getInitialState());
  });
});
