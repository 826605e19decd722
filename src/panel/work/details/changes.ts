import type { WorkChange } from '../api';

/** How the parts of the details change their item. */
export interface Changes {
  /** The name of the change under way, or "". */
  busy: string;
  send(change: WorkChange, name: string): void;
}
