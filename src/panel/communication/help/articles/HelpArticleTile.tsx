/*
 * Draws article summaries as linked tiles, alone in a grid or as a titled section. A section
 * passes its list to the grid, and the grid makes one tile for each article, so a caller that has
 * its own heading can use the grid directly.
 */
import { Link } from 'wouter-preact';
import { classNames, Icon, PanelSectionTitle, StoredIcon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { articleAddress } from '../address';
import type { HelpArticleSummary } from '../api';

/**
 * The whole tile is one link, so nothing inside it should be clickable by itself.
 */
function HelpArticleTile({ article, featured }: { article: HelpArticleSummary; featured?: boolean }) {
  return (
    <Link class={classNames('card hc-card', featured && 'featured')} href={articleAddress(article.slug)}>
      <StoredIcon name={article.icon} size={22} />
      <div>
        <h3>{article.title}</h3>
        <p class="hc-text">{article.summary}</p>
        <small>
          {article.category_title} · {translate('{0} min', article.reading_minutes)}
        </small>
      </div>
      <Icon name="ChevronRight" size={18} />
    </Link>
  );
}

/**
 * The featured flag travels unchanged from section to grid to tile, where it adds a class.
 */
interface TilesProps {
  articles: readonly HelpArticleSummary[];
  featured?: boolean;
}

/**
 * The slug is both key and address, so it must be unique within a list.
 */
export function ArticleTiles({ articles, featured }: TilesProps) {
  return (
    <div class="hc-grid">
      {articles.map((article) => (
        <HelpArticleTile key={article.slug} article={article} featured={featured} />
      ))}
    </div>
  );
}

/** Tiles under a title; nothing without articles. */
export function ArticleSection({ title, ...tiles }: TilesProps & { title: string }) {
  // Callers may pass an empty list without checking it first; no heading is left standing over an
  // empty grid.
  if (tiles.articles.length === 0) return null;
  return (
    <section class="block">
      <PanelSectionTitle title={title} />
      <ArticleTiles {...tiles} />
    </section>
  );
}
