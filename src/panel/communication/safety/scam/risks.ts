import { isNative } from '../../../../core/platform';
import { publicHost, trustedDomains, urlShorteners } from '../../../../core/settings';

export type MessageRiskSignal =
  | 'secret-request'
  | 'changed-account'
  | 'remote-access'
  | 'lookalike-link'
  | 'hidden-address'
  | 'unencrypted-link'
  | 'urgent-payment-link'
  | 'installer-link';

/** Every received message is examined while its thread is drawn, so the work on one is bounded. */
export const examinedLength = 12_000;
const mostLinks = 30;
const lookBack = 45;
const lookAhead = 96;

// Words as `normalizeRiskText` leaves them: small letters, no diacritics.
const paymentWords =
  /\b(?:platn\w*|przelew\w*|doplac\w*|doplata|zaplac\w*|zwrot\w*|blik\w*|oplac\w*|pay|payment\w*|bank\w*|refund\w*|transfer\w*|checkout)\b/;
const loginWords = /\b(?:zaloguj|logowan\w*|uwierzyteln\w*|login|sign in|verif\w*)\b/;
const secretWords =
  /\b(?:kod\w*\s+(?:blik\w*|sms\w*|2fa|mfa|autoryzac\w*|jednorazow\w*|weryfikac\w*|odbior\w*)|(?:blik|sms|verification|recovery|security|authentication|one-time|pickup)\s+code|hasl\w*|password\w*|cvv|cvc|pin|seed phrase)\b/;
const requestVerbs =
  /\b(?:(?:podaj|przeslij|wyslij|wpisz|odeslij|udostepnij|podyktuj)(?:cie)?|potrzebuje|send|enter|share|provide|tell me|need your|reply with)\b/g;
const closingNegation = /\b(?:nie|nigdy|never|do not|don't|dont)\s*$/;
const urgencyWords =
  /\b(?:natychmiast|pilne|w ciagu \d+ minut|za \d+ minut|zablokujem\w*|ostatnia szansa|urgent|immediately|within \d+ minutes|last chance|will be blocked)\b/;
const remoteTools = /\b(?:anydesk|rustdesk|teamviewer|quick assist|zdaln\w+ pulpit|remote desktop)\b/;
const installVerbs = /\b(?:zainstaluj|uruchom|pobierz|install|download|run|launch)\b/;
const changedAccount =
  /\b(?:now\w+ (?:numer\w* )?(?:konta|konto|rachun\w*)|zmian\w+ (?:numeru )?(?:rachunku|konta)|(?:new|updated|changed) bank (?:details|account))\b/;

const brandNames = /tessaro|orvano|przelewy.?24|stripe|\bblik\b/;
/** An internationalized name, an IPv4 or an IPv6 address. */
const unreadableHost = /xn--|^[\d.]+$|^\[/;
const installerPath = /\.(?:apk|exe|msi|dmg|scr|bat|cmd)$/i;
const ownAppPath = /^\/downloads\/Orvano(?:-[\d.]+)?\.apk$/;
// biome-ignore lint/suspicious/noControlCharactersInRegex: a control character ends a link
const links = /(?:https?:\/\/|www\.)[^\s<>"'\u0000-\u001f]{1,2048}/gi;

/** The warning signs in a text, each once, in the order found. Finding none does not make the text safe. */
export function detectMessageRisks(text: unknown): MessageRiskSignal[] {
  if (typeof text !== 'string') return [];
  const linkText = text.slice(0, examinedLength).replace(/\p{Cf}/gu, '');
  const words = normalizeRiskText(linkText);
  const aboutPayment = paymentWords.test(words);
  const sensitive = aboutPayment || loginWords.test(words);
  const urgent = urgencyWords.test(words);

  const found = new Set<MessageRiskSignal>();
  if (asksForSecret(words)) found.add('secret-request');
  if (aboutPayment && changedAccount.test(words)) found.add('changed-account');
  if (installVerbs.test(words) && remoteTools.test(words)) found.add('remote-access');

  for (const { hostname, username, password, protocol, pathname } of extractMessageLinks(linkText)) {
    const host = hostname.replace(/\.$/, '');
    const own = isPublicHost(host);
    const foreign = !own && !trustedDomains.some((domain) => host === domain || host.endsWith(`.${domain}`));
    const isOwnApp = own && ownAppPath.test(pathname);
    if (username || password || (foreign && brandNames.test(host))) found.add('lookalike-link');
    if (sensitive && foreign && (urlShorteners.includes(host) || unreadableHost.test(host)))
      found.add('hidden-address');
    if (sensitive && protocol === 'http:') found.add('unencrypted-link');
    if (sensitive && foreign && urgent) found.add('urgent-payment-link');
    if (installerPath.test(pathname) && !isOwnApp) found.add('installer-link');
  }
  return [...found];
}

/** A build for the web need not be told its host: the page comes from there. */
function isPublicHost(host: string): boolean {
  return host === publicHost.replace(/:\d+$/, '') || (!isNative && host === globalThis.location?.hostname);
}

/** Goes further than the search's fold: look-alike letters and invisible characters are how a word is disguised. */
function normalizeRiskText(text: string): string {
  return text
    .toLowerCase()
    .replaceAll('ł', 'l')
    .normalize('NFKD')
    .replace(/[\p{M}\p{Cf}]/gu, '')
    .replace(/[‘’]/g, "'");
}

function asksForSecret(words: string): boolean {
  return words.split(/[!;?\n]+|\.(?=\s|$)/).some((sentence) =>
    [...sentence.matchAll(requestVerbs)].some(({ 0: verb, index }) => {
      const before = sentence.slice(Math.max(0, index - lookBack), index);
      return !closingNegation.test(before) && secretWords.test(sentence.slice(index + verb.length, index + lookAhead));
    }),
  );
}

function extractMessageLinks(text: string): URL[] {
  const parsed: URL[] = [];
  for (const [written] of text.matchAll(links)) {
    const address = written.replace(/[),.!?;\]}]+$/, '');
    try {
      parsed.push(new URL(/^www\./i.test(address) ? `https://${address}` : address));
    } catch {
      // What no browser can open leads nowhere.
    }
    if (parsed.length === mostLinks) break;
  }
  return parsed;
}
