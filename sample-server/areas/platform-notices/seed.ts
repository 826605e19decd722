/*
 * Seeds one notice for each state: scheduled, active, withdrawn and expired. Their windows are set
 * relative to today, so the states hold whenever the server is seeded. The rows run from the
 * latest start to the earliest, which matches the newest-first order of the list.
 */
import type { Seeding } from '../../area';
import { addDays, warsawInstant } from '../../clock';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { platformNoticesOf, type StoredNotice } from './state';

/** The one that is active is for the sample organizations, so that no banner stands over every screen. */
export function seedPlatformNotices(world: World, { today }: Seeding): void {
  // Days count from today, negative ones in the past, and the times are Warsaw time. `window(-3,
  // '09:00', 11, '09:00')` opened three days ago and lasts 14 days.
  const window = (day: number, from: string, lastDay: number, to: string) => ({
    visible_from: warsawInstant(addDays(today, day), from),
    visible_to: warsawInstant(addDays(today, lastDay), to),
  });
  // The rows leave out `id` and `version`, so `seedRows` has to supply them.
  platformNoticesOf(world).push(
    ...seedRows<Omit<StoredNotice, 'id' | 'version'>>('platform notice', [
      {
        title: 'Planowane prace serwisowe',
        body: 'Po 22:00 panel może być niedostępny przez kwadrans.\nObecności zapisane w telefonie wyślą się same.',
        severity: 'warning',
        audience: 'all',
        ...window(5, '08:00', 5, '23:00'),
      },
      {
        title: 'Dane przykładowe odświeżamy co noc',
        body: 'Zmiany w organizacjach przykładowych nie są zachowywane.',
        severity: 'info',
        audience: 'all',
        synthetic: true,
        ...window(-3, '09:00', 11, '09:00'),
      },
      {
        title: 'Opóźnienia w wysyłce e-maili',
        body: 'Wiadomości docierają z opóźnieniem. Żadna nie zginie.',
        severity: 'critical',
        audience: 'all',
        withdrawn: true,
        ...window(-12, '14:10', -12, '20:00'),
      },
      {
        title: 'Nowy import wyciągów bankowych',
        body: 'Wyciągi w formacie MT940 można już wczytać w sekcji Finanse.',
        severity: 'info',
        audience: 'admins',
        ...window(-40, '08:00', -33, '20:00'),
      },
    ]),
  );
}
