import { readFileSync } from 'node:fs';
import { run, stop } from './run.mjs';

/** Installs the packages when they are absent or differ from the lock file. Uses Node's own modules only. */
export async function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Orvano needs Node.js 20.19 or newer; this is ${process.version}.`);
  }
  if (isInstalled()) return;
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--include=dev'], { shell: process.platform === 'win32' });
  if (code !== 0) stop('The packages could not be installed; see the messages above.');
}

/** npm notes what it installed in a lock file of its own. Packages made for other systems are rightly missing there. */
function isInstalled() {
  const wanted = readPackages('package-lock.json');
  const present = readPackages('node_modules/.package-lock.json');
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      path === '' || (path in present ? present[path].version === version : optional === true),
  );
}

function readPackages(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
}
