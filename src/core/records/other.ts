import type { PhotoKey } from './group';
import type { ServerRecord } from './record';

/** A camp, a workshop or another event that participants can be booked onto. */
export interface EventOffer extends ServerRecord {
  name: string;
  type: 'camp' | 'workshop' | 'event' | 'tournament' | 'course';
  description?: string;
  /** `YYYY-MM-DD`; an older record may tell instants, or no last day. */
  start: string;
  end: string;
  location?: string;
  capacity: number;
  price: number;
  image?: PhotoKey;
  published?: boolean;
}

/** What the shared data tell of a product of the club's store. */
export interface SharedProduct extends ServerRecord {
  name: string;
  description?: string;
  price: number;
  stock: number;
  image?: PhotoKey;
  published?: boolean;
}

/** An automation of one event and one action, as the generic editor knows it. */
export interface SimpleWorkflow extends ServerRecord {
  name: string;
  event: string;
  action: string;
  message?: string;
  enabled: boolean;
}
