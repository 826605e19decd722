import { entryOf } from '../../core/tables';

const contactTopicKeys = {
  offer: 'Oferta i wdrożenie',
  migration: 'Przeniesienie danych',
  payments: 'Płatności i faktury',
  support: 'Pomoc techniczna',
  mobile: 'Aplikacja mobilna',
  privacy: 'Prywatność i prawa do danych',
  partnership: 'Współpraca',
  other: 'Inna sprawa',
};

/** The topic that the address asks for by key or by title, when the server offers it. */
export function contactPreset(search: string, topics: readonly string[]): { topic: string } {
  const asked = new URLSearchParams(search).get('topic')?.trim() ?? '';
  const title = entryOf(contactTopicKeys, asked) ?? asked;
  return { topic: topics.includes(title) ? title : '' };
}
