/*
 * Draws the help start page: a search field, an audience choice, category chips, and below them
 * either search results or articles grouped by category. Text, audience and category come from the
 * caller together with their setters. The text becomes a debounced query, and query, audience and
 * language decide when a new answer is loaded, while the category only filters the answer already
 * here. Which lower half appears depends on the query stored in the answer and not on the text in
 * the field, so heading, count and tiles belong together while a newer answer is on its way.
 */
import { errorText } from '../../../../core/api';
import { groupsOf } from '../../../../core/grouping';
import { useDebounced, useLoad } from '../../../../core/hooks';
import { isManager, type SessionUser } from '../../../../core/session';
import { ErrorState, FilterBar, FilterChips, FilterSelect, Notice, PanelEmptyState, SearchField } from '../../../../ui';
import { translate, useLanguage } from '../../../../ui/translation';
import { type HelpArticleSummary, type HelpOverview, type HelpPreviewAudience, loadHelp } from '../api';
import { HelpArticlesSkeleton } from '../HelpArticlesSkeleton';
import { HelpContactCard } from '../HelpContactCard';
import { HelpArticleRatings } from './HelpArticleRatings';
import { ArticleSection } from './HelpArticleTile';
import { SearchResults } from './SearchResults';

interface Props {
  user: SessionUser;
  audience: HelpPreviewAudience;
  setAudience: (audience: HelpPreviewAudience) => void;
  text: string;
  setText: (text: string) => void;
  category: string;
  setCategory: (category: string) => void;
  /**
   * Handed on twice: to the empty search result and to the contact card at the bottom.
   */
  onReport: () => void;
}

export function HelpArticleBrowser(props: Props) {
  const { user, audience, setAudience, text, setText, category, setCategory, onReport } = props;
  // Trimming comes before the debounce, so "blik" and "blik " give the same query, the same key
  // and no second request.
  const query = useDebounced(text.trim());
  // An answer stays on the screen until the next one is there, so it carries the words that it answers.
  const { data, loading, error, reload } = useLoad(async () => ({ ...(await loadHelp(query, audience)), query }), {
    key: `${useLanguage()}|${audience}|${query}`,
    onChange: 'keep',
  });
  // An old error does not count while a load is running, so pressing retry removes the error box.
  // If there is no answer yet, the skeleton takes its place, because it needs both no data and no
  // failure.
  const failed = !!error && !loading;
  // An empty category lets each article through. Before the first answer the list is empty rather
  // than undefined, so its length can be read at once.
  const shown = (data?.articles ?? []).filter((article) => !category || article.category === category);

  return (
    <>
      <section class="card hc-hero">
        <div>
          <h2>{translate('W czym możemy pomóc?')}</h2>
          <p class="hc-text">
            {translate('Wpisz pytanie lub słowo kluczowe — przeszukamy instrukcje i odpowiedzi organizatora.')}
          </p>
        </div>
        {/* biome-ignore lint/a11y/useSemanticElements: older phones do not know the search element */}
        <form role="search" onSubmit={(event) => event.preventDefault()}>
          <SearchField
            clearable
            label={translate('Szukaj w pomocy')}
            placeholder={translate('Np. BLIK, nieobecność, kod QR')}
            maxLength={100}
            autocomplete="off"
            enterkeyhint="search"
            value={text}
            onValue={setText}
          />
        </form>
      </section>

      <div class="block">
        <AudienceChoice
          offered={data?.preview_options ?? []}
          audience={audience}
          onChoose={(next) => {
            // The chips come from the answer for one audience. A category picked there may be
            // missing for the next audience and would leave an empty list, so the choice is
            // cleared in the same step.
            setAudience(next);
            setCategory('');
          }}
        />
        {!!data?.categories?.length && (
          <FilterChips
            label={translate('Kategorie pomocy')}
            options={data.categories}
            value={category}
            onValue={setCategory}
          />
        )}
        <p class="sr-only" aria-live="polite">
          {loading ? translate('Wczytywanie…') : data?.query && translate('Znalezione artykuły: {0}', shown.length)}
        </p>
      </div>

      {failed && (
        <ErrorState
          compact={!!data}
          text={errorText(error, translate('Nie udało się wczytać pomocy.'))}
          onRetry={reload}
        />
      )}
      {!data && !failed && <HelpArticlesSkeleton />}
      {data?.query && <SearchResults query={data.query} help={data} shown={shown} onReport={onReport} />}
      {data && !data.query && (
        <>
          {!category && (
            <ArticleSection featured title={translate('Polecane dla Ciebie')} articles={data.recommended ?? []} />
          )}
          <Categories help={data} shown={shown} />
          {isManager(user.role) && audience === 'self' && !category && <HelpArticleRatings />}
        </>
      )}
      {data && <HelpContactCard user={user} onReport={onReport} />}
    </>
  );
}

/**
 * What the server offers as previews is empty until the first answer arrives, while the chosen
 * audience is known from the start.
 */
interface AudienceProps {
  offered: readonly HelpPreviewAudience[];
  audience: HelpPreviewAudience;
  onChoose: (audience: HelpPreviewAudience) => void;
}

/**
 * Hidden only when there is nothing to choose and no preview is on. With no offers and the
 * audience 'parent', the select is still drawn with 'self' and 'parent', so the person can leave
 * the preview.
 */
function AudienceChoice({ offered, audience, onChoose }: AudienceProps) {
  // A preview keeps its way back, also while the server refuses it.
  if (offered.length <= 1 && audience === 'self') return null;
  // Built on each render so that the labels follow the current language; `as const` keeps the
  // values as literals instead of plain strings.
  const all = [
    { value: 'self', label: translate('Mojej roli') },
    { value: 'parent', label: translate('Rodziców') },
    { value: 'instructor', label: translate('Prowadzących') },
  ] as const;
  // The order is that of the list above, whatever order the server used. The current audience
  // stays in the options even when it is not offered, so the select has an entry for its value.
  const options = all.filter(({ value }) => value === 'self' || value === audience || offered.includes(value));
  return (
    <>
      <FilterBar>
        <FilterSelect label={translate('Pokaż pomoc dla')} options={options} value={audience} onValue={onChoose} />
      </FilterBar>
      {audience !== 'self' && (
        <Notice icon="Eye">
          {audience === 'parent'
            ? translate('Widzisz pomoc tak, jak widzą ją rodzice. Możesz przesłać link do artykułu w wiadomości.')
            : translate('Widzisz pomoc tak, jak widzą ją prowadzący.')}
        </Notice>
      )}
    </>
  );
}

/**
 * Takes the list already filtered by category, so a chosen category gives one group and no choice
 * gives one group for each category found. A group whose id is not among the loaded categories
 * shows the id as its title.
 */
function Categories({ help, shown }: { help: HelpOverview; shown: HelpArticleSummary[] }) {
  if (shown.length === 0) {
    return (
      <PanelEmptyState
        icon="BookOpen"
        title={translate('Brak artykułów w tej kategorii')}
        text={translate('Wybierz inną kategorię lub wyszukaj temat.')}
      />
    );
  }
  return (
    <>
      {groupsOf(shown, ({ category }) => category).map(([id, articles]) => (
        <ArticleSection
          key={id}
          title={help.categories?.find((one) => one.id === id)?.title ?? id}
          articles={articles}
        />
      ))}
    </>
  );
}
