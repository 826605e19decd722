/*
 * Draws the store's tab bar, with a link to the settings for the staff. The chosen tab is held by
 * the caller, which hears of a change through onTab.
 */
import { FilterBar, LinkButton, TabList } from '../../ui';
import { translate } from '../../ui/translation';
import type { StoreSellerDirectory } from './records';

export type StoreTab = 'catalog' | 'orders' | 'returns' | 'sellers';

interface Props {
  tab: StoreTab;
  admin: boolean;
  directory: StoreSellerDirectory | undefined;
  onTab: (tab: StoreTab) => void;
  onSettings: () => void;
}

export function StoreTabs({ tab, admin, directory, onTab, onSettings }: Props) {
  const items: { key: StoreTab; label: string }[] = [
    { key: 'catalog', label: translate('Kolekcja') },
    { key: 'orders', label: translate(admin ? 'Zamówienia' : 'Moje zamówienia') },
    { key: 'returns', label: translate('Zwroty i reklamacje') },
  ];
  // Without a directory both sides are undefined and the tab is left out. Somebody who may not
  // manage sellers still sees it once one is listed.
  if (directory?.can_manage || directory?.items.length) {
    items.push({ key: 'sellers', label: translate('Sprzedawcy i rozliczenia') });
  }
  return (
    <FilterBar
      tabs={<TabList id="store" label={translate('Sklep klubowy')} value={tab} onChange={onTab} items={items} />}
    >
      {admin && (
        <LinkButton icon="Settings2" onClick={onSettings}>
          {translate('Dostawa i warunki')}
        </LinkButton>
      )}
    </FilterBar>
  );
}
