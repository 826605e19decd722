/*
 * Turns an announcement's status, recipient role and read counts into looks and translated text.
 * Status and role arrive as plain strings, so a value that the tables lack still gets a pill or a
 * label.
 */
import { entryOf } from '../../../../core/tables';
import type { StatusLook } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { AnnouncementStatus, ReadCount, RecipientRole } from '../announcement';

const statusLooks = {
  published: { label: text('Opublikowane'), tone: 'green' },
  scheduled: { label: text('Zaplanowane'), tone: 'blue' },
  draft: { label: text('Szkic'), tone: 'gold' },
  archived: { label: text('Archiwum'), tone: 'muted' },
  failed: { label: text('Nie opublikowano'), tone: 'red' },
  moderated: { label: text('Ukryte przez moderację'), tone: 'red' },
} satisfies Record<AnnouncementStatus, StatusLook>;

/** The states for a `StatusPill`, among them the announcement's own where a newer server has added it. */
export function statesWith(status: string): Record<string, StatusLook> {
  // The table is spread last, so a known status keeps its own look: "draft" stays gold, while an
  // unlisted "paused" becomes a purple pill with the raw word as its label.
  return { [status]: { label: status, tone: 'purple' }, ...statusLooks };
}

const roleLabels = {
  parent: text('Rodzic'),
  instructor: text('Prowadzący'),
  staff: text('Kadra'),
} satisfies Record<RecipientRole, string>;

export const recipientRoles = Object.keys(roleLabels) as RecipientRole[];

/**
 * A role that the table lacks is labelled as staff.
 */
export const recipientRoleLabel = (role: string) => translate(entryOf(roleLabels, role) ?? roleLabels.staff);

/** In whole percent. */
export const readShare = ({ read, total }: ReadCount) => (total ? Math.round(((read ?? 0) / total) * 100) : 0);

/**
 * A missing count is told as 0.
 */
export const readSentence = ({ read, total }: ReadCount) => translate('Przeczytało {0} z {1}', read ?? 0, total ?? 0);
