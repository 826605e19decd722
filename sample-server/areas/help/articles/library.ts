/*
 * Gathers the separate article lists into one ordered library and prepares it for a reader. A role
 * is first turned into help audiences by audiencesOf; articlesFor then uses those audiences and
 * the world's enabled modules to choose articles, and summaryOf turns a chosen article into a
 * short entry in one language. The combined list is built once, when the module loads, and shared
 * by later calls, while the enabled modules are looked up on each call. Language is chosen only at
 * the end, through the say function that the caller passes in.
 */
import type { UserRole } from '../../../../src/core/session';
import type { HelpArticleSummary } from '../../../../src/panel/communication/help/api';
import type { HelpAudience } from '../../../../src/panel/communication/help/help-articles';
import type { World } from '../../../world';
import { modulesOf } from '../../modules/state';
import type { Say } from '../language';
import { accountArticles } from './account';
import { type Article, categories } from './article';
import { familyArticles } from './families';
import { officeArticles } from './office';
import { teamArticles } from './team';

/** The day on which the articles were last gone through, and how often that has happened. */
export const edition = { updated: '2026-08-31', revision: 3 };

/**
 * Object.keys returns these string keys in the order they are written, so the layout of the
 * categories object in article.ts decides the order of the help articles: 'zapisy' is 0, 'zajecia'
 * 1, and 'platforma' 5. Moving a category there moves its articles too. An article's category is
 * typed as one of these keys, so the lookup in the sort does not end in -1.
 */
const categoryOrder = Object.keys(categories);

/**
 * The spread makes a new array, so the in-place sort leaves the four source lists untouched. The
 * sort is stable: articles of one category compare as 0 and keep the order family, office, team,
 * account, and within a list the order in which they were written. For example 'pierwsze-kroki'
 * opens the office list but belongs to 'organizacja' (4), so it lands after 'uczestnicy-i-zapisy'
 * from 'zapisy' (0).
 */
export const articles = [...familyArticles, ...officeArticles, ...teamArticles, ...accountArticles].sort(
  (a, b) => categoryOrder.indexOf(a.category) - categoryOrder.indexOf(b.category),
);

/**
 * Maps a session role to the audiences used in the articles, which are fewer than the roles
 * because several office roles read the same texts. The result is never empty, and it is meant to
 * be passed on to articlesFor.
 */
export function audiencesOf(role: UserRole): HelpAudience[] {
  // Owners and administrators get two audiences, so they read the daily office articles as well as
  // the setup ones. Without 'staff' here, an article such as 'grupy-i-harmonogram', which lists
  // only 'staff', would be missing for them.
  if (role === 'owner' || role === 'admin') return ['owner', 'staff'];
  // Managers and receptionists share 'staff' and so do not get articles meant only for 'owner'.
  // The remaining roles double as their own audience, for example 'parent' becomes ['parent']. A
  // new role that is not also a help audience needs its own case here.
  return [role === 'manager' || role === 'reception' ? 'staff' : role];
}

/**
 * Returns the articles that at least one of the given audiences may read, in library order. The
 * filter walks the articles and not the audiences, so an article that matches both 'owner' and
 * 'staff' still appears once. An empty audience list gives an empty result. The returned array is
 * new, but the article objects in it are the shared ones, so callers must not change them.
 */
export function articlesFor(world: World, audiences: readonly HelpAudience[]): Article[] {
  // Read afresh on each call, so a module switched on or off in this world shows in the next
  // result without rebuilding the library.
  const { enabled } = modulesOf(world);
  // An article has to pass both filters. One without a module passes the second in any case; one
  // with a module passes only while that key is among the enabled ones. A parent therefore loses
  // 'odbior-dziecka' when 'pickup' is off but keeps 'kod-qr-obecnosci', which names no module.
  return articles
    .filter((article) => article.audiences.some((audience) => audiences.includes(audience)))
    .filter(({ module }) => !module || enabled.includes(module));
}

/**
 * Flattens an article into one string in the language that say picks. Tips are optional, and the
 * empty default lets an article without them be spread like the others. Link labels and the
 * category title are left out, so they add nothing to the reading time computed from this text.
 */
export function wholeText({ title, summary, steps, tips = [] }: Article, say: Say): string {
  // The title and summary are single pairs, while steps and tips are lists of pairs, hence the
  // spread on the last two only. Passing say straight to map also hands it the index and the
  // array, so it must not give meaning to further arguments.
  return [title, summary, ...steps, ...tips].map(say).join(' ');
}

/** Somebody who follows the steps reads slowly. */
const lettersPerMinute = 500;

/**
 * Builds the entry for a list of articles. It carries no steps, tips or links, but the reading
 * time still covers the steps and tips, because it is measured on the output of wholeText.
 */
export function summaryOf(article: Article, say: Say): HelpArticleSummary {
  // The category is kept both as a key and, below, as a readable title looked up in categories, so
  // the receiver can group by the one and show the other.
  const { slug, icon, category, title, summary } = article;
  // Rounding up means a started minute counts as a whole one: 500 characters give 1, 501 give 2,
  // and 1200 give 2.4 and so 3. The length includes spaces and punctuation. It is taken from the
  // translated text, so the same article can show different minutes in Polish and in English.
  return {
    slug,
    icon,
    category,
    category_title: say(categories[category].title),
    title: say(title),
    summary: say(summary),
    reading_minutes: Math.ceil(wholeText(article, say).length / lettersPerMinute),
  };
}
