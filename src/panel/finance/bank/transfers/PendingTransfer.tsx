/*
 * Shows a transfer that waits for a decision: how well it matches, where its money would go, and
 * what can be done with it. The decision supplies the allocations, while the suggestion supplies
 * the verdict and its grounds, so the two may differ once the user has chosen. Looking the
 * allocations up in `invoices` turns them into readable lines. Nothing is changed here; each
 * control hands the transfer to a callback of the parent.
 */
import { useId } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { Button, CheckField, Icon, LinkButton, Pill, ProgressBar, RecordFoot } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { Allocation, BankTransaction, MatchSuggestion, SettlementDecision } from '../api';
import { type OpenInvoices, sameAllocations, sumOf } from '../decisions';
import { amountLabel } from '../labels';
import { matchLook, matchReasonIcon, matchReasonText, matchWarningText, scoreText } from '../match';
import { TransferHead } from '../TransferHead';
import { AllocationLines } from './AllocationLines';

export interface PendingTransferProps {
  transfer: BankTransaction;
  /**
   * What would be settled now. Undefined and a decision with no allocations look the same: the row
   * asks for a charge to be chosen.
   */
  decision: SettlementDecision | undefined;
  /**
   * Worked out by the parent. Without it the checkbox is disabled and the settle button is absent,
   * but skipping stays possible.
   */
  ready: boolean;
  selected: boolean;
  /**
   * The open invoices by id. An allocation whose id is not in here points to a closed one.
   */
  invoices: OpenInvoices;
  /**
   * Disables the checkbox and the buttons while a write runs, so that no second one is started
   * from the row.
   */
  busy: boolean;
  onToggle: (transfer: BankTransaction, selected: boolean) => void;
  onEdit: (transfer: BankTransaction) => void;
  onSettle: (transfer: BankTransaction) => void;
  onIgnore: (transfer: BankTransaction) => void;
}

/** What a row shows while its transfer waits for a decision. */
export function PendingTransfer(props: PendingTransferProps) {
  const { transfer, decision, ready, selected, invoices, busy, onToggle, onEdit, onSettle, onIgnore } = props;
  const { suggestion } = transfer;
  // Ties the checkbox to the text that explains why it is disabled. That is either the hint to
  // choose a charge or the footnote on overpayment; the two exclude each other, so the id is on
  // one element at most. If neither is shown, the checkbox must not refer to it.
  const hintId = useId();
  const allocations = decision?.allocations ?? [];
  const isAssigned = allocations.length > 0;
  // Compared by content, so choosing the suggested allocations again is not marked as the user's
  // own choice. A suggestion without allocations counts as an empty list, and any charge picked
  // against it is an own choice.
  const isOwnChoice = !!decision && !!suggestion && !sameAllocations(allocations, suggestion.allocations ?? []);
  // With a closed invoice there is no overpayment to confirm, and its own line says what is wrong.
  const awaitsConsent =
    !ready && sumOf(allocations) === transfer.amount && allocations.every(({ invoice_id }) => invoices.has(invoice_id));
  // Also read out after the settle button's label, so that the same button in different rows can
  // be told apart without seeing the row.
  const amount = amountLabel(transfer);

  return (
    <>
      <div class="line bi-top">
        <CheckField
          className="grow-target"
          label={
            <span class="sr-only">
              {translate('Zaznacz do rozliczenia: {0}', joinFacts(transfer.counterparty, amount))}
            </span>
          }
          checked={selected}
          disabled={!ready || busy}
          aria-describedby={!isAssigned || awaitsConsent ? hintId : undefined}
          onValue={(checked) => onToggle(transfer, checked)}
        />
        <MatchVerdict suggestion={suggestion} />
        {isOwnChoice && (
          <Pill>
            <Icon name="Pencil" size={13} />
            {translate('Twój wybór')}
          </Pill>
        )}
      </div>
      <TransferHead transfer={transfer} />
      {isAssigned ? (
        <AllocationLines
          heading={translate(isOwnChoice ? 'Przypiszesz do' : 'Proponujemy przypisać do')}
          lines={allocations.map((allocation) => lineOf(allocation, invoices))}
        />
      ) : (
        <Unassigned ambiguous={suggestion?.status === 'ambiguous'} />
      )}
      {suggestion && <MatchGrounds suggestion={suggestion} />}
      {!isAssigned ? (
        <p id={hintId} class="sr-only">
          {translate('Najpierw wybierz należność.')}
        </p>
      ) : (
        awaitsConsent && (
          <p id={hintId} class="footnote">
            {translate('Potwierdź nadpłatę w oknie przypisania, aby zaznaczyć ten przelew.')}
          </p>
        )
      )}
      <RecordFoot headId={`transfer-${transfer.id}`}>
        {transfer.currency === 'PLN' && (
          <LinkButton
            quiet={ready}
            icon={isAssigned ? 'Pencil' : 'Search'}
            disabled={busy}
            onClick={() => onEdit(transfer)}
          >
            {translate(isAssigned ? 'Zmień przypisanie' : 'Wybierz należność')}
          </LinkButton>
        )}
        <LinkButton quiet icon="CircleSlash" disabled={busy} onClick={() => onIgnore(transfer)}>
          {translate('Pomiń')}
        </LinkButton>
        {ready && (
          <Button type="button" lead className="push" icon="Check" disabled={busy} onClick={() => onSettle(transfer)}>
            {translate('Rozlicz przelew')}
            <span class="sr-only">{` · ${amount}`}</span>
          </Button>
        )}
      </RecordFoot>
    </>
  );
}

/**
 * The amount is the part assigned from this transfer, not what the invoice still lacks. For a
 * closed invoice the name stays undefined, which makes the line fall back to the general word, and
 * the detail says that it is closed.
 */
function lineOf({ invoice_id, amount }: Allocation, invoices: OpenInvoices) {
  const invoice = invoices.get(invoice_id);
  const detail = invoice
    ? joinFacts(invoice.participant, invoice.description)
    : translate('Należność jest już zamknięta');
  return { name: invoice?.name, detail, amount };
}

/**
 * The meter is left out when there is no suggestion or its status is "none", as there is no score
 * worth showing. The bar never goes below 4 of 100, so a score of 0 or a missing one still draws a
 * sliver; the text beside it is made from the real score.
 */
function MatchVerdict({ suggestion }: { suggestion: BankTransaction['suggestion'] }) {
  const { tone, icon, label } = matchLook(suggestion);
  return (
    <>
      <Pill tone={tone}>
        <Icon name={icon} size={13} />
        {translate(label)}
      </Pill>
      {suggestion && suggestion.status !== 'none' && (
        <span class="line bi-meter num" title={translate('Zgodność dopasowania')}>
          <ProgressBar value={Math.max(4, suggestion.score ?? 0)} max={100} tone={tone} />
          {scoreText(suggestion.score)}
        </span>
      )}
    </>
  );
}

/**
 * Tells apart two reasons for having no charge: several fit, or none was found. A transfer without
 * any suggestion gets the second text.
 */
function Unassigned({ ambiguous }: { ambiguous: boolean }) {
  return (
    <p class="bi-allocations bi-line">
      <Icon name={ambiguous ? 'ListChecks' : 'CircleHelp'} size={16} />
      {translate(
        ambiguous
          ? 'Pasuje kilka należności. Wybierz właściwą — nie rozliczamy tego automatycznie.'
          : 'Nie znaleźliśmy pasującej należności. Wybierz ją ręcznie albo pomiń przelew.',
      )}
    </p>
  );
}

/** What speaks for the match, and what against it. */
function MatchGrounds({ suggestion }: { suggestion: MatchSuggestion }) {
  // Reasons stay codes until they are drawn, because the icon is looked up by the code too.
  // Warnings share one icon and can become texts at once. A code without a text is dropped in both
  // lists, and a list left empty is not drawn.
  const reasons = (suggestion.reasons ?? []).filter(matchReasonText);
  const warnings = (suggestion.flags ?? []).map(matchWarningText).filter(Boolean);
  return (
    <>
      {reasons.length > 0 && (
        <ul class="meta bi-reasons" aria-label={translate('Dlaczego to dopasowanie')}>
          {reasons.map((reason, place) => (
            <li key={place} class="bi-line">
              <Icon name={matchReasonIcon(reason)} size={16} />
              {matchReasonText(reason)}
            </li>
          ))}
        </ul>
      )}
      {warnings.length > 0 && (
        <ul class="bi-warnings amber">
          {warnings.map((warning) => (
            <li key={warning} class="bi-line">
              <Icon name="AlertTriangle" size={16} />
              {warning}
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
