/*
 * Shows the operator's home: a row of tabs with the chosen one below, and the delivery settings
 * under both. The tab key in local state picks an entry of the table, and the component of that
 * entry is rendered with the flag for sample accounts. Organizations and safety reports are
 * imported directly, while the other tabs fetch their code by dynamic import. The delivery
 * settings stand outside the tab panel, so they stay mounted when the tab changes.
 */
import type { ComponentType } from 'preact';
import { useState } from 'preact/hooks';
import type { SessionUser } from '../../../core/session';
import { EmptyState, type IconName, lazyScreen, Notice, ScreenIntro, TabList, TabPanel } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { SafetyReportsQueue } from '../../communication';
import { PlatformDeliverySettings } from '../delivery/PlatformDeliverySettings';
import { OrganizationDirectory } from '../organizations/OrganizationDirectory';
import './centre.css';

interface Tab {
  label: string;
  icon: IconName;
  Content: ComponentType<{ synthetic: boolean }>;
}

/**
 * The order here is the order of the tabs on screen. With satisfies each entry is checked against
 * Tab while the keys keep their literal types; a plain Record annotation would widen them to
 * string.
 */
const tabs = {
  orgs: { label: text('Organizacje'), icon: 'Building2', Content: OrganizationDirectory },
  health: {
    label: text('Zdrowie systemu'),
    icon: 'Activity',
    Content: lazyScreen(() => import('../health/SystemHealthPanel').then((m) => m.SystemHealthPanel)),
  },
  notices: {
    label: text('Komunikaty'),
    icon: 'Megaphone',
    Content: lazyScreen(() => import('../notices/PlatformNoticesEditor').then((m) => m.PlatformNoticesEditor)),
  },
  promotions: {
    label: text('Kampanie reklamowe'),
    icon: 'Megaphone',
    Content: lazyScreen(() => import('../promotions/PromotionStudio').then((m) => m.PromotionStudio)),
  },
  safety: { label: text('Zgłoszenia bezpieczeństwa'), icon: 'ShieldCheck', Content: () => <SafetyReportsQueue /> },
  flags: {
    label: text('Flagi funkcji'),
    icon: 'ToggleLeft',
    Content: lazyScreen(() => import('../flags/FeatureFlagsPanel').then((m) => m.FeatureFlagsPanel)),
  },
  audit: {
    label: text('Dziennik'),
    icon: 'History',
    Content: lazyScreen(() => import('../audit/OperatorAuditLog').then((m) => m.OperatorAuditLog)),
  },
} satisfies Record<string, Tab>;
/**
 * Follows the table, so a new entry there is a valid key here at once.
 */
type TabKey = keyof typeof tabs;

/** The operator's home. Only the chosen tab exists: each loads what it shows, and forgets it when it is left. */
export function PlatformCentre({ user }: { user: SessionUser }) {
  // Stands before the role check because hooks have to run in the same order on every render.
  const [tab, setTab] = useState<TabKey>('orgs');
  // For any other role the function ends here, so no tab and no delivery settings are mounted and
  // none of them starts a load.
  if (user.role !== 'platform') {
    return (
      <EmptyState
        icon="Lock"
        title={translate('Brak dostępu')}
        text={translate('Centrum platformy jest dostępne wyłącznie dla operatora platformy Tessaro.')}
      />
    );
  }

  // The annotation gives the different components one common type, so that they can all take the
  // same props. A new tab means another component type in the same place, so Preact unmounts the
  // old one and its state goes with it.
  const { Content }: Tab = tabs[tab];
  return (
    <div class="screen pc-centre">
      <ScreenIntro
        dark
        eyebrow={translate('TESSARO · OPERATOR PLATFORMY')}
        title={translate('Centrum platformy')}
        text={translate('Stan organizacji i systemu w jednym miejscu, bez wglądu w dane rodzin.')}
      />
      <Notice calm icon="ShieldCheck">
        <b>{translate('Dostęp do treści zgłoszeń jest ograniczony.')}</b>
        {translate(
          ' Centrum pokazuje stan usług, dane techniczne i liczby zbiorcze. Operator może sprawdzić fragment wskazany w zgłoszeniu bezpieczeństwa.',
        )}
        {user.synthetic && translate(' To konto przykładowe widzi wyłącznie organizacje przykładowe.')}
      </Notice>
      <TabList
        id="pc"
        look="page"
        label={translate('Sekcje Centrum platformy')}
        items={Object.entries(tabs).map(([key, { label, icon }]) => ({
          key: key as TabKey,
          label: translate(label),
          icon,
        }))}
        value={tab}
        onChange={setTab}
      />
      <TabPanel id="pc" value={tab} className="screen">
        <Content synthetic={!!user.synthetic} />
      </TabPanel>
      <PlatformDeliverySettings />
    </div>
  );
}
