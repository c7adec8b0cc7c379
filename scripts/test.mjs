import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { giveUp, installDependencies, requireNode } from './prepare.mjs';

/** Each run builds and reports in a folder of its own, so that two at a time don't meet. */
const OUTPUT = `.cache/run-${process.pid}`;
const UNITS_REPORT = `${OUTPUT}/units.json`;
const JOURNEYS_REPORT = `${OUTPUT}/journeys.json`;

/**
 * Every check of the project. Those without `after` start at once, side by side. `count` reads how many tests
 * a runner executed; any other check counts as one.
 */
const CHECKS = [
  { name: 'lint', command: 'biome check --error-on-warnings --max-diagnostics=100' },
  { name: 'types', command: 'tsc --noEmit' },
  { name: 'unused', command: 'knip' },
  { name: 'build', command: `vite build --outDir ${OUTPUT}/release` },
  { name: 'release', command: 'node scripts/checkRelease.mjs', after: ['build'] },
  {
    name: 'units',
    command: `vitest run --reporter=default --reporter=json --outputFile.json=${UNITS_REPORT}`,
    report: UNITS_REPORT,
    count: countUnits,
  },
  { name: 'host', command: 'vite build --config tests/host.config.ts' },
  { name: 'traces', command: 'vite build --config tests/traces.config.ts' },
  { name: 'gallery', command: 'vite build --config tests/gallery/vite.config.ts' },
  {
    name: 'journeys',
    command: 'playwright test --config tests/playwright.config.ts',
    after: ['build', 'host', 'traces', 'gallery'],
    // A browser on a busy machine is slow, and its waits run out.
    quiet: true,
    report: JOURNEYS_REPORT,
    count: countJourneys,
  },
];

function countUnits({ numPassedTests, numFailedTests, testResults }) {
  const unreadable = testResults.filter((file) => file.status === 'failed' && !file.assertionResults.length);
  return { passed: numPassedTests, failed: numFailedTests + unreadable.length };
}

function countJourneys({ config, stats, errors }) {
  const [passed, failed] = config.failOnFlakyTests ? [0, stats.flaky] : [stats.flaky, 0];
  return { passed: stats.expected + passed, failed: stats.unexpected + failed + errors.length };
}

function chooseChecks() {
  const option = process.argv.indexOf('--only');
  if (option < 0) return CHECKS;
  const wanted = new Set((process.argv[option + 1] ?? '').split(','));
  const unknown = [...wanted].filter((name) => !CHECKS.some((check) => check.name === name));
  if (unknown.length) {
    giveUp(`No such check: "${unknown}". There are ${CHECKS.map((check) => check.name).join(', ')}.`);
  }
  for (const check of [...CHECKS].reverse()) {
    if (wanted.has(check.name)) for (const name of check.after ?? []) wanted.add(name);
  }
  return CHECKS.filter((check) => wanted.has(check.name));
}

function execute(command) {
  return new Promise((done) => {
    const env = {
      ...process.env,
      PATH: `${resolve('node_modules/.bin')}${delimiter}${process.env.PATH}`,
      ...(process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' }),
    };
    const child = spawn(command, { shell: true, env, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    child.on('close', (status) => done({ isOk: status === 0, output }));
  });
}

/** Nothing executed is a failure, and so is a runner that fails without naming a test. */
function countTests(check, isOk) {
  if (!check.count) return { passed: isOk ? 1 : 0, failed: isOk ? 0 : 1 };
  const counts = existsSync(check.report)
    ? check.count(JSON.parse(readFileSync(check.report, 'utf8')))
    : { passed: 0, failed: 0 };
  const isSilentFailure = counts.failed === 0 && (!isOk || counts.passed === 0);
  return isSilentFailure ? { ...counts, failed: 1 } : counts;
}

async function runCheck(check, waitFor) {
  if (check.obstacle) {
    console.log(`\n✗ ${check.name}: ${check.obstacle}\n`);
    return { name: check.name, passed: 0, failed: 1 };
  }
  const earlier = await Promise.all(waitFor);
  const broken = earlier.filter((result) => result.failed && check.after?.includes(result.name));
  if (broken.length) {
    console.log(`✗ ${check.name}: not run, since ${broken.map((result) => result.name).join(', ')} failed`);
    return { name: check.name, passed: 0, failed: 1 };
  }
  const start = Date.now();
  const { isOk, output } = await execute(check.command);
  const counts = countTests(check, isOk);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  const numbers = check.count ? `, ${counts.passed} passed, ${counts.failed} failed` : '';
  if (counts.failed) {
    console.log(`\n✗ ${check.name} (${seconds} s${numbers}): ${check.command}\n\n${output.trim()}\n`);
  } else {
    console.log(`✓ ${check.name} (${seconds} s${numbers})`);
  }
  return { name: check.name, ...counts };
}

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

/** A run that fails leaves its folder, with the traces of the journeys, to the next one. */
function prepareOutput() {
  mkdirSync(OUTPUT, { recursive: true });
  for (const folder of readdirSync('.cache')) {
    const pid = /^run-(\d+)$/.exec(folder)?.[1];
    if (pid && !isRunning(Number(pid))) rmSync(`.cache/${folder}`, { recursive: true });
  }
  process.env.TEST_OUTPUT = resolve(OUTPUT);
}

requireNode();
installDependencies();
prepareOutput();

const checks = chooseChecks();
const journeys = checks.find((check) => check.name === 'journeys');
if (journeys) {
  const { provideChromium } = await import('./chromium.mjs');
  try {
    provideChromium();
  } catch (error) {
    journeys.obstacle = error.message;
  }
}

const running = new Map();
for (const check of checks) {
  const waitFor = check.quiet ? [...running.values()] : (check.after ?? []).map((name) => running.get(name));
  running.set(check.name, runCheck(check, waitFor));
}
const results = await Promise.all(running.values());
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
if (sum('failed')) process.exitCode = 1;
else rmSync(OUTPUT, { recursive: true });
