import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import type { Tone } from '../records/Pill';
import { Skeleton } from '../states/Skeleton';

export interface CardProps {
  title: string;
  subtitle?: ComponentChildren;
  icon?: IconName;
  tone?: Tone;
  /** How many there are, at the right of the title: a number is drawn large, words small. */
  count?: string | number;
  action?: ComponentChildren;
  /** The way to all of them, in the foot. */
  link?: { label: string; path: string };
  /** A foot of another kind than `link`. */
  foot?: ComponentChildren;
  /** A skeleton stands in place of the content. */
  loading?: boolean;
  /** For text, a `FactList` or a `SumList`. Rows, a table and a `QuietLine` reach the edges. */
  padded?: boolean;
  className?: string;
  children: ComponentChildren;
}

/** One subject under its title. */
export function Card(props: CardProps) {
  const { title, subtitle, icon, tone, count, action, link, foot, loading, padded, className, children } = props;
  const titleId = useId();
  return (
    <section class={classNames('card titled-card', className)} data-form aria-labelledby={titleId}>
      <div class={classNames('card-head', tone)}>
        {icon && <Icon name={icon} />}
        <div>
          <h2 id={titleId}>{title}</h2>
          {subtitle && <p>{subtitle}</p>}
        </div>
        {!loading && count !== undefined && (
          <span class={typeof count === 'string' ? 'total words' : 'total'}>{count}</span>
        )}
        {action}
      </div>
      <div class={padded && !loading ? 'card-body' : 'card-rows'}>{loading ? <Skeleton shape="rows" /> : children}</div>
      {link && <CardFoot {...link} />}
      {foot}
    </section>
  );
}

export function CardFoot({ label, path }: { label: string; path: string }) {
  return (
    <div class="card-foot">
      <Link class="small-link" href={path}>
        {label}
        <Icon name="ArrowRight" size={16} className="go" />
      </Link>
    </div>
  );
}

/** What a card says when it has no rows. An icon of its own stays grey; the check mark says that all is well. */
export function QuietLine({ icon, children }: { icon?: IconName; children: ComponentChildren }) {
  return (
    <p class="quiet">
      <Icon name={icon ?? 'CircleCheck'} className={icon && 'neutral'} />
      {children}
    </p>
  );
}
