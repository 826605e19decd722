/*
 * Renders a transfer preview from top to bottom: seat figures, a notice with the outcome, and the
 * money. All of it derives from the one `preview` object, without state or requests. The money
 * part appears only for an immediate transfer that isn't blocked.
 */
import { formatMoney } from '../../../../core/money';
import { Card, Detail, Figures, Notice, StatTile, SumList } from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import type { EnrollmentTransferPreview } from '../api';
import { BillingImpactList } from './BillingImpactList';
import { deductions, waitingNote } from './transfer';

interface Props {
  preview: EnrollmentTransferPreview;
}

/** The seats of the target group, what would become of the participant, and of the money. */
export function TransferPreview({ preview }: Props) {
  const { seats, billing, outcome, blocked } = preview;
  // The tile with the new charge sits inside the seat figures, so it's missing when `seats` is.
  // Both money checks compare with null and not for truth: a new charge of 0 still gets its tile,
  // and a carried sum of 0 still opens the settlement.
  return (
    <>
      {seats && (
        <Figures look="small">
          <StatTile
            icon="Users"
            label={translate('Wolne miejsca')}
            value={translate('{0} z {1}', seats.free, seats.capacity)}
            tone={seats.free > 0 ? 'green' : 'amber'}
          />
          {seats.waitlist > 0 && (
            <StatTile icon="ListChecks" label={translate('Lista oczekujących')} value={seats.waitlist} />
          )}
          {billing?.new_invoice_amount != null && (
            <StatTile
              icon="Receipt"
              label={translate('Nowa należność')}
              value={formatMoney(billing.new_invoice_amount)}
            />
          )}
        </Figures>
      )}
      <Outcome preview={preview} />
      {billing?.carried != null && outcome === 'transfer' && !blocked && <Settlement preview={preview} />}
    </>
  );
}

function Outcome({ preview }: Props) {
  // This comes before the outcome, because a blocked preview still carries one, and a green
  // "transfer" notice would contradict the block.
  if (preview.blocked) {
    return (
      <Notice tone="red" live="alert">
        {translateServerMessage(preview.blocked.message)}
      </Notice>
    );
  }
  // Whatever isn't "waitlist" reads as an immediate transfer, so a further outcome would need its
  // own branch here.
  return preview.outcome === 'waitlist' ? (
    <Notice tone="amber" icon="Hourglass">
      {waitingNote(preview)}
    </Notice>
  ) : (
    <Notice tone="green">{translate('Miejsce jest dostępne — przeniesienie nastąpi od razu.')}</Notice>
  );
}

/**
 * Rendered only when `carried` is present, hence with billing data; the optional chaining below
 * satisfies the types.
 */
function Settlement({ preview }: Props) {
  const { billing, to } = preview;
  // These two go into their rows as `deductions` returns them, while the other sums pass through
  // `formatMoney` here.
  const { reopened, carried } = deductions(preview);
  // The rows run from the group's price through the deductions to the new charge. That total is
  // the server's `new_invoice_amount` and isn't added up here. An overpayment of 0 or null shows
  // no notice.
  return (
    <Card padded title={translate('Rozliczenie przeniesienia')}>
      <div class="block">
        <BillingImpactList transfer items={billing?.cancellation?.items} />
        <SumList>
          <Detail label={translate('Cena nowej grupy')}>{formatMoney(to?.price)}</Detail>
          <Detail label={translate('Wcześniejsza należność tej grupy')}>{reopened}</Detail>
          <Detail label={translate('Zaliczona wpłata')}>{carried}</Detail>
          <Detail total label={translate('Nowa należność')}>
            {formatMoney(billing?.new_invoice_amount)}
          </Detail>
        </SumList>
        {!!billing?.overpayment && (
          <Notice tone="amber" icon="Coins">
            {translate(
              'Nadpłata {0} pozostanie zapisana i trafi do decyzji recepcji (zwrot lub zaliczenie).',
              formatMoney(billing.overpayment),
            )}
          </Notice>
        )}
      </div>
    </Card>
  );
}
