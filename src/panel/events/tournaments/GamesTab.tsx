/*
 * Decides how a tournament's matches are shown, from its status, the viewer and the format. The
 * checks run in that order: a draft gives only a waiting text, a family gets a plain list whatever
 * the format, and only then do bracket, tables and fixtures come into play. A picked match leaves
 * through onOpen, and the round choice just passes through to the fixtures.
 */
import { Block, memo, PanelEmptyState } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { BracketView } from './BracketView';
import { FamilyMatchList, FixtureList, type RoundChoice } from './FixtureList';
import { entrantLabels, groupName } from './labels';
import type { DeskProps, MatchViewProps } from './page';
import type { Tournament } from './records';
import { StandingsTable } from './StandingsTable';
import { isFamilyView } from './tournament';

/**
 * The family check comes first, so a family view gets its own text whatever can_manage says. The
 * caller does the translating.
 */
function waitingText(tournament: Tournament): string {
  if (isFamilyView(tournament)) return text('Organizator nie wygenerował jeszcze meczów. Zajrzyj tu ponownie.');
  return tournament.can_manage
    ? text('Dodaj zawodników i wygeneruj harmonogram, aby zobaczyć drabinkę lub terminarz.')
    : text('Organizator jeszcze nie wygenerował meczów.');
}

/**
 * Taking only these two of the desk's props keeps `busy` out, so the start of a write does not get
 * past the memo. That also needs onOpen and setRound to keep their identity between renders.
 */
type Props = Pick<DeskProps, 'tournament' | 'onOpen'> & RoundChoice;

/** The matches in the shape of the tournament's format. A league has hundreds, which a dialog must not draw again. */
export const GamesTab = memo(({ tournament, onOpen, ...choice }: Props) => {
  const { format, status, matches } = tournament;
  if (status === 'draft') {
    return (
      <PanelEmptyState
        icon="Network"
        title={translate('Harmonogram nie jest jeszcze gotowy')}
        text={translate(waitingText(tournament))}
      />
    );
  }

  // A cancelled tournament still shows its matches, but none of the cards opens for a result.
  const view: MatchViewProps = {
    labelOf: entrantLabels(tournament.entrants),
    canRecord: tournament.can_record && status !== 'cancelled',
    onPick: (match) => onOpen({ kind: 'result', match }),
  };
  // The total is asked for and not the length of `matches`, which may be empty for a family even
  // though a schedule exists.
  if (isFamilyView(tournament))
    return <FamilyMatchList {...view} matches={matches} isDrawn={tournament.matches_total > 0} />;
  if (format === 'single_elimination') return <BracketView {...view} matches={matches} />;
  // Formats other than the two named ones end up here, with one table and all rounds below it.
  if (format !== 'groups_playoff') {
    return (
      <>
        <StandingsTable tournament={tournament} standings={tournament.standings} />
        <FixtureList {...view} {...choice} matches={matches} />
      </>
    );
  }

  // The phases part ways here: group matches go to the fixtures by round, play-off matches to a
  // bracket that is left out while there are none.
  const playoff = matches.filter(({ phase }) => phase === 'playoff');
  return (
    <>
      <div class="side-by-side">
        {tournament.groups?.map(({ group, standings }) => (
          <StandingsTable key={group} tournament={tournament} standings={standings} title={groupName(group)} />
        ))}
      </div>
      <FixtureList {...view} {...choice} matches={matches.filter(({ phase }) => phase === 'group')} />
      {playoff.length > 0 && (
        <Block title={translate('Drabinka play-off')}>
          <BracketView {...view} matches={playoff} />
        </Block>
      )}
    </>
  );
});
