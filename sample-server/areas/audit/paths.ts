/*
 * Serves the organization's log to managers, newest first, as pages of JSON or as a CSV file. A
 * request sorts the whole log, cuts it at the cursor, filters what is left and then limits the
 * rows. The lists of modules and people come from the whole log, so choosing a filter does not
 * shrink the choices.
 */
import type { Hono } from 'hono';
import { managerRoles } from '../../../src/core/session/roles';
import type { AuditPage } from '../../../src/panel/organization/audit/api';
import { warsawDay } from '../../clock';
import { csvText, quoted } from '../../csv';
import { sendFile, storedFile } from '../../files';
import { allow, type Env } from '../../http';
import { byName } from '../../lists';
import { auditOf, type StoredEntry } from './state';

const pageSize = 50;
const mostRows = 500;

/**
 * Conditions add up, and one that is not sent lets everything through. Both days are inclusive and
 * compared as text, which works for dates written year first.
 */
function matches(entry: StoredEntry, { q = '', module, actor, from, to }: Record<string, string>): boolean {
  const words = `${entry.action} ${entry.actor} ${entry.resource_id}`.toLowerCase();
  return (
    words.includes(q.trim().toLowerCase()) &&
    (!module || moduleOf(entry) === module) &&
    (!actor || entry.actor_id === actor) &&
    (!from || warsawDay(entry.created_at) >= from) &&
    (!to || warsawDay(entry.created_at) <= to)
  );
}

const moduleOf = ({ action }: StoredEntry) => action.split('.')[0] as string;

function toCsv(entries: StoredEntry[]): string {
  const lines = [
    ['Data', 'Działanie', 'Osoba', 'Zasób', 'Szczegóły'],
    ...entries.map((entry) => [
      entry.created_at,
      entry.action,
      entry.actor,
      entry.resource_id,
      JSON.stringify(entry.detail),
    ]),
  ];
  return csvText(lines.map((line) => line.map(quoted)));
}

export function auditPaths(api: Hono<Env>) {
  api.get('/audit-log', (call) => {
    allow(call, ...managerRoles);
    const query = call.req.query();
    // Entries of the same instant keep their written order in the sort, so the reversal puts the
    // later one first.
    const all = auditOf(call.get('world'))
      .toSorted((a, b) => a.created_at.localeCompare(b.created_at))
      .reverse();
    // Without a cursor, or with an unknown one, findIndex gives -1 and the slice starts at 0.
    // Cutting before filtering lets the cursor work even if its entry does not match the filter.
    const older = all.slice(all.findIndex(({ id }) => id === query.before) + 1);
    const found = older.filter((entry) => matches(entry, query));
    // A missing, zero or unreadable limit becomes 50, and 1000 becomes 500. The file is limited in
    // the same way.
    const items = found.slice(0, Math.min(Number(query.limit) || pageSize, mostRows));
    if (query.format === 'csv') {
      return sendFile(call, storedFile('dziennik-zdarzen.csv', 'text/csv; charset=utf-8', toCsv(items)), 'attachment');
    }

    const keys = all.map(moduleOf);
    const modules = [...new Set(keys)].map((module) => ({ module, n: keys.filter((key) => key === module).length }));
    // Entries without an actor's id, such as those written by the system, offer nobody to filter
    // by.
    const people = new Map(all.filter(({ actor_id }) => actor_id).map(({ actor_id, actor }) => [actor_id, actor]));
    return call.json({
      items,
      modules: modules.sort((a, b) => b.n - a.n),
      actors: [...people].map(([id, name]) => ({ id, name })).sort(byName),
      next: found.length > items.length ? (items.at(-1)?.id ?? null) : null,
      total: all.length,
    } satisfies AuditPage);
  });
}
