/*
 * Lets a person pick public holidays of this year or the next and passes the chosen days to
 * `onAdd`. The ticks are not stored: on each draw `chosen` is worked out from the loaded list,
 * without the days already in the calendar and those unticked here. The boxes, the number on the
 * submit button and whether it can be pressed all follow from that one list.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useLoad } from '../../../core/hooks';
import { formatDayKey, longDay } from '../../../core/time';
import { Button, CheckField, DialogForm, LoadingState, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadHolidays } from './api';
import { plannerErrorText } from './closures';

interface Props {
  /** What the dialog says above each of its faces. */
  lead: ComponentChildren;
  today: string;
  busy: boolean;
  /** Why the server refused the last try. */
  error: unknown;
  onAdd: (year: number, days: string[]) => void;
  onBack: () => void;
}

/** Offers the public holidays of this year and the next for the calendar. */
export function HolidaysPanel({ lead, today, busy, error, onAdd, onBack }: Props) {
  const thisYear = Number(today.slice(0, 4));
  // From November on the next year is offered first: a `today` of 2027-11-05 has month 11 and
  // opens 2028, while 2027-10-31 opens 2027. The person can still switch between the two.
  const [year, setYear] = useState(() => (Number(today.slice(5, 7)) >= 11 ? thisYear + 1 : thisYear));
  const holidays = useLoad(() => loadHolidays(year), { key: String(year) });
  /** Everything is ticked but what is in the calendar already and what was unticked here. */
  const [unticked, setUnticked] = useState<readonly string[]>([]);
  // With no answer the list is empty, so nothing is chosen and the submit button stays disabled.
  const items = holidays.data?.items ?? [];
  // Of three holidays with one in the calendar and one unticked, one is left. Unticked days are
  // full dates, so those of one year do not touch the other and are remembered when the person
  // switches back.
  const chosen = items.filter(({ day, exists }) => !exists && !unticked.includes(day)).map(({ day }) => day);

  return (
    <DialogForm
      submitLabel={translate('Dodaj zaznaczone ({0})', chosen.length)}
      submitDisabled={chosen.length === 0}
      busy={busy}
      error={
        error
          ? plannerErrorText(error, translate('Nie udało się dodać świąt'))
          : !!holidays.error && plannerErrorText(holidays.error, translate('Nie udało się wczytać świąt'))
      }
      actions={
        <Button type="button" secondary disabled={busy} onClick={onBack}>
          {translate('Wróć')}
        </Button>
      }
      onSubmit={() => onAdd(year, chosen)}
    >
      {lead}
      <h3 class="clo-title" ref={takeFocus} tabIndex={-1}>
        {translate('Święta państwowe {0}', year)}
      </h3>
      <fieldset class="line" aria-label={translate('Rok')}>
        {[thisYear, thisYear + 1].map((one) => (
          <button
            key={one}
            type="button"
            class="chip"
            aria-pressed={one === year}
            disabled={busy}
            onClick={() => setYear(one)}
          >
            {one}
          </button>
        ))}
      </fieldset>
      {holidays.loading ? (
        <LoadingState compact label={translate('Wczytywanie świąt…')} rows={5} />
      ) : (
        <div class="clo-holidays">
          {items.map(({ day, name, exists }) => (
            <CheckField
              key={day}
              label={name}
              note={joinFacts(formatDayKey(day, longDay), exists && translate('już w kalendarzu'))}
              disabled={busy || exists}
              checked={chosen.includes(day)}
              onValue={(ticked) => setUnticked((old) => (ticked ? old.filter((one) => one !== day) : [...old, day]))}
            />
          ))}
        </div>
      )}
      <p class="footnote">
        {translate('Święta zostaną dodane dla całej organizacji. Daty świąt ruchomych są wyliczane automatycznie.')}
      </p>
    </DialogForm>
  );
}
