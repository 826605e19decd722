/*
 * Shows the club's store and sends what is done there to the server. One set of records feeds the
 * tabs, and one piece of state says which dialog is open, so two dialogs cannot stand side by
 * side. Changes from most dialogs go through save, which closes the dialog on success and then
 * runs the follow-up, such as a switch of tab or a reload of the panel's shared data. The cart
 * keeps its own messages and saving state, which are merged with those of the records for the one
 * outcome line at the top.
 */
import { useEffect, useMemo, useState } from 'preact/hooks';
import { isConflict } from '../../core/api';
import { useForm, useLatest, useOpened, useScreenRecords } from '../../core/hooks';
import { payerNames } from '../../core/labels';
import type { BootstrapData } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import { Button, LinkButton, Notice, ScreenOutcome, Skeleton, TabPanel } from '../../ui';
import { text, translate } from '../../ui/translation';
import {
  type CartOrder,
  cancelOrder,
  decideReturn,
  loadStore,
  moveOrder,
  type ProductTerms,
  placeOrder,
  type ReturnRequest,
  requestReturn,
  saveProduct,
  saveSettings,
} from './api';
import { CartDialog } from './cart/CartDialog';
import { countPieces } from './cart/lines';
import { useCart } from './cart/use-cart';
import { CatalogTab, wholeCatalog } from './catalog/CatalogTab';
import { ProductEditor } from './editor/ProductEditor';
import { useLinkedOrder } from './orders/linked-order';
import { OrderDialog } from './orders/OrderDialog';
import { OrdersTab } from './orders/OrdersTab';
import { ReturnDecisionDialog } from './orders/ReturnDecisionDialog';
import { ReturnsTab } from './orders/ReturnsTab';
import { SettingsDialog } from './orders/SettingsDialog';
import type { StoreOrder, StoreProduct, StoreReturn, StoreSettings } from './records';
import { StoreBanner } from './StoreBanner';
import { type StoreTab, StoreTabs } from './StoreTabs';
import { StoreSellerFinance } from './sellers/StoreSellerFinance';

interface Props {
  data: BootstrapData;
  /** The staff also keeps the offer and carries the orders out. */
  admin: boolean;
  onDone: Reload;
}

/**
 * A variant carries its record as it was when the dialog opened, so a later reload does not change
 * what the person is looking at or the version that is sent. A product dialog without a product
 * creates a new one.
 */
type OpenDialog =
  | { kind: 'cart' }
  | { kind: 'settings'; settings: StoreSettings }
  | { kind: 'product'; product?: StoreProduct }
  | { kind: 'order'; order: StoreOrder }
  | { kind: 'decision'; request: StoreReturn };

/** What an organization sells to its families: the collection, the cart, orders and returns. */
export function ClubStore({ data, admin, onDone }: Props) {
  // The flag decides whether the sellers' directory is requested as well; without it
  // store.directory stays undefined.
  const records = useScreenRecords(() => loadStore(admin), { key: 'store' });
  const cart = useCart(records);
  // Kept here and not in the catalog tab, which is unmounted when another tab is chosen: the view
  // is still there on return.
  const catalog = useForm(wholeCatalog);
  const [tab, setTab] = useState<StoreTab>('catalog');
  const { dialog, open, close } = useOpened<OpenDialog>(() => {
    records.clear();
    cart.clear();
  });
  // An order is placed after waiting, and the callback that follows belongs to an older render.
  // Its own dialog variable would be out of date, so it reads this one.
  const latestDialog = useLatest(dialog);
  const [isLinkBroken, setLinkBroken] = useState(false);
  const store = records.data;
  // Maps an order's id to the payer's name, found through the order's invoice. While the store is
  // not loaded the map is empty, and an order whose invoice is not among the payers has an
  // undefined name.
  const buyers = useMemo(() => {
    const payers = payerNames(data);
    return new Map(store?.orders.map(({ id, invoice_id }) => [id, payers.get(invoice_id ?? '')]));
  }, [data, store?.orders]);
  // Locks the dialogs and the refresh link. The catalog tab gets records.busy alone, so saving the
  // cart does not mark it as busy.
  const busy = !!records.busy || cart.saving;
  // The cart's message wins over that of the records. An old one would therefore hide a newer
  // outcome, which is why actions here clear the cart first.
  const error = cart.error || records.error;
  const notice = cart.notice || records.notice;

  const openProductEditor = (product?: StoreProduct) => open({ kind: 'product', product });
  // A link to an order that is not found arrives here without one: the notice is shown, and the
  // tab and dialog stay as they are.
  useLinkedOrder(records, (order) => {
    records.clear();
    cart.clear();
    setLinkBroken(!order);
    if (!order) return;
    setTab('orders');
    open({ kind: 'order', order });
  });
  // The notice about a broken link goes as soon as something else loads or saves.
  useEffect(() => {
    if (busy) setLinkBroken(false);
  }, [busy]);

  /** Closes the dialog that sent it; a failure is that dialog's to tell. */
  const save = <Answer,>(send: () => Promise<Answer>, then?: (answer: Answer) => void, notice?: string) => {
    cart.clear();
    // The promise is returned, so the dialog that sent the change can wait for it and show a
    // failure. On failure onSaved is not what tells it, and the dialog stays open with its input.
    return records.save(send, {
      notice,
      onSaved(answer) {
        // Closing comes before the follow-up, which may open another dialog: the other way round,
        // the order just placed would be closed again at once.
        close();
        then?.(answer);
      },
    });
  };
  // Not awaited: a dialog closes without waiting for the rest of the panel to load.
  const reloadSharedData = () => void onDone();
  const showPlacedOrder = (order: StoreOrder) => {
    // The ordered lines leave the cart once the server has accepted the order, so a failed attempt
    // keeps them.
    cart.empty();
    setTab('orders');
    // Whoever has gone on to another dialog meanwhile stays there.
    if (!latestDialog.current || latestDialog.current.kind === 'cart') open({ kind: 'order', order });
    reloadSharedData();
  };
  const submitStoreOrder = (order: CartOrder) => {
    const place = async () => {
      // Pending changes to the cart must reach the server before the order does. If that saving
      // fails, the order is not sent at all.
      await cart.saved();
      return placeOrder(order);
    };
    return save(place, showPlacedOrder, '').catch((failure) => {
      // An article may have been withdrawn, which its line is to say.
      if (isConflict(failure)) void records.follow();
      // Thrown again after the records are asked to follow, as the cart dialog has to learn that
      // the order failed.
      throw failure;
    });
  };
  const submitReturn = (order: StoreOrder, request: ReturnRequest) =>
    save(
      () => requestReturn(order, request),
      () => setTab('returns'),
    );
  const submitProduct = (terms: ProductTerms, stored?: StoreProduct) =>
    save(() => saveProduct(terms, stored), reloadSharedData, text('Oferta i stany wariantów zapisane.'));
  // The returned promise covers the store's own records; the shared data, which holds the
  // invoices, loads beside it.
  const refresh = () => {
    cart.clear();
    // An order is paid from there.
    reloadSharedData();
    return records.refresh();
  };
  const frame = { busy, onClose: close };
  // For example, an order opened while awaiting payment is looked up by its id at each render and
  // shows its new status once the records have it. One opened at version 3 in any other status
  // keeps version 3, and moveOrder sends that as the expected version. With another dialog open
  // this is undefined, and so is order.
  const opened = dialog?.kind === 'order' ? dialog.order : undefined;
  // An unpaid order is paid from there, and follows its record. Any other stays at the version it was opened with: a
  // second press must not carry it a stage further.
  const order = (opened?.status === 'awaiting_payment' && store?.orders.find(({ id }) => id === opened.id)) || opened;

  // The cart needs the loaded store, while the order, decision and settings dialogs live on the
  // record they were opened with. The order's id is the key of its dialog, so that a different
  // order starts with fresh input.
  return (
    <div class="screen">
      <ScreenOutcome
        error={error}
        notice={notice}
        busy={busy}
        action={
          <LinkButton disabled={busy} onClick={refresh}>
            {translate('Odśwież')}
          </LinkButton>
        }
      />
      {isLinkBroken && (
        <Notice tone="amber" live="status">
          {translate('Zamówienie nie jest dostępne w tej organizacji.')}
        </Notice>
      )}
      <StoreBanner
        heading="h2"
        eyebrow={translate('Sklep klubowy')}
        title={[translate('Twoje barwy.'), translate('Gotowe na każdy dzień.')]}
        text={translate(
          admin
            ? 'Publikuj kolekcje, kontroluj rozmiary i realizuj zamówienia w jednym miejscu.'
            : 'Odzież, stroje i wyposażenie od Twojego organizatora. Wybierz wariant, sposób dostawy i zapłać w panelu.',
        )}
        photoText={translate('Aktywność w barwach swojej drużyny')}
      >
        {admin && (
          <Button type="button" icon="Plus" disabled={!store} onClick={() => openProductEditor()}>
            {translate('Dodaj produkt')}
          </Button>
        )}
        <Button
          type="button"
          secondary={admin}
          icon="ShoppingBag"
          disabled={cart.lines.length === 0}
          onClick={() => open({ kind: 'cart' })}
        >
          {translate('Koszyk · {0}', countPieces(cart.lines))}
        </Button>
      </StoreBanner>

      {!store && !error && <Skeleton shape="cards" label={translate('Wczytywanie sklepu…')} />}
      {store && (
        <div class="block">
          <StoreTabs
            tab={tab}
            admin={admin}
            directory={store.directory}
            onTab={setTab}
            onSettings={() => store && open({ kind: 'settings', settings: store.settings })}
          />
          {admin && !store.settings.terms && store.products.some((one) => one.published && !one.seller_id) && (
            <Notice tone="amber">
              {translate('Uzupełnij warunki sprzedaży w „Dostawa i warunki”. Bez nich nikt nie złoży zamówienia.')}
            </Notice>
          )}
          <TabPanel id="store" value={tab} className="block">
            {tab === 'catalog' && (
              <CatalogTab
                products={store.products}
                view={catalog.form}
                admin={admin}
                busy={!!records.busy}
                onView={catalog.change}
                onAdd={cart.add}
                onEdit={openProductEditor}
              />
            )}
            {tab === 'orders' && (
              <OrdersTab
                orders={store.orders}
                buyers={buyers}
                admin={admin}
                onOpen={(order) => open({ kind: 'order', order })}
              />
            )}
            {tab === 'returns' && (
              <ReturnsTab
                returns={store.returns}
                admin={admin}
                onDecide={(request) => open({ kind: 'decision', request })}
              />
            )}
            {tab === 'sellers' && (
              <StoreSellerFinance
                directory={store.directory}
                buyers={buyers}
                onDirectory={(directory) => {
                  // The directory is replaced at once from the answer in hand; the silent reload
                  // then brings the products into line with it.
                  records.patch((old) => ({ ...old, directory }));
                  // Products carry their seller's terms and delivery.
                  void records.reload({ silent: true });
                }}
              />
            )}
          </TabPanel>
        </div>
      )}

      {store && dialog?.kind === 'cart' && (
        <CartDialog
          {...frame}
          cart={cart}
          store={store}
          participants={data.participants ?? []}
          onLook={records.follow}
          onOrder={submitStoreOrder}
        />
      )}
      {order && (
        <OrderDialog
          {...frame}
          key={order.id}
          order={order}
          invoice={data.invoices?.find(({ id }) => id === order.invoice_id)}
          buyer={buyers.get(order.id)}
          admin={admin}
          onCancel={() => save(() => cancelOrder(order), reloadSharedData)}
          onMove={(transition) => save(() => moveOrder(order, transition))}
          onReturn={(request) => submitReturn(order, request)}
        />
      )}
      {dialog?.kind === 'decision' && (
        <ReturnDecisionDialog
          {...frame}
          request={dialog.request}
          onDecide={(decision) => save(() => decideReturn(dialog.request, decision))}
        />
      )}
      {dialog?.kind === 'settings' && (
        <SettingsDialog
          {...frame}
          settings={dialog.settings}
          onSave={(terms) => save(() => saveSettings(terms, dialog.settings))}
        />
      )}
      {dialog?.kind === 'product' && (
        <ProductEditor
          {...frame}
          product={dialog.product}
          directory={store?.directory}
          onSave={(terms) => submitProduct(terms, dialog.product)}
        />
      )}
    </div>
  );
}
