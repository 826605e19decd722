/*
 * Checks where the public questions come from and which of them are shown, with both loaders
 * mocked.
 */
import { expect, test, vi } from 'vitest';
import { loadSiteQuestions } from './site-questions';

/**
 * Hoisted, because vi.mock is moved above the imports and needs these functions by then.
 */
const calls = vi.hoisted(() => ({ loadFaq: vi.fn(), loadPublicFaq: vi.fn() }));
vi.mock('../api', () => calls);

const items = [{ id: 'on', publish_on_site: true }, { id: 'off' }];

test.each([
  ['a section that is on', false, { items }, ['on', 'off']],
  ['a section that is off', false, { section_enabled: false, items }, []],
  ['a preview', true, { items }, ['on']],
])('the site’s questions for %s', async (_, preview, answer, ids) => {
  calls[preview ? 'loadFaq' : 'loadPublicFaq'].mockResolvedValueOnce(answer);
  expect((await loadSiteQuestions('klub', preview)).map(({ id }) => id)).toEqual(ids);
});
