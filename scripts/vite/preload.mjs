import { minifySync } from 'vite';
import { chunksFor, filesOf, firstModules } from './chunks.mjs';

/** Lets the page ask for its first screen together with the entry, and not one round trip after it. */
export function preloadFirstScreen() {
  return {
    name: 'preload-first-screen',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle }) {
        const files = ['signIn', 'panel', 'english'].map((name) => [
          name,
          filesOf(chunksFor(firstModules[name], Object.values(bundle))).filter((file) => !html.includes(file)),
        ]);
        const { code } = minifySync('preload.js', `(${preload})(${JSON.stringify(Object.fromEntries(files))})`);
        // Before the style sheet, which a script behind it would wait for.
        return html.replace('</title>', () => `</title>\n    <script>${code}</script>`);
      },
    },
  };
}

/** Runs in the page, and foresees what `preloadFirstScreen` of app/routes.ts and the translation layer will ask for. */
function preload({ signIn, panel, english }) {
  const [, first] = location.pathname.split('/');
  if (!['panel', 'logowanie', 'odzyskaj-haslo'].includes(first)) return;
  const stored = (key) => {
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  };
  const screen = first === 'panel' && stored('orva_signed_in') === '1' ? panel : signIn;
  for (const file of [...screen, ...(stored('orva_language') === 'en' ? english : [])]) {
    const kind = file.endsWith('.css') ? { rel: 'preload', as: 'style' } : { rel: 'modulepreload' };
    document.head.append(Object.assign(document.createElement('link'), kind, { crossOrigin: '', href: `/${file}` }));
  }
}
