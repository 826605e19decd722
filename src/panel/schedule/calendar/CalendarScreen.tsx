import { useState } from 'preact/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import { Icon, SegmentedTabs } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClosuresDialog } from '../closures';
import { WorkPlanner } from '../planner/WorkPlanner';
import { SemesterCopyDialog } from '../semester';
import { ScheduleCalendar } from './ScheduleCalendar';
import './calendar.css';

interface Props {
  data: BootstrapData;
  /** Planning is allowed; instructors only look. */
  editable: boolean;
  edit: Edit;
  act: Act;
  /** `edit` takes the first values of a new class. */
  prefill?: boolean;
}

/** The organization's timetable: the work planner of a day or week, or the whole month. */
export function CalendarScreen({ data, editable, edit, act, prefill = false }: Props) {
  const [mode, setMode] = useState<'planner' | 'month'>('planner');
  const [plannerView, setPlannerView] = useState<'day' | 'week'>('week');
  const [dialog, setDialog] = useState<'closures' | 'semester'>();
  const closeDialog = () => setDialog(undefined);

  if (mode === 'planner') {
    return (
      <WorkPlanner
        data={data}
        editable={editable}
        edit={edit}
        act={act}
        prefill={prefill}
        initialView={plannerView}
        onMonth={() => setMode('month')}
      />
    );
  }
  return (
    <div class="cal-screen">
      <div class="cal-bar">
        <SegmentedTabs
          label={translate('Widok kalendarza')}
          value="month"
          onChange={(view) => {
            if (view === 'month') return;
            setPlannerView(view);
            setMode('planner');
          }}
          items={[
            { key: 'day', label: translate('Dzień') },
            { key: 'week', label: translate('Tydzień') },
            { key: 'month', label: translate('Miesiąc') },
          ]}
        />
        {editable && (
          <div class="cal-tools">
            <button type="button" class="cal-tool" aria-haspopup="dialog" onClick={() => setDialog('closures')}>
              <Icon name="CalendarX2" size={18} />
              {translate('Dni wolne')}
            </button>
            <button type="button" class="cal-tool" aria-haspopup="dialog" onClick={() => setDialog('semester')}>
              <Icon name="Copy" size={18} />
              {translate('Kopiuj semestr')}
            </button>
          </div>
        )}
      </div>
      <ScheduleCalendar data={data} editable={editable} edit={edit} act={act} viewSwitch={false} />
      {dialog === 'closures' && <ClosuresDialog data={data} onClose={closeDialog} />}
      {dialog === 'semester' && <SemesterCopyDialog data={data} act={act} onClose={closeDialog} />}
    </div>
  );
}
