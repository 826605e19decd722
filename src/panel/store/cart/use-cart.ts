import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { failureText, isOutdated } from '../../../core/api';
import { type ScreenRecords, useAction } from '../../../core/hooks';
import { sessionMemory } from '../../../core/session/memory';
import { text, translate } from '../../../ui/translation';
import { type Store, saveCart } from '../api';
import type { StoreCart, StoreCartLine, StoreProduct, StoreVariant } from '../records';
import { lineKey, withOneMore, withQuantity } from './lines';

type Correction = Partial<Pick<StoreCartLine, 'quantity' | 'personalization'>>;

export interface Cart {
  /** As the screen shows them: with changes that are being saved, with corrections and with typed texts. */
  lines: StoreCartLine[];
  saving: boolean;
  error: string;
  notice: string;
  add(product: StoreProduct, variant: StoreVariant | undefined): void;
  setQuantity(line: StoreCartLine, quantity: number): void;
  /** After an order without an answer: it holds for as long as the server's cart stays as it was. */
  correct(line: StoreCartLine, change: Correction): void;
  /** The text stays on the screen until the next save or the order takes it along. */
  personalize(line: StoreCartLine, words: string): void;
  /** Not `saving`: the press that leaves a text may order it. */
  keepTexts(): void;
  /** For the order, which comes after the save under way, and not at all once that was refused. */
  saved(): Promise<unknown> | undefined;
  /** For a cart that has become an order: the server has emptied its own. */
  empty(): void;
  clear(): void;
}

const added = text('Dodano do koszyka. Stan magazynowy zostanie zarezerwowany po złożeniu zamówienia.');

/** Typed texts, and corrections that are held back, wait for the next save, wherever the person goes meanwhile. */
const texts = sessionMemory(() => ({
  typed: {} as Record<string, string>,
  corrections: {} as Record<string, Correction>,
}));

/** The cart that the server keeps. Its saves go one after the other, each with the version of the last answer. */
export function useCart(store: Pick<ScreenRecords<Store>, 'data' | 'replace' | 'reload' | 'follow' | 'clear'>): Cart {
  const action = useAction();
  const memory = texts();
  const [, redraw] = useState({});
  const type = (now: typeof memory.typed) => {
    memory.typed = now;
    redraw({});
  };
  const [unsaved, setUnsaved] = useState<StoreCartLine[]>();
  /** The newest list that is still to be sent, and what to say once it is saved. */
  const waiting = useRef<{ items: StoreCartLine[]; notice?: string }>(undefined);
  const underWay = useRef<Promise<string>>(undefined);
  const saved = store.data?.cart ?? { items: [], version: 0 };
  const correctionKey = (line: StoreCartLine) => `${saved.version} ${lineKey(line)}`;
  const corrected = saved.items.map((line) => ({ ...line, ...memory.corrections[correctionKey(line)] }));
  const withTexts = (lines: StoreCartLine[]) =>
    lines.map((line) => ({
      ...line,
      personalization: memory.typed[lineKey(line)] ?? line.personalization ?? '',
    }));
  const lines = withTexts(unsaved ?? corrected.filter(({ quantity }) => quantity > 0));
  const isKept = (line: StoreCartLine) =>
    (memory.typed[lineKey(line)] ?? line.personalization ?? '') === (line.personalization ?? '');
  // A text waits no longer once the server has it, or no longer has its line: the next shirt may be for another child.
  useLayoutEffect(() => {
    if (!store.data || unsaved) return;
    const unkept = corrected.filter((line) => !isKept(line)).map(lineKey);
    for (const key of Object.keys(memory.typed)) if (!unkept.includes(key)) delete memory.typed[key];
    // Not once a save has failed: the shirt may be in the server's cart all the same.
  }, [store.data?.cart]);
  /** Outdates an answer under way, which may bring the cart as it was before. */
  const keep = (cart: StoreCart) => store.replace((old) => (old && { ...old, cart }) as Store);

  const sendWaiting = async () => {
    let { version } = saved;
    let said = '';
    try {
      while (waiting.current) {
        const { items, notice = said } = waiting.current;
        said = notice;
        waiting.current = undefined;
        const answer = await saveCart({ items, version });
        // What still waits is not the next person's to keep or to order.
        if (memory !== texts()) throw new Error(translate('Sesja została zmieniona. Spróbuj ponownie.'));
        version = answer.version;
        keep(answer);
        // For what else the outdated answer would have told: the order waits for a new price, also between two names.
        void store.follow();
      }
      return said;
    } catch (failure) {
      // The cart's own dialog is open while it changes, and the next change needs the version.
      if (isOutdated(failure)) void store.reload({ silent: true });
      throw failure;
    } finally {
      // After a refusal the cart is again what the server last agreed to.
      waiting.current = undefined;
      underWay.current = undefined;
      setUnsaved(undefined);
    }
  };

  const save = (items: StoreCartLine[], { name, notice }: { name?: string; notice?: string } = {}) => {
    store.clear();
    waiting.current = { items, notice };
    setUnsaved(items);
    // While a run is under way this starts none: that run sends the list next.
    void action.run(() => (underWay.current = sendWaiting()), { name, notice: (said) => said });
  };

  return {
    lines,
    saving: !!action.busy && action.busy !== 'texts',
    error: failureText(action.error),
    notice: action.notice && translate(action.notice),
    add(product, variant) {
      const key = lineKey({ product_id: product.id, variant_id: variant?.id });
      // A line that comes back to the cart begins without the text of the one that left it.
      if (!lines.some((line) => lineKey(line) === key)) delete memory.typed[key];
      save(withOneMore(lines, product.id, variant?.id), { notice: added });
    },
    setQuantity: (line, quantity) => save(withQuantity(lines, line, quantity)),
    correct(line, change) {
      const key = correctionKey(line);
      memory.corrections[key] = { personalization: line.personalization, ...memory.corrections[key], ...change };
      const { [lineKey(line)]: _, ...typed } = memory.typed;
      type(typed);
    },
    personalize: (line, words) => type({ ...memory.typed, [lineKey(line)]: words }),
    keepTexts() {
      // A refused line takes its focused field along: that would put the line back, and no save would follow.
      if (unsaved && !underWay.current) return;
      // A field that closes with its dialog is tidied and left at once, before anything is drawn again.
      if (!(unsaved ?? corrected).every(isKept)) save(withTexts(lines), { name: 'texts' });
      else if (!unsaved) for (const line of corrected) delete memory.typed[lineKey(line)];
    },
    saved: () => underWay.current,
    // The texts go with their lines: another screen of the store may hold the next shirt's by now.
    empty: () => keep({ ...saved, items: [] }),
    clear: action.clear,
  };
}
