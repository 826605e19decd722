/*
 * Shows the standings of a tournament, or an empty state before there are any. Around them the
 * view differs: a family gets a footnote, other viewers get counts and highlights above the table.
 * Nothing is fetched, filtered or stored here, so what a family sees in the table is what the
 * tournament in the props contains.
 */
import { Figures, Icon, PanelEmptyState, StatTile } from '../../../ui';
import { translate } from '../../../ui/translation';
import { entrantLabels, entrantWord } from './labels';
import type { Tournament } from './records';
import { StandingsTable } from './StandingsTable';
import { highlightsOf, isFamilyView } from './tournament';

export function TournamentStats({ tournament }: { tournament: Tournament }) {
  // Decides both the summary and the footnote, so a viewer gets exactly one of them.
  const family = isFamilyView(tournament);
  return (
    <div class="block">
      {!family && <Summary tournament={tournament} />}
      {tournament.standings.length > 0 ? (
        <StandingsTable tournament={tournament} standings={tournament.standings} />
      ) : (
        <PanelEmptyState
          icon="ListOrdered"
          title={translate('Brak statystyk')}
          text={translate('Statystyki pojawią się po rozegraniu pierwszych meczów.')}
        />
      )}
      {family && (
        <p class="footnote">
          {translate(
            'Pokazujemy wyłącznie wyniki Twojego dziecka. Dane innych uczestników są ograniczone do imienia i inicjału nazwiska.',
          )}
        </p>
      )}
    </div>
  );
}

/**
 * Left out for families by the caller; it makes no check of its own.
 */
function Summary({ tournament }: { tournament: Tournament }) {
  const { matches_played, matches_total } = tournament;
  // May be empty, and then the list is not drawn at all. The label serves as the key of a row, so
  // two highlights must not share one.
  const highlights = highlightsOf(tournament);
  // Turns the entrant id of a highlight into the name shown beside its value.
  const labelOf = entrantLabels(tournament.entrants);
  return (
    <>
      <Figures>
        <StatTile icon="CircleCheck" tone="green" label={translate('Mecze rozegrane')} value={matches_played} />
        <StatTile
          icon="Clock3"
          tone="purple"
          label={translate('Mecze do rozegrania')}
          value={matches_total - matches_played}
        />
        <StatTile icon="Users" tone="blue" label={entrantWord(tournament, 'all')} value={tournament.entrant_count} />
      </Figures>
      {highlights.length > 0 && (
        <ul class="card trn-highlights">
          {highlights.map(({ label, entrantId, value }) => (
            <li key={label}>
              <Icon name="Medal" size={22} />
              <span>
                {label}{' '}
                <b>
                  {labelOf(entrantId)} ({value})
                </b>
              </span>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
