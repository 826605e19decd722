import { entryOf } from '../../../core/tables';
import { type MessageText, type PlaceholderValues, placeholder } from './template';

/** A message with its placeholders, and the values that stand for them in the form. */
export interface FilledMessage extends MessageText {
  /** The template's text. */
  original: string;
  values: PlaceholderValues;
  /** What earlier choices gave. */
  earlier: string[];
  /** The writer has changed something. */
  typed?: boolean;
}

/** Puts values in the place of their placeholders; one without a value stays. */
export function applyTemplateValues(text: string, values: PlaceholderValues): string {
  return text.replace(placeholder, (braced, key) => entryOf(values, key)?.trim() || braced);
}

/** What the form shows. */
export function filledText({ subject, body, values }: FilledMessage): MessageText {
  return { subject: applyTemplateValues(subject, values), body: applyTemplateValues(body, values) };
}

export function refill(message: FilledMessage, values: PlaceholderValues): FilledMessage {
  return { ...message, values, earlier: [...new Set([...message.earlier, ...Object.values(message.values)])] };
}

/** What the writer has made of the message. Placeholders return where their value still stands. */
export function takeWritten(message: FilledMessage, written: MessageText): FilledMessage {
  const subject = restorePlaceholders(message.subject, message.values, written.subject);
  const body = restorePlaceholders(message.body, message.values, written.body);
  return { ...message, subject, body, typed: message.typed || subject !== message.subject || body !== message.body };
}

function restorePlaceholders(template: string, values: PlaceholderValues, written: string): string {
  const pieces = template.match(wordPattern()) ?? [];
  const filled = pieces.map((piece) => applyTemplateValues(piece, values));
  const pattern = wordPattern(filled.filter((text, at) => text !== pieces[at]));
  const words = written.match(pattern) ?? [];

  // Of equal words, those belong together that have the same neighbours. A mere number needs at least one.
  const restored = new Map<number, string>();
  const missing = new Map(filled.entries());
  for (const alike of [2, 1, 0]) {
    for (const [at, text] of missing) {
      if (!alike && /^\p{N}+$/u.test(text)) continue;
      const neighbours = (place: number) =>
        Number(words[place - 1] === filled[at - 1]) + Number(words[place + 1] === filled[at + 1]);
      const place = words.findIndex(
        (word, place) => word === text && !restored.has(place) && neighbours(place) >= alike,
      );
      if (place < 0) continue;
      restored.set(place, pieces[at]!);
      missing.delete(at);
    }
  }
  let place = 0;
  return written.replace(pattern, (word) => restored.get(place++) ?? word);
}

/** Finds words. Each of the phrases counts as one, and so does "5 minut": there the 5 says nothing by itself. */
function wordPattern(phrases: string[] = []): RegExp {
  const longestFirst = [...phrases].sort((a, b) => b.length - a.length);
  const whole = longestFirst.map((phrase) => phrase.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  const letter = '[\\p{L}\\p{N}]';
  return new RegExp(
    `(?:${[...whole, '\\p{N}{1,2} \\p{Ll}+'].join('|')})(?!${letter})|(?:\\{[a-z_]+\\}|${letter})+`,
    'gu',
  );
}

/** What still stands in the text of earlier choices, and neither in the template nor in the present values. */
export function outdatedWords({ original, values, earlier }: FilledMessage, { subject, body }: MessageText): string[] {
  // "149 zł" says the same as "149,00 zł".
  const plain = (text: string) => text.replaceAll('\u00a0', ' ').replace(/[.,]00(?![\p{L}\p{N}])/gu, '');
  const present = [original, ...Object.values(values)].map(plain);
  const gone = earlier.map(plain).filter((value) => !present.includes(value));
  const wordsIn = (texts: string[], phrases?: string[]): string[] => texts.join('\n').match(wordPattern(phrases)) ?? [];
  const known = wordsIn(present, gone);
  const old = [...gone, ...wordsIn(gone).filter((word) => word.length > 2)];
  // Names are declined: "Wójcickiej" still says "Wójcicka".
  const isFormOf = (word: string, one: string) =>
    word === one || (one.length > 3 && word.length >= one.length && word.startsWith(one.slice(0, -1)));
  return [...new Set(wordsIn([plain(subject), plain(body)], gone))].filter(
    (word) => !known.includes(word) && old.some((one) => isFormOf(word, one)),
  );
}
