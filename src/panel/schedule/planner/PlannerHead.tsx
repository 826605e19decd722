/*
 * Titles the period on view and offers steps back, forward and to today. It holds no state: each
 * button works out a day and hands it to onAnchor, and the parent returns new dates.
 */
import { addDays } from '../../../core/time';
import { Button, IconButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type PlannerView, periodTitle, relativePeriodLabel } from './period';

interface Props {
  view: PlannerView;
  dates: readonly string[];
  anchor: string;
  today: string;
  /**
   * Called with today even when today is already on view, which lets the parent scroll back to it.
   */
  onAnchor: (day: string) => void;
}

export function PlannerHead({ view, dates, anchor, today, onAnchor }: Props) {
  // A week moves by seven days from the anchor, not from its first date, so a Wednesday anchor
  // stays a Wednesday.
  const step = view === 'day' ? 1 : 7;
  return (
    <header class="wp-head">
      <div>
        <h2>{translate('Plan zajęć – {0}', relativePeriodLabel(view, anchor, today))}</h2>
        <p>
          <b>{periodTitle(dates)}</b>
          <span>{translate('Strefa czasowa: Polska (Warszawa)')}</span>
        </p>
      </div>
      <div class="wp-move">
        <IconButton
          icon="ChevronLeft"
          lined
          label={translate(view === 'day' ? 'Poprzedni dzień' : 'Poprzedni tydzień')}
          onClick={() => onAnchor(addDays(anchor, -step))}
        />
        <Button
          type="button"
          secondary
          aria-current={dates.includes(today) ? 'date' : undefined}
          onClick={() => onAnchor(today)}
        >
          {translate('Dzisiaj')}
        </Button>
        <IconButton
          icon="ChevronRight"
          lined
          label={translate(view === 'day' ? 'Następny dzień' : 'Następny tydzień')}
          onClick={() => onAnchor(addDays(anchor, step))}
        />
      </div>
    </header>
  );
}
