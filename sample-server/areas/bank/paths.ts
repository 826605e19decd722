/*
 * Serves the bank statement paths: listing and uploading imports, confirming, ignoring and
 * restoring transfers, and two sample files. The payment paths get their data through
 * `officeWorld`, which checks the role first. An upload is recognised by its digest, or else read,
 * stored and answered with suggestions. Transfers start as pending; confirming settles them and
 * ignoring sets them aside until they are restored.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { managerRoles } from '../../../src/core/session/roles';
import type {
  BankImport,
  ImportDetails,
  ImportList,
  SettlementAnswer,
  SettlementItem,
  TransferStatus,
  Upload,
  UploadAnswer,
} from '../../../src/panel/finance/bank/api';
import { iso, warsawDay } from '../../clock';
import { sendFile, storedFile } from '../../files';
import { allow, body, type Call, change, type Env, Refusal, refuseValue, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { payeeOf } from '../invoices/state';
import { debtsOf } from './debts';
import { writeCsv } from './formats/csv';
import { writeMt940 } from './formats/mt940';
import { addImport, readStatement } from './importing';
import { suggestionsFor } from './matching';
import { operationsToTry } from './sample-transfers';
import { checkTransfer, decidedNow, settle } from './settling';
import { importsOf, type StoredImport } from './state';

/**
 * Measured on the decoded bytes, not on the longer base64 text, and told to the client as a limit.
 */
const fileBytes = 3 * 1_048_576;

/**
 * Counts are derived at each call, not stored. With 3 operations, 2 of them incoming and 1 of
 * these already known, it gives added 1, duplicates 1 and skipped 1. The digest is taken out of
 * the answer.
 */
function viewOf({ digest, transfers, ...statement }: StoredImport) {
  const withStatus = (status: TransferStatus) => transfers.filter((transfer) => transfer.status === status);
  // Transfers in other currencies are counted in `pending` and `settled` but add nothing to the
  // sums.
  const zlotyIn = (status: TransferStatus) =>
    sumOf(withStatus(status), ({ amount, currency }) => (currency === 'PLN' ? amount : 0));
  return {
    ...statement,
    added: transfers.length,
    duplicates: statement.incoming - transfers.length,
    skipped: statement.total - statement.incoming,
    pending: withStatus('pending').length,
    pending_amount: zlotyIn('pending'),
    settled: withStatus('settled').length,
    settled_amount: zlotyIn('settled'),
    ignored: withStatus('ignored').length,
  } satisfies BankImport;
}

function detailsOf(world: World, statement: StoredImport): ImportDetails {
  const suggestions = suggestionsFor(world, statement);
  // Settled and ignored transfers stay in the list without a suggestion, and the expected payer is
  // taken out of the invoices.
  return {
    import: viewOf(statement),
    items: statement.transfers.map((transfer) => ({ ...transfer, suggestion: suggestions.get(transfer.id) })),
    invoices: debtsOf(world).map(({ payer, ...invoice }) => invoice),
  };
}

function officeWorld(call: Call): World {
  allow(call, ...managerRoles);
  return call.get('world');
}

const askedImport = (call: Call) => find(importsOf(officeWorld(call)), call.req.param('id'));

/**
 * Transfers are addressed by their own id, without the import, so those of all imports are
 * searched.
 */
function askedTransfer(call: Call) {
  const transfers = importsOf(officeWorld(call)).flatMap((statement) => statement.transfers);
  return find(transfers, call.req.param('id'));
}

export function bankPaths(api: Hono<Env>) {
  api.get('/payments/bank-imports', (call) => {
    const items = importsOf(officeWorld(call)).map(viewOf);
    return call.json({
      items,
      pending: sumOf(items, ({ pending }) => pending),
      pending_amount: sumOf(items, ({ pending_amount }) => pending_amount),
      limits: { file_bytes: fileBytes },
    } satisfies ImportList);
  });

  api.post('/payments/bank-imports', async (call) => {
    const world = officeWorld(call);
    const sent = await body<Sent<Upload>>(call);
    const file_name = textField(sent.file_name, 'file_name', 1, 200);
    // Decoding base64 does not throw on bad characters. Missing content gives no bytes, which
    // `readStatement` refuses as a file without operations.
    const bytes = Buffer.from(String(sent.content_base64 ?? ''), 'base64');
    if (bytes.length > fileBytes) refuseValue('content_base64', 'Plik wyciągu jest za duży.');
    const digest = createHash('sha256').update(bytes).digest('hex');
    // The same bytes under any file name lead back to the first import, before anything is parsed
    // or stored.
    const earlier = importsOf(world).find((statement) => statement.digest === digest);
    if (earlier) return call.json({ ...detailsOf(world, earlier), already_imported: true } satisfies UploadAnswer);
    // `readStatement` runs before `addImport`, so a refused file leaves no import behind.
    const statement = addImport(world, readStatement(bytes), {
      id: randomUUID(),
      file_name,
      digest,
      created_at: iso(Date.now()),
      user_name: call.get('user').name,
    });
    return call.json({ ...detailsOf(world, statement), summary: viewOf(statement) } satisfies UploadAnswer);
  });

  // `askedImport` checks the role while the arguments are evaluated, before `detailsOf` runs.
  api.get('/payments/bank-imports/:id', (call) => call.json(detailsOf(call.get('world'), askedImport(call))));

  api.post('/payments/bank-imports/:id/confirm', async (call) => {
    const statement = askedImport(call);
    const sent = await body(call);
    if (!Array.isArray(sent.items) || sent.items.length === 0) refuseValue('items', 'Wybierz przelewy do rozliczenia.');
    // Worked out before the first item is settled, because a transfer that is no longer pending
    // gets no suggestion.
    const suggestions = suggestionsFor(call.get('world'), statement);
    const items = sent.items.map((item: Sent<SettlementItem>) => {
      const transaction_id = String(item.transaction_id);
      // Items stand alone: a refused one is reported with its message, and the others are still
      // tried. `settle` has to stay synchronous, as a rejected promise would escape this `try` and
      // count as settled.
      try {
        settle(call, find(statement.transfers, transaction_id), item, suggestions.get(transaction_id));
        return { transaction_id, status: 'settled' };
      } catch (error) {
        if (error instanceof Refusal) return { transaction_id, status: 'error', message: error.message };
        // Anything but a refusal ends the whole request, though items before it may already be
        // settled.
        throw error;
      }
    });
    const settled = items.filter(({ status }) => status === 'settled').length;
    return call.json({ settled, items } satisfies SettlementAnswer);
  });

  api.post('/payments/bank-transactions/:id/ignore', async (call) => {
    const transfer = askedTransfer(call);
    const sent = await body(call);
    // The client must have seen the current version, and a settled transfer cannot be ignored.
    checkTransfer(transfer, sent.expected_version, 'pending');
    const note = textField(sent.note, 'note', 0, 300);
    return call.json(change(transfer, { status: 'ignored', note, ...decidedNow(call) }));
  });

  api.post('/payments/bank-transactions/:id/restore', async (call) => {
    const transfer = askedTransfer(call);
    checkTransfer(transfer, (await body(call)).expected_version, 'ignored');
    // Clears the traces of the decision; being pending, the transfer gets suggestions again.
    return call.json(change(transfer, { status: 'pending', note: null, decided_by: null, decided_at: null }));
  });

  // The sample's own: statements to try. A bank's two exports give one transfer different references.
  for (const [extension, write, prefix] of [
    ['csv', writeCsv, ''],
    ['sta', writeMt940, 'MT'],
  ] as const) {
    api.get(`/sample/statement.${extension}`, (call) => {
      const world = call.get('world');
      // The prefix changes `identity` but not `likeness`, so after the CSV the second file is
      // imported in full and its transfers carry the duplicate warning.
      const operations = operationsToTry(world).map((one) => ({ ...one, bank_reference: prefix + one.bank_reference }));
      const text = write(payeeOf(world).bank_account, operations);
      return sendFile(call, storedFile(`wyciag-${warsawDay()}.${extension}`, 'text/plain', text), 'attachment');
    });
  }
}
