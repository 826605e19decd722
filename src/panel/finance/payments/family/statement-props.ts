import type { Invoice } from '../../../../core/records';
import type { OnlinePaymentAvailability } from './availability';

/** A charge with the name of the person whom it is for. */
export interface StatementProps {
  invoice: Invoice;
  person: string;
}

/** A charge that is still to be paid, with the ways to do it. */
export interface PayableProps extends StatementProps {
  today: string;
  availability: OnlinePaymentAvailability;
  onPayOnline: () => void;
  onTransfer: () => void;
}
