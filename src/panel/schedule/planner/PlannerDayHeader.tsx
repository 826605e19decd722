/*
 * Draws the head of a day column: a button with the date that opens the day, marks for a day off
 * and the number of classes, and a button to add one. It also takes dropped classes, passing the
 * day's key to the drag handlers, so a class can be dropped on the date as well as on the grid.
 */
import { formatDayKey, longDay } from '../../../core/time';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { dayClass, type PlannerDay } from './days';
import type { PlannerView } from './period';
import type { BlockDrag } from './use-block-drag';

interface Props {
  day: PlannerDay;
  /**
   * In the day view the date button is disabled, as it would lead to the day already shown, and
   * the month's name is added beside the date.
   */
  view: PlannerView;
  editable: boolean;
  drag: BlockDrag;
  onAdd: (day: string) => void;
  onShow: (day: string) => void;
}

export function PlannerDayHeader({ day, view, editable, drag, onAdd, onShow }: Props) {
  const { day: key, blocks, closureLabels } = day;
  const name = formatDayKey(key, longDay);
  // An `aria-label` replaces the button's visible text for screen readers, so it must carry the
  // full date, the count and, on a day off, its reason.
  const label = translate('{0}. Liczba zajęć: {1}. Pokaż ten dzień', name, blocks.length);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: takes what the mouse drags; the keyboard moves a class by itself
    <div
      class={dayClass('wp-day', day, drag.dropState(key))}
      onDragOver={(event) => drag.over(event, key)}
      onDragLeave={(event) => drag.leave(event, key)}
      onDrop={(event) => drag.drop(event, key)}
    >
      <button
        type="button"
        class="wp-date grow-target"
        disabled={view === 'day'}
        aria-current={day.isToday ? 'date' : undefined}
        aria-label={closureLabels ? `${label}. ${translate('Dzień wolny: {0}', closureLabels)}` : label}
        onClick={() => onShow(key)}
      >
        <span>{formatDayKey(key, { weekday: 'short' })}</span>
        <b class="num">{formatDayKey(key, { day: 'numeric' })}</b>
        {/* Beside its day the month has another ending than alone */}
        {view === 'day' && <span>{formatDayKey(key).replace(/^\d+\s*/, '')}</span>}
      </button>
      <span class="wp-day-end">
        <span class="wp-marks">
          {closureLabels && (
            <i class={day.isClosed ? 'wp-off' : 'wp-off partial'} title={closureLabels}>
              <Icon name="CalendarX2" size={15} />
            </i>
          )}
          {blocks.length > 0 && <span class="num">{blocks.length}</span>}
        </span>
        {editable && (
          <button
            type="button"
            class="wp-add"
            aria-label={translate('Dodaj zajęcia: {0}', name)}
            onClick={() => onAdd(key)}
          >
            <Icon name="Plus" size={16} />
          </button>
        )}
      </span>
    </div>
  );
}
