import type { Hono } from 'hono';
import type { Env } from '../http';
import { troublePaths } from '../trouble';
import { accountPaths } from './account';
import { accountSecurityPaths } from './account-security';
import { appointmentPaths } from './appointments';
import { attendancePaths } from './attendance';
import { bootstrapPaths } from './bootstrap';
import { calendarPaths } from './calendar';
import { checkinPaths } from './checkin';
import { closurePaths } from './closures';
import { dashboardPaths } from './dashboard';
import { enrollmentPaths } from './enrollments';
import { eventPaths } from './events';
import { familyCalendarPaths } from './family-calendar';
import { filePaths } from './files';
import { invoicePaths } from './invoices';
import { learningPaths } from './learning';
import { messagePaths } from './messages';
import { modulePaths } from './modules';
import { notificationPaths } from './notifications';
import { passPaths } from './passes';
import { payrollPaths } from './payroll';
import { publicPaths } from './public';
import { resourcePaths } from './resources';
import { seatOfferPaths } from './seat-offers';
import { semesterCopyPaths } from './semester-copy';
import { staffingPaths } from './staffing';

/** Each area adds its paths, which lie below /api/v1. */
export const areas: ((api: Hono<Env>) => void)[] = [
  troublePaths,
  modulePaths,
  bootstrapPaths,
  eventPaths,
  messagePaths,
  notificationPaths,
  accountPaths,
  resourcePaths,
  publicPaths,
  invoicePaths,
  filePaths,
  enrollmentPaths,
  dashboardPaths,
  accountSecurityPaths,
  appointmentPaths,
  attendancePaths,
  calendarPaths,
  checkinPaths,
  closurePaths,
  familyCalendarPaths,
  learningPaths,
  passPaths,
  payrollPaths,
  seatOfferPaths,
  semesterCopyPaths,
  staffingPaths,
];
