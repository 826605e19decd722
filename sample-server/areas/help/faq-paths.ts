/*
 * Serves the organization's questions over HTTP: the list in the panel, its editing, the ready
 * answers for the team and the public section of a site. A change to a single question goes
 * through questionToChange, which settles rights and version before anything is written, and then
 * through change on the stored object. Creating and bulk switching check rights on their own,
 * because they have no single stored question to compare. Readers get texts in one language, while
 * managers get both along with the state of each question.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import type {
  FaqBulk,
  FaqContent,
  FaqQuestion,
  FaqText,
  FaqVersion,
  OrganizationFaq,
  PublicFaqSection,
  QuickAnswersData,
} from '../../../src/panel/communication/help/api';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  invalid,
  notFound,
  refuse,
  type Sent,
} from '../../http';
import { find, oneOf, textField } from '../../records';
import { languageOf, type Pair } from './language';
import { currentQuestions, familyQuestions, managerView, readerView, rightsOf } from './questions';
import { readyQuestions, topicIds, topics } from './ready-questions';
import { staffAnswers } from './staff-answers';
import { questionsOf, type StoredQuestion, storedQuestion } from './state';

/**
 * Being on the site raises the bar: can_edit is enough for a question kept inside the panel, but
 * one that is or would be public also needs can_publish. Both refusals answer 403.
 */
function allowEditing(call: Call, touchesSite: boolean): void {
  const { can_edit, can_publish } = rightsOf(call.get('user'));
  if (!can_edit) refuse(403, 'FORBIDDEN', 'Nie masz uprawnień do tej operacji.');
  if (touchesSite && !can_publish) {
    refuse(403, 'FORBIDDEN', 'Pytania na stronie organizacji zmienia właściciel lub administrator.');
  }
}

/** The question of the path, which the caller may change and knows in its newest version. */
async function questionToChange(call: Call) {
  // The body is read before the rights are checked, because the right needed depends on the sent
  // publish_on_site as well as on the stored one.
  const sent = await body<Sent<FaqVersion & FaqContent>>(call);
  const stored = find(currentQuestions(call.get('world')), call.req.param('id'));
  // Either side counts. Taking a question off the site needs the publishing right just as putting
  // it there does, since the stored flag is still true at this point.
  allowEditing(call, stored.publish_on_site || sent.publish_on_site === true);
  // Comes after the rights, so a caller who may not edit gets 403 even with an outdated version.
  checkVersion(stored, sent.expected_version);
  return { stored, sent };
}

/**
 * Polish needs at least 3 characters, while English may be empty, and languageOf then falls back
 * to Polish. A missing value becomes an empty object, so it reaches the length check instead of
 * failing on destructuring.
 */
function pairField(value: unknown, field: 'question' | 'answer'): Pair {
  const { pl, en } = (value ?? {}) as Sent<FaqText>;
  const most = field === 'question' ? 300 : 4000;
  return [textField(pl, field, 3, most), textField(en, field, 0, most)];
}

const topicField = (value: unknown) => oneOf(topicIds, value, 'topic');

/**
 * Builds only the keys that were sent: a false condition spreads to nothing, so an absent field
 * can't overwrite a stored one. A flag that is not a boolean is left out without an error, whereas
 * texts and topics are validated.
 */
function changesOf(sent: Sent<FaqContent>): Partial<StoredQuestion> {
  const { topic, question, answer, enabled, publish_on_site } = sent;
  return {
    ...(topic !== undefined && { topic: topicField(topic) }),
    ...(question !== undefined && { question: pairField(question, 'question') }),
    ...(answer !== undefined && { answer: pairField(answer, 'answer') }),
    ...(typeof enabled === 'boolean' && { enabled }),
    ...(typeof publish_on_site === 'boolean' && { publish_on_site }),
  };
}

/**
 * Counts over the views that managers get. The groups overlap, so they need not add up to total: a
 * published copy counts under both published and customized.
 */
function countsOf(items: FaqQuestion[]): OrganizationFaq['counts'] {
  const count = (flag: keyof FaqQuestion) => items.filter((item) => item[flag]).length;
  return {
    total: items.length,
    enabled: count('enabled'),
    published: count('publish_on_site'),
    custom: items.filter(({ source }) => source === 'custom').length,
    customized: count('customized'),
    updates: count('update_available'),
  };
}

export function faqPaths(api: Hono<Env>): void {
  api.get('/help/faq', (call) => {
    const { world, user } = call.var;
    const say = languageOf(call);
    const rights = rightsOf(user);
    // Managing staff see disabled questions too; everyone else gets only the enabled ones, in the
    // short reader's form.
    const items: FaqQuestion[] = rights.can_manage
      ? currentQuestions(world).map((stored) => managerView(stored, say, user))
      : familyQuestions(world, say);
    return call.json({
      ...rights,
      items,
      topics: topicIds
        .map((id) => {
          // Counts what this caller sees, so a topic whose questions are all disabled has 0 for a
          // parent and is dropped below, but stays for staff, who may want to fill it.
          const count = items.filter(({ topic }) => topic === id).length;
          return { id, title: say(topics[id].title), icon: topics[id].icon, count };
        })
        .filter(({ count }) => rights.can_manage || count > 0),
      counts: rights.can_manage ? countsOf(items) : undefined,
    } satisfies OrganizationFaq);
  });

  api.post('/help/faq', async (call) => {
    const sent = await body<Sent<FaqContent>>(call);
    allowEditing(call, sent.publish_on_site === true);
    const texts = { question: pairField(sent.question, 'question'), answer: pairField(sent.answer, 'answer') };
    // Topic and texts are checked outright here, so a new question can't do without them, unlike
    // in an edit. The spread below then adds the flags that were sent.
    const stored = storedQuestion({ id: randomUUID(), topic: topicField(sent.topic), ...texts }, 'custom');
    questionsOf(call.get('world')).push({ ...stored, ...changesOf(sent) });
    return call.json({ id: stored.id }, 201);
  });

  api.patch('/help/faq/:id', async (call) => {
    const { stored, sent } = await questionToChange(call);
    const changes = changesOf(sent);
    // Only a new text turns a ready question into a copy. Switching it on or moving it to another
    // topic leaves it builtin, and a custom question stays custom whatever is edited.
    const isCopied = stored.source === 'builtin' && (changes.question || changes.answer);
    change(stored, { ...changes, source: isCopied ? 'copy' : stored.source });
    return call.json({ ok: true });
  });

  api.post('/help/faq/:id/restore', async (call) => {
    const { stored } = await questionToChange(call);
    // The stored question shares its id with the ready one, which is how the original text is
    // found again. Topic, enabled and publish_on_site keep their present values.
    const { question, answer } = find(readyQuestions, stored.id);
    change(stored, { question, answer, source: 'builtin', update_available: false });
    return call.json({ ok: true });
  });

  api.delete('/help/faq/:id', async (call) => {
    const { stored } = await questionToChange(call);
    if (stored.source !== 'custom') refuse(409, 'FAQ_NOT_CUSTOM', 'Gotowe pytanie można tylko wyłączyć.');
    // The row stays in the world, but currentQuestions skips archived ones, so lists and later
    // edits no longer reach it.
    change(stored, { archived: true });
    return call.json({ ok: true });
  });

  api.post('/help/faq/bulk', async (call) => {
    const { ids, enabled } = await body<Sent<FaqBulk>>(call);
    if (!Array.isArray(ids) || ids.length > 100) invalid('ids', 'Wybierz najwyżej 100 pytań.');
    // All questions are looked up and the rights checked before the first change, so a refusal
    // leaves the whole selection as it was.
    const chosen = ids.map((id) => find(currentQuestions(call.get('world')), id));
    // A single published question in the selection makes the publishing right necessary for all of
    // it.
    allowEditing(
      call,
      chosen.some(({ publish_on_site }) => publish_on_site),
    );
    for (const stored of chosen) change(stored, { enabled: enabled === true });
    return call.json({ ok: true });
  });

  api.get('/help/answers', (call) => {
    allow(call, ...teamRoles);
    const say = languageOf(call);
    // The organization's questions are renamed to title and body, so they have the same shape as
    // the staff answers and can be inserted the same way.
    return call.json({
      items: staffAnswers.map(({ id, topic, title, body }) => ({ id, topic, title: say(title), body: say(body) })),
      topics: topicIds.map((id) => ({ id, title: say(topics[id].title) })),
      faq: familyQuestions(call.get('world'), say).map(({ question, answer, ...rest }) => ({
        ...rest,
        title: question,
        body: answer,
      })),
    } satisfies QuickAnswersData);
  });

  api.get('/public/faq/:slug', (call) => {
    // The slug may belong to another organization than the one of the call, so every world of the
    // platform is searched.
    const worlds = [...call.get('world').platform.worlds.values()];
    const world = worlds.find(({ organization }) => organization.slug === call.req.param('slug')) ?? notFound();
    const section_enabled = !!world.data.sites[0]?.published;
    // Depends on publish_on_site alone, not on enabled: a question switched off for families can
    // still be shown on the site. With the site unpublished the list is empty, whatever the flags
    // say.
    const items = currentQuestions(world)
      .filter(({ publish_on_site }) => section_enabled && publish_on_site)
      .map((stored) => readerView(stored, languageOf(call)));
    return call.json({ section_enabled, items } satisfies PublicFaqSection);
  });
}
