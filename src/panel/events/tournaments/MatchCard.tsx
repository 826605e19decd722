/*
 * Turns matches into cards that show both sides, the state and the slot. A card's content is built
 * once and then wrapped in a button when its result may be entered, or in a plain group when not;
 * both carry the same spoken description. A click only hands the match to onPick, so the saving
 * happens elsewhere.
 */
import { joinFacts } from '../../../core/facts';
import { classNames, Icon } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { groupName, type LabelOf, matchStatusLabel } from './labels';
import type { MatchViewProps } from './page';
import type { TournamentMatch } from './records';
import { sides } from './result';
import { formatSlotTime } from './times';

/**
 * Without a schedule this says that the time is still to be set. The card draws the label only for
 * a match that has a slot, so that wording appears just for other callers. The referee is added
 * only on request.
 */
export function MatchSlotLabel({ match, withOfficial = false }: { match: TournamentMatch; withOfficial?: boolean }) {
  const slot = match.schedule;
  if (!slot) return <span class="trn-slot">{translate('Godzina do ustalenia')}</span>;
  return (
    <span class="trn-slot">
      <Icon name="Clock3" size={13} />
      {joinFacts(formatSlotTime(slot), slot.room, withOfficial && slot.referee)}
    </span>
  );
}

/**
 * As an aria-label this is read in place of what the card shows, so it has to hold the round, the
 * pair, the state and the score. A missing score is read as a dash, but 0 stays 0.
 */
function describe(match: TournamentMatch, labelOf: LabelOf): string {
  const { a, b, status, score_a, score_b } = match;
  const pair = translate('{0} kontra {1}', labelOf(a), labelOf(b));
  const score = status === 'completed' ? `, ${translate('wynik {0} do {1}', score_a ?? '—', score_b ?? '—')}` : '';
  return `${translateServerMessage(match.round_label)}: ${pair}. ${matchStatusLabel(status)}${score}.`;
}

function MatchCard({ match, labelOf, canRecord, onPick }: MatchViewProps & { match: TournamentMatch }) {
  const completed = match.status === 'completed';
  // A completed match stays open so that its result can be corrected, until it is locked. Other
  // states, such as one still waiting for its sides, give a card that cannot be clicked.
  const isOpen = canRecord && (completed || match.status === 'ready') && !match.locked;
  const classes = `trn-match ${match.status}`;
  const description = describe(match, labelOf);
  const content = (
    <>
      {match.phase === 'group' && <small class="trn-group">{groupName(match.group ?? 0)}</small>}
      {sides.map((side) => {
        // A side without an id is marked vacant before the winner is compared, so an empty side
        // can never match an empty winner_id and be shown as having won.
        const id = match[side];
        return (
          <span key={side} class={classNames('trn-line', id ? completed && id === match.winner_id && 'win' : 'vacant')}>
            <span>{labelOf(id)}</span>
            {completed && <b class="num">{match[`score_${side}`]}</b>}
          </span>
        );
      })}
      <small class="trn-state">
        {match.schedule && <MatchSlotLabel match={match} />}
        <span>
          {matchStatusLabel(match.status)}
          {isOpen && (
            <>
              {' · '}
              <b>{translate(completed ? 'popraw wynik' : 'wpisz wynik')}</b>
            </>
          )}
        </span>
      </small>
    </>
  );

  if (!isOpen) {
    return (
      // biome-ignore lint/a11y/useSemanticElements: it holds no fields
      <div class={classes} role="group" aria-label={description}>
        {content}
      </div>
    );
  }
  // Added for the button only, since the description is the same for cards that do nothing.
  const invitation = translate(completed ? 'Otwórz, aby poprawić wynik.' : 'Otwórz, aby wpisać wynik.');
  return (
    <button type="button" class={classes} aria-label={`${description} ${invitation}`} onClick={() => onPick(match)}>
      {content}
    </button>
  );
}

export function MatchCards({
  matches,
  className,
  ...view
}: MatchViewProps & { matches: TournamentMatch[]; className?: string }) {
  return (
    <ol class={className}>
      {matches.map((match) => (
        <li key={match.id}>
          <MatchCard {...view} match={match} />
        </li>
      ))}
    </ol>
  );
}
