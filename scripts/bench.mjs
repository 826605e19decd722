// How fast the program answers: npm run bench, or for some areas only: npm run bench -- planner
// The measurements are the default exports of tests/<area>/*.bench.mjs; bench/measures.mjs tells their form.
import { spawn } from 'node:child_process';
import { pathToFileURL } from 'node:url';
import { filesOfArea, projectFiles } from './tools/areas.mjs';
import { findBrowser } from './tools/browser.mjs';
import { installPackages } from './tools/install.mjs';
import { stop } from './tools/run.mjs';

/**
 * Odd, so that one value lies in the middle.
 */
const rounds = 3;
const areas = process.argv.slice(2);
const benchesIn = (files) => files.filter((file) => file.endsWith('.bench.mjs'));
/**
 * The set keeps a file from being measured twice when two of the named areas contain it.
 */
const files = new Set(areas.length > 0 ? areas.flatMap(benchesOf) : benchesIn(projectFiles()));

// Must come before the dynamic imports below: a static import of the test library would be
// resolved before the installation could run.
await installPackages();
const executablePath = findBrowser() ?? stop('npm run bench needs Chromium or Chrome; CHROMIUM_PATH can name it.');
const { chromium } = await import('@playwright/test');
const { signIn, units } = await import('./bench/measures.mjs');
/**
 * With ORVANO_URL no server is started, and that server's own data is measured, whatever its size.
 */
const baseURL = process.env.ORVANO_URL ?? (await startServer());
const browser = await chromium.launch({ executablePath });

for (const file of files) {
  console.log(`\n${file}`);
  for (const measurement of (await import(pathToFileURL(file))).default) {
    // A failed measurement prints the first line of its error and the rest still run; the exit
    // code 1 remembers it.
    const result = await measure(measurement).catch((error) => {
      process.exitCode = 1;
      return `not measured: ${error.message.split('\n')[0]}`;
    });
    console.log(`  ${measurement.name}\n      ${result}`);
  }
}
await browser.close();
// Keeps the exit code set above and fires the exit handler that kills the server.
process.exit();

function benchesOf(area) {
  const found = benchesIn(filesOfArea(area, projectFiles()));
  return found.length > 0 ? found : stop(`No *.bench.mjs lies in a folder named "${area}" or has that name itself.`);
}

/** The middle value of each figure over several fresh visits, beside its aim. */
async function measure(measurement) {
  const results = [];
  // One visit after another, so that they don't compete for the processor.
  for (let round = 0; round < rounds; round++) results.push(await visit(measurement));
  return Object.keys(results[0])
    .map((figure) => {
      // Sorted as numbers: 90, 24 and 31 give 24, 31, 90, and index 1 picks 31, so one slow visit
      // doesn't count.
      const value = results.map((result) => result[figure]).sort((a, b) => a - b)[Math.floor(rounds / 2)];
      const aim = measurement.aims?.[figure];
      // Compares the unrounded value: 100.04 against an aim of 100 is printed as 100, yet as above
      // it. Missing an aim leaves the exit code alone.
      const verdict = aim === undefined ? '' : ` (${value > aim ? 'ABOVE the aim of' : 'aim'} ${aim})`;
      return `${Number(value.toFixed(1))} ${units[figure]}${verdict}`;
    })
    .join(', ');
}

async function visit({ role, prepare, run, viewport = { width: 1360, height: 900 } }) {
  const context = await browser.newContext({ baseURL, viewport, locale: 'pl-PL', timezoneId: 'Europe/Warsaw' });
  context.setDefaultTimeout(120_000);
  try {
    // A fresh copy name keeps one visit's changes out of the next. It has to be set before signing
    // in, because the session is stored in the copy that the login call names.
    await context.addCookies([{ name: 'orva_sample', value: crypto.randomUUID(), url: baseURL }]);
    if (role) await signIn(context, role);
    const page = await context.newPage();
    await prepare?.(page);
    return await run(page);
  } finally {
    await context.close();
  }
}

async function startServer() {
  const port = process.env.PORT ?? '4690';
  const home = `http://127.0.0.1:${port}`;
  // Any response counts, even an error status, as fetch rejects only when no response comes.
  const answers = () => fetch(home).catch(() => null);
  // Without this check, whatever already holds the port would answer the loop below and be
  // measured instead.
  if (await answers()) stop(`Port ${port} is taken. Name another in PORT, or measure that server with ORVANO_URL.`);
  const server = spawn(process.execPath, ['scripts/start.mjs'], {
    env: { ...process.env, PORT: port, ORVANO_SAMPLE_SIZE: 'large' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.on('exit', () => server.kill());
  // `exitCode` stays null while the child runs, so the wait ends when it answers or when it exits
  // by itself.
  while (server.exitCode === null) {
    if (await answers()) return home;
    await new Promise((later) => setTimeout(later, 200));
  }
  stop('The sample server did not start.');
}
