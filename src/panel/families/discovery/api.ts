/*
 * Holds the server calls for favourites, free seats and enrolment, with the shapes they exchange.
 * Enrolment goes through the `act` passed in by the caller, the others straight through
 * `apiRequest`.
 */
import { apiPath, apiRequest } from '../../../core/api';
import type { Act } from '../../../core/screen-props';

export interface FavoriteList {
  /** Ids of groups. */
  items?: string[] | null;
}

export interface Favorite {
  saved: boolean;
}

export interface SeatAvailability {
  items?: { id: string; available: number }[] | null;
}

export interface EnrollmentRequest {
  participant_id: string;
  group_id: string;
  /** A full group puts the participant on its waiting list instead of refusing. */
  waitlist: boolean;
}

export function loadFavorites(): Promise<FavoriteList> {
  return apiRequest('/favorites');
}

export function saveFavorite(groupId: string, saved: boolean): Promise<Favorite> {
  // Sends the wanted state, not a toggle, so one call both saves and removes.
  return apiRequest(apiPath`/favorites/${groupId}`, { saved } satisfies Favorite);
}

export function loadSeats(): Promise<SeatAvailability> {
  return apiRequest('/discovery');
}

export function requestEnrollment(act: Act, request: EnrollmentRequest) {
  return act('/enrollments', request);
}
