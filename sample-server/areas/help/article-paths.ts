/*
 * Serves the help pages: the searchable list, single articles, and the votes on whether an article
 * helped. Each request first settles whose help is being read, normally the caller's own and for
 * the office also that of parents or instructors, and articles are looked up only within that.
 * Votes are stored by article slug and then by user id, and managers read them back as totals.
 */
import type { Hono } from 'hono';
import { isStaff, managerRoles } from '../../../src/core/session/roles';
import type { HelpArticleRecord, HelpOverview, HelpRatings, HelpVote } from '../../../src/panel/communication/help/api';
import type { HelpAudience } from '../../../src/panel/communication/help/help-articles';
import { allow, body, type Call, type Env, invalid, notFound, refuse, type Sent } from '../../http';
import { type Article, categories } from './articles/article';
import { articles, articlesFor, audiencesOf, edition, summaryOf, wholeText } from './articles/library';
import { languageOf } from './language';
import { familyQuestions } from './questions';
import { search } from './search';
import { votesOf } from './state';

/** The other roles whose help the caller may look at. */
const previewsOf = (call: Call) => (isStaff(call.get('user').role) ? (['parent', 'instructor'] as const) : []);

function askedAudiences(call: Call): HelpAudience[] {
  const asked = call.req.query('audience');
  if (!asked) return audiencesOf(call.get('user').role);
  // Any name outside the caller's previews, even an unknown one, is refused with 403 rather than
  // falling back to the caller's own help.
  const preview = previewsOf(call).find((audience) => audience === asked);
  return [preview ?? refuse(403, 'FORBIDDEN', 'Nie masz uprawnień do tej operacji.')];
}

/** The office also opens what it may preview, since the ratings lead there. */
function askedArticle(call: Call): Article {
  const readable = articlesFor(call.get('world'), [...askedAudiences(call), ...previewsOf(call)]);
  // An article that exists but is meant for others is answered like a missing one.
  return readable.find(({ slug }) => slug === call.req.param('slug')) ?? notFound();
}

export function articlePaths(api: Hono<Env>): void {
  api.get('/help', (call) => {
    const say = languageOf(call);
    const audiences = askedAudiences(call);
    const query = call.req.query('q')?.trim() ?? '';
    const readable = articlesFor(call.get('world'), audiences);
    const { found, partial } = search(readable, query, (article) => wholeText(article, say));
    // Family questions join in only when something is searched for, and never in help for the
    // platform audience.
    const questions = query && !audiences.includes('platform') ? familyQuestions(call.get('world'), say) : [];
    const answers = search(questions, query, ({ question, answer }) => `${question} ${answer}`);
    // Called with two lists below: the readable articles decide which categories appear, and the
    // found ones give the number. A category without a hit therefore stays visible with 0.
    const countIn = (list: Article[], id: string) => list.filter(({ category }) => category === id).length;
    return call.json({
      articles: found.map((article) => summaryOf(article, say)),
      categories: Object.entries(categories)
        .filter(([id]) => countIn(readable, id) > 0)
        .map(([id, { title, icon }]) => ({ id, title: say(title), icon, count: countIn(found, id) })),
      recommended: readable
        .filter(({ recommendedTo }) => recommendedTo?.some((audience) => audiences.includes(audience)))
        .map((article) => summaryOf(article, say)),
      preview_options: ['self', ...previewsOf(call)],
      partial,
      faq_matches: answers.partial ? [] : answers.found,
    } satisfies HelpOverview);
  });

  // Has to be registered before the route with a slug. Hono tries handlers in the order they were
  // added, so the other way round feedback would be looked up as an article.
  api.get('/help/feedback', (call) => {
    allow(call, ...managerRoles);
    // Goes through the whole library, whatever its audience. Articles without votes are left out,
    // and the most unhelpful come first: 2 for and 5 against stands above 9 for and 4 against.
    const items = articles
      .map(({ slug, title }) => {
        const votes = Object.values(votesOf(call.get('world'))[slug] ?? {});
        const helpful = votes.filter(Boolean).length;
        return { slug, title: languageOf(call)(title), helpful, not_helpful: votes.length - helpful };
      })
      .filter(({ helpful, not_helpful }) => helpful + not_helpful > 0)
      .sort((a, b) => b.not_helpful - a.not_helpful || b.helpful - a.helpful);
    return call.json({ items } satisfies HelpRatings);
  });

  api.get('/help/:slug', (call) => {
    const say = languageOf(call);
    const found = askedArticle(call);
    const { id, role } = call.get('user');
    // Undefined means that the caller has not voted, while false is a real vote. A plain truth
    // test would mix up the two.
    const helpful = votesOf(call.get('world'))[found.slug]?.[id];
    // Links limited to certain roles are checked against the caller's own role, even in a preview.
    // Related articles keep to the asked audiences, without the extra previews that askedArticle
    // allows.
    const article: HelpArticleRecord = {
      ...summaryOf(found, say),
      ...edition,
      steps: found.steps.map(say),
      tips: found.tips?.map(say),
      links: found.links
        ?.filter(([, , roles]) => !roles || roles.includes(role))
        .map(([section, label]) => ({
          path: section ? `/panel/${section}` : '/panel',
          label: say(label),
        })),
      feedback: helpful === undefined ? undefined : { helpful },
      related: articlesFor(call.get('world'), askedAudiences(call))
        .filter((other) => other !== found && other.category === found.category)
        .map((other) => summaryOf(other, say)),
    };
    return call.json({ article });
  });

  api.post('/help/:slug/feedback', async (call) => {
    const { slug } = askedArticle(call);
    const { helpful } = await body<Sent<HelpVote>>(call);
    // Checks the type and not the truth of the value, because false is a valid answer.
    if (typeof helpful !== 'boolean') invalid('helpful', 'Uzupełnij to pole.');
    const votes = votesOf(call.get('world'));
    // Keyed by user, so voting again replaces the earlier vote and the totals count each person
    // once.
    votes[slug] = { ...votes[slug], [call.get('user').id]: helpful };
    return call.json({ ok: true });
  });
}
