/*
 * Checks the offers page as a client scrolls, swipes, taps, watches and listens. Its helpers find
 * a card by its topic, bring it to the middle of the screen, drag across it, and list the videos
 * that are really running. Where timing matters the tests take it into their own hands: they hold
 * back timers or answers, release them at a chosen moment, and then look at what the page did.
 * Uploads, media files and offers are caught by routes that are set before the page opens, so that
 * no early call slips past.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { expect, expectAccessible, type OpenOptions, openApp, test } from '../fixtures';

const FEED = '/offers/bottom-feed/fetch';
const BANNER = '/offers/holding/fetch';
const UPLOAD = '/offers/multi-impression/update';

async function openOffers(page: Page, options: OpenOptions = {}) {
  // The page counts as open once this button shows. It must not depend on the offers' answers, as
  // the test of slow answers gets past it while both are still held.
  await openApp(page, { testPage: 'offers', ...options });
  await expect(page.getByRole('button', { name: 'Stay safe' })).toBeVisible();
}

const findCard = (page: Page, topic: string) => page.getByRole('article').filter({ hasText: topic });
const findButton = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name });
const expectLeadsTo = (page: Page, link: string) => expect(page.getByLabel('Leads to')).toHaveText(link);
/** The page gives a video 15 seconds, and then loads it anew. */
const expectVideo = expect.configure({ timeout: 30_000 });
/**
 * Videos start in the middle of the screen, so merely scrolling a card into view would not do.
 */
const centre = (element: Locator) => element.evaluate((node) => node.scrollIntoView({ block: 'center' }));

/** The videos that run, each by the topic of its card. */
const listPlaying = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')]
      .filter(({ paused, currentTime }) => !paused && currentTime > 0)
      .map((video) => video.closest('article')?.querySelector('p')?.textContent),
  );

/** Across an element, between two parts of its width; the pointer stays down. */
async function drag(page: Page, element: Locator, from: number, to: number) {
  // An element that is not drawn has no box, and the zeros then put the whole drag at the page's
  // corner. Callers release the pointer themselves, which lets them look at the page in mid-drag.
  const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
  await page.mouse.move(x + width * from, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * to, y + height / 2, { steps: 8 });
}

async function swipeBanner(page: Page) {
  // From near the right edge to near the left one, which brings the next slide.
  await drag(page, page.getByRole('region', { name: 'Carousel' }).first(), 0.85, 0.1);
  await page.mouse.up();
}

for (const host of [undefined, 'ios'] as const) {
  test(`a client reads on, and what he saw and tapped goes up in one batch (${host ?? 'browser'})`, async ({
    page,
  }) => {
    // One entry for each request, holding its feedbacks as a name and an outcome, so both the
    // number of batches and their content can be checked.
    const uploads: string[][] = [];
    await page.route(`**${UPLOAD}`, (route) => {
      const { feedbacks } = route.request().postDataJSON() as { feedbacks: Record<string, string>[] };
      uploads.push(feedbacks.map(({ name, outcome }) => `${name} ${outcome}`));
      return route.fulfill({ json: { status: '1' } });
    });
    // The upload waits for a pause of four seconds, which on a busy machine would come by itself.
    await page.addInitScript(() => {
      const wait = window.setTimeout;
      // Waits of exactly 4000 ms run when the test sends the event 'paused'; the others go to the
      // real timer. It has to be an init script, because the page's own code must find the
      // replacement already in place.
      const hold = (run: () => void, ms?: number, ...rest: unknown[]) =>
        ms === 4000 ? window.addEventListener('paused', run) : wait(run, ms, ...rest);
      Object.assign(window, { setTimeout: hold });
    });
    await openOffers(page, { host, query: { network: UPLOAD } });

    // Not the full 1, so that a fraction of a pixel cut off at the edge does no harm.
    await expect(findButton(page, /yearly portfolio review/)).toBeInViewport({ ratio: 0.99 });
    await swipeBanner(page);
    await expect(findButton(page, /家族財富傳承/)).toBeInViewport({ ratio: 0.99 });
    await expectLeadsTo(page, '');
    await findButton(page, /家族財富傳承/).press('Enter');
    await expectLeadsTo(page, '/landing/invest/succession');

    await centre(findCard(page, 'House view'));
    await findButton(page, /A soft landing/).click();
    await expectLeadsTo(page, 'https://www.bank.example/insights/soft-landing');

    // Space works the question itself; Tab then moves on to the link, which Enter follows.
    await findButton(page, /Do I need a trust/).press('Space');
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expectLeadsTo(page, '/landing/invest/trusts');

    // Ends the held wait. Until now nothing should have gone up, so everything above arrives
    // together as one request.
    await page.evaluate(() => window.dispatchEvent(new Event('paused')));
    await expect.poll(() => uploads.length).toBe(1);
    // Other cards may have been seen on the way, so further entries are allowed.
    expect(uploads[0]).toEqual(
      expect.arrayContaining([
        'review Impression',
        'succession Impression',
        'succession Clicked',
        'house-view Impression',
        'house-view Clicked',
      ]),
    );
    // This card was not scrolled to, and what was not seen must not be reported.
    expect(uploads[0]).not.toContain('private-markets Impression');
  });
}

test('hero slides are swiped to the last one, and the splash goes', async ({ page }) => {
  await openOffers(page, { host: 'ios', query: { banner: 'hero', splash: 'Y' } });
  await findButton(page, 'Read the outlook').click();
  await expectLeadsTo(page, '/landing/invest/outlook');
  const events = await page.evaluate(() => window.hostControls?.events?.map(({ eventType }) => eventType));
  // Exactly one: the host is told that the page is ready, and not told again. Without any recorded
  // events the value is undefined, which fails as well.
  expect(events?.filter((name) => name === 'hideSplash')).toHaveLength(1);

  await swipeBanner(page);
  await expect(findButton(page, /Lombard lending/)).toBeInViewport({ ratio: 0.99 });
  await swipeBanner(page);
  await expect(page.getByRole('listitem').filter({ hasText: '跨境理财' })).toBeInViewport({ ratio: 0.99 });
  await expectAccessible(page);
});

test('a quiz that was left half-way is finished by keyboard', async ({ page }) => {
  await openOffers(page);
  await findButton(page, 'It falls').click();
  // The first answer has to outlast the reload, or the quiz would begin again.
  await page.reload();

  const quiz = findCard(page, 'Test yourself');
  await findButton(quiz, /next year/).press('Enter');
  await expect(quiz).toContainText('Not quite');
  await findButton(quiz, 'Continue').press('Enter');
  await expect(quiz.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '3');
  // The focus goes on from Continue, so the first two Tabs and Enter choose an answer, and the
  // next three keys finish the quiz.
  for (const key of ['Tab', 'Tab', 'Enter', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  await expect(quiz.getByRole('progressbar')).toBeHidden();
  // The second answer was wrong ('Not quite'), so two out of three can be reached only if the
  // answer given before the reload still counts and the last one is right.
  await expect(quiz).toContainText('2 / 3');
});

test('one video at a time starts in the middle of the screen, from our own host', async ({ page }) => {
  // Gathers the host of each http request from the very first one on; data and blob addresses are
  // passed over.
  const hosts = new Set<string>();
  page.on(
    'request',
    (request) => request.url().startsWith('http') && hosts.add(new URL(request.url()).hostname),
  );
  await openOffers(page);
  for (const topic of ['Market outlook', '亞洲市場', 'In a minute']) {
    // The frame of the video is centred and not the card, whose middle may lie in its text.
    await centre(findCard(page, topic).locator('[style*="--ratio"]'));
    // The list must hold this topic alone, so the video before it has to have stopped.
    await expectVideo.poll(() => listPlaying(page)).toEqual([topic]);
  }

  const short = findCard(page, 'In a minute');
  await short.getByRole('region').press('Space');
  await expect.poll(() => listPlaying(page)).toEqual([]);
  // 0.76 of 20 seconds is 15.2, shown as 0:15. About five seconds are then left to play until the
  // end is reported.
  await drag(page, short.getByRole('slider'), 0.5, 0.76);
  await page.mouse.up();
  await expect(short).toContainText('0:15/0:20');
  await findButton(short, 'Play').first().click();
  // Looks at the latest event only, polled until the video has run out.
  await expectVideo
    .poll(() => page.evaluate(() => window.trackedEvents?.at(-1)))
    .toEqual({
      eventName: 'mediaComplete',
      mediaInfo: {
        mediaID: 'minute-short',
        mediaName: 'Why diversify?',
        mediaType: 'short',
        mediaLength: '00:00:20',
        mediaMilestone: '100',
      },
    });

  // The playlist comes back with the connection.
  const stream = findCard(page, '亞洲市場');
  await centre(stream);
  await page.context().setOffline(true);
  // Losing the connection takes the players out of the page, not merely to a pause.
  await expect(page.locator('video')).toHaveCount(0);
  await page.context().setOffline(false);
  await expectVideo(stream.getByRole('slider')).toBeVisible();
  await findButton(stream, 'Play').first().click();
  await expectVideo.poll(() => listPlaying(page)).toEqual(['亞洲市場']);
  expect([...hosts]).toEqual(['localhost']);
});

test('a broken video rests after three attempts, until it is tapped', async ({ page, expectedLines }) => {
  expectedLines.push('Failed to load resource');
  let attempts = 0;
  // Counts each request for the file and refuses it, so the number of attempts can be read from
  // outside the page.
  await page.route('**/wide.mp4', (route) => {
    attempts += 1;
    return route.fulfill({ status: 404 });
  });
  await openOffers(page);
  const card = findCard(page, 'Market outlook');
  await centre(card.locator('[style*="--ratio"]'));
  await expectVideo.poll(() => attempts).toBe(3);
  // Reaching three would not show that the page has given up; the idle button and the missing
  // video do.
  await expect(findButton(card, 'Play')).toHaveAttribute('aria-busy', 'false');
  await expect(card.locator('video')).toHaveCount(0);

  await page.unroute('**/wide.mp4');
  await findButton(card, 'Play').press('Enter');
  await expectVideo.poll(() => listPlaying(page)).toEqual(['Market outlook']);
  // The video was started by keyboard, and the focus must go to the player when the button has
  // done its work.
  await expect(card.getByRole('region')).toBeFocused();
});

test('the phone app plays and seeks a podcast', async ({ page }) => {
  await openOffers(page, { host: 'ios' });
  const podcast = findCard(page, 'Through the noise');
  await findButton(podcast, 'MORE').click();
  await expect(findButton(podcast, 'LESS')).toBeVisible();

  await findButton(podcast, 'Play').click();
  const slider = podcast.getByRole('slider');
  // At least one second has passed, so the sound is really running before the seek.
  await expect(slider).toHaveAttribute('aria-valuetext', /^00:0[1-9] \/ 12:34$/);
  await drag(page, slider, 0.2, 0.5);
  await page.mouse.up();
  await findButton(podcast, 'Pause').click();
  await expect(findButton(podcast, 'Play')).toBeVisible();
  // Half of 12:34 is 6:17. The podcast is paused before the look, so the time cannot run on beyond
  // the minute.
  await expect(slider).toHaveAttribute('aria-valuetext', /^06:/);
});

test('slow answers move nothing, and failed or late ones leave a calm page', async ({
  page,
  expectedLines,
}) => {
  expectedLines.push('Failed to load resource');
  const waiting: Route[] = [];
  await page.route(new RegExp(`${FEED}|${BANNER}`), (route) => void waiting.push(route));
  const answer = async (response: Parameters<Route['fulfill']>[0], count: number) => {
    // Waits for exactly this many held calls, answers them and empties the list, so the next count
    // starts from nothing.
    await expect.poll(() => waiting.length).toBe(count);
    for (const route of waiting.splice(0)) await route.fulfill(response);
  };
  await openOffers(page, { query: { network: `${FEED},${BANNER}` } });
  await expect(page.getByTestId('content-feed-skeleton')).toBeVisible();
  // Taken while the skeleton still shows, to be compared with the place after the failure.
  const before = await findButton(page, /idle cash/).boundingBox();

  await answer({ status: 500 }, 2);
  await expect(findButton(page, 'Products')).toBeVisible();
  await expect(page.getByTestId('content-feed-skeleton')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await findButton(page, /idle cash/).boundingBox()).toEqual(before);

  await findButton(page, 'Refresh').click();
  await expect.poll(() => waiting.length).toBe(1);
  // The session ends while the refresh is under way, so its answer arrives for a client who has
  // gone and must not be shown.
  await findButton(page, 'End session').click();
  await answer(
    { json: { status: '1', data: { hero: [{ offers: [{ title: 'For the last client' }] }] } } },
    1,
  );
  await expect(page.locator('[aria-busy="true"]')).toHaveCount(0);
  await expect(page.getByRole('region', { name: 'Carousel' })).toBeHidden();
  // The late answer must not set off another call either.
  expect(waiting).toEqual([]);
});

for (const [locale, width] of [
  ['en', 390],
  ['zh-CN', 1280],
] as const) {
  test(`the offers are accessible in ${locale}, ${width} px wide`, async ({ page }) => {
    await openOffers(page, { locale, width, query: { market: 'hk' } });
    await centre(findCard(page, 'Market outlook'));
    // Waits for the player's slider, so that the accessibility check covers the loaded card.
    await expectVideo(findCard(page, 'Market outlook').locator('[role="slider"]')).toBeAttached();
    await expect(page.getByRole('heading', { name: 'Latest Insights' })).toHaveCount(locale === 'en' ? 1 : 0);
    await expectAccessible(page);
  });
}
