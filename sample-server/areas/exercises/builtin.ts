import { plannerDisciplines } from '../../../src/exercise-library/disciplines';
import { readLibrary } from '../../../src/exercise-library/read-library';
import type { Exercise } from '../../../src/training/exercise';

const library = await readLibrary();

/** The same for every organization, discipline after discipline. They must not be changed. */
export const builtinDrills: readonly Exercise[] = plannerDisciplines.flatMap(({ key }) => library[key] ?? []);

export const builtinById: ReadonlyMap<string, Exercise> = new Map(builtinDrills.map((drill) => [drill.id, drill]));
