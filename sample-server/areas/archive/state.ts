import type { AttendanceMark, ClassOccurrence } from '../../../src/core/records';
import { organizationState, type StoredInvoice, type World } from '../../world';

type ArchivedMark = Pick<AttendanceMark, 'occurrence_id' | 'participant_id' | 'status'>;

/** The past year's records that are too old for the shared data. Seeds fill it; afterwards it is only read. */
export const archiveOf = organizationState(() => ({
  classes: [] as ClassOccurrence[],
  marks: [] as ArchivedMark[],
  invoices: [] as StoredInvoice[],
}));

export const allClasses = (world: World) => archiveOf(world).classes.concat(world.data.occurrences);
export const allMarks = (world: World) => archiveOf(world).marks.concat(world.data.attendance);
export const allInvoices = (world: World) => archiveOf(world).invoices.concat(world.data.invoices);
