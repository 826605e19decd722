/*
 * Tests the public side of the site through the whole app, with a visitor and the operator working
 * on the same data. What one of them sends is checked by what the other, or the public, can read
 * afterwards.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { browser, signIn } from '../../testing';

const app = createApp();

/**
 * Each call makes a new copy id and gives it to both, so they meet in the same data while the
 * tests stay apart.
 */
async function visitorAndOperator() {
  const copy = crypto.randomUUID();
  return { visitor: browser(app, copy), operator: await signIn('platform', app, copy) };
}

test('an enquiry reaches the contact centre once, however its repeat was edited', async () => {
  const { visitor, operator } = await visitorAndOperator();
  const enquiry = {
    name: 'Ewa Lis',
    email: 'ewa@przyklad.test',
    application: 'Orvano',
    topic: 'Współpraca',
    message: 'Proszę o kontakt.',
    privacy_ack: true,
    request_id: 'first',
  };
  const send = (more: object) => visitor('/public/contact', { ...enquiry, ...more });

  // These share the request_id "first" with the good enquiry below, so a refusal must not use that
  // id up.
  for (const fault of [{ topic: 'Pogoda' }, { privacy_ack: 'on' }, { honeypot: 'x' }])
    expect((await send(fault)).status).toBe(422);
  const { reference } = (await send({})).answer;
  // The empty message is not even looked at: a known request_id gets its first reference back.
  expect((await send({ message: '' })).answer.reference).toBe(reference);
  expect((await send({ request_id: 'second', name: 'Jan Lis' })).answer.reference).not.toBe(reference);
  const { items } = (await operator('/business/contact-center')).answer;
  // The array must match in length too, so a second entry for the repeat would fail here.
  expect(items.filter(({ name }: { name: string }) => name === 'Ewa Lis')).toMatchObject([{ reference }]);
});

test('the legal package is a draft until the operator publishes, and later saves stay private', async () => {
  const { visitor, operator } = await visitorAndOperator();
  const draft = (await visitor('/public/legal')).answer;
  expect([draft.draft, draft.documents.terms.html]).toEqual([true, undefined]);

  const saved = async () => (await operator('/business/profile')).answer.profile;
  await operator('/business/profile', { ...(await saved()), street: 'ul. Przykładowa 1 <b>' }, 'PUT');
  const profile = await saved();
  await operator('/business/legal/publish', { version: profile.version, confirm: true, legal_reviewed: true });
  // This save succeeds but comes after publishing, so the public company page must still give the
  // earlier legal_name.
  expect((await operator('/business/profile', { ...profile, legal_name: 'Inna' }, 'PUT')).status).toBe(200);
  const { documents } = (await visitor('/public/legal')).answer;
  // Shows the escaping: "&" and "<" are replaced, while ">" and the quotation mark stay.
  expect(documents.terms.html.pl).toContain('Pasja &amp; Rozwój" sp. z o.o. z siedzibą: ul. Przykładowa 1 &lt;b>');
  expect((await visitor('/public/company')).answer.legal_name).toBe(profile.legal_name);
});
