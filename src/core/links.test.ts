import { expect, test } from 'vitest';
import { checkPanelPath, safeHref } from './links';

test.each([
  ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
  [' http://example.com ', 'http://example.com'],
  ['/zajecia?q=1', '/zajecia?q=1'],
  ['/', '/'],
  ['//example.com', null],
  ['/\\example.com', null],
  ['/\t/example.com', null],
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
  ['/panel', true],
  ['/panel/obecnosci?occurrence=0a1b-2c', true],
  ['/panel/../logowanie', false],
  ['/panel/%2e%2e/logowanie', false],
  ['/panelx', false],
  ['/panel/konto#x', false],
  ['https://example.com/panel', false],
  [null, false],
])('the notification path %j is admitted: %s', (value, admitted) => {
  expect(checkPanelPath(value)).toBe(admitted ? value : null);
});
