import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

/** The browser without a window comes first: it opens a page with a third of the work. */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/opt/google/chrome/chrome',
  ...[process.env.PROGRAMFILES, process.env['PROGRAMFILES(X86)'], process.env.LOCALAPPDATA].flatMap((folder) =>
    folder ? [join(folder, 'Google/Chrome/Application/chrome.exe')] : [],
  ),
];

/** The browser that the tests drive: the one that CHROMIUM_PATH names, else the first found on this machine. */
export function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...usualPlaces].find(isProgram);
}

/** Finds a browser, on Debian's systems after installing one when there is none. */
export async function installBrowser() {
  if (!findBrowser() && existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    console.log('Installing Chromium …');
    const apt = (...args) => run('apt-get', ['-qy', ...args], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
    const install = (name) => apt('install', '--no-install-recommends', name, 'fonts-liberation');
    await apt('update');
    const { code } = await install('chromium-headless-shell');
    if (code !== 0) await install('chromium');
  }
  return findBrowser();
}

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
