import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { stageExercises } from './exercises';

const stages: [name: string, minutes: number][] = [
  ['Powitanie i rozgrzewka', 12],
  ['Część główna', 40],
  ['Wspólny układ', 15],
  ['Rozciąganie i pożegnanie', 8],
];

export function seedLessons({ data }: World, { now }: Seeding): void {
  const plans: [group: number, name: string, objective: string, body: string][] = [
    [
      0,
      'Stanie na rękach przy ścianie',
      'Każde dziecko utrzyma pozycję przez pięć sekund.',
      'Zaczynamy od podpórki tyłem do ściany. Asekuracja w parach, zmiana co trzy próby.',
    ],
    [0, 'Przewrót w tył', 'Przewrót na miękkim skosie bez pomocy.', 'Klin, dwie materace. Uwaga na ułożenie dłoni.'],
    [2, 'Choreografia: część druga', 'Łączymy refren z wejściem.', 'Muzyka od 1:12. Najpierw grupami, potem razem.'],
    [4, 'Leżenie na plecach', 'Dzieci leżą bez deski przez dziesięć sekund.', 'Makaron pod kolanami, potem bez.'],
    [8, 'Czujnik odległości', 'Robot zatrzymuje się przed ścianą.', 'Zestawy po dwie osoby.'],
  ];
  data.lesson_plans = seedRows(
    'lesson plan',
    plans.map(([group, name, objective, body], index) => ({
      name,
      group_id: data.groups[group]!.id,
      objective,
      body,
      minutes: 75,
      stages: stages.map(([stage, length], order) => ({
        id: seedId('stage', `${index} ${order}`),
        name: stage,
        minutes: length,
        exercises: stageExercises(group, order, length),
      })),
      updated_at: iso(now - days(index + 1)),
    })),
  );
}
