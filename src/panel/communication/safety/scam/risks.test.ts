/*
 * Checks which warning signs a message text raises, and in what order. The large table runs
 * against the settings the test run starts with; the smaller one loads the detector again under a
 * stubbed host, because the public host is fixed when the settings module loads. Many rows come in
 * pairs that sit on either side of a limit or an exception.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { publicHost } from '../../../../core/settings';
import { detectMessageRisks } from './risks';

// Without this the stubbed host and location would leak from one row into the next.
afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

/**
 * Repeats of one address are enough to reach the link limit, because links are counted as written
 * and not by distinct address.
 */
const links = (count: number) => 'https://klub.test/a '.repeat(count);

test.each<[string, unknown, string[]]>([
  ['no text', null, []],
  ['an ordinary reminder', 'Przelew prosimy wysłać do piątku. Regulamin: https://klub.test/regulamin.', []],
  ['a code asked for', 'Podaj kod BLIK do płatności', ['secret-request']],
  ['capitals and an invisible character', 'PRZEŚLIJCIE KOD BL\u200bIK', ['secret-request']],
  ['full-width letters', 'Podaj ｈａｓło', ['secret-request']],
  ['a warning, not a request', 'Never share your password. Don’t send your PIN', []],
  ['a negation of something else', 'Nie czekaj, podaj hasło', ['secret-request']],
  ['the secret in the next sentence', 'Wyślij zdjęcie. Hasło do Wi-Fi wisi w szatni', []],
  ['the secret just within reach', `Podaj${' '.repeat(87)}hasło`, ['secret-request']],
  ['the secret out of reach', `Podaj${' '.repeat(88)}hasło`, []],
  ['a new account with a payment', 'Mamy nowy numer konta, prosimy o przelew', ['changed-account']],
  ['a new account alone', 'Założyłam nowe konto w aplikacji', []],
  ['a remote tool', 'Zainstaluj AnyDesk', ['remote-access']],
  ['a trusted subdomain', 'Pilne: zapłać https://secure.przelewy24.pl./x', []],
  ['a trusted subdomain over HTTP', 'Zapłać http://secure.przelewy24.pl/x', ['unencrypted-link']],
  ['brands under other domains', 'www.stripe.com.inny.test i https://mojstripe.com', ['lookalike-link']],
  ['a user name before a trusted host', 'https://bank@stripe.com', ['lookalike-link']],
  ['a shortener without payment', 'Zdjęcia: https://bit.ly/abc', []],
  ['a shortener in brackets', 'Dopłata (https://bit.ly).', ['hidden-address']],
  ["a shortener's subdomain", 'Dopłata https://a.bit.ly/abc', []],
  ['an address as one number', 'Zaloguj się: https://3221225985/', ['hidden-address']],
  ['an IPv6 address', 'Zaloguj się: https://[2001:db8::1]/x', ['hidden-address']],
  ['an internationalized host', 'Zaloguj się: https://żółw.test/', ['hidden-address']],
  ['time pressure', 'Zapłać w ciągu 30 minut: https://kasa.test', ['urgent-payment-link']],
  ['an installer', 'https://pliki.test/plan.EXE?x=1', ['installer-link']],
  ['our own app', `https://${publicHost}/downloads/Orvano-1.2.apk`, []],
  ['our app elsewhere', 'https://pliki.test/downloads/Orvano.apk', ['installer-link']],
  ['the 30th link', `http://[ ${links(29)}https://a.test/a.exe`, ['installer-link']],
  ['the 31st link', `${links(30)}https://a.test/a.exe`, []],
  ['the end of a very long text', `${' '.repeat(12_000)}Podaj hasło`, []],
  [
    'words first, then links in their order',
    'https://a.test/a.apk http://orvano.test Podaj PIN do płatności',
    ['secret-request', 'installer-link', 'lookalike-link', 'unencrypted-link'],
  ],
])('%s', (_, text, signals) => {
  // The arrays are compared with their order, so the rows also fix the sequence of the signals.
  expect(detectMessageRisks(text)).toEqual(signals);
});

// In the first two rows the page's own host is `localhost`, so the address can be recognized only
// through the configured host, once with a port that has to be dropped.
test.each([
  ['a build that names its host', 'app.orvano.test', 'localhost'],
  ['a host with a port', 'app.orvano.test:8443', 'localhost'],
  ['a build for the web that names none', '', 'app.orvano.test'],
])('without an own domain the public host is trusted, but not its neighbours: %s', async (_, setting, hostname) => {
  vi.stubEnv('VITE_PUBLIC_HOST', setting);
  vi.stubGlobal('location', { hostname });
  // The copy imported at the top has already read its settings. Only a fresh import after the
  // stubs sees the new host.
  vi.resetModules();
  const { detectMessageRisks: detect } = await import('./risks');
  // The text is about payment and is urgent, and the second link is an installer, so an
  // unrecognized host would raise several signals.
  expect(detect('Pilne: zapłać https://app.orvano.test/panel https://app.orvano.test/downloads/Orvano.apk')).toEqual(
    [],
  );
  // The host must match exactly. A neighbour under the same domain is foreign, and the brand in
  // its name makes it a lookalike.
  expect(detect('https://inny.orvano.test')).toEqual(['lookalike-link']);
});
