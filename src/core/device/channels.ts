import { text, translate } from '../../ui/translation';
import { platformName } from '../platform';
import { LocalNotifications } from './plugins';

/** How loud a channel is, and whether its text shows on a locked screen, in Android's own numbers. */
const high = 4;
const normal = 3;
const hidden = 0;
const shown = 1;

const channels = [
  {
    id: 'schedule',
    name: text('Zmiany w harmonogramie'),
    description: text('Odwołane lub przeniesione zajęcia, nowa godzina albo miejsce, zapisy i lista oczekujących.'),
    importance: high,
    visibility: shown,
  },
  {
    id: 'messages',
    name: text('Wiadomości'),
    description: text('Wiadomości i ogłoszenia od prowadzących, organizatora i rodziców oraz zadania w Orvano.'),
    importance: high,
    visibility: hidden,
  },
  {
    id: 'reminders',
    name: text('Przypomnienia o zajęciach'),
    description: text('Przypomnienia przed zajęciami Twoimi i Twoich dzieci.'),
    importance: high,
    visibility: shown,
  },
  {
    id: 'payments',
    name: text('Płatności'),
    description: text('Nowe należności, terminy i potwierdzenia płatności.'),
    importance: normal,
    visibility: hidden,
  },
] as const;

let created: Promise<Set<string>> | undefined;

/** The notification channels of Android that exist, created once per run. */
export function ensureNotificationChannels(): Promise<Set<string>> {
  created ??= createChannels();
  return created;
}

async function createChannels(): Promise<Set<string>> {
  const ids = new Set<string>();
  if (platformName !== 'android') return ids;
  for (const channel of channels) {
    try {
      await LocalNotifications.createChannel({
        ...channel,
        name: translate(channel.name),
        description: translate(channel.description),
        vibration: true,
        lights: true,
        lightColor: '#5D5FEF',
      });
      ids.add(channel.id);
    } catch {
      // Notifications of this kind then come through the system's default channel.
    }
  }
  return ids;
}
