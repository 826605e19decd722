import { useState } from 'preact/hooks';
import { errorCode } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useRequestKey } from '../../../../core/hooks';
import { ChoiceGroup, FormDialog, Notice, SelectField, TextAreaField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type HandoverProof, recordHandover } from '../api';
import type { HandoverMethod, HandoverRoster, RosterEntry } from '../records';
import { useSafetyAction } from '../safety-action';
import { withBrackets } from '../words';
import { CodeField, codeLength } from './CodeField';

interface Props {
  entry: RosterEntry;
  occurrence: HandoverRoster['occurrence'];
  onDone: (confirmation: string) => void;
  onClose: () => void;
}

const methodLabels = {
  list: text('Osoba z listy upoważnionych'),
  code: text('Kod od opiekuna'),
  guardian: text('Opiekun osobiście'),
} satisfies Record<HandoverMethod, string>;

export function HandoverDialog({ entry, occurrence, onDone, onClose }: Props) {
  const { persons, guardians } = entry;
  const action = useSafetyAction();
  const requestKey = useRequestKey();
  const [method, setMethod] = useState<HandoverMethod>(persons.length > 0 ? 'list' : 'code');
  const [personId, setPersonId] = useState(persons[0]?.id ?? '');
  const [guardianId, setGuardianId] = useState(guardians[0]?.user_id ?? '');
  const [code, setCode] = useState('');
  const [note, setNote] = useState('');

  const isOffered = { list: persons.length > 0, code: true, guardian: guardians.length > 0 };
  const methods = (['list', 'code', 'guardian'] as const).filter((one) => isOffered[one]);
  const guardiansNote = persons.find(({ id }) => id === personId)?.note;
  const proofs: Record<HandoverMethod, HandoverProof> = {
    list: { method: 'list', person_id: personId },
    code: { method: 'code', code },
    guardian: { method: 'guardian', guardian_user_id: guardianId },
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
        if (errorCode(failure) === 'IDEMPOTENCY_MISMATCH') requestKey.renew();
        throw failure;
      });
      onDone(translate('Zarejestrowano odbiór: {0} · {1}.', entry.name, withBrackets(person_name, person_relation)));
      return undefined;
    });

  return (
    <FormDialog
      narrow
      title={translate('Odbiór: {0}', entry.name)}
      submitLabel={translate('Zarejestruj odbiór')}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={method === 'code' && code.length < codeLength}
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
          action.clear();
          setMethod(next);
        }}
      />
      {persons.length === 0 && (
        <p class="footnote">
          {translate('Opiekun nie wskazał jeszcze osób upoważnionych — dostępny jest kod lub opiekun osobiście.')}
        </p>
      )}
      {method === 'list' && (
        <SelectField
          label={translate('Osoba odbierająca')}
          required
          value={personId}
          onValue={setPersonId}
          options={persons.map(({ id, name, relation, phone_hint }) => ({
            value: id,
            label: joinFacts(name, relation, phone_hint && translate('tel. {0}', phone_hint)),
          }))}
        />
      )}
      {method === 'list' && guardiansNote && (
        <Notice icon="StickyNote">{translate('Notatka opiekuna: {0}', guardiansNote)}</Notice>
      )}
      {method === 'guardian' && (
        <SelectField
          label={translate('Opiekun')}
          required
          value={guardianId}
          onValue={setGuardianId}
          options={guardians.map(({ user_id, name }) => ({ value: user_id, label: name }))}
        />
      )}
      {method === 'code' && <CodeField value={code} onValue={setCode} />}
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
