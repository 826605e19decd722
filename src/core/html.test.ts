/*
 * Tables pin two pure helpers: escaping turns null into an empty text but keeps 0, and any marked
 * language other than Polish counts as English.
 */
import { expect, test, vi } from 'vitest';
import { escapeHtml, pageLanguage } from './html';

test.each([
  [`<b title="Ala's">&amp;</b>`, "&lt;b title=&quot;Ala's&quot;&gt;&amp;amp;&lt;/b&gt;"],
  [null, ''],
  [0, '0'],
])('%j stands in HTML as %j', (value, html) => {
  expect(escapeHtml(value)).toBe(html);
});

test.each([
  ['pl-PL', 'pl'],
  ['', 'pl'],
  ['en-GB', 'en'],
  ['de', 'en'],
])('a page marked "%s" is read as %s', (lang, language) => {
  vi.stubGlobal('document', { documentElement: { lang } });
  expect(pageLanguage()).toBe(language);
});
