/*
 * Shows a level as a percentage, passes it to the stylesheet as --level and turns green once the
 * goal is completed.
 */
import { classNames } from '../../../ui';
import { isCompleted } from './goal';

export function LevelRing({ level, className }: { level: number; className?: string }) {
  return (
    <span
      class={classNames('goal-ring num', isCompleted({ level }) ? 'green' : 'purple', className)}
      style={{ '--level': `${level}%` }}
    >
      {level}%
    </span>
  );
}
