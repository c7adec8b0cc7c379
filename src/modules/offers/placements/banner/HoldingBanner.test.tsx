/*
 * Runs the banner against a faked back end and checks what a client sees together with what is
 * sent, tracked and queued as feedback. The steps given to fakeBackEnd answer the requests in
 * order, so their number and the length of the returned list show how often the banner asked. The
 * splash cases run on fake timers, which are put back after every test.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { listenTo, listFeedback, renderInOffers } from '@kit/renderInOffers';
import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, createRef } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { WHOLLY } from '../../core/useInView';
import { useOffersDataStore } from '../../core/useOffersDataStore';
import { HoldingBanner, type HoldingBannerHandle } from './HoldingBanner';

const offer = (title: string, placement: string, label?: string) => ({
  title,
  primaryCta: { label, link: `/landing/${title}` },
  feedback: { name: title, interactionId: '1', placement },
});
/**
 * No offer has the engagement placement, so the middle tile stays empty and goes by its spoken
 * name, "Services".
 */
const tiles = [offer('review', 'sales_bento'), offer('weekly', 'content_bento')];
const bento = (type: string) => restAccepted({ bento: [{ type, offers: tiles }], hero: [] });

const banner = (props: Partial<ComponentProps<typeof HoldingBanner>> = {}) => (
  <HoldingBanner swipeable fallbackType="hero" splashLoading="N" {...props} />
);
const findCarousel = () => screen.queryByRole('region', { name: 'Carousel' });
/**
 * Wrapped in act, so that state set by a timer or a promise is rendered before the next check.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

afterEach(() => vi.useRealTimers());

it('reports its tiles, slides them in once, and asks once more after a refresh that failed', async () => {
  // One answer each for the mount, the refresh that fails and the repeat that follows it.
  const sent = fakeBackEnd(bento('horizontal_bento'), { status: 500 }, bento('horizontal_bento'));
  const ref = createRef<HoldingBannerHandle>();
  const { container, tracked, reportSeen } = renderInOffers(banner({ ref }));
  expect(container.querySelector('[aria-busy]')).not.toBeNull();

  await press('review');
  reportSeen(WHOLLY);
  // A tile without an offer can be pressed too, but it adds no "Clicked" to the feedback and
  // leaves the address as it was.
  await press('Services');
  expect(listFeedback()).toEqual(['review Clicked', 'review Impression', 'weekly Impression']);
  expect(tracked.map(({ eventName }) => eventName)).toEqual(['bannerctaClick', 'ctaClick']);
  expect(getAddress()).toBe('/landing/review');
  expect(container.querySelectorAll('[class*=slideIn]')).toHaveLength(3);

  // The caller is told of the failure although the banner goes on to ask again by itself.
  await act(() => expect(ref.current?.refresh()).rejects.toThrow());
  await screen.findByRole('button', { name: 'review' });
  expect(sent).toHaveLength(3);
  // The repeated answer is a new object, no longer the first bento offers, so introAnimation is
  // false.
  expect(container.querySelector('[class*=slideIn]')).toBeNull();
});

it('shows the last of the offers in a single tile, and nothing of it after the log-out', async () => {
  const sent = fakeBackEnd(bento('single_bento'));
  renderInOffers(banner());
  await screen.findByRole('button', { name: 'weekly' });
  expect(screen.queryByText('review')).toBeNull();

  logOut();
  // Lets pending promises settle, so that a request set off by the log-out would show up in the
  // count below.
  await act(async () => {});
  expect(findCarousel()).toBeNull();
  expect(sent).toHaveLength(1);
});

it('leads on from a hero card by its button, or as a whole when it has none', async () => {
  fakeBackEnd(
    restAccepted({ hero: [{ offers: [offer('outlook', 'hero', 'Read'), offer('lending', 'hero')] }] }),
  );
  renderInOffers(banner());
  // A tap on the title does nothing, because this card has a label and only its button leads on.
  fireEvent.click(await screen.findByText('outlook'));
  expect(listFeedback()).toEqual([]);
  await press('Read');
  await press('lending');
  expect(listFeedback()).toEqual(['outlook Clicked', 'lending Clicked']);
  expect(getAddress()).toBe('/landing/lending');
});

it('keeps a sideways move of 20 px from the page', async () => {
  fakeBackEnd({ status: 403 });
  renderInOffers(banner());
  const slide = await screen.findByText('Welcome to our DE Dazuvi App');
  fireEvent.touchStart(slide, { touches: [{ pageX: 100 }] });
  // fireEvent returns false when the default was prevented. From 100, a move to 119 is 19 px and
  // passes; a move to 80 is exactly 20 px and is kept.
  const reachesPage = (pageX: number) => fireEvent.touchMove(slide, { touches: [{ pageX }] });
  expect([reachesPage(119), reachesPage(80)]).toEqual([true, false]);
});

// In the first case the answer hides the splash at 2000 ms and the slides wait 500 ms for the
// fade. In the second the limit of 5000 ms hides it, so the fade is long over when the answer
// comes and the slides show at once.
it.each([
  { answerAt: 2000, hiddenAt: 2000, shownAt: 2500 },
  { answerAt: 6000, hiddenAt: 5000, shownAt: 6000 },
])(
  'with an answer after $answerAt ms hides the splash at $hiddenAt ms',
  async ({ answerAt, ...expected }) => {
    // Must come before the render, or the timers of the splash would run on the real clock.
    vi.useFakeTimers();
    const late = lateAnswer();
    fakeBackEnd(late.step);
    const hidings = listenTo(AppEvent.HideSplash);
    renderInOffers(banner({ splashLoading: 'Y' }));

    const seen: Partial<typeof expected> = {};
    for (let now = 250; now <= 7000; now += 250) {
      await pass(250);
      if (now === answerAt) late.arrive(restAccepted());
      // Lets the answer that has just arrived work its way through promises and effects, so that
      // its result counts for this moment and not for 250 ms later.
      await pass(0);
      // The ??= keeps the first moment at which the condition held.
      if (hidings.length > 0) seen.hiddenAt ??= now;
      if (findCarousel()) seen.shownAt ??= now;
    }
    expect(seen).toEqual(expected);
    expect(hidings).toHaveLength(1);
  },
);

it('hides the splash and shows at once what is loaded already', () => {
  const hidings = listenTo(AppEvent.HideSplash);
  // A hero field without groups counts as loaded data and gives the default hero slide, so a
  // carousel is there without any request.
  const prepare = () =>
    useOffersDataStore.setState({ holdingOffersData: { hero: [] }, holdingOffersDataLoaded: true });
  renderInOffers(banner({ splashLoading: 'Y' }), { prepare });
  expect(hidings).toHaveLength(1);
  expect(findCarousel()).not.toBeNull();
});
