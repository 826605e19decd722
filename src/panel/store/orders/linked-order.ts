import { useEffect } from 'preact/hooks';
import { type Loaded, useQueryParam } from '../../../core/hooks';
import type { Store } from '../api';
import type { StoreOrder } from '../records';

/** Hands over the order that the address names, or nothing when there is no such order, and takes it out of the address. */
export function useLinkedOrder(
  store: Pick<Loaded<Store>, 'data' | 'reload'>,
  onLink: (order: StoreOrder | undefined) => void,
) {
  const [id, setId] = useQueryParam('zamowienie');
  const orders = store.data?.orders;

  // A notification followed while the store is open tells of something newer than what it has loaded.
  useEffect(() => {
    if (id && orders) void store.reload({ silent: true });
  }, [id]);

  useEffect(() => {
    if (!id || !orders) return;
    setId('');
    onLink(orders.find((order) => order.id === id));
  }, [orders]);
}
