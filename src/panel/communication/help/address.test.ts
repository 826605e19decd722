/*
 * Checks which tab a query opens: a ticket outranks an article, and empty or unfamiliar values
 * choose nothing by themselves.
 */
import { expect, test } from 'vitest';
import { tabOfAddress } from './address';

test.each([
  ['item=7&widok=faq', 'tickets'],
  ['widok=zgloszenia&artykul=zapis-dziecka', 'tickets'],
  ['widok=faq&artykul=zapis-dziecka', 'faq'],
  ['item=&artykul=zapis-dziecka', 'articles'],
  ['artykul=&widok=inny', undefined],
])('the query %s chooses %s', (query, tab) => {
  expect(tabOfAddress(new URLSearchParams(query))).toBe(tab);
});
