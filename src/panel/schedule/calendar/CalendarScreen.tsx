import { useState } from 'preact/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import { translate } from '../../../ui/translation';
import { ClosuresDialog } from '../closures';
import { Tool } from '../planner/Tool';
import { WorkPlanner } from '../planner/WorkPlanner';
import { SemesterCopyDialog } from '../semester';
import { ViewSwitch } from '../ViewSwitch';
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
        <ViewSwitch
          view="month"
          onView={(view) => {
            if (view === 'month') return;
            setPlannerView(view);
            setMode('planner');
          }}
        />
        {editable && (
          <div class="cal-tools">
            <Tool icon="CalendarX2" label={translate('Dni wolne')} onClick={() => setDialog('closures')} dialog />
            <Tool icon="Copy" label={translate('Kopiuj semestr')} onClick={() => setDialog('semester')} dialog />
          </div>
        )}
      </div>
      <ScheduleCalendar data={data} editable={editable} edit={edit} act={act} viewSwitch={false} />
      {dialog === 'closures' && <ClosuresDialog data={data} onClose={closeDialog} />}
      {dialog === 'semester' && <SemesterCopyDialog data={data} act={act} onClose={closeDialog} />}
    </div>
  );
}
