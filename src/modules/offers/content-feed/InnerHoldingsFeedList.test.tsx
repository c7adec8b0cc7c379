/*
 * Tests the feed from its request to what the client sees, against a fake back end. The helper
 * opens the feed and waits for the skeleton to go; the tests then compare the drawn cards, the
 * messages to the phone app, the tracked events and the number of requests sent.
 */
import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { listenTo, renderInOffers } from '@kit/renderInOffers';
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { InnerHoldingsFeedList } from './InnerHoldingsFeedList';

/**
 * Only "a" and "d" become cards: "b" has the theme OLD and "c" a category that is not drawn. The
 * nulls in "a" must do no harm.
 */
const feed = {
  isNew: true,
  feedList: [
    { id: 'a', category: 'article', topic: 'First', title: null, articleContent: null },
    { id: 'b', category: 'article', topic: 'Old', theme: 'OLD' },
    { id: 'c', category: 'poll', topic: 'Unknown' },
    { id: 'd', category: 'market-movement', topic: 'Second' },
  ],
  customerNeeds: { list: [{ id: 7, name: 'Grow wealth', link: '/landing/grow' }] },
};

async function open(answer: object) {
  const sent = fakeBackEnd(answer);
  const toNative = listenTo(AppEvent.SendDataToNative);
  const drawn = renderInOffers(<InnerHoldingsFeedList />);
  await waitForElementToBeRemoved(screen.getByTestId('content-feed-skeleton'));
  // Lets pending promises and effects finish after the skeleton has gone, so that the messages are
  // complete when a test compares them.
  await act(async () => {});
  return { ...drawn, sent, toNative };
}

it('shows the cards that it knows, tells the phone app when they are reached, and goes with the client', async () => {
  const { container, sent, toNative, tracked, reportSeen } = await open(restAccepted(feed));
  expect(screen.getByRole('heading', { level: 2 }).textContent).toBe('Latest Insights');
  expect(screen.getAllByRole('article').map(({ textContent }) => textContent)).toEqual(['First', 'Second']);
  reportSeen(0);
  // The first message follows from isNew in the answer, the second from the feed coming into view.
  expect(toNative).toEqual(['{"hasNewContentFeed":true}', '{"hasNewContentFeed":false}']);

  await press('Grow wealth');
  expect(tracked).toMatchObject([{ eventName: 'bannerctaClick', customLinkPosition: 'at Growwealth_7' }]);
  expect(getAddress()).toBe('/landing/grow');

  // Logging out must empty the screen without causing a second request.
  logOut();
  await act(async () => {});
  expect(container.textContent).toBe('');
  expect(sent).toHaveLength(1);
});

// The last column lists the messages that the phone app gets. An undefined flag vanishes when it
// is serialised, which leaves "{}"; a refusal sends nothing.
it.each([
  ['no data', restAccepted(), ['{"hasNewContentFeed":false}']],
  ['data without a field', restAccepted({}), ['{"hasNewContentFeed":false}']],
  ['no word of what is new', restAccepted({ feedList: [] }), ['{}']],
  ['a refusal', { status: 403 }, []],
])('after an answer with %s shows nothing and asks no more', async (_, answer, told) => {
  const { container, sent, toNative, redraw } = await open(answer);
  // The new key makes React mount the component afresh, so a count of one request shows that even
  // an empty or refused answer is not asked for again.
  redraw(<InnerHoldingsFeedList key="again" />);
  await act(async () => {});
  expect(container.textContent).toBe('');
  expect(toNative).toEqual(told);
  expect(sent).toHaveLength(1);
});

it('loses no more than the card whose record cannot be drawn', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // React cannot draw an object as text, so the odd topic throws while rendering. The two good
  // cards of the feed must remain.
  await open(restAccepted({ feedList: [{ category: 'article', topic: { en: 'Odd' } }, ...feed.feedList] }));
  expect(screen.getAllByRole('article')).toHaveLength(2);
});

it('reports each quarter of the page that is met exactly, once', async () => {
  const { tracked } = await open(restAccepted(feed));
  // Leaves exactly 1000 pixels to scroll, so 250 stands for 25% and 500 for 50%.
  vi.spyOn(document.documentElement, 'scrollHeight', 'get').mockReturnValue(window.innerHeight + 1000);
  // Going from 240 to 270 passes 25% without meeting it, so the report for 50 comes first and the
  // one for 25 follows at the end.
  for (const scrollY of [240, 270, 503, 600, 500, 250]) {
    vi.stubGlobal('scrollY', scrollY);
    fireEvent.scroll(window);
  }
  expect(tracked).toMatchObject([
    { eventName: 'scroll50', customLinkText: 'scroll-50%', customLinkPosition: 'scroll depth-50' },
    { eventName: 'scroll25' },
  ]);
});
