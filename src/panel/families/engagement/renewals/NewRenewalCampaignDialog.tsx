/*
 * Collects the terms of a new renewal campaign and passes them to `onSave` with a request key. The
 * form state feeds the fields and two checks made on every render: whether source and target are
 * the same group, and whether the target has an enrolment price. A failed save stays in the
 * action, from which both the dialog's message and the errors beside the fields are drawn.
 */
import { failureText, fieldErrors } from '../../../../core/api';
import { useAction, useForm, useRequestKey } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { distinctName } from '../../../../core/namesakes';
import type { Group } from '../../../../core/records';
import { warsawToday } from '../../../../core/time';
import { FieldGrid, FormDialog, NoOptionsHint, Notice, SelectField, TextAreaField, TextField } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import type { CampaignGroup, NewCampaign } from './api';

interface Props {
  groups: readonly CampaignGroup[];
  /** The same ones with their prices. */
  known: readonly Group[];
  /**
   * Must reject when the save fails, since the action learns of the failure from this promise.
   */
  onSave: (campaign: NewCampaign) => Promise<unknown>;
  onClose: () => void;
}

export function NewRenewalCampaignDialog({ groups, known, onSave, onClose }: Props) {
  // Covers the whole submission: `busy` and the error shown come from its latest run.
  const action = useAction();
  const requestKey = useRequestKey();
  // The keys are also the field names of the request, because the form is spread into it
  // unchanged. Optional texts left blank are therefore sent as empty strings.
  const { form, field } = useForm({
    name: '',
    source_group_id: '',
    target_group_id: '',
    deadline: '',
    price_note: '',
    message: '',
  });
  // Keyed by field name, so the names used by the server's errors have to match the form's keys to
  // appear beside a field.
  const refused = fieldErrors(action.error);
  // Looked up in `known`, as the groups offered for choice come without prices. No target chosen,
  // or a target not in `known`, gives undefined; that and a price of 0 both leave the warning out.
  const price = known.find(({ id }) => id === form.target_group_id)?.price;
  // The first test matters at the start, when both ids are empty strings and would otherwise count
  // as the same group. Picking one group twice blocks submitting and puts an error on the target
  // field.
  const isSameGroup = !!form.source_group_id && form.source_group_id === form.target_group_id;

  // Joins a field's form binding with its refusal. For the target group the same-group error is
  // spread after this one and so replaces it; when the groups differ, spreading `false` adds
  // nothing.
  const control = (name: keyof typeof form) => ({ ...field(name), error: refused[name] });
  // Gives both group fields the same options with labels of their own: the source shows the name,
  // the target adds the capacity, which matters when families are to move there. The hint appears
  // when there are no groups to choose from.
  const groupChoice = (label: (group: CampaignGroup) => string) => ({
    required: true,
    hint: groups.length === 0 && <NoOptionsHint type="groups" />,
    options: [
      { value: '', label: translate('Wybierz grupę') },
      ...groups.map((group) => ({ value: group.id, label: label(group) })),
    ],
  });

  // The request key is read at the moment of submitting, inside the action, and not while
  // rendering.
  return (
    <FormDialog
      byButton
      title={translate('Nowa kampania odnowień')}
      submitLabel={translate('Utwórz kampanię')}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={isSameGroup}
      cancelLabel={translate('Anuluj')}
      busy={!!action.busy}
      error={failureText(action.error)}
      onSubmit={() => action.run(() => onSave({ ...form, request_key: requestKey.current() }))}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField
          label={translate('Nazwa kampanii')}
          placeholder={translate('np. Odnowienie — semestr wiosenny')}
          required
          minLength={3}
          maxLength={120}
          {...control('name')}
        />
        <SelectField
          span="half"
          label={translate('Grupa źródłowa (obecni uczestnicy)')}
          {...groupChoice(distinctName)}
          {...control('source_group_id')}
        />
        <SelectField
          span="half"
          label={translate('Grupa docelowa (kolejny okres)')}
          {...groupChoice(({ capacity, ...group }) =>
            translate(
              polishForm(capacity, '{0} · {1} miejsce', '{0} · {1} miejsca', '{0} · {1} miejsc'),
              distinctName(group),
              capacity,
            ),
          )}
          {...control('target_group_id')}
          {...(isSameGroup && { error: translate('Grupa docelowa musi być inna niż źródłowa.') })}
        />
        {!!price && (
          <Notice calm tone="amber">
            {translate(
              'Grupa ma cenę zapisu {0}, naliczaną jednorazowo przy zapisie. Jeśli opłaty pobierasz z taryfy, ustaw w grupie cenę 0 zł, aby uniknąć podwójnego naliczenia.',
              formatMoney(price),
            )}
          </Notice>
        )}
        <TextField
          span="half"
          type="date"
          label={translate('Termin odpowiedzi')}
          required
          min={warsawToday()}
          {...control('deadline')}
        />
        <TextField
          label={translate('Informacja o cenie (opcjonalnie)')}
          placeholder={translate('np. Cena bez zmian — 249 zł miesięcznie')}
          maxLength={300}
          {...control('price_note')}
        />
        <TextAreaField
          label={translate('Wiadomość do opiekunów (opcjonalnie)')}
          maxLength={1000}
          {...control('message')}
        />
      </FieldGrid>
      <p class="footnote">
        {translate(
          'Każdy aktywny uczestnik grupy źródłowej dostanie jedną ofertę. Opiekun sam decyduje, czy ją przyjąć.',
        )}{' '}
        {translate('Ofertę zobaczą tylko opiekunowie z kontem.')}
      </p>
    </FormDialog>
  );
}
