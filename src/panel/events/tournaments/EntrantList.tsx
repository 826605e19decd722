/*
 * Lists a tournament's entrants with their seeds and, for those who may manage a draft, a button
 * to remove each. The button writes nothing itself: it passes the entrant to onOpen, which asks
 * the page for its removal question.
 */
import { IconButton, PanelEmptyState } from '../../../ui';
import { translate } from '../../../ui/translation';
import { entrantWord, playerCount } from './labels';
import type { DeskProps } from './page';

export function EntrantList({ tournament, busy, onOpen }: DeskProps) {
  if (tournament.entrants.length === 0) {
    return (
      <PanelEmptyState
        icon="Users"
        title={entrantWord(tournament, 'none')}
        text={translate('Dodaj zgłoszenia, aby wygenerować harmonogram.')}
      />
    );
  }
  // The right to manage is not enough. Once the status is no longer a draft, the buttons are gone
  // for managers too.
  const manage = tournament.can_manage && tournament.status === 'draft';
  return (
    <ol class="record-grid trn-entrants">
      {tournament.entrants.map((entrant) => {
        // An entrant may come without members. The empty list then leaves out the whole line
        // instead of showing a count of zero.
        const members = entrant.members?.map(({ name }) => name) ?? [];
        return (
          <li key={entrant.id} class="card row">
            <span class="trn-seed num" title={translate('Numer rozstawienia')}>
              {entrant.seed}
            </span>
            <div class="grow">
              <b>{entrant.label}</b>
              {tournament.entrant_type === 'team' && members.length > 0 && (
                <small>
                  {playerCount(members.length)}: {members.join(', ')}
                </small>
              )}
            </div>
            {manage && (
              <IconButton
                icon="X"
                label={translate('Usuń zgłoszenie: {0}', entrant.label)}
                disabled={busy}
                onClick={() => onOpen({ kind: 'remove', entrant })}
              />
            )}
          </li>
        );
      })}
    </ol>
  );
}
