/*
 * Describes the one set of props that the day plan's parts take, with the rights already worked
 * out as booleans.
 */
import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import type { DayPlan } from './day-plan';

/** What the tabs share. */
export interface DayPlanProps {
  data: BootstrapData;
  plan: DayPlan;
  /**
   * The moment `plan` was worked out for.
   */
  now: number;
  can: { participants: boolean; messages: boolean; schedule: boolean; materials: boolean };
  onOpen: (occurrence: ClassOccurrence) => void;
}
