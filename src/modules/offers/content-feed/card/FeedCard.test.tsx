/*
 * Tests a whole card with its frame, footer and articles, through what is drawn, tracked, queued
 * as feedback and stored. The helper draws a card with default fields for a chosen client; the
 * tests then simulate taps and coming into view.
 */
import { getAddress, press } from '@kit/renderInModule';
import { listFeedback, listViews, renderInOffers } from '@kit/renderInOffers';
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { WHOLLY } from '../../core/useInView';
import { FeedCard } from './FeedCard';

const feedback = { name: 'card', interactionId: '1' };
const read = { label: 'Read more', link: '/landing/read' };
const call = { label: 'Call', link: '/landing/call' };
const articles = [
  { id: '1', title: 'Grids', link: '/landing/grids' },
  { id: '2', title: 'Longevity', link: '/landing/longevity' },
];

/**
 * The item is spread last, so a test can replace a default such as the category. The client's id
 * is set in preparation for the drawing, because the frame needs it to look up earlier views.
 */
function draw(item: ContentFeedItem, icmId?: string) {
  const prepare = () => useRestRequestHeaderStore.getState().updateRestRequestHeader({ icmId });
  const data = { id: 'c1', category: 'article', topic: 'Fixed Income', ...item } as const;
  return renderInOffers(<FeedCard data={data} />, { prepare });
}

it('keeps its coloured frame until this client has seen it, and reports that once', () => {
  // Takes the last article, since the second drawing in this test adds a card beside the first.
  const isUnviewed = () => screen.getAllByRole('article').at(-1)?.className.includes('unviewed');
  // Months count from 0 in a Date, so 9 is October. The date is made in local time, so the day
  // shown does not depend on the time zone.
  const { reportSeen } = draw({ feedback, postedAt: new Date(2026, 9, 5).getTime(), source: 'CIO' }, 'lin');
  expect(screen.getByText('05 Oct 2026 | CIO')).toBeTruthy();
  expect(isUnviewed()).toBe(true);
  // Seen twice on purpose: feedback, view and stored entry must each appear once.
  reportSeen(WHOLLY);
  reportSeen(WHOLLY);
  expect(isUnviewed()).toBe(false);
  expect(listFeedback()).toEqual(['card Impression']);
  expect(listViews()).toMatchObject([
    { bannerInfo: { bannerID: 'card-Fixed Income', destinationURL: 'na' } },
  ]);
  expect(JSON.parse(localStorage.getItem('viewed-cards-storage') ?? '').state).toEqual({
    viewedCards: { lin: [{ icmid: 'lin', articleId: 'c1' }] },
  });

  // The same card "c1" is stored as viewed for "lin" only, so another client still gets the
  // coloured frame.
  draw({ feedback }, 'another');
  expect(isUnviewed()).toBe(true);
});

// An empty text stands for a button with its icon alone. In the third case the empty link removes
// the primary call; in the last the missing label leaves no button.
it.each([
  [{ primaryCta: read, secondaryCta: call }, ['', 'Call']],
  [{ primaryCta: read }, ['Read more']],
  [{ primaryCta: { label: 'Read more', link: '' }, secondaryCta: call }, ['Call']],
  [{ secondaryCta: { link: '/landing/call' } }, []],
])('labels only the last of its complete calls to action: %#', (calls, labels) => {
  draw(calls);
  expect(screen.queryAllByRole('button').map(({ textContent }) => textContent)).toEqual(labels);
});

it('reports every tap on a call to action to analytics alone, for a short with its medium', async () => {
  const { tracked } = draw({ category: 'shorts', primaryCta: read, feedback });
  await press('Read more');
  // Taps are not reduced to one as impressions are: two taps make two events.
  await press('Read more');
  expect(tracked).toHaveLength(2);
  expect(tracked[0]).toMatchObject({
    eventName: 'bannerctaClick',
    customLinkText: 'fixed-income-read-more',
    customLinkPosition: 'at Readmore_c1',
    mediaInfo: { mediaName: 'Fixed Income', mediaType: 'short', mediaID: 'c1' },
  });
  // The card has feedback, so the empty list shows that a tap on a call to action queues none.
  expect(listFeedback()).toEqual([]);
  expect(getAddress()).toBe('/landing/read');
});

// Tapping "Longevity" opens article 2 and puts its id in the position "article_c1_2", yet the
// banner's destination is the link of article 1.
it('opens the tapped one of several articles, while analytics hear of the first', async () => {
  const { tracked, reportSeen } = draw({ articleType: 'multiple-card', articleList: articles, feedback });
  await press('Longevity');
  reportSeen(WHOLLY);
  reportSeen(WHOLLY);
  expect(getAddress()).toBe('/landing/longevity');
  expect(listFeedback()).toEqual(['card Clicked', 'card Impression']);
  // One tap and two slides make three events, although the slides were reported as seen twice.
  expect(tracked).toMatchObject([
    { customLinkPosition: 'at article_c1_2', banner: [{ bannerInfo: { destinationURL: '/landing/grids' } }] },
    {
      eventName: 'caraousel',
      customLinkText: 'horizontal-fixed income',
      customLinkPosition: 'at article_c1-1',
    },
    { eventName: 'caraousel', customLinkPosition: 'at article_c1-2' },
  ]);
});

// Without feedback the card is not observed, so reportSeen leads to no view, and the tap counts as
// "ctaClick" instead of a banner's. The article has no link, so the address stays at "/start".
it('reports an article that nobody chose as a plain tap, and stays where it has no link', async () => {
  const { tracked, reportSeen } = draw({ articleType: 'single-card', articleContent: { title: 'Grids' } });
  reportSeen(WHOLLY);
  await press('Grids');
  expect(tracked).toMatchObject([{ eventName: 'ctaClick', customLinkText: 'Grids' }]);
  expect(listViews()).toEqual([]);
  expect(getAddress()).toBe('/start');
});
