/*
 * Draws past charges grouped by year, under the totals and a choice of person. The rows come
 * already filtered and sorted in `view`, so this code only decides which parts appear. Choosing a
 * chip calls `onToggle`, which changes the selection in the parent and comes back as a new `view`.
 * Loading, empty and filled lists are told apart by `invoices` and `view.history` together.
 */
import type { Participant } from '../../../../core/records';
import { Avatar, Button, Card, ChipGroup, LoadingState, LongList, PanelEmptyState } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { FilterStatus } from './FilterStatus';
import { byYear } from './family-view';
import { PaymentHistoryItem } from './PaymentHistoryItem';
import { PaymentTotals } from './PaymentTotals';
import { SmallNote } from './StatementParts';
import type { TabProps } from './tab-props';

export function HistoryTab(props: TabProps & { participants: readonly Participant[] }) {
  // `view` exists even before the invoices do, because the parent builds it from an empty list.
  // Only a missing `invoices` therefore means loading; an empty `view.history` by itself would
  // announce an empty history too early. In both cases `byYear` yields no cards. The totals need
  // at least one invoice, and the chips at least two participants.
  const { invoices, view, fiscal, participants, selected, personOf, onToggle } = props;
  return (
    <>
      {!!invoices?.length && <PaymentTotals {...view} />}
      {participants.length > 1 && (
        <ChipGroup
          label={translate('Filtruj według uczestnika')}
          value={selected?.id ?? ''}
          onValue={onToggle}
          options={[
            { id: '', title: translate('Wszyscy') },
            ...participants.map(({ id, name }) => ({
              id,
              title: name,
              lead: <Avatar name={name} id={id} size={28} />,
            })),
          ]}
        />
      )}
      <FilterStatus selected={selected} onToggle={onToggle} />
      {!invoices ? <LoadingState /> : view.history.length === 0 && <EmptyHistory {...props} />}
      {byYear(view.history).map(([year, rows]) => (
        <Card key={year} title={year || translate('Bez terminu')}>
          <div class="record-list">
            <LongList
              rows={rows}
              choice={selected?.id}
              draw={(invoice) => (
                <PaymentHistoryItem
                  key={invoice.id}
                  invoice={invoice}
                  person={personOf(invoice)}
                  fiscal={fiscal[invoice.id]}
                />
              )}
            />
          </div>
        </Card>
      ))}
      <SmallNote>
        {translate(
          'Zestawienie należności nie jest fakturą VAT. Jeśli organizator wystawił fakturę, pobierzesz ją przy danej wpłacie.',
        )}
      </SmallNote>
    </>
  );
}

/**
 * Both `view.history` and `view.open` follow the chosen person, so the text names that person and
 * the button appears only if that same person still has something to pay. With no one chosen, both
 * speak for the whole family.
 */
function EmptyHistory({ view, selected, onOtherTab }: TabProps) {
  return (
    <PanelEmptyState
      icon="History"
      title={translate('Historia jest jeszcze pusta')}
      text={
        selected
          ? translate('{0} nie ma jeszcze opłaconych zestawień.', selected.name)
          : translate('Opłacone zestawienia należności pojawią się tutaj razem z dokumentami PDF.')
      }
      action={
        view.open.length > 0 && (
          <Button type="button" secondary onClick={onOtherTab}>
            {translate('Przejdź do płatności')}
          </Button>
        )
      }
    />
  );
}
