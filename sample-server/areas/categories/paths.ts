/*
 * Serves the category catalogue: listing, creating, editing, history and the import of a starter
 * set. A save builds the complete next version of a category, arranges it into the tree with the
 * others, and then replaces the stored list. Offers follow a renamed category, and each save keeps
 * a version and an audit entry. The import goes by a fingerprint from its preview, so it applies
 * to the list the user saw.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Category, Items } from '../../../src/core/records';
import { leaderRoles } from '../../../src/core/session/roles';
import type { Catalog, CategoryVersion, StarterOrder } from '../../../src/panel/organization/categories/api';
import { allow, body, type Call, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { find, numberField, textField } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { previewStarter, withStarter } from './starter';
import { keepVersion, versionsOf } from './state';
import { arranged, folded, holderOf } from './tree';

// biome-ignore format: a plain list
const icons = ['Activity', 'GraduationCap', 'BookOpen', 'Music', 'PersonStanding', 'Palette', 'Bot', 'Lightbulb', 'Tent',
  'Heart', 'Sprout', 'Users', 'Building2', 'CalendarDays', 'Layers3', 'Award'];
const pictures = ['sport', 'education', 'music', 'dance', 'robotics', 'art', 'camp', 'swimming'];

/**
 * An offer with a category id is matched by it alone; the name decides just for offers without
 * one.
 */
function offersOf({ data }: World, { id, name }: Category) {
  return [...data.groups, ...data.programs].filter((offer) =>
    offer.category_id ? offer.category_id === id : offer.category === name,
  );
}

/** The sent category as its next version, checked against the others. */
function checked(all: readonly Category[], sent: Sent<Category>, before?: Category): Category {
  const id = before?.id ?? randomUUID();
  const name = textField(sent.name, 'name', 2, 100);
  const slug = String(sent.slug ?? '');
  // Two to eighty characters, the first a letter or digit. The slug is refused rather than
  // corrected, so capitals do not pass.
  if (!/^[a-z0-9][a-z0-9-]{1,79}$/.test(slug))
    refuseValue('slug', 'Nazwa adresowa może mieć tylko małe litery, cyfry i łączniki.');
  if (all.some((other) => other.id !== id && other.slug === slug))
    refuse(409, 'SLUG_TAKEN', 'Ta nazwa adresowa jest już zajęta.');

  const typed = Array.isArray(sent.aliases) ? sent.aliases.map((alias) => textField(alias, 'aliases', 1, 100)) : [];
  // A rename adds the old name as an alias, so "Taniec" renamed to "Scena" is still found as
  // "Taniec". A change that folding evens out adds nothing.
  const former = before && folded(before.name) !== folded(name) ? [before.name] : [];
  // Of aliases that fold alike, the first stays, in the spelling sent.
  const aliases = [...typed, ...former].filter(
    (alias, place, list) => list.findIndex((other) => folded(other) === folded(alias)) === place,
  );
  if (aliases.length > 64) refuseValue('aliases', 'Podaj najwyżej 64 nazwy.');
  // A word may belong to one category at most, as name or alias. The category's own id is left out
  // of the search, or it would collide with itself on every edit.
  for (const word of [name, ...aliases]) {
    const holder = holderOf(all, word, id);
    if (holder) refuse(409, 'ALIAS_TAKEN', `Nazwa „${word}” należy już do kategorii „${holder.name}”.`);
  }

  // Returns the entry of the list rather than the sent value, which gives a checked string.
  const oneOf = (field: 'icon' | 'image', offered: string[]) =>
    offered.find((value) => value === sent[field]) ?? refuseValue(field, 'Wybierz pozycję z listy.');
  const color = String(sent.color);
  if (!/^#[0-9a-f]{6}$/i.test(color)) refuseValue('color', 'Podaj kolor w postaci #5D5FEF.');
  // Starts from the category's own switch and has no path yet; both depend on the parents and are
  // settled when the tree is arranged.
  return {
    id,
    version: (before?.version ?? 0) + 1,
    name,
    slug,
    aliases,
    parent_id: sent.parent_id ? String(sent.parent_id) : null,
    description: textField(sent.description, 'description', 0, 2000),
    color,
    icon: oneOf('icon', icons),
    image: oneOf('image', pictures),
    order: numberField(sent.order, 'order', 0, 100_000),
    enabled: sent.enabled === true,
    effective_enabled: sent.enabled === true,
  };
}

async function save(call: Call, id?: string) {
  const user = allow(call, ...leaderRoles);
  const sent = await body<Sent<Category>>(call);
  const world = call.get('world');
  const { data } = world;
  const before = id ? find(data.categories, id) : undefined;
  if (before) checkVersion(before, sent.version);
  const category = checked(data.categories, sent, before);
  // The list is assigned once arranged has accepted it, so a refused parent leaves the stored tree
  // untouched. The edited category is a new object, and before keeps the old name.
  data.categories = arranged([...data.categories.filter((other) => other !== before), category]);
  // Offers without an id are found by the old name, so the search must use before. It finishes
  // before the first offer is renamed.
  for (const offer of before ? offersOf(world, before) : []) offer.category = category.name;
  keepVersion(world, category);
  audit(world, user, before ? 'catalog.updated' : 'catalog.created', category.id, {
    name: category.name,
    enabled: category.enabled,
  });
  return call.json(find(data.categories, category.id));
}

export function categoryPaths(api: Hono<Env>) {
  api.get('/catalog', (call) => {
    const world = call.get('world');
    // The number of offers is counted on each request and not stored with the category.
    const items = world.data.categories.map((category) => ({ ...category, used: offersOf(world, category).length }));
    return call.json({
      items,
      icons,
      pictures,
      can_manage: leaderRoles.includes(call.get('user').role),
    } satisfies Catalog);
  });

  api.post('/catalog/categories', (call) => save(call));
  api.patch('/catalog/categories/:id', (call) => save(call, call.req.param('id')));

  api.get('/catalog/categories/:id/history', (call) => {
    allow(call, ...leaderRoles);
    const world = call.get('world');
    // An unknown id is refused here, while a known category without kept versions answers with an
    // empty list.
    const { id } = find(world.data.categories, call.req.param('id'));
    return call.json({ items: versionsOf(world)[id] ?? [] } satisfies Items<CategoryVersion>);
  });

  api.get('/catalog/starter', (call) => {
    allow(call, ...leaderRoles);
    return call.json(previewStarter(call.get('world').data.categories));
  });

  api.post('/catalog/starter/apply', async (call) => {
    const user = allow(call, ...leaderRoles);
    const sent = await body<Sent<StarterOrder>>(call);
    const world = call.get('world');
    const stored = world.data.categories;
    if (sent.confirm !== true) refuseValue('confirm', 'Potwierdź import.');
    // Computed afresh from the current list, so any category added or changed since the preview
    // stops the import.
    if (sent.fingerprint !== previewStarter(stored).fingerprint) {
      refuse(409, 'PREVIEW_CHANGED', 'Katalog zmienił się od czasu podglądu. Wczytaj bazę startową ponownie.');
    }
    const { tree, result } = withStarter(stored, sent.organize_existing === true);
    world.data.categories = tree;
    for (const category of tree) {
      // The import works on copies, so the stored list still has the old versions to compare with.
      // A new category is not found there and counts as changed; untouched ones get no further
      // history entry.
      if (stored.find(({ id }) => id === category.id)?.version !== category.version) keepVersion(world, category);
    }
    audit(world, user, 'catalog.starter_applied', '', { ...result });
    return call.json(result);
  });
}
