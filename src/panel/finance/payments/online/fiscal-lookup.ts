import { entryOf } from '../../../../core/tables';
import { type FiscalSummaries, type FiscalSummary, fiscalLookupLimit, loadFiscalSummaries } from '../api';

interface Batch {
  ids: Set<string>;
  answer: Promise<FiscalSummaries>;
}

/** Those that have not been sent yet. */
const waiting = new Set<Batch>();

function batchFor(id: string): Batch {
  for (const batch of waiting) if (batch.ids.has(id) || batch.ids.size < fiscalLookupLimit) return batch;
  const batch: Batch = {
    ids: new Set(),
    answer: new Promise((nextTurn) => setTimeout(nextTurn)).then(() => {
      waiting.delete(batch);
      return loadFiscalSummaries([...batch.ids]);
    }),
  };
  waiting.add(batch);
  return batch;
}

/** Whoever asks within one turn of the event loop shares a request. */
export async function lookupFiscalDocument(invoiceId: string): Promise<FiscalSummary | null> {
  const { ids, answer } = batchFor(invoiceId);
  ids.add(invoiceId);
  return entryOf(await answer, invoiceId) ?? null;
}
