/*
 * Records who takes one child home, proved by a listed person, a code or a guardian in person. On
 * opening, and again through `usePageReturn`, it has the parent reload the roster with `look`; the
 * fresh `entry` comes back as a prop. State keeps what the user picked, while `method`, `person`
 * and `guardian` are worked out in each render from that pick and the newest entry. Submit sends
 * the proof for the current method, and `onDone` leaves closing and confirming to the parent.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { errorCode } from '../../../../core/api';
import { inTime } from '../../../../core/api/in-time';
import { joinFacts } from '../../../../core/facts';
import { usePageReturn, useRequestKey, useUnderWay } from '../../../../core/hooks';
import { ChoiceGroup, FormDialog, Notice, SelectField, TextAreaField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type HandoverProof, recordHandover } from '../api';
import type { HandoverMethod, HandoverRoster, RosterEntry } from '../records';
import { useSafetyAction } from '../safety-action';
import { withBrackets } from '../words';
import { CodeField, codeLength } from './CodeField';

interface Props {
  /** As it is in the newest list. */
  entry: RosterEntry;
  occurrence: HandoverRoster['occurrence'];
  /** Loads the list again. False when that failed. */
  look: () => Promise<boolean>;
  onDone: (confirmation: string) => void;
  onClose: () => void;
}

const methodLabels = {
  list: text('Osoba z listy upoważnionych'),
  code: text('Kod od opiekuna'),
  guardian: text('Opiekun osobiście'),
} satisfies Record<HandoverMethod, string>;

export function HandoverDialog({ entry, occurrence, look, onDone, onClose }: Props) {
  const { persons, guardians } = entry;
  const action = useSafetyAction();
  const requestKey = useRequestKey();
  const [chosen, choose] = useState<HandoverMethod>('list');
  // Kept as a whole person, not just an id, because the name is compared too: if a reload brings
  // the same id under another name, the choice no longer matches.
  const [collector, setCollector] = useState(persons[0]);
  const [guardianId, setGuardianId] = useState(guardians[0]?.user_id);
  const [code, setCode] = useState('');
  const [note, setNote] = useState('');
  const [isChecking, untilChecked] = useUnderWay();
  // The entry on screen when a check failed. It is compared by identity, so the warning goes away
  // by itself once a newer entry arrives.
  const [unchecked, setUnchecked] = useState<RosterEntry>();

  // A guardian may have ruled somebody out a minute ago, or while the phone lay in a pocket.
  const check = () =>
    void untilChecked(async () => {
      // A reload that reports false and one that rejects, also by way of `inTime`, count alike as
      // a failed check.
      if (!(await inTime(look()).catch(() => false))) setUnchecked(entry);
    });
  // A layout effect starts the check before the first paint. `check` uses `void` so that no
  // promise is returned where an effect may return its cleanup.
  useLayoutEffect(check, []);
  usePageReturn(check);

  // A code can be tried even when `code_active` is false, so there is at least one method to
  // offer.
  const isOffered = { list: persons.length > 0, code: true, guardian: guardians.length > 0 };
  const methods = (['list', 'code', 'guardian'] as const).filter((one) => isOffered[one]);
  // Example: with no persons and one guardian, `chosen` starts as `list` but `method` is `code`.
  // `chosen` itself stays `list`, so a reload that brings persons would switch back to them;
  // focusing the code field sets `chosen` to `code` and so prevents that while somebody is typing.
  const method = isOffered[chosen] ? chosen : 'code';
  // Whoever has been withdrawn, or written over, leaves the field empty: nobody else is handed the child in her place.
  const person = persons.find(({ id, name }) => id === collector?.id && name === collector.name);
  // Undefined once the guardian has left the list; the select then shows the empty `nobody` option
  // instead of another name.
  const guardian = guardians.find(({ user_id }) => user_id === guardianId);
  const nobody = { value: '', label: translate('Wybierz osobę') };
  // Goes into the submit button, so the name is read once more before pressing. A code names
  // nobody in advance.
  const collectors = { list: person?.name, code: '', guardian: guardian?.name };
  // The empty ids satisfy the types while nobody is chosen; the select for that method is
  // `required` and has an empty value then.
  const proofs: Record<HandoverMethod, HandoverProof> = {
    list: { method: 'list', person_id: person?.id ?? '' },
    code: { method: 'code', code },
    guardian: { method: 'guardian', guardian_user_id: guardian?.user_id ?? '' },
  };

  const submit = () =>
    action.run(async () => {
      const { person_name, person_relation } = await recordHandover({
        ...proofs[method],
        occurrence_id: occurrence.id,
        participant_id: entry.participant_id,
        note,
        request_key: requestKey.current(),
      }).catch((failure: unknown) => {
        // The key stays the same after other failures, so a repeated press is recognizable as the
        // same handover. A mismatch means the key was already used with different content, for
        // instance before the note was changed; a new key lets the next press through. The failure
        // is thrown on so that `action` can show it.
        if (errorCode(failure) === 'IDEMPOTENCY_MISMATCH') requestKey.renew();
        throw failure;
      });
      // Names the person from the server's answer, since with a code the form does not know who is
      // collecting.
      onDone(translate('Zarejestrowano odbiór: {0} · {1}.', entry.name, withBrackets(person_name, person_relation)));
      // No message for `action`: the confirmation has gone to `onDone`, and the parent closes this
      // dialog.
      return undefined;
    });

  return (
    <FormDialog
      narrow
      title={translate('Odbiór: {0}', entry.name)}
      submitLabel={joinFacts(translate('Zarejestruj odbiór'), collectors[method])}
      busyLabel={translate('Zapisywanie…')}
      // Only a code was surely typed for this child; a person may stand there unread.
      byButton={method !== 'code'}
      submitDisabled={method === 'code' && code.length < codeLength}
      checking={isChecking}
      busy={action.busy}
      error={action.error}
      onSubmit={submit}
      onClose={onClose}
    >
      <ChoiceGroup
        boxed
        className="fs-methods"
        label={translate('Sposób potwierdzenia')}
        options={methods.map((value) => ({ value, label: translate(methodLabels[value]) }))}
        value={method}
        onValue={(next) => {
          // An error from the former method, such as a wrong code, would otherwise stay beside the
          // new one.
          action.clear();
          choose(next);
        }}
      />
      {persons.length === 0 && (
        <p class="footnote">
          {translate(
            guardians.length > 0 || entry.code_active
              ? 'Opiekun nie wskazał jeszcze osób upoważnionych — dostępny jest kod lub opiekun osobiście.'
              : 'Rodzina nie ma konta i nie wygeneruje kodu. Odbioru tu nie zarejestrujesz.',
          )}
        </p>
      )}
      {method === 'list' && (
        <SelectField
          label={translate('Osoba odbierająca')}
          required
          value={person?.id ?? ''}
          onValue={(id) => setCollector(persons.find((one) => one.id === id))}
          options={[
            ...(person ? [] : [nobody]),
            ...persons.map(({ id, name, relation, phone_hint }) => ({
              value: id,
              label: joinFacts(name, relation, phone_hint && translate('tel. {0}', phone_hint)),
            })),
          ]}
        />
      )}
      {method === 'list' && person?.note && (
        <Notice icon="StickyNote" live="status">
          {translate('Notatka opiekuna: {0}', isChecking ? translate('Sprawdzanie…') : person.note)}
        </Notice>
      )}
      {method === 'guardian' && (
        <SelectField
          label={translate('Opiekun')}
          required
          value={guardian?.user_id ?? ''}
          onValue={setGuardianId}
          options={[
            ...(guardian ? [] : [nobody]),
            ...guardians.map(({ user_id, name }) => ({ value: user_id, label: name })),
          ]}
        />
      )}
      {method === 'code' && <CodeField value={code} onValue={setCode} onFocus={() => choose('code')} />}
      {/* A good `reload` brings a new object, also for an entry that has not changed. */}
      {!isChecking && unchecked === entry && (
        <Notice tone="amber" live="status">
          {translate('Dane mogą być nieaktualne')}
        </Notice>
      )}
      <TextAreaField
        label={translate('Notatka (opcjonalnie)')}
        hint={translate('Opiekunowie uczestnika mogą zobaczyć tę notatkę.')}
        rows={2}
        maxLength={300}
        placeholder={translate('Nie wpisuj danych zdrowotnych ani innych wrażliwych.')}
        value={note}
        onValue={setNote}
      />
    </FormDialog>
  );
}
