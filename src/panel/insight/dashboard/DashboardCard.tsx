import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { checkPanelPath } from '../../../core/links';
import { Icon, type Tone } from '../../../ui';

interface Props {
  icon: string;
  tone: Tone;
  title: string;
  subtitle?: string;
  /** How many there are, at the right of the title. */
  count?: string | number;
  link: { label: string; path: string };
  /** A skeleton stands in place of the content. */
  loading: boolean;
  children: ComponentChildren;
}

/** One subject of the dashboard: title, rows, and the way to all of them. */
export function DashboardCard({ icon, tone, title, subtitle, count, link, loading, children }: Props) {
  const titleId = useId();
  return (
    <section class="card db-card" aria-labelledby={titleId}>
      <div class={`card-head ${tone}`}>
        <Icon name={icon} />
        <div>
          <h2 id={titleId}>{title}</h2>
          {subtitle && <p>{subtitle}</p>}
        </div>
        {!loading && count !== undefined && (
          <span class={typeof count === 'string' ? 'total words' : 'total'}>{count}</span>
        )}
      </div>
      <div class="db-card-body">{loading ? <RowsSkeleton /> : children}</div>
      <CardFoot {...link} />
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

export function RowsSkeleton() {
  return (
    <div class="rows" aria-hidden="true">
      {[0, 1, 2].map((row) => (
        <div key={row} class="row db-skeleton">
          <span class="ov-skeleton" />
          <span class="grow">
            <span class="ov-skeleton" />
            <span class="ov-skeleton" />
          </span>
        </div>
      ))}
    </div>
  );
}

/** What a card says when it has no rows. An icon of its own stays grey; the check mark says that all is well. */
export function QuietLine({ icon, children }: { icon?: string; children: ComponentChildren }) {
  return (
    <p class="quiet">
      <Icon name={icon ?? 'CircleCheck'} className={icon && 'neutral'} />
      {children}
    </p>
  );
}

/** Where a row of the server leads: never out of the panel. */
export function panelPath(path: string | undefined, otherwise: string): string {
  return checkPanelPath(path) ?? otherwise;
}

/** The known facts about something in one line, without the name that stands above them. */
export function factLine(name: string, ...facts: (string | null | undefined)[]): string {
  return facts.filter((fact) => fact && fact !== name).join(' · ');
}
