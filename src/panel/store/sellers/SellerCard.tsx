/*
 * Shows one seller with its provider, commission and readiness, plus edit and verify buttons for
 * those who may manage sellers. It holds no state; both buttons call back to the parent and are
 * disabled while `busy`.
 */
import { joinFacts } from '../../../core/facts';
import { Button, LinkButton, Pill, RecordCard, RecordFoot, RecordHead } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StoreSeller } from '../records';
import { sellerProviderLabel } from './seller';

interface Props {
  seller: StoreSeller;
  canManage: boolean;
  busy: boolean;
  onEdit: () => void;
  onVerify: () => void;
}

export function SellerCard({ seller, canManage, busy, onEdit, onVerify }: Props) {
  const { legal_name, provider, commission_bps, ready, active } = seller;
  // Basis points become percent, so 250 gives 2.5, written with the decimal sign of the runtime's
  // locale.
  const commission = `${translate('Prowizja od produktów')} ${(commission_bps / 100).toLocaleString()}%`;
  // `ready` is asked first: only a seller that is not ready is told apart by `active`, as awaiting
  // verification or paused.
  return (
    <RecordCard>
      <RecordHead title={legal_name} detail={joinFacts(sellerProviderLabel(provider), commission)} />
      <p>
        <Pill tone={ready ? 'green' : 'gold'}>
          {translate(ready ? 'Gotowy do sprzedaży' : active ? 'Wymaga weryfikacji' : 'Wstrzymany')}
        </Pill>
      </p>
      {canManage && (
        <RecordFoot>
          <Button type="button" lead disabled={busy} onClick={onEdit}>
            {translate('Edytuj sprzedawcę')}
          </Button>
          <LinkButton quiet disabled={busy} onClick={onVerify}>
            {translate('Sprawdź u operatora')}
          </LinkButton>
        </RecordFoot>
      )}
    </RecordCard>
  );
}
