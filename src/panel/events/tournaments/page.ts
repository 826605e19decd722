import type { LabelOf } from './labels';
import type { LogisticsPlan, Tournament, TournamentEntrant, TournamentMatch } from './records';

export type PageDialog =
  | { kind: 'entrants' }
  | { kind: 'edit'; opened: Tournament }
  | { kind: 'step'; step: 'advance' | 'reset' | 'cancel' }
  | { kind: 'remove'; entrant: TournamentEntrant }
  | { kind: 'result'; match: TournamentMatch }
  | { kind: 'slot'; matchId: string }
  | { kind: 'plan'; plan?: LogisticsPlan };

/** What the tournament's page hands to the parts that write. */
export interface DeskProps {
  tournament: Tournament;
  busy: boolean;
  /** Runs one write at a time. Its answer becomes the tournament and closes the open dialog. */
  onAction: (call: () => Promise<Tournament>, notice: string) => Promise<boolean>;
  onOpen: (dialog: PageDialog) => void;
}

export interface PageDialogProps extends Omit<DeskProps, 'onOpen'> {
  error: string;
  onClose: () => void;
}

export interface MatchViewProps {
  labelOf: LabelOf;
  canRecord: boolean;
  onPick: (match: TournamentMatch) => void;
}
