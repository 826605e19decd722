/*
 * Checks the translation functions from the lookup of a single text up to fetching the English
 * catalogue. The language and the catalogue are module state shared by the tests, so a small
 * catalogue is put in before each test and both are reset after it. Most tests look at the Polish
 * result first, then switch to English and ask again. The last test loads fresh modules, because
 * it needs a state in which nothing has been fetched.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import {
  getIntlLocale,
  plural,
  restoreLanguage,
  setCatalogue,
  setLanguage,
  translate,
  translateServerMessage,
  useLanguage,
} from './index';

/**
 * The three spellings of 'Termin' show that an exact entry wins over a trimmed one: 'Termin:'
 * gives 'Due:', not 'Date' with a colon. '1 zajęcia' is a whole text for the singular, which
 * `plural` tries before the bare noun.
 */
const catalogue = {
  miejsc: 'places',
  Termin: 'Date',
  'Termin:': 'Due:',
  'Termin: ': 'Date: ',
  'Dwie\nlinie': 'Two\nlines',
  'Etap {0} z {1}': 'Stage {0} of {1}',
  'Wpis zmienił się.': 'The entry has changed.',
  '1 zajęcia': '1 class',
  zajęcia: 'classes',
  zajęć: 'classes',
  pole: 'field',
  pól: 'fields',
};

beforeEach(() => setCatalogue(catalogue));
// Without this reset, a test that ends in English would change what the next one expects in
// Polish.
afterEach(() => {
  setLanguage('pl');
  setCatalogue(undefined);
});

// 'constructor' must not find the property that every object inherits. The argument '{1}' stays as
// it is, since placeholders are filled in one pass, and '$&' is not read as a replacement pattern.
test.each([
  ['Termin: ', [], 'Termin: ', 'Date: '],
  ['Termin:', [], 'Termin:', 'Due:'],
  [' miejsc', [], ' miejsc', ' places'],
  [' \n Termin  ', [], ' \n Termin  ', ' \n Date  '],
  ['Dwie\nlinie', [], 'Dwie\nlinie', 'Two\nlines'],
  ['Dwie linie', [], 'Dwie linie', 'Dwie linie'],
  ['termin', [], 'termin', 'termin'],
  ['constructor', [], 'constructor', 'constructor'],
  ['Etap {0} z {1}', [2, 5], 'Etap 2 z 5', 'Stage 2 of 5'],
  ['{0} i {1}, znowu {0}', ['{1}', 'B'], '{1} i B, znowu {1}', '{1} i B, znowu {1}'],
  ['{0}{1}', ['A', ''], 'A', 'A'],
  ['{0} kosztuje {1}', ['$&', '$1'], '$& kosztuje $1', '$& kosztuje $1'],
])('%j with %j', (source, args, polish, english) => {
  expect(translate(source, ...args)).toBe(polish);
  setLanguage('en');
  expect(translate(source, ...args)).toBe(english);
});

test('without a catalogue English shows the Polish texts, filled in', () => {
  setCatalogue(undefined);
  setLanguage('en');
  // The result is '2 pól', not the Polish '2 pola': in English `plural` takes the `many` form for
  // every count but one, and here it finds no translation for it.
  expect([translate('Etap {0} z {1}', 1, 2), plural(2, 'pole', 'pola', 'pól')]).toEqual(['Etap 1 z 2', '2 pól']);
});

test("the server's messages are translated as whole texts", () => {
  expect(translateServerMessage('Wpis zmienił się.')).toBe('Wpis zmienił się.');
  setLanguage('en');
  expect(translateServerMessage('Wpis zmienił się.')).toBe('The entry has changed.');
  expect(translateServerMessage('Kod {0} wygasł.')).toBe('Kod {0} wygasł.');
});

test("the server's messages are also known by the text around their values", () => {
  const server = {
    'Nazwa „{0}” jest zajęta (od {1}).': 'The name “{0}” is taken (since {1}).',
    'Zostało: {0}': 'Left: {0}',
    'Opłata: {0} zł.': 'Fee: PLN {0}.',
  };
  // The server's texts go in twice: the first argument serves whole-text lookups, while the
  // patterns are built from the second alone.
  setCatalogue({ ...catalogue, ...server }, server);
  // The first value itself contains '{1}' and '$&', to show that a captured value is inserted
  // untouched.
  const named = 'Nazwa „A + {1} $&” jest zajęta (od 5 maja).';
  expect(translateServerMessage(named)).toBe(named);
  setLanguage('en');
  expect(translateServerMessage(named)).toBe('The name “A + {1} $&” is taken (since 5 maja).');
  // Only a value with a comma and two digits is rewritten as an amount, so '7' passes through
  // unchanged.
  const fees = ['49,00', '1234,50', '7'].map((fee) => translateServerMessage(`Opłata: ${fee} zł.`));
  expect(fees).toEqual(['Fee: PLN 49.00.', 'Fee: PLN 1,234.50.', 'Fee: PLN 7.']);
  // Neither a text that only resembles a known one, nor the program's own texts are taken for a message.
  const others = ['Nazwa „A” jest zajęta (od 5 maja)!', 'Nazwa „A” jest zajęta', 'Zostało: ', 'Etap 2 z 5'];
  // In turn: a different ending, a missing ending, an empty value where a pattern wants at least
  // one character, and a filled-in text that is in the catalogue but not among the server's.
  expect(others.map(translateServerMessage)).toEqual(others);
  expect(translate('Zostało: 3')).toBe('Zostało: 3');
});

test('Polish counts take three forms', () => {
  const forms = (form: string, ...counts: number[]) => {
    for (const n of counts) expect(plural(n, 'grupa', 'grupy', 'grup')).toBe(`${n} ${form}`);
  };
  forms('grupa', 1, -1);
  forms('grupy', 2, 3, 4, 22, 23, 24, 102, -2);
  // The teens are decided by the last two digits: 112 leaves 12 and takes the third form although
  // it ends in 2, while 22 takes the second.
  forms('grup', 0, 5, 11, 12, 13, 14, 20, 21, 25, 101, 111, 112, 113, 114);
  // The server may have left the count out.
  expect(plural(undefined as unknown as number, 'grupa', 'grupy', 'grup')).toBe('– grup');
});

test('English counts take two forms, with whole texts for nouns that need one', () => {
  setLanguage('en');
  expect([0, 1, 2].map((n) => plural(n, 'zajęcia', 'zajęcia', 'zajęć'))).toEqual(['0 classes', '1 class', '2 classes']);
  expect([0, 1, 2].map((n) => plural(n, 'pole', 'pola', 'pól'))).toEqual(['0 fields', '1 field', '2 fields']);
});

test('the choice is kept on the device and marks the page', () => {
  const stored = new Map<string, string>();
  const documentElement = { lang: 'pl' };
  vi.stubGlobal('document', { documentElement });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  setLanguage('en');
  expect([documentElement.lang, getIntlLocale()]).toEqual(['en', 'en-GB']);
  // Blanking the mark proves that `restoreLanguage` writes it again.
  documentElement.lang = '';
  restoreLanguage();
  expect([documentElement.lang, translate('Termin')]).toEqual(['en', 'Date']);
  stored.clear();
  restoreLanguage();
  expect([documentElement.lang, getIntlLocale()]).toEqual(['pl', 'pl-PL']);
});

test('a screen is drawn again when the language changes, also before its first effect', async () => {
  let early = true;
  const screen = await runHook(() => {
    const language = useLanguage();
    // This changes the language during the first drawing, before the hook's effect has registered
    // its listener. The screen catches up only because the effect calls the listener once itself.
    if (early) setLanguage('en');
    early = false;
    return language;
  }, undefined);
  expect(screen.current).toBe('en');
  await screen.step(() => setLanguage('pl'));
  expect(screen.current).toBe('pl');
});

test('English texts that cannot be fetched are asked for again at the next choice', async () => {
  setCatalogue(undefined);
  // The import below then yields a new copy of the modules, with Polish current and no catalogue.
  // The functions imported at the top still belong to the old copy.
  vi.resetModules();
  let reachable = false;
  vi.doMock('../../i18n/messages.en', () => {
    if (!reachable) throw new Error('Failed to fetch');
    return { default: { Tak: 'Yes' }, server: {} };
  });
  const { chooseLanguage, translate } = await import('./index');
  await chooseLanguage('en');
  expect(translate('Tak')).toBe('Tak');
  reachable = true;
  // The failed fetch must have cleared the remembered promise, or this call would get the old one
  // back and 'Tak' would stay untranslated.
  await chooseLanguage('en');
  expect(translate('Tak')).toBe('Yes');
  vi.doUnmock('../../i18n/messages.en');
});
