/*
 * Fills a sample organization's help section with questions in various states and with votes on
 * articles. Questions are added first, then given their flags, and two of them are turned into
 * edited copies. Votes come from the accounts of the same world, and only for articles that the
 * account's role can read.
 */
import type { Seeding } from '../../area';
import { find } from '../../records';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { articlesFor, audiencesOf } from './articles/library';
import type { Question } from './ready-questions';
import { questionsOf, storedQuestion, votesOf } from './state';

/**
 * Switched off for families at the start. The tests count on “faktura” being here and not among
 * those on the site.
 */
const hidden = ['rezygnacja', 'zmiana-grupy', 'faktura'];
const onSite = ['jak-zapisac', 'pelna-grupa', 'odrabianie', 'sposoby-platnosci'];

/**
 * Written by the organization itself, so they have no ready text behind them. The second has no
 * English and shows the fallback to Polish.
 */
const own: Omit<Question, 'id'>[] = [
  {
    topic: 'zajecia',
    question: ['Czy rodzic może zostać na zajęciach?', 'May a parent stay during the class?'],
    answer: [
      'Na pierwszych zajęciach tak, zapraszamy na ławkę przy wejściu do sali. Później prosimy czekać w holu, bo dzieci łatwiej się wtedy skupiają.\nPod koniec każdego semestru organizujemy zajęcia otwarte dla całej rodziny. Termin podajemy w ogłoszeniach dwa tygodnie wcześniej.',
      'At the first class, yes: there is a bench by the door. After that please wait in the lobby, as children concentrate better.\nAt the end of each semester we hold an open class for the whole family. We announce the date two weeks ahead.',
    ],
  },
  {
    topic: 'zajecia',
    question: ['Gdzie zostawić rower lub hulajnogę?', ''],
    answer: ['Stojaki są przy głównym wejściu. Zapięcie można pożyczyć w recepcji.', ''],
  },
];

function seedQuestions(world: World) {
  const questions = questionsOf(world);
  // Has to come before the loop, so that these questions get their flags as well: enabled, but not
  // on the site, as their ids are in neither list.
  questions.push(
    ...own.map((question, place) => storedQuestion({ ...question, id: seedId('question', place) }, 'custom')),
  );
  for (const question of questions) {
    question.enabled = !hidden.includes(question.id);
    question.publish_on_site = onSite.includes(question.id);
  }
  // Changes the stored question in place. As a copy with update_available it shows an edited text
  // whose ready original has a newer wording; the flags set above stay.
  Object.assign(find(questions, 'odwolane-zajecia'), {
    source: 'copy',
    update_available: true,
    answer: [
      'Wyślemy powiadomienie w aplikacji. Gdy odwołujemy zajęcia w ostatniej chwili, dzwoni też recepcja.',
      'We will send a notification in the app. If we cancel at the last minute, reception will also call you.',
    ],
  });
  Object.assign(find(questions, 'co-zabrac'), {
    source: 'copy',
    update_available: true,
    answer: [
      'Wygodny strój, buty z jasną podeszwą i podpisany bidon. Na zajęcia plastyczne i robotykę wszystkie materiały zapewniamy my.',
      'Comfortable clothes, light-soled shoes and a labeled water bottle. For art and robotics we provide all materials.',
    ],
  });
}

export function seedHelp(world: World, { chance }: Seeding): void {
  seedQuestions(world);
  const votes = votesOf(world);
  // The accounts that people try out have not voted yet.
  for (const { id, role } of world.accounts.filter(({ role, email }) => !email.startsWith(`${role}@`))) {
    // Votes are kept by article and then by account, so each account has at most one per article.
    // Spreading the earlier votes keeps those of other accounts. With 100 readers about 30 would
    // vote, some 24 of them finding the article helpful.
    for (const { slug } of articlesFor(world, audiencesOf(role))) {
      if (chance.hits(0.3)) votes[slug] = { ...votes[slug], [id]: chance.hits(0.8) };
    }
  }
}
