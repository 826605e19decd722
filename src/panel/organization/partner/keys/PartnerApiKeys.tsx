/*
 * Lists the partner keys and runs their creation, rotation and revocation. One dialog state,
 * tagged by kind, decides which dialog is open, so two can't show together. Creating and rotating
 * both go through issue, which swaps the open form for the secret dialog when the answer brings a
 * plain key, while revoking just closes. The records, the busy flag, errors and notices all come
 * from the one useScreenRecords result.
 */
import { errorText } from '../../../../core/api';
import { useMountedRef, useOpened, useScreenRecords } from '../../../../core/hooks';
import { Block, Button, ErrorState, PanelEmptyState, RecordGrid, ScreenOutcome, Skeleton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { partnerScopes } from '../contract';
import { type OneTimeSecret, OneTimeSecretDialog } from '../OneTimeSecretDialog';
import {
  type IssuedKey,
  loadPartnerKeys,
  type PartnerKey,
  revokePartnerKey,
  rotatePartnerKey,
  submitNewPartnerKey,
} from './api';
import { NewKeyDialog, RevokeKeyDialog, RotateKeyDialog } from './KeyDialogs';
import { PartnerKeyCard } from './PartnerKeyCard';

/**
 * The kind fixes the payload: rotate and revoke carry the key they act on, and secret carries the
 * text to show, so no dialog can be opened without its data.
 */
type Dialog =
  { kind: 'new' } | { kind: 'rotate' | 'revoke'; key: PartnerKey } | { kind: 'secret'; shown: OneTimeSecret };

const issuedBefore = text('Klucz już istnieje. Jawnego tekstu nie można odtworzyć — wymień klucz, aby otrzymać nowy.');

export function PartnerApiKeys() {
  const keys = useScreenRecords(loadPartnerKeys, { key: 'keys' });
  const { dialog, open, close } = useOpened<Dialog>(keys.clear);
  // Read when the answer arrives, since the user may leave the screen while the request is still
  // running.
  const isShown = useMountedRef();
  const busy = !!keys.busy;

  // Shared by create and rotate, which differ in the request they send and in the title and note
  // of the secret dialog.
  const issue = (send: () => Promise<IssuedKey>, title: string, note: string) =>
    keys.save(send, {
      // An answer without a secret has nothing to reveal, so the form closes and the notice says
      // that the key exists and has to be rotated to get a new one.
      onSaved: ({ secret }) => (secret ? open({ kind: 'secret', shown: { title, secret, note } }) : close()),
      // Whoever has left has not seen it.
      notice: ({ secret }) => (secret && isShown.current ? '' : issuedBefore),
    });
  const revoke = (key: PartnerKey) =>
    keys.save(() => revokePartnerKey(key), { onSaved: close, notice: text('Klucz został unieważniony.') });

  // Tests data before loading, so records that are already there stay on screen during a reload.
  // The skeleton and the error page appear only while there is nothing to show.
  if (!keys.data) {
    if (keys.loading) return <Skeleton shape="cards" label={translate('Wczytywanie kluczy')} />;
    return (
      <ErrorState text={errorText(keys.loadFailure, translate('Nie udało się wczytać kluczy'))} onRetry={keys.reload} />
    );
  }
  // scopes may be absent from the answer, and the dialog for a new key then offers those of
  // partnerScopes. The limits are printed in the footnote as loaded.
  const { items, scopes, limits } = keys.data;
  return (
    <>
      <Block
        title={translate('Klucze API')}
        note={translate(
          'Każda integracja ma własny klucz i własne zakresy. Przechowujemy tylko skrót klucza; jawny tekst widzisz raz, przy tworzeniu.',
        )}
        action={
          <Button type="button" icon="Plus" onClick={() => open({ kind: 'new' })}>
            {translate('Nowy klucz')}
          </Button>
        }
      >
        <ScreenOutcome error={keys.error} notice={keys.notice} busy={busy} />
        {items.length === 0 ? (
          <PanelEmptyState
            icon="KeyRound"
            title={translate('Brak kluczy')}
            text={translate(
              'Utwórz pierwszy klucz, aby połączyć stronę lub aplikację partnera z ofertą i harmonogramem.',
            )}
          />
        ) : (
          <RecordGrid>
            {items.map((key) => (
              <PartnerKeyCard
                key={key.id}
                partnerKey={key}
                busy={busy}
                onRotate={() => open({ kind: 'rotate', key })}
                onRevoke={() => open({ kind: 'revoke', key })}
              />
            ))}
          </RecordGrid>
        )}
        <p class="footnote">
          {translate(
            'Limit: {0} zapytań/min na klucz, do {1} aktywnych kluczy. Wymiana klucza może zostawić stary klucz aktywny przez {2} h, aby wdrożyć nowy bez przerwy.',
            limits.requests_per_minute,
            limits.active_keys,
            limits.grace_hours,
          )}
        </p>
      </Block>
      {dialog?.kind === 'new' && (
        <NewKeyDialog
          offered={Object.keys(scopes ?? partnerScopes)}
          onCreate={(key) =>
            issue(
              () => submitNewPartnerKey(key),
              translate('Twój nowy klucz API'),
              translate('To jedyny raz, gdy widzisz pełny klucz.'),
            )
          }
          onClose={close}
        />
      )}
      {dialog?.kind === 'rotate' && (
        <RotateKeyDialog
          name={dialog.key.name}
          onRotate={(graceHours) =>
            issue(
              () => rotatePartnerKey(dialog.key, graceHours),
              translate('Nowy klucz po wymianie'),
              translate('Nowy klucz ma te same zakresy co poprzedni.'),
            )
          }
          onClose={close}
        />
      )}
      {dialog?.kind === 'revoke' && (
        <RevokeKeyDialog name={dialog.key.name} onConfirm={() => revoke(dialog.key)} onClose={close} />
      )}
      {dialog?.kind === 'secret' && <OneTimeSecretDialog {...dialog.shown} onClose={close} />}
    </>
  );
}
