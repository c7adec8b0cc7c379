/*
 * Runs both library pages against a fake back end and the real stores, in a browser and in a
 * simulated phone app. Two articles serve all the tests: gold is a video and oil a text, so each
 * filter can be checked by which of the two titles remains. The tests cover the fetching and
 * clearing of the catalogue, the moment at which filters take effect, and the opening and sharing
 * of an article.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { renderInInvest } from '@kit/renderInInvest';
import { getAddress, logOut, press, type RenderOptions } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { act, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { describe, expect, it, vi } from 'vitest';
import type { Article, ArticleCatalogue } from '../api';
import { useArticleStore } from '../stores/useArticleStore';
import { useClearInvestCache } from '../stores/useClearInvestCache';
import { useFilterStore } from '../stores/useFilterStore';
import { TarselContentList } from './TarselContentList';
import { WealthNeedsContentList } from './WealthNeedsContentList';

const EMPTY = 'Nothing matches those filters';
const PAGE = 'https://www.bank.example/gold';
/**
 * Gold belongs to the category "mirrowen" and to the need 3, so it can be found on either page.
 * Its ids mix numbers and strings, and its tag "raw" is missing from the options below.
 */
const articles: Article[] = [
  {
    article: '1',
    title: 'Story of gold',
    published: 2,
    type: 'video',
    categories: ['mirrowen', 3],
    tags: [1, 'raw'],
    'article-url': PAGE,
    cta: { 'primary-cta-label': 'Buy', 'primary-cta-url': '/landing/holdings' },
  },
  {
    article: '2',
    title: 'Story of oil',
    published: 1,
    type: 'text',
    categories: ['energy'],
    'article-url': 'javascript:alert(1)',
  },
];
const options = {
  types: [
    { id: 'video', name: 'Video' },
    { id: 'text', name: 'Text' },
  ],
  tags: [{ id: 1, name: 'Metals' }],
};
const CATALOGUE = restAccepted({
  wealthNeeds: {
    articles,
    filter: { ...options, 'wealth-needs': [{ id: 3, name: 'Grow' }] },
    'welcome-section': { description: 'Welcome' },
  },
  tarsel: {
    'market-view': {
      articles,
      filter: {
        ...options,
        categories: [
          { id: 'mirrowen', name: 'House' },
          { id: 'energy', name: 'Energy' },
        ],
      },
    },
  },
} satisfies ArticleCatalogue);

/**
 * "Story of " is nine characters long, so "Story of gold" becomes "gold". With no match the result
 * is an empty array rather than an error.
 */
const getShown = () => screen.queryAllByText(/^Story of/).map(({ textContent }) => textContent?.slice(9));

/**
 * Waiting for the gold story ensures that the catalogue is in the store and drawn before a test
 * goes on. A page opened so that gold is filtered out would never get past this.
 */
async function open(page: ReactNode, renderOptions?: RenderOptions) {
  const sent = fakeBackEnd(CATALOGUE);
  const drawn = renderInInvest(page, renderOptions);
  await screen.findByText('Story of gold');
  return { ...drawn, sent };
}

/**
 * Each press is awaited before the next, because a later name may exist only once the earlier
 * press has been drawn, as with the buttons inside the drawer.
 */
async function pressInTurn(...names: (string | RegExp)[]) {
  for (const name of names) await press(name);
}

describe('the catalogue', () => {
  it('is told apart from an empty list while it waits and after it has failed, and is fetched once', async () => {
    // Holding back the first answer keeps the page in its waiting state long enough to check that
    // the empty text is absent.
    const first = lateAnswer();
    const sent = fakeBackEnd(first.step, CATALOGUE);
    const { rerender } = renderInInvest(<TarselContentList />);
    expect(screen.queryByText(EMPTY)).toBeNull();
    await act(async () => first.arrive({ status: 500 }));
    await screen.findByText('Sorry, we are experiencing system issues.');
    expect(screen.queryByText(EMPTY)).toBeNull();

    await press('Try again');
    // Tag 1 is shown by its name, "Metals", while "raw" has no option and is shown as it is.
    expect((await screen.findByRole('button', { name: /^Story of gold/ })).textContent).toContain(
      'Metalsraw',
    );
    rerender(<WealthNeedsContentList />);
    expect(screen.getByText('Welcome')).toBeTruthy();
    // The two requests are the failed one and its retry. Changing to the other library added none,
    // since both read the same catalogue.
    expect(sent.map(({ url, body }) => [url.endsWith('/articles'), body])).toEqual(
      Array(2).fill([true, '{"placeholder":"invest"}']),
    );
  });

  it('is not asked for where articles are switched off', () => {
    const sent = fakeBackEnd();
    renderInInvest(<TarselContentList />, { config: { isArticlesEnabled: { value: 'N' } } });
    expect([screen.getByText(EMPTY), sent]).toEqual([expect.anything(), []]);
  });

  it('is not filled by an answer that comes after the log-out', async () => {
    const late = lateAnswer();
    fakeBackEnd(late.step);
    renderInInvest(<TarselContentList />);
    // The log-out has to come before the answer arrives, or the test would only show an ordinary
    // load.
    logOut();
    late.arrive(CATALOGUE);
    // A timer of no delay lets the promises already waiting finish first, so a late write to the
    // store would have happened by the time of the check.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(useArticleStore.getState()).toEqual(useArticleStore.getInitialState());
  });

  it('goes with the selections when the cache is cleared', async () => {
    await open(<TarselContentList />);
    // Moves the filter store away from its initial state, so that the comparison below has
    // something to prove.
    await pressInTurn('Energy', 'Types');
    act(renderHook(useClearInvestCache).result.current.clearInvestCache);
    expect(useArticleStore.getState()).toEqual(useArticleStore.getInitialState());
    expect(useFilterStore.getState()).toEqual(useFilterStore.getInitialState());
  });
});

describe('the filters', () => {
  it('apply a category of the market views at once, and the drawer only on Apply', async () => {
    await open(<TarselContentList />);
    // Pressing Energy a second time leaves it chosen. Video is picked but the drawer is closed
    // without Apply, so oil, a text, stays.
    await pressInTurn('Energy', 'Energy', 'Types', 'Video', 'Close drawer');
    expect(getShown()).toEqual(['oil']);

    // Energy together with Video and Metals matches neither article: oil is a text, and gold is
    // not in Energy. The count of 2 covers the type and the tag, but not the category.
    await pressInTurn('Types', 'Video', 'Metals', 'Apply', 'Filter By: 2');
    expect(getShown()).toEqual([]);
    await pressInTurn('Reset', 'Apply');
    expect(getShown()).toEqual(['gold']);

    // House with Text matches nothing, as gold is a video. Clearing drops the type and leaves
    // House pressed, which brings gold back.
    await pressInTurn('Types', 'Text', 'Apply', 'Clear Filters');
    expect(screen.getByRole('button', { name: 'House', pressed: true })).toBeTruthy();
    expect(getShown()).toEqual(['gold']);
  });

  it('count the need that the address names, and forget the selection with the page', async () => {
    // The address gives the text "3" while the option's id is the number 3, so this also checks
    // that the two are matched.
    const { rerender } = await open(<WealthNeedsContentList />, { path: '/library?filterType=3' });
    expect(getShown()).toEqual(['gold']);
    // Text was picked without Apply, so reopening the drawer shows only the applied need, Grow.
    await pressInTurn('Filter By: 1', 'Text', 'Close drawer', 'Filter By: 1');
    expect(screen.getAllByRole('button', { pressed: true }).map(({ textContent }) => textContent)).toEqual([
      'Grow',
    ]);

    // Clearing also removes the need that came from the address, which is why oil appears beside
    // gold.
    await pressInTurn('Text', 'Apply', 'Clear Filters');
    expect(getShown()).toEqual(['gold', 'oil']);
    await pressInTurn('Filter By', 'Text', 'Apply');
    // Drawing something else unmounts the page, and with that the applied Text must leave the
    // store.
    rerender(<p>Elsewhere</p>);
    expect(useFilterStore.getState().wealthNeedsSelectedFilter.types).toEqual([]);
  });
});

describe('an article', () => {
  it('opens in a drawer in a browser, unless its address is no page of the web', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    await open(<WealthNeedsContentList />);
    expect(screen.queryByRole('button', { name: /^Share/ })).toBeNull();
    // Oil's address has the javascript: scheme, so pressing it must open no dialog.
    await press(/^Story of oil/);
    expect(screen.queryByRole('dialog')).toBeNull();

    await press(/^Story of gold/);
    await screen.findByRole('dialog', { name: 'Wealth Insights' });
    expect(screen.getByTitle('Invest').getAttribute('src')).toBe(PAGE);
    await press('Buy');
    expect(getAddress()).toBe('/landing/holdings');
  });

  // Each row gives the phone's answer, the address expected afterwards and the number of shares.
  // Only an answer that is itself an address moves the app on.
  it.each([
    ['CLOSED', '/start', 0],
    ['SHARE', '/start', 1],
    ['/landing/holdings', '/landing/holdings', 0],
  ])('opens once in the phone app, whose answer %s is followed', async (choice, address, shares) => {
    const { answers, getCalls } = startPhone();
    answers['webviewModal.show'] = choice;
    await open(<TarselContentList />);
    const card = screen.getByRole('button', { name: /^Story of gold/ });
    // Both clicks fall within one act, so the second comes before the first has been answered. The
    // single entry expected from "show" below proves that it is ignored.
    await act(async () => {
      card.click();
      card.click();
    });
    await waitFor(() =>
      expect([getAddress(), getCalls('shareWithOptions').length]).toEqual([address, shares]),
    );
    expect(getCalls('show')).toMatchObject([[{ url: PAGE, title: 'Market Views', share: true }]]);
  });

  it('is shared from its card without being opened; a failure is only logged', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { rejections, getCalls } = startPhone();
    rejections['socialSharing.shareWithOptions'] = 'cancelled';
    await open(<TarselContentList />);
    await press('Share Story of gold');
    expect(getCalls('shareWithOptions')).toMatchObject([[{ subject: 'Story of gold', url: PAGE }]]);
    // The share button sits on the card, so its press must not also count as a press on the
    // article.
    expect(getCalls('show')).toEqual([]);
    expect(log).toHaveBeenCalledWith('Error sharing:', { message: 'cancelled' });
  });
});
