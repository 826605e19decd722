/*
 * Lists recent security events of the account, each with an icon, a label and its time, and offers
 * the link for changing the password below them. The events come from the parent; the labels and
 * icons come from securityEventLabel, which also has an answer for actions it does not know.
 */
import { formatDate } from '../../../core/time';
import { Icon, Row } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { SecurityEvent } from './api';
import { PasswordLink } from './PasswordLink';
import { SettingsCard } from './SettingsCard';
import { securityEventLabel } from './security';

/** The account's latest events; none given yet means that they are on their way. */
export function SecurityHistory({ events }: { events?: readonly SecurityEvent[] }) {
  // Missing events show the loading line, an empty list its own message, and otherwise there are
  // rows. Events have no id, so rows are keyed by their position.
  return (
    <SettingsCard
      title={translate('Historia bezpieczeństwa')}
      lead={translate(
        'Ostatnie ważne zdarzenia na Twoim koncie. Jeżeli czegoś nie rozpoznajesz, zmień hasło i zakończ pozostałe sesje.',
      )}
    >
      {!events && <p role="status">{translate('Wczytujemy historię…')}</p>}
      {events?.length === 0 && <p class="sub">{translate('Brak zdarzeń bezpieczeństwa do wyświetlenia.')}</p>}
      {events && events.length > 0 && (
        <ul class="rows">
          {events.map((event, index) => (
            <EventRow key={index} event={event} />
          ))}
        </ul>
      )}
      <div>
        <PasswordLink>{translate('Zmień hasło')}</PasswordLink>
      </div>
    </SettingsCard>
  );
}

/**
 * The constant assertion keeps values such as "2-digit" as literal types, which date format
 * options ask for.
 */
const moment = { day: 'numeric', month: 'short', year: 'numeric', hour: '2-digit', minute: '2-digit' } as const;

function EventRow({ event }: { event: SecurityEvent }) {
  const { label, icon } = securityEventLabel(event.action);
  // Whoever guessed the password may have been signed in nowhere: the lock is nobody's own doing.
  const isOwn = event.by_you && event.action !== 'auth.account_locked';
  return (
    <Row
      lead={<Icon name={icon} />}
      title={translate(label)}
      detail={formatDate(event.created_at, moment) + (isOwn ? translate(' · przez Ciebie') : '')}
    />
  );
}
