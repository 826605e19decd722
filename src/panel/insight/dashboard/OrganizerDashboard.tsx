/*
 * Puts the organizer's dashboard together from two sources: the trends requested here, and the
 * shared records and stats handed in by the caller. Most cards read one value, shown, which is the
 * loaded trends, else a fallback built from the shared records, else undefined, which means
 * loading. The week plan and the health card take their content from the props, so they do not
 * wait for the trends.
 */
import { useMemo } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useLoad } from '../../../core/hooks';
import { type BootstrapData, firstName } from '../../../core/records';
import type { Edit } from '../../../core/screen-props';
import { canRead, type SessionUser } from '../../../core/session';
import { formatDate, longDay } from '../../../core/time';
import { Button, LinkButton, Notice, ScreenHeader } from '../../../ui';
import { translate } from '../../../ui/translation';
import { useReloadWith } from '../reload-with';
import { loadTrends } from './api';
import { BranchesCard } from './BranchesCard';
import type { DashboardStats } from './dashboard-data';
import { dashboardFallback } from './fallback';
import { KpiTiles } from './KpiTiles';
import { OperationalHealthCard } from './OperationalHealthCard';
import { OverduePaymentsCard } from './OverduePaymentsCard';
import { StaffingGapsCard } from './StaffingGapsCard';
import { TodayAgendaCard } from './TodayAgendaCard';
import { WaitlistsCard } from './WaitlistsCard';
import { WeekPlanCard } from './WeekPlanCard';
import './dashboard.css';

interface Props {
  data: BootstrapData;
  stats: DashboardStats;
  user: SessionUser;
  edit: Edit;
}

/** The home of the organizer's office: how the organization is doing, what is owed, which classes lack somebody. */
export function OrganizerDashboard({ data, stats, user, edit }: Props) {
  const trends = useLoad(loadTrends, { key: 'trends' });
  useReloadWith(data, trends.follow);
  // Compared with undefined, so an error that is itself null or empty still counts.
  const failed = trends.error !== undefined;
  // Built only when the request failed and there are no trends to show. Trends that are still held
  // after a failed reload win over the fallback, and in the normal case this work is skipped.
  const fallback = useMemo(
    () => (failed && !trends.data ? dashboardFallback(data, stats, user) : undefined),
    [failed, trends.data, data, stats, user],
  );
  // As long as this is undefined, a hidden status line tells screen readers that the dashboard is
  // loading.
  const shown = trends.data ?? fallback;
  const addClass = () => edit('occurrences');

  // An empty first name leads to the greeting without a name.
  const name = firstName(user.name);
  const today = formatDate(Date.now(), { ...longDay, year: 'numeric' });
  // The notice follows the degraded flag of whatever is shown, so it also appears when the server
  // answered but marked its own data as degraded. The week plan is there for users who may read
  // the schedule, and also for others whose records already contain classes.
  return (
    <>
      <ScreenHeader
        title={name ? translate('Witaj, {0}!', name) : translate('Witaj!')}
        subtitle={joinFacts(today, user.tenant_name)}
        action={
          <Button type="button" icon="Plus" onClick={addClass}>
            {translate('Dodaj zajęcia')}
          </Button>
        }
      />
      {!shown && (
        <p class="sr-only" role="status">
          {translate('Wczytywanie pulpitu…')}
        </p>
      )}
      {shown?.degraded && (
        <Notice
          tone="amber"
          icon="WifiOff"
          live="status"
          action={
            <LinkButton busy={trends.loading} onClick={() => void trends.reload()}>
              {translate('Spróbuj ponownie')}
            </LinkButton>
          }
        >
          {translate('Trendy są chwilowo niedostępne — pokazujemy bieżące dane z panelu.')}
        </Notice>
      )}
      <KpiTiles data={shown} role={user.role} />
      {(canRead(user, 'schedule') || !!data.occurrences?.length) && <WeekPlanCard data={data} onAdd={addClass} />}
      <div class="db-pair">
        <OverduePaymentsCard data={shown} />
        <StaffingGapsCard data={shown} shared={data} />
        <WaitlistsCard data={shown} />
        <BranchesCard data={shown} />
      </div>
      <div class="db-pair wide-left">
        <TodayAgendaCard data={shown} shared={data} />
        <OperationalHealthCard health={stats.health} />
      </div>
    </>
  );
}
