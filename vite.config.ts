import preact from '@preact/preset-vite';
import { defineConfig } from 'vite';
import { drawPagesAhead, hasSideEffects, plainIcons, preloadFirstScreen, qrFiles } from './scripts/vite/index.mjs';

export default defineConfig({
  plugins: [
    preact({ prefreshEnabled: false, devToolsEnabled: false, reactAliasesEnabled: true }),
    preloadFirstScreen(),
    plainIcons(),
    qrFiles(),
    drawPagesAhead(),
  ],
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    // Of the packages; that of the font lies in public/.
    license: { fileName: 'licenses.md' },
    rolldownOptions: { treeshake: { moduleSideEffects: hasSideEffects } },
  },
  // The search for packages reads a file that holds a glob without tsconfig.json, and would look for React.
  optimizeDeps: { rolldownOptions: { transform: { jsx: { importSource: 'preact' } } } },
  server: { host: '127.0.0.1' },
});
