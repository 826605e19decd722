/*
 * Collects the terms of a new pass product and gives them to onSave. The form keeps what was typed
 * as text, and the numbers and amounts are made from it only on sending. The ranges are set on the
 * fields alone: 1 to 100 visits, 1 to 365 days and 15 to 480 minutes.
 */
import { useForm } from '../../../core/hooks';
import { parseMoney } from '../../../core/money';
import { FieldGrid, FormDialog, MoneyField, Notice, NumberField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ProductTerms } from './api';

interface Props {
  /**
   * Receives the terms without id, version or published state, which ProductTerms leaves out.
   */
  onSave: (product: ProductTerms) => Promise<unknown>;
  onClose: () => void;
}

export function NewProductDialog({ onSave, onClose }: Props) {
  // Strings, because the inputs edit text. The usual terms are filled in, while the name and both
  // amounts start empty and are required.
  const { form, field } = useForm({
    name: '',
    visits: '4',
    valid_days: '30',
    price: '',
    max_minutes: '60',
    max_slot_price: '',
  });
  // Converts without checking the ranges again, so a new limit belongs on its field. '4' becomes
  // 4, and an amount for which parseMoney gives null or undefined becomes 0. For the highest slot
  // price, 0 is also a real choice: it covers free appointments only.
  const save = () =>
    onSave({
      name: form.name,
      visits: Number(form.visits),
      valid_days: Number(form.valid_days),
      price: parseMoney(form.price) ?? 0,
      max_minutes: Number(form.max_minutes),
      max_slot_price: parseMoney(form.max_slot_price) ?? 0,
    });

  return (
    <FormDialog
      title={translate('Nowy pakiet indywidualny')}
      submitLabel={translate('Opublikuj pakiet')}
      send={save}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa')} minLength={3} maxLength={120} required {...field('name')} />
        <NumberField
          span="third"
          short
          label={translate('Liczba wejść')}
          min={1}
          max={100}
          required
          {...field('visits')}
        />
        <NumberField
          span="third"
          short
          label={translate('Dni ważności')}
          min={1}
          max={365}
          required
          {...field('valid_days')}
        />
        <MoneyField span="third" label={translate('Cena pakietu (PLN)')} required {...field('price')} />
        <NumberField
          span="half"
          label={translate('Maks. czas terminu (min)')}
          min={15}
          max={480}
          required
          {...field('max_minutes')}
        />
        <MoneyField
          span="half"
          label={translate('Maks. cena pojedynczego terminu (PLN)')}
          hint={translate('0 zł obejmuje tylko bezpłatne terminy.')}
          required
          {...field('max_slot_price')}
        />
      </FieldGrid>
      <Notice>
        {translate('Warunki zakupionego karnetu są zachowane. Dla innej ceny lub liczby wejść utwórz nową ofertę.')}
      </Notice>
    </FormDialog>
  );
}
