import { entryOf } from '../../../core/tables';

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

const placeholder = /\{([a-z_]+)\}/g;

/** The keys in these texts, each once, in the order in which they first stand. */
export function templatePlaceholders(...texts: string[]): string[] {
  return [...new Set(texts.join(' ').match(placeholder))].map((braced) => braced.slice(1, -1));
}

/** A later map wins, but never with a blank. */
export function mergePlaceholderValues(...maps: (Record<string, string | null | undefined> | undefined)[]) {
  const entries = maps.flatMap((map) => Object.entries(map ?? {})).map(([key, value]) => [key, value?.trim()]);
  return Object.fromEntries(entries.filter(([, value]) => value)) as PlaceholderValues;
}

export interface FilledText extends MessageText {
  filled: string[];
  missing: string[];
}

/** A placeholder without a value stays as it is. */
export function applyTemplateValues({ subject, body }: MessageText, values: PlaceholderValues): FilledText {
  const valueFor = (key: string) => entryOf(values, key)?.trim();
  const fill = (text: string) => text.replace(placeholder, (braced, key) => valueFor(key) || braced);
  const keys = templatePlaceholders(subject, body);
  return {
    subject: fill(subject),
    body: fill(body),
    filled: keys.filter(valueFor),
    missing: keys.filter((key) => !valueFor(key)),
  };
}

/** What a template has put into the form. */
export interface AppliedText extends MessageText {
  templateId: string;
}

export const isSameText = (a: MessageText, b: MessageText) => a.subject === b.subject && a.body === b.body;

/** Whether the form holds the writer's own changes to this template, which later choices must not overwrite. */
export function isEdited(form: MessageText, applied: AppliedText | undefined, templateId: string): boolean {
  return applied?.templateId === templateId && !isSameText(form, applied);
}
