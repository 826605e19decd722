import { getLanguage } from './language';

type TextArgument = string | number;

type Texts = Readonly<Record<string, string>>;

let catalogue: Texts | undefined;
let serverTexts: Texts = {};
let serverPatterns: { pattern: RegExp; english: string }[] | undefined;

/** Takes up the English texts; `fromServer` are those among them whose Polish the server writes. */
export function setCatalogue(texts: Texts | undefined, fromServer: Texts = {}): void {
  catalogue = texts;
  serverTexts = fromServer;
  serverPatterns = undefined;
}

export function hasCatalogue(): boolean {
  return catalogue !== undefined;
}

function entry(source: string): string | undefined {
  return catalogue && Object.hasOwn(catalogue, source) ? catalogue[source] : undefined;
}

/** The English of a source text; a source found only without its edge white space gets it back. */
function lookUp(source: string): string {
  if (getLanguage() !== 'en') return source;
  const exact = entry(source);
  if (exact !== undefined) return exact;
  const trimmed = source.trim();
  if (trimmed === source || trimmed === '') return source;
  const inner = entry(trimmed);
  if (inner === undefined) return source;
  const start = source.indexOf(trimmed);
  return source.slice(0, start) + inner + source.slice(start + trimmed.length);
}

/** How a value reads that the server has left out. */
const missing = '–';

const fill = (text: string, values: readonly (TextArgument | null | undefined)[]) =>
  text.replace(/\{(\d)\}/g, (mark, index: string) =>
    Number(index) < values.length ? String(values[Number(index)] ?? missing) : mark,
  );

/** The text of the current language, with `{0}`, `{1}` … filled in one pass. */
export function translate(source: string, ...args: TextArgument[]): string {
  return fill(lookUp(source), args);
}

/** Marks a Polish source text that stands in a table and is translated only when it is drawn. */
export function text<Source extends string>(source: Source): Source {
  return source;
}

/**
 * A message written by the server, in the current language where the catalogue knows it: as a whole, or else by the
 * text around the values that it carries.
 */
export function translateServerMessage(message: string): string {
  const whole = lookUp(message);
  if (getLanguage() !== 'en' || whole !== message) return whole;
  serverPatterns ??= Object.entries(serverTexts)
    .filter(([polish]) => /\{\d\}/.test(polish))
    .map(toPattern);
  for (const { pattern, english } of serverPatterns) {
    const values = pattern.exec(message)?.slice(1);
    if (values) return fill(english, values.map(inEnglish));
  }
  return message;
}

/** An amount that stands in a message: "1234,50" reads "1,234.50". */
const inEnglish = (word: string) =>
  /^\d+,\d\d$/.test(word) ? Number(word.replace(',', '.')).toLocaleString('en-GB', { minimumFractionDigits: 2 }) : word;

/** The server's texts have each placeholder once, counting up from {0}. */
function toPattern([polish, english]: [string, string]) {
  const source = polish.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{\d\}/g, '(.+?)');
  return { pattern: new RegExp(`^${source}$`, 's'), english };
}

export function polishForm<Form>(n: number, one: Form, few: Form, many: Form): Form {
  const count = Math.abs(n);
  if (count === 1) return one;
  const units = count % 10;
  const tens = count % 100;
  return units >= 2 && units <= 4 && !(tens >= 12 && tens <= 14) ? few : many;
}

/** A count followed by its noun: `plural(3, 'grupa', 'grupy', 'grup')`. */
export function plural(n: number, one: string, few: string, many: string): string {
  if (getLanguage() === 'en') {
    if (Math.abs(n) !== 1) return `${n ?? missing} ${translate(many)}`;
    const key = `1 ${one}`;
    const singular = translate(key);
    return singular === key ? `1 ${translate(one)}` : singular;
  }
  return `${n ?? missing} ${polishForm(n, one, few, many)}`;
}
