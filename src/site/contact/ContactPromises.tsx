/*
 * Lists what a visitor can expect after writing, and offers e-mail as another way.
 */
import { makerContactAddress } from '../../core/settings';
import { Icon } from '../../ui';
import { tie } from '../parts/text';

export function ContactPromises() {
  // The address comes from the settings for both the link and its visible text, so the two cannot
  // differ.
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
