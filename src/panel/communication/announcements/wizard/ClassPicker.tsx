/*
 * Lists the upcoming classes under day headings, with a box to tick for each and a search field
 * when there are more than six. The query narrows `upcoming` to `found`, `useFirstRows` limits
 * that to `shown`, and the rows are then grouped by their day in Warsaw. The choice belongs to the
 * parent, which gets a whole new list of ids at each tick.
 */
import { Fragment } from 'preact';
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { groupsOf } from '../../../../core/grouping';
import { includesText } from '../../../../core/search';
import { formatDate, formatTime, longDay, warsawDayKey } from '../../../../core/time';
import { CheckField, EmptyState, SearchField, useFirstRows } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { UpcomingClass } from '../api';
import { joinParts } from '../change';
import { PickList } from './PickList';

/**
 * When fewer rows are shown than found, a footnote gives both numbers and asks for a narrower
 * search.
 */
const mostShown = 120;
/**
 * At 60 chosen classes the unticked boxes are disabled; the ticked ones still work, so that one
 * can be exchanged for another.
 */
const mostChosen = 60;

interface Props {
  upcoming: UpcomingClass[];
  /** In the order of choosing. */
  value: string[];
  onValue: (ids: string[]) => void;
}

export function ClassPicker({ upcoming, value, onValue }: Props) {
  const [query, setQuery] = useState('');
  // Searching filters the rows only: a chosen id stays in `value` while its row is out of sight.
  const found = upcoming.filter((one) => includesText(joinParts(' ', one.name, one.group_name, one.room_name), query));
  // Has to stay above the early return below, because hooks must run in the same order at each
  // render.
  const shown = useFirstRows(found, mostShown, { chosen: value, idOf: ({ id }) => id, search: query });
  // Tests the whole list and not `found`, so a search without matches keeps its field and can be
  // corrected.
  if (upcoming.length === 0) {
    return (
      <EmptyState
        icon="CalendarDays"
        title={translate('Brak nadchodzących zajęć')}
        text={translate('W najbliższych tygodniach nie ma zajęć, które możesz zmienić.')}
      />
    );
  }

  return (
    <>
      {upcoming.length > 6 && (
        <SearchField
          label={translate('Szukaj zajęć')}
          placeholder={translate('Szukaj zajęć, grupy lub sali')}
          value={query}
          onValue={setQuery}
          // Enter would submit the form around the list.
          onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
        />
      )}
      {found.length === 0 ? (
        <p class="footnote" role="status">
          {translate('Brak zajęć pasujących do wyszukiwania.')}
        </p>
      ) : (
        <PickList role="group" label={translate('Wybierz zajęcia')}>
          {groupsOf(shown, ({ start }) => warsawDayKey(start)).map(([day, classes]) => (
            <Fragment key={day}>
              <h3>{formatDate(classes[0]?.start, longDay)}</h3>
              {classes.map(({ id, name, start, end, group_name, room_name, instructor_name }) => (
                <CheckField
                  key={id}
                  label={<b>{`${formatTime(start)}–${formatTime(end)} · ${name}`}</b>}
                  note={joinFacts(group_name !== name && group_name, room_name, instructor_name)}
                  checked={value.includes(id)}
                  disabled={value.length >= mostChosen && !value.includes(id)}
                  onValue={(on) => onValue(on ? [...value, id] : value.filter((other) => other !== id))}
                />
              ))}
            </Fragment>
          ))}
        </PickList>
      )}
      {shown.length < found.length && (
        <p class="footnote">{translate('Widać {0} z {1}. Zawęź wyszukiwanie.', shown.length, found.length)}</p>
      )}
    </>
  );
}
