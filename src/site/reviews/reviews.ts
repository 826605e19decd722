import type { PublicReview, PublicReviews, ReviewSummary } from '../api';

const longestWhole = 360;
const excerptLength = 300;
const earliestCut = 240;
const roleLabels = ['Organizator', 'Rodzic', 'Prowadzący', 'Uczestnik'];

/** A number of the server's answer; one that is missing, negative or no number counts as 0. */
export function countOf(value: unknown): number {
  return typeof value === 'number' && value > 0 ? value : 0;
}

export function hasReviews(data: PublicReviews | undefined): data is { summary: ReviewSummary; items: PublicReview[] } {
  return countOf(data?.summary?.count) > 0 && Array.isArray(data?.items) && data.items.length > 0;
}

export function averageText(average: number | null | undefined, locale: string): string {
  if (average === null || average === undefined) return '';
  return countOf(average).toLocaleString(locale, { minimumFractionDigits: 1, maximumFractionDigits: 1 });
}

export function starsOf({ rating }: PublicReview): number {
  return Math.min(5, Math.max(1, Math.round(countOf(rating))));
}

/** What follows the author's name. */
export function authorDetails({ role_label, organization }: PublicReview): string[] {
  return [roleLabels.find((label) => label === role_label), organization].filter((part): part is string => !!part);
}

export function isLongReview(text: string): boolean {
  return [...text].length > longestWhole;
}

export function reviewExcerpt(text: string): string {
  const start = [...text].slice(0, excerptLength);
  const space = start.lastIndexOf(' ');
  const kept = space > earliestCut ? start.slice(0, space) : start;
  return `${kept.join('').replace(/[\s.,;:!?-]+$/, '')}…`;
}

/** As in 05.03.2026, in either language; empty for what is no date. */
export function reviewDate({ created_at }: PublicReview): string {
  const date = new Date(created_at ?? '');
  if (Number.isNaN(date.getTime())) return '';
  return date.toLocaleDateString('pl', {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
    timeZone: 'Europe/Warsaw',
  });
}
