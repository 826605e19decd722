export type * from './appointment';
export type * from './attendance';
export { attendanceStatusLabels } from './attendance';
export type * from './bootstrap';
export {
  type Category,
  categoryChain,
  categoryColor,
  categoryOfOffer,
  categorySlug,
  foldCategoryName,
  offerMatchesCategory,
  offerSearchText,
} from './category';
export type * from './closure';
export { attendanceProgress, classGuests, classMembers, comingGuests, type DataIndex, dataIndex } from './data-index';
export type * from './enrollment';
export { countActive } from './enrollment';
export type * from './goal';
export type * from './group';
export { firstGoingOn, offersOnline } from './group';
export type * from './invoice';
export { amountLeft, dueDay, isOpenInvoice, isOverdue, openAmount, paidAmount } from './invoice';
export type * from './lesson';
export { newestFirst } from './lesson-plans';
export {
  appointmentOccurrences,
  type ClassOccurrence,
  compareByStart,
  type FamilyClass,
  leaveCheck,
  minutesUntilSoon,
  type OccurrenceStatus,
  occurrencePhase,
  occurrenceStatusLabels,
  ownOccurrences,
  visibleOccurrences,
} from './occurrence';
export type * from './organization-document';
export type * from './other';
export type * from './participant';
export { firstName, nameInFamily } from './participant';
export type * from './pass';
export type * from './place';
export type * from './record';
export type * from './schedule-change';
export type * from './site';
export type * from './staff-profile';
export type * from './staffing';
export type * from './work-item';
