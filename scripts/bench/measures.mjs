// What a tests/<area>/*.bench.mjs measures with. Its default export is a list of
//   { name, role?, viewport?, aims?, prepare?(page), run(page) }
// `role` is signed in before the page opens, `run` gives figures named as in `units`, `aims` their upper bounds.

export const units = {
  script: 'ms script',
  thread: 'ms main thread',
  shown: 'ms until shown',
  data: 'kB data',
  code: 'kB JavaScript',
  trips: 'round trips',
  ratio: 'times the bare page',
};

export const password = process.env.ORVANO_SAMPLE_PASSWORD ?? 'orvano-przyklad';

export async function signIn(context, role) {
  const data = { email: `${role}@przyklad.test`, password };
  const answer = await context.request.post('/api/v1/auth/login', { data });
  if (!answer.ok()) throw new Error(`Signing in as ${role}: ${await answer.text()}`);
  await context.addInitScript(() => localStorage.setItem('orva_signed_in', '1'));
}

/**
 * Waits until an element is painted and gives the page's clock. It takes a CSS selector, because looking for a role in a
 * long list would itself keep the main thread busy.
 */
export async function painted(page, selector, text = '') {
  await page.waitForFunction(
    ([selector, text]) => [...document.querySelectorAll(selector)].some((found) => found.textContent.includes(text)),
    [selector, text],
  );
  return nextPaint(page);
}

function nextPaint(page) {
  return page.evaluate(
    () => new Promise((done) => requestAnimationFrame(() => setTimeout(() => done(performance.now())))),
  );
}

/**
 * What a step costs until it is painted: the time of scripts, the main thread's whole time (style and layout too), and
 * the server's answers as they travel. Other programs on the machine don't count.
 */
export async function cost(page, step) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value * 1000]));
  };
  const data = countBytes(page, 'fetch');
  const before = await read();
  await step();
  await nextPaint(page);
  const after = await read();
  return {
    script: after.ScriptDuration - before.ScriptDuration,
    thread: after.TaskDuration - before.TaskDuration,
    data: await data(),
  };
}

/** The `cost` of a write, and the time from the press of its button until `selector` shows `text`. */
export async function costOfWrite(page, button, selector, text) {
  await button.hover();
  await page.evaluate(() => addEventListener('click', () => performance.mark('pressed'), { capture: true }));
  let end;
  const figures = await cost(page, async () => {
    await page.mouse.down();
    await page.mouse.up();
    end = await painted(page, selector, text);
  });
  const start = await page.evaluate(() => performance.getEntriesByName('pressed')[0].startTime);
  return { shown: end - start, ...figures };
}

/** The JavaScript that a visit fetches, as compressed by the server. */
export async function weigh(page, visit) {
  const code = countBytes(page, 'script');
  await visit();
  // What the page fetches ahead once it stands belongs to the visit too.
  await page.waitForTimeout(1000);
  return { code: await code() };
}

/** From the navigation until `selector` is painted, with the processor slowed four times. */
export async function firstContent(page, path, selector) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(path, { waitUntil: 'commit' });
  return { shown: await painted(page, selector) };
}

/** How often a visit waits for the network until `selector` is there: requests are held, then let go together. */
export async function roundTrips(page, path, selector) {
  const held = [];
  await page.route('**/*', (route) => (route.request().isNavigationRequest() ? route.continue() : held.push(route)));
  await page.goto(path, { waitUntil: 'commit' });
  for (let trips = 1; trips < 12; trips++) {
    // Time for the page to ask for all that it can ask for by now.
    await page.waitForTimeout(1500);
    if (await page.locator(selector).count()) return { trips };
    if (held.length === 0) return page.waitForSelector(selector).then(() => ({ trips }));
    await Promise.all(held.splice(0).map(arrival));
  }
  throw new Error(`${selector} did not come`);
}

async function arrival(route) {
  await route.continue();
  const response = await route.request().response();
  // The stream of live events never ends.
  if (!response?.headers()['content-type']?.includes('event-stream')) await response?.finished();
}

/** Starts counting the answers of one kind; the function it gives tells the kilobytes so far. */
function countBytes(page, kind) {
  const sizes = [];
  const count = (request) => request.resourceType() === kind && sizes.push(request.sizes());
  page.on('requestfinished', count);
  return async () => {
    page.off('requestfinished', count);
    return (await Promise.all(sizes)).reduce((sum, { responseBodySize }) => sum + responseBodySize, 0) / 1000;
  };
}
