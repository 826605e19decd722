import type { AttendanceMark, AttendanceStatus, AttendanceWrite, BootstrapData } from '../records';

/**
 * `assumed`: nobody has said it, a report has filled it in. It gives way to any other hand. `noteBefore`: the saved note that
 * stood there when the person marked. `name`: the participant's. The server sees none of them.
 */
type Item = AttendanceWrite['items'][number] & { assumed?: boolean; noteBefore?: string; name?: string };
export type Items = Item[];
/** By class and participant. */
export type Marks = ReadonlyMap<string, AttendanceMark>;

export const markKey = (mark: Pick<AttendanceMark, 'occurrence_id' | 'participant_id'>) =>
  `${mark.occurrence_id} ${mark.participant_id}`;

/** The server raises it with every write. Without one there is no mark yet, or none was ever changed. */
const versionOf = (mark: { version?: number | null } | undefined) => mark?.version ?? 0;

export const isSameMark = (a: Item, b: Item | AttendanceMark) => a.status === b.status && a.note === noteOf(b);

type Noted = Pick<AttendanceMark, 'note' | 'noteBefore'>;
const noteOf = ({ note }: Noted) => (note ?? '').trim();

/**
 * A word on top of what is saved by now: who has said nothing of the note, or has wiped another one, leaves the saved one
 * alone. Of two words over the same note the later one holds.
 */
export function overNote<Word extends Noted>(saved: Noted, word: Word): Word {
  const [now, note, before = ''] = [noteOf(saved), noteOf(word), word.noteBefore];
  const leavesIt = saved.noteBefore !== before && (note === before || (!note && now !== before));
  return leavesIt ? { ...word, note: now, noteBefore: now } : word;
}

/** Whether a word, laid over what is saved by now, replaces a note that somebody else has written or wiped since. */
export const isOverOthers = (saved: Noted, { noteBefore: before = '', ...word }: Noted) =>
  saved.noteBefore !== before && ![before, noteOf(word)].includes(noteOf(saved));

/** What is saved of a participant, or one's own try that has said this very note. */
export const ownNote = (tried: Items, mark: AttendanceMark): Noted =>
  tried.findLast((one) => one.participant_id === mark.participant_id && one.note === noteOf(mark)) ?? mark;

/** The mark that an item makes. */
export function markOf(occurrence_id: string, item: Item): AttendanceMark {
  return { ...item, occurrence_id, version: versionOf(item) + 1 };
}

/** The shared data with these marks over them, except where somebody has changed one since. */
export function withMarks(data: BootstrapData, marks: Marks): BootstrapData {
  const missing = new Map(marks);
  const attendance = data.attendance?.map((mark) => {
    const key = markKey(mark);
    const newer = marks.get(key);
    missing.delete(key);
    // Of a check-in this device knows neither the note nor, for certain, the version.
    return newer && newer.version >= versionOf(mark) + (newer.own ? 0 : 1) ? newer : mark;
  });
  return { ...data, attendance: [...(attendance ?? []), ...missing.values()] };
}

/** The items on top of the person's own marks, which are no reason for a conflict. */
export function onTopOf(taken: Marks, { occurrence_id, items }: AttendanceWrite): Items {
  return items.map((item) => {
    const mark = taken.get(markKey({ ...item, occurrence_id }));
    return mark?.own && mark.version > versionOf(item) ? { ...overNote(mark, item), version: mark.version } : item;
  });
}

/** What a child's scan makes of an earlier word, here as on the server: who came late or makes up a class is there, too. */
export const afterCheckin = (scanned: AttendanceStatus, earlier: AttendanceStatus = 'absent') =>
  earlier === 'absent' || earlier === 'excused' ? scanned : earlier;

/** The items of participants about whom the newer ones say nothing. */
export function notSuperseded(items: Items, newer: readonly { participant_id: string }[]): Items {
  return items.filter((item) => !newer.some(({ participant_id }) => participant_id === item.participant_id));
}

/** What was sent, and in which sending. */
type Tries = (Item & { turn?: number })[];

/** The items sent so far and those sent now. The same list sent again is the same try. */
export function withAttempt(tried: Tries, items: Items): Tries {
  const turn = tried.at(-1)?.turn ?? 0;
  const last = tried.filter((one) => one.turn === turn);
  const isRepeat = (item: Item) =>
    last.some(
      (one) => one.version === item.version && one.participant_id === item.participant_id && isSameMark(one, item),
    );
  if (items.length === last.length && items.every(isRepeat)) return tried;
  return [...tried, ...items.map((item) => ({ ...item, turn: turn + 1 }))];
}

/** The tries that the server can have taken: it takes a list whole, so none of which one child's mark is missing there. */
export function withoutLost(tried: Tries, marks: readonly AttendanceMark[]): Tries {
  const stands = (one: Item) =>
    marks.some((mark) => mark.participant_id === one.participant_id && versionOf(mark) > versionOf(one));
  const lost = tried.filter((one) => !stands(one)).map(({ turn }) => turn);
  return tried.filter(({ turn }) => !lost.includes(turn));
}

/** The one of these tries from which a mark on the server comes. */
export const madeBy = (tried: Items, mark: AttendanceMark) =>
  tried.find(
    (one) => one.participant_id === mark.participant_id && versionOf(one) + 1 === mark.version && isSameMark(one, mark),
  );

/** Whether one of these tries may have changed a mark since it was loaded. */
export const isInDoubt = (tried: Items, mark: Pick<Item, 'participant_id' | 'version'>) =>
  tried.some((one) => one.participant_id === mark.participant_id && versionOf(one) >= versionOf(mark));

/**
 * What a conflict leaves of a write, seen beside the class's marks on the server. `stands` are those that agree with an item,
 * or come from a sending whose answer was lost. `left` is still to be sent, on top of them.
 */
export function reconcile(items: Items, tried: Items, marks: readonly AttendanceMark[]) {
  const stands: AttendanceMark[] = [];
  const left = items.flatMap((item) => {
    const mark = marks.findLast(({ participant_id }) => participant_id === item.participant_id);
    if (!mark || versionOf(mark) === versionOf(item)) return item;
    const now = overNote(ownNote(tried, mark), item);
    const isDone = isSameMark(now, mark);
    const made = madeBy(tried, mark);
    if (!isDone && !made) return item.assumed ? [] : item;
    // The desk's note beside the same status is still the desk's.
    stands.push({ ...mark, noteBefore: made?.noteBefore, own: !!made || isSameMark(item, mark) });
    return isDone ? [] : { ...now, version: mark.version };
  });
  return { stands, left };
}
