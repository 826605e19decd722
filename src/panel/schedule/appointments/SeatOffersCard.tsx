/*
 * Shows seat offers as a card, with a count of those still open and two buttons on each of them.
 * `SeatOffersCard` takes the time once and shares it with its rows, so the count and the buttons
 * change over together. Both judge an offer by `offerState`, which treats one past its time as
 * expired whatever the stored status says.
 */
import { formatMoney } from '../../../core/money';
import { type BootstrapData, dataIndex, type SeatOffer } from '../../../core/records';
import { formatDate, formatTime, useNow } from '../../../core/time';
import { Button, EmptyState, Icon, Pill, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { offerOutcome, offerState } from './seat-offer';

/**
 * The words also form the start of the `busy` name, so changing one here means changing it where
 * that name is set.
 */
type Answer = 'accept' | 'decline';

interface Props {
  offers: readonly SeatOffer[] | undefined;
  loading: boolean;
  data: BootstrapData;
  /**
   * Made of the answer, a space and the offer's id, such as 'decline 7'; it must match what
   * `OfferRow` builds.
   */
  busy: string;
  onAnswer: (offer: SeatOffer, answer: Answer) => void;
}

/** Seats that came free in full groups, offered to the next on the waiting list. */
export function SeatOffersCard({ offers, loading, data, busy, onAnswer }: Props) {
  const now = useNow();
  // While `offers` is undefined the count is 0, but the pill is held back until the list is there,
  // so nobody reads a zero that merely means not loaded.
  const open = (offers ?? []).filter((offer) => offerState(offer, now) === 'offered').length;
  return (
    <section class="card">
      <header class="card-head apt-offers">
        <div>
          <h2>{translate('Miejsca z listy oczekujących')}</h2>
          <p>
            {translate(
              'Miejsce jest zarezerwowane przez 24 godziny. Po odmowie lub upływie terminu oferta przechodzi do kolejnej osoby.',
            )}
          </p>
        </div>
        {offers && <Pill tone={open > 0 ? 'amber' : 'muted'}>{translate('{0} do potwierdzenia', open)}</Pill>}
      </header>
      {!offers && loading && <Skeleton shape="rows" count={1} />}
      {offers?.length === 0 && (
        <EmptyState
          icon="Users"
          title={translate('Bez ofert do potwierdzenia')}
          text={translate('Po zwolnieniu miejsca otrzymasz powiadomienie w panelu.')}
        />
      )}
      <ul class="apt-rows">
        {offers?.map((offer) => (
          <OfferRow key={offer.id} offer={offer} data={data} now={now} busy={busy} onAnswer={onAnswer} />
        ))}
      </ul>
    </section>
  );
}

interface RowProps extends Pick<Props, 'data' | 'busy' | 'onAnswer'> {
  offer: SeatOffer;
  now: number;
}

function OfferRow({ offer, data, now, busy, onAnswer }: RowProps) {
  // Both lookups may miss. A group then shows the general word for a class, while a missing
  // participant is filtered out before joining, so the line starts with the price and not with a
  // stray separator.
  const { participants, groups } = dataIndex(data);
  const state = offerState(offer, now);
  // Undefined stands for an offer that can still be answered and makes the row below show the
  // buttons in place of the pill.
  const outcome = state === 'offered' ? undefined : offerOutcome(state);
  // Both buttons are disabled during any write, so two answers cannot overlap. The `busy` mark
  // goes to the one whose answer and offer id match: 'accept 7' marks neither the decline button
  // of 7 nor the accept button of 8.
  const button = (answer: Answer, label: string) => (
    <Button
      type="button"
      secondary={answer === 'decline'}
      disabled={!!busy}
      busy={busy === `${answer} ${offer.id}`}
      onClick={() => onAnswer(offer, answer)}
    >
      {label}
    </Button>
  );
  return (
    <li class="row">
      <Icon name="Users" />
      <div class="grow">
        <b>{groups.get(offer.group_id)?.name ?? translate('Zajęcia')}</b>
        <small>
          {[participants.get(offer.participant_id)?.name, formatMoney(offer.price)].filter(Boolean).join(' · ')}
        </small>
        <small>{translate('Potwierdź do {0}', `${formatDate(offer.expires)} · ${formatTime(offer.expires)}`)}</small>
      </div>
      {outcome ? (
        <Pill tone={outcome.tone}>{translate(outcome.label)}</Pill>
      ) : (
        <div class="apt-actions">
          {button('accept', translate('Potwierdź zapis'))}
          {button('decline', translate('Odrzuć'))}
        </div>
      )}
    </li>
  );
}
