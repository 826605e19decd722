/*
 * Fills the world with campaigns in every state and lets the sample club hide them. Dates are
 * counted from today, so the same campaigns are running whenever the sample is started. The photos
 * are read from disk while seeding, so a missing one stops it.
 */
import { readFileSync } from 'node:fs';
import type { Seeding } from '../../area';
import { addDays, warsawInstant } from '../../clock';
import { storedFile } from '../../files';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { type Campaign, campaignsOf, hidingRightOf, preferenceOf } from './state';

function photo(name: string) {
  // The path is resolved from this module, not from the folder the server was started in.
  const bytes = readFileSync(new URL(`../../../public/assets/photos/${name}-960.webp`, import.meta.url));
  return storedFile(`${name}.webp`, 'image/webp', bytes, seedId('campaign photo', name));
}

export function seedPromotions(world: World, { today }: Seeding) {
  // Offsets in days: -9 and 21 run from 08:00 nine days ago to 20:00 in three weeks, Warsaw time.
  const days = (from: number, to: number) => ({
    starts_at: warsawInstant(addDays(today, from), '08:00'),
    ends_at: warsawInstant(addDays(today, to), '20:00'),
  });
  // Spread first in each campaign, so that a field written after it wins: the first campaign gets
  // priority 70 instead of 50. `as const` keeps the exact words that the campaign's type asks for.
  const usual = { placement: 'both', state: 'scheduled', priority: 50, seconds: 35, sample: false } as const;
  // The first three reach staff, and only the first two of them the public site. The others are
  // paused, a draft not yet due, and archived. `seedRows` adds the ids and versions.
  const campaigns: Omit<Campaign, 'id' | 'version'>[] = [
    {
      ...usual,
      ...days(-9, 21),
      title: 'Piłki i pachołki dla całej grupy',
      sponsor: 'Przykładowy Sklep Sportowy',
      body: 'Zestawy treningowe dla klubów o 15% taniej, z dostawą prosto na salę.',
      href: 'https://sport.example/kluby',
      link_text: 'Zobacz zestawy',
      priority: 70,
      file: photo('sport'),
    },
    {
      ...usual,
      ...days(-4, 26),
      title: 'Farby na cały semestr',
      sponsor: 'Przykładowa Hurtownia Plastyczna',
      body: 'Jedno zamówienie, trzy dostawy. Pędzle dla pracowni dokładamy w prezencie.',
      href: 'https://plastyka.example/pracownie',
      link_text: 'Poznaj ofertę',
      file: photo('art'),
    },
    {
      ...usual,
      ...days(-2, 12),
      title: 'Kurs robotyki dla prowadzących',
      sponsor: 'Przykładowa Akademia Kadr',
      body: 'Dwa weekendy warsztatów i gotowe scenariusze na pierwsze dziesięć zajęć.',
      href: 'https://akademia.example/robotyka',
      link_text: 'Sprawdź terminy',
      placement: 'staff',
      priority: 40,
      file: photo('robotics'),
    },
    {
      ...usual,
      ...days(-15, 30),
      title: 'Ośrodek nad jeziorem na Wasz obóz',
      sponsor: 'Przykładowy Ośrodek Wypoczynkowy „Pod Żaglami”',
      body: 'Hala, boisko i własna przystań. Dla grup od dwudziestu osób kadra nocuje bezpłatnie.',
      href: 'https://osrodek.example',
      link_text: 'Zapytaj o termin',
      placement: 'marketing',
      state: 'paused',
      file: photo('camp'),
    },
    {
      ...usual,
      ...days(14, 44),
      title: 'Ubezpieczenie uczestników zajęć',
      sponsor: 'Przykładowe Towarzystwo Ubezpieczeń',
      body: 'Jedna polisa dla wszystkich grup, także na zawodach i wyjazdach.',
      state: 'draft',
      file: null,
    },
    {
      ...usual,
      ...days(-120, -75),
      title: 'Instrumenty do wypożyczenia',
      sponsor: 'Przykładowy Salon Muzyczny',
      body: 'Gitary i skrzypce w każdym rozmiarze, z wymianą, gdy dziecko urośnie.',
      state: 'archived',
      file: photo('music'),
    },
  ];
  campaignsOf(world).push(...seedRows('campaign', campaigns));

  // The sample club has used its right, so its homes open with the day's work. Its settings bring promotions back.
  Object.assign(hidingRightOf(world, world.organization.id), { allowed: true, version: 1 });
  // Written into the stored records, because later calls read those same objects. The choice needs
  // the right above to count, and the first change to either must expect version 1.
  Object.assign(preferenceOf(world), { hidden: true, version: 1 });
}
