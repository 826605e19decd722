import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { announcementsOf } from './state';

export function seedAnnouncements(world: World, { now }: Seeding): void {
  const { data } = world;
  const post = (title: string, body: string, ago: number, values = {}) => ({
    title,
    body,
    pinned: false,
    urgent: false,
    published_at: iso(now - hours(ago)),
    expires_at: null,
    author_id: accountOf(world, 'manager').id,
    group_ids: null,
    read_by: [] as string[],
    ...values,
  });
  const announcements = seedRows('announcement', [
    post(
      'Pokaz na koniec półrocza',
      'Zapraszamy rodziny do Sali lustrzanej. Każda grupa pokaże kilka minut tego, czego się nauczyła. Po pokazie herbata i ciasto.',
      20,
      { pinned: true },
    ),
    post(
      'Basen zamknięty na trzy dni',
      'W przyszłym tygodniu trwa przegląd filtrów. Zajęcia odrobimy w soboty, propozycje terminów wyślemy osobno.',
      44,
      { urgent: true, group_ids: [4, 5].map((index) => data.groups[index]!.id) },
    ),
    post('Nowe godziny recepcji', 'Od poniedziałku recepcja na Bałutach czeka na Was do 20:30.', 170, {
      read_by: world.accounts.map(({ id }) => id),
    }),
  ]);
  announcementsOf(world).push(...announcements);
}
