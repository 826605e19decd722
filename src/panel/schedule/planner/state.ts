import { useState } from 'preact/hooks';
import { useVisibleInterval } from '../../../core/hooks';
import { deviceStorage } from '../../../core/storage';
import type { PlannerColorMode } from './blocks';

const minuteOf = (time: number) => Math.floor(time / 60_000);

/** The present time, another value only once a minute. */
export function useMinute(): number {
  const [now, setNow] = useState(Date.now);
  useVisibleInterval(() => setNow((old) => (minuteOf(Date.now()) === minuteOf(old) ? old : Date.now())), 20_000);
  return now;
}

const colorKey = 'orvano.planner.color.v1';

/** What the colours of the blocks tell, as last chosen on this device. */
export function useColorMode(): [PlannerColorMode, (mode: PlannerColorMode) => void] {
  const [mode, setMode] = useState<PlannerColorMode>(() => {
    const kept = deviceStorage.get(colorKey);
    return kept === 'branch' || kept === 'instructor' ? kept : 'category';
  });
  const keep = (next: PlannerColorMode) => {
    setMode(next);
    deviceStorage.set(colorKey, next);
  };
  return [mode, keep];
}
