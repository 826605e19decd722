/*
 * Turns the server's answers about notification preferences into complete values and translated
 * sentences for the panel. A loaded answer is first completed into a full set of choices, which
 * single ticks in the matrix then replace step by step. The functions keep no state and leave
 * their arguments unchanged.
 */
import { translate } from '../../../../ui/translation';
import { type DeliveryChannel, isPushAvailable } from '../channels';
import { knownReason } from '../delivery/reasons';
import type { MatrixRow, NotificationPreferences, PhoneState, ReceivingChoices, TestSend } from './api';

/**
 * Missing or null channels count as off, but a missing `urgent_bypass` counts as on: only an
 * explicit false turns it off.
 */
export function choicesOf(pref: NotificationPreferences): ReceivingChoices {
  return {
    email: !!pref.email,
    push: !!pref.push,
    sms: !!pref.sms,
    matrix: pref.matrix ?? {},
    quiet_start: pref.quiet_start ?? 0,
    quiet_end: pref.quiet_end ?? 0,
    language: pref.language === 'en' ? 'en' : 'pl',
    urgent_bypass: pref.urgent_bypass !== false,
  };
}

export function withCell(
  matrix: ReceivingChoices['matrix'],
  category: string,
  cell: keyof MatrixRow,
  ticked: boolean,
): ReceivingChoices['matrix'] {
  // Copies both the matrix and the row, so the previous state stays intact. A category without a
  // row starts from an empty one, since spreading undefined adds nothing.
  return { ...matrix, [category]: { ...matrix[category], [cell]: ticked } };
}

/** Where a channel leads, or why it leads nowhere. */
export function channelLine(
  channel: DeliveryChannel,
  { available, devices }: NotificationPreferences,
  phone: PhoneState,
): string {
  switch (channel) {
    case 'email':
      return translate(
        available?.email
          ? 'Na adres przypisany do Twojego konta.'
          : 'Organizacja nie ma jeszcze skonfigurowanej wysyłki e-mail.',
      );
    case 'push':
      if (!isPushAvailable(available)) return translate('Powiadomienia push nie są jeszcze skonfigurowane.');
      // Zero and an unknown number of devices both lead to the hint.
      return devices
        ? translate('Zarejestrowane urządzenia: {0}', devices)
        : translate('Włącz push w aplikacji Orvano na telefonie.');
    case 'sms':
      if (!available?.sms) return translate('Organizacja nie korzysta z SMS.');
      return phone.verified
        ? translate('Na potwierdzony numer {0}', phone.masked ?? '')
        : translate('Wymaga potwierdzenia numeru telefonu poniżej.');
  }
}

/** What an operation that the server has carried out has to say. */
export interface Result {
  tone: 'ok' | 'error';
  text: string;
}

export function testSendResult(answer: TestSend): Result {
  const results = answer.results ?? [];
  const accepted = results.filter(({ status }) => status === 'accepted').length;
  // One accepted entry outweighs the failures: one failed and one accepted give 'ok' with "(1 z
  // 2)".
  if (accepted > 0) {
    return {
      tone: 'ok',
      text: translate(
        'Wysłano. Dostawca przyjął powiadomienie ({0} z {1}). Sprawdź telefon lub skrzynkę.',
        accepted,
        results.length,
      ),
    };
  }
  // Takes the first entry that has a code, not simply the first entry. A failure without a code
  // followed by a skip with QUIET_HOURS is therefore explained by the quiet hours.
  const code = results.find((result) => result.code)?.code;
  return {
    tone: 'error',
    text: knownReason(code) ?? translate('Dostawca nie przyjął wiadomości próbnej ({0}).', code ?? '—'),
  };
}
