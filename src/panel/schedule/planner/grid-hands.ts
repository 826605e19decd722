import type { PlannerBlock } from './blocks';
import type { BlockDrag } from './use-block-drag';
import type { ClassDrawing } from './use-class-drawing';

/** What the pointer and the keyboard do in a day. It changes with every drawing, which must not draw all days again. */
export interface GridHands {
  open: (block: PlannerBlock) => void;
  focus: (block: PlannerBlock) => void;
  keys: (event: KeyboardEvent, block: PlannerBlock) => void;
  drag: BlockDrag;
  drawing: ClassDrawing;
}
