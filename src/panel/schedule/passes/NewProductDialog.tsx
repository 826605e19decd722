import { useState } from 'preact/hooks';
import { typedGrosze } from '../../../core/money';
import type { PassProduct } from '../../../core/records';
import { Button, ErrorNote, Modal, Notice, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  error: string;
  busy: boolean;
  onSave: (product: Omit<PassProduct, 'id' | 'version' | 'published'>) => void;
  onClose: () => void;
}

export function NewProductDialog({ error, busy, onSave, onClose }: Props) {
  const [form, setForm] = useState({
    name: '',
    visits: '4',
    valid_days: '30',
    price: '',
    max_minutes: '60',
    max_slot_price: '',
  });
  const field = (name: keyof typeof form) => ({
    required: true,
    value: form[name],
    onValue: (value: string) => setForm((old) => ({ ...old, [name]: value })),
  });
  const number = (name: keyof typeof form, min: number, max: number) => ({
    ...field(name),
    type: 'number' as const,
    inputMode: 'numeric' as const,
    min,
    max,
  });
  const money = (name: keyof typeof form) => ({
    ...field(name),
    type: 'number' as const,
    inputMode: 'decimal' as const,
    min: 0,
    step: '0.01',
  });

  return (
    <Modal title={translate('Nowy pakiet indywidualny')} locked={busy} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          onSave({
            name: form.name,
            visits: Number(form.visits),
            valid_days: Number(form.valid_days),
            price: typedGrosze(form.price),
            max_minutes: Number(form.max_minutes),
            max_slot_price: typedGrosze(form.max_slot_price),
          });
        }}
      >
        <div class="fields">
          <TextField wide label={translate('Nazwa')} minLength={3} maxLength={120} {...field('name')} />
          <TextField label={translate('Liczba wejść')} {...number('visits', 1, 100)} />
          <TextField label={translate('Dni ważności')} {...number('valid_days', 1, 365)} />
          <TextField label={translate('Cena pakietu (PLN)')} {...money('price')} />
          <TextField label={translate('Maks. czas terminu (min)')} {...number('max_minutes', 15, 480)} />
          <TextField label={translate('Maks. cena pojedynczego terminu (PLN)')} {...money('max_slot_price')} />
        </div>
        <Notice>
          {translate('Warunki zakupionego karnetu są zachowane. Dla innej ceny lub liczby wejść utwórz nową ofertę.')}
        </Notice>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button busy={busy}>{translate('Opublikuj pakiet')}</Button>
        </div>
      </form>
    </Modal>
  );
}
