/*
 * Small pieces that the payment rows, cards and sheets share, so that a due date, a person, a
 * document link or a note looks the same in each. They hold no state and work out what to show
 * from the invoice and the props they are given.
 */
import { type Invoice, paidAmount } from '../../../../core/records';
import { Avatar, ExportDownloadButton, Icon, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { receiptFile, statementFile } from '../api';
import type { StatementProps } from './statement-props';
import { dueBadge } from './statement-texts';

/**
 * `today` is passed in and not read from the clock, so the chips agree with the lists sorted for
 * the same day.
 */
export function DueChip({ invoice, today }: { invoice: Invoice; today: string }) {
  const { tone, label, overdue } = dueBadge(invoice, today);
  return (
    <Pill tone={tone}>
      {overdue && <Icon name="CircleAlert" size={13} />}
      {label}
    </Pill>
  );
}

export function PersonName({ invoice, person, size }: StatementProps & { size: number }) {
  return (
    <span class="pp-person">
      <Avatar name={person} id={invoice.participant_id} size={size} />
      {person}
    </span>
  );
}

/** The statement and, once something is paid, its confirmation. */
export function StatementLinks({ invoice, compact }: { invoice: Invoice; compact?: boolean }) {
  // The visible text is short and repeats from row to row, so it is hidden from screen readers,
  // which get a full sentence with the invoice name instead. The confirmation depends on the paid
  // sum and not on the status, so a partly paid charge has one, and so does a cancelled charge
  // that received money.
  return (
    <>
      <ExportDownloadButton {...statementFile(invoice)} className="small-link is-quiet">
        <Icon name="Download" size={16} />
        <span class="sr-only">{translate('Pobierz zestawienie PDF {0}', invoice.name)}</span>
        <span aria-hidden="true">{compact ? 'PDF' : translate('Zestawienie PDF')}</span>
      </ExportDownloadButton>
      {paidAmount(invoice) > 0 && (
        <ExportDownloadButton {...receiptFile(invoice)} className="small-link is-quiet">
          <Icon name="ReceiptText" size={16} />
          <span class="sr-only">{translate('Pobierz potwierdzenie wpłat {0}', invoice.name)}</span>
          <span aria-hidden="true">{translate(compact ? 'Potwierdzenie' : 'Potwierdzenie wpłat PDF')}</span>
        </ExportDownloadButton>
      )}
    </>
  );
}

/**
 * Accepts only a string, so callers translate the text before passing it in.
 */
export function SmallNote({ children }: { children: string }) {
  return (
    <p class="footnote pp-note">
      <Icon name="Info" size={16} />
      {children}
    </p>
  );
}
