import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createServer } from 'vite';
import { escapeHtml } from '../../src/core/html.ts';
import { chunksFor, filesOf, firstModules } from './chunks.mjs';

/**
 * Writes each marketing page as pages/<path>/index.html, for the server to send in the place of the base page.
 * index.html itself stays plain: every other path gets it, and so does the phone app.
 */
export function drawPagesAhead() {
  let config;
  return {
    name: 'draw-pages-ahead',
    apply: 'build',
    configResolved(resolved) {
      config = resolved;
    },
    async writeBundle({ dir }, bundle) {
      const base = bundle['index.html'].source;
      const links = filesOf(chunksFor(firstModules.site, Object.values(bundle)))
        .filter((file) => !base.includes(`"/${file}"`))
        .map(linkTo);
      for (const page of await drawPages(config)) {
        const folder = join(dir, 'pages', page.path);
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'index.html'), fill(base, page, links));
      }
    },
  };
}

/** The page can be read without its scripts, so they let its styles, letters and photograph go first. */
function linkTo(file) {
  const kind = file.endsWith('.css') ? 'rel="stylesheet"' : 'rel="modulepreload" fetchpriority="low"';
  return `<link ${kind} crossorigin href="/${file}">`;
}

async function drawPages({ root, mode }) {
  const server = await createServer({
    root,
    mode,
    configFile: false,
    appType: 'custom',
    logLevel: 'error',
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  });
  try {
    return await (await server.ssrLoadModule('/src/app/draw-ahead.tsx')).drawPages();
  } finally {
    await server.close();
  }
}

function fill(base, { path, title, description, markup }, links) {
  const orKept = (text) => (kept) => (text ? escapeHtml(text) : kept);
  return base
    .replace(/(?<=<title>)[^<]*/, orKept(title))
    .replace(/(?<=name="description"\s+content=")[^"]*/, orKept(description))
    .replace('<script type="module"', '$& fetchpriority="low"')
    .replace('</head>', () => `${links.join('')}</head>`)
    .replace('<div id="root">', () => `<div id="root" data-route="${path}">${markup}`);
}
