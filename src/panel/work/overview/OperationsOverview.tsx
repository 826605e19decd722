/*
 * Shows the office's daily overview: a tile with the open count for each board, then the alerts
 * that need attention. One load supplies the counts, the alerts, the explanation of the method and
 * the time of the snapshot. Making a task goes through the same screen record hook as loading, so
 * its error, notice and busy state appear in the shared outcome area at the top. The alert's key
 * ties the write to its card: it goes in as the name of the write and comes back as busy.
 */
import { useScreenRecords } from '../../../core/hooks';
import { formatNumber } from '../../../core/numbers';
import {
  Block,
  Button,
  Figures,
  FilterBar,
  Icon,
  LinkButton,
  LongList,
  PanelEmptyState,
  Pill,
  RecordGrid,
  ScreenIntro,
  ScreenOutcome,
  Skeleton,
  StatTile,
} from '../../../ui';
import { text, translate, translateServerMessage } from '../../../ui/translation';
import { createAlertTask, loadOperations, type OperationsAlert } from '../api';
import { workKinds } from '../kinds';
import { deadlineText } from '../work-item';
import { AlertCard } from './AlertCard';
import '../work.css';

/**
 * The two names differ for support: count picks the number from data.counts, where it is called
 * tickets, and kind picks the icon from workKinds. The const assertion keeps them as literal
 * types, so both lookups are checked by the compiler; as plain strings they would not be.
 */
const boards = [
  { count: 'leads', kind: 'leads', label: text('Aktywne kontakty'), path: '/panel/crm' },
  { count: 'tickets', kind: 'support', label: text('Otwarte zgłoszenia'), path: '/panel/pomoc?widok=zgloszenia' },
  { count: 'tasks', kind: 'tasks', label: text('Zadania w toku'), path: '/panel/zadania' },
] as const;

/** The start of the office's day: what is open, and which of it has waited too long. */
export function OperationsOverview() {
  const overview = useScreenRecords(loadOperations, { key: 'operations' });
  // Here busy is a name and not a boolean: it is compared with alert.key in each card, and turned
  // into a boolean for the outcome area.
  const { data, busy, error, loading } = overview;
  // The write must be named after alert.key, since AlertCard finds out by that name whether it is
  // the one being saved. A shared name for all alerts would leave every card without its saving
  // text.
  const createTask = (alert: OperationsAlert) =>
    overview.write(() => createAlertTask(alert), {
      name: alert.key,
      notice: text('Zadanie jest na Twojej liście. Kolejne kliknięcie nie utworzy drugiego otwartego zadania.'),
    });

  // Without data there is a skeleton while loading, and the outcome area offers the refresh link;
  // once data is there, the refresh button sits beside the alerts instead, so the two are not
  // shown together. An empty alert list is a good result and gets its own message, while the tiles
  // above it stay.
  return (
    <div class="screen work-overview">
      <ScreenIntro
        eyebrow={translate('TWÓJ DZIEŃ. DOBRZE ZORGANIZOWANY.')}
        title={translate('Najpierw to, co potrzebuje Ciebie.')}
        text={translate('Kontakty czekające na rozmowę, zgłoszenia bez odpowiedzi i zadania po terminie.')}
        aside={<Icon name="Activity" size={44} className="intro-aside" />}
      />
      <ScreenOutcome
        error={error}
        notice={overview.notice}
        busy={!!busy}
        action={!data && <LinkButton onClick={() => overview.reload()}>{translate('Odśwież')}</LinkButton>}
      />
      {!data && loading && <Skeleton shape="cards" label={translate('Wczytywanie…')} />}
      {data && (
        <>
          <Figures look="small">
            {boards.map(({ count, kind, label, path }) => (
              <StatTile
                key={kind}
                icon={workKinds[kind].icon}
                tone="purple"
                label={translate(label)}
                href={path}
                value={
                  <span class="work-line">
                    {formatNumber(data.counts[count])}
                    <Icon name="ArrowRight" size={16} />
                  </span>
                }
              />
            ))}
          </Figures>
          <Block>
            <FilterBar
              tabs={
                <h2 class="work-line">
                  {translate('Wymagają uwagi ')}
                  <Pill tone="gold">{data.alerts.length}</Pill>
                </h2>
              }
            >
              <Button type="button" secondary icon="RefreshCw" onClick={() => overview.reload()}>
                {translate('Odśwież')}
              </Button>
              <p class="footnote">
                {translateServerMessage(data.method)} {translate('Stan z {0}.', deadlineText(data.at))}
              </p>
            </FilterBar>
            {data.alerts.length === 0 ? (
              <PanelEmptyState
                icon="CircleCheck"
                title={translate('Wszystko w swoim czasie')}
                text={translate('Brak zaległych kontaktów, pierwszych odpowiedzi i zadań w tym widoku.')}
              />
            ) : (
              <RecordGrid>
                <LongList
                  rows={data.alerts}
                  draw={(alert) => (
                    <AlertCard key={alert.key} alert={alert} busy={busy} onCreateTask={() => createTask(alert)} />
                  )}
                />
              </RecordGrid>
            )}
          </Block>
        </>
      )}
    </div>
  );
}
