import type { ComponentChildren } from 'preact';
import { Link } from 'wouter-preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import type { Tone } from './Pill';

interface FiguresProps {
  label?: string;
  /** `ranked`: the first four are large; `small`: inside a drawer. */
  look?: 'ranked' | 'small';
  children: ComponentChildren;
}

/** One card for any number of `StatTile`. */
export function Figures({ label, look, children }: FiguresProps) {
  return (
    <ul class={classNames('card figures', look && `is-${look}`)} aria-label={label}>
      {children}
    </ul>
  );
}

interface StatTileProps {
  label: string;
  /** A figure that is not known shows a dash. */
  value: ComponentChildren;
  icon?: IconName;
  /** Colours the icon, or the value of a tile without one. */
  tone?: Tone;
  /** The one figure of the card that matters most. */
  main?: boolean;
  href?: string;
  /** Beside the value: a trend, a pill. */
  badge?: ComponentChildren;
  note?: ComponentChildren;
}

export function StatTile({ label, value, icon, tone, main, href, badge, note }: StatTileProps) {
  const name = (
    <>
      {icon && <Icon name={icon} size={18} />}
      {label}
    </>
  );
  return (
    <li class={classNames('figure', tone, tone && !icon && 'is-toned', main && 'is-main')}>
      {href ? (
        <Link class="figure-label grow-target" href={href}>
          {name}
        </Link>
      ) : (
        <span class="figure-label">{name}</span>
      )}
      <b>{value ?? '–'}</b>
      {(badge || note) && (
        <p class="figure-note">
          {badge}
          <span>{note}</span>
        </p>
      )}
    </li>
  );
}
