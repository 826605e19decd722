/*
 * Checks the English outcome labels, found by their source text, in the order `offerOutcomes`
 * declares them.
 */
import { expect, test } from 'vitest';
import english from '../../../i18n/messages.en';
import { offerOutcomes } from './seat-offer';

test('in English a family has declined an offer: nobody rejected it', () => {
  expect(Object.values(offerOutcomes).map(({ label }) => english[label])).toEqual(['Accepted', 'Declined', 'Expired']);
});
