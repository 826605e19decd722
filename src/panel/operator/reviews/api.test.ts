/*
 * Makes sure that deleteReview reports failure for a review that is still listed, but on the
 * second page. A stubbed fetch serves 130 reviews by the hundred and answers the two deletions
 * with 502 and then 409.
 */
import { expect, test, vi } from 'vitest';
import { deleteReview, type ModeratedReview } from './api';

test('a review beyond the first hundred is not taken for deleted', async () => {
  // The ids run from r0 to r129, so r120 comes with the page at offset 100.
  const reviews = Array.from({ length: 130 }, (_, index) => ({ id: `r${index}`, moderation_version: 2 }));
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'VERSION_CONFLICT' }, { status: 409 })];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (path: string, { method }: RequestInit) => {
    if (method === 'DELETE') return answers.shift();
    // URL cannot parse a bare path, so a base is given; its host plays no part.
    const offset = Number(new URL(path, 'http://x').searchParams.get('offset'));
    return Response.json({ items: reviews.slice(offset, offset + 100), total: reviews.length });
  });
  const remove = () => deleteReview({ id: 'r120', moderation_version: 1 } as ModeratedReview);
  await expect(remove()).rejects.toThrow();
  await expect(remove()).rejects.toThrow();
});
