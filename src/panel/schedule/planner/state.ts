import { useState } from 'preact/hooks';
import { deviceStorage } from '../../../core/storage';
import type { PlannerColorMode } from './blocks';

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
