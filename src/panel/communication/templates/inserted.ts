import { entryOf } from '../../../core/tables';
import { type PlaceholderValues, placeholder } from './template';

interface Inserted {
  key: string;
  /** What the writer's choices said when the program, or the writer, last wrote here. */
  value: string;
}

/** A placeholder's value that stands in a text, or what the writer has made of it. */
interface Mark extends Inserted {
  start: number;
  end: number;
  /** The writer has joined letters to it, such as the ending of a name. */
  isPart?: boolean;
}

/** A text in which the program knows its own values again, however the writer changes what is around them. */
export interface MarkedText {
  text: string;
  /** In the order of the text. */
  marks: readonly Mark[];
  /** Values that the writer has deleted. */
  lost: readonly Inserted[];
  /** As it was before the writer cut into a value, until other values come: an undo brings it back. */
  uncut?: MarkedText;
}

export const unmarked = (text: string): MarkedText => ({ text, marks: [], lost: [] });

const valueIn = (values: PlaceholderValues, key: string) => entryOf(values, key)?.trim() ?? '';
const isWhole = (text: string, { start, end, value }: Mark) => !!value && text.slice(start, end) === value;
const isIntact = ({ text }: MarkedText, mark: Mark) => isWhole(text, mark) && !mark.isPart;

/**
 * Puts values in the place of their placeholders, and of the values that stood for them until now; where there is none
 * any more, the placeholder returns. What the writer has changed stays.
 */
export function applyTemplateValues(held: MarkedText, values: PlaceholderValues): MarkedText {
  const marks: Mark[] = [];
  let text = '';
  let read = 0;
  const add = (words: string, mark?: Inserted) => {
    if (mark) marks.push({ ...mark, start: text.length, end: text.length + words.length });
    text += words;
  };
  const insert = (key: string) => {
    const value = valueIn(values, key);
    add(value || `{${key}}`, value ? { key, value } : undefined);
  };
  const readTo = (end: number) => {
    const pieces = held.text.slice(read, end).split(placeholder);
    for (const [place, piece] of pieces.entries()) place % 2 ? insert(piece) : add(piece);
    read = end;
  };
  for (const mark of held.marks) {
    readTo(mark.start);
    if (isIntact(held, mark)) insert(mark.key);
    else add(held.text.slice(mark.start, mark.end), mark);
    read = mark.end;
  }
  readTo(held.text.length);
  return { text, marks, lost: held.lost };
}

const isWord = (letter = '') => /[\p{L}\p{N}]/u.test(letter);
const isJoined = (one: string | undefined, next: string | undefined) => isWord(one) && isWord(next);

/** Where a value stands in the text from there on; -1 where it is missing, or only a part of longer words. */
function placeOf(value: string, text: string, from = 0): number {
  const at = value ? text.indexOf(value, from) : -1;
  const isPart = isJoined(text[at - 1], value[0]) || isJoined(value.at(-1), text[at + value.length]);
  return at >= 0 && isPart ? placeOf(value, text, at + 1) : at;
}

/** The keys of values that stand in the text just as the program has put them in. */
export const standingKeys = (held: MarkedText) =>
  held.marks.filter((mark) => isIntact(held, mark)).map(({ key }) => key);

/** The keys of values that the writer's choices no longer give, and that still stand in the text. */
export function outdatedKeys({ text, marks, lost }: MarkedText, values: PlaceholderValues): string[] {
  const isOutdated = ({ key, value }: Inserted) => value !== valueIn(values, key);
  const standing = marks.filter((mark) => {
    const words = text.slice(mark.start, mark.end);
    return isOutdated(mark) && words && words !== valueIn(values, mark.key);
  });
  return [...standing, ...lost.filter((one) => isOutdated(one) && placeOf(one.value, text) >= 0)].map(({ key }) => key);
}

/** What the writer has changed: the old text's words between `from` and `to` have become the new one's up to `written`. */
function changedPlace({ text: old, marks }: MarkedText, text: string) {
  // It lies between the beginning and the end that both have in common. The end comes first: of two commas it is the
  // one before the cursor that a backspace takes.
  const shortest = Math.min(old.length, text.length);
  let tail = 0;
  while (tail < shortest && old.at(-1 - tail) === text.at(-1 - tail)) tail++;
  let from = 0;
  while (from < shortest - tail && old[from] === text[from]) from++;
  let to = old.length - tail;
  let written = text.length - tail;
  // " ma" behind "Ala" could as well be "a m" within it.
  const isSplit = ({ start, end }: Mark) => from === to && start < from && from < end;
  while (marks.some(isSplit) && text[from] === text[written]) {
    from++;
    to++;
    written++;
  }
  return { from, to, written };
}

/** The marks in what the writer has made of the text; `values` are those of the present choices. */
export function followText(held: MarkedText, text: string, values: PlaceholderValues): MarkedText {
  const old = held.text;
  if (text === old) return held;
  if (text === held.uncut?.text) return held.uncut;
  const { from, to, written } = changedPlace(held, text);
  const shift = text.length - old.length;

  const marks: Mark[] = [];
  const touched: Mark[] = [];
  for (const mark of held.marks) {
    const { start, end } = mark;
    // Letters that follow the writer's own belong to them.
    const isContinued =
      from < written &&
      !isWhole(old, mark) &&
      (start === end || isJoined(old[end - 1], text[from]) || isJoined(text[written - 1], old[start]));
    if (end < from || (end === from && !isContinued)) marks.push(mark);
    else if (start > to || (start === to && !isContinued))
      marks.push({ ...mark, start: start + shift, end: end + shift });
    else touched.push(mark);
  }

  const put = (mark: Mark) => {
    const isFree = marks.every(({ start, end }) => end <= mark.start || mark.end <= start);
    if (isFree) marks.push(mark);
    return isFree;
  };
  // What was cut out and put in again, here or elsewhere, is still the program's.
  const isFound = ({ key, value }: Inserted) => {
    let start = placeOf(value, text, from);
    while (start >= 0 && start < written && !put({ key, value, start, end: start + value.length }))
      start = placeOf(value, text, start + 1);
    return start >= 0 && start < written;
  };
  const isRewritten = ({ key, start, end }: Mark) =>
    !(old.slice(from, start) + old.slice(end, to)).trim() &&
    put({ key, value: valueIn(values, key), start: Math.min(start, from), end: Math.max(end, to) + shift });
  // The writer has cut into it from outside. Letters that follow their own belong to them, and signs alone tell nothing.
  let { uncut } = held;
  const isCut = (mark: Mark) => {
    let [start, end] = mark.start < from ? [mark.start, from] : [written, mark.end + shift];
    while (start < end && isJoined(text[start - 1], text[start])) start++;
    while (start < end && isJoined(text[end - 1], text[end])) end--;
    const remains = [...text.slice(start, end)].some(isWord) && put({ ...mark, start, end });
    if (remains) uncut = held;
    return remains;
  };
  const lost = [
    ...touched.filter((mark) => !isFound(mark) && !isRewritten(mark) && !isCut(mark)),
    ...held.lost.filter((one) => !isFound(one)),
  ];

  const withNeighbours = (mark: Mark): Mark => {
    const { start, end } = mark;
    if (end !== from && start !== written) return mark;
    return { ...mark, isPart: isJoined(text[start - 1], text[start]) || isJoined(text[end - 1], text[end]) };
  };
  return { text, marks: marks.map(withNeighbours).sort((a, b) => a.start - b.start || a.end - b.end), lost, uncut };
}
