/*
 * Offers the recorded changes of the timetable as radio buttons. A row has a heading with the
 * kind, the group and the number of dates, then the old and new slot; group and slot come from the
 * first item of the change alone. The chosen id is held by the parent.
 */
import { useId } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { CheckField, EmptyState, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { announcementStamp } from '../announcement';
import type { RecentChange } from '../api';
import { changedGroupName, changeLook, changeSlotPlace, changeSlotWhen, hasChange, joinParts } from '../change';
import { PickList } from './PickList';

interface Props {
  changes: RecentChange[];
  /**
   * The chosen change's id, or "" for none.
   */
  value: string;
  onValue: (id: string) => void;
}

export function RecentChanges({ changes, value, onValue }: Props) {
  // The shared name makes the radio buttons exclude one another, and `useId` keeps it distinct
  // from other groups on the page.
  const name = useId();
  if (changes.length === 0) {
    return (
      <EmptyState
        icon="CalendarClock"
        title={translate('Brak ostatnich zmian w grafiku')}
        text={translate(
          'Gdy przeniesiesz lub odwołasz zajęcia w planie, zmiana pojawi się tutaj. Możesz też wybrać zajęcia ręcznie.',
        )}
      />
    );
  }
  return (
    <PickList role="radiogroup" label={translate('Ostatnie zmiany w grafiku')}>
      {changes.map((change) => (
        <CheckField
          key={change.id}
          type="radio"
          name={name}
          checked={change.id === value}
          onValue={() => onValue(change.id)}
          label={
            <>
              <b>
                <Icon name={changeLook(change.kind).icon} size={16} />
                {heading(change)}
              </b>
              {difference(change)}
            </>
          }
          note={joinFacts(translate('Zapisano {0}', announcementStamp(change.created_at)), change.reason)}
        />
      ))}
    </PickList>
  );
}

function heading({ kind, items, count }: RecentChange): string {
  const subject = joinFacts(translate(changeLook(kind).label), items?.[0] && changedGroupName(items[0]));
  // A count of 3 adds "(terminy: 3)"; a single date adds nothing.
  return joinParts(' ', subject, count > 1 && translate('(terminy: {0})', count));
}

function difference(change: RecentChange): string {
  // Without items both slots are undefined.
  const { before, after } = change.items?.[0] ?? {};
  if (change.kind === 'cancelled') return changeSlotWhen(before);
  // Places are compared only when the room changed and the time did not. For a class that got
  // both, the row shows the times.
  const side = hasChange(change, 'room') && !hasChange(change, 'moved', 'time') ? changeSlotPlace : changeSlotWhen;
  return joinParts(' → ', side(before), side(after));
}
