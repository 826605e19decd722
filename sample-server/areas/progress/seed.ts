import { seedRows } from '../../seed/random';
import type { World } from '../../world';

export function seedProgress(world: World): void {
  const { data } = world;
  data.skills = seedRows(
    'skill',
    ['Przewrót w tył', 'Kolejność kroków w układzie', 'Leżenie na plecach w wodzie'].map((name, index) => ({
      name,
      participant_id: data.participants[[1, 0, 2][index]!]!.id,
      description: 'Coraz pewniej, jeszcze z małą pomocą.',
      level: [70, 45, 85][index]!,
      approved: index !== 1,
    })),
  );
}
