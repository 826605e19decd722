/*
 * Shows which sending channels the organization has ready, as four fixed rows with push split into
 * Android and iPhone. It only displays the availability it is given and changes nothing.
 */
import { Card, Icon, type IconName, Pill, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ChannelAvailability } from '../channels';

export function ProvidersCard({ available: { email, email_source, push, sms } }: { available: ChannelAvailability }) {
  // Only the exact value 'tenant' means the organization's own server; null, a missing value or
  // anything else is described as the platform's mailbox. The text is used only when e-mail is
  // available.
  const mailbox = translate(
    email_source === 'tenant' ? 'Własny serwer SMTP organizacji' : 'Skrzynka Orvano (konfiguracja platformy)',
  );
  const ready = translate('Gotowe');
  // Push that is not ready is described as awaiting configuration, while e-mail and SMS use the
  // "not configured" text below.
  const waiting = translate('Oczekuje na konfigurację');
  const missing = translate('Nie skonfigurowano');
  return (
    <Card
      title={translate('Kanały wysyłki organizacji')}
      subtitle={translate(
        'Jeśli organizacja nie ma własnej konfiguracji, Orvano korzysta z dostawców platformy. Przyjęcie przez dostawcę nie oznacza jeszcze odczytu przez odbiorcę.',
      )}
    >
      <ul class="rows">
        <Provider icon="Mail" name={translate('E-mail')} active={email} detail={email ? mailbox : missing} />
        <Provider
          icon="Smartphone"
          name={translate('Push · Android')}
          active={push?.android}
          detail={push?.android ? ready : waiting}
        />
        <Provider
          icon="Smartphone"
          name={translate('Push · iPhone')}
          active={push?.ios}
          detail={push?.ios ? ready : waiting}
        />
        <Provider icon="MessageSquare" name={translate('SMS')} active={sms} detail={sms ? ready : missing} />
      </ul>
    </Card>
  );
}

/**
 * A missing `active` counts as inactive and gives the gold pill. `detail` is chosen by the caller,
 * so the two must be derived from the same flag.
 */
function Provider({ icon, name, detail, active }: { icon: IconName; name: string; detail: string; active?: boolean }) {
  return (
    <Row
      lead={<Icon name={icon} />}
      title={name}
      detail={detail}
      end={<Pill tone={active ? 'green' : 'gold'}>{translate(active ? 'Aktywny' : 'Nieaktywny')}</Pill>}
    />
  );
}
