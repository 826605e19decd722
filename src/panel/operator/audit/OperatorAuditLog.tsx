/*
 * Shows the operator's audit log with a text search, a filter for platform actions and loading of
 * older entries. The two inputs form the criteria, whose JSON text keys both the first page and
 * the paging, so the two always belong to the same query. The first page loads through one hook
 * and its data feeds the other, which supplies the joined list. Errors of the first load and of
 * older pages are shown in separate places.
 */
import { useState } from 'preact/hooks';
import { usePaging } from '../../../core/hooks';
import { labelOf } from '../../../core/labels';
import { CheckField, FilterBar, PanelEmptyState, Row, SearchField, ShowMore } from '../../../ui';
import { translate } from '../../../ui/translation';
import { formatOperationError } from '../centre/format';
import { Moment } from '../centre/Moment';
import { ResourceState } from '../centre/ResourceState';
import { useAppliedQuery, usePlatformResource } from '../centre/resource';
import { loadOperatorAudit } from './api';
import { actionLabels, describeAuditDetail } from './entry';

export function OperatorAuditLog() {
  // What the search field displays; requests use the value that useAppliedQuery derives from it.
  const [typed, setTyped] = useState('');
  const [onlyPlatform, setOnlyPlatform] = useState(false);
  // This object is new on each render, so it cannot be compared by identity. Its JSON text stays
  // equal while the content does, for example {"q":"flag","onlyPlatform":true}.
  const criteria = { q: useAppliedQuery(typed), onlyPlatform };
  // The first page goes at once with its criteria, and its cursor and older pages with it.
  const key = JSON.stringify(criteria);
  const first = usePlatformResource(() => loadOperatorAudit(criteria), { key, onChange: 'clear' });
  // The cursor goes in as before, with the same criteria as the first page; other criteria would
  // mix entries of two queries in one list.
  const log = usePaging(first.data, (before) => loadOperatorAudit(criteria, before), key);

  // The empty message also requires first.data, so that an empty list during loading or after a
  // failed first load is not reported as "no entries".
  return (
    <section class="block">
      <FilterBar>
        <SearchField
          label={translate('Szukaj działania')}
          placeholder={translate('Np. flag, notice')}
          maxLength={80}
          value={typed}
          onValue={setTyped}
        />
        <CheckField label={translate('Tylko działania platformy')} checked={onlyPlatform} onValue={setOnlyPlatform} />
      </FilterBar>
      <p class="footnote">
        {translate(
          'Dziennik organizacji operatora wraz z działaniami platformy (komunikaty, flagi). W działaniach spoza platformy widoczny jest wyłącznie rodzaj i czas.',
        )}
      </p>
      <ResourceState of={first} label={translate('Wczytywanie dziennika')} />
      {first.data && log.items.length === 0 && (
        <PanelEmptyState
          icon="History"
          title={translate('Brak wpisów')}
          text={translate('Nie ma wpisów spełniających wybrane kryteria.')}
        />
      )}
      {log.items.length > 0 && (
        <ol class="card rows pc-log">
          {log.items.map((entry) => (
            <Row
              key={entry.id}
              title={labelOf(actionLabels, entry.action)}
              detail={describeAuditDetail(entry)}
              end={<Moment at={entry.created_at} />}
            >
              {entry.actor && <small>{entry.actor}</small>}
            </Row>
          ))}
        </ol>
      )}
      <ShowMore
        label={translate(log.loadingMore ? 'Wczytywanie…' : 'Wczytaj starsze wpisy')}
        more={log.hasMore}
        busy={log.loadingMore}
        error={formatOperationError(log.error)}
        onMore={log.loadMore}
      />
    </section>
  );
}
