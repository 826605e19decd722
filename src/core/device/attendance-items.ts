import type { AttendanceMark, AttendanceWrite } from '../records';

type Items = AttendanceWrite['items'];
type Item = Items[number];

const itemOf = <T extends { participant_id: string }>(list: readonly T[], { participant_id }: Item) =>
  list.findLast((one) => one.participant_id === participant_id);

const isSameMark = (a: Item, b: Item | AttendanceMark) => a.status === b.status && a.note === (b.note ?? '');

/** The items of participants about whom the newer ones say nothing. */
export function notSuperseded(items: Items, newer: readonly { participant_id: string }[]): Items {
  return items.filter((item) => !itemOf(newer, item));
}

/** Two writes as one: the newer marks, on the versions that the earlier ones were made on. */
export function mergeItems(earlier: Items, newer: Items): Items {
  const corrected = newer.map((item) => ({ ...item, version: (itemOf(earlier, item) ?? item).version }));
  return [...notSuperseded(earlier, newer), ...corrected];
}

/** The items on top of the person's own later records, which are no reason for a conflict. */
export function onTopOf(own: readonly AttendanceMark[], items: Items): Items {
  return items.map((item) => {
    const version = itemOf(own, item)?.version ?? 0;
    return version > (item.version ?? 0) ? { ...item, version } : item;
  });
}

/** The record that an item makes: the server raises the version by one. */
export function recordOf(occurrence_id: string, item: Item): AttendanceMark {
  return { ...item, occurrence_id, version: (item.version ?? 0) + 1 };
}

/** The items sent so far and those sent now, each once. */
export function withAttempt(tried: Items, items: Items): Items {
  const isRepeat = (a: Item, b: Item) =>
    a.participant_id === b.participant_id && a.version === b.version && isSameMark(a, b);
  return [...tried, ...items.filter((item) => !tried.some((one) => isRepeat(one, item)))];
}

/**
 * What a conflict leaves of a write, seen beside the class's records on the server. `own` are the records that no other
 * hand has changed: they say what an item says, or come from a sending whose answer was lost. `left` is still to be sent.
 */
export function reconcile(items: Items, tried: Items, records: readonly AttendanceMark[]) {
  const own: AttendanceMark[] = [];
  const left: Items = [];
  for (const item of items) {
    const record = itemOf(records, item);
    if (!record || record.version === item.version) {
      left.push(item);
    } else if (isSameMark(item, record)) {
      own.push(record);
    } else {
      const madeIt = (one: Item) =>
        one.participant_id === item.participant_id &&
        (one.version ?? 0) + 1 === record.version &&
        isSameMark(one, record);
      if (tried.some(madeIt)) own.push(record);
      left.push(item);
    }
  }
  return { own, left: onTopOf(own, left) };
}
