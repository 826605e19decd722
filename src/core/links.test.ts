/*
 * Runs addresses through three filters of differing strictness, where a refusal is null. Links may
 * lead to other sites by http or https, while the two panel checks admit only paths that stay
 * under "/panel".
 */
import { expect, test } from 'vitest';
import { checkPanelPath, panelHref, safeHref } from './links';

// Whitespace inside a full address makes the browser's own spelling come back, hence the added
// final slash; otherwise the trimmed text is kept. Two dots count as climbing only as a whole
// folder name before "?" or "#".
test.each([
  ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
  [' http://example.com ', 'http://example.com'],
  ['https://example.com/plan zajęć.pdf', 'https://example.com/plan%20zaj%C4%99%C4%87.pdf'],
  ['https://exam\nple.com', 'https://example.com/'],
  ['/zajecia?q=1', '/zajecia?q=1'],
  ['/', '/'],
  ['//example.com', null],
  ['/\\example.com', null],
  ['/\t/example.com', null],
  ['/panel/../api/v1/auth/logout', null],
  ['/panel/%2E./api', null],
  ['/panel\\..\\api', null],
  ['/panel/..', null],
  ['/a..b/...?next=/../x', '/a..b/...?next=/../x'],
  ['javascript:alert(1)', null],
  ['java\nscript:alert(1)', null],
  ['data:text/html,x', null],
  ['example.com', null],
  ['', null],
  [undefined, null],
])('a link to %j leads to %j', (value, href) => {
  expect(safeHref(value)).toBe(href);
});

test.each([
  ['/panel', true, true],
  ['/panel/obecnosci?occurrence=0a1b-2c', true, true],
  ['/panel/platnosci?stan=Zaleg%C5%82e', false, true],
  ['/panel/konto#x', false, true],
  ['/panel/../logowanie', false, false],
  ['/panel/%2e%2E/logowanie', false, false],
  ['/panel\\..\\logowanie', false, false],
  ['/panelx', false, false],
  ['//panel', false, false],
  ['https://example.com/panel', false, false],
  [null, false, false],
])('the path %j is admitted from a notification: %s, from the data: %s', (value, pushed, sent) => {
  // An admitted path must also come back unchanged, not merely be accepted.
  expect([checkPanelPath(value), panelHref(value)]).toEqual([pushed ? value : null, sent ? value : null]);
});
