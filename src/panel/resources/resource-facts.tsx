/*
 * Picks, by resource kind, the component that fills a card below its head. A caller asks
 * `resourceFacts` for it and renders the result with one row and the card list they share. The
 * components read counts, today's date and the editable flag from that list, and their buttons
 * hand `list.open` a typed description of the dialog to show, so no dialog state lives here. Text
 * that is too long for its box is measured after rendering to decide whether it takes keyboard
 * focus.
 */
import type { ComponentType } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { beginningOf, joinFacts } from '../../core/facts';
import { formatMoney } from '../../core/money';
import type { BootstrapData } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { formatDate, formatDayRange, warsawDayKey } from '../../core/time';
import { Icon, type IconName, LinkButton, Pill, ProgressBar, RecordFact, RecordFacts, RecordFoot } from '../../ui';
import { plural, translate } from '../../ui/translation';
import { AcceptancePill } from '../families';
import { type CardList, isAccepted, placesText } from './card-list';
import type { ResourceRow } from './list-search';

/**
 * Ties the row type to the kind: the element type of the bootstrap collection with the same name.
 * `NonNullable` is needed because a collection may be absent from the data.
 */
interface FactsProps<Kind extends ResourceKind> {
  row: NonNullable<BootstrapData[Kind]>[number];
  list: CardList;
}

/** What a card shows below its head. Charges stand as rows, and other kinds have screens of their own. */
const facts: { [Kind in ResourceKind]?: ComponentType<FactsProps<Kind>> } = {
  participants: ParticipantFacts,
  groups: GroupFacts,
  // A program without a description gets no paragraph at all, because `Excerpt` returns null for
  // empty text.
  programs: ({ row }) => <Excerpt>{row.description}</Excerpt>,
  // Empty parts are dropped before joining, so a branch with a city and no address shows the city
  // alone, without a leading comma.
  branches: ({ row }) => <OneFact icon="MapPin">{[row.address, row.city].filter(Boolean).join(', ')}</OneFact>,
  rooms: ({ row }) => <OneFact icon="MapPin">{`${translate('Pojemność: ')}${row.capacity}`}</OneFact>,
  staff: ({ row }) => <OneFact icon="Mail">{row.email}</OneFact>,
  documents: DocumentFacts,
  events: EventFacts,
};

/**
 * The kind is known only at run time, so the cast gives up the link between kind and row type. The
 * caller has to pass a row of the same kind, and has to handle undefined for kinds that have no
 * entry.
 */
export function resourceFacts(kind: ResourceKind) {
  return facts[kind] as ComponentType<{ row: ResourceRow; list: CardList }> | undefined;
}

/**
 * A participant without an entry in `byParticipant` counts as having 0 active groups.
 */
function ParticipantFacts({ row, list }: FactsProps<'participants'>) {
  return (
    <>
      <div class="res-details">
        <RecordFacts look="line">
          <RecordFact icon="Cake">{formatDate(row.birth_date)}</RecordFact>
          <RecordFact>
            {plural(list.places.byParticipant.get(row.id) ?? 0, 'aktywna grupa', 'aktywne grupy', 'aktywnych grup')}
          </RecordFact>
        </RecordFacts>
        {row.notes && <p class="sub res-text">{row.notes}</p>}
      </div>
      <RecordFoot>
        <ParticipantProfileButton row={row} list={list} />
      </RecordFoot>
    </>
  );
}

/**
 * Passes on only the participant's id, where the group, document and event links hand over the
 * whole row.
 */
function ParticipantProfileButton({ row, list }: FactsProps<'participants'>) {
  return (
    <LinkButton
      icon="ContactRound"
      aria-haspopup="dialog"
      aria-label={translate('Profil i historia: {0}', row.name)}
      onClick={() => list.open({ type: 'profile', participantId: row.id })}
    >
      {translate('Profil i historia')}
    </LinkButton>
  );
}

/**
 * Without `byGroup` the number of taken places is unknown, which differs from zero. The card then
 * shows the bare capacity and leaves out the progress bar and the link to the enrolments.
 */
function GroupFacts({ row, list }: FactsProps<'groups'>) {
  const { byGroup } = list.places;
  // A group missing from an existing map has nobody enrolled. With 6 of 8 places taken the bar
  // stands at 0.75; a capacity of 0 gives a full bar instead of a division by zero.
  const taken = byGroup?.get(row.id) ?? 0;
  return (
    <>
      <div class="res-details">
        <PlacesAndPrice places={byGroup ? placesText(row, taken, list.data) : allPlaces(row)} price={row.price} />
        {byGroup && <ProgressBar value={row.capacity > 0 ? taken / row.capacity : 1} max={1} />}
        {row.description && <p class="sub res-text">{row.description}</p>}
      </div>
      <RecordFoot>
        <Pill tone={row.published ? 'green' : 'gold'}>
          {translate(row.published ? 'Oferta opublikowana' : 'Oferta prywatna')}
        </Pill>
        {byGroup && (
          <CardLink whose={row.name} onClick={() => list.open({ type: 'group', group: row })}>
            {translate('Uczestnicy i zapisy')}
          </CardLink>
        )}
      </RecordFoot>
    </>
  );
}

/**
 * The acceptance pill appears only where the list can't be edited, for readers who accept
 * documents themselves.
 */
function DocumentFacts({ row, list }: FactsProps<'documents'>) {
  return (
    <>
      <p class="sub res-text">{beginningOf(row.body ?? '', 200)}</p>
      <RecordFoot>
        {!list.editable && (
          <AcceptancePill document={{ required: row.required, current_accepted: isAccepted(row, list.data) }} />
        )}
        <span class="sub num">{`${translate('Wersja ')}${row.version}`}</span>
        <CardLink whose={row.name} onClick={() => list.open({ type: 'document', document: row })}>
          {translate('Przeczytaj dokument')}
        </CardLink>
      </RecordFoot>
    </>
  );
}

/**
 * The whole capacity, whether or not places are taken.
 */
const allPlaces = ({ capacity }: { capacity: number }) => plural(capacity, 'miejsce', 'miejsca', 'miejsc');

/**
 * Booking is offered by day, not by hour: an event whose last day equals `list.today` keeps its
 * link. An end that yields no day key falls back to today and so passes the same test. The private
 * pill needs `published` to be exactly false; an undefined value shows none.
 */
function EventFacts({ row, list }: FactsProps<'events'>) {
  return (
    <>
      <p class="sub res-text">{row.description}</p>
      <div class="res-details">
        <OneFact icon="CalendarDays">{formatDayRange(row.start, row.end)}</OneFact>
        <PlacesAndPrice places={joinFacts(allPlaces(row), row.location)} price={row.price} />
      </div>
      <RecordFoot>
        {row.published === false && <Pill tone="gold">{translate('Oferta prywatna')}</Pill>}
        {(warsawDayKey(row.end) || list.today) >= list.today && (
          <CardLink whose={row.name} onClick={() => list.open({ type: 'booking', event: row })}>
            {translate('Zapisz uczestnika')}
          </CardLink>
        )}
      </RecordFoot>
    </>
  );
}

function OneFact({ icon, children }: { icon: IconName; children?: string }) {
  return (
    <RecordFacts>
      <RecordFact icon={icon}>{children}</RecordFact>
    </RecordFacts>
  );
}

/**
 * Takes the places as finished text, since groups may count the taken ones and events add their
 * location.
 */
function PlacesAndPrice({ places, price }: { places: string; price: number }) {
  return (
    <RecordFacts look="line">
      <RecordFact>{places}</RecordFact>
      <RecordFact>
        <b class="amount">{formatMoney(price)}</b>
      </RecordFact>
    </RecordFacts>
  );
}

/** A long text in a window of its own, which the keyboard can reach once there is something to scroll. */
function Excerpt({ children }: { children?: string }) {
  const box = useRef<HTMLParagraphElement>(null);
  const [scrolls, setScrolls] = useState(false);
  // A layout effect runs before the browser paints, so the paragraph doesn't first appear without
  // its tab stop. It measures again when the text changes.
  useLayoutEffect(() => {
    // The ref is null when there was no text to render. Content 180 pixels high in a box of 120
    // scrolls; equal heights don't.
    if (box.current) setScrolls(box.current.scrollHeight > box.current.clientHeight);
  }, [children]);
  // Has to stay below the hooks, which must run in the same order on each render, with or without
  // text.
  if (!children) return null;
  return (
    <p ref={box} class="sub res-text res-excerpt" tabIndex={scrolls ? 0 : undefined}>
      {children}
    </p>
  );
}

/**
 * The label repeats the visible words and adds the card's name, so that equal links on different
 * cards can be told apart when read aloud.
 */
function CardLink({ whose, onClick, children }: { whose: string; onClick: () => void; children: string }) {
  return (
    <LinkButton className="push" aria-label={`${children}: ${whose}`} onClick={onClick}>
      {children}
      <Icon name="ArrowRight" size={16} className="go" />
    </LinkButton>
  );
}
