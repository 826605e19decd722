/*
 * Shows the terms as the server returned them and holds the button that orders the invoice. All it
 * displays comes from the preview; its only own state is a reference to its box, used on mounting
 * to move focus and view there. The label and the disabled state of the button both follow from
 * the preview's flags.
 */
import { useEffect, useRef } from 'preact/hooks';
import { formatMoney } from '../../../../core/money';
import { Button, bringIntoView } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { FiscalPreview } from '../api';

interface Props {
  preview: FiscalPreview;
  issuing: boolean;
  /**
   * True in more cases than issuing, which only turns on the button's progress sign.
   */
  disabled: boolean;
  onIssue: () => void;
}

function issueLabel({ synthetic, configured }: FiscalPreview): string {
  // Tested first, so a sample organization reads that issuing is off even when its account is
  // connected.
  if (synthetic) return translate('Przykład · wystawianie faktur wyłączone');
  return translate(configured ? 'Zatwierdzam dane i zlecam wystawienie' : 'Połącz Fakturownię, aby wystawić fakturę');
}

/** Its button is not in the dialog's foot, where an impatient second press for the preview would land on it. */
export function FiscalPreviewSummary({ preview, issuing, disabled, onIssue }: Props) {
  const { amount, tax, buyer, payload, configured, account, department_id } = preview;
  const summary = useRef<HTMLDivElement>(null);
  // On a phone it arrives below the fold, and must be seen before it is confirmed.
  useEffect(() => {
    // Focus alone would make the browser jump, so its scrolling is suppressed and left to the next
    // call. The box can take focus from code through tabIndex -1 without becoming a stop for the
    // Tab key. With no dependencies this runs once per mount, not for a preview that replaces
    // another in place.
    summary.current?.focus({ preventScroll: true });
    bringIntoView(summary.current);
  }, []);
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
      <Button
        type="button"
        icon="ReceiptText"
        busy={issuing}
        disabled={disabled || preview.synthetic || preview.existing || !configured}
        onClick={onIssue}
      >
        {issueLabel(preview)}
      </Button>
    </div>
  );
}
