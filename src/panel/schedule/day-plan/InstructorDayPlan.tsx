/*
 * Draws the instructor's home screen from one derived plan. dayPlan turns the loaded data, the
 * user and the current time into lists, and the greeting, the open tab and the quick actions all
 * read them through the same `shared` object. The chosen tab is state of the main component, so
 * TodayTab can move to the upcoming classes through a callback. Until the occurrences have
 * arrived, only a loading state is drawn.
 */
import { useState } from 'preact/hooks';
import { useEnabledModules } from '../../../core/modules';
import { type BootstrapData, firstName } from '../../../core/records';
import type { Navigate } from '../../../core/screen-props';
import { canRead, type SessionUser } from '../../../core/session';
import { formatDayKey, formatTime, longDay, useNow } from '../../../core/time';
import { Avatar, Icon, LinkButton, LoadingState, Notice, SegmentedTabs } from '../../../ui';
import { translate } from '../../../ui/translation';
import { attendanceLink, dayPlan, todayCountSentence } from './day-plan';
import type { DayPlanProps } from './day-plan-props';
import { NotesTab } from './NotesTab';
import { QuickActions } from './QuickActions';
import { TodayTab } from './TodayTab';
import { UpcomingTab } from './UpcomingTab';
import './day-plan.css';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  navigate: Navigate;
}

type Tab = 'today' | 'upcoming' | 'notes';

/** The instructor's home: what runs now, what comes next, and what is not marked yet. */
export function InstructorDayPlan({ data, user, navigate }: Props) {
  // The hooks stand above the early return, so they run in the same order whether or not the
  // occurrences are there yet.
  const now = useNow();
  const { enabled } = useEnabledModules();
  const [tab, setTab] = useState<Tab>('today');
  // A missing list means still loading; an empty one is an answer and goes on to the plan.
  if (!data.occurrences) {
    return (
      <div aria-busy="true">
        <LoadingState label={translate('Wczytywanie planu dnia')} />
      </div>
    );
  }

  // Worked out again on each render from the same `now` that the tabs receive, so the lists and
  // the cards judge a class at one moment.
  const plan = dayPlan(data, user, now);
  // `materials` needs the read right and a module not known to be off. While `enabled` is not
  // there, `undefined !== false` holds and the entries show; they go once a set without 'learning'
  // arrives.
  const shared: DayPlanProps = {
    data,
    plan,
    now,
    can: {
      participants: canRead(user, 'participants'),
      messages: canRead(user, 'messages'),
      schedule: canRead(user, 'schedule'),
      materials: canRead(user, 'learning') && enabled?.has('learning') !== false,
    },
    onOpen: ({ id }) => navigate(attendanceLink(id)),
  };
  // An empty list only means that nothing is planned to whoever may see the timetable.
  const isClosed = !shared.can.schedule && data.occurrences.length === 0;
  // Used twice, as tab captions and as the name of the panel. `satisfies` makes a tab without a
  // label a type error.
  const labels = {
    today: translate('Dzisiejsze zajęcia'),
    upcoming: translate('Nadchodzące'),
    notes: translate('Notatki'),
  } satisfies Record<Tab, string>;

  // Notes are tested before `isClosed`, so that tab still opens for a user without the timetable,
  // while the other two give way to the notice.
  return (
    <div class="dp">
      <Greeting user={user} isClosed={isClosed} {...shared} />
      <div class="dp-main">
        <SegmentedTabs
          label={translate('Plan prowadzącego')}
          value={tab}
          onChange={setTab}
          items={[
            { key: 'today', label: labels.today, count: plan.active.length },
            { key: 'upcoming', label: labels.upcoming },
            { key: 'notes', label: labels.notes },
          ]}
        />
        <div class="dp-panel" role="tabpanel" aria-label={labels[tab]}>
          {tab === 'notes' ? (
            <NotesTab {...shared} />
          ) : isClosed ? (
            <Notice icon="Lock">
              {translate('Nie masz dostępu do planu zajęć. Zwróć się do właściciela lub administratora.')}
            </Notice>
          ) : tab === 'today' ? (
            <TodayTab {...shared} onUpcoming={() => setTab('upcoming')} />
          ) : (
            <UpcomingTab {...shared} />
          )}
        </div>
      </div>
      <QuickActions {...shared} />
    </div>
  );
}

/**
 * With a closed timetable the count is left out, because a zero would read as a free day. An empty
 * first name gives the greeting without a name.
 */
function Greeting({ user, plan, can, isClosed }: DayPlanProps & { user: SessionUser; isClosed: boolean }) {
  const name = firstName(user.name);
  return (
    <header class="dp-hello">
      <div class="dp-who">
        <Avatar name={user.name} id={user.id} size={54} />
        <div>
          <h1>{name ? translate('Cześć, {0}!', name) : translate('Cześć!')}</h1>
          {!isClosed && <p>{todayCountSentence(plan.active.length)}</p>}
        </div>
      </div>
      <Banner plan={plan} />
      <p class="dp-date">
        {translate('Dziś, {0}', formatDayKey(plan.today, longDay))}
        {can.schedule && <LinkButton href="/panel/kalendarz">{translate('Kalendarz')}</LinkButton>}
      </p>
    </header>
  );
}

/** What asks for the instructor right now. */
function Banner({ plan: { live, next, toComplete } }: Pick<DayPlanProps, 'plan'>) {
  // The order of the checks is the priority. With one class running and another at 12:00, only the
  // running one is named. `next` holds classes of today only, so unmarked lists are mentioned here
  // once nothing of today is running or ahead. `plan.focus` ranks differently: there an unmarked
  // class comes before the next one.
  if (live) {
    return (
      <p class="dp-banner live">
        <i class="ov-dot pulse green" />
        <span>
          {translate('Teraz')} <b>{live.name}</b> · {translate('do {0}', formatTime(live.end))}
        </span>
      </p>
    );
  }
  if (next) {
    return (
      <p class="dp-banner">
        <Icon name="Timer" size={18} />
        <span>
          {translate('Następne: {0}', formatTime(next.start))} · <b>{next.name}</b>
        </span>
      </p>
    );
  }
  if (!toComplete.length) return null;
  return (
    <p class="dp-banner todo">
      <Icon name="ClipboardList" size={18} />
      <span>{translate('Obecność do uzupełnienia: {0}', toComplete.length)}</span>
    </p>
  );
}
