import { expect, test } from 'vitest';
import { firstName } from '.';

test('the first name is the first word, whatever white space stands around it', () => {
  expect([' Anna  Maria Nowak', '', undefined].map(firstName)).toEqual(['Anna', '', '']);
});
