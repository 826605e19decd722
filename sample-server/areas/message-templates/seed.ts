/*
 * Adds three sample templates to a world: a general welcome, a note on what to bring and a request
 * for an outstanding payment. The rows go through `seedRows` under one key and are then appended
 * to the list that the route reads. Placeholders in braces are stored as plain text; nothing here
 * fills them.
 */
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { messageTemplatesOf } from './state';

export function seedMessageTemplates(world: World): void {
  const templates = seedRows('message-template', [
    {
      name: 'Witamy w grupie',
      category: 'general',
      subject: 'Witamy na zajęciach {nazwa_zajec}',
      body: 'Dzień dobry,\n\ncieszymy się, że do nas dołączacie! Najbliższe spotkanie: {data}, godz. {godzina}, {sala} ({adres}). Zajęcia prowadzi {imie_prowadzacego}.\n\nDo zobaczenia\n{nazwa_organizacji}',
    },
    {
      name: 'Co zabrać na zajęcia',
      category: 'general',
      subject: '{nazwa_zajec}: co zabrać',
      body: 'Dzień dobry,\n\nna zajęcia ({data}, godz. {godzina}) prosimy przynieść: {co_zabrac}.\n\n{nazwa_organizacji}',
      fill: { auto: ['nazwa_zajec', 'data', 'godzina'], occurrence: 'pick' },
    },
    {
      name: 'Prośba o dopłatę',
      category: 'payments',
      subject: 'Dopłata: {imie_uczestnika}',
      body: 'Dzień dobry,\n\ndziękujemy za wpłatę. Do uregulowania pozostało {kwota_pozostala}, termin: {termin_doplaty}.\n\n{nazwa_organizacji}',
      fill: { auto: ['imie_uczestnika', 'kwota_pozostala', 'termin_doplaty'] },
    },
  ]);
  // Pushes into the world's own array, which is what the accessor hands out. A second run on the
  // same world would append the three rows again.
  messageTemplatesOf(world).push(...templates);
}
