import preact from '@preact/preset-vite';
import { defineConfig } from 'vite';
import { hasSideEffects, preloadFirstScreen } from './scripts/vite/index.mjs';

export default defineConfig({
  plugins: [
    preact({ prefreshEnabled: false, devToolsEnabled: false, reactAliasesEnabled: true }),
    preloadFirstScreen(),
  ],
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: { treeshake: { moduleSideEffects: hasSideEffects } },
  },
  server: { host: '127.0.0.1' },
});
