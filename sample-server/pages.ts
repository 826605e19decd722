import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Hono } from 'hono';
import type { Call, Env } from './http';
import { nameOfCopy } from './session';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.xml': 'application/xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.avif': 'image/avif',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
};
const compressible = /^text|json|xml|javascript/;

const packers = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};

/** Compressed files, each made once for as long as it does not change. */
const packed = new Map<string, Promise<Buffer>>();

/** The build puts a hash into the names of scripts, style sheets and fonts; a page is asked for again every time. */
function cacheRule(file: string): string {
  if (/-[\w-]{8}\.(js|css|woff2)$/.test(file)) return 'public, max-age=31536000, immutable';
  return file.endsWith('.html') ? 'no-cache' : 'public, max-age=3600';
}

async function sendFile(call: Call, file: string): Promise<Response | null> {
  const found = await stat(file).catch(() => null);
  if (!found?.isFile()) return null;
  const type = types[extname(file)] ?? 'application/octet-stream';
  call.header('Content-Type', type);
  call.header('Cache-Control', cacheRule(file));
  // A page hands out the cookie, so that the calls which it makes side by side already carry it.
  if (file.endsWith('.html')) nameOfCopy(call);
  const accepted = call.req.header('Accept-Encoding') ?? '';
  const way = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
  let data = await readFile(file);
  if (way && compressible.test(type)) {
    const key = `${way} ${file} ${found.mtimeMs}`;
    if (!packed.has(key)) packed.set(key, packers[way](data));
    data = (await packed.get(key)) as Buffer<ArrayBuffer>;
    call.header('Content-Encoding', way);
    call.header('Vary', 'Accept-Encoding');
  }
  return call.body(new Uint8Array(data));
}

/**
 * Where a payment page sends a browser that is not signed in: as a rule the one that the phone app has opened, whose
 * link leads back into the app.
 */
function returnPage(to = '', payment = ''): string {
  const path = /^\/panel(\/[a-z-]+)*$/.test(to) ? to : '/panel';
  const query = /^(returned|cancelled)$/.test(payment) ? `?payment=${payment}` : '';
  return plainPage(
    'Wróć do aplikacji',
    `<p><a href="pl.tessaro.orvano:/${path}${query}">Otwórz Orvano na telefonie</a></p>
<p>Korzystasz z przeglądarki? <a href="/logowanie">Zaloguj się</a>.</p>`,
  );
}

function plainPage(title: string, body: string, language = 'pl'): string {
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} — Orvano</title>
<style>body { font: 1.125rem/1.6 system-ui, sans-serif; max-width: 30rem; margin: 20vh auto; padding: 0 1.5rem }</style>
<h1>${title}</h1>
${body}
</html>`;
}

/** The legal pages that the platform's server draws itself. */
const serverPages = {
  '/regulamin-dla-firm': 'Regulamin dla firm',
  '/umowa-powierzenia': 'Umowa powierzenia',
  '/odstapienie': 'Odstąpienie od umowy',
  '/zglos': 'Zgłoś treść',
  '/en/business-terms': 'Business terms',
  '/en/dpa': 'Data processing agreement',
  '/en/withdrawal': 'Withdraw from a contract',
  '/en/report': 'Report content',
};

function serverPage(path: string, title: string): string {
  return path.startsWith('/en/')
    ? plainPage(title, '<p>The sample server does not hold this document. <a href="/">Home page</a></p>', 'en')
    : plainPage(title, '<p>Serwer przykładowy nie zawiera tego dokumentu. <a href="/">Strona główna</a></p>');
}

const noPackagePage = plainPage(
  'Aplikacja na Android',
  '<p>Serwer przykładowy nie zawiera pakietu aplikacji. <a href="/logowanie">Otwórz Orvano w przeglądarce</a>.</p>',
);

/** Serves the built program: its files, the pages drawn ahead, and the base page for every other path. */
export function servePages(app: Hono<Env>, folder: string): void {
  app.get('/powrot-do-aplikacji', (call) => call.html(returnPage(call.req.query('to'), call.req.query('payment'))));
  for (const [path, title] of Object.entries(serverPages)) app.get(path, (call) => call.html(serverPage(path, title)));
  app.get('/downloads/:file', (call) => call.html(noPackagePage));
  app.get('*', async (call) => {
    const path = normalize(call.req.path);
    const file = join(folder, path);
    return (
      (await sendFile(call, file)) ??
      (extname(path)
        ? null
        : ((await sendFile(call, join(folder, 'pages', path, 'index.html'))) ??
          (await sendFile(call, join(folder, 'index.html'))))) ??
      call.text('Nie ma takiego pliku.', 404)
    );
  });
}
