import { hydrate, render } from 'preact';
import { Router } from 'wouter-preact';
import { hideSplash } from '../core/device';
import { isNative, platformName } from '../core/platform';
import { isSignedIn } from '../core/session';
import { deviceStorage } from '../core/storage';
import { navigateCarefully, watchLeaving } from '../core/unsaved';
import { normalPath } from '../site';
import { ignoreSecondPresses, showOutcomes } from '../ui';
import { loadLanguageCatalogue } from '../ui/translation';
import { App } from './App';
import { MarketingSite, preloadFirstScreen, waitsForTexts } from './routes';

const splashDeadline = 6000;

export function mountApp(): void {
  watchLeaving();
  ignoreSecondPresses();
  showOutcomes();
  const page = document.documentElement;
  if (isNative) page.classList.add('ov-native', `ov-${platformName}`);
  if (deviceStorage.get('orva_contrast') === 'high') page.classList.add('ov-contrast');
  if (isNative) setTimeout(hideSplash, splashDeadline);

  const root = document.getElementById('root') as HTMLElement;
  const path = normalPath(window.location.pathname);
  const tree = (
    <Router aroundNav={navigateCarefully}>
      <App />
    </Router>
  );

  // A page drawn ahead for this path is taken over in place, in the Polish that it was drawn in. Without its code it
  // stays as it is: it can be read, and its links lead on.
  if (!isNative && root.dataset.route === path && root.firstElementChild) {
    const takeOver = () => {
      hydrate(tree, root);
      void loadLanguageCatalogue();
    };
    MarketingSite.preload().then(takeOver, () => undefined);
    return;
  }

  // A page of the public site does not wait for its English texts: it is drawn again when they arrive.
  const texts = loadLanguageCatalogue();
  const draw = () => {
    root.replaceChildren();
    render(tree, root);
  };
  const waits = isNative || waitsForTexts(path);
  const screen = preloadFirstScreen(path, isSignedIn());
  if (waits || screen) void Promise.allSettled([waits && texts, screen]).then(draw);
  else draw();
}
