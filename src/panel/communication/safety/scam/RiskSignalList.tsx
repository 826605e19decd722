/*
 * Shows the warning signs found in one message as a list of explanations, in the order received.
 * Each sign is looked up in a fixed table of Polish sentences and translated while the list is
 * drawn.
 */
import { text, translate } from '../../../../ui/translation';
import type { MessageRiskSignal } from './risks';
import './scam.css';

/**
 * `satisfies` makes the type checker demand a sentence for each signal, so a new signal in `risks`
 * does not compile until it is described here.
 */
const descriptions = {
  'secret-request': text('Prośba o hasło lub kod, który może dać dostęp do konta, pieniędzy lub odbioru dziecka.'),
  'changed-account': text('Informacja o zmianie numeru rachunku przy prośbie o zapłatę.'),
  'remote-access': text('Prośba o uruchomienie narzędzia do zdalnego dostępu.'),
  'lookalike-link': text('Adres może podszywać się pod znaną usługę albo ukrywać właściwą domenę.'),
  'hidden-address': text('Adres płatności lub logowania jest skrócony albo trudny do zweryfikowania.'),
  'unencrypted-link': text('Adres związany z płatnością lub logowaniem używa zwykłego HTTP.'),
  'urgent-payment-link': text('Zewnętrzny link do płatności lub logowania połączony z presją czasu.'),
  'installer-link': text('Link prowadzi do pliku instalacyjnego lub wykonywalnego.'),
} satisfies Record<MessageRiskSignal, string>;

/**
 * The signal is also the list key, so `signals` must hold no duplicates; `detectMessageRisks`
 * ensures that by collecting into a Set.
 */
export function RiskSignalList({ signals }: { signals: readonly MessageRiskSignal[] }) {
  return (
    <ul class="payment-safety-signals">
      {signals.map((signal) => (
        <li key={signal}>{translate(descriptions[signal])}</li>
      ))}
    </ul>
  );
}
