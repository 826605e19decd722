import { makerContactAddress } from '../../core/settings';
import { Icon } from '../../ui';
import { tie } from '../parts/text';

export function ContactPromises() {
  return (
    <ul class="mk-promises">
      <li>
        <Icon name="Clock3" size={18} />
        {tie('Odpowiadamy w dni robocze na adres e-mail podany w formularzu.')}
      </li>
      <li>
        <Icon name="ReceiptText" size={18} />
        Każde zgłoszenie otrzymuje własny numer sprawy.
      </li>
      <li>
        <Icon name="Mail" size={18} />
        <span>
          Wolisz e-mail? Napisz na <a href={`mailto:${makerContactAddress}`}>{makerContactAddress}</a>
        </span>
      </li>
    </ul>
  );
}

const nextSteps = [
  'Zapisujemy zgłoszenie i nadajemy mu numer sprawy.',
  'Osoba z zespołu Tessaro odpowiada na podany adres e-mail.',
  'Wspólnie ustalamy zakres, wdrożenie i termin uruchomienia.',
];

export function ContactNextSteps() {
  return (
    <div class="mk-next">
      <ContactPromises />
      <h3>Co dalej?</h3>
      <ol>
        {nextSteps.map((step, place) => (
          <li key={step}>
            <b aria-hidden="true">{place + 1}</b>
            {tie(step)}
          </li>
        ))}
      </ol>
    </div>
  );
}
