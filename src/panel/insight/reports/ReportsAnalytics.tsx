/*
 * Runs the report screen: it holds the chosen period and branch, turns them into a query, loads
 * the report for that query and hands both to the filters, the body and the downloads. The query
 * is the key of the load as well as what the downloads are asked for with, so a change of either
 * choice reaches them together. What is drawn then depends on whether a report is there, is empty
 * or has failed to load.
 */
import { useEffect, useState } from 'preact/hooks';
import { errorStatus, errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, LinkButton, Notice, PanelEmptyState, ScreenHeader, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { useReloadWith } from '../reload-with';
import { loadReport, reportQuery } from './api';
import { ReportExportsCard } from './cards/ReportExportsCard';
import { comparisonText, formatPeriodRange, storedPeriod, storePeriod } from './periods';
import { ReportBody } from './ReportBody';
import { ReportFilters } from './ReportFilters';
import type { ReportPeriod, ReportPeriodKey } from './report';
import './reports.css';

interface Props {
  data: BootstrapData;
  user: SessionUser;
}

/** How the organization did in a period. The last good report stays on the screen until another has come. */
export function ReportsAnalytics({ data, user }: Props) {
  // storedPeriod is passed as a function, so it is called for the first draw only; choosePeriod
  // stores each later choice.
  const [period, setPeriod] = useState(storedPeriod);
  const [branchId, setBranchId] = useState('');
  const query = reportQuery(period, branchId);
  // While a new query loads, `report` still belongs to the old one. The tabs show the new choice
  // at once, but the ranges in the header come from report.period and change when the new report
  // arrives.
  const records = useLoad(() => loadReport(query), { key: query, onChange: 'keep' });
  const { data: report, loading, error, reload } = records;
  useReloadWith(data, records.follow);

  // A 404 is taken as a missing branch only when one was asked for. Clearing the branch changes
  // the query, which loads the report for all branches.
  const isBranchGone = !!branchId && errorStatus(error) === 404;
  useEffect(() => {
    if (isBranchGone) setBranchId('');
  }, [isBranchGone]);
  // A missing branch does not count as a failure, or an alert would show just before the reload
  // that mends it. A retry in progress hides the notice as well.
  const failed = error !== undefined && !loading && !isBranchGone;

  const choosePeriod = (next: ReportPeriodKey) => {
    storePeriod(next);
    setPeriod(next);
  };

  // The notice is amber while an older report stays below it, and red with the error's own text
  // when there is nothing else to show.
  return (
    <>
      <ScreenHeader
        title={translate('Raporty i analizy')}
        subtitle={
          report?.period ? (
            <PeriodRanges {...report.period} />
          ) : (
            translate('Przychody, frekwencja, obłożenie i należności Twojej organizacji')
          )
        }
      />
      <div class="block">
        <ReportFilters
          report={report}
          period={period}
          onPeriod={choosePeriod}
          branches={report?.branches ?? data.branches ?? []}
          branchId={branchId}
          onBranch={setBranchId}
        />
        <p class="sr-only" role="status">
          {loading && translate('Wczytywanie raportu…')}
        </p>
        {failed && (
          <Notice
            tone={report ? 'amber' : 'red'}
            icon="WifiOff"
            live="alert"
            action={<LinkButton onClick={() => void reload()}>{translate('Spróbuj ponownie')}</LinkButton>}
          >
            {report
              ? translate('Nie udało się odświeżyć raportu — pokazujemy ostatnie dane.')
              : errorText(error, translate('Nie udało się wczytać raportu.'))}
          </Notice>
        )}
        <div class="screen rp-report" aria-busy={loading}>
          {!report ? (
            loading && <Skeleton shape="page" />
          ) : report.empty ? (
            <NothingToReport />
          ) : (
            <ReportBody
              report={report}
              query={query}
              comparison={comparisonText(report.period, period)}
              role={user.role}
            />
          )}
          {(report || failed) && <ReportExportsCard report={report} query={query} />}
        </div>
      </div>
    </>
  );
}

/**
 * The end of the period is formatted as inclusive only when to_date is set; the comparison range
 * has an exclusive end in both cases.
 */
function PeriodRanges({ from, to, to_date, compare_from, compare_to }: ReportPeriod) {
  return (
    <>
      {formatPeriodRange(from, to, to_date ? 'inclusive' : 'exclusive')} ·{' '}
      <span class="rp-comparison">
        {translate('porównanie: {0}', formatPeriodRange(compare_from, compare_to, 'exclusive'))}
      </span>
    </>
  );
}

function NothingToReport() {
  return (
    <PanelEmptyState
      icon="ChartNoAxesCombined"
      title={translate('Raporty pojawią się wraz z pierwszymi danymi')}
      text={translate(
        'Dodaj grupy, uczestników i zajęcia. Analizy wyliczamy wyłącznie z danych Twojej organizacji — bez przykładowych liczb.',
      )}
      action={<Button href="/panel/grupy">{translate('Dodaj pierwszą grupę')}</Button>}
    />
  );
}
