import type { Exercise, TextPair } from '../exercise';

type Unpromised<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type Promised = 'id' | 'discipline' | 'phase' | 'title';

interface ServerFields {
  /** "builtin"; anything else is the organization's own. */
  source: string;
  favorite: boolean;
  /** Out of the library, but still readable in the lesson plans that hold it. */
  archived: boolean;
  /** Whether the signed-in person may edit and archive it. */
  editable: boolean;
  version: number;
  /** Of a built-in drill: the organization's own versions. */
  forks: { id: string; title: TextPair }[];
  /** Of an own version: the built-in drill that it was made from. */
  builtin_id: string;
  /** Only in a family's homework. */
  shared: Unpromised<{ group_name: string; note: string; shared_by_name: string; shared_at: string }>;
}

/** An exercise as the server gives it. People's own may lack much of what every built-in drill has. */
export type LibraryExercise = Pick<Exercise, Promised> & Unpromised<Omit<Exercise, Promised> & ServerFields>;

export type ExerciseMap = ReadonlyMap<string, LibraryExercise>;

export const isBuiltin = ({ source }: LibraryExercise) => source === 'builtin';
