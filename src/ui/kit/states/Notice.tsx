import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { Icon, type IconName } from '../icons/Icon';
import { useOutcomeShown } from '../press/outcome';
import type { Tone } from '../records/Pill';

const icons: Partial<Record<Tone, IconName>> = {
  green: 'CircleCheck',
  success: 'CircleCheck',
  amber: 'TriangleAlert',
  orange: 'TriangleAlert',
  red: 'CircleAlert',
};

interface NoticeProps {
  tone?: Tone;
  icon?: IconName;
  /**
   * Read out when it appears, and brought into view when it answers a press: trouble at once, news after the current
   * sentence. Leave out for what always stands there.
   */
  live?: 'alert' | 'status';
  /** A caveat that stands on the screen every day. */
  calm?: boolean;
  children?: ComponentChildren;
  /** A link or a small button at the right. */
  action?: ComponentChildren;
}

export function Notice({ tone = 'blue', icon, live, calm, children, action }: NoticeProps) {
  const line = useRef<HTMLDivElement>(null);
  useOutcomeShown(line, !!live);
  return (
    <div
      ref={line}
      class={calm ? `notice is-calm ${tone}` : `notice ${tone}`}
      role={live ?? (calm ? 'note' : undefined)}
    >
      <Icon name={icon ?? icons[tone] ?? 'Info'} size={18} />
      <div>{children}</div>
      {action}
    </div>
  );
}
