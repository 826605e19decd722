/*
 * Draws the standings of a tournament as one table whose columns depend on its format. A single
 * list describes the columns, each with its head and a function that reads the cell from a row;
 * the component filters that list once and uses the result for both the head and the body, so the
 * two can't drift apart. Rows are drawn in the order they come in, with the rank they carry, and
 * nothing is sorted or added up here.
 */
import type { ComponentChildren } from 'preact';
import { joinFacts } from '../../../core/facts';
import { text, translate } from '../../../ui/translation';
import { entrantLabels, entrantWord } from './labels';
import type { StandingRow, Tournament } from './records';

/**
 * One column of the table. The rank and the entrant's name are not among these, as they are
 * written out in the markup for each format.
 */
interface Figure {
  head: string;
  /** What a short head stands for. */
  meaning?: string;
  /**
   * Left out, the column shows in every format.
   */
  only?: 'league' | 'swiss';
  cell: (row: StandingRow) => ComponentChildren;
}

/**
 * Puts the sign in print form: 3 gives "+3", -2 gives "−2" with a real minus sign in place of the
 * hyphen, and 0 stays "0".
 */
const signed = (difference: number) => (difference > 0 ? `+${difference}` : String(difference).replace('-', '−'));

/**
 * The order here is the order on screen. Heads also serve as keys of the cells, so no two may be
 * the same. They are only marked with text() here and translated at each draw.
 */
const figures: Figure[] = [
  { head: text('M'), meaning: text('Rozegrane mecze'), cell: (row) => row.played },
  { head: text('Z'), meaning: text('Zwycięstwa'), cell: (row) => row.wins },
  { head: text('R'), meaning: text('Remisy'), only: 'league', cell: (row) => row.draws },
  { head: text('P'), meaning: text('Porażki'), cell: (row) => row.losses },
  {
    head: text('Bilans'),
    meaning: text('Bilans zdobytych i straconych'),
    cell: (row) => `${row.goals_for}:${row.goals_against}`,
  },
  { head: '+/−', meaning: text('Różnica'), only: 'league', cell: (row) => signed(row.goal_difference) },
  { head: text('Pkt'), only: 'league', cell: (row) => <b>{row.points}</b> },
  { head: text('Buchholz'), only: 'swiss', cell: (row) => row.buchholz },
  { head: text('Pauzy'), only: 'swiss', cell: (row) => row.byes },
];

interface Props {
  tournament: Tournament;
  standings: StandingRow[];
  title?: string;
}

/** No `DataTable`: its figures are read down the columns, so it stays a table on a phone. */
export function StandingsTable({ tournament, standings, title }: Props) {
  // A Swiss tournament is both at once, so it gets all nine figures. Single elimination is neither
  // and keeps the four without a mark: M, Z, P and Bilans. The other formats get seven.
  const is = { league: tournament.format !== 'single_elimination', swiss: tournament.format === 'swiss' };
  const columns = figures.filter(({ only }) => !only || is[only]);
  const labelOf = entrantLabels(tournament.entrants);
  // Names the section for screen readers, and is fuller than the visible heading unless a title
  // was given, which then serves for both.
  const name = title ?? translate(is.league ? 'Tabela ligi' : 'Statystyki zawodników');
  const scrolled = joinFacts(name, translate('Tabela — przewijana poziomo'));
  return (
    <section class="card trn-standings" aria-label={name}>
      <h3>{title ?? translate(is.league ? 'Tabela' : 'Statystyki')}</h3>
      {/* biome-ignore lint/a11y/useSemanticElements lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it, and the section is the landmark */}
      <div class="table-scroll inset-focus" role="group" tabIndex={0} aria-label={scrolled}>
        <table>
          <thead>
            <tr>
              <th scope="col">#</th>
              <th scope="col">{entrantWord(tournament, 'one')}</th>
              {columns.map(({ head, meaning }) => (
                <th key={head} scope="col">
                  {meaning ? <abbr title={translate(meaning)}>{translate(head)}</abbr> : translate(head)}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {standings.map((row) => (
              <tr key={row.entrant_id} class={row.entrant_id === tournament.champion_id ? 'champion' : undefined}>
                <td>{row.rank}</td>
                <th scope="row">{labelOf(row.entrant_id)}</th>
                {columns.map(({ head, cell }) => (
                  <td key={head}>{cell(row)}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
    </section>
  );
}
