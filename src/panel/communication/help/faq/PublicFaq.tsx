import { type ComponentChildren, Fragment } from 'preact';
import { groupsOf } from '../../../../core/grouping';
import { useLoad } from '../../../../core/hooks';
import { translate, useLanguage } from '../../../../ui/translation';
import { Bars } from '../HelpArticlesSkeleton';
import { FaqAnswers } from './FaqAnswerItem';
import { loadSiteQuestions } from './site-questions';
import '../help.css';

interface Props {
  /** The organization's public address. */
  slug: string;
  /** What the signed-in organization's site will show once it is published. */
  preview?: boolean;
  /** Stands in its place when there are no questions, or they cannot be loaded. */
  fallback?: ComponentChildren;
}

/** The questions that an organization shows on its public site. */
export function PublicFaq({ slug, preview = false, fallback }: Props) {
  const { data: items, loading } = useLoad(() => loadSiteQuestions(slug, preview), {
    key: `${useLanguage()}|${preview}|${slug}`,
  });
  if (loading) {
    return (
      <section class="hc-public" aria-busy="true">
        <span class="sr-only" role="status">
          {translate('Wczytywanie…')}
        </span>
        <Bars widths={[70, 58, 46]} />
      </section>
    );
  }
  if (!items?.length) return <>{fallback}</>;

  const topics = groupsOf(items, ({ topic }) => topic);
  return (
    <section class="hc-public">
      <h2>{translate('Najczęstsze pytania')}</h2>
      {topics.map(([topic, questions]) => {
        const heading = topics.length > 1 && questions.at(-1)?.topic_title;
        return (
          <Fragment key={topic}>
            {heading && <h3>{heading}</h3>}
            <FaqAnswers items={questions} />
          </Fragment>
        );
      })}
    </section>
  );
}
