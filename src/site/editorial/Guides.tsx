/*
 * Draws the guides twice over: `GuideList` as cards that link to '/blog/' and the slug, and
 * `Guide` as the full text of one article. Both read the same `articles` data and take their
 * picture through `photoOf`.
 */
import { Link } from 'wouter-preact';
import { Icon, photoSources } from '../../ui';
import { portfolioPhoto } from '../marketing-photos';
import { Lead } from '../parts/Headings';
import { Arrow, ArrowButton } from '../parts/Links';
import { tie } from '../parts/text';
import { type Article, articles } from './articles';

/**
 * The prefix of the photo's name decides where its sources are looked up, so a portfolio photo has
 * to keep 'editorial-' in its name. `sizes` is optional: the list leaves it out, the full article
 * states its own width.
 */
const photoOf = ({ photo }: Article, sizes?: string) =>
  photo.startsWith('editorial-') ? portfolioPhoto(photo, sizes) : photoSources(photo, sizes);

export function GuideList() {
  // The cards follow the order of `articles`, and the whole card is the link.
  return (
    <section class="mk-section mk-guides">
      {articles.map((article) => (
        <Link key={article.slug} href={`/blog/${article.slug}`}>
          <img loading="lazy" {...photoOf(article)} alt="Zdjęcie ilustracyjne" />
          <div>
            <p class="eyebrow">{article.category}</p>
            <h2 class="mk-title">{tie(article.title)}</h2>
            <p class="mk-text">{tie(article.intro)}</p>
            <span class="small-link">
              Przeczytaj poradnik
              <Arrow size={17} />
            </span>
          </div>
        </Link>
      ))}
    </section>
  );
}

export function Guide({ article }: { article: Article }) {
  // The body is a list of heading and text pairs. The heading is also the key, so it must be
  // unique within an article.
  return (
    <article class="mk-reading mk-guide">
      <Link href="/blog" className="small-link">
        <Icon name="ArrowLeft" size={17} />
        Wszystkie inspiracje
      </Link>
      <img {...photoOf(article, '(max-width: 1040px) 100vw, 1040px')} alt="Zdjęcie ilustracyjne zajęć" />
      <header>
        <p class="eyebrow">{`${article.category} · PORADNIK ORVANO`}</p>
        <h1 class="mk-display">{tie(article.title)}</h1>
        <Lead lines={[article.intro]} />
      </header>
      <div class="mk-prose">
        {article.body.map(([heading, text]) => (
          <section key={heading}>
            <h2>{tie(heading)}</h2>
            <p>{tie(text)}</p>
          </section>
        ))}
      </div>
      <ArrowButton href="/funkcje">Poznaj narzędzia do dobrej organizacji</ArrowButton>
    </article>
  );
}
