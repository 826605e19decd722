// How much the program weighs and how fast it answers: npm run bench
import { spawn } from 'node:child_process';
import { findBrowser } from './tools/browser.mjs';
import { buildProgram } from './tools/build.mjs';
import { installPackages } from './tools/install.mjs';
import { stop } from './tools/run.mjs';

const port = Number(process.env.PORT ?? 4690);
const home = `http://127.0.0.1:${port}`;
const rounds = 3;

await installPackages();
await buildProgram();
const executablePath = findBrowser() ?? stop('npm run bench needs Chromium or Chrome; CHROMIUM_PATH can name it.');
const { chromium } = await import('@playwright/test');

const server = spawn(process.execPath, ['scripts/start.mjs'], {
  env: { ...process.env, PORT: String(port), ORVANO_SAMPLE_SIZE: 'large' },
  stdio: ['ignore', 'ignore', 'inherit'],
});
process.on('exit', () => server.kill());
const browser = await chromium.launch({ executablePath });

const heading = (page) => page.getByRole('heading').first();
const panelHome = async (page) => {
  await page.getByRole('link', { name: 'Kalendarz', exact: true }).first().waitFor();
  await page.getByRole('main').getByRole('heading').first().waitFor();
};

const signIn = async (page) => {
  await page.goto('/logowanie');
  await page.getByLabel('E-mail lub alias').fill('owner@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill(process.env.ORVANO_SAMPLE_PASSWORD ?? 'orvano-przyklad');
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await panelHome(page);
};

/** Each measurement gives a number; `aim` is what it should stay below. */
const measurements = [
  { name: 'JavaScript of a first visit to /', unit: 'kB', run: (page) => weigh(page, () => page.goto('/')) },
  {
    name: 'JavaScript of a first visit to /logowanie',
    unit: 'kB',
    aim: 45,
    run: (page) => weigh(page, () => page.goto('/logowanie')),
  },
  {
    name: "JavaScript until the panel's home, signing in included",
    unit: 'kB',
    aim: 110,
    run: (page) => weigh(page, () => signIn(page)),
  },
  ...['/', '/logowanie', '/panel'].map((path) => ({
    name: `First content of ${path}, processor slowed four times`,
    unit: 'ms',
    prepare: path === '/panel' ? signIn : undefined,
    run: (page) => firstContent(page, path),
  })),
  {
    name: 'Opening the panel',
    unit: 'ms script',
    aim: 100,
    prepare: signIn,
    run: (page) =>
      scriptTime(page, async () => {
        await page.goto('/panel');
        await panelHome(page);
      }),
  },
  {
    name: 'The slowest letter typed into the search of 2,000 participants',
    unit: 'ms script',
    aim: 16,
    prepare: async (page) => {
      await signIn(page);
      await page.goto('/panel/uczestnicy');
      await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).click();
    },
    run: async (page) => {
      const times = [];
      for (const letter of 'nowak') times.push(await scriptTime(page, () => page.keyboard.press(letter)));
      return Math.max(...times);
    },
  },
  {
    name: 'Marking one attendance',
    unit: 'ms script',
    aim: 16,
    viewport: { width: 390, height: 844 },
    prepare: async (page) => {
      await signIn(page);
      await page.goto('/panel/obecnosci');
    },
    run: async (page) => {
      const status = page.getByRole('button', { name: /^Status: / }).first();
      await status.hover();
      return scriptTime(page, () => status.click());
    },
  },
  {
    name: 'Drawing a full week of the planner',
    unit: 'ms script',
    aim: 100,
    prepare: signIn,
    run: (page) =>
      scriptTime(page, async () => {
        await page.getByRole('link', { name: 'Kalendarz', exact: true }).first().click();
        await page.getByRole('region', { name: /^Siatka planu/ }).waitFor();
      }),
  },
];

await waitForServer();
for (const measurement of measurements) {
  const result = await measure(measurement);
  const aim = measurement.aim ? `aim ≤ ${measurement.aim}` : '';
  console.log(`${measurement.name.padEnd(64)} ${result.padStart(16)}  ${aim}`);
}
await browser.close();
process.exit();

/** The middle result of several fresh visits, or why there is none. */
async function measure({ run, prepare, unit, viewport = { width: 1360, height: 900 } }) {
  const values = [];
  for (let round = 0; round < rounds; round++) {
    const context = await browser.newContext({ baseURL: home, viewport, locale: 'pl-PL' });
    context.setDefaultTimeout(20_000);
    const page = await context.newPage();
    try {
      await prepare?.(page);
      values.push(await run(page));
      if (await page.getByText('Ta sekcja jest w przygotowaniu.').isVisible()) return 'no screen yet';
    } catch (error) {
      return `not measured: ${error.message.split('\n')[0]}`;
    } finally {
      await context.close();
    }
  }
  return `${values.sort((a, b) => a - b)[Math.floor(rounds / 2)].toFixed(1)} ${unit}`;
}

/** The JavaScript that a visit fetches, as compressed by the server. */
async function weigh(page, visit) {
  const sizes = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script') sizes.push(request.sizes());
  });
  await visit();
  await heading(page).waitFor();
  // What the page fetches ahead once it stands belongs to the visit too.
  await page.waitForTimeout(1000);
  return (await Promise.all(sizes)).reduce((sum, { responseBodySize }) => sum + responseBodySize, 0) / 1000;
}

async function firstContent(page, path) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(path);
  await heading(page).waitFor();
  return page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime);
}

/** How long the page's scripts work until the step is done and drawn; other programs on the machine don't count. */
async function scriptTime(page, step) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration').value * 1000;
  };
  const before = await read();
  await step();
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 50))));
  return (await read()) - before;
}

async function waitForServer() {
  while (server.exitCode === null) {
    if (await fetch(home).catch(() => null)) return;
    await new Promise((later) => setTimeout(later, 200));
  }
  stop('The sample server did not start.');
}
