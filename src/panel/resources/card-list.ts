import { joinFacts } from '../../core/facts';
import type { BootstrapData, EventOffer, Group, Invoice, OrganizationDocument } from '../../core/records';
import type { Edit, ResourceKind } from '../../core/screen-props';
import { translate } from '../../ui/translation';
import type { InvoiceRecordKind } from './api';

/** What a card asks its list to open: one dialog at a time. */
export type CardDialog =
  | { type: 'booking'; event: EventOffer }
  | { type: 'group'; group: Group }
  | { type: 'profile'; participantId: string }
  | { type: 'document'; document: OrganizationDocument }
  | { type: 'money'; invoice: Invoice; kind: InvoiceRecordKind };

/** What the cards of a list share. */
export interface CardList {
  data: BootstrapData;
  editable: boolean;
  today: string;
  /** How many active enrollments each group and each participant has. Whoever may not see participants knows of none. */
  places: { byGroup?: ReadonlyMap<string, number>; byParticipant: ReadonlyMap<string, number> };
  edit: Edit;
  open: (dialog: CardDialog) => void;
}

/** A free place of a full group is first held for whoever waits. */
export function placesText({ id, capacity }: Group, taken: number, { waitlist = [] }: BootstrapData): string {
  const waiting = waitlist.filter(({ group_id }) => group_id === id).length;
  return joinFacts(`${taken}/${capacity}${translate(' miejsc')}`, waiting > 0 && translate('Oczekuje: {0}', waiting));
}

/** Whether the signed-in person has accepted a document as it stands now. */
export function isAccepted({ id, version }: OrganizationDocument, { acceptances }: BootstrapData): boolean {
  return !!acceptances?.some((one) => one.document_id === id && one.document_version === version);
}

/** A record's pencil; none where the person may only read. */
export function editPencil({ editable, edit }: CardList, kind: ResourceKind, row: { name: string }) {
  return editable ? { label: `${translate('Edytuj ')}${row.name}`, onClick: () => edit(kind, row) } : undefined;
}
