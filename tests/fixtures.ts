import { createRequire } from 'node:module';
import { test as base, expect, type Page } from '@playwright/test';
import type { AxeResults, ElementContext, NodeResult, RunOptions } from 'axe-core';
import { isReportLine } from './reportLines';

interface Fixtures {
  /** What a journey expects on the console beside the system's own report lines: add starts of lines. */
  expectedLines: string[];
}

const OUTSIDE_SCRIPTS = {
  // The tag manager's.
  '**/launch*.min.js': '',
  // The device-profiling service's.
  '**/profiling/tag.js': 'window.threatmetrix = { profile() {} };',
};

/** Its page fails the test on an error that nobody caught, and on unexpected warnings and errors of the console. */
export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the needed fixtures from this pattern
  expectedLines: async ({}, use) => use([]),
  page: async ({ page, expectedLines }, use) => {
    const unexpected: string[] = [];
    page.on('pageerror', (error) => unexpected.push(`uncaught: ${error.message}`));
    page.on('console', (message) => {
      if (message.type() !== 'error' && message.type() !== 'warning') return;
      const line = message.text();
      if (isReportLine(line) || expectedLines.some((start) => line.startsWith(start))) return;
      unexpected.push(`${message.type()}: ${line} (${message.location().url})`);
    });
    // Some scripts stand outside the deployment, and tests fetch nothing from there.
    for (const [script, body] of Object.entries(OUTSIDE_SCRIPTS)) {
      await page.route(script, (route) => route.fulfill({ contentType: 'text/javascript', body }));
    }
    await use(page);
    expect(unexpected, 'unexpected lines on the console').toEqual([]);
  },
});

export { expect };

export interface OpenOptions {
  /**
   * Puts the stand-ins for that phone app into the page. "browser" brings only the vendors' scripts that a
   * deployment adds; without a host the page has neither.
   */
  host?: 'browser' | 'ios' | 'android' | 'harmony';
  /** The route, such as "/login?action=logout". */
  path?: string;
  /** "mock" by default; `null` leaves the choice to the build. */
  env?: string | null;
  locale?: string;
  width?: 390 | 768 | 1280;
  /** Opens the build that can tell what it keeps of a client. */
  withTraces?: boolean;
  /** Milliseconds that the mock environment takes for an answer; none unless the journey is about a wait. */
  mockDelay?: number;
  /** Further parameters of the address, such as `mockCifs`. */
  query?: Record<string, string>;
  /** One of the test pages in tests/gallery/, such as "flows", in place of the application. */
  testPage?: string;
}

const HEIGHTS = { 390: 844, 768: 1024, 1280: 800 };

export async function openApp(page: Page, options: OpenOptions = {}) {
  const {
    host,
    path = '/',
    env = 'mock',
    locale,
    width = 390,
    withTraces,
    mockDelay = 0,
    query,
    testPage,
  } = options;
  const parameters = new URLSearchParams({ mockDelay: String(mockDelay), ...query });
  for (const [name, value] of Object.entries({ host, env, locale })) {
    if (value) parameters.set(name, value);
  }
  await page.setViewportSize({ width, height: HEIGHTS[width] });
  const application = withTraces ? '/with-traces/' : '/';
  await page.goto(`${testPage ? `/gallery/${testPage}.html` : application}?${parameters}#${path}`);
}

const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** The page of an app must not zoom under the fingers; phones enlarge text by their own setting. */
const ALWAYS_ALLOWED = ['meta-viewport'];

/** The bank's blue beside white has a contrast of 4.45 to 1 where 4.5 is asked for; the colour is not ours to change. */
const isBrandColour = ({ any: [check] }: NodeResult) =>
  [check?.data?.fgColor, check?.data?.bgColor].sort().join() === '#0474ec,#ffffff';

export interface AccessibilityOptions {
  /** Rules that may be broken here, such as "color-contrast" where a colour is given. */
  allow?: readonly string[];
  /** Selector of the part to look at; without it the whole page. */
  within?: string;
}

export async function expectAccessible(page: Page, { allow = [], within }: AccessibilityOptions = {}) {
  await page.addScriptTag({ path: createRequire(import.meta.url).resolve('axe-core/axe.min.js') });
  const options: RunOptions = {
    runOnly: RULES,
    rules: Object.fromEntries([...ALWAYS_ALLOWED, ...allow].map((rule) => [rule, { enabled: false }])),
  };
  const { violations } = await page.evaluate(
    ([context, runOptions]) => {
      const { axe } = window as unknown as {
        axe: { run(context: ElementContext, options: RunOptions): Promise<AxeResults> };
      };
      return axe.run(context, runOptions);
    },
    [within ?? 'html', options] as const,
  );
  const faults = violations.flatMap(({ id, help, nodes }) =>
    nodes.filter((node) => !isBrandColour(node)).map((node) => `${id}: ${help}: ${node.target.join(' ')}`),
  );
  expect.soft(faults, 'accessibility').toEqual([]);
}
