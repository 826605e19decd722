import { Icon } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { MatchCards } from './MatchCard';
import type { MatchViewProps } from './page';
import type { TournamentMatch } from './records';
import { byRound } from './tournament';

/** A column for each round; the style sheet spreads its cards and joins them to the next. */
export function BracketView({ matches, ...view }: MatchViewProps & { matches: TournamentMatch[] }) {
  const rounds = byRound(matches);
  return (
    <section
      class="table-scroll trn-bracket"
      style={{ '--rounds': String(rounds.length) }}
      aria-label={translate('Drabinka turnieju — przewijana poziomo')}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it
      tabIndex={0}
    >
      {rounds.map(([round, played], column) => {
        const label = translateServerMessage(played[0]?.round_label ?? '');
        return (
          <section key={round} aria-label={label}>
            <h3>
              {column === rounds.length - 1 && <Icon name="Trophy" size={16} />}
              {label}
            </h3>
            <MatchCards {...view} matches={played} />
          </section>
        );
      })}
    </section>
  );
}
