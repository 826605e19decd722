import { useState } from 'preact/hooks';
import type { Branch, Closure } from '../../../core/records';
import { formatDayKey, formatTime } from '../../../core/time';
import { Icon } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { closureLabel } from '../closures';
import type { CalendarItem } from './days';

export interface DayProps {
  day: string;
  items: readonly CalendarItem[];
  /** The days off that cover this day. */
  closures: readonly Closure[];
  branches?: readonly Branch[];
  /** Of another month than the chosen day. */
  outside: boolean;
  selected: boolean;
  today: string;
  /** Every class of a day is shown, however many there are. */
  whole: boolean;
  editable: boolean;
  onSelect: (day: string) => void;
  onOpen: (item: CalendarItem) => void;
  onDrop: (day: string, id: string) => void;
}

/** So many classes keep six weeks of a busy organization on one screen; the others follow on request. */
const shortList = 5;

/** One day of the grid. Classes are dragged from it and dropped on it. */
export function ScheduleDayCell(props: DayProps) {
  const { day, items, closures, branches, outside, selected, today, whole, editable, onSelect, onOpen, onDrop } = props;
  const [opened, setOpened] = useState(false);
  const [over, setOver] = useState(false);
  const shown = whole || opened || items.length <= shortList + 1 ? items : items.slice(0, shortList);
  const daysOff = closures.map((closure) => closureLabel(closure, branches)).join(', ');
  const classes = [
    'cal-day',
    outside && 'outside',
    selected && 'selected',
    day === today && 'today',
    day < today && 'past',
    closures.some(({ branch_id }) => !branch_id) && 'closed',
    over && 'over',
  ];

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: dropping is for the mouse; the details of a class move it too
    <div
      class={classes.filter(Boolean).join(' ')}
      onDragOver={(event) => {
        if (!editable) return;
        event.preventDefault();
        setOver(true);
      }}
      onDragLeave={(event) => {
        if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setOver(false);
      }}
      onDrop={(event) => {
        if (!editable) return;
        event.preventDefault();
        setOver(false);
        onDrop(day, event.dataTransfer?.getData('text/plain') ?? '');
      }}
    >
      <button
        type="button"
        class="cal-date"
        aria-label={[
          formatDayKey(day),
          plural(items.length, 'zajęcia', 'zajęcia', 'zajęć'),
          daysOff && translate('dzień wolny: {0}', daysOff),
        ]
          .filter(Boolean)
          .join(', ')}
        aria-pressed={selected}
        aria-current={day === today ? 'date' : undefined}
        tabIndex={selected ? 0 : -1}
        onClick={() => onSelect(day)}
      >
        <b>{Number(day.slice(8))}</b>
        {items.length > 0 && <span>{items.length}</span>}
      </button>
      {closures[0] && (
        <span class="cal-off amber" title={daysOff}>
          <Icon name="CalendarX2" size={14} />
          <span>{closures[0].name}</span>
        </span>
      )}
      {shown.map((item) => (
        <ItemChip
          key={item.key}
          item={item}
          draggable={editable && !item.occurrence.individual}
          onOpen={() => {
            onSelect(day);
            onOpen(item);
          }}
        />
      ))}
      {shown.length < items.length && (
        <button type="button" class="cal-more" tabIndex={-1} onClick={() => setOpened(true)}>
          {translate('+{0} więcej', items.length - shown.length)}
        </button>
      )}
    </div>
  );
}

/** The keyboard reaches the same classes in the list of the chosen day. */
function ItemChip({ item, draggable, onOpen }: { item: CalendarItem; draggable: boolean; onOpen: () => void }) {
  const { name, start, status, id } = item.occurrence;
  const cancelled = status === 'cancelled';
  return (
    <button
      type="button"
      class={`cal-chip ${cancelled ? 'off muted' : item.tone}`}
      title={name}
      tabIndex={-1}
      draggable={draggable}
      onDragStart={(event) => {
        if (!event.dataTransfer) return;
        event.dataTransfer.setData('text/plain', id);
        event.dataTransfer.effectAllowed = 'move';
      }}
      onClick={onOpen}
    >
      <time>{formatTime(start)}</time> <span>{name}</span>
      {cancelled && <span class="sr-only">{translate('Anulowane')}</span>}
    </button>
  );
}
