import { afterEach, expect, test } from 'vitest';
import { setCatalogue, setLanguage } from '../ui/translation';
import { nameOptions } from './labels';

afterEach(() => {
  setCatalogue(undefined);
  setLanguage('pl');
});

test('what tells children of the same name apart becomes English with texts that come late', () => {
  const namesakes = ['a', 'b'].map((id) => ({ id, name: 'Ola', birth_date: '2015-05-01' }));
  const first = () => nameOptions(namesakes)[0]?.label;
  setLanguage('en');
  expect(first()).toBe('Ola · ur. 1 May 2015');
  setCatalogue({ 'ur. {0}': 'born {0}' });
  setLanguage('en');
  expect(first()).toBe('Ola · born 1 May 2015');
});
