/*
 * Draws two blocks for the day of play from the tournament in the props. The first lists the
 * matches of one round and asks through `onOpen` for the slot of a match. The second lists the
 * entrants and passes a mark to `onAction` as a function, together with the words for its success.
 * The picked round is the one thing kept here, so a new slot or mark shows once the parent hands
 * down a changed tournament.
 */
import { useState } from 'preact/hooks';
import { entryOf } from '../../../core/tables';
import { Block, Button, FilterSelect, PanelEmptyState, Row, type StatusLook, StatusPill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { checkIn } from './api';
import { mayOpenSlot } from './desk-rules';
import { entrantLabels, pairLabel } from './labels';
import { MatchSlotLabel } from './MatchCard';
import type { DeskProps } from './page';

/**
 * `awaited` is what StartList puts in for an entrant without a mark. It shares the gold tone with
 * `absent`, so the words alone tell the two apart.
 */
const checkinLabels: Record<string, StatusLook> = {
  present: { label: text('Obecny na zawodach'), tone: 'green' },
  absent: { label: text('Nieobecny na zawodach'), tone: 'gold' },
  awaited: { label: text('Oczekuje na odprawę'), tone: 'gold' },
};

/**
 * The state to send and the words on its button, in the order of the buttons. `as const` keeps the
 * states as literal types, which `checkIn` is called with.
 */
const marks = [
  ['present', text('Oznacz obecność')],
  ['absent', text('Oznacz nieobecność')],
] as const;

/** The day of the competition: where and when each match is played, and who has come. */
export function TournamentOperationsDesk(props: DeskProps) {
  return (
    <>
      <Slots {...props} />
      <StartList {...props} />
    </>
  );
}

function Slots({ tournament, busy, onOpen }: DeskProps) {
  const [picked, setPicked] = useState('1');
  // Strings, because the filter works with string values: 3 rounds give '1', '2' and '3'. A
  // missing count gives an empty list, which also hides the filter.
  const rounds = Array.from({ length: tournament.rounds ?? 0 }, (_, index) => String(index + 1));
  // The pick can outlive its round: with '4' picked and a new draw of 3 rounds, round 1 is shown.
  // `picked` itself stays '4'.
  const round = rounds.includes(picked) ? picked : '1';
  // A bye gets no row, and a round with nothing but byes shows the empty state.
  const matches = tournament.matches.filter((match) => String(match.round) === round && match.status !== 'bye');
  const labelOf = entrantLabels(tournament.entrants);
  return (
    <Block
      title={translate('Obiekty i sędziowie')}
      note={translate('Terminarz używa czasu polskiego. System sprawdza kolizje obiektów, sędziów i zawodników.')}
      action={
        rounds.length > 0 && (
          <FilterSelect
            label={translate('Runda')}
            value={round}
            onValue={setPicked}
            options={rounds.map((value) => ({ value, label: value }))}
          />
        )
      }
    >
      {matches.length === 0 ? (
        <PanelEmptyState
          icon="CalendarDays"
          title={translate('Brak meczów w tej rundzie')}
          text={translate('Wygeneruj drabinkę lub terminarz ligi, aby rozdzielić obiekty i sędziów.')}
        />
      ) : (
        <ul class="card rows">
          {matches.map((match) => (
            <Row
              key={match.id}
              title={pairLabel(match, labelOf)}
              detail={<MatchSlotLabel match={match} withOfficial />}
              actions={
                mayOpenSlot(tournament, match) && (
                  <Button
                    secondary
                    small
                    lead={!match.schedule}
                    disabled={busy}
                    onClick={() => onOpen({ kind: 'slot', matchId: match.id })}
                  >
                    {translate(match.schedule ? 'Zmień termin meczu' : 'Ustal termin meczu')}
                  </Button>
                )
              }
            />
          ))}
        </ul>
      )}
    </Block>
  );
}

function StartList({ tournament, busy, onAction }: DeskProps) {
  const { entrants, checkins, can_checkin } = tournament;
  return (
    <Block
      title={translate('Lista startowa i obecność')}
      note={translate('Oznacz zawodników lub drużyny przy odprawie zawodów.')}
    >
      {entrants.length > 0 && (
        <ul class="card rows">
          {entrants.map(({ id, label }) => {
            // Undefined without a mark: the pill then falls back to `awaited` and neither button
            // is held back by the state. Once it is 'present', that button is disabled and the
            // other stays open, so a mark can be switched here but not removed.
            const state = entryOf(checkins ?? {}, id)?.state;
            return (
              <Row
                key={id}
                title={label}
                actions={
                  can_checkin &&
                  marks.map(([mark, words]) => (
                    <Button
                      key={mark}
                      secondary
                      small
                      disabled={busy || mark === state}
                      onClick={() =>
                        onAction(() => checkIn(tournament, id, mark), translate('Zapisano obecność na zawodach.'))
                      }
                    >
                      {translate(words)}
                    </Button>
                  ))
                }
                detail={<StatusPill states={checkinLabels} status={state ?? 'awaited'} />}
              />
            );
          })}
        </ul>
      )}
    </Block>
  );
}
