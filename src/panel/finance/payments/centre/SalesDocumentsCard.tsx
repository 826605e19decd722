/*
 * Joins the charges with the separately loaded fiscal documents by the id of the charge, and gives
 * each row the actions that fit its state. Preparing and reconciling are only reported to the
 * parent, which does the work and returns the busy id. Charges are listed even when the documents
 * are null; their rows then carry no state and no buttons.
 */
import { useMemo } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { namesOf } from '../../../../core/labels';
import { formatMoney } from '../../../../core/money';
import type { BootstrapData, Invoice } from '../../../../core/records';
import {
  Button,
  Card,
  ExportDownloadButton,
  Icon,
  LinkButton,
  Pill,
  QuietLine,
  Row,
  ShowMore,
  useShowMore,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type FiscalDocument, fiscalFile } from '../api';
import { paymentStateLabel } from '../payment-states';

interface Actions {
  /** The id of whatever is being checked, or "". */
  busy: string;
  /**
   * When false, the state and the PDF of an issued invoice remain, but preparing and reconciling
   * are gone.
   */
  editable: boolean;
  onCheck: (document: FiscalDocument) => void;
  onPrepare: (invoice: Invoice) => void;
}

/**
 * Whatever is not documents or data is gathered as actions and passed unchanged to each row, so a
 * new member of Actions reaches DocumentState without touching the card.
 */
interface Props extends Actions {
  /** Undefined while they are loaded, null for whoever may not see them. */
  documents: readonly FiscalDocument[] | null | undefined;
  data: BootstrapData;
}

const atFirst = 50;

/** Every charge with its fiscal invoice, or the way to one. */
export function SalesDocumentsCard({ documents, data, ...actions }: Props) {
  // Reversed, so that the first document of a charge is the one that stays in the map.
  const documentOf = useMemo(
    () => new Map([...(documents ?? [])].reverse().map((document) => [document.invoice_id, document])),
    [documents],
  );
  // Counts charges, not documents: one that lies past the first 50 waits for the button below,
  // whatever the state of its invoice.
  const { shown, hidden, showMore } = useShowMore(data.invoices ?? [], atFirst);
  // A charge whose participant is not in the list gets no name and shows its amount alone.
  const names = namesOf(data.participants ?? []);
  return (
    <Card
      title={translate('Dokumenty sprzedaży')}
      subtitle={translate(
        'Wybierz należność, nabywcę i właściwą stawkę VAT. Przed wystawieniem zobaczysz podsumowanie. Stawkę i zasady podatkowe zatwierdza Twoja firma.',
      )}
      loading={documents === undefined}
    >
      {shown.length === 0 && <QuietLine icon="ReceiptText">{translate('Brak należności')}</QuietLine>}
      <ul class="rows">
        {shown.map((invoice) => (
          <Row
            key={invoice.id}
            title={invoice.name}
            detail={joinFacts(names.get(invoice.participant_id), formatMoney(invoice.amount))}
            actions={
              documents && <DocumentState invoice={invoice} document={documentOf.get(invoice.id)} {...actions} />
            }
          />
        ))}
      </ul>
      <ShowMore label={translate('Pokaż wszystkie')} more={hidden > 0} onMore={() => showMore(Infinity)} />
    </Card>
  );
}

/**
 * Rendered only once the documents are there, so an undefined document means that the charge has
 * none, not that it is still being loaded.
 */
function DocumentState(props: Actions & { invoice: Invoice; document: FiscalDocument | undefined }) {
  const { invoice, document, busy, editable, onCheck, onPrepare } = props;
  if (!document) {
    // Both conditions must hold; a cancelled charge, or a viewer without the right, gets the plain
    // text. The button stays active during a check because the dialog it opens keeps its own
    // buttons disabled for that time.
    return editable && invoice.status !== 'cancelled' ? (
      <Button type="button" secondary small onClick={() => onPrepare(invoice)}>
        {translate('Przygotuj fakturę')}
      </Button>
    ) : (
      <small>{translate('Brak wystawionej faktury')}</small>
    );
  }
  // Reserved and rejected documents both fall on the other side: a gold pill, a more prominent
  // reconcile link and no PDF. The pill prefers the number and falls back to the name of the
  // state.
  const isIssued = document.state === 'issued';
  return (
    <>
      <Pill tone={isIssued ? 'green' : 'gold'}>{document.number || paymentStateLabel(document.state)}</Pill>
      {editable && (
        <LinkButton quiet={isIssued} busy={busy === document.id} disabled={!!busy} onClick={() => onCheck(document)}>
          {translate('Uzgodnij dokument')}
        </LinkButton>
      )}
      {isIssued && (
        <ExportDownloadButton {...fiscalFile(invoice)}>
          <Icon name="Download" size={16} />
          PDF
        </ExportDownloadButton>
      )}
    </>
  );
}
