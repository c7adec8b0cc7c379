import type { Page } from '@playwright/test';
import { expectAccessible } from '../fixtures';

/** Colours are judged once the page has slid in and the dialogs have faded. */
export async function expectSettledAndAccessible(page: Page) {
  await page.waitForFunction(() =>
    document.getAnimations().every(({ playState }) => playState !== 'running'),
  );
  await expectAccessible(page);
}
