import type { BootstrapData, EventOffer, Group, Invoice, OrganizationDocument } from '../../core/records';
import type { MoneyMode } from './invoice-money';

/** What a card asks its list to open: one dialog at a time. */
export type CardDialog =
  | { type: 'booking'; event: EventOffer }
  | { type: 'group'; group: Group }
  | { type: 'document'; document: OrganizationDocument }
  | { type: 'money'; invoice: Invoice; mode: MoneyMode };

/** What the cards of a list share. */
export interface CardList {
  data: BootstrapData;
  editable: boolean;
  /** How many active enrollments each group and each participant has. */
  places: { byGroup: ReadonlyMap<string, number>; byParticipant: ReadonlyMap<string, number> };
  open: (dialog: CardDialog) => void;
}
