import type { ServerRecord } from './record';

/** A place of the organization. */
export interface Branch extends ServerRecord {
  name: string;
  address: string;
  city: string;
}

/** A room or facility of a branch. */
export interface Room extends ServerRecord {
  name: string;
  branch_id: string;
  capacity: number;
  /** Grosze. */
  hourly_cost: number;
}
