import type { Invoice } from '../../../src/core/records';
import type { SharedData } from './happenings';

const { compare } = new Intl.Collator('pl', { numeric: true });

type Named = { name: string };

const byName = (a: Named, b: Named) => compare(a.name, b.name);
const surname = ({ name }: Named) => name.slice(name.lastIndexOf(' ') + 1);
const bySurname = (a: Named, b: Named) => compare(surname(a), surname(b)) || byName(a, b);

const newestFirst = (a: Invoice, b: Invoice) => compare(b.created_at ?? '', a.created_at ?? '') || byName(b, a);

/** Lists as a person would sort them. A family's children stay in the order in which they were added. */
export function inOrder(data: SharedData, isFamily: boolean): SharedData {
  return {
    ...data,
    participants: isFamily ? data.participants : data.participants?.toSorted(bySurname),
    staff: data.staff?.toSorted(bySurname),
    groups: data.groups?.toSorted(byName),
    programs: data.programs?.toSorted(byName),
    events: data.events?.toSorted((a, b) => compare(a.start, b.start)),
    invoices: data.invoices?.toSorted(newestFirst),
  };
}
