/*
 * Draws the public catalogue: a search form above a grid of offers. The two texts live in
 * `useForm` and the category in a state of its own; `searchCatalog` reads all three when a search
 * runs. One answer brings both the offers and the categories to choose from, so the select depends
 * on the last search. Sending the form calls `reload`, and the new answer then flows back into the
 * grid and the select.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { errorText } from '../../core/api';
import { useDocumentTitle, useForm, useLoad } from '../../core/hooks';
import { Button, EmptyState, ErrorNote, Icon, Logo, LongList, SelectField, TextField } from '../../ui';
import { plural, translate } from '../../ui/translation';
import { EntryFee, OfferCard } from '../portal/OfferCard';
import { type CategoryOption, type PublicOffer, searchCatalog } from './api';
import '../portal/portal.css';
import './catalogue.css';

/** The published classes of all organizations. It searches only when its form is sent. */
export function PublicCatalog() {
  // The title is translated while drawing, so it follows the language in use at that time.
  useDocumentTitle(translate('Odkrywaj zajęcia'));
  const { form, field } = useForm({ q: '', city: '' });
  // The whole option is kept and not just its value, because its name is still needed when a later
  // answer no longer lists it. Undefined stands for all categories.
  const [category, setCategory] = useState<CategoryOption>();
  // The key stays the same whatever is typed or chosen, so editing a field does not start a search
  // by itself. Without a category an empty string is sent.
  const catalog = useLoad(() => searchCatalog(form.q, form.city, category?.value ?? ''), { key: 'catalog' });
  // Empty before the first answer as well as after a search without results. The empty state
  // covers both and tells them apart by `catalog.loading`, which changes its title.
  const offers = catalog.data?.items ?? [];
  // The server may leave the categories out or send null; the select then offers just the "all"
  // entry and the category already chosen, if there is one.
  const listed = catalog.data?.categories ?? [];
  // What is sent with the next search must be seen, and can be cleared.
  const categories = category && !listed.some(({ value }) => value === category.value) ? [...listed, category] : listed;
  // With 'dance' chosen and an answer that lists just 'music', the select offers 'music' and then
  // 'dance', so the filter in force stays visible. Choosing the empty entry finds no option and
  // sets the category back to undefined.
  const search = (event: Event) => {
    // Otherwise the browser would send the form itself and load the page anew, losing what is held
    // in state.
    event.preventDefault();
    void catalog.reload();
  };

  // An error is drawn above the results and does not replace them: offers at hand stay in the
  // grid, and without any the empty state stands below the note. The grid is marked busy while a
  // search runs.
  return (
    <div class="portal catalogue">
      <header>
        <Logo />
        <Link href="/logowanie" className="portal-link">
          {translate('Zaloguj się')}
        </Link>
        <Button secondary href="/rejestracja">
          {translate('Dla organizatorów')}
          <Icon name="ArrowRight" size={18} />
        </Button>
      </header>
      <main>
        <div class="catalogue-head">
          <p class="eyebrow">{translate('ORVANO DISCOVER')}</p>
          <h1>{translate('Odkryj coś, co Cię inspiruje.')}</h1>
          <p>{translate('Publiczne oferty organizacji, które wyraziły zgodę na publikację.')}</p>
        </div>
        <div class="catalogue-body">
          <search>
            <form class="catalogue-search" onSubmit={search}>
              <TextField
                label={translate('Szukaj zajęć')}
                name="q"
                placeholder={translate('Języki, taniec, robotyka…')}
                {...field('q')}
              />
              <TextField
                label={translate('Miasto')}
                name="city"
                placeholder={translate('Gdzie chcesz się rozwijać?')}
                {...field('city')}
              />
              <SelectField
                label={translate('Kategoria')}
                name="category"
                value={category?.value ?? ''}
                onValue={(chosen) => setCategory(categories.find(({ value }) => value === chosen))}
                options={categories.map(({ value, name }) => ({ value, label: name }))}
              >
                <option value="">{translate('Wszystkie')}</option>
              </SelectField>
              <Button disabled={catalog.loading}>
                <Icon name="Search" size={17} />
                {translate('Szukaj')}
              </Button>
            </form>
          </search>
          {catalog.error !== undefined && <ErrorNote>{errorText(catalog.error)}</ErrorNote>}
          {offers.length > 0 ? (
            <div class="portal-grid" aria-busy={catalog.loading}>
              <LongList rows={offers} draw={(offer) => <Offer key={offer.id} offer={offer} />} />
            </div>
          ) : (
            <EmptyState
              icon="Search"
              title={translate(catalog.loading ? 'Szukamy nowych możliwości…' : 'Jeszcze więcej pasji już wkrótce')}
              text={translate('W tym widoku nie ma obecnie opublikowanych ofert spełniających kryteria.')}
            />
          )}
        </div>
        <footer class="portal-foot">
          <Logo />
          <Link href="/polityka-prywatnosci" className="portal-link">
            {translate('Prywatność')}
          </Link>
          <Link href="/kontakt" className="portal-link">
            {translate('Kontakt')}
          </Link>
        </footer>
      </main>
    </div>
  );
}

/**
 * One card of the grid. The organization's slug is encoded because it becomes a single segment of
 * the link's path, where a slash or a question mark would change the address.
 */
function Offer({ offer }: { offer: PublicOffer }) {
  // Zero free places are still shown, since the check is for a number and not for a truthy value;
  // null or a missing count shows nothing. A price of 0 leaves the fee out.
  return (
    <OfferCard
      image={offer.image}
      category={offer.category}
      action={translate('Przejdź do zapisów')}
      terms={
        <>
          {typeof offer.available === 'number' && (
            <span>{plural(offer.available, 'wolne miejsce', 'wolne miejsca', 'wolnych miejsc')}</span>
          )}
          {!!offer.price && <EntryFee price={offer.price} />}
        </>
      }
    >
      <h2>{offer.name}</h2>
      <Link href={`/organizator/${encodeURIComponent(offer.slug)}`} className="grow-target">
        {offer.organization}
      </Link>
      <p>{offer.description}</p>
    </OfferCard>
  );
}
