/*
 * Decides whether a starter item may be imported and writes it into the organization's data. An
 * item's kind selects the records it is compared with and the access it needs. After writing, the
 * new record's id is noted under the item's id, and the next status check reads that note. The
 * import itself checks nothing, so callers must ask for a skip reason first.
 */
import { randomUUID } from 'node:crypto';
import type { AccessArea, SessionUser } from '../../../src/core/session';
import type { Named, StarterItemKind, StarterSkipReason } from '../../../src/training/starter/api';
import type { World } from '../../world';
import { keepVersion } from '../categories/state';
import { arranged, folded, holderOf } from '../categories/tree';
import { messageTemplatesOf } from '../message-templates/state';
import { modulesOf } from '../modules/state';
import { addItem } from '../work/state';
import { type Content, contentOf, type Item, type Locale } from './pack';
import { importsOf, templatesOf } from './state';

/**
 * Skill maps and lesson templates share one stored list, so it is narrowed by kind; otherwise a
 * lesson could block a skill map of the same title.
 */
const templates = (kind: StarterItemKind) => (world: World) =>
  templatesOf(world).filter(({ content }) => content.kind === kind);

/** Where each kind lands, and what may close the way there. */
const homes: Record<StarterItemKind, { records: (world: World) => Named[]; area: AccessArea; module?: string }> = {
  program: { records: ({ data }) => data.programs, area: 'schedule' },
  skill_map: { records: templates('skill_map'), area: 'learning', module: 'progress' },
  lesson_template: { records: templates('lesson_template'), area: 'learning', module: 'learning' },
  document: { records: ({ data }) => data.documents, area: 'documents' },
  message_template: { records: messageTemplatesOf, area: 'messages' },
  checklist: { records: ({ data }) => data.tasks, area: 'operations' },
};

/** An item whose record was deleted can be imported again. */
export function standingOf(world: World, item: Item, locale: Locale) {
  const { kind, title } = contentOf(item, locale);
  const records = homes[kind].records(world);
  const entity_id = importsOf(world)[item.id];
  // The id is compared before the name, so an imported record stays recognized after it is
  // renamed, and in either language.
  if (records.some(({ id }) => id === entity_id)) return { status: 'imported', entity_id } as const;
  return { status: records.some(({ name }) => folded(name) === folded(title)) ? 'exists' : 'available' } as const;
}

/**
 * The order of names decides: the first one that some category holds wins, and undefined means
 * that none does.
 */
const heldCategory = (world: World, names: string[]) =>
  names.map((name) => holderOf(world.data.categories, name)).find(Boolean);

/**
 * Gives the first reason that applies, or undefined when the item can be imported.
 */
export function skipReason(world: World, user: SessionUser, item: Item, locale: Locale): StarterSkipReason | undefined {
  const { status } = standingOf(world, item, locale);
  if (status !== 'available') return status === 'imported' ? 'already_imported' : 'exists';
  const { area, module } = homes[item.pl.kind];
  if (module && !modulesOf(world).enabled.includes(module)) return 'module_disabled';
  if (user.access_policy?.deny_read.includes(area) || user.access_policy?.deny_write.includes(area))
    return 'policy_denied';
  // Only programs belong to a category. One that does not exist yet is no obstacle, because
  // addRecord creates it enabled.
  const category = item.pl.kind === 'program' ? heldCategory(world, item.pl.preview.categories) : undefined;
  return category?.effective_enabled === false ? 'category_disabled' : undefined;
}

function addCategory(world: World, name: string) {
  const id = randomUUID();
  // Each run of other characters becomes one hyphen, and the start of the id helps to tell similar
  // names apart: a folded "art and play" with an id starting 3f2a gives art-and-play-3f2a.
  const slug = `${folded(name).replaceAll(/[^a-z0-9]+/g, '-')}-${id.slice(0, 4)}`;
  const category = { id, version: 1, name, slug, aliases: [], order: 1000, enabled: true, effective_enabled: true };
  world.data.categories = arranged([...world.data.categories, category]);
  keepVersion(world, category);
  return category;
}

/** Gives the new record's id. */
function addRecord(world: World, content: Content, actor: string): string {
  const record = { id: randomUUID(), version: 1, name: content.title };
  switch (content.kind) {
    case 'program': {
      const { description, age_min, age_max, categories, levels } = content.preview;
      // Reuses a held category, else creates one from the first name listed, or from the program's
      // title when the list is empty.
      const { id, name } = heldCategory(world, categories) ?? addCategory(world, categories[0] ?? content.title);
      const terms = { description, age_min, age_max, level: levels?.join(', ') };
      world.data.programs.push({ ...record, ...terms, category: name, category_id: id });
      break;
    }
    case 'document':
      world.data.documents.push({ ...record, body: content.preview.body, required: false, audience: 'staff' });
      break;
    case 'message_template': {
      const { category, subject, body } = content.preview;
      messageTemplatesOf(world).push({ ...record, category, subject, body });
      break;
    }
    case 'checklist': {
      const { description, items } = content.preview;
      const checklist = items.map((text) => ({ id: randomUUID(), text, done: false }));
      // Returns early because addItem supplies the task's id; the one prepared in record is not
      // used here.
      return addItem(world, 'tasks', { name: record.name, description, priority: 'normal', checklist }, actor).id;
    }
    default:
      // Skill maps and lesson templates keep their whole content, the same object that the pack
      // holds, so it must not be changed in place.
      templatesOf(world).push({ ...record, content });
  }
  return record.id;
}

/**
 * Importing again after a deletion replaces the remembered id with the new one.
 */
export function importItem(world: World, item: Item, locale: Locale, actor: string): void {
  importsOf(world)[item.id] = addRecord(world, contentOf(item, locale), actor);
}
