import { renderToString } from 'preact-render-to-string';
import { Router } from 'wouter-preact';
import { marketingPaths, pageHead, preloadSlots } from '../site';
import { loadIcons } from '../ui';
import { App } from './App';
import { MarketingSite } from './routes';

/** Runs in the build, not in a browser: every marketing page as `mountApp` will find it. */
export async function drawPages() {
  await Promise.all([MarketingSite.preload(), loadIcons()]);
  await preloadSlots();
  return marketingPaths.map((path) => ({
    path,
    ...pageHead(path),
    markup: renderToString(
      <Router ssrPath={path}>
        <App />
      </Router>,
    ),
  }));
}
