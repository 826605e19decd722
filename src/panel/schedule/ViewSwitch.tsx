import { SegmentedTabs } from '../../ui';
import { translate } from '../../ui/translation';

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
