/*
 * Draws the head of the tournament page: a banner with the facts about it, and below that the
 * buttons that move it through its stages. Which buttons show follows from the status, the counts
 * and the rights carried by the tournament itself. Steps that can be taken back easily run at once
 * through runStep, while the others open a dialog through onOpen. The busy flag from the page
 * disables the stage buttons during a write, so that two don't overlap.
 */
import { useEffect, useRef } from 'preact/hooks';
import { Button, ExportDownloadButton, Icon, Pill, RecordFact, StatusPill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { fixturesSheetPath } from './api';
import { registrationDecisions } from './desk-rules';
import { entrantCount, entrantLabels, entrantWord, formatLabel, knownStatus, tournamentStatusLabels } from './labels';
import { runStep } from './lifecycle';
import type { DeskProps } from './page';
import type { Tournament } from './records';
import { formatTournamentDate } from './times';
import { minimumEntrants } from './tournament';

export function TournamentHero(props: DeskProps) {
  const { tournament } = props;
  // The sheet goes by the right to record, not to manage, so someone who may only enter results
  // still gets it. It needs at least one match, and a draft with none has no download.
  const hasSheet = tournament.can_record && tournament.matches_total > 0;
  return (
    <section class="card trn-hero">
      <Banner tournament={tournament} />
      {(hasSheet || tournament.can_manage) && (
        <div class="trn-actions">
          {hasSheet && (
            <ExportDownloadButton
              className="button secondary"
              path={fixturesSheetPath(tournament)}
              name="orvano-fixtures.csv"
            >
              <Icon name="Download" size={18} />
              {translate('Pobierz arkusz meczów CSV')}
            </ExportDownloadButton>
          )}
          {tournament.can_manage && <Lifecycle {...props} />}
        </div>
      )}
    </section>
  );
}

/**
 * The facts, open to all who can see the tournament. Whether it is published and whether its
 * results are public are shown to managers only.
 */
function Banner({ tournament }: { tournament: Tournament }) {
  const { can_manage, published, champion_id } = tournament;
  // A missing staff list gives undefined and an empty one gives "", so in both cases the label in
  // front of the names is left out too.
  const staff = tournament.staff?.map(({ name }) => name).join(', ');
  // The heading carries tabIndex -1, without which focus() would do nothing on it; it still stays
  // out of the Tab order.
  const heading = useRef<HTMLHeadingElement>(null);
  // The card that had the focus went with the list.
  useEffect(() => heading.current?.focus({ preventScroll: true }), []);
  return (
    <div class="trn-banner green">
      <p class="pill-row">
        <StatusPill states={tournamentStatusLabels} status={knownStatus(tournament.status)} />
        <Pill>{formatLabel(tournament.format)}</Pill>
        {tournament.category && <Pill tone="muted">{tournament.category}</Pill>}
        {can_manage && (
          <Pill tone={published ? 'green' : 'gold'}>{translate(published ? 'Opublikowany' : 'Nieopublikowany')}</Pill>
        )}
        {can_manage && tournament.public_results && <Pill>{translate('Wyniki publiczne')}</Pill>}
      </p>
      <h2 ref={heading} tabIndex={-1}>
        {tournament.name}
      </h2>
      <p class="trn-discipline">{tournament.discipline}</p>
      <ul>
        <RecordFact icon="CalendarDays">{formatTournamentDate(tournament.date)}</RecordFact>
        <RecordFact icon="MapPin">{tournament.location}</RecordFact>
        <RecordFact icon="Users">{entrantCount(tournament)}</RecordFact>
        <RecordFact icon="UserRoundCheck">{staff && translate('Obsługa: {0}', staff)}</RecordFact>
      </ul>
      {champion_id && (
        <p class="trn-champion">
          <Icon name="Trophy" size={28} />
          <span>
            {translate(tournament.format === 'round_robin' ? 'Zwycięzca ligi' : 'Zwycięzca turnieju')}:{' '}
            <b>{entrantLabels(tournament.entrants)(champion_id)}</b>
          </span>
        </p>
      )}
    </div>
  );
}

/**
 * The buttons by stage. A draft can take entrants and be generated; a tournament past that, with
 * no match played, can be reset; a cancelled one offers restoring in place of editing and
 * cancelling. Generating and restoring run straight away, while advancing, resetting and
 * cancelling open the step dialog first. Advancing doesn't look at the status here and goes by
 * can_advance alone.
 */
function Lifecycle(props: DeskProps) {
  const { tournament, busy, onOpen } = props;
  const { status, entrant_count } = tournament;
  const isDraft = status === 'draft';
  const isCancelled = status === 'cancelled';
  const minimum = minimumEntrants(tournament);
  // Swaps the weight of the two draft buttons. With a minimum of 4 and 3 entrants, adding is the
  // main button and generating is disabled; with the fourth entrant, generating becomes the main
  // one and adding turns secondary, though it stays usable up to max_entrants.
  const tooFew = entrant_count < minimum;
  // Registrations for which some decision can still be made. Undefined when the tournament has no
  // registration block, hence the ?. at the count below. The reminder shows only once there are
  // enough entrants to generate, because that step closes the list; before that, the footnote
  // about the minimum takes its place.
  const undecided = tournament.registration?.items.filter((one) => registrationDecisions(tournament, one).length > 0);
  return (
    <>
      {isDraft && (
        <>
          <Button
            secondary={!tooFew}
            icon="UserPlus"
            disabled={busy || entrant_count >= tournament.max_entrants}
            onClick={() => onOpen({ kind: 'entrants' })}
          >
            {entrantWord(tournament, 'add')}
          </Button>
          <Button
            secondary={tooFew}
            icon="Network"
            disabled={busy || tooFew}
            onClick={() => runStep(props, 'generate')}
          >
            {translate('Generuj harmonogram')}
          </Button>
        </>
      )}
      {tournament.can_advance && (
        <Button icon="Network" disabled={busy} onClick={() => onOpen({ kind: 'step', step: 'advance' })}>
          {translate(tournament.format === 'groups_playoff' ? 'Utwórz drabinkę play-off' : 'Rozlosuj następną rundę')}
        </Button>
      )}
      {!isDraft && !isCancelled && tournament.matches_played === 0 && (
        <Button secondary icon="RotateCcw" disabled={busy} onClick={() => onOpen({ kind: 'step', step: 'reset' })}>
          {translate('Resetuj harmonogram')}
        </Button>
      )}
      {isCancelled ? (
        <Button icon="Undo2" disabled={busy} onClick={() => runStep(props, 'restore')}>
          {translate('Przywróć turniej')}
        </Button>
      ) : (
        <>
          <Button secondary icon="Pencil" disabled={busy} onClick={() => onOpen({ kind: 'edit', opened: tournament })}>
            {translate('Edytuj')}
          </Button>
          <Button
            secondary
            danger
            icon="CircleX"
            disabled={busy}
            onClick={() => onOpen({ kind: 'step', step: 'cancel' })}
          >
            {translate('Anuluj turniej')}
          </Button>
        </>
      )}
      {isDraft && !tooFew && !!undecided?.length && (
        <p class="footnote">
          {translate('Zgłoszenia czekające na przyjęcie: {0}. Harmonogram zamknie listę.', undecided.length)}
        </p>
      )}
      {isDraft && tooFew && (
        <p class="footnote">{translate('Minimalna liczba zgłoszeń dla tego formatu: {0}.', minimum)}</p>
      )}
    </>
  );
}
