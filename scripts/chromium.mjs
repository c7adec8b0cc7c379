import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const HEADLESS_SHELLS = ['chromium-headless-shell', 'chrome-headless-shell'];

function findOnPath(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** The browser of the setting CHROMIUM_PATH, else one on PATH, else the test tool's own. */
export function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen) return existsSync(chosen) ? chosen : undefined;
  return findOnPath(BROWSERS) ?? [chromium.executablePath()].find(existsSync);
}

/** The same browser without a window of its own, which costs half the time. It shows no PDF and takes no settings. */
export function findHeadlessShell() {
  return process.env.CHROMIUM_PATH ? undefined : findOnPath(HEADLESS_SHELLS);
}

function run(command, args) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  return spawnSync(command, args, { stdio: 'inherit', env }).status === 0;
}

function installBrowsers() {
  console.log('Installing Chromium for the browser journeys …');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-q']);
    // One by one, since a system may offer only one of them.
    for (const name of ['chromium', 'chromium-headless-shell'])
      run('apt-get', ['install', '-y', '-q', '--no-install-recommends', name]);
  }
  if (!findChromium()) run(process.execPath, ['node_modules/@playwright/test/cli.js', 'install', 'chromium']);
}

/** Finds a browser or installs one; without any it throws, since the journeys are never skipped. */
export function provideChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.env.CHROMIUM_PATH) {
    throw new Error(`CHROMIUM_PATH names no file: ${process.env.CHROMIUM_PATH}`);
  }
  installBrowsers();
  const installed = findChromium();
  if (installed) return installed;
  const shell = findHeadlessShell();
  if (!shell)
    throw new Error('No Chromium could be found or installed. Install one, or name it in CHROMIUM_PATH.');
  console.log(
    'Only a headless shell could be installed: the few journeys that need a full browser are left out.',
  );
  return shell;
}
