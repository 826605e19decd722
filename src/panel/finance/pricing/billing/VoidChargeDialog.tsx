/*
 * Asks for a reason and voids one issued charge, leaving the saving, busy and error handling to
 * the shared pricing dialog.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type DialogOutlets, PricingDialog } from '../PricingDialog';
import { type IssuedCharge, voidCharge } from './api';

/**
 * The refusal text below names this number in words of its own, so the two have to change
 * together.
 */
const shortestReason = 5;

interface Props extends DialogOutlets {
  charge: IssuedCharge;
  onVoided: () => void;
}

export function VoidChargeDialog({ charge, onVoided, ...outlets }: Props) {
  const [typed, setTyped] = useState('');
  // The field keeps the raw text, so spaces can be typed freely. Length check and request use the
  // trimmed one: "  abc  " counts as 3 and is refused.
  const reason = typed.trim();
  // The parent is told within send, so after the void has succeeded but before the save counts as
  // done. A failed request skips it.
  return (
    <PricingDialog
      {...outlets}
      narrow
      danger
      title={translate('Anuluj naliczenie')}
      subject={joinFacts(charge.participant_name, charge.tariff_name, formatMoney(charge.amount))}
      submitLabel={translate('Anuluj naliczenie')}
      check={() => (reason.length < shortestReason ? translate('Opisz powód anulowania (co najmniej 5 znaków).') : '')}
      send={() => voidCharge(charge, reason).then(onVoided)}
      notice={translate('Anulowano naliczenie. Wróci przy następnym wystawieniu za ten miesiąc.')}
      fallback={translate('Nie udało się anulować naliczenia.')}
    >
      <p>
        {translate(
          'Nieopłacona należność (lub wszystkie jej raty) zostanie anulowana z wpisem w historii rozliczeń. Wykorzystany kod rabatowy wróci do uczestnika.',
        )}
      </p>
      <TextAreaField label={translate('Powód anulowania')} maxLength={500} value={typed} onValue={setTyped} />
    </PricingDialog>
  );
}
