/*
 * Loads the staffing data for a screen, with the address's query string as the key and `onDone`
 * passed on.
 */
import { useSearch } from 'wouter-preact';
import { useScreenRecords } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { loadStaffing } from './api';

export type Staffing = ReturnType<typeof useStaffing>;

export function useStaffing(onDone: Reload) {
  return useScreenRecords(loadStaffing, { key: useSearch(), onChange: 'keep', onDone });
}
