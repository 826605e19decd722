import { painted, weigh } from '../../scripts/bench/measures.mjs';

/** The cookie notice is drawn by script alone, so it tells that the page has been taken over. */
async function open(page) {
  await page.goto('/');
  await painted(page, '.mk-cookies');
}

export default [
  {
    name: 'Until the first screen of / answers',
    aims: { code: 50 },
    async run(page) {
      // What the page does not name itself is fetched only after it has been taken over.
      const html = await (await page.request.get('/')).text();
      await page.route('**/*.js', (route) =>
        html.includes(`"${new URL(route.request().url()).pathname}"`) ? route.continue() : route.abort(),
      );
      return weigh(page, () => open(page));
    },
  },
  { name: 'All of /, with its later sections and icons', run: (page) => weigh(page, () => open(page)) },
];
