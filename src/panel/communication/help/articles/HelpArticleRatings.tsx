/*
 * Lists the helpful and unhelpful votes of each article inside a fold. The outer component holds
 * nothing but a flag: the first toggle sets it, that mounts the inner component, and mounting
 * starts the request. People who leave the fold alone cause no request for ratings.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { errorText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import { ErrorState, Fold, Icon, Pill, QuietLine, Skeleton } from '../../../../ui';
import { translate, useLanguage } from '../../../../ui/translation';
import { articleAddress } from '../address';
import { loadRatings } from '../api';

/** How the organization's people voted on the articles; loaded when it is first opened. */
export function HelpArticleRatings() {
  // Set to true by a toggle and not set back, so closing the fold does not take the list away
  // through this flag and opening it again does not start over.
  const [wanted, setWanted] = useState(false);
  return (
    <Fold
      className="card"
      icon="ChartNoAxesCombined"
      title={translate('Oceny artykułów w organizacji')}
      onToggle={() => setWanted(true)}
    >
      <p class="hc-text">
        {translate(
          'Głosy „Nie” wskazują instrukcje, przy których rodzice lub zespół potrzebowali dodatkowej pomocy. Warto wtedy dodać własne pytanie do FAQ.',
        )}
      </p>
      {wanted && <Ratings />}
    </Fold>
  );
}

/**
 * Goes through loading, failure and no votes in this order before it draws rows, so the list below
 * can rely on having at least one item.
 */
function Ratings() {
  // The language is the key, so switching it loads the ratings again.
  const { data, loading, error, reload } = useLoad(loadRatings, { key: useLanguage() });
  if (loading) return <Skeleton shape="rows" label={translate('Wczytywanie…')} />;
  if (error) {
    return <ErrorState compact text={errorText(error, translate('Nie udało się wczytać ocen.'))} onRetry={reload} />;
  }
  if (!data?.items?.length) {
    return <QuietLine icon="Info">{translate('Nikt jeszcze nie ocenił artykułów w tej wersji pomocy.')}</QuietLine>;
  }
  // One unhelpful vote is enough for the red pill; at zero it stays muted.
  return (
    <ul class="rows hc-ratings">
      {data.items.map(({ slug, title, helpful, not_helpful }) => (
        <li key={slug}>
          <Link href={articleAddress(slug)}>{title}</Link>
          <Pill tone="green">
            <Icon name="CircleCheck" size={13} />
            {translate('Tak: {0}', helpful)}
          </Pill>
          <Pill tone={not_helpful > 0 ? 'red' : 'muted'}>
            <Icon name="CircleX" size={13} />
            {translate('Nie: {0}', not_helpful)}
          </Pill>
        </li>
      ))}
    </ul>
  );
}
