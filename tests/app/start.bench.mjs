/*
 * Lists measured runs for reaching the sign-in page, the panel and its larger sections. Each entry
 * has a name and a run function that gets a page and returns the figures of a helper from
 * measures.mjs; a role and aims are added where they apply. An aim is keyed like the figure it
 * limits, as ratio is in the last entry. What happens outside the helper's callback, such as
 * holding answers or warming up, stays out of the figures.
 */
import { cost, firstContent, painted, password, roundTrips, weigh } from '../../scripts/bench/measures.mjs';

const signInForm = 'input[type="password"]';
const dashboard = '.db-pair';
const bootstrap = '**/api/v1/bootstrap';

/**
 * A navigation can settle before the program has drawn anything, so the step ends with the element
 * that the visitor came for.
 */
async function open(page, path, selector) {
  await page.goto(path);
  await painted(page, selector);
}

export default [
  {
    name: 'A first visit to /logowanie',
    aims: { code: 45 },
    run: (page) => weigh(page, () => open(page, '/logowanie', signInForm)),
  },
  {
    name: "The way to the panel's home, signing in included",
    aims: { code: 110 },
    // The form and the panel are weighed as one visit, so what the sign-in page has already loaded
    // is part of the sum.
    run: (page) =>
      weigh(page, async () => {
        await page.goto('/logowanie');
        await page.getByLabel('E-mail lub alias').fill('owner@przyklad.test');
        await page.getByLabel('Hasło', { exact: true }).fill(password);
        await page.getByRole('button', { name: 'Zaloguj się' }).click();
        await painted(page, dashboard);
      }),
  },
  {
    name: 'From the navigation to the planner',
    role: 'owner',
    aims: { trips: 4 },
    run: (page) => roundTrips(page, '/panel/kalendarz', '.wp-grid'),
  },
  ...[
    { path: '/', selector: 'h1' },
    { path: '/logowanie', selector: signInForm },
    { path: '/panel', selector: dashboard, role: 'owner' },
  ].map(({ path, selector, role }) => ({
    name: `First content of ${path}, processor slowed four times`,
    role,
    // The two public paths have no role, which leaves it undefined in their entries.
    run: (page) => firstContent(page, path, selector),
  })),
  {
    name: "Opening the panel, the program's start included",
    role: 'owner',
    run: (page) => cost(page, () => open(page, '/panel', dashboard)),
  },
  {
    name: 'Of that, from the arrival of its data',
    role: 'owner',
    aims: { script: 100 },
    async run(page) {
      let release;
      const released = new Promise((done) => {
        release = done;
      });
      // Holds both data reads back until release. The word boundary lets an address with a query
      // string match too.
      await page.route(/\/api\/v1\/(bootstrap|dashboard)\b/, (route) => released.then(() => route.continue()));
      // The frame is drawn before cost begins, so the start of the program is not counted, just
      // the work from the release on.
      await open(page, '/panel', 'main');
      return cost(page, () => {
        release();
        return painted(page, dashboard);
      });
    },
  },
  {
    name: 'What a large club adds to opening its participants, beside a bare page that reads its data',
    role: 'owner',
    aims: { ratio: 1.3 },
    async run(page) {
      const opening = () => cost(page, () => open(page, '/panel/uczestnicy', '.record-grid h3'));
      // Serves the shortened club to the first two openings. The route is taken off before the
      // third, which then gets the full data.
      await page.route(bootstrap, async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, json: withFew(await response.json()) });
      });
      // The first one compiles the program, too.
      await opening();
      const small = await opening();
      await page.unroute(bootstrap);
      const large = await opening();
      // Any short answer makes a page of this origin without the program.
      await page.goto('/api/v1/org-modules');
      // The parsed data are dropped in the page, because a returned value would be carried over to
      // the test and add to the cost.
      const read = () => fetch('/api/v1/bootstrap').then((answer) => answer.json().then(() => {}));
      const bare = await cost(page, () => page.evaluate(read));
      // With 500 for the large club, 300 for the small one and 200 for the bare read, the ratio is
      // 1, within the aim of 1.3.
      return { ratio: (large.thread - small.thread) / bare.thread };
    },
  },
];

/** The same club with twenty records of each kind. */
function withFew(data) {
  // Each list is cut on its own: a shorter one stays whole, values that are not lists pass
  // unchanged, and references between records are not looked after.
  return Object.fromEntries(
    Object.entries(data).map(([kind, value]) => [kind, Array.isArray(value) ? value.slice(0, 20) : value]),
  );
}
