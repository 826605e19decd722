import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import type { Tone } from './Pill';

/** A calculation: a `Detail` for each line, the value at the right. */
export function SumList({ children }: { children: ComponentChildren }) {
  return <dl class="sum-list">{children}</dl>;
}

/** Each `Detail` with its label above the value, side by side while they fit. */
export function FactList({ children }: { children: ComponentChildren }) {
  return <dl class="fact-list">{children}</dl>;
}

interface DetailProps {
  label: string;
  /** The last line of a `SumList`. */
  total?: boolean;
  /** A whole line of a `FactList`. */
  wide?: boolean;
  /** Without a value the detail is left out. */
  children: ComponentChildren;
}

export function Detail({ label, total, wide, children }: DetailProps) {
  if (!children && children !== 0) return null;
  return (
    <div class={classNames(total && 'is-total', wide && 'wide')}>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </div>
  );
}

interface RowProps {
  /** An icon, an avatar or a time. */
  lead?: ComponentChildren;
  title: ComponentChildren;
  detail?: ComponentChildren;
  /** At the right: an amount, a pill. */
  end?: ComponentChildren;
  /** Buttons; they drop below the words where it is narrow. */
  actions?: ComponentChildren;
  /** Further lines below the detail. */
  children?: ComponentChildren;
}

/** A plain line of `<ul class="rows">` in a card, a drawer or a dialog. */
export function Row({ lead, title, detail, end, actions, children }: RowProps) {
  return (
    <li class="row is-tall">
      {lead}
      <div class="grow">
        <b>{title}</b>
        {detail && <small>{detail}</small>}
        {children}
      </div>
      {end && <div class="end">{end}</div>}
      {actions && <div class="row-actions">{actions}</div>}
    </li>
  );
}

interface TimelineEntryProps {
  icon: IconName;
  tone?: Tone;
  /** Already formatted. */
  time: string;
  children: ComponentChildren;
}

/** An event of `<ol class="timeline">`. */
export function TimelineEntry({ icon, tone = 'purple', time, children }: TimelineEntryProps) {
  return (
    <li>
      <i class={tone}>
        <Icon name={icon} size={16} />
      </i>
      <b>{children}</b>
      <time>{time}</time>
    </li>
  );
}
