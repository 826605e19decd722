/*
 * Reduces the loaded data to one person's coming week and keeps it in the phone's secure storage.
 * Saving builds the snapshot, shrinks it further when it is too long, and writes it only if it
 * differs from the last one written. Loading hands it back only while it is fresh and belongs to
 * the person asked for. Reads, writes and removals share one task chain, so they take effect in
 * the order requested. A storage that fails shows as false or null, and is passed over when
 * clearing.
 */
import { distinctName } from '../namesakes';
import { type BootstrapData, classGuests, dataIndex, ownOccurrences } from '../records';
import { isSignedIn, type SessionUser, secureStorage } from '../session';
import { SerialTaskChain } from './task-chain';

const storageKey = 'orva_offline_snapshot_v1';
const hour = 3_600_000;
const week = 7 * 24 * hour;
/** Secure storage is made for small things. */
const longestText = 200_000;

export interface OfflineSnapshot {
  /**
   * Loading refuses any other number, so a change of shape needs a new one here and in
   * isSnapshotValid.
   */
  version: 1;
  saved_at: string;
  user: { id: string; tenant_id: string; role: string; name: string };
  occurrences: {
    id: string;
    name: string;
    start: string;
    end: string;
    status: string;
    group_id: string;
    room_id: string;
    topic: string;
  }[];
  groups: { id: string; name: string }[];
  rooms: { id: string; name: string }[];
  /** Names of the participants by group, and by class of those who only make up for a missed one there. */
  rosters: Record<string, string[]>;
  lesson_plans: { id: string; group_id: string; name: string; body: string }[];
  coaching_allowed: boolean;
}

/**
 * Anything but a string becomes an empty text, so missing fields still fit the snapshot's type.
 */
const cut = (value: unknown, length: number) => (typeof value === 'string' ? value.slice(0, length) : '');

/** The person's own coming week, small enough for the phone's secure storage. */
export function buildOfflineSnapshot(user: SessionUser, data: BootstrapData, now: number): OfflineSnapshot {
  const occurrences = ownOccurrences(data, user)
    .filter(({ start }) => {
      const time = Date.parse(start);
      // A class from earlier in the day stays: at 12:00 one that began at 01:00 is kept, one from
      // 23:00 the evening before is not. An unreadable start gives NaN, fails both comparisons and
      // drops out.
      return time >= now - 12 * hour && time <= now + week;
    })
    .sort((a, b) => (a.start < b.start ? -1 : a.start > b.start ? 1 : 0))
    .slice(0, 120)
    .map((occurrence) => ({
      id: cut(occurrence.id, 80),
      name: cut(occurrence.name, 160),
      start: cut(occurrence.start, 40),
      end: cut(occurrence.end, 40),
      status: cut(occurrence.status, 20),
      group_id: cut(occurrence.group_id, 80),
      room_id: cut(occurrence.room_id, 80),
      topic: cut(occurrence.topic, 240),
    }));
  // Collected after the limit of 120 classes, so groups, rooms and plans are kept only for classes
  // that are in the snapshot.
  const groupIds = new Set(occurrences.map(({ group_id }) => group_id));
  const roomIds = new Set(occurrences.map(({ room_id }) => room_id));
  const plans = user.role === 'parent' ? [] : (data.lesson_plans ?? []);
  return {
    version: 1,
    saved_at: new Date(now).toISOString(),
    user: {
      id: cut(user.id, 80),
      tenant_id: cut(user.tenant_id, 80),
      role: cut(user.role, 30),
      name: cut(user.name, 120),
    },
    occurrences,
    groups: (data.groups ?? [])
      .filter(({ id }) => groupIds.has(id))
      .map(({ id, name }) => ({ id: cut(id, 80), name: cut(name, 160) })),
    rooms: (data.rooms ?? [])
      .filter(({ id }) => roomIds.has(id))
      .map((room) => ({ id: cut(room.id, 80), name: cut(distinctName(room), 120) })),
    rosters: user.role === 'instructor' || user.role === 'parent' ? buildRosters(data, occurrences) : {},
    lesson_plans: plans
      .filter(({ group_id }) => groupIds.has(group_id))
      .slice(0, 30)
      .map((plan) => ({
        id: cut(plan.id, 80),
        group_id: cut(plan.group_id, 80),
        name: cut(plan.name, 160),
        body: cut(plan.body, 2000),
      })),
    coaching_allowed: false,
  };
}

/**
 * Members are listed under the id of their group, guests under the id of the single class, all in
 * one record. Takes the classes already chosen, so no list arises for others.
 */
function buildRosters(data: BootstrapData, classes: OfflineSnapshot['occurrences']): Record<string, string[]> {
  const { participants } = dataIndex(data);
  const rosters = new Map<string, string[]>();
  const add = (list: string, participantId: string) => {
    const name = cut(participants.get(participantId)?.name, 120);
    const roster = rosters.get(list) ?? [];
    // Skips participants who are unknown or nameless. A full list takes no more, so which 60 names
    // stay depends on the order of the data, not on the alphabet.
    if (name && roster.length < 60) rosters.set(list, [...roster, name]);
  };
  const groupIds = new Set(classes.map(({ group_id }) => group_id));
  for (const { status, group_id, participant_id } of data.enrollments ?? []) {
    if (status === 'active' && groupIds.has(group_id)) add(group_id, participant_id);
  }
  for (const one of classes) for (const guest of classGuests(data, one)) add(one.id, guest.id);
  const { compare } = new Intl.Collator('pl');
  // Polish collation puts Ż after Z and Ł after L, which a plain comparison of character codes
  // would not do among other letters.
  return Object.fromEntries([...rosters].map(([group, roster]) => [group, roster.sort(compare)]));
}

/**
 * Without a user it judges only the shape and the age; with one, also whose snapshot it is.
 * loadOfflineSnapshot relies on that difference.
 */
function isSnapshotValid(
  snapshot: OfflineSnapshot | null | undefined,
  now: number,
  user?: Partial<Pick<SessionUser, 'id' | 'tenant_id'>>,
): snapshot is OfflineSnapshot {
  if (snapshot?.version !== 1 || !snapshot.user?.id || !snapshot.user.tenant_id) return false;
  if (!Array.isArray(snapshot.occurrences)) return false;
  const age = now - Date.parse(snapshot.saved_at);
  // Written as a negation so that an unreadable saved_at, whose age is NaN, is refused too.
  if (!(age >= 0 && age <= week)) return false;
  return (
    (!user?.id || user.id === snapshot.user.id) && (!user?.tenant_id || user.tenant_id === snapshot.user.tenant_id)
  );
}

const chain = new SerialTaskChain();
/** The content last written in this run, without its time: the same content is not written again. */
let written = '';

export async function saveOfflineSnapshot(
  user: SessionUser,
  data: BootstrapData,
  coachingAllowed: boolean,
): Promise<boolean> {
  if (!user.id || user.role === 'platform') return false;
  try {
    let snapshot = { ...buildOfflineSnapshot(user, data, Date.now()), coaching_allowed: coachingAllowed };
    // The time is blanked because it differs at every save and would make equal content look new.
    let content = JSON.stringify({ ...snapshot, saved_at: '' });
    if (content.length > longestText) {
      snapshot = { ...snapshot, lesson_plans: [], rosters: {} };
      content = JSON.stringify({ ...snapshot, saved_at: '' });
    }
    return await chain.run(async () => {
      // Asked within the step, since the person may have signed out while it waited its turn.
      if (!isSignedIn()) return false;
      if (content === written) return true;
      await secureStorage.set(storageKey, snapshot);
      // Set only after the write has succeeded, so a failed one is tried again at the next save.
      written = content;
      return true;
    });
  } catch {
    return false;
  }
}

export async function loadOfflineSnapshot(user?: SessionUser): Promise<OfflineSnapshot | null> {
  try {
    if (!isSignedIn()) {
      await clearOfflineSnapshot();
      return null;
    }
    const stored = (await chain.run(() => secureStorage.get(storageKey))) as OfflineSnapshot | null;
    const now = Date.now();
    if (isSnapshotValid(stored, now, user)) return stored;
    // Another person's snapshot that is otherwise valid stays in place. The clearing is called
    // outside the chain's step: a step awaiting a later one on the same chain would never end.
    if (stored && !isSnapshotValid(stored, now)) await clearOfflineSnapshot();
    return null;
  } catch {
    return null;
  }
}

export async function clearOfflineSnapshot(): Promise<void> {
  await chain
    .run(async () => {
      // Forgotten before the removal, so the next save writes even if its content is the same as
      // before.
      written = '';
      await secureStorage.remove(storageKey);
    })
    .catch(() => {});
}
