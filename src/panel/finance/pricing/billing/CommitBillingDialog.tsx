/*
 * Asks for a last confirmation before a preview is turned into real charges, showing its sums and
 * warning of groups that may have been forgotten. Confirming sends the preview together with its
 * request key through the tab's save. Success closes the dialog and hands the result to the tab. A
 * failure stays in the dialog, except for a preview that has changed, which is passed to the tab
 * so it can load a new one.
 */
import { useEffect } from 'preact/hooks';
import { errorCode, errorText } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useAction } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { distinctName } from '../../../../core/namesakes';
import type { BootstrapData, Group } from '../../../../core/records';
import { ConfirmDialog, Detail, LinkButton, Notice, SumList } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { DialogOutlets } from '../PricingDialog';
import type { Tariff } from '../tariffs/api';
import { formatMonthLabel, formatReduction, pricingErrorText } from '../wording';
import { type BillingResult, commitBilling } from './api';
import { chargeCount, groupsWithoutClasses, groupsWithoutTariff, skipReasonLabel } from './charge';
import type { PreparedRun } from './preview';

const mostNamed = 5;

function listNames(groups: readonly Group[]): string {
  // Counts the groups beyond the first five. Seven groups give five names and "i 2 więcej"; with
  // five or fewer the number is zero or negative and no ending is added.
  const unnamed = groups.length - mostNamed;
  const named = joinFacts(...groups.slice(0, mostNamed).map(distinctName));
  return unnamed > 0 ? `${named} ${translate('i {0} więcej', unnamed)}` : named;
}

interface Props extends PreparedRun, DialogOutlets {
  data: BootstrapData;
  /** The active ones. */
  tariffs: readonly Tariff[];
  onIssued: (result: BillingResult) => void;
  /** Nothing was issued, because the preview no longer holds. */
  onStale: (message: string) => void;
}

export function CommitBillingDialog({ preview, requestKey, data, tariffs, save, onIssued, onStale, onClose }: Props) {
  const { run, busy, error } = useAction();
  // Totals may be absent as a whole or in part. The two counts then read as 0, while the amounts
  // are left to their formatters.
  const { new_count = 0, invoices = 0, discounts, amount } = preview.totals ?? {};
  const idle = listNames(groupsWithoutClasses(preview, data));
  const leftOut = listNames(groupsWithoutTariff(preview, tariffs, data));
  const fallback = translate('Nie udało się wystawić należności.');

  // The request key belongs to the prepared run, so a second try from the same dialog sends the
  // same key. The server can then answer with the earlier result instead of issuing twice. A new
  // key for each try would lose that.
  const issue = () =>
    save(() => commitBilling(preview, requestKey), {
      notice: '',
      // The notice above is empty because the tab words its own from the result passed on here.
      onSaved(result) {
        onClose();
        onIssued(result);
      },
    });
  // The tab's state is changed from an effect, since that must not happen while this dialog is
  // being drawn. It depends on the error alone: callbacks that are new on each draw would
  // otherwise report the same failure again and again.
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
      {idle && <Notice tone="amber">{translate('Bez zaplanowanych zajęć w tym miesiącu: {0}', idle)}</Notice>}
      {leftOut && <Notice tone="amber">{`${skipReasonLabel('outside_period')}: ${leftOut}`}</Notice>}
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
