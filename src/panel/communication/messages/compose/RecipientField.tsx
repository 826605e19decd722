/*
 * Draws the choice of a message's recipient: a select of people, or of groups when the tabs above
 * it are switched. It holds no state of its own; each change goes to the parent as a whole
 * `Recipient`, which comes back as `value`.
 */
import { nameOptions } from '../../../../core/labels';
import type { Group } from '../../../../core/records';
import { isStaff, type UserRole } from '../../../../core/session';
import { NoOptionsHint, roleLabel, SegmentedTabs, SelectField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { Contact } from '../api';

export interface Recipient {
  type: 'person' | 'group';
  /**
   * Empty until something is chosen. Switching the type empties it again, because an id from one
   * list means nothing in the other.
   */
  id: string;
}

interface Props {
  role: UserRole;
  groups: readonly Group[];
  /** Undefined while they load. */
  contacts: readonly Contact[] | undefined;
  /** Who comes to the chosen group as a guest, by name. */
  guests: readonly string[];
  value: Recipient;
  onChange: (recipient: Recipient) => void;
}

/**
 * Polish order puts "Łucja" after "Lucyna" and before "Maria"; comparing character codes would put
 * it behind both. `compare` is bound to its collator, so it can be taken out like this.
 */
const { compare } = new Intl.Collator('pl');
/**
 * Sorts a copy, since `sort` works in place and the rows belong to the parent.
 */
const byName = <T extends { name: string }>(rows: readonly T[]) => [...rows].sort((a, b) => compare(a.name, b.name));

export function RecipientField({ role, groups, contacts, guests, value: { type, id }, onChange }: Props) {
  // Shared by both selects: a choice replaces the id and keeps the type that is shown.
  const field = { required: true, value: id, onValue: (id: string) => onChange({ type, id }) };
  return (
    <>
      {groups.length > 0 && (
        <SegmentedTabs
          label={translate('Rodzaj odbiorcy')}
          value={type}
          onChange={(next) => next !== type && onChange({ type: next, id: '' })}
          items={[
            { key: 'person', label: translate('Osoba') },
            { key: 'group', label: translate('Grupa') },
          ]}
        />
      )}
      {type === 'group' ? (
        <SelectField
          key={type}
          {...field}
          label={translate('Grupa')}
          hint={guests.length > 0 && translate('Nie obejmuje odrabiających: {0}', guests.join(', '))}
          options={[{ value: '', label: translate('Wybierz grupę'), disabled: true }, ...nameOptions(byName(groups))]}
        />
      ) : (
        <SelectField
          key={type}
          {...field}
          label={translate('Odbiorca')}
          hint={contacts?.length === 0 && <NoContacts role={role} />}
          options={[
            { value: '', label: contacts ? translate('Wybierz osobę') : translate('Wczytywanie…'), disabled: true },
            ...byName(contacts ?? []).map(({ id, name, role }) => ({
              value: id,
              label: role ? `${name} · ${translate(roleLabel(role))}` : name,
            })),
          ]}
        />
      )}
    </>
  );
}

function NoContacts({ role }: { role: UserRole }) {
  // Staff get a hint with the path of a panel page; for others a plain sentence has to do.
  if (isStaff(role)) return <NoOptionsHint what={{ object: text('osoby w Dostępach'), path: '/panel/dostepy' }} />;
  return <small>{translate('Brak dostępnych odbiorców w Twojej organizacji.')}</small>;
}
