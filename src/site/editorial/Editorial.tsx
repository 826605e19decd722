/*
 * Chooses what the editorial pages show by path: the stories, one guide or the list of guides.
 */
import { articles } from './articles';
import { CustomerStories } from './CustomerStories';
import { Guide, GuideList } from './Guides';

export function Editorial({ path }: { path: string }) {
  if (path === '/historie-klientow') return <CustomerStories />;
  const article = articles.find(({ slug }) => path === `/blog/${slug}`);
  // '/blog' matches no article and so gets the list, as would an unknown slug.
  return article ? <Guide article={article} /> : <GuideList />;
}
