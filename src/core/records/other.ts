import type { PhotoKey } from './group';
import type { ServerRecord } from './record';

/** A task, a contact or a ticket. */
export interface WorkItem extends ServerRecord {
  name: string;
  description?: string;
  due?: string;
  status?: string;
  priority?: 'low' | 'normal' | 'high';
  email?: string;
  phone?: string;
  message?: string;
  aliases?: string[];
}

export interface DevelopmentGoal extends ServerRecord {
  name: string;
  participant_id: string;
  description?: string;
  /** 0 to 100. */
  level: number;
  approved: boolean;
}

/** A camp, a workshop or another event that participants can be booked onto. */
export interface EventOffer extends ServerRecord {
  name: string;
  type: 'camp' | 'workshop' | 'event' | 'tournament' | 'course';
  description?: string;
  /** `YYYY-MM-DD`. */
  start: string;
  end: string;
  location?: string;
  capacity: number;
  price: number;
  image?: PhotoKey;
  published?: boolean;
  aliases?: string[];
}

export interface StoreProduct extends ServerRecord {
  name: string;
  description?: string;
  price: number;
  stock: number;
  image?: PhotoKey;
  published?: boolean;
  aliases?: string[];
}

export interface WorkflowRule extends ServerRecord {
  name: string;
  event: string;
  action: string;
  message?: string;
  enabled: boolean;
  aliases?: string[];
}

export interface SiteSettings extends ServerRecord {
  name: string;
  title?: string;
  description?: string;
  hero?: PhotoKey;
  color?: string;
  published?: boolean;
  aliases?: string[];
}
