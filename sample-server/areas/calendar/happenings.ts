import type { ClassOccurrence } from '../../../src/core/records';
import { happening } from '../../happening';

/** Classes have a new time; `before` is each of them as it was. */
export const classesMoved = happening<{
  moves: { before: ClassOccurrence; after: ClassOccurrence }[];
  change_id: string;
  reason: string;
}>();

export const classCancelled = happening<{ occurrence: ClassOccurrence; change_id: string; reason: string }>();
