import { apiRequest } from '../../../core/api';
import type { Act } from '../../../core/screen-props';

/** A change of the timetable: through the panel's own write where the screen has it, else straight to the server. */
export function runWrite<T>(act: Act | undefined, path: string, body: unknown): Promise<T> {
  return act ? act<T>(path, body) : apiRequest<T>(path, body);
}
