import { cost, painted } from '../../scripts/bench/measures.mjs';

const links = '#panel-drawer nav a[href^="/panel/"]';

/** Opens each section of the role's navigation and gives the figures of the one that took the most script. */
async function slowestSection(page) {
  const paths = await page.locator(links).evaluateAll((all) => all.map((link) => link.getAttribute('href')));
  let slowest = { script: 0 };
  for (const path of paths) {
    const figures = await cost(page, async () => {
      await page.evaluate((link) => document.querySelector(link).click(), `${links}[href="${path}"]`);
      await page.waitForFunction(() => !document.querySelector('main .ov-skeleton'), null, { polling: 100 });
    });
    if (process.env.ORVANO_BENCH_DETAILS) console.log(`      ${path}: ${figures.script.toFixed(0)} ms script`);
    if (figures.script > slowest.script) slowest = figures;
  }
  return slowest;
}

export default ['owner', 'instructor', 'parent', 'platform'].map((role) => ({
  name: `The slowest section of the role "${role}" (ORVANO_BENCH_DETAILS=1 lists all)`,
  role,
  aims: { script: 100 },
  async prepare(page) {
    await page.goto('/panel/konto');
    await painted(page, 'main .card');
    // The first page's own answers and the frame's are not the next section's cost.
    await page.waitForTimeout(2000);
  },
  run: slowestSection,
}));
