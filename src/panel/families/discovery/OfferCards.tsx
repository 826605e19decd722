/*
 * Draws an offer as a card in two forms, one for the featured rail and one for the list of
 * results. Both are put together from the same parts: labels over the photo, the terms with the
 * price and seats, and the two actions. The cards hold no state and hand every press to the
 * callbacks in their props. An unknown number of seats is a state of its own, different from zero,
 * and the parts must keep the two apart.
 */
import type { ComponentChildren } from 'preact';
import { classPlaceText } from '../../../core/class-place';
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import type { Group } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDate, formatHours, shortDay } from '../../../core/time';
import {
  Button,
  categoryPhotoKeys,
  classNames,
  Icon,
  IconButton,
  Pill,
  RecordCard,
  RecordCover,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
  StoredIcon,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { categoryTone } from '../classes';
import { audienceText, type Offer } from './offer';

export interface OfferCardProps {
  offer: Offer;
  /** Undefined until they are known. */
  seats: number | undefined;
  isFavorite: boolean;
  /**
   * Disables only the heart button; the details and enrolment buttons do not look at it.
   */
  busy: boolean;
  onFavorite: () => void;
  onDetails: () => void;
  onEnroll: () => void;
}

/** Until seats are known it only keeps its place: another group may come there. */
export function FeaturedOfferCard({ icon, ...card }: OfferCardProps & { icon: string }) {
  // The strict comparison matters: a full group has 0 seats, which is a known value and must not
  // be drawn as a skeleton.
  return (
    <RecordCard className={classNames('fd-card', card.seats === undefined && 'ov-skeleton')}>
      <RecordCover photo={photoOf(card.offer.group)} size="280px">
        <CoverLabels {...card}>
          <StoredIcon name={icon} size={13} />
        </CoverLabels>
      </RecordCover>
      <Terms {...card} dayFormat={shortDay} />
      <Actions {...card} />
    </RecordCard>
  );
}

export function OfferResultCard(card: OfferCardProps) {
  const { group } = card.offer;
  return (
    <RecordCard className="fd-card">
      <RecordCover photo={photoOf(group)} alt={translate('Zajęcia {0} — zdjęcie ilustracyjne', group.category ?? '')}>
        <CoverLabels {...card} />
      </RecordCover>
      <Terms {...card} />
      <Actions {...card}>
        <Icon name="ArrowRight" size={16} />
      </Actions>
    </RecordCard>
  );
}

/**
 * The group's own image wins, then the photo key of its category, then "sport". With `||` an empty
 * image string falls through as well, which `??` would not allow.
 */
const photoOf = ({ image, category }: Group) => image || entryOf(categoryPhotoKeys, category) || 'sport';

/**
 * The parts take the whole card's props, so a card can spread them on; `children` lets each form
 * add its own icon.
 */
type PartProps = OfferCardProps & { children?: ComponentChildren };

/** The children stand before the category's name. */
function CoverLabels({ offer: { group, isNew }, isFavorite, busy, onFavorite, children }: PartProps) {
  return (
    <>
      <p class="pill-row">
        {group.category && (
          <Pill tone={categoryTone(group.category)}>
            {children}
            {group.category}
          </Pill>
        )}
        {isNew && <Pill tone="gold">{translate('Nowość')}</Pill>}
      </p>
      <IconButton
        className="fd-heart push"
        icon="Heart"
        label={
          isFavorite ? translate('Usuń z zapisanych: {0}', group.name) : translate('Zapisz zajęcia: {0}', group.name)
        }
        aria-pressed={isFavorite}
        disabled={busy}
        onClick={onFavorite}
      />
    </>
  );
}

function Terms({ offer, seats, dayFormat }: OfferCardProps & { dayFormat?: Intl.DateTimeFormatOptions }) {
  const { group, dates, room } = offer;
  // `publishedOffers` sorts the dates, so the first is the next class. It is undefined for a group
  // without coming dates, and a text then stands in for the date.
  const next = dates[0]?.start;
  // A price that is missing or 0 leaves out both the amount and its note, while the seats are
  // shown either way.
  return (
    <>
      <RecordHead eyebrow={audienceText(group)} title={group.name} />
      <RecordFacts>
        <RecordFact icon="CalendarDays">
          {next ? joinFacts(formatDate(next, dayFormat), formatHours(next)) : translate('Terminy w przygotowaniu')}
        </RecordFact>
        <RecordFact icon="MapPin">{classPlaceText(group, room)}</RecordFact>
      </RecordFacts>
      {/* Where a rate is charged, the group itself has no price. */}
      <RecordKey
        value={group.price ? formatMoney(group.price) : undefined}
        note={!!group.price && translate('opłata za zapis')}
        pill={<Seats seats={seats} />}
      />
    </>
  );
}

function Seats({ seats }: { seats: number | undefined }) {
  // This test must stay apart from the one for 0: a plain falsy check would announce a waiting
  // list while the seats are still loading.
  if (seats === undefined) return <Pill tone="muted">{translate('Sprawdzanie miejsc…')}</Pill>;
  if (seats === 0) return <Pill tone="amber">{translate('Lista oczekujących')}</Pill>;
  return <Pill tone="green">{translate('Wolne miejsca: {0}', seats)}</Pill>;
}

/** The children stand behind the words of the leading button. */
function Actions({ seats, onDetails, onEnroll, children }: PartProps) {
  // Enrolment waits until the seats are known. At 0 seats the button stays enabled, because the
  // card then offers the waiting list.
  return (
    <RecordFoot>
      <Button type="button" secondary small onClick={onDetails}>
        {translate('Szczegóły')}
      </Button>
      <Button type="button" lead className="push" disabled={seats === undefined} onClick={onEnroll}>
        {translate('Zapisz się')}
        {children}
      </Button>
    </RecordFoot>
  );
}
