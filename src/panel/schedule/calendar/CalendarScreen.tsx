/*
 * Switches between the work planner and the month calendar, and holds the dialogs that the month's
 * toolbar opens. One of the two is mounted at a time, so state kept inside either is lost on a
 * switch. The planner leaves through `onMonth`; the month leaves through `leaveMonth`, which
 * stores day or week here for the planner to get as `initialView`.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { translate } from '../../../ui/translation';
import { ClosuresDialog } from '../closures';
import { Tool } from '../planner/Tool';
import { WorkPlanner } from '../planner/WorkPlanner';
import { SemesterCopyDialog } from '../semester';
import { type CalendarView, ViewBar } from '../ViewSwitch';
import { ScheduleCalendar } from './ScheduleCalendar';
import './calendar.css';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  /** Planning is allowed; instructors only look. */
  editable: boolean;
  edit: Edit;
  act: Act;
  /** `edit` takes the first values of a new class. */
  prefill?: boolean;
}

/** The organization's timetable: the work planner of a day or week, or the whole month. */
export function CalendarScreen({ data, user, editable, edit, act, prefill = false }: Props) {
  const [mode, setMode] = useState<'planner' | 'month'>('planner');
  const [plannerView, setPlannerView] = useState<'day' | 'week'>('week');
  // A single value, so the two dialogs cannot be open together.
  const [dialog, setDialog] = useState<'closures' | 'semester'>();
  const closeDialog = () => setDialog(undefined);

  // Each mode draws a switch of its own, and the one that was used has taken the focus with it.
  const screen = useRef<HTMLDivElement>(null);
  // The mode that was drawn last. It starts equal to `mode`, so opening the screen does not take
  // the focus; only a real switch does.
  const drawnMode = useRef(mode);
  useLayoutEffect(() => {
    if (drawnMode.current === mode) return;
    drawnMode.current = mode;
    // The new bar is already in the document when a layout effect runs, so its selected tab can be
    // found. `preventScroll` keeps the page from jumping to it.
    screen.current?.querySelector<HTMLElement>('.view-bar [aria-selected="true"]')?.focus({ preventScroll: true });
  }, [mode]);

  const leaveMonth = (view: CalendarView) => {
    // Month is what is drawn already. Past this line `view` can only be one that the planner
    // accepts.
    if (view === 'month') return;
    setPlannerView(view);
    setMode('planner');
  };

  return (
    <div class="cal-screen" ref={screen}>
      {mode === 'planner' ? (
        <WorkPlanner
          data={data}
          user={user}
          editable={editable}
          edit={edit}
          act={act}
          prefill={prefill}
          initialView={plannerView}
          onMonth={() => setMode('month')}
        />
      ) : (
        <>
          <ViewBar view="month" onView={leaveMonth}>
            {editable && (
              <div class="cal-tools">
                <Tool icon="CalendarX2" label={translate('Dni wolne')} onClick={() => setDialog('closures')} dialog />
                <Tool icon="Copy" label={translate('Kopiuj semestr')} onClick={() => setDialog('semester')} dialog />
              </div>
            )}
          </ViewBar>
          <ScheduleCalendar {...{ data, user, editable, edit, act }} viewSwitch={false} />
        </>
      )}
      {dialog === 'closures' && <ClosuresDialog data={data} onClose={closeDialog} />}
      {dialog === 'semester' && <SemesterCopyDialog data={data} act={act} onClose={closeDialog} />}
    </div>
  );
}
