/*
 * Takes the browser offline before a page's code has been loaded, and expects the page to offer a
 * retry until the connection returns. The log-in comes first, while still online, and is not
 * repeated: the last step, back to Home, shows that the session outlived the failures.
 */
import { expect, test } from '../fixtures';
import { getButton, press, skipGuide } from '../kit/journeySteps';
import { logIn } from '../logIn';
import configuration from '../playwright.config';

/**
 * test.use replaces the configured launchOptions as a whole, hence the copies of them and of their
 * args.
 */
const { launchOptions } = configuration.use ?? {};

// As the browsers before 2026, which never ask again for a file of code that failed once.
test.use({
  launchOptions: {
    ...launchOptions,
    args: [...(launchOptions?.args ?? []), '--disable-features=ModuleMapDoNotCacheFailedFetch'],
  },
});

test('a page that was opened without a connection opens with it, and the session goes on', async ({
  page,
  context,
  expectedLines,
}) => {
  expectedLines.push('Failed to load resource', 'CodeNotFetchedError');
  await skipGuide(page);
  await logIn(page);
  await press(page, 'Navigate to Services');
  await expect(getButton(page, /^FX Rates/)).toBeVisible();

  await context.setOffline(true);
  await press(page, /^FX Rates/);
  // Each failed try must bring the button back; leaving the page and opening it again must do no
  // less.
  for (const _ of ['once', 'twice', 'thrice']) {
    await press(page, 'Try again');
    await expect(getButton(page, 'Try again')).toBeVisible();
  }
  await press(page, 'Back', /^FX Rates/);
  await expect(getButton(page, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await press(page, 'Try again');
  await expect(page.getByRole('heading', { name: 'Exchange Rates' })).toBeVisible();
  await expect(page.getByRole('group', { name: 'FX Rates' })).toBeFocused();
  await press(page, /^Back/);
  await expect(getButton(page, 'Navigate to Home')).toBeVisible();
});
