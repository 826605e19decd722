/*
 * Translates between an exercise and the flat values that the editor types into, and judges the
 * result. `formOf` opens the form, `bodyOf` builds what is saved, `refusalOf` checks that body,
 * and `lossesOf` warns during typing about lines beyond the limits. One table of limits serves
 * both the cutting in `bodyOf` and the warnings in `lossesOf`, so the two agree.
 */
import { beginningOf } from '../../../core/facts';
import { translate } from '../../../ui/translation';
import type { ExerciseBody } from '../api';
import type { LibraryExercise } from '../exercise';
import { keptEnglish, linesToPairs, pairsToLines, splitLines } from './lines';

/**
 * `items` is the highest number of lines kept and `length` the most characters in a line. The
 * labels in the editor repeat the item counts as text, so change them together.
 */
const listLimits = {
  steps: { items: 8, length: 300 },
  coaching_points: { items: 6, length: 200 },
  equipment: { items: 8, length: 60 },
  safety: { items: 4, length: 200 },
};

export type ListName = keyof typeof listLimits;

const typedRange = ({ min, max }: { min: number; max: number }) => ({ min: String(min), max: String(max) });

/**
 * Lists become one string with a line for each item, and bounds become strings. The title's
 * English gets its own field, which stays empty when it merely copies the Polish. Other English
 * texts are not shown; `bodyOf` fetches them from `initial` again.
 */
export function formOf(initial: Partial<LibraryExercise>) {
  const { title } = initial;
  return {
    discipline: initial.discipline ?? '',
    phase: initial.phase ?? 'warmup',
    title: title?.pl ?? '',
    englishTitle: keptEnglish(title, title?.pl ?? ''),
    summary: initial.summary?.pl ?? '',
    setup: initial.setup?.pl ?? '',
    steps: pairsToLines(initial.steps),
    coaching_points: pairsToLines(initial.coaching_points),
    equipment: pairsToLines(initial.equipment),
    safety: pairsToLines(initial.safety),
    age: typedRange(initial.age ?? { min: 6, max: 12 }),
    minutes: typedRange(initial.minutes ?? { min: 10, max: 15 }),
    players: typedRange(initial.players ?? { min: 4, max: 20 }),
    intensity: initial.intensity ?? 3,
    levels: initial.levels ?? ['beginner'],
    family_safe: initial.family_safe ?? false,
  };
}

export type ExerciseForm = ReturnType<typeof formOf>;
export type TypedRange = ExerciseForm['age'];

/** What the form does not show travels on from `initial`, and so does the English of unchanged texts. */
export function bodyOf(form: ExerciseForm, initial: Partial<LibraryExercise>): ExerciseBody {
  // Trims before comparing, so a stray space at the end does not cost the text its English.
  const pair = (name: 'summary' | 'setup') => {
    const pl = form[name].trim();
    return { pl, en: keptEnglish(initial[name], pl) };
  };
  // Each line is compared with the previous item at the same place, so inserting a line at the top
  // drops the English of the lines it pushes down, unless neighbours are identical.
  const list = (name: ListName) =>
    linesToPairs(form[name], initial[name], listLimits[name].items, listLimits[name].length);
  // Conversion happens here so that `refusalOf` compares numbers and not strings.
  const range = ({ min, max }: TypedRange) => ({ min: Number(min), max: Number(max) });
  return {
    discipline: form.discipline,
    phase: form.phase,
    title: { pl: form.title.trim(), en: form.englishTitle.trim() },
    summary: pair('summary'),
    setup: pair('setup'),
    steps: list('steps'),
    coaching_points: list('coaching_points'),
    equipment: list('equipment'),
    safety: list('safety'),
    variations_easier: initial.variations_easier ?? [],
    variations_harder: initial.variations_harder ?? [],
    common_mistakes: initial.common_mistakes ?? [],
    age: range(form.age),
    minutes: range(form.minutes),
    players: range(form.players),
    intensity: form.intensity,
    levels: form.levels,
    family_safe: form.family_safe,
    tags: initial.tags ?? [],
    diagram: initial.diagram ?? null,
  };
}

/** Why the exercise cannot be saved, or "". */
export function refusalOf({ age, minutes, players, steps, levels }: ExerciseBody): string {
  // Equal bounds pass. The first failing rule wins, so one message is given at a time: ranges,
  // then steps, then levels.
  if ([age, minutes, players].some(({ min, max }) => min > max)) {
    return translate('Wartość minimalna nie może przekraczać maksymalnej');
  }
  if (steps.length === 0) return translate('Dodaj co najmniej jeden krok przebiegu');
  return levels.length === 0 ? translate('Wybierz co najmniej jeden poziom') : '';
}

/** A sentence for each line that saving would cut or drop. */
export function lossesOf(name: ListName, typed: string): string[] {
  const { items, length } = listLimits[name];
  // Blank lines are gone before places are counted, just as on saving. Returning a sentence adds
  // one entry and returning [] adds none.
  return splitLines(typed).flatMap((line, place) => {
    // Tested before the length, so a line that will be dropped is not also announced as shortened.
    // Places start at 0: with 8 items allowed, place 8 is the ninth line and is named as position
    // 9.
    if (place >= items)
      return translate('Pozycja {0} („{1}”) nie zostanie zapisana.', place + 1, beginningOf(line, 30));
    if (line.length <= length) return [];
    return translate('Pozycja {0} („{1}”) zostanie skrócona do {2} znaków.', place + 1, beginningOf(line, 30), length);
  });
}
