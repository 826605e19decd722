/*
 * Shows the answer to a search: first the matching articles, then the organizer's matching
 * questions. The articles arrive already narrowed to the chosen category, while the questions are
 * taken from the answer as they are, so questions can appear under an empty article list.
 */
import { Button, Notice, PanelEmptyState, PanelSectionTitle } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { HelpArticleSummary, HelpOverview } from '../api';
import { FaqSection } from '../faq/FaqAnswerItem';
import { ArticleTiles } from './HelpArticleTile';

/**
 * The query is the one the answer belongs to, which can lag behind the text in the search field.
 */
interface Props {
  query: string;
  help: HelpOverview;
  /** The found articles of the chosen category. */
  shown: HelpArticleSummary[];
  onReport: () => void;
}

/**
 * The notice about partial matches needs at least one tile to refer to. With none, the empty state
 * takes over and offers the report button instead.
 */
export function SearchResults({ query, help, shown, onReport }: Props) {
  return (
    <>
      <section class="block">
        <PanelSectionTitle title={translate('Wyniki dla „{0}”', query)} />
        {help.partial && shown.length > 0 && (
          <Notice>{translate('Nie znaleźliśmy wszystkich słów naraz — pokazujemy najbliższe wyniki.')}</Notice>
        )}
        {shown.length > 0 ? (
          <ArticleTiles articles={shown} />
        ) : (
          <PanelEmptyState
            icon="Search"
            title={translate('Nie znaleźliśmy artykułu')}
            text={translate('Spróbuj innego słowa albo opisz problem w zgłoszeniu — odpowiemy w aplikacji.')}
            action={
              <Button type="button" secondary icon="LifeBuoy" onClick={onReport}>
                {translate('Zgłoś problem')}
              </Button>
            }
          />
        )}
      </section>
      <FaqSection title={translate('Odpowiedzi organizatora')} items={help.faq_matches ?? []} />
    </>
  );
}
