import { mountApp } from './app/mount';
import { paymentReturnRedirect } from './app/payment-return';
import { clearOfflineSnapshot } from './core/device';
import { listen } from './core/events';
import { isNative, isSignedIn } from './core/session';
import './ui/styles/index.css';
import './app/app.css';
import { restoreLanguage } from './ui/translation';

listen('orva-session-expired', () => {
  clearOfflineSnapshot().catch(() => undefined);
});
restoreLanguage();

const returnPage = isNative ? undefined : paymentReturnRedirect(window.location, isSignedIn());
if (returnPage) window.location.replace(returnPage);
else mountApp();
