/*
 * Turns the built-in drills into one ready-made pack for each planner discipline. For a discipline
 * the drills are filtered by its key, then written out twice, in Polish and in English, as a
 * yearly program, a skills path and up to one lesson per level. The writers only choose and
 * rephrase drills, and their choices do not depend on the language, so both versions describe the
 * same content. Everything is built once, when the module loads, and holds no organization's data.
 */
import { type PlannerDiscipline, plannerDisciplines, sportPhases } from '../../../src/exercise-library/disciplines';
import type { Exercise, TextPair } from '../../../src/training/exercise';
import { builtinDrills } from '../exercises/builtin';
import type { Content, Item, Locale, Pack } from './pack';

/**
 * Order matters: skillMap ranks drills by position in this list and lesson uses it to vary its
 * choice, so it must run from easiest to hardest. The ids have to match the values in a drill's
 * levels, and they also end up in item ids, under which imports are remembered.
 */
const levels = [
  {
    id: 'beginner',
    name: { pl: 'Pierwsze kroki', en: 'First steps' },
    summary: { pl: 'Wykonuje zadanie po pokazie, z pomocą.', en: 'Does the task after a demonstration, with help.' },
  },
  {
    id: 'intermediate',
    name: { pl: 'Coraz pewniej', en: 'Growing confident' },
    summary: { pl: 'Ćwiczy samodzielnie i poprawia własne błędy.', en: 'Practises alone and corrects own mistakes.' },
  },
  {
    id: 'advanced',
    name: { pl: 'Na swoim', en: 'On your own' },
    summary: { pl: 'Radzi sobie także w nowej sytuacji.', en: 'Copes in a new situation too.' },
  },
] as const;

type Level = (typeof levels)[number];

/**
 * Repeats are removed before the cut, so they do not use up the limit: ball, ball, mat, rope with
 * a limit of 3 gives ball, mat, rope. The first occurrence keeps its place.
 */
const distinct = (pairs: TextPair[], locale: Locale, most: number) =>
  [...new Set(pairs.map((pair) => pair[locale]))].slice(0, most);

const quoted = (titles: TextPair[], locale: Locale, most: number) =>
  distinct(titles, locale, most)
    .map((title) => `${locale === 'en' ? '“' : '„'}${title}”`)
    .join(', ');

/**
 * Needs at least one drill, because the age range is the lowest minimum and the highest maximum
 * among them, and Math.min of nothing is Infinity. The categories pass through untouched, as the
 * import uses them to place the program.
 */
function program({ name, categories }: PlannerDiscipline, drills: Exercise[], locale: Locale): Content {
  const say = (pl: string, en: string) => ({ pl, en })[locale];
  const titles = drills.map(({ title }) => title);
  const examples = quoted(titles, locale, 3);
  return {
    kind: 'program',
    title: `${name[locale]}: ${say('program roczny', 'one-year program')}`,
    summary: say('Rok cotygodniowych zajęć na trzech poziomach.', 'A year of weekly classes at three levels.'),
    preview: {
      categories,
      description: say(
        `Od podstaw do samodzielności, z pokazem dla rodzin na koniec semestru. W programie między innymi: ${examples}.`,
        `From the basics to independence, with a show for families at the end of term. It includes: ${examples}.`,
      ),
      age_min: Math.min(...drills.map(({ age }) => age.min)),
      age_max: Math.max(...drills.map(({ age }) => age.max)),
      group_size: say('8–14 osób', '8–14 people'),
      duration: '45–60 min',
      levels: levels.map((level) => level.name[locale]),
      equipment: distinct(
        drills.flatMap(({ equipment }) => equipment),
        locale,
        6,
      ),
    },
  };
}

/** The skills are the drills of the lesson's main part, shared out among the levels from the easiest. */
function skillMap({ name }: PlannerDiscipline, drills: Exercise[], locale: Locale): Content {
  // The easiest level a drill lists weighs more than age: intermediate and advanced from age 7
  // gives 1 * 100 + 7 = 107, beginner from age 12 gives 12 and comes first.
  const rank = (drill: Exercise) => levels.findIndex(({ id }) => drill.levels.includes(id)) * 100 + drill.age.min;
  const main = drills
    .filter(({ phase }) => ['technique', 'tactics', 'practice', 'application'].includes(phase))
    .sort((a, b) => rank(a) - rank(b));
  // Cuts the sorted list by position, so neighbouring levels meet without gaps or overlaps: 10
  // drills give the bounds 0, 3, 6 and 10. Each level then shows at most five of its share.
  const share = (place: number) => Math.floor((main.length * place) / levels.length);
  return {
    kind: 'skill_map',
    title: `${name[locale]}: ${{ pl: 'ścieżka umiejętności', en: 'skills path' }[locale]}`,
    summary: levels.map((level) => level.name[locale]).join(' → '),
    preview: {
      description: {
        pl: 'Każdy poziom staje się celem uczestnika, a opanowane zadania jego krokami.',
        en: 'Each level becomes a participant’s goal, and the tasks mastered its steps.',
      }[locale],
      levels: levels.map((level, place) => ({
        id: level.id,
        name: level.name[locale],
        summary: level.summary[locale],
        skills: main
          .slice(share(place), share(place + 1))
          .slice(0, 5)
          .map(({ title }, step) => ({ id: `${level.id}-${step}`, name: title[locale] })),
      })),
    },
  };
}

/** One drill of each phase; each level takes another where there is a choice. */
function lesson({ name, phases }: PlannerDiscipline, drills: Exercise[], level: Level, locale: Locale): Content {
  // With two fitting drills the levels take numbers 0, 1 and again 0. With none, the remainder is
  // NaN, the lookup gives undefined and the phase is left out, which can make the lesson shorter
  // than the discipline's phases.
  const chosen = phases.flatMap((phase) => {
    const fitting = drills.filter((drill) => drill.phase === phase && drill.levels.includes(level.id));
    return fitting[levels.indexOf(level) % fitting.length] ?? [];
  });
  // Supplies the lesson's objective. If no drill was chosen at all, the level's own summary stands
  // in.
  const main = chosen.find(({ phase }) => phase === 'technique' || phase === 'practice') ?? chosen[0];
  return {
    kind: 'lesson_template',
    title: `${name[locale]}: ${level.name[locale].toLowerCase()}`,
    summary: chosen.map(({ title }) => title[locale]).join(' · '),
    preview: {
      objective: (main ?? level).summary[locale],
      stages: chosen.map(({ id, phase, title, summary, minutes }) => ({
        id: phase,
        phase,
        name: title[locale],
        instructions: summary[locale],
        minutes: minutes.min,
        exercises: [{ id, minutes: minutes.min, note: '' }],
      })),
      materials: distinct(
        chosen.flatMap(({ equipment }) => equipment),
        locale,
        8,
      ),
      safety: distinct(
        chosen.flatMap(({ safety }) => safety.slice(0, 1)),
        locale,
        3,
      ),
    },
  };
}

/**
 * Also guarantees that a kept lesson has the third stage, which mainStage reads.
 */
const leastStages = 4;

const mainStage = (content?: Content) => (content?.kind === 'lesson_template' && content.preview.stages[2]?.name) || '';

function disciplinePack(discipline: PlannerDiscipline): Pack {
  const { key, name, icon, categories, phases } = discipline;
  const drills = builtinDrills.filter((drill) => drill.discipline === key);
  const item = (id: string, write: (locale: Locale) => Content): Item => ({
    id: `${key}.${id}`,
    pl: write('pl'),
    en: write('en'),
  });
  // Checking the Polish version is enough, since the English one has the same stages.
  const lessons = levels
    .map((level) => item(level.id, (locale) => lesson(discipline, drills, level, locale)))
    .filter(({ pl }) => pl.kind === 'lesson_template' && pl.preview.stages.length >= leastStages);
  const mainStages = lessons.map(({ pl, en }) => ({ pl: mainStage(pl), en: mainStage(en) }));
  const examples = (locale: Locale) => quoted(mainStages, locale, 2);
  // The heading depends on phases being the very same array as sportPhases; an equal copy would
  // count as a non-sport discipline.
  return {
    id: key,
    group: 'discipline',
    icon,
    title: name,
    discipline:
      phases === sportPhases
        ? { pl: 'Sport i ruch', en: 'Sport and movement' }
        : { pl: 'Nauka, sztuka i zabawa', en: 'Learning, arts and play' },
    description: {
      pl: `Rok zajęć od podstaw. W konspektach m.in.: ${examples('pl')}.`,
      en: `A year of classes from scratch. The lesson plans include: ${examples('en')}.`,
    },
    roots: categories,
    items: [
      item('program', (locale) => program(discipline, drills, locale)),
      item('skills', (locale) => skillMap(discipline, drills, locale)),
      ...lessons,
    ],
  };
}

/** Made of the built-in drills, so a plan from a template leads to their pictures. */
export const disciplinePacks: Pack[] = plannerDisciplines.map(disciplinePack);
