import type { VNode } from 'preact';
import { type IconName, QuietLine } from '../../../../ui';

interface Props {
  /** What stands in place of no rows. */
  empty: { icon: IconName; text: string };
  children: VNode[] | undefined;
}

/** The rows of one of the profile's cards. */
export function ProfileRows({ empty, children }: Props) {
  return children?.length ? <ul class="rows">{children}</ul> : <QuietLine icon={empty.icon}>{empty.text}</QuietLine>;
}
