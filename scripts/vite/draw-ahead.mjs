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
      const files = filesOf(chunksFor(firstModules.site, Object.values(bundle))).map((file) => `/${file}`);
      const frame = withLateScripts(base, files);
      for (const page of await drawPages(config)) {
        const folder = join(dir, 'pages', page.path);
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'index.html'), fill(frame, page));
      }
      writeFileSync(join(dir, 'pages', 'start.js'), `(${startOnceShown})();`);
    },
  };
}

/** The page can be read without its scripts, so they let its styles, letters and photograph go first. */
function withLateScripts(base, files) {
  const [entryTag, entry] = /<script type="module"[^>]* src="([^"]+)"><\/script>/.exec(base);
  const scripts = files.filter((file) => file.endsWith('.js'));
  const styles = files
    .filter((file) => file.endsWith('.css') && !base.includes(`"${file}"`))
    .map((file) => `<link rel="stylesheet" crossorigin href="${file}">`);
  const start = `<script defer src="/pages/start.js" data-entry="${entry}" data-scripts='${JSON.stringify(scripts)}'></script>`;
  return base.replace(entryTag, () => start).replace('</head>', () => `${styles.join('')}</head>`);
}

/** Runs in the page, from a file: a server may forbid inline scripts. The timer serves a tab that nobody looks at. */
function startOnceShown() {
  const { entry, scripts } = document.currentScript.dataset;
  const page = document.documentElement;
  // After a reload the browser goes back to a distance from the top, which counts in the true heights of all sections.
  if (performance.getEntriesByType('navigation')[0]?.type !== 'navigate') {
    const top = window.scrollY;
    page.classList.add('is-whole');
    window.scrollTo(0, top);
  }
  const add = (tag, properties) => document.head.append(Object.assign(document.createElement(tag), properties));
  new Promise((shown) => {
    setTimeout(shown, 1000);
    new PerformanceObserver(shown).observe({ type: 'paint', buffered: true });
  }).finally(() => {
    page.classList.add('is-shown');
    for (const href of JSON.parse(scripts)) add('link', { rel: 'modulepreload', fetchPriority: 'low', href });
    add('script', { type: 'module', src: entry });
  });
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

function fill(frame, { path, title, description, markup }) {
  const orKept = (text) => (kept) => (text ? escapeHtml(text) : kept);
  return frame
    .replace(/(?<=<title>)[^<]*/, orKept(title))
    .replace(/(?<=name="description"\s+content=")[^"]*/, orKept(description))
    .replace('<div id="root">', () => `<div id="root" data-route="${path}">${markup}`);
}
