import { demoClient } from '../../src/modules/holdings/mock-client/demoClient';
import { getCifView } from '../../src/modules/holdings/mock-client/mockAnswers';
import { dxaLoginMocks } from '../../src/modules/login/mocks';
import { expect, expectAccessible, type OpenOptions, test } from '../fixtures';
import { answer, answerEveryCall, logIn } from '../logIn';

/** A back end whose client has not been shown around yet. */
async function logInFirst(page: Parameters<typeof logIn>[0], options: OpenOptions) {
  const accepted = { responseHeader: { status: 1 } };
  const login = Object.assign({}, dxaLoginMocks['/security/login']().responseBody, {
    postHighlightsFlag: false,
  });
  await answerEveryCall(page);
  await answer(page, '/see/cifView', 200, { ...accepted, responseBody: getCifView(demoClient) });
  await answer(page, '/security/login', 200, { ...accepted, responseBody: login });
  await logIn(page, { env: 'sit', ...options });
}

test('a new client is shown around on a desktop, by keyboard alone', async ({ page }) => {
  await logInFirst(page, { width: 1280 });
  const tour = page.getByRole('dialog');
  await expect(tour).toContainText('1/6');
  await expectAccessible(page, { within: '[data-testid="desktop-soft-landing-overlay"]' });

  const seen = page.waitForRequest(/postHighlightsFlagUpdate/);
  await page.keyboard.press('Shift+Tab');
  for (const step of [2, 3, 4, 5, 6]) {
    await page.keyboard.press('Space');
    await expect(tour).toContainText(`${step}/6`);
  }
  await expect(tour).toHaveAccessibleName('Welcome overlay');
  await page.keyboard.press('Space');
  await seen;
  await expect(tour).toBeHidden();
});

test('a new client is shown around on a phone, once for the device', async ({ page }) => {
  await logInFirst(page, { host: 'ios' });
  const guide = page.getByRole('dialog');
  const next = guide.getByRole('button', { name: /main menu/ });
  const stretching = await next.locator('img:visible').evaluate((picture: HTMLImageElement) => {
    const { width, height, naturalWidth, naturalHeight } = picture;
    return width / height / (naturalWidth / naturalHeight);
  });
  expect(stretching).toBeCloseTo(1, 2);
  await next.click();
  await guide.getByRole('button', { name: 'Skip All' }).click();
  await expect(guide).toBeHidden();
  await expect(page.getByRole('button', { name: 'Home' })).toBeVisible();

  await logInFirst(page, { host: 'ios' });
  await expect(page.getByText('Total Assets').first()).toBeVisible();
  await expect(guide).toBeHidden();
});

test('a client changes the language and stays where he was', async ({ page }) => {
  await logIn(page, { width: 1280 });
  const settings = page.getByRole('button', { name: 'Language Settings' });
  await settings.scrollIntoViewIfNeeded();
  const place = await settings.boundingBox();
  await settings.click();
  await page.getByRole('button', { name: '繁體中文' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await page.getByRole('button', { name: '語言設定' }).boundingBox()).toMatchObject({ y: place?.y });
});
