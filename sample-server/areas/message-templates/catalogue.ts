/*
 * Holds the message templates that come with the product, each in Polish and in English, together
 * with the categories and the placeholders they use. A template keeps its texts beside the data
 * that is the same in both languages. builtinTemplates joins that data with one of the texts into
 * a flat, read-only template.
 */
import type { MessageTemplate } from '../../../src/panel/communication/templates/template';

/**
 * The keys are what a template names as its category; the labels are in Polish.
 */
export const categories = { schedule: 'Zmiany w zajęciach', payments: 'Płatności', general: 'Sprawy organizacyjne' };

/**
 * The keys stand in braces in the texts and are the same in both languages, so a translation
 * changes the words around them but never the keys.
 */
export const variables = {
  nazwa_zajec: 'nazwa zajęć',
  data: 'data zajęć',
  godzina: 'godzina rozpoczęcia',
  sala: 'nazwa sali',
  adres: 'adres placówki',
  link_mapy: 'link do mapy',
  imie_prowadzacego: 'imię i nazwisko prowadzącego',
  nowe_miejsce: 'nowe miejsce',
  kwota: 'kwota do zapłaty',
  termin: 'termin płatności',
  tytul_przelewu: 'tytuł przelewu',
  numer_konta: 'numer konta',
  imie_uczestnika: 'imię i nazwisko uczestnika',
  kwota_pozostala: 'pozostała kwota',
  termin_doplaty: 'termin dopłaty',
  nazwa_organizacji: 'nazwa organizacji',
  powod: 'powód odwołania',
  co_zabrac: 'co zabrać',
};

/**
 * Shared by the three templates about a class; the payment one does without it.
 */
const ofClass = ['nazwa_zajec', 'data', 'godzina'];

/**
 * The auto list need not name every placeholder of a text: nazwa_organizacji closes each body and
 * powod stands in the cancellation, yet neither is listed.
 */
const builtin = [
  {
    id: 'builtin-reminder',
    category: 'general',
    fill: { auto: [...ofClass, 'sala', 'adres'] },
    pl: {
      name: 'Przypomnienie o zajęciach',
      subject: '{nazwa_zajec}: {data}',
      body: 'Dzień dobry,\n\nprzypominamy o zajęciach: {data}, godz. {godzina}, {sala} ({adres}).\n\n{nazwa_organizacji}',
    },
    en: {
      name: 'Class reminder',
      subject: '{nazwa_zajec}: {data}',
      body: 'Hello,\n\nA reminder of our class on {data} at {godzina}, {sala} ({adres}).\n\n{nazwa_organizacji}',
    },
  },
  {
    id: 'builtin-cancelled',
    category: 'schedule',
    fill: { auto: ofClass, occurrence: 'cancelled' },
    pl: {
      name: 'Odwołane zajęcia',
      subject: 'Odwołane zajęcia: {nazwa_zajec}',
      body: 'Dzień dobry,\n\nzajęcia ({data}, godz. {godzina}) nie odbędą się. Powód: {powod}. Przepraszamy.\n\n{nazwa_organizacji}',
    },
    en: {
      name: 'Cancelled class',
      subject: 'Class cancelled: {nazwa_zajec}',
      body: 'Hello,\n\nThe class on {data} at {godzina} will not take place. Reason: {powod}. We are sorry.\n\n{nazwa_organizacji}',
    },
  },
  {
    id: 'builtin-venue',
    category: 'schedule',
    fill: { auto: [...ofClass, 'nowe_miejsce', 'adres', 'link_mapy'], room: 'pick' },
    pl: {
      name: 'Zmiana sali',
      subject: 'Zmiana sali: {nazwa_zajec}',
      body: 'Dzień dobry,\n\nzajęcia ({data}, godz. {godzina}) odbędą się w innym miejscu: {nowe_miejsce}, {adres}.\nDojazd: {link_mapy}\n\n{nazwa_organizacji}',
    },
    en: {
      name: 'Room change',
      subject: 'Room change: {nazwa_zajec}',
      body: 'Hello,\n\nThe class on {data} at {godzina} moves to {nowe_miejsce}, {adres}.\nDirections: {link_mapy}\n\n{nazwa_organizacji}',
    },
  },
  {
    id: 'builtin-payment',
    category: 'payments',
    fill: { auto: ['imie_uczestnika', 'kwota', 'termin', 'numer_konta', 'tytul_przelewu'] },
    pl: {
      name: 'Przypomnienie o płatności',
      subject: 'Płatność za zajęcia: {imie_uczestnika}',
      body: 'Dzień dobry,\n\nprzypominamy o płatności {kwota} z terminem {termin}.\nNumer konta: {numer_konta}\nTytuł: {tytul_przelewu}\n\n{nazwa_organizacji}',
    },
    en: {
      name: 'Payment reminder',
      subject: 'Payment for classes: {imie_uczestnika}',
      body: 'Hello,\n\nA reminder that {kwota} is due on {termin}.\nAccount number: {numer_konta}\nTitle: {tytul_przelewu}\n\n{nazwa_organizacji}',
    },
  },
];

/** The product's own templates, which every organization has. */
export function builtinTemplates(locale: string | undefined): MessageTemplate[] {
  // Taking pl and en out leaves id, category and fill, to which the chosen name, subject and body
  // are added. Only exactly 'en' gives English; undefined or 'en-GB' gives Polish. The templates
  // are new objects on each call, but their fill is the shared one above, so it must not be
  // changed by the receiver.
  return builtin.map(({ pl, en, ...template }) => ({ ...template, ...(locale === 'en' ? en : pl), read_only: true }));
}
