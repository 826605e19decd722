import type { ServerRecord } from './record';

export interface StaffProfile extends ServerRecord {
  name: string;
  /** The linked account. Classes and groups name instructors by this id. */
  user_id?: string | null;
  email?: string;
  /** A job title, not a role of the program. */
  role: string;
  /** Grosze. */
  hourly_rate?: number;
  qualifications?: string;
  public_profile?: boolean;
}
