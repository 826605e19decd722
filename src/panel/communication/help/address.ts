import { withQuery } from '../../../core/api';

export type HelpTab = 'articles' | 'faq' | 'tickets';

const helpPath = '/panel/pomoc';
const views = { articles: '', faq: 'faq', tickets: 'zgloszenia' } satisfies Record<HelpTab, string>;

export const articleAddress = (slug: string) => withQuery(helpPath, { artykul: slug });

export const tabAddress = (tab: HelpTab) => withQuery(helpPath, { widok: views[tab] });

/** Nothing for an address that leaves the tab as it is, such as the one after a ticket has been closed. */
export function tabOfAddress(query: URLSearchParams): HelpTab | undefined {
  if (query.get('item') || query.get('widok') === views.tickets) return 'tickets';
  if (query.get('widok') === views.faq) return 'faq';
  return query.get('artykul') ? 'articles' : undefined;
}
