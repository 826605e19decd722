/*
 * Gathers a request to add or remove a guardian of one child and hands it to the parent as a
 * single `GuardianChange`. The presence of `target` picks the branch: without it the form asks for
 * an e-mail address and files an `add`, with it the form files a `remove` for that guardian. A
 * target with `is_me` turns the same removal into a resignation, with its own title, button and
 * warning. The parent does the sending and owns `busy` and `error`, so a failed request can be
 * shown here while the typed values stay in state.
 */
import { useState } from 'preact/hooks';
import { useRequestKey } from '../../../../core/hooks';
import { CheckField, FormDialog, Notice, TextAreaField, TextField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { GuardianChange } from '../api';
import type { FamilySafetyChild, GuardianLink } from '../records';
import { untilDecided } from './request';

interface Props {
  child: FamilySafetyChild;
  /** The guardian to remove; without one somebody is to be added. */
  target?: GuardianLink;
  busy: boolean;
  error: string;
  onFile: (change: GuardianChange) => void;
  onClose: () => void;
}

/**
 * Gives the Polish source text; the caller still has to pass it through `translate`.
 */
function titleFor(target?: GuardianLink): string {
  if (!target) return text('Wniosek o dodanie opiekuna');
  return target.is_me ? text('Rezygnacja z roli opiekuna') : text('Wniosek o usunięcie opiekuna');
}

/**
 * `dialog` holds `busy`, `error` and `onClose`. They are spread last onto the form, so they would
 * win over a prop of the same name set above them.
 */
export function RequestDialog({ child, target, onFile, ...dialog }: Props) {
  const requestKey = useRequestKey();
  const [email, setEmail] = useState('');
  const [reason, setReason] = useState('');
  const [disputed, setDisputed] = useState(false);
  // The union keeps the two kinds apart: a removal carries the guardian's `user_id` and no e-mail,
  // an addition the other way round. The reason is optional, so it may go out as an empty string.
  const file = () =>
    onFile({
      ...(target ? { kind: 'remove', target_user_id: target.user_id } : { kind: 'add', email }),
      participant_id: child.id,
      reason,
      custody_dispute: disputed,
      request_key: requestKey.current(),
    });

  // What is said about waiting for a decision, and the hint that the guardian sees the request at
  // once, concern removing somebody else. With `is_me`, or when adding, both are left out.
  return (
    <FormDialog
      narrow
      title={translate(titleFor(target))}
      subject={<b>{child.name}</b>}
      focusForm={!target}
      submitLabel={translate(target?.is_me ? 'Potwierdzam rezygnację' : 'Wyślij wniosek')}
      busyLabel={translate('Wysyłanie…')}
      danger={target?.is_me}
      onSubmit={file}
      {...dialog}
    >
      {target ? (
        <p>
          {target.is_me
            ? translate(
                'Rezygnujesz z roli opiekuna. Utracisz dostęp do danych dziecka, a osoby upoważnione do odbioru, które dodałeś(-aś), zostaną wycofane wraz z ich kodami.',
              )
            : translate(
                'Wniosek o usunięcie: {0}. Decyzję podejmie organizator po weryfikacji. Osoby upoważnione dodane przez tego opiekuna zostaną wycofane.',
                target.name,
              )}
        </p>
      ) : (
        <TextField
          label={translate('Adres e-mail osoby')}
          type="email"
          required
          maxLength={254}
          autoComplete="off"
          placeholder="anna@example.com"
          value={email}
          onValue={setEmail}
        />
      )}
      {target && !target.is_me && <p>{translate(untilDecided)}</p>}
      <Notice tone="amber" icon="Info">
        {translate(
          target
            ? 'Ostatniego opiekuna nie można usunąć.'
            : 'Osoba musi mieć konto opiekuna w tej organizacji. Jeśli go nie ma, wniosek zapiszemy ze statusem „wymaga zaproszenia”.',
        )}
      </Notice>
      <TextAreaField
        label={translate('Uzasadnienie (opcjonalnie)')}
        hint={target && !target.is_me ? translate('Ten opiekun od razu zobaczy wniosek.') : undefined}
        maxLength={1000}
        placeholder={translate('Pomiń dane zdrowotne i inne szczegóły prywatne.')}
        value={reason}
        onValue={setReason}
      />
      <CheckField
        label={translate(
          'Sytuacja sporna lub rozdzielona opieka — wniosek rozpatrzy wyłącznie administrator lub kierownik.',
        )}
        checked={disputed}
        onValue={setDisputed}
      />
    </FormDialog>
  );
}
