import type { ServerRecord } from './record';

export type PassState = 'active' | 'scheduled' | 'awaiting_payment' | 'expired' | 'exhausted' | 'revoked';

export interface PassEntry {
  id: string;
  kind: 'booking' | 'return';
  amount: number;
  name: string;
  start: string;
  created_at: string;
}

export interface Pass extends ServerRecord {
  participant_id: string;
  participant_name: string;
  name: string;
  state: PassState;
  /** Where it is sent, it counts for taking the pass back and for booking; all else reads `state`. */
  status?: PassState;
  visits: number;
  remaining: number;
  starts: string;
  expires: string;
  max_minutes: number;
  max_slot_price: number;
  funded: boolean;
  entries: PassEntry[];
}

export interface PassProduct extends ServerRecord {
  name: string;
  price: number;
  visits: number;
  valid_days: number;
  max_minutes: number;
  max_slot_price: number;
  published: boolean;
}
