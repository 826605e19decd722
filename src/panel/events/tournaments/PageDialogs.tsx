/*
 * Picks the dialog to draw from the `kind` of the page's open dialog and hands it the shared
 * props. Results, entrants, slots and plans have forms that start their own writes, while
 * lifecycle steps and removals share one confirmation whose button starts the write. The 'edit'
 * kind is shut out by the type, so the caller has to deal with it before coming here.
 */
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { AddEntrantsDialog } from './AddEntrantsDialog';
import { removeEntrant } from './api';
import { runStep, stepQuestions } from './lifecycle';
import { MatchResultDialog } from './MatchResultDialog';
import { PlanEditor } from './PlanEditor';
import type { PageDialog, PageDialogProps } from './page';
import { asksForRefresh } from './result';
import { SlotDialog } from './SlotDialog';

interface Props extends PageDialogProps {
  dialog: Exclude<PageDialog, { kind: 'edit' }>;
  /** What `error` is the message of. */
  failure: unknown;
  /**
   * Reaches the result dialog only if asksForRefresh accepts the failure. That check needs the raw
   * error, which is why `failure` comes along beside the message in `error`.
   */
  onRefresh: () => void;
}

/** The open one of the dialogs that write through the page's runner. */
export function PageDialogs({ dialog, failure, onRefresh, ...props }: Props) {
  const { tournament, onAction } = props;
  // There is no default case, so a kind added to PageDialog needs one here, or nothing would be
  // drawn for it.
  switch (dialog.kind) {
    case 'entrants':
      return <AddEntrantsDialog {...props} />;
    case 'result':
      return (
        <MatchResultDialog
          {...props}
          match={dialog.match}
          onRefresh={asksForRefresh(failure) ? onRefresh : undefined}
        />
      );
    // The dialog holds only the match's id, and the match is looked up in the tournament at each
    // render. After a reload the slot form therefore gets the current match, or nothing is drawn
    // if it is gone. A result dialog carries the match itself instead.
    case 'slot': {
      const match = tournament.matches.find(({ id }) => id === dialog.matchId);
      return match ? <SlotDialog {...props} match={match} /> : null;
    }
    // Without a plan in the dialog the editor starts a new one.
    case 'plan':
      return <PlanEditor {...props} plan={dialog.plan} />;
    // The wording and the danger flag come from the table of questions, so a step is described
    // there and carried out by runStep, which gets the tournament and onAction among the props.
    case 'step': {
      const { title, consequence, confirm, danger } = stepQuestions[dialog.step];
      return (
        <Question
          {...props}
          title={translate(title)}
          confirm={translate(confirm)}
          danger={danger}
          onConfirm={() => runStep(props, dialog.step)}
        >
          {translate(consequence)}
        </Question>
      );
    }
    case 'remove': {
      const { id, label } = dialog.entrant;
      // Runs only on confirmation; opening the question changes nothing.
      const remove = () => onAction(() => removeEntrant(tournament, id), translate('Zgłoszenie zostało usunięte.'));
      return (
        <Question
          {...props}
          title={translate('Usunąć zgłoszenie?')}
          confirm={translate('Usuń')}
          danger
          onConfirm={remove}
        >
          {translate('{0} zostanie usunięty z listy. Harmonogram nie został jeszcze wygenerowany.', label)}
        </Question>
      );
    }
  }
}

interface QuestionProps extends PageDialogProps {
  title: string;
  confirm: string;
  danger: boolean;
  onConfirm: () => unknown;
  children: string;
}

/**
 * Passes busy and error straight on, so a failed write can be told within the same question. The
 * tournament serves only as the subject line.
 */
function Question({ tournament, title, confirm, danger, busy, error, onConfirm, onClose, children }: QuestionProps) {
  return (
    <ConfirmDialog
      title={title}
      subject={tournament.name}
      submitLabel={confirm}
      busyLabel={translate('Zapisywanie…')}
      cancelLabel={translate('Wróć')}
      danger={danger}
      busy={busy}
      error={error}
      onSubmit={onConfirm}
      onClose={onClose}
    >
      {children}
    </ConfirmDialog>
  );
}
