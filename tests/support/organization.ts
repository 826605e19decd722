import type { Page } from '@playwright/test';
import { expect } from './app';

export const founder = {
  name: 'Marta Żurawska',
  email: 'marta@zuraw.test',
  password: 'dlugie-haslo-marty',
  otp: '123456',
};

type Post = <Answer = unknown>(path: string, body: object) => Promise<Answer>;

/** Signs the page's browser in and sets up the second factor where it is demanded. Gives a way to write as that person. */
export async function signInAs(page: Page, { email, password }: { email: string; password: string }): Promise<Post> {
  let csrf = '';
  const post: Post = async (path, data) => {
    const answer = await page.request.post(`/api/v1${path}`, { data, headers: { 'X-CSRF-Token': csrf } });
    expect(answer.ok(), `${path}: ${await answer.text()}`).toBe(true);
    return answer.json();
  };
  ({ csrf } = await post<{ csrf: string }>('/auth/login', { email, password, otp: founder.otp }));
  const me = await (await page.request.get('/api/v1/me')).json();
  if (me.mfa_enrollment_required) {
    await post('/auth/mfa/setup', { password });
    await post('/auth/mfa/confirm', { otp: founder.otp });
  }
  return post;
}

/** Founds an organization that has nothing but its first branch, and signs its owner, the `founder`, in. */
export async function registerOrganization(page: Page, organization = 'Akademia Żuraw'): Promise<Post> {
  const { otp, ...owner } = founder;
  const answer = await page.request.post('/api/v1/public/register', {
    data: { ...owner, organization, industry: 'Sport', participants: 50, terms: true, privacy: true, age_adult: true },
  });
  expect(answer.ok(), `Registering: ${await answer.text()}`).toBe(true);
  return signInAs(page, owner);
}
