/*
 * Shows a child's guardians and the requests about them, and lets the family file, cancel or
 * dispute such requests. Rows and cards open a dialog or start a call directly; each call runs
 * through the shared `action`, which gives the whole tab its busy state, error and status. After a
 * successful call the data is refreshed, and the lists are drawn from the `child` that comes back,
 * never from a local copy. While a dialog is shown, errors appear in it instead of in the status
 * line.
 */
import { Block, Button, ConfirmDialog, Notice, PanelEmptyState, Pill, Row } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { cancelGuardianRequest, disputeGuardianRequest, fileGuardianRequest, type GuardianChange } from '../api';
import { Initial, SafetyStatusLine } from '../pieces';
import type { FamilySafetyChild, GuardianLink, GuardianRequest } from '../records';
import { HistoryFold, SafetyHistory } from '../SafetyHistory';
import { type Refresh, useSafetyAction, useSafetyDialog } from '../safety-action';
import { RequestCard } from './RequestCard';
import { RequestDialog } from './RequestDialog';

/**
 * `target` is set when the dialog is opened from a guardian's row, and missing when somebody is to
 * be added. The dispute carries its request, because the dialog has to know which one to mark once
 * it is confirmed.
 */
type OpenDialog = { kind: 'request'; target?: GuardianLink } | { kind: 'dispute'; request: GuardianRequest };

/** A child's guardians as the family sees them: changed only by request. */
export function GuardiansTab({ child, refresh }: { child: FamilySafetyChild; refresh: Refresh }) {
  const action = useSafetyAction();
  const dialog = useSafetyDialog<OpenDialog>(action);
  const { shown } = dialog;
  const { guardians, requests } = child;
  const { busy, error } = action;
  // With one guardian or none, removal is blocked in the rows and the footnote explains what to do
  // first.
  const isAlone = guardians.length <= 1;

  // Serves adding, removing and resigning alike; `target` matters here just for telling a
  // resignation from the rest.
  const file = (change: GuardianChange, target?: GuardianLink) =>
    action.run(async () => {
      const { message } = await fileGuardianRequest(change);
      // Comes after the request has been accepted. If filing fails, this line is not reached, and
      // the dialog stays open with the error and what was typed.
      dialog.close();
      // A resignation takes the child away and this tab with it, so the page has to tell of it.
      const leaves = target?.is_me;
      // For a resignation the message goes to the page through `refresh`; otherwise `refresh` gets
      // an empty text and the message is returned to this tab's own status. One of the two is
      // always empty, so the family is not told twice.
      await refresh(leaves ? (message ?? '') : '');
      return leaves ? '' : message;
    });
  // Starts straight from the card without a dialog, so there is none to close, and an error shows
  // in the status line.
  const cancel = (request: GuardianRequest) =>
    action.run(async () => {
      await cancelGuardianRequest(request);
      await refresh();
      return text('Wniosek został anulowany.');
    });
  // Runs when the dialog is confirmed, not when the card's button is pressed. The mark cannot be
  // taken back, as the dialog says, hence the extra step.
  const dispute = (request: GuardianRequest) =>
    action.run(async () => {
      await disputeGuardianRequest(request);
      // As with filing, the dialog closes after the call succeeds and before the refresh, so a
      // failed call keeps its error next to the button that caused it.
      dialog.close();
      await refresh();
      return text('Wniosek oznaczono jako sporny. Rozpatrzy go administrator lub kierownik.');
    });

  // The history's `refreshKey` is built from every request's id and version. Requests a and b at
  // versions 1 and 2 give "a:1,b:2"; when b moves to 3 or a request is added, the text differs and
  // the history has reason to load again. The button for adding is closed once the guardians reach
  // `max_guardians`, so with a limit of 2 it is disabled at the second.
  return (
    <>
      <Notice calm>
        {translate(
          'Zmiany opiekunów weryfikuje organizator — nic nie dzieje się automatycznie, poza własną rezygnacją, gdy przy dziecku pozostaje inny opiekun. Nie można usunąć ostatniego opiekuna dziecka.',
        )}
      </Notice>
      <SafetyStatusLine action={action} errorElsewhere={!!shown} />

      <Block
        title={translate('Opiekunowie')}
        note={translate('Osoby z pełnym dostępem do danych i zapisów dziecka.')}
        action={
          <Button
            type="button"
            icon="Plus"
            disabled={busy || guardians.length >= child.max_guardians}
            onClick={() => dialog.open({ kind: 'request' })}
          >
            {translate('Dodaj opiekuna')}
          </Button>
        }
      >
        <ul class="card rows fs-people">
          {guardians.map((guardian) => (
            <GuardianRow
              key={guardian.user_id}
              guardian={guardian}
              isLast={isAlone}
              busy={busy}
              onRemove={() => dialog.open({ kind: 'request', target: guardian })}
            />
          ))}
        </ul>
        {isAlone && (
          <p class="footnote">
            {translate(
              'Jesteś jedynym opiekunem. Aby zmienić opiekuna, najpierw dodaj nowego i poczekaj na weryfikację organizatora.',
            )}
          </p>
        )}
      </Block>

      <Block title={translate('Wnioski')} note={translate('Ostatnie wnioski dotyczące opiekunów tego dziecka.')}>
        {requests.length === 0 && (
          <PanelEmptyState
            compact
            icon="Inbox"
            title={translate('Brak wniosków')}
            text={translate('Gdy złożysz wniosek o dodanie lub usunięcie opiekuna, zobaczysz tu jego status.')}
          />
        )}
        {requests.map((request) => (
          <RequestCard
            key={request.id}
            request={request}
            busy={busy}
            onCancel={() => cancel(request)}
            onDispute={() => dialog.open({ kind: 'dispute', request })}
          />
        ))}
      </Block>

      <HistoryFold
        title={translate('Historia zmian')}
        showLabel={translate('Pokaż historię zmian')}
        hideLabel={translate('Ukryj historię zmian')}
      >
        <SafetyHistory
          participantId={child.id}
          domains={['guardian']}
          refreshKey={requests.map(({ id, version }) => `${id}:${version}`).join()}
        />
      </HistoryFold>

      {shown?.kind === 'request' && (
        <RequestDialog
          child={child}
          target={shown.target}
          busy={busy}
          error={error}
          onFile={(change) => file(change, shown.target)}
          onClose={dialog.close}
        />
      )}
      {shown?.kind === 'dispute' && (
        <ConfirmDialog
          title={translate('Zgłoś sprawę sporną')}
          subject={<b>{child.name}</b>}
          submitLabel={translate('Oznacz jako sporny')}
          cancelLabel={translate('Wróć')}
          busy={busy}
          error={error}
          onSubmit={() => dispute(shown.request)}
          onClose={dialog.close}
        >
          {translate(
            'Oznaczenie wniosku jako spornego wstrzymuje czynności automatyczne i wymaga decyzji administratora lub kierownika organizatora. Oznaczenia nie można cofnąć.',
          )}
        </ConfirmDialog>
      )}
    </>
  );
}

/**
 * `isLast` is the same for every row, as it says something about the whole list: there is nobody
 * else who could remain.
 */
interface RowProps {
  guardian: GuardianLink;
  isLast: boolean;
  busy: boolean;
  onRemove: () => void;
}

/**
 * The same button resigns for oneself and asks for the removal of anybody else; just the wording
 * differs, and `onRemove` opens the same dialog. The label for assistive technology names the
 * guardian, because several rows carry an otherwise identical button.
 */
function GuardianRow({ guardian: { user_id, name, is_me }, isLast, busy, onRemove }: RowProps) {
  return (
    <Row
      lead={<Initial id={user_id} name={name} />}
      title={
        <>
          {name} {is_me && <Pill>{translate('To Ty')}</Pill>}
        </>
      }
      end={
        <Button
          type="button"
          secondary
          small
          aria-label={
            is_me ? translate('Zrezygnuj z roli opiekuna') : translate('Złóż wniosek o usunięcie opiekuna {0}', name)
          }
          title={isLast ? translate('Nie można usunąć ostatniego opiekuna') : undefined}
          disabled={busy || isLast}
          onClick={onRemove}
        >
          {translate(is_me ? 'Zrezygnuj' : 'Wniosek o usunięcie')}
        </Button>
      }
    />
  );
}
