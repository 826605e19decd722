// Takes the public site's pictures of the program from the sample organization: npm run screenshots, or for some only:
// npm run screenshots -- org-pulpit par-start. The system needs an emoji font for the family's greeting.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { signIn } from './bench/measures.mjs';
import { scenes } from './screenshots/scenes.mjs';
import { findBrowser } from './tools/browser.mjs';
import { buildProgram } from './tools/build.mjs';
import { usualAfternoon } from './tools/clock.mjs';
import { installPackages } from './tools/install.mjs';
import { stop } from './tools/run.mjs';

/**
 * Widths of the window in CSS pixels. A wider picture gets more device pixels, not a wider layout.
 */
const windowWidths = { laptop: 1440, phone: 390 };
const port = process.env.PORT ?? '4691';

await installPackages();
const executablePath =
  findBrowser() ?? stop('npm run screenshots needs Chromium or Chrome; CHROMIUM_PATH can name it.');
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { appScreenshots, screenshotFile } = await tsImport('../src/site/screenshots/catalogue.ts', import.meta.url);
const ids = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(appScreenshots);
// Checked before the build, so that a mistyped name fails at once. Without arguments it also finds
// a picture of the catalogue that has no scene.
for (const id of ids) if (!scenes[id]) stop(`scripts/screenshots/scenes.mjs has no scene "${id}".`);

await buildProgram();
await startServer();
// Hinting fits letters to one size of pixel, and the pictures are shown in many.
const browser = await chromium.launch({ executablePath, args: ['--font-render-hinting=none'] });
/**
 * One empty page encodes all pictures, since the conversion uses the browser's own canvas.
 */
const converter = await browser.newPage();
for (const id of ids) {
  const shot = appScreenshots[id];
  const picture = await take(shot, scenes[id]);
  for (const width of shot.widths) writeFileSync(`public${screenshotFile(id, width)}`, await toWebp(picture, width));
  console.log(id);
}
await browser.close();
// The running server would keep this process alive. Leaving explicitly also fires the exit handler
// that kills it.
process.exit();

async function startServer() {
  const imports = ['--import', './scripts/screenshots/clock.mjs', '--import', 'tsx'];
  const server = spawn(process.execPath, [...imports, 'sample-server/main.ts'], {
    env: { ...process.env, PORT: port },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.on('exit', () => server.kill());
  // Holds for the whole run, not for the start alone: pictures can't be taken once the server is
  // gone.
  server.on('exit', () => stop(`The sample server has stopped. Is port ${port} taken? PORT names another.`));
  // It prints its address once it listens.
  await once(server.stdout, 'data');
}

async function take({ device, width, height }, { role, path, prepare }) {
  // A laptop picture of 2880 × 1800 gives a factor of 2 and a window of 1440 × 900, so the
  // screenshot comes out at the full size again.
  const deviceScaleFactor = width / windowWidths[device];
  const context = await browser.newContext({
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: windowWidths[device], height: Math.round(height / deviceScaleFactor) },
    deviceScaleFactor,
    hasTouch: device === 'phone',
    locale: 'pl-PL',
    timezoneId: 'Europe/Warsaw',
    reducedMotion: 'reduce',
  });
  // The server's clock starts from the same moment, so page and server agree on the day. It is set
  // before the page opens, or the first scripts would see the real time.
  await context.clock.setSystemTime(usualAfternoon);
  await signIn(context, role);
  const page = await context.newPage();
  await page.goto(path);
  await settle(page);
  // What prepare clicks can load more, hence the second wait.
  if (prepare) await prepare(page).then(() => settle(page));
  const picture = await page.screenshot();
  await context.close();
  return picture;
}

/** Waits until nothing has been loading for a while: one answer often leads to the next request. */
async function settle(page) {
  await page.locator('.app-shell main').waitFor();
  const loading = page.locator('.ov-skeleton, .is-loading, [aria-busy="true"]');
  // Waits before it counts, because a request that is about to start shows no sign of loading yet.
  do await page.waitForTimeout(1500);
  while (await loading.count());
}

async function toWebp(png, width) {
  // Runs inside the page and can't see this module's variables, so picture and width come as
  // arguments. With the width alone given, the height follows in proportion: 2880 × 1800 at 720
  // becomes 720 × 450.
  const scale = async ([source, resizeWidth]) => {
    const bitmap = await createImageBitmap(await (await fetch(source)).blob(), { resizeWidth, resizeQuality: 'high' });
    const canvas = Object.assign(document.createElement('canvas'), { width: bitmap.width, height: bitmap.height });
    canvas.getContext('2d').drawImage(bitmap, 0, 0);
    // Only the part after the comma is base64; before it stands the type.
    return canvas.toDataURL('image/webp', 0.86).split(',')[1];
  };
  return Buffer.from(
    await converter.evaluate(scale, [`data:image/png;base64,${png.toString('base64')}`, width]),
    'base64',
  );
}
