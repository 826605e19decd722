import type { BootstrapData } from '../records';
import { apiRequest } from './request';

/** The shared data as the server has them now, for whoever must not wait until the panel has loaded them again. */
export function loadShared(): Promise<BootstrapData> {
  return apiRequest('/bootstrap');
}
