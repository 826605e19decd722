/*
 * Links to the other ways of signing up, keeping those whose module is enabled.
 */
import { Link } from 'wouter-preact';
import { useEnabledModules } from '../../../core/modules';
import { Icon } from '../../../ui';
import { text, translate } from '../../../ui/translation';

/**
 * `as const` keeps each `module` and `icon` as a literal type instead of a plain string. The
 * labels are translated only when drawn.
 */
const ways = [
  {
    path: '/panel/rezerwacje',
    label: text('Terminy indywidualne'),
    icon: 'CalendarCheck',
    tone: 'blue',
    module: 'appointments',
  },
  { path: '/panel/karnety', label: text('Karnety'), icon: 'CreditCard', tone: 'gold', module: 'passes' },
] as const;

export function OtherWays() {
  const { enabled } = useEnabledModules();
  // Without a set of enabled modules both ways are shown. With a set that holds just "passes",
  // only the second remains; with neither, the whole block disappears, heading included.
  const offered = ways.filter(({ module }) => !enabled || enabled.has(module));
  if (!offered.length) return null;
  return (
    <nav class="block" aria-label={translate('Inne sposoby zapisu')}>
      <div class="block-head">
        <h2>{translate('Inne sposoby zapisu')}</h2>
      </div>
      <div class="side-by-side">
        {offered.map(({ path, label, icon, tone }) => (
          <div key={path} class="card rows">
            <Link class={`row fd-way ${tone}`} href={path}>
              <Icon name={icon} />
              <b class="grow">{translate(label)}</b>
              <Icon name="ChevronRight" size={18} />
            </Link>
          </div>
        ))}
      </div>
    </nav>
  );
}
