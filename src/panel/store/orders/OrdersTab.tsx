/*
 * Draws a list of store orders as rows, each with a title, a line of facts, the total, a status
 * pill and a button that hands the order back through `onOpen`. It keeps no state and fetches
 * nothing: orders and buyer names come in as props. With no orders an empty state appears under
 * the filter bar, which is drawn either way.
 */
import { joinFacts } from '../../../core/facts';
import type { Names } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { formatDate } from '../../../core/time';
import {
  Button,
  EmptyState,
  FilterBar,
  LongList,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
  StatusPill,
} from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { countPieces } from '../cart/lines';
import type { StoreOrder } from '../records';
import { storeStateLabels } from './states';

interface Props {
  orders: readonly StoreOrder[];
  /** For whom each order is. */
  buyers: Names;
  /**
   * Changes only the heading here; the rows and their button are the same for both values.
   */
  admin: boolean;
  onOpen: (order: StoreOrder) => void;
}

/**
 * For `Intl` date options an undefined `timeZone` means the zone of the device, so an order placed
 * near midnight shows the day its reader lived through.
 */
const deviceDate = { dateStyle: 'medium', timeZone: undefined } as const;

export function OrdersTab({ orders, buyers, admin, onOpen }: Props) {
  // `buyers` is looked up by the order's id, not by a person's. Cancelled and expired orders get
  // the `void` row state; any other status leaves it undefined.
  return (
    <RecordList>
      <FilterBar title={translate(admin ? 'Zamówienia organizacji' : 'Moje zamówienia')} />
      {orders.length === 0 && (
        <EmptyState
          icon="Package"
          title={translate('Zamówienia w jednym miejscu')}
          text={translate('Zobaczysz tu stan płatności, przygotowania i dostawy.')}
        />
      )}
      <LongList
        rows={orders}
        draw={(order) => (
          <RecordRow key={order.id} state={['cancelled', 'expired'].includes(order.status) ? 'void' : undefined}>
            <RecordHead
              title={order.name}
              detail={joinFacts(
                buyers.get(order.id),
                formatDate(order.created_at, deviceDate),
                plural(countPieces(order.items), 'szt.', 'szt.', 'szt.'),
                translate(order.delivery === 'shipping' ? 'Wysyłka' : 'Odbiór'),
              )}
            />
            <RecordKey
              value={formatMoney(order.total)}
              pill={<StatusPill states={storeStateLabels} status={order.status} />}
            />
            <RecordFoot>
              <Button type="button" lead onClick={() => onOpen(order)}>
                {translate('Szczegóły')}
              </Button>
            </RecordFoot>
          </RecordRow>
        )}
      />
    </RecordList>
  );
}
