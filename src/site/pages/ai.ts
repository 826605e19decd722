/*
 * Holds the words on AI as three constant tables: cards for the providers, a plain list of uses,
 * and pairs of a rule with its explanation. There is no logic here, so a change of wording or
 * order is a change of data alone.
 */
import type { CardContent } from './GridCard';

/**
 * `tone` is optional: the last card leaves it out and sets only its ground.
 */
export const aiProviders: readonly CardContent[] = [
  {
    icon: 'Sparkles',
    title: 'Mirelo / Tessaro AI Core',
    text: 'Prywatna infrastruktura właściciela Orvano. Administrator włącza ją po osobnej zgodzie i konfiguracji w panelu.',
    tone: 'gold',
    ground: 'warm',
  },
  {
    icon: 'Orbit',
    title: 'OpenAI',
    text: 'Połączenie po stronie serwera. Klucz i model administrator wpisuje w panelu; klucz nie trafia do aplikacji ani do przeglądarki użytkowników.',
    tone: 'purple',
    ground: 'tint',
  },
  {
    icon: 'Asterisk',
    title: 'Claude (Anthropic)',
    text: 'Połączenie po stronie serwera, z własnym limitem kosztów. Wysłanie danych do chmury wymaga wyraźnej zgody organizacji.',
    ground: 'dark',
  },
];

/**
 * Plain strings, which have the shape that `Ticks` takes for its items.
 */
export const aiUses = [
  'Opisy zajęć i treści strony placówki',
  'Konspekty zajęć dla prowadzących',
  'Projekty wiadomości do rodzin z podglądem',
  'Wykrywanie konfliktów w grafiku',
  'Propozycje odrabiania do akceptacji',
  'Lista zaległych zadań i należności',
  'Podsumowanie frekwencji grupy',
  'Odpowiedzi na pytania o działanie systemu',
];

/**
 * Each rule ends with its own full stop, so it reads as a sentence before the text that explains
 * it.
 */
export const aiGuards: readonly [rule: string, text: string][] = [
  ['Bez decyzji o dzieciach.', 'Asystent nigdy nie ocenia zdrowia, emocji ani zdolności.'],
  ['Dane zostają u Ciebie.', 'Awaria lokalnego dostawcy nie przenosi samoczynnie danych dzieci do chmury.'],
  ['Limity i koszty.', 'Miesięczny budżet, limity zadań i historię wywołań masz w panelu.'],
  ['Uczciwe statusy.', 'Gdy brakuje klucza, zobaczysz, że usługa wymaga konfiguracji, a nie że jest połączona.'],
];
