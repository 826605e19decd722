/*
 * Sorts the shared lists for display with Polish collation. Each list is copied before sorting,
 * since it may be the organization's own, and a list that the role did not receive stays
 * undefined.
 */
import type { Invoice } from '../../../src/core/records';
import { warsawDay } from '../../clock';
import type { SharedData } from './happenings';

/**
 * Numbers inside names count by value, so "Grupa 2" comes before "Grupa 10".
 */
const { compare } = new Intl.Collator('pl', { numeric: true });

type Named = { name: string };

const byName = (a: Named, b: Named) => compare(a.name, b.name);
/**
 * A name without a space gives -1 + 1 = 0 and is taken whole.
 */
const surname = ({ name }: Named) => name.slice(name.lastIndexOf(' ') + 1);
const bySurname = (a: Named, b: Named) => compare(surname(a), surname(b)) || byName(a, b);

/**
 * Invoices without a creation time come last, and ties go by name in reverse.
 */
const newestFirst = (a: Invoice, b: Invoice) => compare(b.created_at ?? '', a.created_at ?? '') || byName(b, a);

/** What is overdue stands above everything else, the oldest debt first. */
function overdueFirst(invoices: readonly Invoice[]): Invoice[] {
  const today = warsawDay();
  // An invoice due today is not overdue yet.
  const isOverdue = ({ status, due }: Invoice) => !!due && due < today && (status === 'unpaid' || status === 'partial');
  const overdue = invoices.filter(isOverdue).sort((a, b) => compare(a.due ?? '', b.due ?? '') || byName(a, b));
  return [...overdue, ...invoices.filter((one) => !isOverdue(one)).sort(newestFirst)];
}

/** Lists as a person would sort them. A family's children stay in the order in which they were added. */
export function inOrder(data: SharedData, isFamily: boolean): SharedData {
  return {
    ...data,
    participants: isFamily ? data.participants : data.participants?.toSorted(bySurname),
    staff: data.staff?.toSorted(bySurname),
    groups: data.groups?.toSorted(byName),
    programs: data.programs?.toSorted(byName),
    events: data.events?.toSorted((a, b) => compare(a.start, b.start)),
    occurrences: data.occurrences?.toSorted((a, b) => Date.parse(a.start) - Date.parse(b.start)),
    invoices: data.invoices && overdueFirst(data.invoices),
  };
}
