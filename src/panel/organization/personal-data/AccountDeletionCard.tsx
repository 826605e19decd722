/*
 * Shows where the deletion of the account stands, and lets its owner plan it, clear what blocks it
 * or cancel it. The loaded state picks the view: with status `none` come the explanation, the
 * blockers and the button to the confirmation, with any other the plan and its cancel button.
 * Planning and cancelling both end in `adopt`, which puts the answered state in place without
 * another load. A settled blocker is taken out of the held state first, and the reload follows.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useLoad } from '../../../core/hooks';
import { formatLongDate } from '../../../core/time';
import { Button, ErrorNote, Icon, LinkButton, Notice, roleLabel, Skeleton } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { SettingsCard } from '../account/SettingsCard';
import { AccountDeletionDialog } from './AccountDeletionDialog';
import { type AccountDeletionState, cancelAccountDeletion, loadAccountDeletion } from './api';
import { DeletionBlocker } from './DeletionBlocker';
import { IconBulletList } from './IconBulletList';
import { RetryNotice } from './RetryNotice';

/** Plans and cancels the deletion of the whole account, and settles what stands in its way. */
export function AccountDeletionCard() {
  const { data: state, error: failure, loading, reload, replace } = useLoad(loadAccountDeletion, { key: 'deletion' });
  // Kept apart from the load, so that a failed cancellation has its own error line and does not
  // offer to retry the load.
  const cancelling = useAction();
  const [confirming, setConfirming] = useState(false);
  // Belongs to the latest step: it is emptied when a cancellation starts, and an adopted state
  // without a message empties it too.
  const [message, setMessage] = useState('');
  /** Outlives the blocker that it has settled: the panel around still shows the former role. */
  const [transferred, setTransferred] = useState<string>();
  // The element is rendered whatever the state, so there is always something to focus, and its
  // `tabIndex` of -1 lets code focus it without adding a tab stop.
  const outcome = useRef<HTMLDivElement>(null);
  // Every status but `none` counts, `held` included. It is also false while nothing is loaded,
  // hence the separate test of `state` before either view.
  const isPlanned = !!state && state.status !== 'none';

  // Each success takes away the button that was pressed.
  useEffect(() => {
    // When a focused button leaves the page, focus falls back to the body, and a keyboard user
    // would lose their place. Focus is moved only in that case, so it is not pulled away from
    // anything the person has reached in the meantime.
    if (document.activeElement === document.body && (message || transferred)) outcome.current?.focus();
  }, [message, transferred]);

  // Serves the confirmation dialog and the cancellation alike. For the dialog it also does the
  // closing; after a cancellation that step changes nothing.
  const adopt = (next: AccountDeletionState) => {
    setConfirming(false);
    replace(next);
    setMessage(next.message ?? '');
  };
  // Emptying the message first removes the previous result while the request runs. It also makes a
  // repeated, identical message count as a change, without which the focus effect would not run
  // again.
  const cancel = (planned: AccountDeletionState) => {
    setMessage('');
    // `adopt` is reached only on success. After a failure the plan stays on the screen with its
    // button, and the error is shown from `cancelling.error`.
    void cancelling.run(() => cancelAccountDeletion(planned).then(adopt));
  };
  /** Only the present organization's blocker can be settled here. It goes at once, also if the reload fails. */
  const settled = (known: AccountDeletionState) => {
    // With blockers for tenants `a` and `b` and `a` as the current one, only `b` is left and the
    // delete button stays disabled; with `a` alone the list becomes empty and the button is
    // enabled. All blockers of the current tenant go together, and a missing list stays missing.
    replace({ ...known, blockers: known.blockers?.filter(({ tenant_id }) => tenant_id !== known.current_tenant) });
    void reload();
  };

  return (
    <SettingsCard
      icon={isPlanned ? 'CalendarClock' : 'UserX'}
      eyebrow={translate('CAŁE KONTO')}
      title={translate(isPlanned ? 'Usunięcie konta zaplanowane' : 'Usuń konto')}
      busy={loading && !state}
    >
      {loading ? (
        !state && <Skeleton shape="rows" label={translate('Wczytujemy stan konta…')} />
      ) : (
        <RetryNotice failure={failure} onRetry={reload} />
      )}
      {state && isPlanned && <PlannedDeletion state={state} busy={!!cancelling.busy} onCancel={() => cancel(state)} />}
      {state && !isPlanned && (
        <>
          <WhatDeletionMeans state={state} />
          {state.blockers?.map((blocker) => (
            <DeletionBlocker
              key={`${blocker.code} ${blocker.tenant_id}`}
              blocker={blocker}
              state={state}
              onTransferred={(said) => {
                // Kept apart from `message`, because this notice carries the link that reloads the
                // panel and must not vanish when a later step clears or replaces the message.
                setTransferred(said);
                settled(state);
              }}
              onClosureRequested={(said) => {
                // A requested closure uses the ordinary message, so it has no reload link and
                // gives way to the next result.
                setMessage(said);
                settled(state);
              }}
            />
          ))}
          <div class="pd-foot">
            <p class="sub">
              {translate(
                state.blockers?.length
                  ? 'Najpierw rozwiąż sprawy wskazane powyżej.'
                  : 'Potwierdzisz hasłem w następnym kroku.',
              )}
            </p>
            <Button
              type="button"
              secondary
              danger
              icon="Trash2"
              disabled={!!state.blockers?.length}
              onClick={() => setConfirming(true)}
            >
              {translate('Usuń konto…')}
            </Button>
          </div>
        </>
      )}
      <div ref={outcome} class="pd-message" role="status" tabIndex={-1}>
        {transferred !== undefined && (
          <Notice tone="green">
            {translateServerMessage(transferred)}{' '}
            <LinkButton onClick={() => window.location.reload()}>{translate('Odśwież panel')}</LinkButton>
          </Notice>
        )}
        {message && <Notice tone="green">{translateServerMessage(message)}</Notice>}
      </div>
      <ErrorNote>{failureText(cancelling.error)}</ErrorNote>
      {state && confirming && (
        <AccountDeletionDialog state={state} onClose={() => setConfirming(false)} onDone={adopt} />
      )}
    </SettingsCard>
  );
}

function WhatDeletionMeans({ state: { organizations, grace_days } }: { state: AccountDeletionState }) {
  // Two organizations give a line such as `A (role), B (role)`. A missing list yields undefined
  // and an empty one an empty string; the line is left out for both.
  const places = organizations?.map(({ name, role }) => `${name} (${translate(roleLabel(role))})`).join(', ');
  return (
    <>
      <div>
        <p>{translate('Usunięcie dotyczy całego konta Orvano we wszystkich organizacjach, do których należysz.')}</p>
        {places && <p class="sub">{translate('Twoje organizacje: {0}', places)}</p>}
      </div>
      <IconBulletList
        icon="CircleCheck"
        items={[
          translate('Przez {0} dni konto działa normalnie i możesz anulować usunięcie.', grace_days),
          translate('Potem usuwamy dane logowania, profil, urządzenia, powiadomienia i powiązania z organizacjami.'),
          translate(
            'Faktury, płatności i historia obecności pozostają w organizacjach bez Twojego imienia i e-maila — tego wymagają przepisy.',
          ),
          translate('Dane dzieci prowadzi organizacja. O ich usunięcie poproś administratora organizacji.'),
        ]}
      />
    </>
  );
}

interface PlannedDeletionProps {
  state: AccountDeletionState;
  busy: boolean;
  onCancel: () => void;
}

/**
 * The cancel button is there in every planned state, also after the days have run out, since the
 * text still offers it then. The notice about ownership needs both the `held` status and the
 * reason `blocked`; a hold for another reason gets no explanation here.
 */
function PlannedDeletion({ state, busy, onCancel }: PlannedDeletionProps) {
  // A missing count is treated like 0 and reads as a grace period that is over. With 3 the text
  // says `Pozostało dni: 3`.
  const daysLeft = state.days_left ?? 0;
  return (
    <>
      <p>
        <span class="ov-status amber">
          <Icon name="Clock" size={13} />
          {translate('Usunięcie {0}', formatLongDate(state.request?.scheduled_for))}
        </span>
      </p>
      <p>
        {daysLeft > 0
          ? translate(
              'Pozostało dni: {0}. Do tego czasu konto działa normalnie, a usunięcie możesz anulować jednym przyciskiem.',
              daysLeft,
            )
          : translate('Okres karencji minął. Usunięcie zostanie wykonane wkrótce, chyba że je anulujesz.')}
      </p>
      {state.status === 'held' && state.request?.held_reason === 'blocked' && (
        <Notice tone="amber">
          {translate('Usunięcie czeka, aż przekażesz własność organizacji albo złożysz wniosek o jej zamknięcie.')}
        </Notice>
      )}
      {state.protected_test_account && (
        <p class="sub">
          {translate('Konto przykładowe: automatyczne usunięcie jest wstrzymane, aby zachować stały dostęp.')}
        </p>
      )}
      <div class="line">
        <Button type="button" icon="RotateCcw" busy={busy} onClick={onCancel}>
          {translate('Anuluj usunięcie konta')}
        </Button>
      </div>
    </>
  );
}
