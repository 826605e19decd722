/*
 * Puts a link on the page that opens a modal with the person's safety cases, and runs the appeals
 * and unblockings started there. The outer component decides whether the modal is open and owns
 * the loaded cases; the inner one owns the running action and the choice between two faces, the
 * lists and the appeal form. Both faces share one `useAction`, so its error and notice must be
 * cleared or kept on purpose when the face changes. After an appeal or an unblocking succeeds, the
 * cases are loaded again instead of being edited in place.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { type Loaded, useAction, useLoad, useQueryParam } from '../../../../core/hooks';
import { leave } from '../../../../core/unsaved';
import { Button, DialogForm, ErrorNote, LinkButton, Modal, Notice, useFaceFocus } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { type Appealable, fileAppeal, loadSafetyCases, type SafetyCases, unblockContact } from '../api';
import { RationaleField } from '../RationaleField';
import { isReasoned } from '../report';
import { CaseLists } from './CaseLists';

/** The link to one's own reports, appeals and blocks. `?bezpieczenstwo=1` opens them too. */
export function SafetyCasesDialog({ onUnblocked }: { onUnblocked?: () => void }) {
  const pair = useLanguagePair();
  const [asked, setAsked] = useQueryParam('bezpieczenstwo');
  const [clicked, setClicked] = useState(false);
  // Either source is enough, but a query value other than `1` does not open the dialog.
  const open = clicked || asked === '1';
  // While the dialog is closed the hook gets null instead of a loader, so the cases are not
  // requested for a page that merely shows the link.
  const cases = useLoad(open ? loadSafetyCases : null, { key: 'cases', onChange: 'keep' });

  // Both sources have to be reset. With `clicked` alone cleared, a dialog opened by the address
  // would stay open.
  const close = () => {
    setClicked(false);
    if (asked) setAsked('');
  };

  return (
    <>
      <LinkButton quiet icon="ShieldCheck" onClick={() => setClicked(true)}>
        {pair('Zgłoszenia i blokady', 'Reports and blocks')}
      </LinkButton>
      {open && <OpenCases cases={cases} onUnblocked={onUnblocked} onClose={close} />}
    </>
  );
}

interface OpenCasesProps {
  cases: Loaded<SafetyCases>;
  onUnblocked?: () => void;
  onClose: () => void;
}

function OpenCases({ cases, onUnblocked, onClose }: OpenCasesProps) {
  const pair = useLanguagePair();
  const action = useAction();
  // Doubles as the switch between the faces: the appeal form shows while an item is set, the lists
  // otherwise.
  const [appealed, setAppealed] = useState<Appealable>();
  const faces = useFaceFocus(appealed ? 'appeal' : 'lists');

  // Clears the action first, so that the error of a failed appeal does not follow the person back
  // to the lists, nor an old notice into the form.
  const choose = (item?: Appealable) => {
    action.clear();
    setAppealed(item);
  };
  const refresh = () => {
    action.clear();
    void cases.reload();
  };
  // A failed run returns early and leaves the form mounted, with its text and the error. After
  // success `appealed` is reset directly and not through `choose`, which would clear the notice
  // that the lists are about to show.
  const appeal = async (item: Appealable, rationale: string) => {
    const notice = pair('Odwołanie zapisane.', 'Appeal submitted.');
    if (!(await action.run(() => fileAppeal(item, rationale), { name: 'appeal', notice }))) return;
    setAppealed(undefined);
    void cases.reload();
  };
  // The reload is awaited inside the action, so the buttons in the lists stay disabled until it
  // settles. If `unblockContact` rejects, neither the callback nor the reload runs.
  const unblock = (userId: string) =>
    action.run(async () => {
      await unblockContact(userId);
      onUnblocked?.();
      await cases.reload();
    });

  // Matches the name given to `action.run` in `appeal`. An unblocking therefore does not lock the
  // modal.
  const sending = action.busy === 'appeal';
  // The error of an action goes before that of loading. On the appeal face a loading error is left
  // out, since it says nothing about the appeal being written.
  const failure = action.error ?? (appealed ? undefined : cases.error);
  const error = failureText(failure);
  const title = appealed
    ? pair('Odwołanie od decyzji', 'Appeal a decision')
    : pair('Zgłoszenia, odwołania i blokady', 'Reports, appeals and blocks');
  return (
    <Modal title={title} locked={sending} onClose={onClose}>
      <div ref={faces}>
        {appealed ? (
          <AppealForm
            error={error}
            sending={sending}
            onSubmit={(rationale) => appeal(appealed, rationale)}
            onBack={() => choose(undefined)}
          />
        ) : (
          <div class="modal-body">
            <ErrorNote>{error}</ErrorNote>
            {action.notice && (
              <Notice tone="success" live="status">
                {action.notice}
              </Notice>
            )}
            {!cases.data && !error && <p role="status">{pair('Wczytywanie…', 'Loading…')}</p>}
            {(cases.data || error) && (
              <LinkButton icon="RefreshCw" className="safety-alone" onClick={refresh}>
                {pair('Odśwież historię', 'Refresh history')}
              </LinkButton>
            )}
            {cases.data && (
              <CaseLists
                cases={cases.data}
                disabled={cases.loading || !!action.busy}
                onAppeal={choose}
                onUnblock={unblock}
              />
            )}
          </div>
        )}
      </div>
    </Modal>
  );
}

interface AppealFormProps {
  error: string;
  sending: boolean;
  onSubmit: (rationale: string) => Promise<void>;
  onBack: () => void;
}

/**
 * The text lives in this component, so it survives a failed sending and is dropped once the form
 * gives way to the lists. Submitting needs at least ten characters after trimming. Back passes
 * through `leave` together with the form instead of calling `onBack` directly.
 */
function AppealForm({ error, sending, onSubmit, onBack }: AppealFormProps) {
  const pair = useLanguagePair();
  const [rationale, setRationale] = useState('');
  return (
    <DialogForm
      submitLabel={pair('Wyślij odwołanie', 'Submit appeal')}
      submitDisabled={!isReasoned(rationale)}
      busy={sending}
      onSubmit={() => onSubmit(rationale)}
      actions={
        <Button
          type="button"
          secondary
          disabled={sending}
          onClick={({ currentTarget }) => leave(onBack, { place: currentTarget.form })}
        >
          {pair('Wróć', 'Back')}
        </Button>
      }
    >
      <ErrorNote>{error}</ErrorNote>
      <div class="block">
        <p>
          {pair(
            'Napisz, z czym się nie zgadzasz. Sprawę rozpatrzy inny operator platformy.',
            'Explain what you disagree with. A different platform operator will review the case.',
          )}
        </p>
        <RationaleField value={rationale} change={setRationale} />
      </div>
    </DialogForm>
  );
}
