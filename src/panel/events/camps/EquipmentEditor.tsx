/*
 * Edits one piece of equipment or adds a new one, depending on whether `resource` is given. The
 * fields hold their values in a local form, which is turned into `terms` on each drawing.
 * `CampEditor` supplies the frame and calls `send` on submit, so this component does no saving or
 * closing of its own.
 */
import { useForm } from '../../../core/hooks';
import { nameOptions, optionsOf } from '../../../core/labels';
import type { Branch } from '../../../core/records';
import { NoOptionsHint, NumberField, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type EquipmentResource, saveResource } from './api';
import { CampEditor } from './CampEditor';
import type { CampDialogProps } from './dialog';
import { equipmentStates, equipmentTypes, mostPieces } from './equipment';

interface Props extends CampDialogProps {
  /**
   * Left out when something new is added.
   */
  resource?: EquipmentResource;
  branches: readonly Branch[];
}

export function EquipmentEditor({ resource, branches, ...dialog }: Props) {
  // Stored values come first and defaults fill the gaps: a new resource starts as one available
  // piece in the first branch. Without branches nothing can be preselected, and the field shows a
  // hint instead.
  const { form, field } = useForm(() => ({
    name: resource?.name ?? '',
    type: resource?.type ?? 'equipment',
    branch_id: resource?.branch_id ?? branches[0]?.id ?? '',
    quantity: String(resource?.quantity ?? 1),
    state: resource?.state ?? 'available',
    inspection_due: resource?.inspection_due ?? '',
    notes: resource?.notes ?? '',
  }));
  // The form keeps the number as text for its input, while saving needs a number: '12' becomes 12.
  const terms = { ...form, quantity: Number(form.quantity) };

  // The original `resource` goes along with the new terms, so that `saveResource` can tell a
  // change from an addition.
  return (
    <CampEditor title={translate('Konfiguracja zasobu')} send={() => saveResource(terms, resource)} {...dialog}>
      <TextField label={translate('Nazwa')} required {...field('name')} />
      <SelectField span="half" label={translate('Rodzaj')} options={optionsOf(equipmentTypes)} {...field('type')} />
      <SelectField
        span="half"
        label={translate('Oddział')}
        required
        options={nameOptions(branches)}
        hint={branches.length === 0 && <NoOptionsHint type="branches" />}
        {...field('branch_id')}
      />
      <NumberField
        span="third"
        label={translate('Liczba sztuk')}
        required
        min={1}
        max={mostPieces}
        {...field('quantity')}
      />
      <SelectField
        span="third"
        label={translate('Stan')}
        options={Object.entries(equipmentStates).map(([value, { choice }]) => ({
          value,
          label: translate(choice),
        }))}
        {...field('state')}
      />
      <TextField span="third" type="date" label={translate('Następny przegląd')} {...field('inspection_due')} />
      <TextAreaField label={translate('Uwagi')} maxLength={2000} {...field('notes')} />
    </CampEditor>
  );
}
