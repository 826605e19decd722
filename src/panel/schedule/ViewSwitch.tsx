import type { ComponentChildren } from 'preact';
import { SegmentedTabs } from '../../ui';
import { translate } from '../../ui/translation';
import './view-bar.css';

export type CalendarView = 'day' | 'week' | 'month';

interface Props {
  view: CalendarView;
  onView: (view: CalendarView) => void;
  /** False where there is no month to look at. */
  month?: boolean;
}

/** How much of the timetable is shown. */
export function ViewSwitch({ view, onView, month = true }: Props) {
  return (
    <SegmentedTabs
      label={translate('Widok kalendarza')}
      value={view}
      onChange={onView}
      items={[
        { key: 'day', label: translate('Dzień') },
        { key: 'week', label: translate('Tydzień') },
        ...(month ? [{ key: 'month' as const, label: translate('Miesiąc') }] : []),
      ]}
    />
  );
}

/** The first row of the planner and of the month alike, so that the switch stays under the finger that has used it. */
export function ViewBar({ children, ...props }: Props & { children?: ComponentChildren }) {
  return (
    <div class="view-bar">
      <ViewSwitch {...props} />
      {children}
    </div>
  );
}
