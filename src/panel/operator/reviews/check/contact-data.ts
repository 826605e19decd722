import { normalizeReviewText } from './forms';

const linkTopLevelDomains =
  `pl com net org eu io info biz xyz ru de uk app shop online site store tv link ly gl gg cc ua
  cz sk fr nl dk ch lt lv ee tk top club dev ws page blog website space live email click mobi news`.split(/\s+/);

// The patterns read a text whose white space is single blanks, and ask for no more than decides the matter (one
// character before the "@", say), so that no long run is tried from each of its places.
const local = '[a-z0-9._%+-]';
const part = '[a-z0-9-]+';
const label = '[a-z0-9][a-z0-9-]{0,62}';
const dot = String.raw`(?:\.| ?[[(] ?(?:\.|dot|kropka) ?[\])] ?| (?:dot|kropka) )`;
const at = String.raw`(?: ?[[({] ?(?:at|malpa|małpa|@) ?[\])}] ?| (?:at|malpa|małpa) )`;
const ending = `${dot}(?:${linkTopLevelDomains.join('|')})(?![a-z0-9-])`;

const emailPatterns = [
  new RegExp(String.raw`${local}@${part}(?:\.${part})*\.[a-z]{2}`),
  new RegExp(`${local}${at}${part}(?:${dot}${part})*${ending}`),
];
const linkPatterns = [
  /\b(?:https?|hxxps?|ftp):\/\//,
  /\bwww ?\. ?[a-z0-9-]/,
  // A label behind a spelled-out dot begins a domain of its own, so only plain full stops need following.
  new RegExp(String.raw`(?:^|[^a-z0-9@.-])${label}(?:\.${label})*${ending}`),
];
const date = /\b\d{1,4}[./-]\d{1,2}[./-]\d{2,4}\b/g;
const clockTime = /\b\d{1,2}:\d\d\b/g;
const phoneNumber = /\d(?:[\s()./-]{0,2}\d){8}/;

export function detectContactData(text: string): 'email' | 'url' | 'phone' | null {
  const plain = normalizeReviewText(text);
  const tight = plain.replace(/\s+/g, ' ');
  if (emailPatterns.some((pattern) => pattern.test(tight))) return 'email';
  if (linkPatterns.some((pattern) => pattern.test(tight))) return 'url';
  return phoneNumber.test(plain.replace(date, ' ').replace(clockTime, ' ')) ? 'phone' : null;
}
