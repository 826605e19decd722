/*
 * Turns the loaded data into the planner screen and owns its state: anchor day, view, filters,
 * colour mode and open dialog. The anchor and view give the dates, the dates give blocks, the
 * filters thin them out, and the rest is grouped into days for grid and foot. Children send
 * changes back through callbacks; opening or moving a class sets the dialog, and the dialogs carry
 * on from there.
 */
import { useMemo, useRef, useState } from 'preact/hooks';
import { useTodays } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { useNow, warsawToday, warsawWallClock } from '../../../core/time';
import { Button, Skeleton, useDialogClosed } from '../../../ui';
import { textEdition, translate } from '../../../ui/translation';
import { useClosures } from '../closures';
import { ViewBar } from '../ViewSwitch';
import { buildPlannerBlocks } from './blocks';
import { plannerDays } from './days';
import { matchesPlannerFilters, noFilters } from './filters';
import { gridHours } from './layout';
import { type DaySpan, defaultSpan, newClass } from './new-class';
import { type PlannerDialog, PlannerDialogs } from './PlannerDialogs';
import { PlannerEmpty } from './PlannerEmpty';
import { PlannerFoot } from './PlannerFoot';
import { PlannerGrid } from './PlannerGrid';
import { PlannerHead } from './PlannerHead';
import { PlannerLegend } from './PlannerLegend';
import { PlannerToolbar } from './PlannerToolbar';
import { type PlannerView, shownDays } from './period';
import { useColorMode } from './state';
import './planner.css';

interface WorkPlannerProps {
  data: BootstrapData | undefined;
  user: SessionUser;
  /** Planning is allowed; without it the planner only shows. */
  editable: boolean;
  edit: Edit;
  act: Act;
  /** `edit` takes the first values of a new class. */
  prefill?: boolean;
  /** Shows the month in place of the planner. */
  onMonth?: () => void;
  initialView?: PlannerView;
}

/** The timetable as blocks on a grid of one day or one week. */
export function WorkPlanner(props: WorkPlannerProps) {
  // The check sits outside Planner so that its hooks run only with data at hand. Should the
  // occurrences go missing again, Planner unmounts and its own view, filters and dialog start
  // afresh.
  const { data } = props;
  return data?.occurrences ? (
    <Planner {...props} data={data} />
  ) : (
    <Skeleton shape="page" label={translate('Wczytywanie planu zajęć')} />
  );
}

function Planner(props: WorkPlannerProps & { data: BootstrapData }) {
  const { data, user, editable, edit, act, prefill = false, onMonth, initialView = 'week' } = props;
  const now = useNow();
  const { day: today, min: minute } = warsawWallClock(now);
  const [anchor, setAnchor] = useTodays(warsawToday);
  // A counter whose value means nothing; a change of it makes the grid scroll again.
  const [visit, setVisit] = useState(0);
  const [view, setView] = useState(initialView);
  const [colorMode, setColorMode] = useColorMode();
  const [filters, setFilters] = useState(noFilters);
  const [dialog, setDialog] = useState<PlannerDialog>();

  const dates = useMemo(() => shownDays(view, anchor), [view, anchor]);
  // The casts rely on shownDays giving at least one day. The pair is a new array in each render,
  // which is why the memo below lists dates and not range.
  const range = [dates[0] as string, dates.at(-1) as string] as const;
  const closures = useClosures(...range);
  // The clock is a dependency because past and movable are worked out from it: a class stops being
  // movable once its start is reached.
  const blocks = useMemo(
    () => buildPlannerBlocks(data, { range, colorMode, editable, now }),
    [data, dates, colorMode, editable, now, textEdition()],
  );
  // Filtering comes after building, and both lists stay in use. The grid takes its hours from the
  // unfiltered blocks, so setting a filter does not change the scale, and the dialogs also get the
  // full list.
  const visible = useMemo(() => blocks.filter((block) => matchesPlannerFilters(block, filters)), [blocks, filters]);
  const days = useMemo(
    () => plannerDays(dates, { blocks: visible, closures, branches: data.branches, branch: filters.branch, today }),
    [dates, visible, closures, data, filters.branch, today, textEdition()],
  );

  // A drawn span wins over the default one. Without prefill, edit gets no first values at all, so
  // the day and the span are dropped.
  const openNewOccurrence = (day: string, span: DaySpan = defaultSpan(day === today, minute)) =>
    edit('occurrences', prefill ? newClass(data, day, span, filters) : undefined);
  // Also today's own, when its week is open and scrolled away.
  const showDay = (day: string, next = view) => {
    // The three updates end in one render. The view stays as it is unless the caller names one, as
    // the day headers do with 'day'.
    setAnchor(day);
    setView(next);
    // Pressing today while its week is open changes neither anchor nor view, so without this step
    // the grid would not scroll.
    setVisit(visit + 1);
  };

  const screen = useRef<HTMLElement>(null);
  useDialogClosed((openerIsGone) => {
    // A class that was moved or changed has lost the focus together with its old place.
    if (!openerIsGone) return;
    // The grid keeps a single block as tab stop, so this finds the focused block if it is still
    // there, or else the first. preventScroll keeps the grid from jumping as the dialog closes.
    screen.current?.querySelector<HTMLElement>('.cal-block[tabindex="0"]')?.focus({ preventScroll: true });
  });

  return (
    <section class="wp" ref={screen}>
      <ViewBar view={view} onView={(next) => (next === 'month' ? onMonth?.() : setView(next))} month={!!onMonth}>
        {editable && (
          <Button type="button" icon="Plus" onClick={() => openNewOccurrence(dates.includes(today) ? today : range[0])}>
            {translate('Dodaj zajęcia')}
          </Button>
        )}
      </ViewBar>
      <PlannerHead view={view} dates={dates} anchor={anchor} today={today} onAnchor={showDay} />
      <PlannerToolbar
        data={data}
        colorMode={colorMode}
        onColorMode={setColorMode}
        filters={filters}
        onFilters={setFilters}
        editable={editable}
        onDialog={setDialog}
      />
      <PlannerLegend blocks={visible} />
      {visible.length === 0 && (
        <PlannerEmpty
          data={data}
          range={range}
          view={view}
          filters={filters}
          editable={editable}
          onFilters={setFilters}
          onAnchor={showDay}
        />
      )}
      <PlannerGrid
        days={days}
        view={view}
        visit={visit}
        hours={gridHours(blocks)}
        today={today}
        minute={minute}
        editable={editable}
        onOpen={(block) => setDialog({ kind: 'details', block })}
        onMove={({ occurrence }, day) => setDialog({ kind: 'move', occurrence, day })}
        onAdd={openNewOccurrence}
        onShowDay={(day) => showDay(day, 'day')}
      />
      <PlannerFoot days={days} editable={editable} />
      {dialog && (
        <PlannerDialogs
          dialog={dialog}
          show={setDialog}
          data={data}
          user={user}
          blocks={blocks}
          closures={closures}
          editable={editable}
          edit={edit}
          act={act}
        />
      )}
    </section>
  );
}
