/*
 * Loads one help article and shows it with its steps, tips, links, related articles and a vote.
 * `HelpArticle` does the loading and chooses between the placeholder, the article and two kinds of
 * failure, while `ArticleText` only draws a loaded record. The vote is passed into the text as
 * children, so it sits in the same card, and it appears only when readers see their own help, not
 * a preview of another role's. Going back and reporting a problem are left to the caller.
 */
import type { ComponentChildren } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { errorStatus, errorText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import { safeHref } from '../../../../core/links';
import { formatDayKey, longDate } from '../../../../core/time';
import { Button, ErrorState, Icon, LinkButton, PanelEmptyState, StoredIcon, takeFocus } from '../../../../ui';
import { translate, useLanguage } from '../../../../ui/translation';
import { type HelpArticleRecord, type HelpPreviewAudience, loadArticle } from '../api';
import { Bars } from '../HelpArticlesSkeleton';
import { ArticleFeedback } from './ArticleFeedback';
import { ArticleSection } from './HelpArticleTile';

interface Props {
  slug: string;
  audience: HelpPreviewAudience;
  onBack: () => void;
  onReport: () => void;
}

/** Made anew for every slug and audience. */
export function HelpArticle({ slug, audience, onBack, onReport }: Props) {
  // The key holds just the language, so a change of language loads the article again. Slug and
  // audience are not in it: the caller has to remount the component for a new one, or the earlier
  // article would stay.
  const { data, loading, error, reload } = useLoad(() => loadArticle(slug, audience), { key: useLanguage() });
  // Loading is checked before this, so the placeholder comes first. Without an article, a 404 gets
  // the way back to the list, because trying again would not help; other failures offer a retry.
  const article = data?.article;
  // Its tile may have stood far down the list.
  useLayoutEffect(() => {
    // Runs once per mount and before the browser paints, so the article is not first seen scrolled
    // down. Later renders, such as the one when the data arrives, do not scroll again.
    scrollTo(0, 0);
  }, []);

  return (
    <>
      <LinkButton className="hc-back" icon="ArrowLeft" onClick={onBack}>
        {translate('Wszystkie artykuły')}
      </LinkButton>
      {loading ? (
        <div class="card hc-article" role="status">
          <span class="sr-only">{translate('Wczytywanie artykułu…')}</span>
          <Bars widths={[30, 80, 95, 100, 100, 100, 100]} />
        </div>
      ) : article ? (
        <div class="hc-reading">
          <ArticleText article={article}>
            {audience === 'self' && (
              <ArticleFeedback slug={slug} earlier={article.feedback?.helpful} onReport={onReport} />
            )}
          </ArticleText>
          <ArticleSection title={translate('Powiązane artykuły')} articles={article.related ?? []} />
        </div>
      ) : errorStatus(error) === 404 ? (
        <PanelEmptyState
          icon="CircleHelp"
          title={translate('Ten artykuł jest niedostępny')}
          text={translate('Artykuł nie dotyczy Twojej roli albo modułu, którego organizacja nie używa.')}
          action={
            <Button type="button" secondary onClick={onBack}>
              {translate('Przejdź do listy artykułów')}
            </Button>
          }
        />
      ) : (
        <ErrorState text={errorText(error)} onRetry={reload} />
      )}
    </>
  );
}

/**
 * The title takes the focus when the text appears, since what the reader pressed to get here may
 * be gone. `takeFocus` is passed as it is, not wrapped in a new function: Preact calls a changed
 * ref again after each render, which would pull the focus back to the title.
 */
function ArticleText({ article, children }: { article: HelpArticleRecord; children: ComponentChildren }) {
  // Either may be missing. Steps are keyed by their place, so two may read the same, while tips
  // are keyed by their own text.
  const { steps, tips } = article;
  // Returning an empty list from `flatMap` drops a link and keeps the others in order. If none is
  // left, the whole navigation block is omitted.
  const links = (article.links ?? []).flatMap(({ path, label }) => {
    const href = safeHref(path);
    // A path that `safeHref` gives no address for is left out, and so is an address that does not
    // begin with a slash: '/panel/pomoc' can stay, one beginning with 'https:' cannot.
    return href?.startsWith('/') ? [{ href, label }] : [];
  });
  // Built on each render, so the words follow the current language. The three parts are joined
  // into one line under the summary.
  const facts = [
    translate('Zaktualizowano {0}', formatDayKey(article.updated, longDate)),
    translate('Wersja {0}', article.revision),
    translate('{0} min czytania', article.reading_minutes),
  ];

  return (
    <article class="card hc-article">
      <header>
        <p class="eyebrow">
          <StoredIcon name={article.icon} size={16} />
          {article.category_title}
        </p>
        <h2 ref={takeFocus} tabIndex={-1}>
          {article.title}
        </h2>
        <p class="hc-lead">{article.summary}</p>
        <p class="sub">{facts.join(' · ')}</p>
      </header>
      <section>
        <h3>{translate('Krok po kroku')}</h3>
        <ol class="hc-steps">
          {steps?.map((step, place) => (
            <li key={place}>
              <b aria-hidden="true">{place + 1}</b>
              {step}
            </li>
          ))}
        </ol>
      </section>
      {!!tips?.length && (
        <section class="hc-tips amber">
          <h3>
            <Icon name="Lightbulb" size={18} />
            {translate('Dobrze wiedzieć')}
          </h3>
          <ul>
            {tips.map((tip) => (
              <li key={tip}>{tip}</li>
            ))}
          </ul>
        </section>
      )}
      {links.length > 0 && (
        <nav aria-label={translate('Przejdź do sekcji panelu')}>
          <h3>{translate('Przejdź do')}</h3>
          <div class="line">
            {links.map(({ href, label }) => (
              <Button key={href} lead href={href}>
                {label}
                <Icon name="ArrowRight" size={16} />
              </Button>
            ))}
          </div>
        </nav>
      )}
      {children}
    </article>
  );
}
