/*
 * Founds a club through the same requests that a browser would send, and hands back its world with
 * senders for the owner, invited people and a visitor. The steps depend on each other:
 * registering, signing in, then confirming the second factor, all before anybody is invited.
 */
import { createApp } from './app';
import { Copies } from './copies';
import { emptyWorld } from './seed';
import { browser, type Send } from './testing';
import type { World } from './world';

const consents = { terms: true, privacy: true, age_adult: true };
const password = 'dlugie-haslo-klubu';

/** A club that its owner founded a moment ago: nothing is in it yet. */
export async function newClub() {
  // Made once, outside the factory, so every browser of this app works on the same data.
  const seeded = emptyWorld();
  const app = createApp(new Copies(() => seeded));
  const owner = browser(app);
  const founder = { name: 'Marta Żuk', email: 'marta@zuraw.test', password };
  await owner('/public/register', { ...founder, ...consents, organization: 'Żuraw', industry: 'Sport' });
  await owner('/auth/login', founder);
  await owner('/auth/mfa/setup', founder);
  await owner('/auth/mfa/confirm', { otp: '123456' });

  /** The browser of somebody who has accepted an invitation. */
  const join = async (name: string, role: string, participant_id?: string): Promise<Send> => {
    // The address follows from the name, so two people in one club need different names.
    const email = `${name.toLowerCase()}@zuraw.test`;
    const { url } = (await owner('/members/invite', { email, role, participant_id })).answer;
    const person = browser(app);
    const token = url.split('token=')[1];
    await person('/public/invite/accept', { token, name, password, ...consents });
    await person('/auth/login', { email, password });
    return person;
  };
  // Read after the registration, which adds the club's world as the last one.
  const world = [...seeded.platform.worlds.values()].at(-1) as World;
  return { world, owner, founder, join, visitor: browser(app) };
}
