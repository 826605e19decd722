/*
 * Keeps the open payment tab in state and returns it with its setter, its translated label and the
 * items to draw. The count of open charges goes on the first tab alone.
 */
import { useState } from 'preact/hooks';
import { useQueryParam } from '../../../../core/hooks';
import { useEnabledModules } from '../../../../core/modules';
import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';

type Tab = 'due' | 'history' | 'passes';

const labels: Record<Tab, string> = { due: text('Do zapłaty'), history: text('Historia'), passes: text('Karnety') };

/**
 * Query values map to tab keys here; an unlisted or missing value falls back to "due".
 */
const tabsInAddress: Record<string, Tab> = { historia: 'history', karnety: 'passes' };

/** The address chooses the first tab, and is left alone afterwards. */
export function usePaymentTabs(openCount: number) {
  const [asked] = useQueryParam('tab');
  const [tab, setTab] = useState<Tab>(entryOf(tabsInAddress, asked) ?? 'due');
  const hasPasses = useEnabledModules().enabled?.has('passes');
  // Only a definite false sends the user back: hasPasses is undefined while `enabled` is missing,
  // so an address asking for "karnety" keeps its tab until then.
  if (tab === 'passes' && hasPasses === false) setTab('due');

  const keys: Tab[] = hasPasses ? ['due', 'history', 'passes'] : ['due', 'history'];
  const items = keys.map((key) => ({ key, label: translate(labels[key]), count: key === 'due' ? openCount : 0 }));
  return { tab, setTab, items, label: translate(labels[tab]) };
}
