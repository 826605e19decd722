/*
 * Small rules about a single promotion, shared by the carousel and its media.
 */
import type { Promotion } from './api';

export const defaultSeconds = 35;

export const isFilm = ({ media_type }: Pick<Promotion, 'media_type'>) => media_type === 'video/mp4';

/**
 * The start belongs to the window and the end does not, so back-to-back campaigns never overlap;
 * an unreadable date makes the comparison false and the promotion stays hidden.
 */
export function isRunning({ starts_at, ends_at }: Promotion, now: number): boolean {
  return Date.parse(starts_at) <= now && now < Date.parse(ends_at);
}
