/*
 * Follows a company profile through saving and publishing, and checks that each step accepts only
 * the current version.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

afterEach(() => vi.useRealTimers());

test('only the saved version of a complete profile is published, and a later save leaves the publication alone', async () => {
  const { owner } = await smallClub();
  const { profile } = (await owner('/business/profile')).answer;
  const publish = (version: number) =>
    owner('/business/legal/publish', { version, confirm: true, legal_reviewed: true });
  const address = { legal_name: 'Klub', street: 'Polna 1', postal_code: '90-001', city: 'Łódź' };
  const complete = { ...profile, ...address, contact_email: 'a@przyklad.test', privacy_email: 'b@przyklad.test' };
  // Sends version 0 unless told otherwise, as the profile was read before the first save.
  const save = (values: object) => owner('/business/profile', { ...complete, ...values }, 'PUT');

  expect((await publish(0)).answer.code).toBe('PROFILE_INCOMPLETE');
  // The refused save leaves the version at 0, so the next one still succeeds and makes it 1.
  expect((await save({ tax_no: '12' })).answer.fields).toMatchObject([{ field: 'tax_no' }]);
  await save({});
  expect((await save({})).answer.code).toBe('VERSION_CONFLICT');
  expect((await publish(0)).answer.code).toBe('VERSION_CONFLICT');
  await publish(1);
  // Makes version 2, while the publication must still point to version 1.
  await save({ version: 1, city: 'Zgierz' });
  expect((await owner('/business/profile')).answer).toMatchObject({
    profile: { version: 2 },
    missing: [],
    published: { source_version: 1 },
  });
  // The history lists the newest save first.
  expect((await owner('/business/profile/history')).answer.items).toMatchObject([
    { data: { city: 'Zgierz' } },
    { data: { city: 'Łódź' } },
  ]);
});
