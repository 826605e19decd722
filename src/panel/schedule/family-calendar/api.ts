/*
 * Requests the family's classes; the answer may come without items.
 */
import { apiRequest } from '../../../core/api';
import type { FamilyClass } from '../../../core/records';

export function loadFamilyCalendar(): Promise<{ items?: FamilyClass[] }> {
  return apiRequest('/family/calendar');
}
