import type { BrowserContext, Locator, Page } from '@playwright/test';
import { expect, type OpenOptions, openApp, test } from '../fixtures';
import { answerAsBackEnd } from '../kit/backEnd';
import { getButton, goTo, press } from '../kit/journeySteps';
import { sendPassword, typeCode } from '../logIn';

const CHAT = 'https://chat.bank.example/mxchat/zvb';

/** What stands for the scripts of other hosts; the others are empty. */
const SCRIPTS: Readonly<Record<string, string>> = {
  'https://tags.bank.example/profiling/tag.js':
    'window.threatmetrix = { profile: (server, organisation, session) => window.tmx_profiling_complete?.(session) };',
  [`${CHAT}/js/mep.js`]: `window.Mep = {
    showCustomerChat({ base_url, tagid4iframe, onInitSuccess }) {
      const frame = Object.assign(document.createElement('iframe'), { src: base_url, onload: onInitSuccess });
      document.getElementById(tagid4iframe).append(frame);
    },
    portalResize() {},
  };`,
};

/** Other hosts answer with a page that names its address. */
const answerFromOutside = (asker: Page | BrowserContext) =>
  asker.route(/^https:/, (route) => {
    const request = route.request();
    const [address = ''] = request.url().split('?');
    switch (request.resourceType()) {
      case 'script':
        return route.fulfill({ contentType: 'text/javascript', body: SCRIPTS[address] ?? '' });
      case 'document':
        return route.fulfill({ contentType: 'text/html', body: `<h1>${address}</h1>` });
      default:
        // No manager is signed on yet.
        return route.fulfill({
          status: address.includes('/sso/') ? 401 : 200,
          json: {},
          headers: {
            'Access-Control-Allow-Origin': request.headers().origin ?? '*',
            'Access-Control-Allow-Credentials': 'true',
          },
        });
    }
  });

const DEPLOYED: OpenOptions = { env: null, query: { deployed: 'Y' } };

/** Serves the release as a deployment does, with the README's headers, and gives what these have forbidden. */
async function deploy(page: Page): Promise<string[]> {
  const violations: string[] = [];
  await page.exposeFunction('noteViolation', (text: string) => violations.push(text));
  await page.addInitScript(() => {
    document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) =>
      Object(window).noteViolation(`${effectiveDirective} ${blockedURI}`),
    );
    // Frames of other hosts may have no storage.
    if (window === window.top) localStorage.setItem('holdings.guideMask.seen', 'true');
  });
  await answerFromOutside(page);
  // For the windows that it opens.
  await answerFromOutside(page.context());
  await answerAsBackEnd(page);
  return violations;
}

async function logIn(page: Page) {
  await sendPassword(page);
  // The vendors' scripts come first.
  await expect(page.getByTestId('total-net-position')).toBeVisible({ timeout: 20_000 });
}

const getFramedPage = (page: Page, address: string) =>
  page.frameLocator(`iframe[src^="${address}"]`).getByRole('heading', { name: address });

/** What a client sees behind his code at each address. */
const PAGES: readonly [path: string, find: (page: Page) => Locator][] = [
  ['/landing/payment', (page) => getButton(page, /^Consolidated Statement/)],
  ['/landing/invest', (page) => getButton(page, 'Equities Trading')],
  ['/landing/invest/tarsel-content-list', (page) => getButton(page, /^Outlook 2027/)],
  ['/landing/invest/tavn', (page) => getFramedPage(page, 'https://insurance.example/remotebank/h5/')],
  ['/landing/discover', (page) => getFramedPage(page, 'https://www.bank.example/ae/app/discover')],
  ['/landing/servicing', (page) => getButton(page, 'FX Rates')],
  ['/landing/servicing/notification-hub-preview', (page) => page.getByRole('listitem')],
];

/** From the log-in page to the log-out. */
async function walkThroughBank(page: Page, visitMore?: () => Promise<void>) {
  await logIn(page);
  await page.locator('[data-analytics-id="product_group_CASH"]').click();
  await typeCode(page, /#\/post-otp-entry$/);
  // The home loads anew with the accounts that the code has opened.
  await page.waitForLoadState('networkidle');
  await press(page, /^CHF CURRENT/);
  await expect(page.getByText('CREDIT INTEREST').first()).toBeVisible();
  await press(page, /^Back - /);
  for (const [path, find] of PAGES) {
    await test.step(path, async () => {
      await goTo(page, path);
      await expect(find(page).first()).toBeVisible();
    });
  }
  await visitMore?.();
  await goTo(page, '/landing/holdings');
  await press(page, /log ?out/i);
  await expect(page).toHaveURL(/#\/logout\?type=common$/);
}

test.beforeEach(({ expectedLines }) => {
  test.slow();
  // The partner's page is told its tokens before it has come, and again when it has.
  expectedLines.push("Failed to execute 'postMessage'");
});

test('with the headers of a deployment the whole bank works in a browser', {
  tag: '@full-browser',
}, async ({ page, expectedLines }) => {
  const violations = await deploy(page);
  await openApp(page, { ...DEPLOYED, path: '/login', width: 1280 });
  await walkThroughBank(page, async () => {
    await goTo(page, '/landing/payment');
    await getButton(page, /^Consolidated Statement/)
      .first()
      .click();
    await press(page, 'English');
    await expect(page.getByTitle('PDF preview')).toBeVisible();
    await press(page, 'Close PDF preview', 'Chat');
    await expect(getFramedPage(page, CHAT)).toBeVisible();
    await press(page, 'Minimize chat');

    await goTo(page, '/landing/servicing');
    const guide = page.waitForEvent('popup');
    await press(page, 'Online Guide');
    await expect((await guide).getByRole('heading', { name: 'https://www.bank.example/' })).toBeVisible();
  });

  await press(page, /^Login/);
  await logIn(page);
  await goTo(page, '/landing/invest');
  await press(page, 'Equities Trading');
  await typeCode(page, /post-otp-entry$/);
  await press(page, '204518-1 SN');
  await expect(page.getByRole('heading', { name: 'https://trading.bank.example/sign-on' })).toBeVisible();

  expectedLines.push('Failed to load resource');
  await openApp(page, { ...DEPLOYED, path: '/login/rm', width: 1280 });
  await expect(page.getByRole('heading', { name: 'https://portal.bank.example/' })).toBeVisible();
  expect(violations).toEqual([]);
});

test('with the headers of a deployment the whole bank works in the phone app', async ({ page }) => {
  const violations = await deploy(page);
  await openApp(page, { ...DEPLOYED, host: 'ios' });
  await press(page, 'Login');
  await walkThroughBank(page);
  expect(violations).toEqual([]);
});
