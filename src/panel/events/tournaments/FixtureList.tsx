/*
 * Draws matches as lists of cards, either split by round with a filter above or as one plain list
 * for a family. The chosen round belongs to the caller: it comes in as a string and goes back
 * through setRound. The props not used here pass on to the cards, so labels and clicks work alike
 * in both lists.
 */
import { Fragment } from 'preact';
import { Block, FilterBar, FilterSelect, PanelEmptyState } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { MatchCards } from './MatchCard';
import type { MatchViewProps } from './page';
import type { TournamentMatch } from './records';
import { byRound } from './tournament';

export interface RoundChoice {
  /** A round's number, or "all". */
  round: string;
  /**
   * Receives the value of the picked option, such as "all" or "3", never a number.
   */
  setRound: (round: string) => void;
}

type Props = MatchViewProps & { matches: TournamentMatch[] };

export function FixtureList({ matches, round, setRound, ...view }: Props & RoundChoice) {
  const rounds = byRound(matches);
  // The chosen round may have gone with a reset of the fixtures.
  const chosen = rounds.find(([number]) => String(number) === round);
  // A choice that fits no round is read as "all" but not written back. With "7" chosen and rounds
  // 1 to 5 left, the filter shows "all" and five rounds are drawn, while the caller still holds
  // "7".
  return (
    <Block>
      <FilterBar title={translate('Terminarz')}>
        <FilterSelect
          label={translate('Kolejka')}
          value={chosen ? round : 'all'}
          onValue={setRound}
          options={[
            { value: 'all', label: translate('Wszystkie ({0})', plural(matches.length, 'mecz', 'mecze', 'meczów')) },
            ...rounds.map(([number]) => ({ value: String(number), label: translate('Kolejka {0}', number) })),
          ]}
        />
      </FilterBar>
      {(chosen ? [chosen] : rounds).map(([number, played]) => (
        <Fragment key={number}>
          <h3 class="trn-subhead">{translate('Kolejka {0}', number)}</h3>
          <MatchCards {...view} className="trn-fixtures" matches={played} />
        </Fragment>
      ))}
    </Block>
  );
}

/**
 * An empty list alone cannot tell whether the child has no match or nothing has been drawn up yet,
 * so the caller says which through isDrawn.
 */
export function FamilyMatchList({ isDrawn, ...props }: Props & { isDrawn: boolean }) {
  if (props.matches.length > 0) return <MatchCards {...props} className="trn-fixtures is-family" />;
  return (
    <PanelEmptyState
      icon="Trophy"
      title={translate('Brak meczów dziecka')}
      text={translate(
        isDrawn
          ? 'Dziecka nie ma w harmonogramie.'
          : 'Mecze pojawią się po wygenerowaniu harmonogramu przez organizatora.',
      )}
    />
  );
}
