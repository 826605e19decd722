/*
 * Fills the world with four documents for different audiences and with two acceptances, one out of
 * date and one current.
 */
import { accountOf } from '../../seed/accounts';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { acceptancesOf } from './state';

export function seedDocuments(world: World): void {
  const { data } = world;
  // The acceptances below pick documents by position, so a new row belongs at the end, or the
  // indexes must move with it.
  data.documents = seedRows('document', [
    {
      name: 'Regulamin zajęć',
      version: 3,
      required: true,
      audience: 'all' as const,
      body: 'Zajęcia odbywają się według planu półrocza.\n\nNieobecność zgłoś najpóźniej przed rozpoczęciem zajęć: otrzymasz wtedy możliwość ich odrobienia w ciągu 30 dni.\n\nOpłatę za miesiąc wnosi się do dziesiątego dnia tego miesiąca. Rezygnację przyjmujemy na piśmie, z końcem miesiąca.',
    },
    {
      name: 'Zgoda na udział w zajęciach na basenie',
      required: true,
      audience: 'family' as const,
      body: 'Oświadczam, że moje dziecko nie ma przeciwwskazań do zajęć w wodzie. Zgadzam się na udzielenie pierwszej pomocy przez ratownika.',
    },
    {
      name: 'Standardy ochrony małoletnich',
      version: 2,
      required: true,
      audience: 'staff' as const,
      body: 'Każda osoba prowadząca zajęcia zna zasady bezpiecznej relacji z dzieckiem i wie, komu zgłosić niepokojącą sytuację.',
    },
    {
      name: 'Co zabrać na zajęcia?',
      required: false,
      audience: 'family' as const,
      body: 'Strój na zmianę, wodę i coś do związania włosów. Na judo: klapki na dojście do maty.',
    },
  ]);
  // The parent accepted version 2 of the class rules, which stand at version 3, so this acceptance
  // lags behind.
  acceptancesOf(world)[accountOf(world, 'parent').id] = [{ document_id: data.documents[0]!.id, document_version: 2 }];
  // The instructor's acceptance matches version 2 of the staff document.
  acceptancesOf(world)[accountOf(world, 'instructor').id] = [
    { document_id: data.documents[2]!.id, document_version: 2 },
  ];
}
