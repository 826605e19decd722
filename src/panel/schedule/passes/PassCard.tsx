import { Link } from 'wouter-preact';
import { formatMoney } from '../../../core/money';
import type { Pass } from '../../../core/records';
import { Button, Icon, Pill, ProgressBar } from '../../../ui';
import { translate } from '../../../ui/translation';
import { passLook, passState, validity } from './pass';

interface Props {
  pass: Pass;
  admin: boolean;
  onHistory: () => void;
  onRevoke: () => void;
}

export function PassCard({ pass, admin, onHistory, onRevoke }: Props) {
  const state = passState(pass);
  const { label, tone, usable, over } = passLook(pass);
  const { remaining, visits } = pass;
  return (
    <li class={`card scr-card pas-card is-${state}`}>
      <header>
        <Icon name="CreditCard" />
        <Pill tone={tone}>{translate(label)}</Pill>
      </header>
      <div>
        <h3>{pass.participant_name}</h3>
        <p class="sub">{pass.name}</p>
      </div>
      <div class="pas-balance">
        <b>{remaining}</b>
        <p>
          {translate('pozostało')}
          <small class="sub">{translate('pula wejść: {0}', visits)}</small>
        </p>
        <ProgressBar label={translate('Pozostałe wejścia')} value={remaining} max={visits} />
      </div>
      <p>
        {validity(pass)}
        <small class="sub">
          {translate('Do {0} min · cena terminu do {1}', pass.max_minutes, formatMoney(pass.max_slot_price))}
        </small>
      </p>
      <footer>
        <Button type="button" secondary onClick={onHistory}>
          {translate('Historia')}
        </Button>
        {state === 'awaiting_payment' && (
          <Link class="button secondary" href="/panel/platnosci">
            {translate('Płatności')}
          </Link>
        )}
        {usable && (
          <Link class="button secondary" href="/panel/rezerwacje">
            {translate('Zarezerwuj')}
          </Link>
        )}
        {admin && !over && (
          <button type="button" class="small-link pas-last" onClick={onRevoke}>
            {translate('Wycofaj')}
          </button>
        )}
      </footer>
    </li>
  );
}
