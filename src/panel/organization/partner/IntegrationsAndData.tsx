/*
 * Decides from the user's role and the enabled modules which integration tabs exist, then renders
 * the panel of the selected one. tabsFor gives the permitted keys in display order, and the first
 * of them serves as the default. The user's choice is kept as a plain key and checked against that
 * list on each render, so no effect has to correct it when the role or the modules change.
 */
import { useState } from 'preact/hooks';
import { type EnabledModules, useEnabledModules } from '../../../core/modules';
import { isOwnerOrAdmin, type SessionUser, type UserRole } from '../../../core/session';
import { Icon, type IconName, PanelEmptyState, ScreenIntro, Skeleton, TabList, TabPanel } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { PartnerApiDocs } from './docs/PartnerApiDocs';
import { PartnerApiKeys } from './keys/PartnerApiKeys';
import { DeletionRequestQueue } from './tenant-data/DeletionRequestQueue';
import { OrganizationDataPortability } from './tenant-data/OrganizationDataPortability';
import { PartnerWebhooks } from './webhooks/PartnerWebhooks';
import './partner.css';

/**
 * satisfies checks each icon against IconName but keeps the literal keys, from which Tab is
 * derived.
 */
const tabs = {
  docs: { label: text('Dokumentacja'), icon: 'Code' },
  keys: { label: text('Klucze API'), icon: 'KeyRound' },
  webhooks: { label: text('Webhooki'), icon: 'Webhook' },
  data: { label: text('Dane organizacji'), icon: 'Download' },
  platform: { label: text('Wnioski o usunięcie'), icon: 'Trash2' },
} satisfies Record<string, { label: string; icon: IconName }>;

type Tab = keyof typeof tabs;

/** The organization's data, and its closure, are no part of the optional partner API. */
function tabsFor(role: UserRole, modules: EnabledModules | undefined): Tab[] {
  if (role === 'platform') return ['platform', 'docs'];
  // An empty list stands for a lack of access, and the component turns it into the locked empty
  // state.
  if (!isOwnerOrAdmin(role)) return [];
  // While the modules are still undefined this yields data alone, so the component waits for them
  // before it draws the tabs, which would otherwise jump from one to four.
  return modules?.has('partner_api') ? ['docs', 'keys', 'webhooks', 'data'] : ['data'];
}

export function IntegrationsAndData({ user }: { user: SessionUser }) {
  const [chosen, choose] = useState<Tab>();
  const { enabled } = useEnabledModules();
  const offered = tabsFor(user.role, enabled);
  // A choice that is no longer offered falls back to the first tab: with keys chosen and
  // partner_api switched off, offered is ['data'] and data opens.
  const tab = offered.find((key) => key === chosen) ?? offered[0];

  if (!tab) {
    return (
      <PanelEmptyState
        icon="Lock"
        title={translate('Brak dostępu')}
        text={translate('Integracjami i danymi organizacji zarządza właściciel lub administrator.')}
      />
    );
  }
  // Comes after the access check, so that a user without access is told at once instead of seeing
  // a skeleton. The platform role passes because its tabs don't depend on the modules.
  if (!enabled && user.role !== 'platform') return <Skeleton shape="page" label={translate('Wczytywanie danych')} />;
  return (
    <div class="screen">
      {offered.length > 1 && (
        <ScreenIntro
          dark
          eyebrow={translate('DLA INTEGRATORÓW')}
          title={[translate('Integracje i dane'), translate('pod Twoją kontrolą.')]}
          text={translate(
            'Klucze API z zakresami, podpisane webhooki, dokumentacja OpenAPI oraz eksport danych organizacji. Dostęp dla partnerów zawsze ograniczony do Twojej organizacji i bez danych uczestników.',
          )}
          aside={<Icon name="Webhook" size={72} className="intro-aside" />}
        />
      )}
      <TabList
        id="pa"
        look="page"
        label={translate('Sekcje integracji')}
        items={offered.map((key) => ({ key, label: translate(tabs[key].label), icon: tabs[key].icon }))}
        value={tab}
        onChange={choose}
      />
      <TabPanel id="pa" value={tab} className="screen">
        {tab === 'docs' && <PartnerApiDocs />}
        {tab === 'keys' && <PartnerApiKeys />}
        {tab === 'webhooks' && <PartnerWebhooks />}
        {tab === 'data' && <OrganizationDataPortability user={user} />}
        {tab === 'platform' && <DeletionRequestQueue />}
      </TabPanel>
    </div>
  );
}
