/*
 * Fills a sample organization with AI use: providers, past requests, proposals and recipes. Dates
 * are counted back from the seeding's own day, so the history looks equally fresh whenever it is
 * built. Ids come from seedId with a place or an alias. The accounts must be there first, since
 * requests, proposals, recipes and consents all refer to them.
 */
import type { ProposalDraft } from '../../../src/panel/insight/ai/api';
import type { Seeding } from '../../area';
import { addDays, days, iso, warsawInstant } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { giveConsent } from '../legal/state';
import { costOf, reservation } from './billing';
import { proposalsOf, providersOf, recipesOf, requestsOf } from './state';
import { fillTemplate } from './templates';

/** Who asked, how many days ago and at what time, with what outcome, and the tokens in and out. */
const requests: [who: string, daysAgo: number, time: string, status: string, tokens?: [number, number]][] = [
  ['manager', 1, '14:12', 'completed', [412, 1180]],
  ['owner', 1, '09:47', 'unknown'],
  ['owner', 2, '11:05', 'completed', [268, 940]],
  ['manager', 3, '10:31', 'completed', [655, 1420]],
  ['owner', 5, '16:20', 'rejected'],
  ['owner', 6, '08:54', 'completed', [190, 760]],
  ['manager', 8, '13:38', 'empty', [305, 0]],
  ['owner', 9, '12:16', 'completed', [520, 1310]],
  ['manager', 12, '15:02', 'released'],
  ['owner', 14, '09:25', 'completed', [344, 1025]],
  ['owner', 19, '10:48', 'settled'],
];

function seedRequests(world: World, { today }: Seeding): void {
  const model = 'model-przykladowy';
  // Replaces the two default setups within the same array. Afterwards openai alone is ready, so
  // the revision is 1-openai.
  providersOf(world).splice(
    0,
    2,
    { provider: 'openai', model, reason: 'ready', limit_micro: 5_000_000 },
    { provider: 'anthropic', model, reason: 'pricing_stale', limit_micro: 10_000_000 },
  );
  // The table runs from the newest to the oldest, so pushing it in order keeps the list's rule.
  // Requests from 9 days back and older go to anthropic. Those with tokens are charged by them:
  // 305 in and 0 out cost 2440. A settled one costs its whole reservation, the rest 0.
  requestsOf(world).push(
    ...requests.map(([who, daysAgo, time, status, tokens], place) => ({
      id: seedId('ai request', place + 1),
      user_id: accountOf(world, who).id,
      provider: daysAgo > 8 ? 'anthropic' : 'openai',
      model,
      created_at: warsawInstant(addDays(today, -daysAgo), time),
      input_tokens: tokens?.[0] ?? null,
      output_tokens: tokens?.[1] ?? null,
      status,
      reserved: reservation,
      charged: tokens ? costOf(...tokens) : status === 'settled' ? reservation : 0,
    })),
  );
}

function seedProposals(world: World, { now, today }: Seeding): void {
  // The id follows from the length of the list, so adding a proposal in between shifts the ids of
  // those after it.
  const propose = (who: string, daysAgo: number, status: string, draft: ProposalDraft) =>
    proposalsOf(world).push({
      ...draft,
      id: seedId('ai proposal', proposalsOf(world).length),
      user_id: accountOf(world, who).id,
      status,
      created_at: iso(now - days(daysAgo)),
      version: 1,
    });
  // Days from today, negative for the past. The tasks below fall due a week after they were
  // proposed: 1 day ago with 6 ahead, 9 ago with -2, 40 ago with -33.
  const task = (name: string, description: string, dueIn: number): ProposalDraft => ({
    kind: 'tasks',
    data: { name, description, due: addDays(today, dueIn), status: 'todo', priority: 'normal' },
  });

  // Without a group led by this instructor the lesson proposal is left out and the tasks are
  // seeded all the same.
  const group = world.data.groups.find(({ instructor_id }) => instructor_id === accountOf(world, 'instructor').id);
  if (group) {
    const brief = { group, topic: 'Próba przed pokazem', tone: 'warm', minutes: 60 } as const;
    // The stages of the draft are dropped, as a proposal holds just the name, the text and the
    // group.
    const { name, body, group_id } = fillTemplate({ kind: 'lesson' }, brief);
    propose('instructor', 1, 'pending', { kind: 'lesson_plans', data: { name, body, group_id } });
  }
  propose(
    'owner',
    1,
    'pending',
    task('Zadzwoń do oczekujących', 'Zapytaj rodziny z list oczekujących, czy pasuje im sobotni termin.', 6),
  );
  // The calls go from the newest to the oldest, because propose pushes to the end of a list that
  // starts with the newest.
  propose(
    'owner',
    9,
    'rejected',
    task('Ankieta o godzinach zajęć', 'Zbierz od rodziców propozycje godzin na kolejny semestr.', -2),
  );
  propose(
    'owner',
    40,
    'expired',
    task('Przegląd sprzętu', 'Sprawdź maty, piłki i apteczki we wszystkich salach.', -33),
  );
}

function seedRecipes(world: World): void {
  // The id is made from the alias alone, so two seeded recipes need different aliases, even for
  // different users.
  const shortcut = (who: string, alias: string) => ({
    id: seedId('ai recipe', alias),
    user_id: accountOf(world, who).id,
    alias,
    tone: 'warm' as const,
  });
  // One of the owner's two recipes is inactive: it shows up in the studio's list but cannot be
  // used for a draft.
  recipesOf(world).push(
    {
      ...shortcut('owner', 'dzien-otwarty'),
      name: 'Dzień otwarty',
      kind: 'checklist',
      minutes: 120,
      instruction: 'Pamiętaj o ulotkach i liście zapisów.',
      active: true,
    },
    {
      ...shortcut('owner', 'polkolonie'),
      name: 'Półkolonie',
      kind: 'description',
      minutes: 180,
      instruction: 'Wspomnij o obiedzie i opiece od 7:30.',
      active: false,
    },
    {
      ...shortcut('instructor', 'pierwsze-zajecia'),
      name: 'Pierwsze zajęcia',
      kind: 'lesson',
      minutes: 45,
      instruction: 'Zacznij od zabawy z imionami.',
      active: true,
    },
  );
}

/** The owner and the manager have used the AI for some weeks; everybody else still meets the consent gate. */
export function seedAi(world: World, seeding: Seeding): void {
  // Given 45 days ago, before the oldest seeded proposal of 40 days ago.
  for (const who of ['owner', 'manager']) {
    for (const key of ['age_adult', 'ai_processing'] as const) {
      giveConsent(world, accountOf(world, who).id, key, iso(seeding.now - days(45)));
    }
  }
  seedRequests(world, seeding);
  seedProposals(world, seeding);
  seedRecipes(world);
}
