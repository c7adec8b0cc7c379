/*
 * Drives the pre-login landing and catalogue through the rendered page, with the back end, the
 * phone and the stored lists faked. Each test first sets up the phone or the answers, then opens
 * an address, and afterwards checks what was shown, sent, reported or emitted. The answers are
 * steps taken in order, one per request, and a late one is held until the test lets it arrive. The
 * data store and local storage are real and shared, so the tests can look into both directly.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { installPhone, openDiscover } from '@kit/renderInDiscover';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { describe, expect, onTestFinished, test } from 'vitest';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { AppEvent, type NativeEventMessage } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';

/**
 * The local storage entry behind the data store. The tests read and write it directly, so it has
 * to equal the name the store saves under.
 */
const KEY = 'pre-login-discover-data-store';
/**
 * Gives an item both links it needs to be pressable: ctas('nest') makes a page link ending in
 * /nest and a button link ending in /apply/nest.
 */
const ctas = (name: string) => ({
  cardLevelCta: { link: `https://bank.example/${name}` },
  pageLevelCta: { title: 'Join', link: `https://bank.example/apply/${name}` },
});
/**
 * The key and the route's query are the title in lower case, so 'Funds' becomes 'funds' in both.
 * What is passed in more comes last and wins.
 */
const category = (title: string, more = {}) => ({
  title,
  category: title.toLowerCase(),
  categoryRedirectRoute: `/pre-login/products?category=${title.toLowerCase()}`,
  ...more,
});
/**
 * The note mixes harmless markup with a script. The catalogue test expects the bold element to
 * survive and the script's text to be absent from the card.
 */
const benefits = [
  { topText: 'Top', middleItem: { primary: '3', note: '<b>Note</b><script>bad()</script>' } },
];
/**
 * Funds has no tabs, so the catalogue passes over it. Plain lacks a module, benefits and links,
 * and the message of its offer is expected not to show. Homes has no '*' tab, so it starts on its
 * first one.
 */
const products = [
  category('Funds'),
  category('Cards', {
    subCategories: [
      { key: '*', name: 'All' },
      { key: 'air', name: 'Air Travel' },
    ],
    items: [
      { title: 'Voyager', subCategory: 'air', module: 'default', benefits, ...ctas('voyager') },
      { title: 'Plain', offer: { image: '', message: 'Withdrawn' } },
    ],
  }),
  category('Homes', {
    subCategories: [
      { key: 'new', name: 'New' },
      { key: 'old', name: 'Old' },
    ],
    items: [
      {
        title: 'Nest',
        subCategory: 'new',
        module: 'mortgage',
        benefits,
        offer: { message: 'Gift' },
        productCode: '7',
        ...ctas('nest'),
      },
      { title: 'Manor', subCategory: 'old' },
    ],
  }),
];
/**
 * These three values come back as the banner's id, type and rank in analytics, and unchanged in
 * the feedback queue.
 */
const feedback = { interactionId: 'A1', group: 'Campaigns', rank: 1 };
/**
 * The group with an unknown module is expected to leave no heading. Privileges holds four items,
 * one more than the landing shows before the drawer is opened.
 */
const offers = [
  {
    module: 'benefit-card',
    title: 'Featured',
    items: [{ image: 'a.png', link: 'duradaze://landing/invest', feedback }],
  },
  { module: 'unknown', title: 'Unknown' },
  {
    module: 'privileges-promotions',
    title: 'Privileges',
    categories: [
      { key: '*', name: 'All' },
      { key: 'fun', name: 'Fun' },
    ],
    items: [
      { title: 'Golf', category: 'fun', ...ctas('golf') },
      { title: 'Spa' },
      { title: 'Tea' },
      { title: 'Art' },
    ],
  },
];
/**
 * Product code 7 belongs to Nest in the last category, so the lookup has to get past Funds, which
 * has no items at all.
 */
const links = [{ title: 'More', items: [{ title: 'Our pick', link: 'duradaze://x?productCode=7' }] }];
const CATALOGUE = restAccepted({ products, offers, links });

/**
 * Awaiting act lets the state changes that follow the event settle before the test goes on.
 */
const tellFromPhone = (eventType: NativeEventMessage['eventType'], value = '') =>
  act(async () => void EventBus.getInstance().emit(AppEvent.NativeEvents, { eventType, value }));
/**
 * Collects texts in document order; passing the drawer as root leaves out the cards still on the
 * page behind it.
 */
const readAll = (selector: string, root: ParentNode = document) =>
  [...root.querySelectorAll(selector)].map(({ textContent }) => textContent);

/** As a new page finds it. */
function restore(state: unknown) {
  // The entry must be written before the store is told to read it again. The version goes with the
  // state because persist drops a state of a different version that it cannot migrate.
  localStorage.setItem(KEY, JSON.stringify({ state, version: 0 }));
  void usePreLoginDiscoverDataStore.persist.rehydrate();
}

describe('the catalogue’s request', () => {
  // Text that is not JSON gives an empty list, and a failed registration check gives false, so
  // neither keeps the request from being sent.
  test.each([
    ['["P1"]', true, '{"portfoliosFlag":["P1"],"isETB":true}'],
    ['key not exist', false, '{"portfoliosFlag":[],"isETB":false}'],
    ['{broken', undefined, '{"portfoliosFlag":[],"isETB":false}'],
  ])(
    'tells what the phone knows (%s, %s), and only the lists are stored',
    async (flag, isRegistered, body) => {
      installPhone({
        defaultStorage: { get: async () => flag },
        zvSoftToken: {
          // An undefined row stands for a phone that rejects the question. The ?? lets false
          // through as a real answer.
          checkRegistrationStatus: async () => isRegistered ?? Promise.reject(new Error('No token')),
        },
      });
      const sent = fakeBackEnd(CATALOGUE);
      const { emitted } = openDiscover('/pre-login');
      expect(emitted).toEqual(['hideSplash']);
      await screen.findByText('Cards');
      // The lists are complete by now, so the phone's return to discover must not add a second
      // request to the one compared below.
      await tellFromPhone('moduleDidAppear', 'discover');
      expect(sent.map((request) => request.body)).toEqual([body]);
      // The comparison covers the full set of keys in order, so a passing state such as
      // isDrawerOpen would fail it if it were saved.
      expect(Object.keys(JSON.parse(localStorage.getItem(KEY) ?? '').state)).toEqual([
        'offersData',
        'linksData',
        'categoriesData',
        'productsData',
      ]);
    },
  );

  // A failure leaves all the stored lists in place. An answer that carries links alone clears the
  // offers, so just 'More' remains as a heading, yet the products stay.
  test.each([
    ['a failure', 'ERR_NETWORK', ['Featured', 'Privileges', 'More']],
    ['an answer without products', restAccepted({ links }), ['More']],
  ])('%s keeps the stored products', async (_, step, headings) => {
    fakeBackEnd(step);
    openDiscover('/pre-login', {
      prepare: () => restore({ productsData: products, offersData: offers, linksData: links }),
    });
    await screen.findByText('Cards');
    expect(readAll('h2')).toEqual(headings);
    expect(screen.queryByRole('alert')).toBeNull();
  });

  test.each(['/pre-login', '/pre-login/products'])(
    'with nothing to show %s offers to refresh, once at a time',
    async (path) => {
      const late = lateAnswer();
      const sent = fakeBackEnd({ status: 500 }, late.step);
      // A string where the list belongs has to count as nothing to show, not break the page.
      openDiscover(path, { prepare: () => restore({ productsData: 'spoilt' }) });
      const refresh = await screen.findByRole('button', { name: 'Refresh' });
      // Both clicks fall within one act, before the late answer arrives. The two requests counted
      // at the end are the failed first load and a single refresh.
      await act(async () => [refresh.click(), refresh.click()]);
      expect(screen.queryByRole('alert')).toBeNull();
      await act(async () => late.arrive(CATALOGUE));
      await screen.findByText('Cards');
      expect(sent).toHaveLength(2);
    },
  );

  test('categories alone stand above the notice, and stay while the phone asks for the rest', async () => {
    const late = lateAnswer();
    const sent = fakeBackEnd(restAccepted({ products }), late.step);
    openDiscover('/pre-login');
    await screen.findByText('Failed to load');
    // Another tab appearing asks for nothing. Discover appearing does, because the first answer
    // brought products but no offers or links.
    await tellFromPhone('moduleDidAppear', 'holdings');
    expect(sent).toHaveLength(1);
    await tellFromPhone('moduleDidAppear', 'discover');
    screen.getByText('Cards');
    await act(async () => late.arrive(CATALOGUE));
    await screen.findByText('Featured');
  });

  // The columns are the event, its value, the locale the app then uses and the language header of
  // the next request. For 'xx' the app falls back to 'en' while the header still carries 'xx';
  // after a login no language is sent.
  test.each([
    ['changeLanguage', 'zh-CN', 'zh-CN', 'zh-CN'],
    ['changeLanguage', 'xx', 'en', 'xx'],
    ['loginAction', '', 'en', undefined],
  ] as const)(
    '%s %s drops the answer under way, which holds no new one back',
    async (event, value, locale, sentLocale) => {
      // The locale store outlives the test. Registering the reset first makes it run even when an
      // expectation fails.
      onTestFinished(() => useLocaleStore.getState().setLocale('en'));
      const old = lateAnswer();
      const sent = fakeBackEnd(old.step, restAccepted({ products: [category('Fresh')] }));
      openDiscover('/pre-login');
      await waitFor(() => expect(sent).toHaveLength(1));
      await tellFromPhone(event, value);
      expect(localStorage.getItem(KEY)).toBeNull();
      expect(useLocaleStore.getState().currentLocale).toBe(locale);

      await tellFromPhone('moduleDidAppear', 'discover');
      await screen.findByText('Fresh');
      // The old answer arrives after the new one has been drawn, which is the order in which it
      // could overwrite the fresh list.
      await act(async () => old.arrive(CATALOGUE));
      expect(screen.queryByText('Cards')).toBeNull();
      expect(sent[1]?.headers.language).toBe(sentLocale);
    },
  );

  test('a log-out ends the wait, and keeps what is stored', async () => {
    // The handle of this answer is not kept, so the request stays open until the log-out.
    const sent = fakeBackEnd(lateAnswer().step);
    openDiscover('/pre-login', { prepare: () => restore({ productsData: products }) });
    await waitFor(() => expect(sent).toHaveLength(1));
    logOut();
    screen.getByText('Cards');
  });
});

describe('the landing', () => {
  test('a banner reports its press to analytics and to the offers, and leads on', async () => {
    fakeBackEnd(CATALOGUE);
    const { reported } = openDiscover('/pre-login');
    // Pressing by key also covers the handler that makes a plain element usable from the keyboard.
    fireEvent.keyDown(await screen.findByRole('button', { name: 'promotional banner' }), { key: 'Enter' });
    // Matching an array also compares its length, so the press must give exactly one event.
    expect(reported).toMatchObject([
      {
        eventName: 'bannerctaClick',
        banner: [{ bannerInfo: { bannerID: 'A1', bannerRank: 1, bannerType: 'Campaigns' } }],
      },
    ]);
    expect(useOffersFeedbackStore.getState().feedbackQueue).toEqual([{ ...feedback, outcome: 'Clicked' }]);
    expect(getAddress()).toBe('/landing/invest');
  });

  test('a link finds its product in any category', async () => {
    const { shown } = installPhone();
    fakeBackEnd(CATALOGUE);
    const { reported } = openDiscover('/pre-login');
    await press('Our pick');
    // The page comes from Nest, but the title is that of the link that was pressed.
    expect(shown).toMatchObject([{ url: 'https://bank.example/nest', title: 'Our pick' }]);
    expect(reported).toMatchObject([{ customLinkText: 'Our pick', screenName: 'discover-landing-screen' }]);
  });

  test('three promotions show, the drawer filters all, and leaving with it open frees the panel', async () => {
    fakeBackEnd(CATALOGUE);
    const { unmount } = openDiscover('/pre-login');
    await screen.findByText('Golf');
    expect(readAll('h3')).toEqual(['Golf', 'Spa', 'Tea']);
    await press('View All');
    const drawer = screen.getByRole('dialog', { name: 'Privileges' });
    expect(readAll('h3', drawer)).toHaveLength(4);
    await press('Fun');
    expect(readAll('h3', drawer)).toEqual(['Golf']);
    // Without a phone installed the product opens in the sheet, whose 'Join' label comes from the
    // promotion's page-level link.
    fireEvent.click(within(drawer).getByText('Golf'));
    await screen.findByRole('button', { name: 'Join' });

    // The flag is still set with the sheet on top. Unmounting must clear it, since the store lives
    // on after the page.
    expect(usePreLoginDiscoverDataStore.getState().isDrawerOpen).toBe(true);
    unmount();
    expect(usePreLoginDiscoverDataStore.getState().isDrawerOpen).toBe(false);
  });
});

describe('the catalogue', () => {
  const readCards = () => readAll('[data-analytics-id^=product_card]');

  test('opens on the first category that has tabs, and draws each product by its kind', async () => {
    fakeBackEnd(CATALOGUE);
    // The address asks for Funds, which has no tabs, so Cards opens in its place.
    const { reported } = openDiscover('/pre-login/products?category=funds');
    await screen.findByText('Voyager');
    expect(readCards()).toEqual(['VoyagerTop3', 'Plain']);
    await press('Air Travel');
    // The id is built from the tab's name, 'Air Travel', and not from its key, 'air'.
    expect(readAll('[data-analytics-id=sub_tab_buttonair-travel][aria-pressed=true]')).toHaveLength(1);
    expect(readCards()).toEqual(['VoyagerTop3']);
    await press('Homes');
    await screen.findByText('Note', { selector: 'b' });
    expect(readCards()).toEqual(['Nest3NoteGift']);
    // A press on another category is reported under the one being left, so 'Homes' still counts
    // for cards and the view after it for homes.
    expect(reported.map((event) => [event.customLinkText ?? 'view', event.primaryCategory])).toEqual([
      ['view', 'cards'],
      ['Air Travel', 'cards'],
      ['Homes', 'cards'],
      ['view', 'homes'],
    ]);
  });

  test('a tile leads to it, a card to its page, and the way back shows the bars', async () => {
    const { shown, answer } = installPhone();
    const sent = fakeBackEnd(CATALOGUE);
    const { emitted, opened } = openDiscover('/pre-login');
    await press('Homes');
    fireEvent.keyDown(await screen.findByRole('button', { name: /^Nest/ }), { key: 'Enter' });
    expect(shown).toMatchObject([{ title: 'Nest', currentCategory: 'Homes', currentSubCategory: 'new' }]);
    // An answer without an argument stands for the press of the page's button, which opens the
    // apply link.
    await answer();
    expect(opened).toEqual(['https://bank.example/apply/nest']);

    await press('Product Solutions');
    expect(getAddress()).toBe('/landing/discover/pre-login');
    expect(emitted).toEqual([
      'hideSplash',
      'hideTopBar',
      'hideBottomBar',
      'showTopBar',
      'showBottomBar',
      'hideSplash',
    ]);
    // One request serves the landing, the catalogue and the way back.
    expect(sent).toHaveLength(1);
  });
});
