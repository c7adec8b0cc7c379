import type { Page, Request } from '@playwright/test';
import { expect, expectAccessible, test } from '../fixtures';
import { expectSettledAndAccessible } from '../kit/expectSettled';
import { press } from '../kit/journeySteps';

interface Options {
  market?: 'in' | 'tw';
  /** A path that the mock environment leaves to `answer`. */
  network?: string;
}

/** The page that mounts the shared hosts and has a button for each flow. */
async function openFlows(page: Page, { market = 'in', network = '' }: Options = {}) {
  await page.goto(`/gallery/flows.html?host=ios&mockDelay=0&market=${market}&network=${network}`);
}

/** How a flow ended: "done" with its answer, "failed" with the reason, or "cancelled". */
const expectEnd = (page: Page, flow: string, end: string | RegExp) =>
  expect(page.getByLabel(flow, { exact: true })).toHaveText(end);

async function run(page: Page, flow: string, end: string | RegExp) {
  await press(page, flow);
  await expectEnd(page, flow, end);
}

type Answer = { status?: number; json?: object; body?: string } | 'cut off';

/** Answers the calls of a path in turn; the last answer stays. */
async function answer(page: Page, path: string, ...answers: Answer[]): Promise<Request[]> {
  const sent: Request[] = [];
  await page.route(`**/mock-api${path}*`, (route) => {
    const next = answers[Math.min(sent.length, answers.length - 1)];
    sent.push(route.request());
    return next === undefined || next === 'cut off' ? route.abort() : route.fulfill(next);
  });
  return sent;
}

const REFUSED = { json: { status: '0', error: { code: 'E17', description: 'Not today' } } };
const endSession = (page: Page) => page.evaluate(() => window.endSession?.());

test.beforeEach(({ expectedLines }) => {
  expectedLines.push('Failed to load resource');
});

test.describe('a call that needs a second factor', () => {
  const NEEDS_CODE = { status: 403, json: { status: '0', error: { code: 'EAPI-OTP-REQUIRED' } } };
  const DONE = { json: { status: '1', data: { reference: 'T1' } } };
  const enterCode = async (page: Page) => {
    await page.getByRole('dialog', { name: 'Verification' }).getByRole('textbox').first().click();
    await page.keyboard.type('123456');
  };

  test('is repeated once with the code, and completes', async ({ page }) => {
    const sent = await answer(page, '/payment/transfer', NEEDS_CODE, DONE);
    await openFlows(page);
    await press(page, 'Transfer');
    await enterCode(page);
    await expectEnd(page, 'Transfer', 'done {"reference":"T1"}');
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(sent.map((request) => request.headers().otp)).toEqual([undefined, '123456']);
  });

  const ends: [string, Answer, (page: Page) => Promise<unknown>, string | RegExp][] = [
    ['the client goes back', DONE, (page) => press(page, 'Back'), 'cancelled'],
    ['the bank refuses it all the same', REFUSED, enterCode, 'failed E17'],
    ['the connection breaks', 'cut off', enterCode, 'failed Network Error'],
    ['the session ends', DONE, endSession, 'failed STALE_SESSION'],
  ];
  for (const [how, repeated, act, end] of ends) {
    test(`ends when ${how}`, async ({ page }) => {
      await answer(page, '/payment/transfer', NEEDS_CODE, repeated);
      await openFlows(page);
      await press(page, 'Transfer');
      await expect(page.getByRole('dialog', { name: 'Verification' })).toBeVisible();
      await act(page);
      await expectEnd(page, 'Transfer', end);
      await expect(page.getByRole('dialog')).toBeHidden();
    });
  }
});

test.describe('biometric log-in', () => {
  const CONFIGURE = '/security/pre-login/configure';
  const DISABLE = '/security/pre-login/disable';
  const allow = (page: Page) => press(page, 'Confirm');

  /** Puts on the phone what the earlier app would have left there. */
  const leaveEarlierRegistration = (page: Page, username: string) =>
    page.evaluate((registeredUserId) => {
      Object.assign(window.hostControls?.answers ?? {}, {
        'biometric.loadLegacyInfo': { registerStatus: true, registeredUserId },
        'biometric.loadLegacyAuthenticationInfo': {
          type: 'credential',
          username: registeredUserId,
          password: '',
          accessSeed: 'earlier-seed',
        },
      });
    }, username);
  const findCalls = (page: Page, method: string) =>
    page.evaluate(
      (name) => (window.hostControls?.calls ?? []).filter((call) => call.method === name).length,
      method,
    );

  test('is set up, used, taken over from the earlier app and switched off', async ({ page }) => {
    await openFlows(page, { market: 'tw' });
    await run(page, 'Status', 'done "disable"');
    await press(page, 'Enrol');
    await allow(page);
    await expectEnd(page, 'Enrol', 'done');
    await run(page, 'Status', 'done "enable"');
    await run(page, 'Read token', 'done "mock_login_token"');

    await leaveEarlierRegistration(page, 'xJz6vbDlF0oLahroBgBEHog==yz');
    await run(page, 'Migrate', 'done {"registeredUserId":"JohnDough90","username":"JohnDough90"}');
    expect(await findCalls(page, 'clearLegacyInfo')).toBe(1);

    await page.evaluate(() => {
      if (window.hostControls) window.hostControls.answers = {};
    });
    await run(page, 'Switch off', /^done/);
    await run(page, 'Status', 'done "disable"');
  });

  const ends: [string, Answer, (page: Page) => Promise<unknown>, string | RegExp][] = [
    ['the client does not allow it', 'cut off', (page) => press(page, 'Cancel'), 'failed authorizeCancel'],
    ['the bank refuses it', REFUSED, allow, 'failed E17'],
    ['the connection breaks', 'cut off', allow, /^failed/],
    ['the session ends', 'cut off', endSession, 'failed authorizeCancel'],
  ];
  for (const [how, configured, act, end] of ends) {
    test(`stays off when ${how}`, async ({ page }) => {
      await answer(page, CONFIGURE, configured);
      await openFlows(page, { market: 'tw', network: CONFIGURE });
      await press(page, 'Enrol');
      await expect(page.getByRole('dialog')).toBeVisible();
      await act(page);
      await expectEnd(page, 'Enrol', end);
      await run(page, 'Status', 'done "disable"');
    });
  }

  for (const [how, disabled, end] of [
    ['the bank refuses that', REFUSED, 'failed E17'],
    ['the connection breaks', 'cut off', /^failed/],
  ] as const) {
    test(`ends on the phone even when ${how}`, async ({ page }) => {
      await answer(page, DISABLE, disabled);
      await openFlows(page, { market: 'tw', network: DISABLE });
      await press(page, 'Enrol');
      await allow(page);
      await expectEnd(page, 'Enrol', 'done');
      await run(page, 'Switch off', end);
      await run(page, 'Status', 'done "disable"');
    });
  }

  test('keeps the earlier registration when the client cancels, or it is damaged', async ({ page }) => {
    await openFlows(page, { market: 'tw' });
    await leaveEarlierRegistration(page, 'xJz6vbDlF0oLahroBgBEHog==yz');
    await page.evaluate(() => {
      if (window.hostControls) {
        window.hostControls.rejections = { 'biometric.loadLegacyAuthenticationInfo': 'cancel' };
      }
    });
    await run(page, 'Migrate', 'failed cancel');
    await leaveEarlierRegistration(page, 'xJz6vbDl');
    await run(page, 'Migrate', /^failed (?!cancel)/);
    expect(await findCalls(page, 'clearLegacyInfo')).toBe(0);
  });
});

test.describe('a new password', () => {
  const CHANGE = '/security/password/change';
  const enterPasswords = async (page: Page) => {
    const fields = page.getByTestId('input-password');
    for (const [place, text] of ['Old-Pass9', 'Sunny-Day7', 'Sunny-Day7'].entries()) {
      await fields.nth(place).click();
      await page.keyboard.type(text);
    }
    await press(page, 'Continue');
  };

  test('is set', async ({ page }) => {
    await openFlows(page);
    await press(page, 'Change password');
    await enterPasswords(page);
    await expect(page.getByRole('heading', { name: 'You’re good to go!' })).toBeVisible();
    await press(page, 'Done');
    await expectEnd(page, 'Change password', 'done "success"');
  });

  for (const [how, changed, text] of [
    ['refused', REFUSED, 'Not today'],
    ['cut off', 'cut off', 'We are unable to process your request.'],
  ] as const) {
    test(`that is ${how} can be given up`, async ({ page }) => {
      await answer(page, CHANGE, changed);
      await openFlows(page, { network: CHANGE });
      await press(page, 'Change password');
      await enterPasswords(page);
      await expect(page.getByText(text)).toBeVisible();
      await press(page, 'OK');
      await press(page, 'Back');
      await expectEnd(page, 'Change password', 'done "back"');
    });
  }

  test('is forgotten with the session', async ({ page }) => {
    await openFlows(page);
    await press(page, 'Change password');
    await expect(page.getByTestId('input-password')).toHaveCount(3);
    await endSession(page);
    await expectEnd(page, 'Change password', 'cancelled');
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});

test.describe('the help drawer', () => {
  const DOCUMENT = '/tovaneconfigs/mobileweb/in/help.json';

  for (const width of [390, 768, 1280]) {
    test(`has contacts and questions at ${width} px`, async ({ page }) => {
      await page.setViewportSize({ width, height: 844 });
      await openFlows(page);
      await press(page, 'Help');
      await expect(page.getByRole('button', { name: /^View app version details/ })).toBeVisible();
      await expectSettledAndAccessible(page);
      await press(page, 'Contact Us');
      await expect(page.getByRole('link', { name: '1800 555 0100' })).toHaveAttribute(
        'href',
        'tel:1800 555 0100',
      );
      await expectAccessible(page, { within: '[role=dialog]' });

      await press(page, /^FAQs/);
      await press(page, 'How do I log in for the first time?');
      await expect(page.getByText('Register with your card')).toBeVisible();
      await expectAccessible(page, { within: '[role=dialog]' });
      await press(page, 'Close drawer');
      await press(page, 'Close drawer');
      await expect(page.getByRole('dialog')).toBeHidden();
    });
  }

  for (const [how, first] of [
    ['refused', { status: 404 }],
    ['cut off', { body: '{"en":{"faq":' }],
  ] as const) {
    test(`says that the questions are ${how}, and asks again when it is opened again`, async ({
      page,
      expectedLines,
    }) => {
      expectedLines.push('The help document did not come:', 'Invalid JSON string for IN convertor:');
      const questions = [{ title: 'Why?', content: 'Because.' }];
      await answer(page, DOCUMENT, first, { json: { en: { faq: { list: questions } } } });
      await openFlows(page, { network: DOCUMENT });
      await press(page, 'Help');
      await press(page, /^FAQs/);
      await expect(page.getByRole('alert')).toHaveText('We are unable to process your request.');
      await press(page, 'Close drawer');
      await press(page, /^FAQs/);
      await expect(page.getByText('Why?')).toBeVisible();
    });
  }
});

test('a phone is bound to the account', async ({ page }) => {
  await answer(page, '/registration/device-feature/', { json: { status: '1', data: {} } });
  await openFlows(page, { market: 'tw' });
  await press(page, 'Bind phone');
  await expect(page.getByText('view details')).toBeVisible();
  await expectSettledAndAccessible(page);
  await press(page, '1 step to upgrade');
  await expectAccessible(page, { within: '[role=dialog]' });
  await page.evaluate(() => {
    Object.assign(window.hostControls?.answers ?? {}, { 'network.getWiFiStatus': 'close' });
  });
  await press(page, 'Terms and Conditions');
  await press(page, 'I have read and agree');
  await expect(page.getByText('Please turn off WiFi').locator('..').getByLabel('StepSuccess')).toBeAttached();
  await press(page, 'Continue');
  await press(page, 'Get Started');
  await expectEnd(page, 'Bind phone', 'done');
});
