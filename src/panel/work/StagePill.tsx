/*
 * Shows an item's status under the stage name of its kind, green once finished and purple until
 * then; without a status it draws nothing.
 */
import { labelOf } from '../../core/labels';
import type { WorkItem, WorkItemKind } from '../../core/records';
import { Pill } from '../../ui';
import { workStages } from './kinds';
import { isFinished } from './work-item';

export function StagePill({ kind, item }: { kind: WorkItemKind; item: WorkItem }) {
  if (!item.status) return null;
  return <Pill tone={isFinished(item) ? 'green' : 'purple'}>{labelOf(workStages[kind], item.status)}</Pill>;
}
