/*
 * Checks when a birth date joins a name in the options of a field, and in which language it is
 * written.
 */
import { afterEach, expect, test } from 'vitest';
import { setCatalogue, setLanguage } from '../ui/translation';
import { nameOptions } from './labels';

// Language and texts outlive a test, so both go back to Polish.
afterEach(() => {
  setCatalogue(undefined);
  setLanguage('pl');
});

test('what tells children of the same name apart becomes English with texts that come late', () => {
  // Passes the same array each time: options kept for these records must not outlive a change of
  // texts.
  const namesakes = ['a', 'b'].map((id) => ({ id, name: 'Ola', birth_date: '2015-05-01' }));
  const first = () => nameOptions(namesakes)[0]?.label;
  setLanguage('en');
  expect(first()).toBe('Ola · ur. 1 May 2015');
  setCatalogue({ 'ur. {0}': 'born {0}' });
  setLanguage('en');
  expect(first()).toBe('Ola · born 1 May 2015');
});

test('names that differ in case or a blank are one name to a reader', () => {
  const people = ['Ola Lis', 'ola  lis ', 'Jan Kot'].map((name, id) => ({
    id: `${id}`,
    name,
    birth_date: '2015-05-01',
  }));
  expect(nameOptions(people).map(({ label }) => label.includes('2015'))).toEqual([true, true, false]);
});
