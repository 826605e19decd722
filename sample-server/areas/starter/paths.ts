/*
 * Serves the starter library: listing the packs, showing one in detail, importing items and
 * putting imported templates to use. The packs are fixed and common to all organizations, while
 * the status of each item is worked out from the caller's world on every request. Importing a
 * skill map or a lesson only stores a template; a separate call later turns it into a
 * participant's goal or a group's lesson plan.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { isOwnerOrAdmin, ownerRoles, staffRoles, teamRoles } from '../../../src/core/session/roles';
import type {
  SkillMapUse,
  StarterImportOrder,
  StarterImportResult,
  StarterLibraryListing,
  StarterPack,
  StarterPackDetail,
} from '../../../src/training/starter/api';
import { allow, body, type Call, type Env, notFound, refuseValue, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { members } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { sharedData } from '../bootstrap/paths';
import { addLessonPlan } from '../learning/plans';
import { categories, variables } from '../message-templates/catalogue';
import { recordVersion } from '../progress/state';
import { disciplinePacks } from './discipline-packs';
import { importItem, skipReason, standingOf } from './importing';
import { organizationPacks } from './organization-packs';
import { contentOf, type Item, type Locale, type Pack } from './pack';
import { templatesOf } from './state';

/**
 * Packs are looked up by id in this joined list, so no discipline key may equal the id of an
 * office pack.
 */
const packs = [...organizationPacks, ...disciplinePacks];

/**
 * Anything other than en, a missing value included, means Polish.
 */
const localeOf = (sent: unknown): Locale => (sent === 'en' ? 'en' : 'pl');

function listedItem(world: World, item: Item, locale: Locale) {
  const languages = item.en ? ['pl', 'en'] : ['pl'];
  return { id: item.id, kind: item.pl.kind, languages, ...standingOf(world, item, locale) };
}

/** The office's packs suit everybody, a discipline those who teach it. */
function isRecommended({ data }: World, { group, roots }: Pack): boolean {
  if (group === 'organization') return true;
  // One matching group is enough. For the root Judo, a group named "Judo kids" matches by its
  // beginning, while "Kids judo" matches only if its category is exactly Judo.
  return data.groups.some(({ name, category }) => roots.some((root) => root === category || name.startsWith(root)));
}

function listedPack(world: World, pack: Pack, locale: Locale) {
  const items = pack.items.map((item) => listedItem(world, item, locale));
  const counts: StarterPack['counts'] = {};
  for (const { kind } of items) counts[kind] = (counts[kind] ?? 0) + 1;
  // The pack is spread first so that the texts in one language replace its pairs. Items with the
  // status exists count neither as imported nor as available, so those two may add up to less than
  // the total.
  return {
    ...pack,
    title: pack.title[locale],
    discipline: pack.discipline[locale],
    description: pack.description[locale],
    recommended: isRecommended(world, pack),
    counts,
    total: items.length,
    imported: items.filter(({ status }) => status === 'imported').length,
    available: items.filter(({ status }) => status === 'available').length,
    bilingual: pack.items.filter(({ en }) => en).length,
    items,
  } satisfies StarterPack;
}

function orderedItems({ pack_ids, item_ids }: Sent<StarterImportOrder>): Item[] {
  if (!Array.isArray(pack_ids) || pack_ids.length === 0) refuseValue('pack_ids', 'Wybierz co najmniej jeden pakiet.');
  // Repeated pack ids are dropped, or their items would come up twice and the second round would
  // be reported as skipped.
  const items = [...new Set(pack_ids)].flatMap((id) => find(packs, id).items);
  // Without a list of items the whole packs are ordered; an empty list orders nothing. Chosen
  // items are searched for only within the ordered packs.
  return Array.isArray(item_ids) ? [...new Set(item_ids)].map((id) => find(items, id)) : items;
}

/**
 * Both kinds of template sit in one list, so each caller must still check the kind it gets.
 */
function namedTemplate(call: Call) {
  allow(call, ...teamRoles);
  return find(templatesOf(call.get('world')), call.req.param('id')).content;
}

export function starterPaths(api: Hono<Env>): void {
  api.get('/starter-library', (call) => {
    const can_import = isOwnerOrAdmin(allow(call, ...staffRoles).role);
    const listed = packs.map((pack) => listedPack(call.get('world'), pack, localeOf(call.req.query('locale'))));
    const sum = (count: 'imported' | 'total' | 'bilingual') => sumOf(listed, (pack) => pack[count]);
    return call.json({
      packs: listed,
      totals: { imported: sum('imported'), items: sum('total'), bilingual: sum('bilingual') },
      can_import,
      import_blocked: can_import ? undefined : { code: 'FORBIDDEN' },
      variables,
      message_categories: categories,
    } satisfies StarterLibraryListing);
  });

  api.get('/starter-library/packs/:id', (call) => {
    allow(call, ...staffRoles);
    const locale = localeOf(call.req.query('locale'));
    const { id, title, description, items } = find(packs, call.req.param('id'));
    // An item without English keeps its Polish content here even when English was asked for; its
    // languages tell the reader so.
    return call.json({
      id,
      title: title[locale],
      description: description[locale],
      items: items.map((item) => ({ ...listedItem(call.get('world'), item, locale), ...contentOf(item, locale) })),
    } satisfies StarterPackDetail);
  });

  api.post('/starter-library/import', async (call) => {
    const user = allow(call, ...ownerRoles);
    const sent = await body<Sent<StarterImportOrder>>(call);
    const world = call.get('world');
    const locale = localeOf(sent.locale);
    const by_reason: Record<string, number> = {};
    const by_kind: StarterImportResult['by_kind'] = {};
    // The order is worked out in full before the first record is written.
    const items = orderedItems(sent);
    let created = 0;
    for (const item of items) {
      // Asked just before each import, not for all items up front, because an earlier item may
      // have taken the same name in the meantime.
      const reason = skipReason(world, user, item, locale);
      if (reason) {
        by_reason[reason] = (by_reason[reason] ?? 0) + 1;
        continue;
      }
      importItem(world, item, locale, user.name);
      by_kind[item.pl.kind] = { created: (by_kind[item.pl.kind]?.created ?? 0) + 1 };
      created++;
    }
    // With 5 items ordered and 3 created, 2 are skipped, and the numbers in by_reason add up to
    // those 2.
    return call.json({ created, skipped: items.length - created, by_reason, by_kind } satisfies StarterImportResult);
  });

  api.post('/skills/maps/:id/apply', async (call) => {
    const map = namedTemplate(call);
    if (map.kind !== 'skill_map') notFound();
    const sent = await body<Sent<SkillMapUse>>(call);
    const world = call.get('world');
    const { name, summary, skills } = find(map.preview.levels, sent.level_id);
    const participant_id = find(sharedData(call).participants ?? [], sent.participant_id).id;
    // An empty or missing group gives a goal without a group, and the membership check is passed
    // over.
    const group_id = sent.group_id ? String(sent.group_id) : null;
    if (group_id && !members(world, group_id).includes(participant_id)) {
      refuseValue('group_id', 'Uczestnik nie jest zapisany do tej grupy.');
    }
    // Each skill is copied into a milestone of its own, so progress marked on the goal does not
    // touch the template.
    const goal = {
      id: randomUUID(),
      version: 1,
      name: `${map.title} · ${name}`,
      description: summary,
      participant_id,
      group_id,
      level: 0,
      approved: false,
      milestones: skills.map((skill) => ({ ...skill, done: false })),
    };
    world.data.skills.push(goal);
    recordVersion(world, goal, Date.now());
    return call.json({ id: goal.id });
  });

  api.post('/lesson-plans/templates/:id/apply', async (call) => {
    const template = namedTemplate(call);
    if (template.kind !== 'lesson_template') notFound();
    const group = find(sharedData(call).groups ?? [], (await body(call)).group_id);
    // The stored template is the very object held by the pack. Without a deep copy the new plan's
    // stages would be shared with both.
    const { objective, stages, safety } = structuredClone(template.preview);
    // The plan's length is the sum of its stages: 5, 10, 20 and 5 minutes make 40. Safety notes
    // become the body, one to a line, and the template's materials are not carried over.
    const { id } = addLessonPlan(call.get('world'), {
      name: template.title,
      group_id: group.id,
      objective,
      body: safety.join('\n'),
      stages,
      minutes: sumOf(stages, ({ minutes }) => minutes),
    });
    return call.json({ id });
  });
}
