import { useEffect, useState } from 'preact/hooks';
import { type Loaded, useQueryParam } from '../../../../core/hooks';
import type { Store } from '../api';
import type { StoreOrder } from '../records';

/** Opens the order that the address names, and takes it out of the address. True when there was no such order. */
export function useLinkedOrder(store: Pick<Loaded<Store>, 'data' | 'reload'>, open: (order: StoreOrder) => void) {
  const [id, setId] = useQueryParam('zamowienie');
  const [isBroken, setBroken] = useState(false);
  const orders = store.data?.orders;

  // A notification followed while the store is open tells of something newer than what it has loaded.
  useEffect(() => {
    if (id && orders) void store.reload({ silent: true });
  }, [id]);

  useEffect(() => {
    if (!orders) return;
    const order = orders.find((one) => one.id === id);
    setBroken(!!id && !order);
    if (id) setId('');
    if (order) open(order);
  }, [orders]);

  return isBroken;
}
