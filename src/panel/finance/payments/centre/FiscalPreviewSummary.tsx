import { useEffect, useRef } from 'preact/hooks';
import { formatMoney } from '../../../../core/money';
import { translate } from '../../../../ui/translation';
import type { FiscalPreview } from '../api';

export function FiscalPreviewSummary({ preview }: { preview: FiscalPreview }) {
  const { amount, tax, buyer, payload, configured, account, department_id } = preview;
  const summary = useRef<HTMLDivElement>(null);
  // On a phone it arrives below the fold, and must be seen before it is confirmed.
  useEffect(() => summary.current?.focus(), []);
  return (
    <div ref={summary} class="bc-preview" tabIndex={-1}>
      <p class="eyebrow">{translate('PODSUMOWANIE DO ZATWIERDZENIA')}</p>
      <h3>{translate('{0} brutto · PLN', formatMoney(amount))}</h3>
      <b>
        {payload?.seller_name} → {buyer?.name}
      </b>
      <p>
        {translate(
          'VAT: {0} · Konto: {1} · Dział: {2}',
          tax,
          configured ? (account ?? '') : translate('konto do podłączenia'),
          department_id || translate('do wybrania'),
        )}
      </p>
      <p>{translate('Data wystawienia: {0}. Termin: {1}.', payload?.issue_date ?? '–', payload?.payment_to ?? '–')}</p>
      <p class="footnote">
        {translate(
          'Dokument jest wystawiany przez API Fakturowni. Obsługa KSeF zależy od ustawień i statusu konta dostawcy; ten podgląd nie potwierdza wysyłki do KSeF.',
        )}
      </p>
    </div>
  );
}
