/*
 * Renders one memoised component repeatedly into the same place and logs each run of its function,
 * to show when a drawing is reused.
 */
import { h, render } from 'preact';
import { afterEach, expect, test } from 'vitest';
import { getLanguage, setLanguage } from '../translation';
import { memo } from './memo';

afterEach(() => setLanguage('pl'));

test('a kept drawing is made anew for another value and for another language alone', () => {
  const place = { nodeType: 1, childNodes: [], firstChild: null } as unknown as Element;
  const drawn: string[] = [];
  const Row = memo(({ name }: { name: string }) => {
    drawn.push(`${name} ${getLanguage()}`);
    return null;
  });
  const draw = (name: string) => render(h(Row, { name }), place);
  for (const name of ['Ala', 'Ala', 'Ewa']) draw(name);
  setLanguage('en');
  // The first 'Ewa' differs from the last drawing only in language; the second differs in nothing
  // and adds no entry.
  for (const name of ['Ewa', 'Ewa']) draw(name);
  expect(drawn).toEqual(['Ala pl', 'Ewa pl', 'Ewa en']);
});
