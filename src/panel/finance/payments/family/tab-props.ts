import type { Invoice, Participant } from '../../../../core/records';
import type { FiscalSummaries } from '../api';
import type { PaymentsView } from './family-view';

/** What both tabs of charges are drawn from. */
export interface TabProps {
  /** The whole family's; undefined until they are loaded. */
  invoices: readonly Invoice[] | undefined;
  /** Narrowed to the selected person. */
  view: PaymentsView;
  fiscal: FiscalSummaries;
  selected: Participant | undefined;
  personOf: (invoice: Invoice) => string;
  /** Narrows to a person. The same one again, or "", shows everybody. */
  onToggle: (id: string) => void;
  onOtherTab: () => void;
}
