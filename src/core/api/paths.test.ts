/*
 * Checks how paths and queries are put together: an inserted value becomes one segment or is
 * refused, and empty query values are left out.
 */
import { expect, test } from 'vitest';
import { apiPath, withQuery } from './index';

test('an inserted value is always exactly one segment', () => {
  expect(apiPath`/invoices/${'a/../b?x=1#y'}/lines/${7}`).toBe('/invoices/a%2F..%2Fb%3Fx%3D1%23y/lines/7');
  expect(apiPath`/groups`).toBe('/groups');
});

test.each([
  ['', 'must name something'],
  [undefined, 'must name something'],
  ['.', 'Nie znaleziono wpisu'],
  ['..', 'Nie znaleziono wpisu'],
])('refuses the segment %j', (id, message) => {
  expect(() => apiPath`/invoices/${id as string}`).toThrow(message);
});

test('a query keeps its order and leaves out what is empty', () => {
  const values = {
    q: 'Łódź & okolice',
    page: 0,
    all: false,
    mine: true,
    from: null,
    ids: ['a', 'b'],
    none: [],
    to: '',
  };
  // 0 is written but false is not, and an empty list joins to an empty text, so it drops out as
  // well.
  expect(withQuery('/groups', values)).toBe('/groups?q=%C5%81%C3%B3d%C5%BA%20%26%20okolice&page=0&mine=true&ids=a%2Cb');
  expect(withQuery('/groups', { q: '' })).toBe('/groups');
  expect(withQuery('/groups?q=', { page: 2 })).toBe('/groups?q=&page=2');
});
