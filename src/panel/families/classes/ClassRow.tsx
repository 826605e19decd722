import type { ComponentChildren } from 'preact';
import type { ClassOccurrence } from '../../../core/records';
import { deviceZoneAbroad, formatDate, formatHours, formatTime, shortDay } from '../../../core/time';
import { Icon, type IconName, type PhotoKey, photoSources, type Tone } from '../../../ui';
import './classes.css';

interface ClassRowProps {
  occurrence: Pick<ClassOccurrence, 'name' | 'start' | 'end' | 'status'>;
  /** The tone of the category, which colours the stroke. */
  tone: Tone;
  /** A `ClassPhoto`, or whatever else stands in its place. */
  picture?: ComponentChildren;
  /** In a list of several days the row names its date, and no time stands at the left. */
  dated?: boolean;
  /** A clock before the line of time. */
  clock?: boolean;
  /** Place and person; a fact without a text is left out. */
  facts?: readonly { icon: IconName; text?: string | null }[];
  /** The class takes place elsewhere than usual. */
  changed?: boolean;
  live?: boolean;
  /** Who takes part and how the class stands, on the last line. */
  children?: ComponentChildren;
  /** Stands below the pressable part: the way into an online class. */
  below?: ComponentChildren;
  /** Without it the row cannot be pressed. */
  onOpen?: () => void;
}

/** A class as a row of a `ul`: time, picture, name, place and person, children and states. */
export function ClassRow(props: ClassRowProps) {
  const { occurrence, tone, picture, dated = false, clock, facts = [], changed, live, children, below, onOpen } = props;
  const { name, start, end, status } = occurrence;
  // The narrow column has no room for the words of `formatHours`.
  const timed = !dated && !deviceZoneAbroad(start);
  const date = dated && formatDate(start, shortDay);
  const states = ['class-item', tone, status === 'cancelled' && 'cancelled', changed && 'changed', live && 'live'];
  const content = (
    <>
      {timed && (
        <span class="ov-time">
          <b>{formatTime(start)}</b>
          <span>{formatTime(end)}</span>
        </span>
      )}
      {picture}
      <span class="grow">
        <span class="when num">
          {clock && <Icon name="Clock3" size={14} />}
          {date && `${date} · `}
          {formatHours(start, end)}
        </span>
        <b>{name}</b>
        {facts.map(
          ({ icon, text }) =>
            text && (
              <span key={icon} class="fact">
                <Icon name={icon} size={14} />
                {text}
              </span>
            ),
        )}
        {children && <span class="who">{children}</span>}
      </span>
      {onOpen && <Icon name="ChevronRight" size={18} className="go" />}
    </>
  );
  return (
    <li class={states.filter(Boolean).join(' ')}>
      {onOpen ? (
        <button type="button" class="class-row inset-focus" onClick={onOpen}>
          {content}
        </button>
      ) : (
        <div class="class-row">{content}</div>
      )}
      {below && <div class="class-below">{below}</div>}
    </li>
  );
}

/** The small photograph of a class; `size` is its width on the screen. */
export function ClassPhoto({ photo, size }: { photo: PhotoKey; size: string }) {
  return <img {...photoSources(photo, size)} width={64} height={64} alt="" loading="lazy" decoding="async" />;
}
