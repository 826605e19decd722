import type { BootstrapData, Enrollment, EventOffer, Group, Invoice, OrganizationDocument } from '../../core/records';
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
  places: ActivePlaces;
  open: (dialog: CardDialog) => void;
}

export interface ActivePlaces {
  byGroup: ReadonlyMap<string, number>;
  byParticipant: ReadonlyMap<string, number>;
}

/** How many active enrollments each group and each participant has. */
export function countActivePlaces(enrollments: readonly Enrollment[] = []): ActivePlaces {
  const byGroup = new Map<string, number>();
  const byParticipant = new Map<string, number>();
  for (const { status, group_id, participant_id } of enrollments) {
    if (status !== 'active') continue;
    byGroup.set(group_id, (byGroup.get(group_id) ?? 0) + 1);
    byParticipant.set(participant_id, (byParticipant.get(participant_id) ?? 0) + 1);
  }
  return { byGroup, byParticipant };
}
