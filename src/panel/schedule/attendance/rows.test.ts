/*
 * Checks how saved marks, marks queued on the phone, guardians' reports and unsaved edits combine
 * into the rows of an attendance list, and what a save then sends. A test describes its situation
 * as a Setting, `rowsOf` turns that into rows through the real roster and row source, and `edited`
 * replays changes on top. The results are read back through `find`, `countRows` and `itemsToSave`.
 * The participant objects are shared between the tests, and their identity matters: doubt about a
 * mark after a failed save hangs on the loaded objects, not on their contents.
 */
import { describe, expect, test } from 'vitest';
import type { Items } from '../../../core/device/attendance-rules';
import {
  type AbsenceReport,
  type AttendanceMark,
  type AttendanceWrite,
  attendanceProgress,
  type BootstrapData,
  type ClassOccurrence,
  type Enrollment,
  type Participant,
} from '../../../core/records';
import { occurrenceRoster } from './roster';
import {
  type AttendanceEdits,
  type AttendanceRowState,
  afterScan,
  attendanceRows,
  changeEdit,
  countRows,
  itemsToSave,
  joinEdits,
  markAllPresent,
  noteFailure,
  type QueuedMark,
  refusedEdits,
  rowSource,
  strayRows,
} from './rows';

/**
 * The id has to match the `occurrence_id` in `mark` and `report`, because `rowSource` drops
 * reports of other classes.
 */
const occurrence = { id: 'class', group_id: 'group', status: 'scheduled' } as ClassOccurrence;
/**
 * The keys double as participant ids. Łucja is here for the sorting: by plain character codes she
 * would come after Mia.
 */
const names = { ala: 'Ala', lucja: 'Łucja', lena: 'Lena', mia: 'Mia', gone: 'Gaja' };
const participants = Object.entries(names).map(([id, name]) => ({ id, name, version: 1 }));

/**
 * The status is a plain string, so that a test can also save one that the app doesn't know, such
 * as "asleep".
 */
const mark = (participant_id: string, status: string, version = 1, note = '') =>
  ({ occurrence_id: 'class', participant_id, status, version, note }) as AttendanceMark;
const report = (participant_id: string, status: AbsenceReport['status'] = 'reported') =>
  ({ id: participant_id, occurrence_id: 'class', participant_id, status, created_at: '' }) satisfies AbsenceReport;

/**
 * What a row is computed from. `queued` waits on the phone, while `tried` has been sent and got no
 * answer; the two lead to different rules, so they are kept apart.
 */
interface Setting {
  participants?: Participant[];
  attendance?: AttendanceMark[];
  absences?: AbsenceReport[];
  edits?: AttendanceEdits;
  queued?: Record<string, QueuedMark>;
  tried?: Items;
  readOnly?: boolean;
  status?: ClassOccurrence['status'];
}

/**
 * Without arguments this gives the four active members, unmarked. The enrollment of "gone" is
 * cancelled, so that row appears only when a mark or the like brings it in.
 */
function rowsOf({
  participants: loaded = participants,
  attendance,
  absences,
  edits = new Map(),
  queued = {},
  tried,
  readOnly = false,
  status,
}: Setting = {}) {
  // The wrapper is new on each call, but the participants and marks inside are the objects passed
  // in, which the test of a refused save relies on.
  const data: BootstrapData = {
    participants: loaded,
    enrollments: Object.keys(names).map((id) => ({
      id,
      version: 1,
      participant_id: id,
      group_id: 'group',
      status: id === 'gone' ? 'cancelled' : 'active',
    })),
    attendance,
    absences,
  };
  const one = { ...occurrence, status: status ?? 'scheduled' };
  const source = rowSource(data, one, occurrenceRoster(data, one));
  return attendanceRows(source, { edits, queued: new Map(Object.entries(queued)), tried, readOnly });
}

/**
 * The cast hides a missing row: an id that isn't listed yields undefined, and the test then fails
 * where the row is used.
 */
const find = (rows: AttendanceRowState[], id: string) => rows.find(({ p }) => p.id === id) as AttendanceRowState;

/** Marks one after the other, as taps do. */
function edited(setting: Setting, ...steps: [string, Parameters<typeof changeEdit>[2]][]) {
  let edits: AttendanceEdits = new Map();
  // The rows are computed again before each step, because `changeEdit` compares with the note,
  // base note and version that the row shows at that moment. With the first rows, a second note
  // would count as newly begun and take its `noteBefore` afresh.
  for (const [id, change] of steps) edits = changeEdit(edits, find(rowsOf({ ...setting, edits }), id), change);
  return { edits, rows: rowsOf({ ...setting, edits }) };
}

test('the list holds members by name without regard to diacritics, then marked people who left', () => {
  const rows = rowsOf({ attendance: [mark('gone', 'present'), mark('ala', 'present')] });
  // By name alone Gaja would stand second. She comes last because enrolled people and those who
  // left are sorted separately and then put one after the other.
  expect(rows.map(({ p }) => p.id)).toEqual(['ala', 'lena', 'lucja', 'mia', 'gone']);
  expect(find(rows, 'gone')).toMatchObject({ enrolled: false, editable: false, status: 'present' });
  // Two marks are saved, but only Ala's counts: the numbers cover enrolled people, so 4 less 1
  // leaves 3 unmarked.
  expect(countRows(rows)).toMatchObject({ enrolled: 4, marked: 1, unmarked: 3 });
});

test('where nobody had a place yet, the list takes whoever has one now, and nothing asks for their marks', () => {
  // The class is on 5 January and the places date from 20 January, so nobody held one at the time.
  const first = { ...occurrence, start: '2026-01-05T16:00:00Z', end: '2026-01-05T17:00:00Z' };
  const place = { group_id: 'group', status: 'active', created_at: '2026-01-20T08:00:00Z' };
  const enrollments = ['ala', 'lena'].map((participant_id) => ({ ...place, participant_id }) as Enrollment);
  for (const attendance of [[], [mark('ala', 'present')]]) {
    const data = { participants, enrollments, attendance };
    expect(occurrenceRoster(data, first).enrolled.map(({ id }) => id)).toEqual(['ala', 'lena']);
    // The total follows the marks, not the list: 0 without a mark and 1 with Ala's, though two
    // people are listed both times.
    expect(attendanceProgress(data, first).total).toBe(attendance.length);
  }
});

describe('a reported absence', () => {
  const absences = [report('ala')];

  test('stands as excused until the list is saved', () => {
    const rows = rowsOf({ absences });
    expect(find(rows, 'ala')).toMatchObject({ prefilled: true, status: 'excused', dirty: false });
    // `unsaved` stays 0 because there is no edit to lose, yet the row is to be saved. It counts as
    // marked since the counting goes by the status shown.
    expect(countRows(rows)).toMatchObject({ unsaved: 0, prefilled: 1, toSave: 1, reported: 1, marked: 1 });
    // There is no version, as no record exists yet. `assumed` tells a filled-in status from one
    // set by hand; `refusedEdits` leaves such items out.
    expect(itemsToSave(rows)).toEqual([
      { participant_id: 'ala', name: 'Ala', status: 'excused', note: '', noteBefore: '', assumed: true },
    ]);
  });

  // Each case breaks one condition for filling in. With "asleep" the row has no usable status, but
  // the record itself is enough to stop the report from covering it.
  test.each<[string, Setting]>([
    ['withdrawn', { absences: [report('ala', 'withdrawn')] }],
    ['of a list that may only be read', { absences, readOnly: true }],
    ['of a cancelled class', { absences, status: 'cancelled' }],
    ['of somebody already marked', { absences, attendance: [mark('ala', 'present')] }],
    ['of somebody with a mark that nobody knows', { absences, attendance: [mark('ala', 'asleep')] }],
    ['of somebody whose mark waits on the phone', { absences, queued: { ala: { status: 'late', note: '' } } }],
    ['of somebody marked by hand', { absences, edits: new Map([['ala', { v: 0, status: 'late' }]]) }],
  ])('%s fills in nothing', (_, setting) => {
    expect(find(rowsOf(setting), 'ala').prefilled).toBe(false);
  });
});

describe('an edit', () => {
  const attendance = [mark('ala', 'present', 3, 'Kostka')];

  test.each<[string, [string, Parameters<typeof changeEdit>[2]][]]>([
    [
      'back to the saved status',
      [
        ['ala', { status: 'absent' }],
        ['ala', { status: 'present' }],
      ],
    ],
    [
      'of a note that was typed and wiped',
      [
        ['ala', { note: 'Kostka ' }],
        ['ala', { note: 'Kostka' }],
      ],
    ],
  ])('%s is none', (_, steps) => {
    // "Kostka " with its blank is a real edit, since notes are compared as typed. Once the text
    // equals the saved note again, the note is dropped, nothing is left in the edit, and the
    // participant leaves the map.
    expect(edited({ attendance }, ...steps).edits.size).toBe(0);
  });

  test('of the note alone sends the saved status, the version and the trimmed note', () => {
    const { rows } = edited({ attendance }, ['ala', { note: ' Wyszła wcześniej ' }]);
    expect(itemsToSave(rows)).toMatchObject([
      { participant_id: 'ala', status: 'present', version: 3, note: 'Wyszła wcześniej', noteBefore: 'Kostka' },
    ]);
  });

  // The edit began on version 3 and the record is now at 4. That difference raises the notice,
  // while the item takes its version from the record.
  test('survives somebody else’s change, shows it, and goes out with the new version', () => {
    const { edits } = edited({ attendance }, ['ala', { status: 'absent' }]);
    const rows = rowsOf({ attendance: [mark('ala', 'late', 4)], edits });
    expect(find(rows, 'ala')).toMatchObject({ status: 'absent', changedElsewhere: true });
    expect(itemsToSave(rows)).toMatchObject([{ status: 'absent', version: 4 }]);
  });

  // The edit is still in the map here, but the row is no longer dirty because its status equals
  // the saved one, so nothing is to be sent.
  test('that others have meanwhile saved the same is no longer unsaved', () => {
    const { edits } = edited({ attendance }, ['ala', { status: 'absent' }]);
    expect(countRows(rowsOf({ attendance: [mark('ala', 'absent', 4, 'Kostka')], edits })).toSave).toBe(0);
  });

  test.each<[string, Setting, string]>([
    ['of a list that may only be read', { readOnly: true }, 'mia'],
    ['of somebody who left the group', { attendance: [mark('gone', 'late')] }, 'gone'],
  ])('%s is refused', (_, setting, id) => {
    // Both rows are not editable, one through `readOnly` and one for want of a place, and
    // `changeEdit` then hands back the edits it was given.
    expect(edited(setting, [id, { status: 'present' }]).edits.size).toBe(0);
  });
});

describe('a note, once somebody else has saved the mark', () => {
  const korek: Items = [{ participant_id: 'ala', status: 'late', note: 'Korek', noteBefore: '' }];
  const saved = (version: number, note: string) => ({ attendance: [mark('ala', 'present', version, note)] });

  // A case lists visits, each with the data loaded at that time and the notes typed then, and ends
  // with the note that must go out. In the first, "Korek" was begun over an empty note, so wiping
  // it changes empty to empty and "Mama" stays. Where "Mama" already stood in the field when it
  // was wiped, the empty note is meant and goes out.
  test.each<[string, [Setting, ...notes: string[]][], string]>([
    [
      'of one’s own that is wiped leaves theirs',
      [
        [saved(3, ''), 'Korek'],
        [saved(4, 'Mama'), 'K', ''],
      ],
      'Mama',
    ],
    [
      'that is what it was before leaves theirs',
      [
        [saved(3, 'Kostka'), 'Kostka lewa'],
        [saved(4, 'Kostka prawa'), 'Kostka '],
      ],
      'Kostka prawa',
    ],
    [
      'of one’s own that is wiped twice leaves the newest',
      [[saved(3, ''), 'Korek'], [saved(4, 'Mama'), '', 'K', ''], [saved(5, 'Tata')]],
      'Tata',
    ],
    ['of theirs is wiped', [[saved(3, '')], [saved(4, 'Mama'), '']], ''],
    ['of theirs that is wiped leaves their newer one', [[saved(3, 'Mama'), ''], [saved(4, 'Babcia')]], 'Babcia'],
    [
      'of one’s own whose answer was lost is wiped',
      [[{}, 'Korek'], [{ tried: korek }, ''], [{ tried: korek, ...saved(2, 'Korek') }]],
      '',
    ],
  ])('%s', (_, visits, sent) => {
    let edits: AttendanceEdits = new Map();
    const row = (setting: Setting) => find(rowsOf({ ...setting, edits }), 'ala');
    for (const [setting, ...notes] of visits) {
      // The saved status is "present", or missing, so "late" keeps the row dirty. An item goes out
      // even when the note was taken back, and its note can be checked.
      edits = changeEdit(edits, row(setting), { status: 'late' });
      for (const note of notes) edits = changeEdit(edits, row(setting), { note });
    }
    expect(itemsToSave([row(visits.at(-1)?.[0] ?? {})])).toMatchObject([{ status: 'late', note: sent }]);
  });
});

// The columns are the queued note, the note it was made over, what was typed while it waited, and
// the note sent after the refusal. By then a colleague has saved "Mama" as version 2.
test.each<[string, waiting: string, before: string, typed: string[], sent: string]>([
  ['one’s own, that was wiped meanwhile, leaves theirs', 'Korek', '', [''], 'Mama'],
  ['the saved one, that was wiped meanwhile, is wiped', 'Mama', 'Mama', [''], ''],
  ['the saved one, that nobody has touched, leaves theirs', 'Babcia', 'Babcia', [], 'Mama'],
])('the note of a mark that waited on the phone and comes back refused: %s', (_, note, before, typed, sent) => {
  const waiting = { participant_id: 'ala', status: 'late', note, noteBefore: before, version: 1 } as const;
  const setting = { attendance: [mark('ala', 'present', 1, before)], queued: { ala: waiting } };
  const { edits } = edited(setting, ...typed.map((words): [string, { note: string }] => ['ala', { note: words }]));
  // The refused mark lies below and the typing above: a wiped note replaces the queued one, while
  // the status "late" and version 1 come from the refused mark.
  const refused = joinEdits(refusedEdits([waiting]), edits);
  const theirs = rowsOf({ attendance: [mark('ala', 'excused', 2, 'Mama')], edits: refused });
  expect(itemsToSave(theirs)).toMatchObject([{ status: 'late', note: sent }]);
});

test('a mark that waits on the phone counts as saved, and the next write carries the version it was made on', () => {
  const setting: Setting = {
    attendance: [mark('ala', 'present', 3)],
    queued: { ala: { status: 'late', note: '', version: 2 }, mia: { status: 'late', note: '' } },
  };
  expect(find(rowsOf(setting), 'ala')).toMatchObject({ status: 'late', dirty: false, queued: true });
  const { rows } = edited(setting, ['ala', { status: 'absent' }], ['mia', { status: 'absent' }]);
  // Ala's write carries 2 from the queued mark, not 3 from the record. Mia's queued mark has no
  // version, so none is sent and the server creates the record.
  expect(itemsToSave(rows).map(({ version }) => version)).toEqual([2, undefined]);
  // The record's 3 differs from the edit's 2, but no notice is given while a mark is queued.
  expect(find(rows, 'ala').changedElsewhere).toBe(false);
});

test('what is told of somebody who has left the group is laid over the mark that waits on the phone', () => {
  const attendance = [mark('gone', 'absent')];
  // The roster is empty and no participants are loaded, so the name can come only from the edit.
  const source = rowSource({ attendance }, occurrence, { enrolled: [], guests: [], extra: [] });
  const queued = new Map([['gone', { status: 'late', note: '' } as QueuedMark]]);
  const told = (edit: object) => strayRows(source, new Map([['gone', { v: 1, name: 'Gaja', ...edit }]]), queued);
  expect(told({ note: 'Kostka' })).toMatchObject([{ p: { name: 'Gaja' }, status: 'late', note: 'Kostka' }]);
  expect(told({ status: 'absent' })).toMatchObject([{ status: 'absent' }]);
  // The queued mark already says "late", so the edit adds nothing and the row is filtered out.
  expect(told({ status: 'late' })).toEqual([]);
});

describe('after a save whose answer was lost', () => {
  const tried: AttendanceWrite['items'] = [{ participant_id: 'ala', status: 'absent', version: 3, note: '' }];
  // Marks Ala absent and then late again, which is the saved status. Without a lost save this
  // would leave no edit.
  const backTo = (attendance: AttendanceMark[]) =>
    edited({ attendance, tried }, ['ala', { status: 'absent' }], ['ala', { status: 'late' }]);

  test('the saved mark goes out again, until the server’s own is known', () => {
    // At version 3 the lost save may or may not have arrived, so "late" must be sent although it
    // looks saved. Version 5 settles the doubt, and "late" is then simply what is saved.
    expect(itemsToSave(backTo([mark('ala', 'late', 3)]).rows)).toMatchObject([{ status: 'late', version: 3 }]);
    expect(itemsToSave(backTo([mark('ala', 'late', 5)]).rows)).toEqual([]);
  });

  // Without a record the base note is empty, so wiping looks like going back to it. The edit is
  // kept only because the row is in doubt, and it then clears the "Kostka" that did arrive.
  test('the note of a first mark is wiped on the server, too', () => {
    const first: Setting = { tried: [{ participant_id: 'ala', status: 'present', note: 'Kostka', noteBefore: '' }] };
    const { edits } = edited(first, ['ala', { status: 'present', note: 'Kostka' }], ['ala', { note: '' }]);
    const rows = rowsOf({ ...first, attendance: [mark('ala', 'present', 1, 'Kostka')], edits });
    expect(itemsToSave(rows)).toMatchObject([{ version: 1, note: '' }]);
  });

  // The lost save was made on version 3, so "absent" at version 4 is recognised as one's own. The
  // same status at 5 means that something was written after it.
  test.each<[string, AttendanceMark, boolean]>([
    ['what was sent', mark('ala', 'absent', 4), false],
    ['something else', mark('ala', 'excused', 4), true],
    ['a later word', mark('ala', 'absent', 5), true],
  ])('a server that has %s', (_, found, changedElsewhere) => {
    const { edits } = backTo([mark('ala', 'late', 3)]);
    expect(find(rowsOf({ attendance: [found], edits, tried }), 'ala')).toMatchObject({
      status: 'late',
      changedElsewhere,
    });
  });
});

test('a refused save casts doubt on the mark that it was made on, until another load, and on no other mark', () => {
  const attendance = [mark('ala', 'late')];
  noteFailure([{ participant_id: 'ala', status: 'absent', version: 1, note: '' }], rowsOf({ attendance }));
  const takenBack = (setting: Setting) =>
    edited(setting, ['ala', { status: 'absent' }], ['ala', { status: 'late' }]).edits.size;
  const loadedAnew = { attendance, participants: structuredClone(participants) };
  // A remaining edit (1) means that the saved status is doubted. The doubt needs both the same
  // mark object and the same participant object: a cloned participant or an equal but new mark
  // ends it, giving 0.
  expect([{ attendance }, loadedAnew, { attendance: [mark('ala', 'late')] }].map(takenBack)).toEqual([1, 0, 0]);
});

test('a scan takes the place of an unsaved status and leaves the note', () => {
  const { edits } = edited({}, ['ala', { status: 'absent' }], ['ala', { note: 'Kostka' }], ['mia', { status: 'late' }]);
  const scanned = mark('ala', 'present');
  const later = afterScan(edits, scanned);
  const rows = rowsOf({ attendance: [scanned], edits: later });
  // The scan has turned the unsaved "absent" into "present", and the row is dirty because of the
  // note alone. The edit's version rose from 0 to 1 with the scan, so the scan isn't reported as
  // somebody else's change.
  expect(find(rows, 'ala')).toMatchObject({ status: 'present', note: 'Kostka', dirty: true, changedElsewhere: false });
  expect(find(rows, 'mia')).toMatchObject({ status: 'late', dirty: true });
  // Who was seen coming late is there, but not as punctual as the scan makes her.
  const both = [scanned, mark('mia', 'present')];
  const lateComer = find(rowsOf({ attendance: both, edits: afterScan(later, mark('mia', 'present')) }), 'mia');
  expect(lateComer).toMatchObject({ status: 'late', dirty: true, changedElsewhere: false });
  // Also that of a save which was under way, and arrives after the scan.
  const overtaken = rowsOf({ attendance: [{ ...mark('ala', 'absent', 2, 'Kostka'), own: true }], edits: later });
  // The late save puts "absent" at version 2 over the scan. The edit still holds "present" and
  // therefore wins, and `own` keeps the higher version from being announced.
  expect(find(overtaken, 'ala')).toMatchObject({ status: 'present', dirty: true, changedElsewhere: false });
});

test('a scan that has written nothing covers no colleague, and one over a note brings no status', () => {
  const { edits } = edited({}, ['ala', { status: 'present' }], ['mia', { note: 'Kostka' }]);
  // With version 0 the edits stay on 0, so the colleague's version 1 for Ala is still noticed.
  // Mia's edit has no status, and the scan must not add one, or it would hide the queued "late".
  const both = afterScan(afterScan(edits, mark('ala', 'late', 0)), mark('mia', 'present', 0));
  const attendance = [mark('ala', 'late', 1, 'z lekarza')];
  const rows = rowsOf({ attendance, edits: both, queued: { mia: { status: 'late', note: '' } } });
  expect(find(rows, 'ala')).toMatchObject({ status: 'present', changedElsewhere: true });
  expect(find(rows, 'mia')).toMatchObject({ status: 'late', note: 'Kostka' });
});

test('a scan whose answer comes late does not put what was marked since on an older version', () => {
  const attendance = [mark('ala', 'absent', 3)];
  const { edits } = edited({ attendance }, ['ala', { status: 'late' }]);
  const later = afterScan(edits, mark('ala', 'present', 2));
  // The edit keeps the higher of 3 and 2. Taking the scan's 2 would report a change that was
  // already known when the mark was made.
  expect(find(rowsOf({ attendance, edits: later }), 'ala')).toMatchObject({ status: 'late', changedElsewhere: false });
});

test.each<[string, AttendanceMark, boolean]>([
  ['another note', mark('ala', 'excused', 2, 'Babcia odbierze o 16'), true],
  ['the note away', mark('ala', 'absent', 2), true],
  ['the status alone', mark('ala', 'excused', 2, 'Kostka'), false],
  ['the same note', mark('ala', 'excused', 2, 'Kostka lewa'), false],
  [
    'nothing, and one has saved oneself',
    { ...mark('ala', 'absent', 2, 'Korek'), noteBefore: 'Kostka', own: true },
    false,
  ],
])('a scan over a note of one’s own, when the desk has saved %s', (_, saved, isTold) => {
  const { edits } = edited(
    { attendance: [mark('ala', 'absent', 1, 'Kostka')] },
    ['ala', { status: 'late' }],
    ['ala', { note: 'Kostka lewa' }],
  );
  const scanned = { ...saved, status: 'present', version: 3, own: false } as const;
  // The row from before the scan decides. If one's own note would replace the desk's new one, the
  // edit stays on version 1 and differs from the scan's 3; otherwise it moves up to 3 and nothing
  // is told.
  const later = afterScan(edits, scanned, find(rowsOf({ attendance: [saved], edits }), 'ala'));
  expect(find(rowsOf({ attendance: [scanned], edits: later }), 'ala').changedElsewhere).toBe(isTold);
});

test('everybody present: prefilled and marked people only when all are meant, and no edit for who was present', () => {
  const setting: Setting = { attendance: [mark('lena', 'present')], absences: [report('ala')] };
  const { edits } = edited(setting, ['lena', { status: 'absent' }], ['mia', { status: 'late' }]);
  const rows = rowsOf({ ...setting, edits });
  // Only Łucja has no status. The other three are Ala, excused by the report, Lena, absent by an
  // edit, and Mia, late.
  expect(countRows(rows)).toMatchObject({ unmarkedEditable: 1, otherEditable: 3 });

  const statuses = (next: AttendanceEdits) =>
    rowsOf({ ...setting, edits: next }).map(({ p, status }) => `${p.id} ${status}`);
  const unmarked = markAllPresent(edits, rows, 'unmarked');
  expect(statuses(unmarked)).toEqual(['ala excused', 'lena absent', 'lucja present', 'mia late']);
  const all = markAllPresent(edits, rows, 'all');
  expect(statuses(all)).toEqual(['ala present', 'lena present', 'lucja present', 'mia present']);
  // Lena's edit is gone since "present" is what is saved for her. Ala needs one, because a
  // filled-in status is not a saved mark.
  expect([...all.keys()].sort()).toEqual(['ala', 'lucja', 'mia']);
});

test('a scan over a note of one’s own that was wiped leaves the desk’s new one to be told', () => {
  const typed = edited(
    { attendance: [mark('ala', 'absent')] },
    ['ala', { status: 'late' }],
    ['ala', { note: 'Korek' }],
  );
  const attendance = [mark('ala', 'excused', 2, 'Mama odbierze o 16')];
  const row = (edits: AttendanceEdits) => find(rowsOf({ attendance, edits }), 'ala');
  // The wiped note was begun over an empty one, so the desk's note stays and the row counts as
  // `noteTakenBack`.
  const edits = changeEdit(typed.edits, row(typed.edits), { note: '' });
  const scanned = { ...mark('ala', 'present', 3, 'Mama odbierze o 16'), own: false };
  const later = afterScan(edits, scanned, row(edits));
  // Nothing of the desk's is being replaced here, yet the edit must stay on version 1. Moved up to
  // the scan's 3, it would never show that the desk had written a note.
  expect(find(rowsOf({ attendance: [scanned], edits: later }), 'ala').changedElsewhere).toBe(true);
});
