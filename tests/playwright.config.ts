import { defineConfig } from '@playwright/test';
import { testOutput } from '../build/testOutput.ts';
import { findChromium } from '../scripts/chromium.mjs';

const isCI = Boolean(process.env.CI);

// A port of its own for each run, so that two runs on one machine don't meet. Workers inherit it.
// Higher ones are handed out to outgoing connections.
process.env.TEST_PORT ??= String(20_000 + Math.floor(Math.random() * 12_000));
const address = `http://localhost:${process.env.TEST_PORT}`;

export default defineConfig({
  testDir: './journeys',
  outputDir: `${testOutput}/test-results`,
  fullyParallel: true,
  forbidOnly: isCI,
  retries: isCI ? 1 : 0,
  workers: 4,
  // Only a busy machine needs so long.
  timeout: 90_000,
  expect: { timeout: 7_000 },
  reporter: [['list'], ['json', { outputFile: `${testOutput}/journeys.json` }]],
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
  webServer: {
    command: 'node --no-warnings server.mjs',
    url: address,
    reuseExistingServer: false,
    stdout: 'ignore',
  },
});
