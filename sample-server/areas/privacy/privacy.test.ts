import { expect, test } from 'vitest';
import { signIn } from '../../testing';
import { commonPassword } from '../account/paths';

test('anonymizing needs the password, spares whoever still attends, and is final', async () => {
  const admin = await signIn('admin');
  const firstOf = async (filter: string) => (await admin(`/privacy/participants?archived=${filter}`)).answer.items[0];
  const anonymize = async ({ id }: { id: string }, password = commonPassword()) =>
    (await admin(`/privacy/participants/${id}/anonymize`, { password, confirm: true })).answer.code;

  expect(await anonymize(await firstOf('active'))).toMatch(/ACTIVE_ENROLLMENTS|WAITLIST/);
  const former = await firstOf('archived');
  expect(await anonymize(former, 'wrong')).toBe('PASSWORD_INVALID');
  expect(await anonymize(former)).toBeUndefined();
  expect(await anonymize(former)).toBe('ALREADY_ANONYMIZED');

  const { participants } = (await admin('/bootstrap')).answer;
  const left = participants.find(({ id }: { id: string }) => id === former.id);
  expect(left).toMatchObject({ name: 'Uczestnik zanonimizowany', birth_year: former.birth_year, email: '', phone: '' });
  expect(left.birth_date).toBeUndefined();
});
