import type { Closure } from '../../../core/records';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { describePlannerBlock, type PlannerBlock, subLabel } from './blocks';
import type { GridHands } from './grid-hands';
import { type BlockPlace, drawnMinutes, heightOf, hourHeight } from './layout';

interface Props {
  block: PlannerBlock;
  place: BlockPlace;
  closure: Closure | undefined;
  /** The minute at the grid's upper edge. */
  top: number;
  /** Much wider than the day's narrowest: what it says stays in view while the day is scrolled sideways. */
  isWide: boolean;
  isTabStop: boolean;
  isDragged: boolean;
  hands: () => GridHands;
}

const flags = ['individual', 'past', 'cancelled', 'movable'] as const;

export function BlockButton({ block, place, closure, top, isWide, isTabStop, isDragged, hands }: Props) {
  const { occurrence, categoryName, time, roomName, instructorName, cancelled } = block;
  const height = drawnMinutes(block);
  const lines = Math.floor(((height / 60) * hourHeight - 10) / 15);
  const short = lines < 2;
  const title = occurrence.name || categoryName;
  // Side by side with several others it has no room for its whole name. The last words tell parallel groups apart.
  const isNarrow = place.columns > 2;
  const [, start, end = title] = (isNarrow && /^(.+?),? (\S{1,9} \S+|\S+)$/.exec(title)) || [];
  const name = (
    <>
      {start && <b style={{ flexShrink: 1, WebkitLineClamp: lines > 2 ? 2 : 1 }}>{start}</b>}
      <b style={{ WebkitLineClamp: start ? 1 : Math.min(lines, 3) }}>{end}</b>
    </>
  );
  return (
    // biome-ignore lint/a11y/useSemanticElements: some browsers don't let a real button be dragged
    <div
      role="button"
      class={[
        'cal-block',
        ...flags.filter((flag) => block[flag]),
        place.conflict && 'conflict',
        short ? 'short' : 'tall',
        isWide && 'wide',
        isDragged && 'dragged',
      ]
        .filter(Boolean)
        .join(' ')}
      tabIndex={isTabStop ? 0 : -1}
      data-block={block.key}
      title={isNarrow ? `${title}, ${time}` : undefined}
      aria-label={describePlannerBlock(block, place.conflict, closure)}
      style={{
        '--accent': block.accent,
        top: `calc(${heightOf(block.start - top)} + 1px)`,
        height: `calc(${heightOf(height)} - 2px)`,
        left: `calc(${(place.column / place.columns) * 100}% + 3px)`,
        width: `calc(${100 / place.columns}% - 6px)`,
      }}
      draggable={block.movable}
      onDragStart={(event) => hands().drag.start(event, block)}
      onDragEnd={() => hands().drag.end()}
      onClick={() => hands().open(block)}
      onFocus={() => hands().focus(block)}
      onKeyDown={(event) => {
        if (event.key === 'Enter' || event.key === ' ') {
          event.preventDefault();
          hands().open(block);
        } else {
          hands().keys(event, block);
        }
      }}
    >
      {!short && name}
      {!(short && isNarrow) && (
        <span class="at">
          <time>{time}</time>
          {!short && roomName && <i> · {roomName}</i>}
        </span>
      )}
      {short && name}
      {/* Before what a long name may push out of sight */}
      {lines >= 4 && cancelled && <em>{translate('Odwołane')}</em>}
      {lines >= 3 && <span>{subLabel(block)}</span>}
      {lines >= 4 && !cancelled && instructorName && <span>{instructorName}</span>}
      {place.conflict && (
        <i class="clash">
          <Icon name="TriangleAlert" size={13} />
        </i>
      )}
    </div>
  );
}
