/*
 * Checks how names are shortened, including blank or absent ones and words shared within a family.
 */
import { expect, test } from 'vitest';
import { firstName, nameInFamily } from '.';

test('the first name is the first word, whatever white space stands around it', () => {
  expect([' Anna  Maria Nowak', '', undefined].map(firstName)).toEqual(['Anna', '', '']);
});

test('a family calls its children by the first word, and by all where two share it', () => {
  const family = ['Wójcicka Róża', 'wójcicka Maja', 'Ignacy Wójcicki'].map((name) => ({ name }));
  // The first words are compared without regard to case, so both girls keep their full names, each
  // in its own spelling.
  expect(family.map(({ name }) => nameInFamily(name, family))).toEqual(['Wójcicka Róża', 'wójcicka Maja', 'Ignacy']);
  // A record in another club makes no second child.
  expect(nameInFamily('Ola Lis', [{ name: 'Ola Lis' }, { name: 'Ola Lis' }])).toBe('Ola');
});
