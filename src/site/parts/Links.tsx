/*
 * Offers a button and a text link that both end in the same arrow and pass their words through
 * `tie`.
 */
import { Link } from 'wouter-preact';
import { Button, Icon } from '../../ui';
import { tie } from './text';

interface LinkProps {
  href: string;
  /**
   * A string and not any node, because `tie` calls `replace` on it.
   */
  children: string;
}

/** The arrow that moves when its link is pointed at. */
export function Arrow({ size = 18 }: { size?: number }) {
  return <Icon name="ArrowRight" size={size} className="go" />;
}

export function ArrowButton({ href, secondary, children }: LinkProps & { secondary?: boolean }) {
  return (
    <Button href={href} secondary={secondary} className="mk-button">
      {tie(children)}
      <Arrow />
    </Button>
  );
}

export function ArrowLink({ href, small, children }: LinkProps & { small?: boolean }) {
  // The small variant changes both the class and the arrow, 16 instead of 18.
  return (
    <Link href={href} className={small ? 'small-link' : 'mk-link'}>
      {tie(children)}
      <Arrow size={small ? 16 : 18} />
    </Link>
  );
}
