/*
 * Lets staff manage days off and lets instructors read them. Requests are checked for role, branch
 * and version, and then read or change the list that closuresOf keeps for the world. Public
 * holidays are offered from the computed calendar and stored as ordinary entries, so they can
 * later be edited or archived like the rest.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Closure, ClosureKind, PublicHoliday } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse } from '../../http';
import { isStaff } from '../../people';
import { dayField, find, numberField, textField } from '../../records';
import type { World } from '../../world';
import { daysBetween } from '../calendar/rules';
import { publicHolidays } from './holidays';
import { closuresOf } from './state';

const kinds: readonly ClosureKind[] = ['holiday', 'break', 'closed', 'other'];

/** Whether the person may change days off of a branch, or with null those of the whole organization. */
function mayEdit(call: Call, branchId: string | null): boolean {
  // No listed branches means no limit. Someone with listed branches may change entries of those
  // branches, but not entries with a null branch, since they would affect the other branches too.
  const branches = call.get('user').access_policy?.branch_ids ?? [];
  return isStaff(call) && (!branches.length || (branchId !== null && branches.includes(branchId)));
}

function requireEdit(call: Call, branchId: string | null): void {
  allow(call, ...staffRoles);
  if (!mayEdit(call, branchId)) refuse(403, 'SCOPE_DENIED', 'Możesz zmieniać tylko dni wolne swoich placówek.');
}

/**
 * Used for both new and edited entries, so the same limits hold for each. The first wrong field
 * ends the request, before the list is touched.
 */
function closureFields(call: Call, sent: Record<string, unknown>) {
  const start_day = dayField(sent.start_day, 'start_day');
  const end_day = dayField(sent.end_day, 'end_day');
  // Days in ISO form sort as text in date order, so a plain comparison will do.
  if (end_day < start_day) invalid('end_day', 'Koniec przerwy nie może być przed jej początkiem.');
  if (daysBetween(start_day, end_day) > 120) {
    invalid('end_day', 'Jeden wpis może obejmować najwyżej 120 dni. Dłuższą przerwę podziel na części.');
  }
  const kind = kinds.find((one) => one === sent.kind) ?? invalid('kind', 'Wybierz rodzaj dnia wolnego.');
  const branch_id = sent.branch_id ? find(call.get('world').data.branches, sent.branch_id).id : null;
  // Refers to the branch in the request, not the one an existing entry already has.
  requireEdit(call, branch_id);
  const name = textField(sent.name, 'name', 2, 120);
  return { name, kind, start_day, end_day, branch_id, note: textField(sent.note, 'note', 0, 500) };
}

/**
 * Marks which of the year's holidays the organization already has. Only an unarchived entry of
 * kind holiday for the whole organization counts, and it may span several days.
 */
function holidaysOf(world: World, year: unknown): PublicHoliday[] {
  return publicHolidays(numberField(Number(year), 'year', 1990, 2100)).map(({ day, name }) => ({
    day,
    name,
    exists: closuresOf(world).some(
      (c) => !c.archived && c.kind === 'holiday' && c.branch_id === null && c.start_day <= day && day <= c.end_day,
    ),
  }));
}

export function closurePaths(api: Hono<Env>) {
  const shown = (call: Call, closure: Closure) => ({ ...closure, can_edit: mayEdit(call, closure.branch_id) });

  api.get('/closures', (call) => {
    allow(call, ...staffRoles, 'instructor');
    // Without an end date, 9999 keeps later entries in the list, as it sorts after their days.
    const { from = '', to = '9999', archived } = call.req.query();
    // An entry from 16 to 20 March is found by a range starting on 20 March, because both ends
    // count. The filter makes a new array, so sorting leaves the stored order alone.
    const items = closuresOf(call.get('world'))
      .filter((c) => c.archived === (archived === '1') && c.end_day >= from && c.start_day <= to)
      .sort((a, b) => a.start_day.localeCompare(b.start_day))
      .map((closure) => shown(call, closure));
    return call.json({ items, can_organization: mayEdit(call, null) });
  });

  api.post('/closures', async (call) => {
    const closure = {
      id: randomUUID(),
      version: 1,
      ...closureFields(call, await body(call)),
      archived: false,
      can_edit: true,
    };
    closuresOf(call.get('world')).push(closure);
    return call.json(closure);
  });

  api.patch('/closures/:id', async (call) => {
    const sent = await body(call);
    const closure = find(closuresOf(call.get('world')), call.req.param('id'));
    // The entry's present branch is checked before the version and the new fields, so a person
    // limited to one branch cannot take over an entry of another.
    requireEdit(call, closure.branch_id);
    checkVersion(closure, sent.version);
    // Expects the complete set of fields, not only the changed ones. A missing branch_id is read
    // as the whole organization.
    return call.json(shown(call, change(closure, closureFields(call, sent))));
  });

  api.post('/closures/:id/archive', async (call) => {
    const sent = await body(call);
    const closure = find(closuresOf(call.get('world')), call.req.param('id'));
    requireEdit(call, closure.branch_id);
    checkVersion(closure, sent.version);
    // Archiving keeps the entry in the list and only sets the flag. Sending false restores it.
    return call.json(shown(call, change(closure, { archived: sent.archived === true })));
  });

  api.get('/closures/holidays', (call) => {
    requireEdit(call, null);
    return call.json({ items: holidaysOf(call.get('world'), call.req.query('year')) });
  });

  api.post('/closures/holidays', async (call) => {
    // These entries apply to the whole organization, so a person limited to some branches may not
    // add them.
    requireEdit(call, null);
    const { year, days = [] } = await body<{ year?: number; days?: string[] }>(call);
    const world = call.get('world');
    // Starts from the holidays that are not there yet, so sending the same days again adds nothing
    // and the answer is 0.
    const chosen = holidaysOf(world, year).filter(({ day, exists }) => !exists && days.includes(day));
    for (const { day, name } of chosen) {
      closuresOf(world).push({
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
