/*
 * Keeps the state of one lesson run and stores it on the device. Each action computes new progress
 * with the timer functions; the layout effect then saves it, and a later mount takes it up again
 * if it still fits the plan. Remaining time is derived from the progress and the clock, so ticks
 * only refresh the clock and write nothing.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { useVisibleInterval } from '../../../core/hooks';
import type { LessonPlan } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { deviceStorage } from '../../../core/storage';
import {
  type RunnerProgress,
  restoreRunnerProgress,
  stageDurationMs,
  timerNext,
  timerPause,
  timerRemaining,
  timerResume,
  timerStart,
} from './timer';

const tick = 500;

/** One person's run through one version of a plan, which this device keeps for a day. */
export function useRun(plan: LessonPlan, user: SessionUser) {
  const stages = plan.stages ?? [];
  const minutes = stages.map((stage) => stage.minutes);
  const lengths = minutes.map(stageDurationMs);
  const key = ['orva.lesson-session.v1', user.tenant_id, user.id, plan.id, plan.version].join(':');
  // Stored progress counts only for the same stage ids, lengths and order; a change in these
  // starts the run afresh.
  const signature = JSON.stringify(stages.map((stage) => [stage.id, stage.minutes]));
  const fromStart = (time: number) => timerStart(lengths[0] ?? 0, time);

  const [now, setNow] = useState(Date.now);
  const [progress, setProgress] = useState(
    () => restoreRunnerProgress(keptProgress(key, signature), minutes, now) ?? fromStart(now),
  );
  const [isKept, setKept] = useState(true);
  useLayoutEffect(
    () => setKept(deviceStorage.set(key, JSON.stringify({ signature, progress }))),
    [key, signature, progress],
  );

  const remaining = timerRemaining(progress, now);
  // An expired stage still has its runningSince, so the remaining time is needed here to stop the
  // interval.
  const isRunning = progress.runningSince !== null && remaining > 0;
  useVisibleInterval(() => setNow(Date.now()), isRunning ? tick : null);

  // Clock and progress get the same moment, or the remaining time would be worked out from a tick
  // up to half a second old.
  const step = (next: (time: number) => RunnerProgress) => () => {
    const time = Date.now();
    setNow(time);
    setProgress(next(time));
  };
  return {
    index: progress.index,
    remaining,
    isRunning,
    isKept,
    toggle: step((time) => (isRunning ? timerPause : timerResume)(progress, time)),
    next: step((time) => timerNext(progress, lengths, time)),
    restart: step(fromStart),
  };
}

function keptProgress(key: string, signature: string): unknown {
  try {
    const record = JSON.parse(deviceStorage.get(key) ?? '{}');
    return record.signature === signature ? record.progress : null;
  } catch {
    // Unreadable text counts as nothing kept, and the run starts from the first stage.
    return null;
  }
}
