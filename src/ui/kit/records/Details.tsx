import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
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

/** The buttons of one record. Whoever hears them is told first whose they are. */
export function ActionGroup({ titleId, ...props }: { titleId?: string; class?: string; children: ComponentChildren }) {
  // biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields
  return <footer role="group" aria-labelledby={titleId} {...props} />;
}

interface RowProps {
  /** An icon, an avatar or a time. */
  lead?: ComponentChildren;
  title: ComponentChildren;
  detail?: ComponentChildren;
  /** At the right: an amount, a pill. */
  end?: ComponentChildren;
  /** In the place of `end` and `actions`: a button that stays at the right. */
  button?: ComponentChildren;
  /** Buttons; they drop below the words where it is narrow. */
  actions?: ComponentChildren;
  /** Further lines below the detail. */
  children?: ComponentChildren;
}

/** A plain line of `<ul class="rows">` in a card, a drawer or a dialog. */
export function Row({ lead, title, detail, end, button, actions, children }: RowProps) {
  const id = useId();
  return (
    <li class="row is-tall">
      {lead}
      <div class="grow">
        <b id={id}>{title}</b>
        {detail && <small id={`${id}-detail`}>{detail}</small>}
        {children}
      </div>
      {end && <div class="end">{end}</div>}
      {(button || actions) && (
        <ActionGroup class={button ? 'end' : 'row-actions'} titleId={detail ? `${id} ${id}-detail` : id}>
          {button || actions}
        </ActionGroup>
      )}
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
