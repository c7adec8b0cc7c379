import type { Page } from '@playwright/test';
import { expect, type OpenOptions } from '../fixtures';
import { openLogIn, sendPassword } from '../logIn';

/** The call and the rating of an ordinary log-out still need it. */
export const KEPT_ON_PURPOSE = ['session-nonce'];

/** Beginnings of what may differ from the time before the log-in: it tells of the application, not of the client. */
const NOT_OF_THE_CLIENT = [
  // With the nonces that the log-out call needs.
  'useDxaRequestHeaderStore.requestHeader',
  'useMultiFactorFormStore.attempt',
  'useRouteRegistryStore.routes',
  'useRouteRegistryStore.routeObjects',
  'useSystemInfoStore.',
  'useSystemPreferenceStore.',
  'localStorage.SYSTEM_PREFERENCES',
  'localStorage.latestTab',
  'localStorage.phone-host:',
  'sessionStorage.adobe-market',
];

const statesBefore = new WeakMap<Page, Record<string, string>>();

export const findClientTraces = (page: Page) => page.evaluate(() => window.findClientTraces?.() ?? []);
export const readPageState = (page: Page) => page.evaluate(() => window.readPageState?.() ?? {});

/** Logs a client in to the build that can tell what it keeps, and notes what it kept before. */
export async function logInWatched(page: Page, options: OpenOptions = {}) {
  await openLogIn(page, { withTraces: true, ...options });
  await expect(page.getByLabel('Username')).toBeVisible();
  statesBefore.set(page, await readPageState(page));
  await sendPassword(page);
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  // The address changes before the page does.
  await expect(page.getByLabel('Username')).toBeHidden();
}

/** Marks what real answers would leave behind and those of the mock environment don't. */
export async function leaveTraces(page: Page) {
  await page.evaluate(() => window.leaveClientTraces?.());
  expect((await findClientTraces(page)).length).toBeGreaterThan(10);
}

/** The session has ended at that address, and every store and storage is as before it, but for the places that are `kept`. */
export async function expectEnd(
  page: Page,
  address = /#\/logout\?type=sessionInvalid$/,
  kept: readonly string[] = [],
) {
  await expect(page).toHaveURL(address);
  await expect(page.getByRole('button', { name: /^Login/ })).toBeVisible();
  expect(await findClientTraces(page)).toEqual(page.url().endsWith('common') ? KEPT_ON_PURPOSE : []);
  const changed = Object.entries(await readPageState(page)).filter(
    ([place, text]) =>
      text !== statesBefore.get(page)?.[place] &&
      ![...NOT_OF_THE_CLIENT, ...kept].some((start) => place.startsWith(start)),
  );
  expect(Object.fromEntries(changed)).toEqual({});
}

/** How a module's journey ends, after `logInWatched` and on a page that shows the bar. */
export async function logOutAndExpectEnd(page: Page, kept: readonly string[] = []) {
  await leaveTraces(page);
  await page.getByRole('button', { name: /log ?out/i }).click();
  await expectEnd(page, /#\/logout\?type=common$/, kept);
}
