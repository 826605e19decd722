/*
 * Lists the chosen day in full: the date with a count, the days off, a row for each class and,
 * where allowed, the calendar download. Items arrive filtered and in order of start, and are drawn
 * in that order; a day without them gets a message instead. A row only reports that it was opened,
 * and the parent shows the details.
 */
import type { RefObject } from 'preact';
import { joinFacts } from '../../../core/facts';
import { formatDayKey, formatTime, longDay } from '../../../core/time';
import { EmptyState, ExportDownloadButton, Icon, Notice, Pill } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { closureLabel } from '../closures';
import { calendarExport } from './api';
import type { CalendarItem } from './days';
import type { DayProps } from './ScheduleDayCell';

/**
 * `items` and `closures` must already be those of `day`; they are drawn without a check against
 * it.
 */
interface Props extends Pick<DayProps, 'day' | 'items' | 'closures' | 'branches' | 'onOpen'> {
  /**
   * The parent scrolls to this header when a day is chosen in the grid on a small screen.
   */
  headRef: RefObject<HTMLElement | null>;
  exportable: boolean;
}

/** Everything that takes place on the chosen day. */
export function DayAgenda({ headRef, day, items, closures, branches, exportable, onOpen }: Props) {
  return (
    <div class="cal-agenda">
      <header ref={headRef}>
        <h3>{formatDayKey(day, longDay)}</h3>
        <Pill tone="muted">{plural(items.length, 'zajęcia', 'zajęcia', 'zajęć')}</Pill>
      </header>
      {closures.length > 0 && (
        <Notice tone="amber" icon="CalendarX2">
          {translate('Dzień wolny: {0}', closures.map((closure) => closureLabel(closure, branches)).join(', '))}
        </Notice>
      )}
      {items.length > 0 ? (
        <ul class="rows">
          {items.map((item) => (
            <li key={item.key}>
              <AgendaRow item={item} onOpen={() => onOpen(item)} />
            </li>
          ))}
        </ul>
      ) : (
        <EmptyState
          title={translate('Przestrzeń na nowe pomysły')}
          text={translate('W tym dniu nie ma zajęć w wybranym zakresie.')}
        />
      )}
      {exportable && (
        <div class="card-foot">
          <ExportDownloadButton {...calendarExport}>
            {translate('Eksport kalendarza ')}
            <Icon name="Download" size={16} />
          </ExportDownloadButton>
        </div>
      )}
    </div>
  );
}

/**
 * A cancelled class keeps its row and can still be opened; it gains a line with the reason.
 */
function AgendaRow({ item, onOpen }: { item: CalendarItem; onOpen: () => void }) {
  // Where an `organization` is given, it takes the place of the category in the small print, since
  // a family's classes may come from several.
  const { name, start, end, status, cancel_reason, individual, organization } = item.occurrence;
  const cancelled = status === 'cancelled';
  return (
    <button type="button" class={cancelled ? 'row cal-row off' : 'row cal-row'} onClick={onOpen}>
      <span class="ov-time">
        <b>{formatTime(start)}</b>
        <span>{formatTime(end)}</span>
      </span>
      <span class={`ov-tile ${item.tone}`}>
        <Icon name={individual ? 'UserRound' : 'Layers3'} size={18} />
      </span>
      <span class="grow">
        <b>{name}</b>
        <small>{joinFacts(item.room, organization || item.category)}</small>
        {cancelled && <small class="cal-cancelled">{joinFacts(translate('Anulowane'), cancel_reason)}</small>}
      </span>
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
