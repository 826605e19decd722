/*
 * Holds the rows and column heads of a table that tells visitors what the site and the app keep on
 * their device. The four constants below are cells that several rows share, so the same storage
 * place, lifetime or category reads alike wherever it occurs. The table is plain data: it reads no
 * storage, so a key that is added or renamed elsewhere has to be changed here by hand.
 */
import { text } from '../../ui/translation';

const browserStorage = text('Pamięć przeglądarki (localStorage)');
const untilSignOut = text('Do wylogowania');
const untilRemoved = text('Do usunięcia przez użytkownika');
const essential = text('Niezbędny');

/**
 * The heads stand in the order of the cells in each row below; a new or moved column has to change
 * in both.
 */
export const inventoryHeads = [text('Nazwa'), text('Rodzaj'), text('Cel'), text('Czas'), text('Kategoria')];

export const deviceStorageInventory: readonly [
  name: string,
  kind: string,
  purpose: string,
  lifetime: string,
  category: string,
][] = [
  [
    'orva_session',
    text('Plik cookie (HttpOnly, Secure)'),
    text('Utrzymanie zalogowanej sesji i ochrona operacji przed nieuprawnionym użyciem'),
    text('Do 7 dni lub do wylogowania'),
    essential,
  ],
  [
    'orva_signed_in',
    browserStorage,
    text('Informacja, że w tej przeglądarce trwa sesja — strona nie sprawdza konta, gdy jej brak'),
    untilSignOut,
    essential,
  ],
  [
    'orva_signed_in_mark',
    browserStorage,
    text('Identyfikatory osoby i organizacji, po których pozostałe karty poznają, że zalogował się ktoś inny'),
    untilSignOut,
    essential,
  ],
  [
    'orva_replied_over_…',
    browserStorage,
    text(
      'Identyfikator prywatnej wiadomości, na którą już odpowiedziano, aby następna odpowiedź trafiła do właściwej osoby',
    ),
    untilRemoved,
    text('Funkcjonalny'),
  ],
  ['orva_font', browserStorage, text('Zapamiętany rozmiar tekstu w panelu'), untilRemoved, text('Funkcjonalny')],
  [
    'orva_cookie_notice',
    browserStorage,
    text('Zapamiętanie, że informacja o cookies została zamknięta'),
    untilRemoved,
    essential,
  ],
  [
    'Bezpieczny magazyn aplikacji',
    text('Keystore Android / Keychain iOS'),
    text('Token sesji aplikacji mobilnej'),
    untilSignOut,
    essential,
  ],
];
