import { hydrate, render } from 'preact';
import { Router } from 'wouter-preact';
import { hideSplash } from '../core/device';
import { isNative, platformName } from '../core/platform';
import { isSignedIn } from '../core/session';
import { deviceStorage } from '../core/storage';
import { loadLanguageCatalogue } from '../ui/translation';
import { App } from './App';
import { normalPath, preloadFirstScreen, waitsForTexts } from './routes';

const splashDeadline = 6000;

export function mountApp(): void {
  const page = document.documentElement;
  if (isNative) page.classList.add('ov-native', `ov-${platformName}`);
  if (deviceStorage.get('orva_contrast') === 'high') page.classList.add('ov-contrast');
  if (isNative) setTimeout(hideSplash, splashDeadline);

  const root = document.getElementById('root') as HTMLElement;
  const path = normalPath(window.location.pathname);
  const tree = (
    <Router>
      <App />
    </Router>
  );

  // A page of the public site does not wait for its English texts: it is drawn again when they arrive.
  const texts = loadLanguageCatalogue();

  // A page drawn ahead for this path is taken over in place, content and all.
  if (!isNative && root.dataset.route === path && root.firstElementChild) {
    hydrate(tree, root);
    return;
  }
  const draw = () => {
    root.replaceChildren();
    render(tree, root);
  };
  const waits = isNative || waitsForTexts(path);
  const screen = preloadFirstScreen(path, isSignedIn());
  if (waits || screen) void Promise.allSettled([waits && texts, screen]).then(draw);
  else draw();
}
