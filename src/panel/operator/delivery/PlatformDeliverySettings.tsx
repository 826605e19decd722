/*
 * Loads the delivery providers and shows a card for each, below a guide to setting up push. The
 * busy flag lives here: a card raises it before an action and lowers it afterwards, and every card
 * gets it back to disable its buttons. After a save the card calls reload, and the new settings
 * come down to it as props. For a sandbox account the cards get no usage figures.
 */
import { useId, useState } from 'preact/hooks';
import { useLoad } from '../../../core/hooks';
import { entryOf } from '../../../core/tables';
import { Fold, Icon, LoadFailure, LoadingState, Notice } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadDelivery } from './api';
import { ProviderCard } from './ProviderCard';

/**
 * Each step also serves as its own key in the list, so no two may have the same text.
 */
const pushSteps = [
  text('Firebase: projekt z aplikacją Android pl.tessaro.orvano i konto usługi z prawem wysyłki FCM.'),
  text('Apple: identyfikator aplikacji z funkcją Push Notifications oraz klucz APNs (.p8) z Team ID i Key ID.'),
  text('Zapisz dane poniżej i włącz dostawców.'),
  text(
    'Na swoim telefonie włącz push w aplikacji Orvano, a potem użyj przycisku „Wyślij próbne powiadomienie do mnie”.',
  ),
];

/** Push and e-mail for every organization that has no providers of its own. */
export function PlatformDeliverySettings() {
  const delivery = useLoad(loadDelivery, { key: 'delivery' });
  // The reload is given to the cards as onSaved; its result tells them whether the new data is
  // there.
  const { data, reload } = delivery;
  /** One action at a time, in all cards together. */
  const [busy, setBusy] = useState(false);
  const titleId = useId();

  // Used in two places: alone when there is nothing to show, and above the cards when data is
  // there but could not be loaded again.
  const failure = <LoadFailure of={delivery} />;
  // Loading counts only while there is no data. During a reload the cards stay mounted, which
  // matters because each holds its unsaved edits in its own state and would lose them if a
  // placeholder took its place.
  if (!data) return delivery.loading ? <LoadingState label={translate('Wczytywanie konfiguracji dostaw…')} /> : failure;

  return (
    <section class="block pc-delivery" aria-labelledby={titleId}>
      <div class="block-head">
        <h2 id={titleId}>
          <Icon name="BellRing" />
          {translate('Powiadomienia platformy')}
        </h2>
      </div>
      <p class="sub">
        {translate(
          'Push, APNs i e-mail skonfigurowane tutaj obsługują wszystkie organizacje, które nie mają własnej konfiguracji. Klucze są szyfrowane i nigdy nie trafiają do przeglądarki ani aplikacji.',
        )}
      </p>
      {data.sandbox && (
        <Notice calm icon="FlaskConical">
          {translate(
            'Konto przykładowe platformy: zmiany dotyczą wyłącznie organizacji przykładowych i nie wpływają na prawdziwe organizacje.',
          )}
        </Notice>
      )}
      <Fold className="card" title={translate('Jak uruchomić powiadomienia push')}>
        <ol class="pc-steps">
          {pushSteps.map((step) => (
            <li key={step}>{translate(step)}</li>
          ))}
        </ol>
      </Fold>
      {failure}
      {data.items.map((provider) => (
        <ProviderCard
          key={provider.key}
          provider={provider}
          usage={data.sandbox ? undefined : entryOf(data.usage ?? {}, provider.key)}
          busy={busy}
          onBusy={setBusy}
          onSaved={reload}
        />
      ))}
    </section>
  );
}
