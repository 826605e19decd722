/*
 * Offers recipes for texts, fills them into drafts and hands out sample notices. Drafts come
 * straight from the templates and cost nothing, while a notice needs a confirmed revision and is
 * booked through bill. A user's own recipes stand beside the built-in ones and share one space of
 * aliases with them. Creating and changing a recipe go through the same check.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import type {
  ContentRecipe,
  ContentTone,
  DraftOrder,
  NoticeDraft,
  NoticeOrder,
  NoticeState,
  Recipes,
} from '../../../src/panel/insight/ai/content/api';
import { allow, body, type Call, type Env, invalid, refuseValue, type Sent } from '../../http';
import { find, numberField, once, textField } from '../../records';
import { asSample, languageOf, notices } from './answers';
import { bill, checkAgreement, readyProviders, revisionOf } from './billing';
import { recipesOf } from './state';
import { builtins, fillTemplate, isFormat } from './templates';

/**
 * Gives the stored objects themselves, so a change to one of them changes the state. Recipes of
 * other users stay out of reach, even by id.
 */
const ownRecipes = (call: Call) =>
  recipesOf(call.get('world')).filter(({ user_id }) => user_id === call.get('user').id);
/**
 * Any value but 'professional' becomes 'warm'; a wrong tone is not refused.
 */
const toneOf = (sent: unknown): ContentTone => (sent === 'professional' ? sent : 'warm');

function checkedRecipe(call: Call, id: string, sent: Sent<ContentRecipe>): ContentRecipe {
  const alias = String(sent.alias ?? '');
  // Three to 32 characters, starting with a letter: ab is too short, 1ab starts wrongly. A missing
  // alias has become an empty string and fails here.
  if (!/^[a-z][a-z0-9-]{2,31}$/.test(alias)) refuseValue('alias', 'Ten alias ma niedozwoloną postać.');
  // Inactive recipes hold their alias too. The comparison of ids lets a recipe keep its own alias
  // when it is changed.
  if ([...builtins, ...ownRecipes(call)].some((other) => other.alias === alias && other.id !== id)) {
    refuseValue('alias', 'Masz już skrót z takim aliasem.');
  }
  return {
    id,
    alias,
    name: textField(sent.name, 'name', 3, 80),
    kind: isFormat(sent.kind) ? sent.kind : invalid('kind', 'Uzupełnij to pole.'),
    tone: toneOf(sent.tone),
    minutes: numberField(sent.minutes, 'minutes', 15, 180),
    instruction: textField(sent.instruction, 'instruction', 0, 600),
    active: sent.active !== false,
  };
}

function noticeFor(call: Call, sent: Sent<NoticeOrder>): NoticeDraft {
  checkAgreement(call.get('world'), sent.confirmed, sent.revision);
  // Searching the entries finds the object's own topics alone, so a word like constructor does not
  // pass as one.
  const [topic, notice] =
    Object.entries(notices).find(([topic]) => topic === sent.topic) ?? invalid('topic', 'Uzupełnij to pole.');
  const text = asSample(notice, languageOf(sent.locale));
  // The topic's key stands in for the question, so the input tokens are counted from that short
  // word.
  return { provider: bill(call, 'auto', topic, text).provider, text };
}

export function contentPaths(api: Hono<Env>) {
  api.get('/ai/studio', (call) => {
    allow(call, ...teamRoles);
    return call.json({ builtins, items: ownRecipes(call).map(({ user_id, ...recipe }) => recipe) } satisfies Recipes);
  });

  api.post('/ai/studio/draft', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<DraftOrder>>(call);
    // Inactive recipes are still listed for their owner, but no draft can be made from them.
    const recipe = find([...builtins, ...ownRecipes(call).filter(({ active }) => active)], sent.recipe_id);
    // The recipe's tone steps in when none is sent; its minutes do not, so a length has to come
    // with the order.
    return call.json(
      fillTemplate(recipe, {
        group: find(call.get('reach').data.groups, sent.group_id),
        topic: textField(sent.topic, 'topic', 3, 300),
        tone: toneOf(sent.tone ?? recipe.tone),
        minutes: numberField(sent.minutes, 'minutes', 15, 180),
      }),
    );
  });

  api.post('/ai/studio/recipes', async (call) => {
    const user = allow(call, ...teamRoles);
    const recipe = checkedRecipe(call, randomUUID(), await body(call));
    recipesOf(call.get('world')).push({ ...recipe, user_id: user.id });
    return call.json(recipe);
  });

  api.patch('/ai/studio/recipes/:id', async (call) => {
    allow(call, ...teamRoles);
    const stored = find(ownRecipes(call), call.req.param('id'));
    const recipe = checkedRecipe(call, stored.id, await body(call));
    // Runs after all checks, so a refused change leaves the stored recipe as it was. The sent body
    // counts as the whole recipe: a missing tone turns into 'warm' and a missing active into true.
    // user_id survives, because the checked recipe does not carry it.
    Object.assign(stored, recipe);
    return call.json(recipe);
  });

  api.get('/ai/studio/core-notice', (call) => {
    allow(call, ...teamRoles);
    const world = call.get('world');
    const providers = readyProviders(world).map(({ provider }) => provider);
    return call.json({
      core: providers.length ? { revision: revisionOf(world), providers } : null,
    } satisfies NoticeState);
  });

  api.post('/ai/studio/core-notice', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<NoticeOrder>>(call);
    return call.json(once(call, sent.requestKey, () => noticeFor(call, sent)));
  });
}
