import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Icon, type IconName } from '../../../ui';

interface SettingsCardProps {
  title: string;
  eyebrow?: string;
  lead?: string;
  icon?: IconName;
  /** The card is the whole page. */
  alone?: boolean;
  /** Its content has not come yet. */
  busy?: boolean;
  children: ComponentChildren;
}

/** One subject of the account: what it is about on the left, its controls on the right; on a phone one below the other. */
export function SettingsCard({ title, eyebrow, lead, icon, alone = false, busy, children }: SettingsCardProps) {
  const titleId = useId();
  const Heading = alone ? 'h1' : 'h2';
  return (
    <section class="card acc-card" data-form aria-labelledby={titleId} aria-busy={busy}>
      <div class="acc-columns">
        <header>
          {icon && <Icon name={icon} size={28} />}
          {eyebrow && <p class="eyebrow">{eyebrow}</p>}
          <Heading id={titleId}>{title}</Heading>
          {lead && <p>{lead}</p>}
        </header>
        <div class="acc-body">{children}</div>
      </div>
    </section>
  );
}
