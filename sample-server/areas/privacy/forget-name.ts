import type { Participant } from '../../../src/core/records';
import type { World } from '../../world';
import { contactsOf, pickupPersonsOf } from '../family-safety/state';

/** What has been issued to a buyer is kept by law as it was. */
const keptByLaw = 'buyer';

/** The names of everybody else, also of those without an account: on the staff, or to collect another child. */
function namesBeside(world: World, id: string): string[] {
  const { participants, staff } = world.data;
  const contacts = Object.entries(contactsOf(world)).flatMap(([childId, contact]) => (childId === id ? [] : contact));
  const collectors = pickupPersonsOf(world).filter(({ participant_id }) => participant_id !== id);
  const others = [...participants, ...staff, ...world.accounts].filter((other) => other.id !== id);
  return [...others, ...contacts, ...collectors].map(({ name }) => name);
}

/**
 * Puts other words in the place of a participant's name wherever the organization's records hold it, in a text or by
 * itself. Where the name may mean somebody else as well, only what belongs to the participant by id is changed.
 */
export function forgetName(world: World, { id, name }: Participant, words: string): void {
  const whole = new RegExp(`(?<![\\p{L}-])${name.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&')}(?![\\p{L}-])`, 'giu');
  const isUnique = /\s/.test(name.trim()) && !namesBeside(world, id).some((other) => other.search(whole) >= 0);

  /** Shares what does not change: copies of the organization have it in common. */
  const revise = (value: unknown, isMeant: boolean): unknown => {
    if (typeof value === 'string') return isMeant && value !== id ? value.replace(whole, words) : value;
    if (Array.isArray(value)) {
      const items = value.map((item) => revise(item, isMeant));
      return items.some((item, place) => item !== value[place]) ? items : value;
    }
    if (!value || typeof value !== 'object' || ArrayBuffer.isView(value)) return value;
    const entries = Object.entries(value);
    const isOwn = isMeant || entries.some(([, one]) => one === id);
    const changed = entries.flatMap(([key, one]) => {
      const next = key === keptByLaw ? one : revise(one, isOwn);
      return next === one ? [] : [[key, next]];
    });
    return changed.length ? { ...value, ...Object.fromEntries(changed) } : value;
  };
  world.memory.revise((value) => revise(value, isUnique));
}
