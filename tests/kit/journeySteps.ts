import type { Page } from '@playwright/test';

/** The button of exactly that name; not its twin on a page that is kept out of sight. */
export const getButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true');

/** Presses one button after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await getButton(page, name).click();
}

/** As a link would, without loading the page anew. */
export const goTo = (page: Page, path: string) =>
  page.evaluate((route) => window.location.assign(`#${route}`), path);

/** The arguments of each call of one of the phone app's methods. */
export const readPhoneCalls = (page: Page, name: string) =>
  page.evaluate(
    (wanted) => window.hostControls?.calls?.filter(({ method }) => method === wanted).map(({ args }) => args),
    name,
  );

/** Before the page opens: the client has been shown around the home before. */
export const skipGuide = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('holdings.guideMask.seen', 'true'));
