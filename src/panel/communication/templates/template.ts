export interface MessageText {
  subject: string;
  body: string;
}

export interface MessageTemplate {
  id: string;
  name: string;
  category: string;
  subject?: string | null;
  body?: string | null;
  /** One of the product's own, which every organization has. */
  read_only?: boolean;
  /** Read it with `readTemplateFill`. */
  fill?: unknown;
}

/** Which class a template speaks of: the group's next one, its cancelled one, or any that the writer picks. */
export type OccurrenceMode = 'next' | 'cancelled' | 'pick';

interface TemplateFill {
  /** The placeholders that are filled without asking. */
  auto: string[];
  occurrence: OccurrenceMode;
  room: 'occurrence' | 'pick';
}

/** A template without a rule takes every value there is. */
export function readTemplateFill({ fill }: Pick<MessageTemplate, 'fill'>): TemplateFill | undefined {
  const { auto, occurrence, room } = (fill ?? {}) as Record<string, unknown>;
  if (!Array.isArray(auto)) return undefined;
  return {
    auto: auto.filter((key) => typeof key === 'string'),
    occurrence: occurrence === 'cancelled' || occurrence === 'pick' ? occurrence : 'next',
    room: room === 'pick' ? room : 'occurrence',
  };
}

export function textOf({ subject, body }: MessageTemplate): MessageText {
  return { subject: subject ?? '', body: body ?? '' };
}

export type PlaceholderValues = Record<string, string>;

export const placeholder = /\{([a-z_]+)\}/g;

/** The keys in these texts, each once, in the order in which they first stand. */
export function templatePlaceholders(...texts: string[]): string[] {
  return [...new Set(texts.join(' ').match(placeholder))].map((braced) => braced.slice(1, -1));
}

/** A later map wins, but never with a blank. */
export function mergePlaceholderValues(...maps: (Record<string, string | null | undefined> | undefined)[]) {
  const entries = maps.flatMap((map) => Object.entries(map ?? {})).map(([key, value]) => [key, value?.trim()]);
  return Object.fromEntries(entries.filter(([, value]) => value)) as PlaceholderValues;
}
