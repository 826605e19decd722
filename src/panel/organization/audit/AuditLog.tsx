/*
 * Shows the organization's audit log with filters, a CSV export and older events on demand. The
 * filters form one key: a change of it loads a new first page, and paging adds older pages to that
 * one. The choices of area and person and the total come from the last page that arrived, not from
 * a request of their own. Rows share one open id, so at most one entry shows its details.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useForm, useLoad, usePaging } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { formatNumber } from '../../../core/numbers';
import { entryOf } from '../../../core/tables';
import {
  ExportDownloadButton,
  Icon,
  IntroFigure,
  LoadingState,
  PanelEmptyState,
  ScreenIntro,
  ScreenOutcome,
  SelectField,
  ShowMore,
  TextField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { AuditRow } from './AuditRow';
import { type AuditFilters, type AuditPage, auditExportPath, loadAuditPage } from './api';
import { moduleLabels } from './labels';
import './audit.css';

/** Who changed what in the organization, and when. */
export function AuditLog() {
  // Each filter starts empty, which lets everything pass. The field names are those of the query,
  // so renaming one changes the request.
  const { form: filters, field } = useForm<AuditFilters>({ q: '', module: '', actor: '', from: '', to: '' });
  // The id of the entry whose details are open, "" for none.
  const [openId, setOpenId] = useState('');
  // Filters as text, so that equal values give an equal key even when the form object is a new
  // one. Both the first page and the paging depend on it and must get the same key.
  const key = JSON.stringify(filters);
  // The former rows stay on screen while changed filters load, so the list does not give way to
  // the loading state with each letter typed.
  const first = useLoad(() => loadAuditPage(filters), { key, onChange: 'keep' });
  // The cursor goes in as before, together with the current filters; the first page is the same
  // request without a cursor.
  const paging = usePaging(first.data, (before) => loadAuditPage(filters, before), key);

  // Before the first page there is nothing to choose from but "all", and the total is undefined.
  const { modules = [], actors = [], total } = paging.lastPage ?? {};
  const loading = first.loading || paging.loadingMore;
  // An old error is hidden while a new try runs. The error of the first page goes before that of
  // an older one, and with either the empty state stays away, as a failure does not mean that no
  // events exist.
  const failure = loading ? undefined : (first.error ?? paging.error);
  // After a failed change of the filters the cursor still belongs to the former ones.
  const showOlder = first.error === undefined ? paging.loadMore : first.reload;

  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('BEZPIECZEŃSTWO I ZGODNOŚĆ')}
        title={translate('Dziennik zdarzeń')}
        text={translate(
          'Każda istotna zmiana w organizacji: kto, co i kiedy. Zapisujemy wyłącznie metadane — bez haseł i treści dokumentów.',
        )}
        aside={<IntroFigure value={formatNumber(total)} label={translate('zdarzeń w historii')} />}
      />
      <div class="block">
        <search class="card al-filters" aria-label={translate('Dziennik zdarzeń')}>
          <TextField
            label={translate('Szukaj')}
            placeholder={translate('Działanie, osoba lub identyfikator')}
            autoComplete="off"
            {...field('q')}
          />
          <SelectField
            label={translate('Obszar')}
            options={[{ value: '', label: translate('Wszystkie obszary') }, ...modules.map(moduleOption)]}
            {...field('module')}
          />
          <SelectField
            label={translate('Osoba')}
            options={[{ value: '', label: translate('Wszystkie osoby') }, ...nameOptions(actors)]}
            {...field('actor')}
          />
          <TextField type="date" label={translate('Od')} {...field('from')} />
          <TextField type="date" label={translate('Do')} {...field('to')} />
          <ExportDownloadButton
            className="button secondary"
            path={auditExportPath(filters)}
            name="dziennik-zdarzen.csv"
          >
            <Icon name="Download" size={18} />
            {translate('Eksport CSV')}
          </ExportDownloadButton>
        </search>
        <ScreenOutcome error={failureText(failure)} notice="" busy={false} />
        {paging.items.length > 0 ? (
          <div class="card">
            <ol class="rows al-entries" aria-busy={loading}>
              {paging.items.map((entry) => (
                <AuditRow key={entry.id} entry={entry} isOpen={entry.id === openId} onOpen={setOpenId} />
              ))}
            </ol>
            <ShowMore
              label={translate(loading ? 'Wczytywanie…' : 'Pokaż starsze zdarzenia')}
              more={paging.hasMore}
              busy={loading}
              onMore={showOlder}
            />
          </div>
        ) : loading ? (
          <LoadingState />
        ) : (
          failure === undefined && (
            <PanelEmptyState
              icon="History"
              title={translate('Brak zdarzeń dla wybranych filtrów')}
              text={translate('Zmień zakres dat lub obszar, aby zobaczyć historię zmian.')}
            />
          )
        )}
      </div>
    </div>
  );
}

function moduleOption({ module, n }: AuditPage['modules'][number]) {
  // A module "session" with 12 events reads "Sesje (12)". One without a label keeps its key,
  // underscores included: "tenant_deletion (4)".
  return { value: module, label: `${entryOf(moduleLabels, module) ?? module} (${n})` };
}
