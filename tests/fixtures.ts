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
const OPTIONS: RunOptions = { runOnly: RULES, rules: { 'meta-viewport': { enabled: false } } };

/**
 * The bank's own colours that stay under the contrast of 4.5 to 1, and are not ours to change: the text's colour,
 * its ground, and the style class that may have them. Whatever else is pale is mended, not listed.
 */
const GIVEN_COLOURS: readonly { text: string; ground: string; only?: string }[] = [
  // The bank's blue beside white, 4.45 to 1.
  { text: '#0474ec', ground: '#ffffff' },
  { text: '#ffffff', ground: '#0474ec' },
  { text: '#1f8845', ground: '#e8f3ec', only: 'Tag-module__green' },
  { text: '#828282', ground: '#ffffff', only: 'AmountWithCurrency-module__grey' },
  { text: '#df7c00', ground: '#fff8e4', only: 'ImportantNotice-module__importantNoticeLabel' },
  // The wheel's rows beside the chosen one, at 35 % of the page's and of a dialog's text colour.
  { text: '#a6a6a6', ground: '#ffffff', only: 'MonthPicker-module__optionItem' },
  { text: '#aabac9', ground: '#ffffff', only: 'MonthPicker-module__optionItem' },
];

const hasGivenColours = ({ any: [check], html }: NodeResult) =>
  GIVEN_COLOURS.some(
    ({ text, ground, only = '' }) =>
      check?.data?.fgColor === text && check.data.bgColor === ground && html.includes(only),
  );

export interface AccessibilityOptions {
  /** Selector of the part to look at; without it the whole page. */
  within?: string;
}

export async function expectAccessible(page: Page, { within = 'html' }: AccessibilityOptions = {}) {
  await page.addScriptTag({ path: createRequire(import.meta.url).resolve('axe-core/axe.min.js') });
  const { violations } = await page.evaluate(
    ([context, options]) => {
      const { axe } = window as unknown as {
        axe: { run(context: ElementContext, options: RunOptions): Promise<AxeResults> };
      };
      return axe.run(context, options);
    },
    [within, OPTIONS] as const,
  );
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes
      .filter((node) => !hasGivenColours(node))
      .map(({ target, failureSummary }) => `${id}: ${target.join(' ')}: ${failureSummary}`),
  );
  expect.soft(faults, 'accessibility').toEqual([]);
}
