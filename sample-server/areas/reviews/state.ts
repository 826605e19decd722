import type { UserRole } from '../../../src/core/session';
import type { ModeratedReview, ReviewForm } from '../../../src/panel/operator/reviews/api';
import { platformState } from '../../world';

export interface StoredReview extends Omit<ModeratedReview, keyof ReviewForm>, ReviewForm {
  user_id: string;
  version: number;
}

/** The newest first. */
export const reviewsOf = platformState<StoredReview[]>(() => []);

export const isPublic = ({ status, test }: StoredReview) => status === 'published' && !test;

export function shownOf({
  id,
  rating,
  title,
  text,
  author,
  role_label,
  organization,
  created_at,
  reply,
}: StoredReview) {
  return { id, rating, title, text, author, role_label, organization, created_at, reply };
}

/** Everybody here is invented, and the public site must say so. */
export const invented = (name: string) => `${name} (przykład)`;

/** A first name with the initial of the last. */
export const authorOf = (name: string) => invented(name.replace(/\s+(\S).*/u, ' $1.'));

export function signatureOf(role: UserRole, asParticipant = false): string {
  if (role === 'parent') return asParticipant ? 'Uczestnik' : 'Rodzic';
  return role === 'instructor' ? 'Prowadzący' : 'Organizator';
}
