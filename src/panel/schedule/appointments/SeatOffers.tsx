/*
 * Lists seat offers from the waiting list and lets the family accept or decline those still open.
 * `SeatOffers` reads the clock once and passes that moment to the rows, so the count in the
 * heading and the buttons below agree on which offers have run out. An answer goes up through
 * `onAnswer`, and its progress comes back as `busy`.
 */
import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import { type BootstrapData, dataIndex, type SeatOffer } from '../../../core/records';
import { formatTerm, useNow } from '../../../core/time';
import {
  AskFirst,
  Avatar,
  Block,
  Button,
  Icon,
  LinkButton,
  LoadingState,
  PanelEmptyState,
  Pill,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
  StatusPill,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import type { OfferAnswer } from './api';
import { offerOutcomes, offerState } from './seat-offer';

interface Props {
  offers: readonly SeatOffer[] | undefined;
  loading: boolean;
  data: BootstrapData;
  /** The name of the write under way: the answer and the offer's id. */
  busy: string;
  /**
   * The caller must name its write as the answer, a space and the offer's id, or the pressed
   * button will not show as busy.
   */
  onAnswer: (offer: SeatOffer, answer: OfferAnswer) => void;
}

/** Seats that came free in full groups, offered to the next on the waiting list. */
export function SeatOffers({ offers, loading, data, busy, onAnswer }: Props) {
  const now = useNow();
  // Counts by `offerState`, not by the stored status. Of three offers, one accepted, one offered
  // until an hour ago and one offered until tomorrow, just the last counts, so the pill says 1 and
  // turns amber.
  const open = (offers ?? []).filter((offer) => offerState(offer, now) === 'offered').length;
  return (
    <Block
      title={translate('Miejsca z listy oczekujących')}
      action={offers && <Pill tone={open > 0 ? 'amber' : 'muted'}>{translate('{0} do potwierdzenia', open)}</Pill>}
      note={
        <>
          {translate(
            'Miejsce jest zarezerwowane przez 24 godziny. Po odmowie lub upływie terminu oferta przechodzi do kolejnej osoby.',
          )}{' '}
          {open > 0 && translate('Opłaty za te zajęcia organizator nalicza według swojego cennika.')}
        </>
      }
    >
      {!offers && loading && <LoadingState rows={1} />}
      {offers?.length === 0 && (
        <PanelEmptyState
          compact
          icon="Users"
          title={translate('Bez ofert do potwierdzenia')}
          text={translate('Po zwolnieniu miejsca otrzymasz powiadomienie w panelu.')}
        />
      )}
      {!!offers?.length && (
        <RecordList slots="11.5em 4em">
          {offers.map((offer) => (
            <OfferRow key={offer.id} offer={offer} data={data} now={now} busy={busy} onAnswer={onAnswer} />
          ))}
        </RecordList>
      )}
    </Block>
  );
}

interface RowProps extends Pick<Props, 'data' | 'busy' | 'onAnswer'> {
  offer: SeatOffer;
  /**
   * Milliseconds since the epoch, as `offerState` compares it with `Date.parse`.
   */
  now: number;
}

function OfferRow({ offer, data, now, busy, onAnswer }: RowProps) {
  const { participants, groups } = dataIndex(data);
  // May be undefined when the data does not hold the participant. The row then shows an icon in
  // place of the avatar, and the question before declining uses a general word for the name.
  const child = participants.get(offer.participant_id);
  const group = distinctName(groups.get(offer.group_id)) || translate('Zajęcia');
  const state = offerState(offer, now);
  // Splits the row in two: an open offer gets the buttons, a settled one the status pill.
  // `offerOutcomes` has no entry for 'offered', so the pill must stay out of the open branch.
  const isOpen = state === 'offered';
  // Builds the props that both answer buttons share. While 'accept 7' is under way, every button
  // is disabled, so no second answer can be sent, but only the accept button of offer 7 is marked
  // busy.
  const answers = (answer: OfferAnswer) => ({
    disabled: !!busy,
    busy: busy === `${answer} ${offer.id}`,
    onClick: () => onAnswer(offer, answer),
  });
  // Accepting takes one press, whereas declining sits inside `AskFirst`, since the seat may then
  // go to somebody else. A price of 0 is falsy, so no price is shown for it.
  return (
    <RecordRow state={isOpen ? 'waiting' : undefined}>
      <RecordHead
        lead={child ? <Avatar id={child.id} name={child.name} size={36} /> : <Icon name="Users" />}
        title={group}
        detail={child?.name}
      />
      {/* Where a tariff is charged, the seat itself has no price. */}
      {!!offer.price && <RecordKey value={formatMoney(offer.price)} note={translate('opłata za zapis')} />}
      <RecordFacts>
        <RecordFact icon="Clock3">{translate('Potwierdź do {0}', formatTerm(offer.expires))}</RecordFact>
      </RecordFacts>
      <RecordFoot>
        {isOpen ? (
          <>
            <Button type="button" lead {...answers('accept')}>
              {translate('Potwierdź zapis')}
            </Button>
            <AskFirst
              subject={
                <>
                  <b>{child?.name ?? translate('Uczestnik')}</b> · {group}
                </>
              }
              loses={translate('Miejsce może przypaść kolejnej osobie.')}
            >
              <LinkButton danger {...answers('decline')}>
                {translate('Odrzuć')}
              </LinkButton>
            </AskFirst>
          </>
        ) : (
          <StatusPill states={offerOutcomes} status={state} />
        )}
      </RecordFoot>
    </RecordRow>
  );
}
