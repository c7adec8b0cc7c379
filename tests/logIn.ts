import type { Page } from '@playwright/test';
import { dxaLoginMocks } from '../src/modules/login/mocks';
import { refuse } from '../src/services/private-bank/mockEnvelopes';
import { expect, type OpenOptions, openApp } from './fixtures';

/** Opens the log-in page, in a browser where it finds the script that profiles devices. */
export const openLogIn = (page: Page, options: OpenOptions = {}) =>
  openApp(page, { path: '/login', host: 'browser', ...options });

/** Types what every client knows by heart, and sends it. */
export async function sendPassword(page: Page, password = 'Rightword123') {
  await page.getByLabel('Username').fill('client_1');
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

/** Logs a client in, as far as the landing tabs. */
export async function logIn(page: Page, options: OpenOptions = {}) {
  await openLogIn(page, options);
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
}

/** Types a one-time password; the page sends it with its last digit. */
export async function typeCode(page: Page, address = /#\/otp-entry$/) {
  await expect(page).toHaveURL(address);
  // The address changes before the page does, and the log-in page has fields too.
  await page.getByRole('textbox', { name: '1/6' }).click();
  await page.keyboard.type('123456');
}

/** A back end for tests outside the mock environment (`env: 'sit'`): it accepts every call. */
export async function answerEveryCall(page: Page) {
  // Files beside the back end, such as notices of an upgrade.
  await page.route('**/oat/**', (route) => route.fulfill({ json: {} }));
  await page.route('**/sit/**', (route) => {
    const path = new URL(route.request().url()).pathname;
    const mock = Object.entries(dxaLoginMocks).find(([endpoint]) => path.endsWith(endpoint))?.[1];
    return route.fulfill({ json: mock?.() ?? { responseHeader: { status: 1 }, responseBody: {} } });
  });
}

/** The same back end, but a cookie tells it who has logged in, and lets him in again until he has logged out. */
export async function keepSessions(page: Page) {
  await answerEveryCall(page);
  let session: string | undefined;
  await page.route('**/security/login*', (route) => {
    session = 'session=1';
    return route.fulfill({ json: dxaLoginMocks['/security/login'](), headers: { 'set-cookie': session } });
  });
  await page.route('**/security/logout*', (route) => {
    session = undefined;
    return route.fallback();
  });
  await page.route('**/security/ssoResponse*', async (route) => {
    const { cookie } = await route.request().allHeaders();
    return session && cookie === session
      ? route.fallback()
      : route.fulfill({ json: refuse('ERR_NO_SESSION') });
  });
}

/** One answer of that back end. */
export function answer(page: Page, path: string, status: number, body: object) {
  return page.route(`**/sit/**${path}*`, (route) => route.fulfill({ status, json: body }));
}
