import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { installBrowser } from './browser.mjs';
import { runScript, runTool } from './run.mjs';

const mostLines = 120;

/** Everything that needs no browser. Each check gives how many of its parts passed and failed, and what it wrote. */
export const checks = {
  types: () => asOne(runTool('tsc', ['--noEmit', '--pretty', 'false'], { quiet: true })),
  lint: () => asOne(runTool('biome', ['check', '--error-on-warnings', '--max-diagnostics=50'], { quiet: true })),
  imports: () => asOne(runScript('imports.mjs', [], { quiet: true })),
  texts: () => asOne(runScript('texts.mjs', [], { quiet: true })),
  weight: () => asOne(runScript('weight.mjs', [], { quiet: true })),
  functions: () => runFunctions([]),
};

/** Runs the checks side by side and tells each result as it comes. */
export function runChecks(chosen) {
  mkdirSync('.cache', { recursive: true });
  return Promise.all(
    Object.entries(chosen).map(async ([name, check]) => {
      const started = Date.now();
      const result = await check();
      report(name, result, started);
      return result;
    }),
  );
}

/** Tells the sums and lets the script end with their verdict. */
export function finish(results) {
  const total = (key) => results.reduce((sum, result) => sum + result[key], 0);
  const retried = results.flatMap((result) => result.retried ?? []);
  if (retried.length > 0) console.log(`\nPassed only at the second try:\n${retried.join('\n')}`);
  console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
  process.exitCode = total('failed') > 0 ? 1 : 0;
}

function report(name, { passed, failed, skipped = 0, output = '' }, started) {
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  if (failed > 0 && output) console.log(`\n${shortened(name, output)}\n`);
  const counts = `${passed} passed, ${failed} failed${skipped > 0 ? `, ${skipped} skipped` : ''}`;
  console.log(`${failed > 0 ? '✗' : '✓'} ${name}: ${counts} (${seconds} s)`);
}

/** One fault in a shared file fails hundreds of tests; the first of them tell enough. */
function shortened(name, output) {
  const lines = output.trim().split('\n');
  if (lines.length <= mostLines) return lines.join('\n');
  const file = `.cache/${name}.log`;
  writeFileSync(file, output);
  return [...lines.slice(0, mostLines), `… and ${lines.length - mostLines} more lines in ${file}`].join('\n');
}

async function asOne(running) {
  const { code, output } = await running;
  return code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1, output };
}

/** The tests of functions and of the sample server in these files; without any, all. */
export async function runFunctions(files) {
  const file = resultFile('functions');
  const reporters = ['--reporter=minimal', '--reporter=json', `--outputFile.json=${file}`];
  const args = ['run', '--no-color', '--allowOnly=false', ...reporters, ...files];
  const { code, output } = await runTool('vitest', args, { quiet: true });
  const { numPassedTests = 0, numFailedTests = 0, numPendingTests = 0 } = takeResult(file);
  // The reasons come behind a list of all names, which can be longer than what is shown.
  const reasons = /⎯+ Failed (?:Suites|Tests) .*/s.exec(output)?.[0] ?? output;
  return { ...counted(code, numPassedTests, numFailedTests), skipped: numPendingTests, output: reasons };
}

/** The browser stories in these files; without any, all. A dot shows each while they run. */
export async function runStories(files) {
  const browser = await installBrowser();
  if (!browser) {
    return { passed: 0, failed: 1, output: 'Install Chromium or Google Chrome, or name its program in CHROMIUM_PATH.' };
  }
  const file = resultFile('stories');
  const { code } = await runTool('playwright', ['test', '--forbid-only', '--reporter=dot,json', ...files], {
    env: { CHROMIUM_PATH: browser, PLAYWRIGHT_JSON_OUTPUT_FILE: file },
  });
  const { stats = {}, suites } = takeResult(file);
  const { expected = 0, flaky = 0, unexpected = 0, skipped = 0 } = stats;
  return { ...counted(code, expected + flaky, unexpected), skipped, retried: retriedIn(suites) };
}

/** The stories that passed only at the second try, by file, line and title. */
function retriedIn(suites = []) {
  return suites.flatMap(({ specs, suites }) => [
    ...specs
      .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
      .map(({ file, line, title }) => `  tests/${file}:${line} ${title}`),
    ...retriedIn(suites),
  ]);
}

/** A run that broke off outside its tests, such as a file that does not load, counts as one failure. */
function counted(code, passed, failed) {
  return { passed, failed: code !== 0 && failed === 0 ? 1 : failed };
}

/** Where a tool leaves its counts; another run's file must not speak for this one. */
function resultFile(name) {
  return `.cache/${name}-${process.pid}.json`;
}

function takeResult(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return {};
  } finally {
    rmSync(file, { force: true });
  }
}
