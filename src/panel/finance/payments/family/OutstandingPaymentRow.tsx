/*
 * Draws one open charge as a row with its amount, due date, payment buttons and documents. The
 * availability decides the online button and `store_seller_id` the transfer link, each
 * independently of the other, so a row may have both, one or neither.
 */
import { formatMoney } from '../../../../core/money';
import { amountLeft, isOverdue, paidAmount } from '../../../../core/records';
import { Avatar, Button, LinkButton, RecordFoot, RecordHead, RecordKey, RecordRow } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { onlineOffer } from './availability';
import { DueChip, StatementLinks } from './StatementParts';
import type { PayableProps } from './statement-props';
import { dueDateText, statementTitle } from './statement-texts';

export function OutstandingPaymentRow({ invoice, person, today, availability, onPayOnline, onTransfer }: PayableProps) {
  // Uses `onlineOffer` and not `nearestOffer`, whose fallback rests on attempts loaded for the
  // nearest charge and says nothing about other rows. Without a usable operator the online button
  // is simply absent, also while the check is still running.
  const offer = onlineOffer(availability);
  // Used as the row's figure and again in the button's accessible name, where it and the title
  // tell apart buttons that look the same in every row.
  const left = formatMoney(amountLeft(invoice));
  return (
    <RecordRow state={isOverdue(invoice, today) ? 'overdue' : undefined}>
      <RecordHead
        lead={<Avatar name={person} id={invoice.participant_id} size={40} />}
        title={statementTitle(invoice, person)}
        detail={[person, translate('Termin: {0}', dueDateText(invoice))]}
      />
      <RecordKey
        value={left}
        note={paidAmount(invoice) > 0 && translate('z {0}', formatMoney(invoice.amount))}
        pill={<DueChip invoice={invoice} today={today} />}
      />
      <RecordFoot>
        {offer && (
          <Button
            type="button"
            lead
            icon={offer.icon}
            aria-label={`${translate(offer.label)} · ${statementTitle(invoice)} · ${left}`}
            onClick={onPayOnline}
          >
            {translate(offer.label)}
          </Button>
        )}
        {!invoice.store_seller_id && (
          <LinkButton
            quiet
            icon="Banknote"
            aria-label={translate('Dane do przelewu: {0}', invoice.name)}
            onClick={onTransfer}
          >
            {translate('Przelew')}
          </LinkButton>
        )}
        <StatementLinks invoice={invoice} compact />
      </RecordFoot>
    </RecordRow>
  );
}
