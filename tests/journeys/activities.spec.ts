import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../fixtures';
import { getButton, goTo } from '../kit/journeySteps';
import { logInWatched, logOutAndExpectEnd } from '../kit/sessionEnd';
import { answer, answerEveryCall, logIn, openLogIn, typeCode } from '../logIn';

const getRows = (page: Page, name: RegExp) => page.getByRole('tabpanel').getByRole('button', { name });

async function typeOneTimePassword(page: Page) {
  await typeCode(page, /#\/post-otp-entry$/);
  await expect(page).toHaveURL(/#\/landing\/payment/);
}

async function choose(page: Page, filter: string, option: string) {
  await getButton(page, new RegExp(`^Filter by ${filter} `)).click();
  await page.getByRole('option', { name: option, exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

async function scrollIncomeToEnd(page: Page) {
  await expect(async () => {
    await page.getByRole('tabpanel').evaluate((panel) => panel.scrollTo(0, panel.scrollHeight));
    await expect(page.getByText(/^Data as of/)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
}

test('in a browser a client finds his documents and his income, and leaves nothing behind', async ({
  page,
}) => {
  // Without a viewer of the browser's own, the dialog offers the address as a link.
  await page.addInitScript(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false }));
  await logInWatched(page, { width: 1280, query: { mockRows: '120' } });
  await page.getByRole('menuitem', { name: 'Reports' }).click();
  await typeOneTimePassword(page);
  await expect(getRows(page, /^Interim Statement Requested 310774-1 \(HK\)/)).toBeDisabled();
  await expectAccessible(page);

  await choose(page, 'Type', 'Consolidated Statement');
  await expect(getRows(page, /^Interim/)).toHaveCount(0);
  const statement = getRows(page, /^Consolidated Statement/).first();
  for (const [choice, language] of [
    ['English', 'English'],
    ['繁體中文', 'Traditional Chinese'],
  ] as const) {
    await statement.press('Enter');
    await getButton(page, choice).press('Enter');
    const address = await page.getByRole('link', { name: 'Download PDF' }).getAttribute('href');
    const file = await page.request.get(address ?? '');
    expect(file.headers()['content-type']).toBe('application/pdf');
    expect(await file.text()).toMatch(new RegExp(`Date: \\d\\d \\w{3} \\d{4}.*Language: ${language}`));
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(statement).toBeFocused();
  }

  await getButton(page, 'eAdvices').click();
  await choose(page, 'Portfolio', '204518 (SN)');
  await expect(getRows(page, /^Consolidated Advice 204518 \(SN\)/).first()).toBeVisible();

  await getButton(page, 'Inflows & Outflows').click();
  const details = getButton(page, /^QUARTERLY COUPON/).first();
  await details.click();
  await expect(details).toHaveAttribute('aria-expanded', 'true');
  await scrollIncomeToEnd(page);
  // Interest leads its page, so this one stands last. Only the payments near it are drawn.
  await expect(page.getByText(/FT\d+0115$/)).toBeVisible();
  expect(await page.getByRole('article').count()).toBeLessThan(40);

  await page.getByRole('menuitem', { name: 'Home' }).click();
  await logOutAndExpectEnd(page);
});

test("in the phone app a quick link leads to the advices, which open in the app's viewer", async ({
  page,
}) => {
  await logIn(page, { host: 'ios' });
  await getButton(page, 'eAdvices').click();
  await expect(page).toHaveURL(/#\/post-otp-entry$/);
  await getButton(page, 'Close').click();
  await expect(page.getByTestId('total-net-position')).toBeVisible();
  // Neither the code page nor the one that led to it, which would each send another code.
  await page.goBack();
  await expect(page.getByTestId('total-net-position')).toBeVisible();
  await expect(page).toHaveURL(/#\/landing\/holdings$/);

  await getButton(page, 'eAdvices').click();
  await typeOneTimePassword(page);
  await getRows(page, /^Consolidated Advice/)
    .first()
    .click();
  const viewer = page.getByRole('dialog', { name: 'Phone app: eAdvices' });
  await viewer.getByRole('button', { name: 'Close' }).click();
  await expectAccessible(page);
});

test('a further page of income that fails does not look like the end of the list', async ({ page }) => {
  const accept = (responseBody: object) => ({ responseHeader: { status: 1 }, responseBody });
  const transactionsDetails = Array.from({ length: 50 }, (_, index) => ({ reference: `R${index}` }));
  await answerEveryCall(page);
  await answer(
    page,
    '/see/cifPortfolioAccountMap',
    200,
    accept({ cifMap: { 1: { key: 'HK', value: 'HK1' } } }),
  );
  await page.route('**/sit/**/ie/transactionDetails*', (route) =>
    route.fulfill({
      json: route.request().postData()?.includes('"1-50"')
        ? accept({ transactionsDetails, txnTotalCount: '51' })
        : { responseHeader: { status: 0 } },
    }),
  );
  await logIn(page, { env: 'sit' });
  await getButton(page, 'Navigate to Reports').click();
  await typeOneTimePassword(page);
  await getButton(page, 'Inflows & Outflows').click();
  await expect(page.getByText('R0')).toBeVisible();
  await expect(async () => {
    await page.getByRole('tabpanel').evaluate((panel) => panel.scrollTo(0, panel.scrollHeight));
    await expect(page.getByText('Important Information')).toBeInViewport({ timeout: 200 });
    await expect(page.getByText('Loading more...')).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
});

test("on a tablet a statement opens in the browser's viewer; an interim one is taken once a day, and one portfolio gets none", {
  tag: '@full-browser',
}, async ({ page }) => {
  await logIn(page, { width: 768 });
  await getButton(page, 'Navigate to Reports').click();
  await typeOneTimePassword(page);
  await getRows(page, /^Consolidated Statement/)
    .first()
    .click();
  await getButton(page, 'English').click();
  const viewer = page.getByRole('dialog').getByTitle('PDF preview');
  await expect(viewer).toBeVisible();
  await expect(viewer).toHaveAttribute('src', /\/downloadStatement\?.*#page=1&view=FitH,0/);
  await getButton(page, 'Close PDF preview').click();
  await expect(viewer).toHaveCount(0);

  const request = async (portfolio: string) => {
    await getButton(page, /^Request for Interim Statements/).click();
    await getButton(page, /^Select a Portfolio/).click();
    await page.getByRole('option', { name: portfolio }).click();
    await getButton(page, 'Request').click();
  };

  await request('310774-1 (HK)');
  await expect(page.getByRole('dialog', { name: 'Okay all set!' })).toBeVisible();
  await getButton(page, 'Done').click();
  await expect(getRows(page, /^Interim Statement Requested/)).toHaveCount(2);
  // Neither to the result nor to the form.
  await page.goBack();
  await expect(getRows(page, /^Interim Statement Requested/)).toHaveCount(2);

  await request('310774-1 (HK)');
  await expect(page.getByText('Interim Statement already requested')).toBeVisible();
  for (const _ of ['from the notice', 'from the list']) {
    await page.goBack();
    await expect(getRows(page, /^Interim Statement Requested/)).toHaveCount(2);
  }

  await request('500931-1 (UK)');
  await expect(page.getByRole('dialog', { name: 'Service Unavailable' })).toBeVisible();
  await getButton(page, 'OK').click();
  await expect(page).toHaveURL(/#\/landing\/payment$/);
});

test('a relationship manager sees income and expenses alone, here in Chinese', async ({ page }) => {
  await openLogIn(page, { path: '/login/rm?uid=1234567', width: 768, locale: 'zh-HK' });
  await expect(page).toHaveURL(/#\/landing\/holdings$/);
  await goTo(page, '/landing/payment/interimstatement');
  await expect(page.getByRole('heading', { name: /^\d{4}年\d\d月\d\d日$/ }).first()).toBeVisible();
  await expect(getButton(page, '資金流向')).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);
  await getButton(page, '電子賬單').click();
  await expect(page.getByText('此功能僅適用於相關客戶。')).toBeVisible();
});
