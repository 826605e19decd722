/*
 * Lets a family search the published offer, mark favorites, read details and ask for an
 * enrollment. The offers come from the shared data and the clock, while seats and favorites come
 * from `useStanding`; one query narrows them into the results, and the featured offers appear only
 * while nothing is searched or filtered. A single dialog state holds the filters, the details or
 * the enrollment form, so opening one replaces another. Favorites are saved through `saving`,
 * whereas an enrollment reports its outcome to its own dialog.
 */
import { useMemo } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useForm, useOpened } from '../../../core/hooks';
import { type BootstrapData, dataIndex } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { useNow } from '../../../core/time';
import {
  Block,
  Button,
  LinkButton,
  LongList,
  PanelEmptyState,
  RecordGrid,
  ScreenHeader,
  ScreenOutcome,
} from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { type EnrollmentRequest, requestEnrollment } from './api';
import { CategoryChips } from './CategoryChips';
import { offerCategoryIcon, offersInCategory } from './categories';
import { EnrollmentDialog } from './EnrollmentDialog';
import { FeaturedOffers } from './FeaturedOffers';
import { FilterSheet } from './FilterSheet';
import { activeFilters, featuredOffers, matchingOffers, type Query, wholeOffer } from './filters';
import { FeaturedOfferCard, type OfferCardProps, OfferResultCard } from './OfferCards';
import { OfferDetailsDialog } from './OfferDetailsDialog';
import { OtherWays } from './OtherWays';
import { freeSeats, type Offer, publishedOffers } from './offer';
import { SearchRow } from './SearchRow';
import { useStanding } from './standing';
import './discovery.css';

/**
 * The filters need no offer, the other two kinds do; checking `kind` gives access to `offer`.
 */
type OpenDialog = { kind: 'filters' } | { kind: 'details' | 'enroll'; offer: Offer };

/** The organization's offer as a family searches it. The server decides every enrollment; the screen only asks. */
export function FamilyDiscovery({ data, act }: { data: BootstrapData; act: Act }) {
  const saving = useAction();
  const { standing, error: loadError, reload, toggleFavorite } = useStanding(data);
  // Holds the search text, the category, the filters and the order together, so that `change` can
  // be handed to the search row, the chips and the sheet alike.
  const { form: query, change } = useForm<Query>({ ...wholeOffer, order: 'next' });
  const { dialog, open, close } = useOpened<OpenDialog>();

  const now = useNow();
  // The clock is a dependency as well, so the list is worked out again as time passes, even when
  // the data stays the same.
  const offers = useMemo(() => publishedOffers(data, now), [data, now]);
  const categories = useMemo(() => data.categories ?? [], [data]);
  const participants = data.participants ?? [];
  const results = matchingOffers(offers, categories, standing, query);
  // A chosen category alone does not hide the featured offers; they are narrowed to it below.
  const isBrowsing = !query.search && activeFilters(query).length === 0;
  // While the seats are still loading, offers may be featured. Once loading has failed without any
  // seats known, they are not.
  const mayFeature = isBrowsing && (standing.seats || loadError === undefined);
  const featured = mayFeature ? featuredOffers(offersInCategory(offers, categories, query.category), standing) : [];
  const busy = !!saving.busy;
  // The fee and the dates in an open dialog follow the shared data.
  const current = (offer: Offer) => offers.find(({ group }) => group.id === offer.group.id) ?? offer;

  // The screen shows one message for both kinds of failure, so one button has to clear the failed
  // saving and load the standing again. It does not repeat the favorite that failed.
  const retry = () => {
    saving.clear();
    void reload();
  };
  const openForm = (offer: Offer) => open({ kind: 'enroll', offer });
  // The dialog closes only after the request has succeeded. A rejection skips `close` and passes
  // on to the form that awaits it, where the choices are still in place.
  const enroll = async (request: EnrollmentRequest) => {
    await requestEnrollment(act, request);
    close();
  };
  // Gives featured cards and result cards the same data and actions. `busy` is shared, so saving
  // one favorite marks every card as busy.
  const card = (offer: Offer): OfferCardProps => ({
    offer,
    seats: freeSeats(standing, offer),
    isFavorite: standing.favorites.includes(offer.group.id),
    busy,
    onFavorite: () => saving.run(() => toggleFavorite(offer.group.id)),
    onDetails: () => open({ kind: 'details', offer }),
    onEnroll: () => openForm(offer),
  });

  // The featured block is keyed by category and so starts anew when that changes. `LongList` gets
  // the whole query as text, a value that differs whenever any part of the query does. In the
  // enrollment dialog only a count of exactly 0 means full, so unknown seats do not tick the
  // waiting list in advance. Enrolling from the details swaps that dialog for the form.
  return (
    <div class="screen fd">
      <ScreenHeader title={translate('Odkrywaj')} subtitle={translate('Znajdź zajęcia, które rozwijają pasje')} />
      <ScreenOutcome
        error={failureText(saving.error ?? loadError)}
        notice=""
        busy={busy}
        action={<LinkButton onClick={retry}>{translate('Spróbuj ponownie')}</LinkButton>}
      />
      <Block>
        <SearchRow query={query} onChange={change} onOpenFilters={() => open({ kind: 'filters' })} />
        <CategoryChips
          offers={offers}
          categories={categories}
          value={query.category}
          onValue={(category) => change({ category })}
        />
      </Block>

      {featured.length > 0 && (
        <FeaturedOffers key={query.category}>
          {featured.map((offer) => (
            <FeaturedOfferCard
              key={offer.group.id}
              {...card(offer)}
              icon={offerCategoryIcon(categories, offer.group.category)}
            />
          ))}
        </FeaturedOffers>
      )}

      <Block
        title={translate('Dopasowane możliwości')}
        action={
          <p class="sub" role="status">
            {plural(results.length, 'propozycja', 'propozycje', 'propozycji')}
          </p>
        }
      >
        {results.length === 0 ? (
          <PanelEmptyState
            icon="SearchX"
            title={translate('Zmień kierunek poszukiwań')}
            text={translate('Spróbuj innego wieku, dnia lub kategorii. Zapisane zajęcia pozostają w Twoim koncie.')}
            action={
              <Button type="button" secondary onClick={() => change(wholeOffer)}>
                {translate('Pokaż wszystkie zajęcia')}
              </Button>
            }
          />
        ) : (
          <RecordGrid>
            <LongList
              rows={results}
              choice={JSON.stringify(query)}
              draw={(offer) => <OfferResultCard key={offer.group.id} {...card(offer)} />}
            />
          </RecordGrid>
        )}
      </Block>
      <OtherWays />

      {dialog?.kind === 'filters' && (
        <FilterSheet
          query={query}
          participants={participants}
          favoriteCount={standing.favorites.length}
          resultCount={results.length}
          onChange={change}
          onClose={close}
        />
      )}
      {dialog?.kind === 'details' && (
        <OfferDetailsDialog
          offer={current(dialog.offer)}
          rooms={dataIndex(data).rooms}
          onEnroll={() => openForm(dialog.offer)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'enroll' && (
        <EnrollmentDialog
          group={current(dialog.offer).group}
          isFull={freeSeats(standing, dialog.offer) === 0}
          // Without a class in the whole offer, the timetable may not have come.
          isIdle={!current(dialog.offer).dates.length && offers.some(({ dates }) => dates.length)}
          participants={participants}
          onSend={enroll}
          onClose={close}
        />
      )}
    </div>
  );
}
