/*
 * Sends one library exercise to the families of a chosen group, from a modal that shows one of
 * three faces. Without groups it shows an empty state; otherwise a form asks for the group, the
 * language and an optional note. Submitting runs `shareExercise` through `useAction`, whose busy,
 * error and notice values drive the modal: busy locks it, an error appears in the form, and a
 * notice replaces the form with the done face.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm, useRequestKey } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { type BootstrapData, firstGoingOn } from '../../../core/records';
import {
  Button,
  DialogForm,
  EmptyState,
  FieldGrid,
  Modal,
  pickLocalized,
  SelectField,
  TextAreaField,
  useFaceFocus,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { type ShareAnswer, shareExercise } from '../api';
import type { LibraryExercise } from '../exercise';
import { IconNote } from '../IconNote';
import { contentLanguage } from '../labels';
import { DoneFace } from './DoneFace';

interface Props {
  exercise: LibraryExercise;
  data: BootstrapData;
  onClose: () => void;
}

export function ShareHomeworkDialog({ exercise, data, onClose }: Props) {
  const groups = data.groups ?? [];
  // Starts on the group that `firstGoingOn` finds, or on "" when it finds none. The language
  // starts from the writer's own, but stays a separate choice because the families may read
  // another.
  const { form, field } = useForm(() => ({
    group_id: firstGoingOn(groups, data)?.id ?? '',
    note: '',
    lang: contentLanguage(),
  }));
  const requestKey = useRequestKey();
  const action = useAction();
  const faces = useFaceFocus(action.notice);
  const busy = !!action.busy;
  // Undefined when no option matches `group_id`, as with the initial "". That is also what
  // disables the submit button, so nothing is sent without a real group.
  const group = nameOptions(groups).find(({ value }) => value === form.group_id)?.label;

  // The server's answer decides the sentence: a repeat is reported as already sent, without a
  // number of recipients. Otherwise the group's label and the count fill {0} and {1}, and a
  // missing count reads as 0.
  const outcome = ({ deduplicated, recipient_count }: ShareAnswer) =>
    deduplicated
      ? translate('Ta wiadomość została już wysłana.')
      : translate('Wysłano do opiekunów grupy {0}. Odbiorcy: {1}.', group ?? '', recipient_count ?? 0);
  // The request key travels with the form's fields, and `deduplicated` comes back in the answer.
  // `outcome` is handed over as a function since its text depends on that answer.
  const send = () =>
    action.run(() => shareExercise(exercise.id, { ...form, request_key: requestKey.current() }), { notice: outcome });

  // The notice is tested before the empty list, so a finished sending keeps its done face whatever
  // happens to the groups meanwhile.
  return (
    <Modal
      narrow
      title={translate('Wyślij rodzinom jako ćwiczenie domowe')}
      subject={<b>{pickLocalized(exercise.title)}</b>}
      locked={busy}
      onClose={onClose}
    >
      <div ref={faces}>
        {action.notice ? (
          <DoneFace
            message={action.notice}
            href="/panel/wiadomosci"
            linkLabel={translate('Zobacz w wiadomościach')}
            onClose={onClose}
          />
        ) : groups.length === 0 ? (
          <div class="modal-body">
            <EmptyState
              icon="Users"
              title={translate('Brak grup')}
              text={translate('Ćwiczenie wyślesz opiekunom uczestników grupy, którą prowadzisz.')}
            />
          </div>
        ) : (
          <DialogForm
            submitLabel={joinFacts(translate('Wyślij'), group)}
            busyLabel={translate('Wysyłamy…')}
            submitIcon="Send"
            byButton
            submitDisabled={group === undefined}
            busy={busy}
            error={failureText(action.error)}
            actions={
              <Button type="button" secondary disabled={busy} onClick={onClose}>
                {translate('Anuluj')}
              </Button>
            }
            onSubmit={send}
          >
            <p>
              {translate(
                'Opiekunowie otrzymają wiadomość w aplikacji: tytuł, krótki opis, kroki, zasady bezpieczeństwa i potrzebne przybory.',
              )}
            </p>
            <FieldGrid>
              <SelectField {...field('group_id')} required label={translate('Grupa')} options={nameOptions(groups)} />
              <SelectField
                {...field('lang')}
                label={translate('Język wiadomości')}
                options={[
                  { value: 'pl', label: translate('Polski') },
                  { value: 'en', label: translate('Angielski') },
                ]}
              />
              <TextAreaField
                {...field('note')}
                label={translate('Słowo od prowadzącego (opcjonalnie)')}
                maxLength={600}
                placeholder={translate('np. Ćwiczcie 10 minut dziennie do następnych zajęć.')}
              />
            </FieldGrid>
            <IconNote icon="ShieldCheck">
              {translate('Wysyłamy tylko ćwiczenia oznaczone jako bezpieczne do wykonania w domu.')}
            </IconNote>
          </DialogForm>
        )}
      </div>
    </Modal>
  );
}
