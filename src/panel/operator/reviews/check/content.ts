/*
 * Decides whether a review's title and text may be published and, if not, gives the reason. The
 * checks run in a fixed order and the first hit ends them, so a verdict names one rule and one
 * field even when several are broken. The finding function turns that pair into the code and the
 * Polish message.
 */
import { detectContactData } from './contact-data';
import { containsProfanity } from './profanity';

/**
 * Several rules share a code, so the code alone cannot tell capitals from offensive words; the
 * rule in the verdict can.
 */
const ruleCodes = {
  profanity: 'REVIEW_LANGUAGE',
  caps: 'REVIEW_LANGUAGE',
  email: 'REVIEW_LINKS',
  url: 'REVIEW_LINKS',
  phone: 'REVIEW_LINKS',
} as const;

export type ContentRule = keyof typeof ruleCodes;
type ContentField = 'title' | 'text';

type ContentVerdict =
  | { ok: true }
  | { ok: false; code: (typeof ruleCodes)[ContentRule]; rule: ContentRule; field: ContentField; message: string };

const contentFieldPhrases = { title: 'W tytule opinii', text: 'W treści opinii' };

const contentRuleMessages = {
  profanity:
    'są słowa, których nie publikujemy (wulgaryzmy lub obraźliwe określenia). Zmień proszę sformułowanie i zapisz ponownie.',
  caps: 'Opinia jest napisana głównie wielkimi literami. Przepisz ją proszę zwykłą pisownią — będzie czytelniejsza dla innych.',
  url: 'Opinia nie może zawierać linków ani adresów stron internetowych. Usuń je proszę i zapisz ponownie.',
  email: 'Opinia nie może zawierać adresów e-mail. Usuń je proszę i zapisz ponownie.',
  phone: 'Opinia nie może zawierać numerów telefonów. Usuń je proszę i zapisz ponownie.',
} satisfies Record<ContentRule, string>;

function finding(rule: ContentRule, field: ContentField): ContentVerdict {
  // The profanity message starts in mid-sentence and needs the phrase that names the field; the
  // others are whole sentences already.
  const opening = rule === 'profanity' ? `${contentFieldPhrases[field]} ` : '';
  return { ok: false, code: ruleCodes[rule], rule, field, message: opening + contentRuleMessages[rule] };
}

function isMostlyCapitals(text: string): boolean {
  // Signs without case, such as digits, blanks and punctuation, are the same in both forms and
  // drop out, so they cannot dilute the share of capitals. NFKC first turns full-width letters
  // into plain ones.
  const cased = [...text.normalize('NFKC')].filter((sign) => sign.toLowerCase() !== sign.toUpperCase());
  const capitals = cased.filter((letter) => letter === letter.toUpperCase());
  // Whole numbers stand in for the share of 0.7: of twelve letters, nine capitals give 90 > 84 and
  // count, eight give 80 and do not. Shorter texts pass whatever their case.
  return cased.length >= 12 && capitals.length * 10 > cased.length * 7;
}

/** The first reason not to publish a review: offensive words, then contact data, then capitals. */
export function checkReviewContent({ title = '', text = '' }: { title?: string; text?: string }): ContentVerdict {
  const fields = [
    ['title', title],
    ['text', text],
  ] as const;
  // Both fields are searched for words before either is searched for contact data, hence the two
  // loops.
  for (const [field, value] of fields) if (containsProfanity(value)) return finding('profanity', field);
  for (const [field, value] of fields) {
    const kind = detectContactData(value);
    if (kind) return finding(kind, field);
  }
  // The fields are counted together, so a short title in capitals can reach twelve letters with
  // the help of the text. The text is named if it is mostly capitals by itself, otherwise the
  // title.
  if (isMostlyCapitals(`${title} ${text}`)) return finding('caps', isMostlyCapitals(text) ? 'text' : 'title');
  return { ok: true };
}
