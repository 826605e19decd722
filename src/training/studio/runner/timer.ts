export interface RunnerProgress {
  /** The current stage; the number of stages once the lesson is over. */
  index: number;
  /** What was left of the stage at the last change. */
  remainingMs: number;
  runningSince: number | null;
  updatedAt: number;
}

const longestStage = 480;
const keptFor = 24 * 3_600_000;

export function stageDurationMs(minutes: unknown): number {
  const length = Number(minutes);
  return Number.isFinite(length) ? Math.min(longestStage, Math.max(0, length)) * 60_000 : 0;
}

export function timerStart(firstStageMs: number, now: number): RunnerProgress {
  return { index: 0, remainingMs: firstStageMs, runningSince: null, updatedAt: now };
}

export function timerRemaining({ remainingMs, runningSince }: RunnerProgress, now: number): number {
  const elapsed = runningSince === null ? 0 : Math.max(0, now - runningSince);
  return Math.max(0, remainingMs - elapsed);
}

export function timerPause(progress: RunnerProgress, now: number): RunnerProgress {
  return { ...progress, remainingMs: timerRemaining(progress, now), runningSince: null, updatedAt: now };
}

export function timerResume(progress: RunnerProgress, now: number): RunnerProgress {
  const paused = timerPause(progress, now);
  return { ...paused, runningSince: paused.remainingMs > 0 ? now : null };
}

export function timerNext(progress: RunnerProgress, stagesMs: readonly number[], now: number): RunnerProgress {
  const index = Math.min(progress.index + 1, stagesMs.length);
  return { ...timerStart(stagesMs[index] ?? 0, now), index };
}

/** What the device has kept, where it can be a run of these stages within the last day. */
export function restoreRunnerProgress(
  stored: unknown,
  stageMinutes: readonly unknown[],
  now: number,
): RunnerProgress | null {
  if (typeof stored !== 'object' || stored === null) return null;
  const { index, remainingMs, runningSince, updatedAt } = stored as Record<string, unknown>;
  const isSound =
    isBetween(index, 0, stageMinutes.length) &&
    Number.isInteger(index) &&
    isBetween(updatedAt, now - keptFor, now) &&
    isBetween(remainingMs, 0, stageDurationMs(stageMinutes[index])) &&
    (runningSince === null || isBetween(runningSince, -Number.MAX_VALUE, updatedAt));
  return isSound ? { index, remainingMs, runningSince, updatedAt } : null;
}

function isBetween(value: unknown, least: number, most: number): value is number {
  return typeof value === 'number' && value >= least && value <= most;
}

/** "07:05". A second that has begun counts, so that zero shows only when the time is up. */
export function clockText(milliseconds: number): string {
  const seconds = Math.ceil(milliseconds / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
