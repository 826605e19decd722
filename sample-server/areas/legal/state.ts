import { platformState, type World } from '../../world';

/** When a person gave each consent that still holds, by the account's id. Consents are given to the platform. */
const consentsOf = platformState<Record<string, Record<string, string>>>(() => ({}));

export const hasConsent = (world: World, userId: string, key: string) => !!consentsOf(world)[userId]?.[key];

export function giveConsent(world: World, userId: string, key: string, at: string): void {
  const consents = consentsOf(world);
  consents[userId] = { [key]: at, ...consents[userId] };
}

export function withdrawConsent(world: World, userId: string, key: string): void {
  delete consentsOf(world)[userId]?.[key];
}
