import { expect, expectAccessible, test } from '../fixtures';
import { readPhoneCalls } from '../kit/journeySteps';

test('the native editor drives the editor page', async ({ page }) => {
  await page.goto('/editor.html?host=ios');
  const body = page.locator('body');
  const run = (command: string) => page.evaluate((cmd) => window.mx_editor?.execCommand(cmd), command);
  const readReport = async () => (await readPhoneCalls(page, 'updateButtonStatus'))?.at(-1) ?? [];

  await run('h1');
  expect(await readPhoneCalls(page, 'showIME'), 'a heading without a selection').toEqual([]);

  await page.evaluate(() => {
    document.body.innerHTML = '<p>Dear</p>';
    window.mx_editor?.init();
  });
  expect(await readPhoneCalls(page, 'showIME')).toEqual([[true]]);
  await page.keyboard.type(' Sir');
  await expect(body.locator('p')).toHaveText('Dear Sir');
  const length = await page.evaluate(() => document.documentElement.textContent?.length);
  await expect.poll(readReport).toEqual(['justifyLeft,p', length]);

  await run('h2');
  await expect(body.locator('h2')).toHaveText('Dear Sir');
  expect((await readReport())[0]).toMatch(/,h2$/);
  await run('h2');
  await expect(body.locator('p')).toHaveText('Dear Sir');

  await page.keyboard.press('Shift+Home');
  await run('italic');
  await run('bold');
  await run('noSuchCommand');
  await expect(body.locator('i')).toHaveText('Dear Sir');
  expect((await readReport())[0]).toBe('bold,italic,justifyLeft,p');
  expect(await readPhoneCalls(page, 'showIME')).toEqual([[true], ...Array(5).fill([false])]);
});

test.describe('the device preview', () => {
  test.use({ viewport: { width: 1440, height: 900 } });

  test('shows the application on a phone, a tablet and a laptop', async ({ page }) => {
    let arrive = () => {};
    const slow = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    // On port 8001 the page would choose the mock environment by itself.
    await page.route('**/index.html', async (route) => {
      await slow;
      await route.fulfill({ status: 302, headers: { location: '/?env=mock&mockDelay=0&host=browser' } });
    });
    await page.goto('/preview.html', { waitUntil: 'domcontentloaded' });
    await expect(page.getByRole('radio')).toHaveCount(11);
    await expect(page.getByRole('progressbar')).toBeVisible();
    arrive();
    await expect(page.getByRole('progressbar')).toBeHidden();

    const application = page.frameLocator('iframe');
    await application.getByLabel('Username').fill('client_1');
    await application.getByLabel('Password', { exact: true }).fill('Rightword123');
    await application.getByRole('button', { name: 'Login', exact: true }).click();
    await expect(application.getByTestId('total-net-position')).toBeVisible();

    for (const [device, width] of [
      ['Samsung Galaxy S25', 360],
      ['iPad Air', 820],
      ['Macbook 16-inch', 1728],
    ] as const) {
      await page.getByRole('radio', { name: device, exact: true }).check();
      await expect.poll(() => application.locator('html').evaluate(() => window.innerWidth)).toBe(width);
    }
    expect((await page.locator('.device-container').boundingBox())?.x).toBe(320);
  });

  test('opens and closes its tips, also when the application does not load', async ({
    page,
    expectedLines,
  }) => {
    expectedLines.push('Failed to load resource');
    await page.route('**/index.html', (route) => route.abort());
    await page.goto('/preview.html');
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(page.getByRole('link', { name: /Dev Portal/ })).toHaveAttribute('href', /^https:/);
    await expectAccessible(page, { within: '.control-panel' });

    const [tip, popup] = [page.getByRole('button', { name: 'Auto-Scaling' }), page.getByRole('dialog')];
    await tip.click();
    await popup.getByText(/^Device containers/).click();
    await expect(page.locator('#tips-popup')).toHaveClass('show');
    await page.mouse.click(1400, 20);
    await expect(popup).toBeHidden();

    for (const key of ['Escape', 'Enter']) {
      await tip.press('Enter');
      await expect(popup.getByRole('button', { name: 'Close' })).toBeFocused();
      await page.keyboard.press(key);
      await expect(popup).toBeHidden();
      await expect(tip).toBeFocused();
    }
  });
});
