/*
 * Follows one founder from registration through sign-in and the second factor to the staff list,
 * using the same browser for each request.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { browser } from '../../testing';

test('whoever founds an organization is on its staff, and can lead its classes', async () => {
  const founder = browser(createApp());
  const person = { name: 'Marta Żuk', email: 'marta@zuraw.test', password: 'dlugie-haslo-marty' };
  const consents = { terms: true, privacy: true, age_adult: true };
  await founder('/public/register', { ...person, ...consents, organization: 'Żuraw', industry: 'Sport' });
  await founder('/auth/login', person);
  await founder('/auth/mfa/setup', person);
  await founder('/auth/mfa/confirm', { otp: '123456' });
  const { id } = (await founder('/me')).answer;
  // The list must hold exactly this one person. The user_id has to be the founder's account id,
  // because reports find the instructor of a group or class by it.
  expect((await founder('/bootstrap')).answer.staff).toMatchObject([{ name: 'Marta Żuk', user_id: id }]);
});
