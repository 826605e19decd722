/*
 * Shows the pricing screen: a header, a row of tabs and the panel of the chosen one. The tab lives
 * in the query string rather than in local state, so an address can point at it. The role is
 * turned into `canEdit` once here and handed to every tab, and those that can change charges also
 * get `onDone`.
 */
import { useQueryParam } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { isManager, type SessionUser } from '../../../core/session';
import { Notice, ScreenHeader, SegmentedTabs } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { BillingRunTab } from './billing/BillingRunTab';
import { DiscountsTab } from './discounts/DiscountsTab';
import { InstallmentPlansTab } from './installments/InstallmentPlansTab';
import { TariffsTab } from './tariffs/TariffsTab';
import './pricing.css';

/**
 * These keys are the values seen in the address, and `as const` keeps them literal, so `choose`
 * accepts no other string.
 */
const tabs = [
  { key: 'taryfy', label: text('Taryfy') },
  { key: 'rabaty', label: text('Rabaty i kody') },
  { key: 'raty', label: text('Raty') },
  { key: 'wystaw', label: text('Wystaw należności') },
] as const;

interface Props {
  user: SessionUser;
  data: BootstrapData;
  /** Issuing, voiding and splitting change the charges of the shared data. */
  onDone: Reload;
}

/** What participants pay: the rules in three tabs, and the month's run that turns them into charges. */
export function PricingAndFees({ user, data, onDone }: Props) {
  const [asked, setAsked] = useQueryParam('zakladka');
  // A missing or unknown value opens the first tab, so a stale address still shows something.
  const tab = tabs.find(({ key }) => key === asked) ?? tabs[0];
  // The default tab is written as an empty parameter, which the line above resolves to "taryfy"
  // again; "raty" is written as it is.
  const choose = (key: typeof tab.key) => setAsked(key === 'taryfy' ? '' : key);
  // Without this right the notice appears and the tabs still open, each told through `canEdit`
  // that it is for viewing.
  const canEdit = isManager(user.role);
  const title = translate('Cennik zajęć i opłaty');

  return (
    <section class="screen tf" aria-label={title}>
      <ScreenHeader
        title={title}
        subtitle={translate(
          'Taryfy grup, rabaty i kody, raty oraz comiesięczne wystawianie należności w jednym miejscu.',
        )}
      />
      {!canEdit && (
        <Notice calm icon="Eye">
          {translate('Masz podgląd cennika i opłat. Zmiany wprowadza administrator lub kierownik.')}
        </Notice>
      )}
      <SegmentedTabs
        look="page"
        label={translate('Sekcje cennika')}
        value={tab.key}
        onChange={choose}
        items={tabs.map(({ key, label }) => ({ key, label: translate(label) }))}
      />
      <div class="screen tf-panel" role="tabpanel" aria-label={translate(tab.label)}>
        {tab.key === 'taryfy' && <TariffsTab canEdit={canEdit} data={data} />}
        {tab.key === 'rabaty' && <DiscountsTab canEdit={canEdit} data={data} />}
        {tab.key === 'raty' && <InstallmentPlansTab canEdit={canEdit} shared={data} onDone={onDone} />}
        {tab.key === 'wystaw' && (
          <BillingRunTab canEdit={canEdit} data={data} onTariffs={() => choose('taryfy')} onDone={onDone} />
        )}
      </div>
    </section>
  );
}
