/** No provider is called: these stand in for a model's answers, and each says so. */

import type { Language } from '../../../src/ui/translation';

/**
 * One text for each language. A language added to the type does not compile until every text here
 * has it.
 */
type Prepared = Record<Language, string>;

const sampleMark: Prepared = {
  pl: 'To odpowiedź przykładowa: nie napisał jej model AI.',
  en: 'This is a sample answer: no AI model wrote it.',
};

/**
 * The first match wins, so the order counts: "Pomysł na zajęcia dla dzieci" fits both patterns and
 * gets the advice about children. The patterns look for parts of words in both languages, whatever
 * the case.
 */
const answers: (Prepared & { about: RegExp })[] = [
  {
    about: /dzieck|dzieci|motyw|zachęc|child|motiv/i,
    pl: 'Trzy rzeczy, które zwykle pomagają:\n1. Zapytaj, co na zajęciach jest najfajniejsze, a co najtrudniejsze.\n2. Chwal wysiłek, nie wynik.\n3. Ustalcie mały cel na najbliższe dwa tygodnie i powiedz o nim prowadzącemu.',
    en: 'Three things that usually help:\n1. Ask what is best about the class, and what is hardest.\n2. Praise the effort, not the result.\n3. Agree on a small goal for the next two weeks and tell the instructor about it.',
  },
  {
    about: /plan|zaję|pomysł|konspekt|class|lesson|idea/i,
    pl: 'Plan spotkania na 60 minut:\n1. Krąg powitalny i zabawa z imionami (10 minut).\n2. Pokaz jednej prostej umiejętności (10 minut).\n3. Praca w parach na trzech stacjach (30 minut).\n4. Każda para pokazuje, co jej się udało (10 minut).',
    en: 'A plan for a 60-minute session:\n1. A welcome circle and a name game (10 minutes).\n2. A demonstration of one simple skill (10 minutes).\n3. Work in pairs at three stations (30 minutes).\n4. Each pair shows what went well (10 minutes).',
  },
];

/**
 * Given when no pattern fits, also for an empty question.
 */
const otherwise: Prepared = {
  pl: 'Zacznij od jednego celu, podziel go na trzy małe kroki i ustal, po czym poznasz, że się udało.',
  en: 'Start with one goal, split it into three small steps and decide how you will know that it worked.',
};

/**
 * `satisfies` checks that each notice has both languages and still keeps the three names in the
 * type, so a wrong name fails to compile.
 */
export const notices = {
  schedule: {
    pl: 'Drodzy Rodzice,\naktualny plan zajęć i dni wolne znajdziecie w kalendarzu. O każdej zmianie powiadomimy z wyprzedzeniem.',
    en: 'Dear parents,\nyou will find the current schedule and days off in the calendar. We will announce every change in advance.',
  },
  registration: {
    pl: 'Drodzy Rodzice,\no przyjęciu do grupy decyduje kolejność zgłoszeń. Gdy zabraknie miejsc, zapraszamy na listę oczekujących.',
    en: 'Dear parents,\nplaces are given in the order of enrollment. When a group is full, please join the waiting list.',
  },
  information: {
    pl: 'Drodzy Rodzice,\nprosimy o przyjście dziesięć minut przed zajęciami i o zgłaszanie nieobecności w aplikacji.',
    en: 'Dear parents,\nplease arrive ten minutes before the class and report absences in the app.',
  },
} satisfies Record<string, Prepared>;

/**
 * Only exactly 'en' gives English; 'en-GB', a missing value or anything else gives Polish.
 */
export const languageOf = (locale: unknown): Language => (locale === 'en' ? 'en' : 'pl');

/**
 * Adds the mark after a blank line, in the language of the text itself.
 */
export const asSample = (prepared: Prepared, language: Language) => `${prepared[language]}\n\n${sampleMark[language]}`;

/**
 * "Co dalej?" fits neither pattern, so in Polish it gets the general advice, followed by the
 * Polish mark.
 */
export function sampleAnswer(question: string, language: Language): string {
  return asSample(answers.find(({ about }) => about.test(question)) ?? otherwise, language);
}
