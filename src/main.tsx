// First of all: it fixes the order of the layers that the pieces' own styles fill.
import './ui/styles/index.css';
import { mountApp } from './app/mount';
import { paymentReturnRedirect } from './app/payment-return';
import { isNative, isSignedIn } from './core/session';
import { restoreLanguage } from './ui/translation';
import './app/app.css';

restoreLanguage();

const returnPage = isNative ? undefined : paymentReturnRedirect(window.location, isSignedIn());
if (returnPage) window.location.replace(returnPage);
else mountApp();
