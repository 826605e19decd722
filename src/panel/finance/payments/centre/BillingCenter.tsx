/*
 * Loads payment attempts and fiscal documents together, counts them in tiles and hands them to two
 * cards whose buttons report back here. Checks and issuing go through the one records object, so
 * its busy name, error and notice serve the whole screen. A charge picked in the documents card is
 * kept in prepared, which opens the dialog; issuing or closing empties it again. An error of the
 * dialog outlives it in dialogError until a check, a new preparation, a reload or the next closing
 * replaces it.
 */
import { useState } from 'preact/hooks';
import { useScreenRecords } from '../../../../core/hooks';
import type { BootstrapData, Invoice } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { isOwnerOrAdmin, type SessionUser } from '../../../../core/session';
import { Figures, Icon, LinkButton, Notice, photoSources, ScreenIntro, ScreenOutcome, StatTile } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import {
  type FiscalOrder,
  issueFiscalInvoice,
  loadAttempts,
  loadFiscalDocuments,
  reconcileAttempt,
  reconcileDocument,
} from '../api';
import { hasReachedOperator } from '../payment-states';
import { AttemptsCard } from './AttemptsCard';
import { FiscalInvoiceDialog } from './FiscalInvoiceDialog';
import { SalesDocumentsCard } from './SalesDocumentsCard';
import './billing-center.css';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  onDone: Reload;
}

async function loadCentre(withDocuments: boolean) {
  // Both requests start at once, and if one fails the whole load fails, so the screen does not get
  // half of its data. The null is a real answer: the documents card reads undefined as still
  // loading and would otherwise wait forever for someone who may not see documents.
  const [attempts, documents] = await Promise.all([loadAttempts(), withDocuments ? loadFiscalDocuments() : null]);
  return { attempts, documents };
}

/** The money that moves through outside services: online payments and fiscal invoices. */
export function BillingCenter({ data, user, onDone }: Props) {
  // Decides both whether fiscal documents are requested and whether attempts get their check
  // button.
  const handlesMoney = user.role !== 'manager';
  // A separate condition from handlesMoney: a role that passes that one but not this sees the
  // documents, yet gets no button to prepare or reconcile them.
  const issuesInvoices = isOwnerOrAdmin(user.role);
  // The role is the key because it decides, through handlesMoney, what is loaded.
  const records = useScreenRecords(() => loadCentre(handlesMoney), { key: user.role, onDone });
  const [prepared, setPrepared] = useState<Invoice>();
  /** What failed last in the dialog, to be read after it has closed. */
  const [dialogError, setDialogError] = useState('');
  const { busy, loading } = records;
  // Until there is data both are undefined, which leaves the tiles without a value and the cards
  // loading. Later documents may still be null.
  const { attempts, documents } = records.data ?? {};

  // The name is the id of the attempt or document. It comes back as busy, and the cards compare it
  // with their row ids to show progress on the right button while the others are disabled.
  const check = (name: string, send: () => Promise<unknown>) => {
    setDialogError('');
    void records.write(send, { name, notice: text('Status sprawdzony u dostawcy.') });
  };
  // Both sources of the outcome line are emptied before the dialog opens, since dialogError and
  // records.error share one place and either could leave an old message behind it.
  const prepare = (invoice: Invoice) => {
    records.clear();
    setDialogError('');
    setPrepared(invoice);
  };
  // The promise is returned, not dropped as in check, because the dialog passes it on to its own
  // apply step. Emptying prepared in onSaved takes the dialog off the screen.
  const issue = (invoice: Invoice, order: FiscalOrder) =>
    records.save(() => issueFiscalInvoice(invoice, order), {
      // The number may be missing from the answer; the sentence then ends after the colon instead
      // of showing "null" or "undefined".
      notice: ({ number }) => translate('Faktura wystawiona: {0}', number ?? ''),
      onSaved: () => setPrepared(undefined),
    });
  const reload = () => {
    setDialogError('');
    void records.reload();
  };
  // Used twice, beside the outcome and in the heading of the attempts card. It is disabled while
  // anything is busy, so a reload is not started in the middle of a check or an issue.
  const reloadLink = (
    <LinkButton icon="RefreshCw" disabled={!!busy} onClick={reload}>
      {translate('Odśwież')}
    </LinkButton>
  );

  // The lists need data or a running load. After a first load that failed there is neither, and
  // what remains is the error with its reload link.
  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('Przejrzyste rozliczenia')}
        title={translate('Od należności do dokumentu.')}
        text={translate(
          'Płatności, sprawdzanie wyników i faktury. Każda operacja zachowuje powiązanie z należnością i historię.',
        )}
        action={issuesInvoices && <SettingsLinks />}
        aside={
          <img
            class="intro-aside"
            {...photoSources('art', '176px')}
            alt={translate('Pracownia pełna pomysłów i możliwości')}
          />
        }
      />
      {user.synthetic && (
        <Notice calm>
          {translate(
            'Organizacja przykładowa: płatności tylko w trybie próbnym operatora. Faktury nie są wystawiane; możesz przygotować i sprawdzić podgląd.',
          )}
        </Notice>
      )}
      <ScreenOutcome error={dialogError || records.error} notice={records.notice} busy={!!busy} action={reloadLink} />
      <Figures>
        <StatTile
          icon="Clock3"
          tone="gold"
          label={translate('Rozpoczęte płatności')}
          value={attempts?.filter(hasReachedOperator).length}
        />
        <StatTile
          icon="CircleCheck"
          tone="green"
          label={translate('Rozliczone płatności')}
          value={attempts?.filter(({ state }) => state === 'settled').length}
        />
        {handlesMoney && (
          <StatTile
            icon="ReceiptText"
            tone="purple"
            label={translate('Wystawione faktury')}
            value={documents?.filter(({ state }) => state === 'issued').length}
          />
        )}
      </Figures>
      {(records.data || loading) && (
        <div class="side-by-side bc-lists">
          <AttemptsCard
            attempts={attempts}
            data={data}
            busy={busy}
            action={reloadLink}
            onCheck={handlesMoney ? (attempt) => check(attempt.id, () => reconcileAttempt(attempt)) : undefined}
          />
          <SalesDocumentsCard
            documents={documents}
            data={data}
            busy={busy}
            editable={issuesInvoices}
            onCheck={(document) => check(document.id, () => reconcileDocument(document))}
            onPrepare={prepare}
          />
        </div>
      )}
      {prepared && (
        <FiscalInvoiceDialog
          invoice={prepared}
          held={!!busy}
          onIssue={(order) => issue(prepared, order)}
          onClose={(error) => {
            // An empty string is stored too, so closing without an error also removes an older
            // one. A stored error takes precedence over records.error in the outcome line.
            setDialogError(error);
            setPrepared(undefined);
          }}
        />
      )}
    </div>
  );
}

function SettingsLinks() {
  return (
    <div class="bc-links">
      <LinkButton href="/panel/firma">
        {translate('Dane firmy')}
        <Icon name="ArrowRight" size={16} className="go" />
      </LinkButton>
      <LinkButton href="/panel/ustawienia">
        {translate('Operatorzy i Fakturownia')}
        <Icon name="ArrowRight" size={16} className="go" />
      </LinkButton>
    </div>
  );
}
