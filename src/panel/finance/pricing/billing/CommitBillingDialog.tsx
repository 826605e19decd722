import { useEffect } from 'preact/hooks';
import { errorCode, errorText } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useAction } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { distinctName } from '../../../../core/namesakes';
import type { BootstrapData } from '../../../../core/records';
import { ConfirmDialog, Detail, LinkButton, Notice, SumList } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { DialogOutlets } from '../PricingDialog';
import { formatMonthLabel, formatReduction, pricingErrorText } from '../wording';
import { type BillingResult, commitBilling } from './api';
import { chargeCount, groupsWithoutClasses } from './charge';
import type { PreparedRun } from './preview';

const mostNamed = 5;

interface Props extends PreparedRun, DialogOutlets {
  data: BootstrapData;
  onIssued: (result: BillingResult) => void;
  /** Nothing was issued, because the preview no longer holds. */
  onStale: (message: string) => void;
}

export function CommitBillingDialog({ preview, requestKey, data, save, onIssued, onStale, onClose }: Props) {
  const { run, busy, error } = useAction();
  const { new_count = 0, invoices = 0, discounts, amount } = preview.totals ?? {};
  const idle = groupsWithoutClasses(preview, data).map(distinctName);
  const unnamed = idle.length - mostNamed;
  const fallback = translate('Nie udało się wystawić należności.');

  const issue = () =>
    save(() => commitBilling(preview, requestKey), {
      notice: '',
      onSaved(result) {
        onClose();
        onIssued(result);
      },
    });
  useEffect(() => {
    if (errorCode(error) === 'PREVIEW_CHANGED') onStale(errorText(error, fallback));
  }, [error]);

  return (
    <ConfirmDialog
      title={translate('Wystaw należności · {0}', formatMonthLabel(preview.month))}
      cancelLabel={translate('Wróć do podglądu')}
      submitLabel={translate('Wystaw {0}', chargeCount(new_count))}
      busyLabel={translate('Wystawianie…')}
      busy={!!busy}
      error={error !== undefined && pricingErrorText(error, fallback)}
      onSubmit={() => run(issue)}
      onClose={onClose}
    >
      <SumList>
        <Detail label={translate('Należności')}>{new_count}</Detail>
        <Detail label={translate('Dokumenty do zapłaty')}>{invoices}</Detail>
        <Detail label={translate('Rabaty')}>
          <span class="is-gain">{formatReduction(discounts)}</span>
        </Detail>
        <Detail total label={translate('Łącznie do zapłaty')}>
          {formatMoney(amount)}
        </Detail>
      </SumList>
      {idle.length > 0 && (
        <Notice tone="amber">
          {translate('Bez zaplanowanych zajęć w tym miesiącu: {0}', joinFacts(...idle.slice(0, mostNamed)))}
          {unnamed > 0 && ` ${translate('i {0} więcej', unnamed)}`}
        </Notice>
      )}
      <p class="footnote">
        {translate(
          'Należności trafią do zakładki Płatności z terminami z podglądu. Ponowne wystawienie za ten sam okres pominie osoby, które mają już naliczenie.',
        )}
      </p>
      <Notice icon="BellRing">
        {translate(
          'Opiekunowie otrzymają powiadomienie o każdej nowej należności zgodnie z ustawieniami przypomnień o płatnościach.',
        )}{' '}
        {!busy && <LinkButton href="/panel/powiadomienia">{translate('Ustawienia powiadomień')}</LinkButton>}
      </Notice>
    </ConfirmDialog>
  );
}
