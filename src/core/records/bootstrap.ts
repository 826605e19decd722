/*
 * Describes the one object from which screens and helpers take their records, and exists for the
 * type checker alone. Its lists refer to each other by id, as a group does to its room and that
 * room to its branch, so readers join them through an index. Since any list may be absent, a
 * reader falls back to an empty one.
 */
import type { Appointments } from './appointment';
import type { AbsenceReport, AttendanceMark } from './attendance';
import type { Category } from './category';
import type { Enrollment, MakeupCredit } from './enrollment';
import type { DevelopmentGoal } from './goal';
import type { Group, Program } from './group';
import type { Invoice } from './invoice';
import type { LessonPlan } from './lesson';
import type { ClassOccurrence } from './occurrence';
import type { DocumentAcceptance, OrganizationDocument } from './organization-document';
import type { EventOffer, SharedProduct, SimpleWorkflow } from './other';
import type { Participant } from './participant';
import type { Branch, Room } from './place';
import type { SiteSettings } from './site';
import type { StaffProfile } from './staff-profile';
import type { StaffAvailability } from './staffing';
import type { WorkItem } from './work-item';

/** The panel's shared data set: what the signed-in person's role may see. A missing member counts as empty. */
export interface BootstrapData {
  participants?: Participant[];
  groups?: Group[];
  programs?: Program[];
  branches?: Branch[];
  rooms?: Room[];
  staff?: StaffProfile[];
  invoices?: Invoice[];
  documents?: OrganizationDocument[];
  skills?: DevelopmentGoal[];
  /**
   * Three lists share one record type, so the member a row came from is what separates them here.
   */
  tasks?: WorkItem[];
  leads?: WorkItem[];
  support?: WorkItem[];
  events?: EventOffer[];
  products?: SharedProduct[];
  lesson_plans?: LessonPlan[];
  availability?: StaffAvailability[];
  workflows?: SimpleWorkflow[];
  sites?: SiteSettings[];
  /**
   * The order matters: a group's usual hours are worked out from the last 20 of its rows.
   */
  occurrences?: ClassOccurrence[];
  enrollments?: Enrollment[];
  /** Who waits for a place in which group. */
  waitlist?: { group_id: string }[];
  attendance?: AttendanceMark[];
  absences?: AbsenceReport[];
  credits?: MakeupCredit[];
  acceptances?: DocumentAcceptance[];
  categories?: Category[];
  /**
   * Unlike its neighbours an object, holding slots and bookings together.
   */
  appointments?: Appointments;
}
