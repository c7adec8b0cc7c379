import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const isWindows = process.platform === 'win32';

/** Ends the run with a message that says what failed and what to do. */
export function giveUp(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

export function requireNode() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  const fits = (major === 20 && minor >= 19) || (major === 22 && minor >= 12) || major > 22;
  if (!fits) {
    giveUp(`Node.js ${process.versions.node} is too old. Install 20.19 or later, or 22.12 or later.`);
  }
}

function readPackages(lockfile) {
  return existsSync(lockfile) ? JSON.parse(readFileSync(lockfile, 'utf8')).packages : {};
}

/** npm leaves a record of what it installed; optional packages of other systems are not in it. */
function areDependenciesInstalled() {
  const installed = readPackages('node_modules/.package-lock.json');
  return Object.entries(readPackages('package-lock.json')).every(([path, wanted]) => {
    if (path === '') return true;
    const found = installed[path];
    return found ? found.version === wanted.version : Boolean(wanted.optional || wanted.devOptional);
  });
}

export function installDependencies() {
  if (areDependenciesInstalled()) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: isWindows,
  });
  if (status !== 0) giveUp('The packages could not be installed. npm says why above.');
}
