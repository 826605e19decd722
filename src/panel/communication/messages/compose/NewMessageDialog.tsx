/*
 * Lets a user start a conversation with a person or, for team roles, with a group. The chosen
 * recipient steers the rest: the group id taken from it feeds the guest names, the notice about an
 * empty group and the templates. Subject and body live in one form state that typing, templates
 * and inserted text all change, while files, dropping, pasting, sending and the error line come
 * from `useComposer`. Submitting checks the input step by step, sends the message with its
 * attachment ids and reports the thread id through `onSent`.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useForm, useLoad } from '../../../../core/hooks';
import { type BootstrapData, comingGuests, dataIndex } from '../../../../core/records';
import { canRead, isTeam, type SessionUser } from '../../../../core/session';
import { Button, classNames, DialogForm, Modal, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { TemplateFields, TemplateHints, useMessageTemplates } from '../../templates';
import { loadContacts, sendMessage } from '../api';
import { AttachButton } from './AttachButton';
import { longestBody, useComposer } from './composer';
import { type ComposerTools, useInsertAtCursor } from './insert';
import { type Recipient, RecipientField } from './RecipientField';
import { UploadTray } from './UploadTray';
import { mostFiles } from './uploads';

interface Props extends ComposerTools {
  user: SessionUser;
  data: BootstrapData;
  onClose: () => void;
  /**
   * The id may be undefined even after a send that worked, because the answer need not carry a
   * message.
   */
  onSent: (threadId?: string) => void;
}

export function NewMessageDialog({ user, data, onClose, onSent, registerInsert, composerAddon }: Props) {
  const mayWriteToGroups = isTeam(user.role);
  // For anyone outside the team the list is empty, so `RecipientField` draws no tabs and the type
  // stays "person".
  const groups = mayWriteToGroups ? (data.groups ?? []) : [];
  const contacts = useLoad(loadContacts, { key: 'contacts' });
  const [recipient, setRecipient] = useState<Recipient>({ type: 'person', id: '' });
  const toGroup = recipient.type === 'group';

  const { form: text, change, field } = useForm({ subject: '', body: '' });
  const setBody = (body: string) => change({ body });
  const bodyField = useRef<HTMLTextAreaElement>(null);
  const insert = useInsertAtCursor(bodyField, text.body, setBody, longestBody);
  // Runs on mount only, so the `insert` of the first drawing is the one that is registered. What
  // `registerInsert` returns becomes the cleanup when the dialog goes.
  useEffect(() => registerInsert(insert, 1), []);
  // Undefined for a person and "" until a group is picked; the checks below treat both as no
  // group.
  const groupId = toGroup ? recipient.id : undefined;
  const guests = groupId ? comingGuests(data, [groupId]) : [];
  // A user who may not read participants gets no such notice, as an index without them would make
  // each group look empty.
  const isEmpty = !!groupId && canRead(user, 'participants') && !dataIndex(data).members.has(groupId);
  const templates = useMessageTemplates({ enabled: mayWriteToGroups, user, data, groupId, text, onText: change });

  const composer = useComposer({
    failureText: translate('Nie udało się wysłać wiadomości.'),
    sentText: translate('Wiadomość wysłana.'),
  });
  const { uploads, sending, setError } = composer;
  // A failed load of the contacts is shown in the same error line as a failed send, so a later
  // error or a cleared one replaces it.
  useEffect(() => {
    if (contacts.error) setError(errorText(contacts.error));
  }, [contacts.error]);

  const submitNewMessage = async () => {
    const subject = text.subject.trim();
    const body = text.body.trim();
    // Files can stand in for the text, but not for the subject: an empty body with one uploaded
    // file passes, an empty body with none does not. Text of blanks alone counts as empty, since
    // both values are trimmed first.
    if (!recipient.id || !subject || (!body && uploads.ids.length === 0)) {
      return setError(translate('Uzupełnij odbiorcę, temat i treść wiadomości.'));
    }
    if (uploads.busy) return setError(translate('Poczekaj, aż pliki zostaną dodane.'));
    // Joined labels serve as test and text at once: with no open template field the string is
    // empty and the check passes.
    const unfilled = templates.unfilled.map(({ label }) => label).join(', ');
    if (unfilled) return setError(translate('Uzupełnij pola z szablonu: {0}', unfilled));
    // Exactly one of the two keys is set, so a message is addressed either to a group or to a
    // person.
    const to = toGroup ? { group_id: recipient.id } : { recipient_id: recipient.id };
    const answer = await composer.send((attachment_ids) => sendMessage({ subject, body, ...to, attachment_ids }));
    // There is no answer after a failed send or once the dialog was closed, and then the parent is
    // not told.
    if (answer) onSent(answer.message?.thread_id);
  };

  return (
    <Modal title={translate('Nowa wiadomość')} onClose={onClose}>
      <div class={classNames('msg-new', composer.dragging && 'msg-dropping')} {...composer.dropArea}>
        <DialogForm
          noValidate
          byButton
          submitIcon="Send"
          submitLabel={sending ? translate('Wysyłanie…') : translate('Wyślij wiadomość')}
          submitDisabled={uploads.busy}
          busy={sending}
          error={composer.error}
          onSubmit={submitNewMessage}
          actions={
            <Button type="button" secondary onClick={onClose}>
              {translate('Anuluj')}
            </Button>
          }
        >
          <RecipientField
            role={user.role}
            groups={groups}
            contacts={contacts.loading ? undefined : (contacts.data?.items ?? [])}
            guests={guests.map(({ name }) => name)}
            value={recipient}
            onChange={setRecipient}
          />
          {mayWriteToGroups && <TemplateFields templates={templates} onChoose={() => setError('')} />}
          <TextField label={translate('Temat')} required maxLength={180} autoComplete="off" {...field('subject')} />
          <TextAreaField
            ref={bodyField}
            label={translate('Wiadomość')}
            rows={6}
            required={uploads.ids.length === 0}
            maxLength={longestBody}
            value={text.body}
            onValue={setBody}
            onPaste={composer.onPaste}
          />
          <div class="msg-write">
            <AttachButton onFiles={composer.addFiles} disabled={sending || uploads.items.length >= mostFiles} />
            <p class="msg-hint grow">{translate('Zdjęcia lub PDF do 10 MB, najwyżej {0} plików.', mostFiles)}</p>
            {composerAddon?.({ insert, mode: 'compose', thread: null })}
          </div>
          <UploadTray uploads={uploads} disabled={sending} toGroup={toGroup} />
          {mayWriteToGroups && <TemplateHints templates={templates} />}
          <p class="footnote">
            {!toGroup && translate('Wiadomość prywatna — zobaczy ją tylko adresat i administracja organizacji.')}{' '}
            {isEmpty
              ? translate('Nie trafi do żadnej rodziny: grupa nie ma aktywnych uczestników.')
              : toGroup
                ? translate('Wiadomość trafi do opiekunów z kontem.')
                : translate(
                    'Wiadomość zostanie dostarczona w aplikacji. Kanały e-mail/SMS/push wymagają konfiguracji.',
                  )}
          </p>
        </DialogForm>
      </div>
    </Modal>
  );
}
