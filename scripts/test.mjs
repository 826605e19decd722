// Everything there is to test, the browser stories included: npm test
import { installBrowser } from './tools/browser.mjs';
import { report, runChecks, runStories, sum } from './tools/checks.mjs';
import { installPackages } from './tools/install.mjs';

await installPackages();
const results = [await runChecks()];

const browser = await installBrowser();
const started = Date.now();
const stories = browser
  ? await runStories({ CHROMIUM_PATH: browser })
  : { passed: 0, failed: 1, output: 'Install Chromium or Google Chrome, or name its program in CHROMIUM_PATH.' };
report('stories', stories, started);
results.push(stories);

const { passed, failed } = sum(results);
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 ? 1 : 0;
