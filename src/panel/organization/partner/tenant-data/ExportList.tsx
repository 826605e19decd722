/*
 * Renders the exports of an organization as rows, or an invitation to prepare the first one. It
 * holds no state: a click hands the export to the parent, which does the download and supplies the
 * new items. A row offers its file only while the export is ready.
 */
import { Button, EmptyState, Pill, Row } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import { formatPartnerStamp } from '../stamp';
import type { TenantExport } from './api';
import { exportSize } from './rules';

interface Props {
  items: TenantExport[];
  busy: boolean;
  onDownload: (item: TenantExport) => void;
}

export function ExportList({ items, busy, onDownload }: Props) {
  if (items.length === 0) {
    return (
      <EmptyState
        icon="Download"
        title={translate('Brak eksportów')}
        text={translate('Przygotuj pierwszy eksport, aby pobrać kopię danych organizacji.')}
      />
    );
  }
  // The count of records picks the Polish plural form and also fills {1}, so both places need the
  // same fallback to 0. With 2048 bytes, 3 records and 2 downloads the detail reads "2 KB · 3
  // rekordy · pobrań: 2", followed by the expiry.
  return (
    <ul class="rows pa-rows">
      {items.map((item) => {
        // Decides the pill and the button together, so a row marked as expired cannot offer a
        // download.
        const ready = item.status === 'ready';
        return (
          <Row
            key={item.id}
            title={
              <>
                {formatPartnerStamp(item.created_at)}{' '}
                <Pill tone={ready ? 'green' : 'muted'}>{translate(ready ? 'Gotowy' : 'Wygasł')}</Pill>
              </>
            }
            detail={translate(
              polishForm(
                item.counts?.entities ?? 0,
                '{0} · {1} rekord · pobrań: {2} · ważny do {3}',
                '{0} · {1} rekordy · pobrań: {2} · ważny do {3}',
                '{0} · {1} rekordów · pobrań: {2} · ważny do {3}',
              ),
              exportSize(item.size_bytes),
              item.counts?.entities ?? 0,
              item.download_count,
              formatPartnerStamp(item.expires_at),
            )}
            actions={
              ready && (
                <Button type="button" secondary small icon="Download" disabled={busy} onClick={() => onDownload(item)}>
                  {translate('Pobierz JSON')}
                </Button>
              )
            }
          />
        );
      })}
    </ul>
  );
}
