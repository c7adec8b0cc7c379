import { defineConfig } from '@playwright/test';
import { testOutput } from '../build/testOutput.ts';
import { findChromium, findHeadlessShell } from '../scripts/chromium.mjs';

const isCI = Boolean(process.env.CI);

// A port of its own for each run, so that two runs on one machine don't meet. Workers inherit it.
// Higher ones are handed out to outgoing connections.
process.env.TEST_PORT ??= String(20_000 + Math.floor(Math.random() * 12_000));
const address = `http://localhost:${process.env.TEST_PORT}`;

const fullBrowser = findChromium();
const args = [
  '--disable-quic',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/** The tag of journeys that the headless shell can't walk. */
const needsFullBrowser = /@full-browser/;

export default defineConfig({
  testDir: './journeys',
  outputDir: `${testOutput}/test-results`,
  fullyParallel: true,
  forbidOnly: isCI,
  // Recording costs half as much as the journeys do, so that only a second try leaves a trace. It comes when the others
  // are through; outside CI a journey that needs it has failed all the same.
  retries: 1,
  retryStrategy: 'deferred',
  failOnFlakyTests: !isCI,
  workers: 6,
  // Only a busy machine needs so long.
  timeout: 90_000,
  expect: { timeout: 7_000 },
  reporter: [['list'], ['json', { outputFile: `${testOutput}/journeys.json` }]],
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    trace: 'on-first-retry',
    launchOptions: { executablePath: findHeadlessShell() ?? fullBrowser, args },
  },
  projects: [
    { name: 'journeys', grepInvert: needsFullBrowser },
    ...(fullBrowser
      ? [
          {
            name: 'full browser',
            grep: needsFullBrowser,
            use: { launchOptions: { executablePath: fullBrowser, args } },
          },
        ]
      : []),
  ],
  webServer: {
    command: 'node --no-warnings server.mjs',
    url: address,
    reuseExistingServer: false,
    stdout: 'ignore',
  },
});
