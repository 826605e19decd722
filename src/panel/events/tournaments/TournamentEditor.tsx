/*
 * Wraps the tournament form for editing, sending the changes with the version that useOwnChanges
 * supplies rather than always the one the form was opened with.
 */
import { useOwnChanges } from '../../../core/hooks';
import { loadTournament, updateTournament } from './api';
import type { Tournament } from './records';
import { TournamentForm } from './TournamentForm';
import { termsOf, tournamentDraft } from './tournament-draft';

interface Props {
  /** As it was when the form opened: a newer version must not be sent with the older values. */
  opened: Tournament;
  onSaved: (saved: Tournament) => unknown;
  onClose: () => void;
}

export function TournamentEditor({ opened, onSaved, onClose }: Props) {
  // The current record passes through the same draft and terms as the form's own values, so both
  // sides have the same shape when compared.
  const saveChanges = useOwnChanges(opened, async () => {
    const current = await loadTournament(opened.id);
    return { ...termsOf(tournamentDraft(current)), version: current.version };
  });
  return (
    <TournamentForm
      initial={opened}
      save={(draft) => {
        const terms = termsOf(draft);
        return saveChanges(terms, (version) => updateTournament({ ...opened, version }, terms));
      }}
      onSaved={onSaved}
      onClose={onClose}
    />
  );
}
