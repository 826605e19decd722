import { entryOf } from '../../core/tables';
import { pickLocalized } from '../../ui';
import { translate } from '../../ui/translation';
import type { TextPair } from '../exercise';
import { phaseKeys } from './labels';

export interface ExerciseDiscipline {
  key: string;
  name: TextPair;
  /** Of built-in drills. */
  count?: number | null;
  custom_count?: number | null;
  /** In teaching order. */
  phases?: readonly string[] | null;
  /** Of built-in drills. */
  phase_counts?: Record<string, number> | null;
  /** The categories of groups that it stands for. */
  categories?: string[] | null;
}

/** Names that the illustrations know; they are never shown. */
const disciplineArtNames = {
  'pilka-nozna': 'Piłka nożna',
  futsal: 'Piłka nożna',
  koszykowka: 'Koszykówka',
  siatkowka: 'Siatkówka',
  'pilka-reczna': 'Piłka ręczna',
  tenis: 'Tenis stołowy',
  plywanie: 'Pływanie',
  lekkoatletyka: 'Lekkoatletyka',
  'gimnastyka-akrobatyka': 'Akrobatyka',
  'gimnastyka-korekcyjna': 'Gimnastyka',
  'sztuki-walki': 'Sztuki walki',
  taniec: 'Taniec',
  'joga-pilates': 'Joga',
  ogolnorozwojowe: 'Trening funkcjonalny',
  wspinaczka: 'Wspinaczka',
  'lyzwiarstwo-rolki': 'Łyżwiarstwo',
  kolarstwo: 'Sport',
  szachy: 'Szachy',
  'gry-planszowe': 'Szachy',
  robotyka: 'Programowanie',
  programowanie: 'Programowanie',
  'nauki-przyrodnicze': 'Edukacja',
  matematyka: 'Matematyka',
  'jezyki-obce': 'Język angielski',
  muzyka: 'Muzyka',
  plastyka: 'Ceramika',
  fotografia: 'Sztuka',
  teatr: 'Teatr',
  polkolonie: 'Półkolonie',
  maluchy: 'Zajęcia dla maluchów',
  seniorzy: 'Ruch dla seniorów',
};

export function disciplineArtName(key: string): string {
  return entryOf(disciplineArtNames, key) ?? key;
}

export function exerciseCount({ count, custom_count }: ExerciseDiscipline): number {
  return (count ?? 0) + (custom_count ?? 0);
}

/** The phases that have built-in drills, with how many. */
export function phaseCounts({ phases, phase_counts }: ExerciseDiscipline): { phase: string; count: number }[] {
  return (phases ?? [])
    .map((phase) => ({ phase, count: entryOf(phase_counts ?? {}, phase) ?? 0 }))
    .filter(({ count }) => count > 0);
}

/** Without a discipline, the six phases of a sport. */
export function offeredPhases(discipline: ExerciseDiscipline | undefined): string[] {
  return discipline ? phaseCounts(discipline).map(({ phase }) => phase) : phaseKeys.slice(0, 6);
}

export const disciplineOption = ({ key, name }: ExerciseDiscipline) => ({ value: key, label: pickLocalized(name) });

/** For a select that narrows a search. */
export function disciplineChoices(disciplines: readonly ExerciseDiscipline[]) {
  const usable = disciplines.filter((discipline) => exerciseCount(discipline) > 0);
  return [{ value: '', label: translate('Wszystkie dyscypliny') }, ...usable.map(disciplineOption)];
}

/** The key of the discipline that a group's category means; "" when there is none, or it has no drills. */
export function disciplineForCategory(
  disciplines: readonly ExerciseDiscipline[],
  category: string | null | undefined,
): string {
  if (!category) return '';
  const wanted = category.toLocaleLowerCase('pl');
  const isWanted = (name?: string) => name?.toLocaleLowerCase('pl') === wanted;
  const found =
    disciplines.find(({ key, name }) => isWanted(name.pl) || key === wanted) ??
    disciplines.find(({ categories }) => categories?.some(isWanted));
  return found && exerciseCount(found) > 0 ? found.key : '';
}
