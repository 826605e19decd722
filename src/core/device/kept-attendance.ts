import { useLayoutEffect, useMemo, useState } from 'preact/hooks';
import type { AttendanceMark, AttendanceWrite } from '../records';
import type { SessionUser } from '../session';
import { type DeviceOwner, isSameOwner, ownerOf } from './device-owner';

/** Marks of one class that are on the phone and not on the server. */
export interface KeptWrite extends DeviceOwner {
  id: string;
  body: AttendanceWrite;
  /** The server's words once it has finally refused the write, which is then never sent again. */
  refusal?: string;
}

/** What the phone knows about attendance beyond the shared data. In a browser that is nothing. */
interface KeptAttendance {
  /** The stored queue as it was last read or written. */
  writes: readonly KeptWrite[];
  /** The records that this run has written. The connection may go before the shared data has them. */
  accepted: readonly (AttendanceMark & DeviceOwner)[];
}

let kept: KeptAttendance = { writes: [], accepted: [] };
const listeners = new Set<(kept: KeptAttendance) => void>();

export const keptAttendance = () => kept;

export function publishKeptAttendance(change: Partial<KeptAttendance>): void {
  kept = { ...kept, ...change };
  for (const listener of listeners) listener(kept);
}

/** This person's share of it, as it changes. */
export function useKeptAttendance(user: SessionUser): KeptAttendance {
  const [all, setAll] = useState(kept);
  useLayoutEffect(() => {
    setAll(kept);
    listeners.add(setAll);
    return () => {
      listeners.delete(setAll);
    };
  }, []);
  return useMemo(() => {
    const isOwn = (one: DeviceOwner) => isSameOwner(one, ownerOf(user));
    return { writes: all.writes.filter(isOwn), accepted: all.accepted.filter(isOwn) };
  }, [all, user]);
}
