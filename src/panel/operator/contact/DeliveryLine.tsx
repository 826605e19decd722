/*
 * Shows one e-mail of an enquiry and lets its status decide which retry is offered. Where the
 * message surely did not go out, one click is enough. Where the result is unknown, a box must be
 * ticked first, and the retry then carries the acknowledgement of a possible duplicate. Other
 * statuses offer no retry.
 */
import { useState } from 'preact/hooks';
import { entryOf } from '../../../core/tables';
import { CheckField, LinkButton, type StatusLook, StatusPill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { ContactDelivery, DeliveryRetry } from './api';

/**
 * A kind that is not listed is shown as a plain message.
 */
const kinds = {
  operator: text('Zgłoszenie dla obsługi'),
  confirmation: text('Potwierdzenie'),
  reply: text('Odpowiedź'),
};

/**
 * The keys are the statuses as the server spells them. A look here is only for display: which
 * retry is offered is decided further down.
 */
const states: Record<string, StatusLook> = {
  queued: { label: text('W kolejce'), tone: 'blue' },
  retry: { label: text('Ponowienie'), tone: 'blue' },
  blocked: { label: text('Wymaga konfiguracji'), tone: 'amber' },
  sending: { label: text('Przekazywanie do SMTP'), tone: 'blue' },
  accepted: { label: text('Przyjęta przez SMTP'), tone: 'green' },
  unknown: { label: text('Wynik nieznany'), tone: 'amber' },
  failed: { label: text('Odrzucona'), tone: 'red' },
  dead_letter: { label: text('Wyczerpane ponowienia'), tone: 'red' },
  suppressed: { label: text('Wstrzymana (limit potwierdzeń dla adresu)'), tone: 'muted' },
};

/**
 * Only these codes add a hint after the number of attempts; with another code or none the line
 * ends there.
 */
const hints = {
  SMTP_NOT_CONFIGURED: text(' · Uzupełnij konfigurację SMTP w integracjach.'),
  SYNTHETIC_RECIPIENT: text(' · Adres przykładowy: wysyłka jest zablokowana.'),
};

/**
 * A status listed here can be retried without the question about duplicates, so it belongs here
 * only if the mail server cannot have taken the message.
 */
const surelyNotSent = ['blocked', 'failed', 'dead_letter'];

interface Props {
  delivery: ContactDelivery;
  busy: boolean;
  /** True when the server has queued it again. */
  onRetry: (retry: DeliveryRetry) => Promise<boolean>;
}

export function DeliveryLine({ delivery: { kind, status, attempts, body, last_code }, busy, onRetry }: Props) {
  // Held by each line for itself, so a tick for one e-mail never allows the retry of another.
  const [acknowledged, setAcknowledged] = useState(false);
  const hint = entryOf(hints, last_code);

  const retryAcknowledged = async () => {
    // The tick goes only when the retry was queued: should the result be unknown again, it has to
    // be given anew. After a failed request it stays, and the button can be used again at once.
    if (await onRetry({ acknowledge_duplicate: true })) setAcknowledged(false);
  };
  return (
    <li>
      <p>
        <b>{translate(entryOf(kinds, kind) ?? 'Wiadomość')}</b> · <StatusPill states={states} status={status} />
        {translate(' · próby: ')}
        {attempts}
        {hint && translate(hint)}
      </p>
      {body && <p class="sub">{body}</p>}
      {surelyNotSent.includes(status) && (
        <LinkButton disabled={busy} onClick={() => onRetry({})}>
          {translate('Ponów')}
        </LinkButton>
      )}
      {status === 'unknown' && (
        <>
          <CheckField
            label={translate('Uzgodniono wynik z operatorem poczty. Akceptuję ryzyko powtórnej wiadomości.')}
            checked={acknowledged}
            onValue={setAcknowledged}
          />
          <LinkButton disabled={busy || !acknowledged} onClick={retryAcknowledged}>
            {translate('Ponów po uzgodnieniu')}
          </LinkButton>
        </>
      )}
    </li>
  );
}
