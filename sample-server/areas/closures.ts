/*
 * Serves the days off of an organization and its branches: listing, adding, editing, archiving,
 * and adding public holidays in one go. Entries live in world.closures, and a null branch_id makes
 * one apply to the whole organization. Writes pass the role and branch check before anything is
 * stored, and edits of an existing entry also need its current version. Days are ISO strings, so
 * comparing them as text compares them by date.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Closure, ClosureKind, PublicHoliday } from '../../src/core/records';
import { addDays } from '../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, staffRoles } from '../http';
import { isStaff } from '../people';
import { dayField, find, numberField, textField } from '../records';
import type { World } from '../world';
import { daysBetween } from './schedule-rules';

const kinds: readonly ClosureKind[] = ['holiday', 'break', 'closed', 'other'];

/** Whether the person may change days off of a branch, or with null those of the whole organization. */
function mayEdit(call: Call, branchId: string | null): boolean {
  // Without a policy or listed branches a staff member is not limited. With only pool listed, they
  // may change entries of pool, but not those of another branch or of the whole organization.
  const branches = call.get('user').access_policy?.branch_ids ?? [];
  return isStaff(call) && (!branches.length || (branchId !== null && branches.includes(branchId)));
}

/**
 * The role is checked first, so SCOPE_DENIED is left for staff whose branches do not cover the
 * entry.
 */
function requireEdit(call: Call, branchId: string | null): void {
  allow(call, ...staffRoles);
  if (!mayEdit(call, branchId)) refuse(403, 'SCOPE_DENIED', 'Możesz zmieniać tylko dni wolne swoich placówek.');
}

/**
 * Turns what was sent into the stored fields, or refuses at the first wrong one. It also checks
 * the right to the branch being sent, which an edit may have changed, so callers that alter an
 * entry must check its present branch themselves.
 */
function closureFields(call: Call, sent: Record<string, unknown>) {
  const start_day = dayField(sent.start_day, 'start_day');
  const end_day = dayField(sent.end_day, 'end_day');
  if (end_day < start_day) invalid('end_day', 'Koniec przerwy nie może być przed jej początkiem.');
  if (daysBetween(start_day, end_day) > 120) {
    invalid('end_day', 'Jeden wpis może obejmować najwyżej 120 dni. Dłuższą przerwę podziel na części.');
  }
  const kind = kinds.find((one) => one === sent.kind) ?? invalid('kind', 'Wybierz rodzaj dnia wolnego.');
  // A missing or empty branch means the whole organization, which then needs the wider right.
  const branch_id = sent.branch_id ? find(call.get('world').data.branches, sent.branch_id).id : null;
  requireEdit(call, branch_id);
  const name = textField(sent.name, 'name', 2, 120);
  return { name, kind, start_day, end_day, branch_id, note: textField(sent.note, 'note', 0, 500) };
}

/** Easter Sunday by the Gregorian calendar's computus. */
export function easter(year: number): string {
  // For 2026, century is 20 and skipped is 20 - 5 - 6 = 9.
  const century = Math.floor(year / 100);
  const skipped = century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25);
  // Days from 21 March to the Easter full moon. For 2026 it is (19 * 12 + 24) % 30 = 12, so 2
  // April.
  let moon = (19 * (year % 19) + skipped + 15) % 30;
  if (moon === 29 || (moon === 28 && year % 19 > 10)) moon--;
  // Weekday of that full moon, with 0 for Sunday. For 2026 it is 4, a Thursday.
  const sunday = (year + Math.floor(year / 4) + moon + 2 - century + Math.floor(century / 4)) % 7;
  // Gives the Sunday after the full moon, a week later if the moon itself falls on a Sunday. For
  // 2026, 28 March plus 12 - 4 days is 5 April.
  return addDays(`${year}-03-28`, moon - sunday);
}

/** Poland's days off work. */
export function publicHolidays(year: number): { day: string; name: string }[] {
  const sunday = easter(year);
  return [
    [`${year}-01-01`, 'Nowy Rok'],
    [`${year}-01-06`, 'Święto Trzech Króli'],
    [sunday, 'Wielkanoc'],
    [addDays(sunday, 1), 'Poniedziałek Wielkanocny'],
    [`${year}-05-01`, 'Święto Pracy'],
    [`${year}-05-03`, 'Święto Konstytucji 3 Maja'],
    [addDays(sunday, 49), 'Zielone Świątki'],
    [addDays(sunday, 60), 'Boże Ciało'],
    [`${year}-08-15`, 'Wniebowzięcie Najświętszej Maryi Panny'],
    [`${year}-11-01`, 'Wszystkich Świętych'],
    [`${year}-11-11`, 'Narodowe Święto Niepodległości'],
    // A day off since 2025.
    ...(year >= 2025 ? [[`${year}-12-24`, 'Wigilia Bożego Narodzenia']] : []),
    [`${year}-12-25`, 'Boże Narodzenie'],
    [`${year}-12-26`, 'Drugi dzień Bożego Narodzenia'],
  ]
    .map(([day = '', name = '']) => ({ day, name }))
    .sort((a, b) => a.day.localeCompare(b.day));
}

function holidaysOf(world: World, year: unknown): PublicHoliday[] {
  // A day counts as present only if an unarchived holiday of the whole organization covers it. A
  // break over the same day, or a holiday of one branch, does not count, and an archived holiday
  // can be added again.
  return publicHolidays(numberField(Number(year), 'year', 1990, 2100)).map(({ day, name }) => ({
    day,
    name,
    exists: world.closures.some(
      (c) => !c.archived && c.kind === 'holiday' && c.branch_id === null && c.start_day <= day && day <= c.end_day,
    ),
  }));
}

export function closurePaths(api: Hono<Env>) {
  // The right to edit depends on who asks, so it is worked out for each answer and replaces the
  // stored can_edit.
  const shown = (call: Call, closure: Closure) => ({ ...closure, can_edit: mayEdit(call, closure.branch_id) });

  api.get('/closures', (call) => {
    allow(call, ...staffRoles, 'instructor');
    // The text 9999 sorts after the days of earlier years, so without an end the list stays open
    // towards the future.
    const { from = '', to = '9999', archived } = call.req.query();
    // Takes entries that overlap the range, even by one day. Archived ones come only with
    // archived=1, and then without the others.
    const items = call
      .get('world')
      .closures.filter((c) => c.archived === (archived === '1') && c.end_day >= from && c.start_day <= to)
      .sort((a, b) => a.start_day.localeCompare(b.start_day))
      .map((closure) => shown(call, closure));
    return call.json({ items, can_organization: mayEdit(call, null) });
  });

  api.post('/closures', async (call) => {
    // Storing can_edit as true suits this answer, since closureFields has already refused anyone
    // without the right.
    const closure = {
      id: randomUUID(),
      version: 1,
      ...closureFields(call, await body(call)),
      archived: false,
      can_edit: true,
    };
    call.get('world').closures.push(closure);
    return call.json(closure);
  });

  api.patch('/closures/:id', async (call) => {
    const sent = await body(call);
    const closure = find(call.get('world').closures, call.req.param('id'));
    // Checks the branch the entry has now, and closureFields then checks the one it would get.
    // Both must be allowed, or an entry could be moved out of or into another's branch.
    requireEdit(call, closure.branch_id);
    checkVersion(closure, sent.version);
    // The fields are checked before change runs, so a refused edit leaves the entry as it was.
    // They must be sent in full: leaving out branch_id would make the entry apply to the whole
    // organization.
    return call.json(shown(call, change(closure, closureFields(call, sent))));
  });

  api.post('/closures/:id/archive', async (call) => {
    const sent = await body(call);
    const closure = find(call.get('world').closures, call.req.param('id'));
    requireEdit(call, closure.branch_id);
    checkVersion(closure, sent.version);
    // Anything but true brings the entry back from the archive.
    return call.json(shown(call, change(closure, { archived: sent.archived === true })));
  });

  api.get('/closures/holidays', (call) => {
    requireEdit(call, null);
    return call.json({ items: holidaysOf(call.get('world'), call.req.query('year')) });
  });

  api.post('/closures/holidays', async (call) => {
    requireEdit(call, null);
    const { year, days = [] } = await body<{ year?: number; days?: string[] }>(call);
    const world = call.get('world');
    // Filters the year's holidays rather than the days sent, so other dates are ignored and a
    // repeated date adds one entry.
    const chosen = holidaysOf(world, year).filter(({ day, exists }) => !exists && days.includes(day));
    for (const { day, name } of chosen) {
      world.closures.push({
        id: randomUUID(),
        version: 1,
        name,
        kind: 'holiday',
        start_day: day,
        end_day: day,
        branch_id: null,
        note: '',
        archived: false,
        can_edit: true,
      });
    }
    return call.json({ added: chosen.length });
  });
}
