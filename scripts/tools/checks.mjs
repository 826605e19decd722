import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { runScript, runTool } from './run.mjs';

/** Everything that needs no browser. Each check gives how many of its parts passed and failed, and what it wrote. */
const checks = {
  types: () => asOne(runTool('tsc', ['--noEmit', '--pretty', 'false'], { quiet: true })),
  lint: () => asOne(runTool('biome', ['check', '--error-on-warnings', '--max-diagnostics=50'], { quiet: true })),
  imports: () => asOne(runScript('imports.mjs', [], { quiet: true })),
  texts: () => asOne(runScript('texts.mjs', [], { quiet: true })),
  functions: runFunctions,
};

/** Runs all checks side by side, tells each result as it comes, and gives the sums. */
export async function runChecks() {
  const results = await Promise.all(
    Object.entries(checks).map(async ([name, check]) => {
      const started = Date.now();
      const result = await check();
      report(name, result, started);
      return result;
    }),
  );
  return sum(results);
}

export function report(name, { passed, failed, output = '' }, started) {
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  if (failed > 0 && output) console.log(`\n${output.trim()}\n`);
  console.log(`${failed > 0 ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${seconds} s)`);
}

export function sum(results) {
  return results.reduce((all, { passed, failed }) => ({ passed: all.passed + passed, failed: all.failed + failed }), {
    passed: 0,
    failed: 0,
  });
}

async function asOne(running) {
  const { code, output } = await running;
  return code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1, output };
}

async function runFunctions() {
  const file = resultFile('functions');
  const args = ['run', '--reporter=minimal', '--no-color', '--reporter=json', `--outputFile.json=${file}`];
  const { code, output } = await runTool('vitest', args, { quiet: true });
  const { numPassedTests = 0, numFailedTests = 0 } = readResult(file);
  return { ...counted(code, numPassedTests, numFailedTests), output };
}

/** The browser stories; their progress is shown while they run. */
export async function runStories(env) {
  const file = resultFile('stories');
  const { code } = await runTool('playwright', ['test', '--reporter=list,json'], {
    env: { ...env, PLAYWRIGHT_JSON_OUTPUT_FILE: file },
  });
  const { expected = 0, flaky = 0, unexpected = 0 } = readResult(file).stats ?? {};
  return counted(code, expected + flaky, unexpected);
}

/** A run that broke off outside its tests, such as a file that does not load, counts as one failure. */
function counted(code, passed, failed) {
  return { passed, failed: code !== 0 && failed === 0 ? 1 : failed };
}

/** Where a tool leaves its counts; an earlier run's file must not speak for this one. */
function resultFile(name) {
  const file = `.cache/${name}.json`;
  mkdirSync('.cache', { recursive: true });
  rmSync(file, { force: true });
  return file;
}

function readResult(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return {};
  }
}
