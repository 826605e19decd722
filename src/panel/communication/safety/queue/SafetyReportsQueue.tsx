/*
 * Lists safety reports page by page in three views and opens one at a time in `ReportDialog`. The
 * view and page form the key of the loaded data, so changing either one asks for another list. A
 * row hands its report to the dialog, and a decision made there closes the dialog and reloads the
 * same page. Loading, failure, an empty queue and rows each have their own display.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useLoad } from '../../../../core/hooks';
import { entryOf } from '../../../../core/tables';
import { formatDate } from '../../../../core/time';
import {
  Button,
  Card,
  ChipGroup,
  Icon,
  type IconName,
  LinkButton,
  LoadFailure,
  QuietLine,
  Skeleton,
} from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { loadSafetyQueue, type SafetyQueueView } from '../api';
import { type Pair, type SafetyReport, safetyKindLabel, safetyReasonLabel, safetyStateLabel } from '../report';
import { ReportDialog } from './ReportDialog';

/**
 * Pairs each view's id, which is sent to `loadSafetyQueue`, with its label; the order here is the
 * order of the chips.
 */
const views: [SafetyQueueView, Pair][] = [
  ['active', ['Do rozpatrzenia', 'Open']],
  ['appeals', ['Odwołania', 'Appeals']],
  ['closed', ['Zamknięte', 'Closed']],
];

/** The reports of all organizations, for the platform's operators. */
export function SafetyReportsQueue() {
  const pair = useLanguagePair();
  // Kept in one object so that a change of view also goes back to page 0. Page 3 of one view need
  // not exist in another.
  const [{ view, page }, show] = useState({ view: 'active' as SafetyQueueView, page: 0 });
  // The report as it was when its row was clicked. A reload of the queue does not replace it while
  // the dialog is open.
  const [opened, setOpened] = useState<SafetyReport>();
  // The second page of appeals has the key `appeals 1`, since pages count from 0.
  const queue = useLoad(() => loadSafetyQueue(view, page), { key: `${view} ${page}` });
  const { loading } = queue;
  // Undefined means that there is no data, which is not the same as an empty page: without data
  // the skeleton shows during loading, and after a failure just the failure note remains.
  const reports = queue.data?.items;
  // False during loading, so Next cannot skip ahead on the answer for the previous page. Beyond
  // page 0 the bar stays even when nothing follows, which keeps the way back.
  const hasMore = !loading && !!queue.data?.has_more;

  return (
    <Card
      className="promotion-contract"
      icon="ShieldCheck"
      title={pair('Zgłoszenia bezpieczeństwa', 'Safety reports')}
      subtitle={pair(
        'Zgłoszenia są prywatne. Dostęp do fragmentu treści zapisuje się w dzienniku. Odwołanie rozpatruje drugi operator.',
        'Reports are private. Opening a content excerpt is audited. A different operator reviews each appeal.',
      )}
    >
      <div class="safety-bar">
        <div class="safety-views">
          <ChipGroup
            label={pair('Widok kolejki', 'Queue view')}
            options={views.map(([id, label]) => ({ id, title: pair(...label) }))}
            value={view}
            onValue={(view) => show({ view, page: 0 })}
          />
        </div>
        <LinkButton icon="RefreshCw" onClick={() => queue.reload()}>
          {pair('Odśwież kolejkę', 'Refresh queue')}
        </LinkButton>
      </div>
      <LoadFailure small of={queue} />
      {!reports ? (
        loading && <Skeleton shape="rows" label={pair('Wczytywanie…', 'Loading…')} />
      ) : reports.length ? (
        <ul class="promotion-list rows">
          {reports.map((report) => (
            <ReportRow key={report.id} report={report} onOpen={() => setOpened(report)} />
          ))}
        </ul>
      ) : (
        <QuietLine>{pair('Kolejka jest pusta.', 'The queue is empty.')}</QuietLine>
      )}
      {(page > 0 || hasMore) && (
        <div class="safety-bar">
          <Button secondary small disabled={loading || !page} onClick={() => show({ view, page: page - 1 })}>
            {pair('Poprzednia', 'Previous')}
          </Button>
          <Button secondary small disabled={!hasMore} onClick={() => show({ view, page: page + 1 })}>
            {pair('Następna', 'Next')}
          </Button>
        </div>
      )}
      {opened && (
        <ReportDialog
          report={opened}
          onClose={() => setOpened(undefined)}
          onDecided={() => {
            // The reload follows because the decision may have moved the report to another view.
            setOpened(undefined);
            void queue.reload();
          }}
        />
      )}
    </Card>
  );
}

/**
 * `satisfies` makes a kind added to the type fail to compile until it has an icon. A kind known
 * only to the server still renders, with the `Flag` icon from the row's fallback.
 */
const kindIcons = { message: 'MessageCircle', announcement: 'Megaphone', ai: 'Sparkles' } satisfies Record<
  SafetyReport['kind'],
  IconName
>;

/**
 * The appeal mark appears only while the appeal is pending; a settled one leaves the row as it
 * was. The whole row is one button, so a click anywhere on it opens the report.
 */
function ReportRow({ report, onOpen }: { report: SafetyReport; onOpen: () => void }) {
  const pair = useLanguagePair();
  const { kind, organisation, state, created_at, reason, appeal } = report;
  return (
    <li>
      <button type="button" class="row" onClick={onOpen}>
        <Icon name={entryOf(kindIcons, kind) ?? 'Flag'} />
        <span class="grow">
          <b>{joinFacts(safetyKindLabel(pair, kind), organisation, safetyStateLabel(pair, state))}</b>
          <small>
            {formatDate(created_at)} · {safetyReasonLabel(pair, reason)}
            {appeal?.state === 'pending' && ` · ${pair('Odwołanie', 'Appeal')}`}
          </small>
        </span>
        <Icon name="ChevronRight" size={18} />
      </button>
    </li>
  );
}
