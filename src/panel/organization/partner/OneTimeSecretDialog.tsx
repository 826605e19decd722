/*
 * Shows a secret in a read-only password field with a copy button, under a warning to store it
 * before closing. The dialog holds no state of its own: the caller passes the secret in, and both
 * the modal and the footer button report closing through the same onClose, where the caller has to
 * drop it.
 */
import { Button, CopyButton, DialogFoot, Field, Modal, Notice, PasswordField, selectAll } from '../../../ui';
import { translate } from '../../../ui/translation';

/** What the server hands out once. It is kept nowhere but in the state that opens the dialog. */
export interface OneTimeSecret {
  title: string;
  secret: string;
  /**
   * Bold lead-in of the warning. The fixed text after it starts with a space, so this has to be a
   * complete sentence.
   */
  note: string;
}

export function OneTimeSecretDialog({ title, secret, note, onClose }: OneTimeSecret & { onClose: () => void }) {
  return (
    <Modal narrow title={title} onClose={onClose}>
      <div class="modal-body">
        <Notice tone="amber">
          <b>{note}</b>
          {translate(
            ' Po zamknięciu tego okna nie wyświetlimy go ponownie. Zapisz go w menedżerze haseł lub w zmiennych środowiskowych serwera. Nie umieszczaj go w aplikacji mobilnej ani w kodzie strony.',
          )}
        </Notice>
        <div class="secret">
          <Field label={translate('Klucz')}>
            {(control) => (
              <PasswordField
                {...control}
                readOnly
                autoComplete="off"
                value={secret}
                onFocus={(event) => selectAll(event.currentTarget)}
              />
            )}
          </Field>
          <CopyButton outlined text={secret} label={translate('Kopiuj klucz')} />
        </div>
      </div>
      <DialogFoot>
        <Button type="button" onClick={onClose}>
          {translate('Zapisałem klucz, zamknij')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}
