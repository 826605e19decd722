/*
 * Draws the dialog for adding a tariff or changing a stored one. The form state drives everything
 * on screen: the chosen kind decides which fields appear and which dates are required, the chosen
 * group decides whom the picker offers. On submission `tariffRefusal` supplies the reason for
 * refusing, `tariffTerms` turns the typed values into terms, and `saveTariff` sends them. Changing
 * the group empties the ticked people, because they belong to the former group; going back to the
 * tariff's own group restores the stored ones.
 */
import { joinFacts } from '../../../../core/facts';
import { useForm } from '../../../../core/hooks';
import { nameOptions } from '../../../../core/labels';
import { formatMoney } from '../../../../core/money';
import { distinctName, nameMarks } from '../../../../core/namesakes';
import { type BootstrapData, dataIndex, firstGoingOn } from '../../../../core/records';
import { entryOf } from '../../../../core/tables';
import {
  CheckField,
  ChoiceGroup,
  FieldGrid,
  LinkButton,
  Notice,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { MoneyInput, ParticipantMultiPicker } from '../fields';
import { numberOptions } from '../form';
import { type DialogOutlets, PricingDialog } from '../PricingDialog';
import type { Named } from '../records';
import { installmentsText } from '../wording';
import { saveTariff, type Tariff, type TariffGroup, type TariffKind } from './api';
import { canProrate, tariffKinds } from './kinds';
import { besideText, tariffForm, tariffRefusal, tariffTerms } from './tariff-form';

/**
 * Beside these, the dialog's outlets pass straight through to `PricingDialog`.
 */
interface Props extends DialogOutlets {
  /** None for a new tariff. */
  initial: Tariff | undefined;
  /**
   * Used for the notice about other tariffs charged as well. The edited one may be among them,
   * since `besideText` passes over the same id.
   */
  tariffs: readonly Tariff[];
  /**
   * Source of the select's options, of the people to pick from and of the enrollment price behind
   * the double charge warning.
   */
  groups: readonly TariffGroup[];
  /**
   * When empty, the field for linking a pass is left out altogether.
   */
  passes: readonly Named[];
  /**
   * The panel's shared data: they help choose the group to start from and supply fuller records of
   * the participants.
   */
  data: BootstrapData;
}

/**
 * `initial` decides between the two modes. With it the dialog also offers the active checkbox, and
 * `saveTariff` changes the stored tariff under its version; without it a new tariff is created.
 */
export function TariffEditor({ initial, tariffs, groups, passes, data, ...outlets }: Props) {
  // `firstGoingOn` proposes the group to start from, and a stored tariff is handed over beside it
  // to fill in its own values.
  const { form, change, field } = useForm(() => tariffForm(firstGoingOn(groups, data), initial));
  // Undefined when the form's group is not in the list, as with a tariff whose group is gone. The
  // select then gets an extra option holding that id, so the value still has something to show,
  // and the people picker is not drawn.
  const group = groups.find(({ id }) => id === form.group_id);
  // Looked up by id below. A member unknown to the shared data is still listed, with the record
  // that came with the group.
  const { participants } = dataIndex(data);
  // Only the shared data know their birth dates, which tell namesakes apart.
  const members = (group?.participants ?? []).map((member) => participants.get(member.id) ?? member);
  // Whoever has left the group stays ticked, and is charged until somebody takes them out.
  const chosen = (initial?.group_id === group?.id && initial?.participant_ids) || [];
  // Stored people who are no longer members: with `a`, `b`, `c` stored and `a`, `c` in the group,
  // this is `b`. It is worked out from `initial` and not from the form, so somebody just unticked
  // stays on the list and can be ticked again. An id without a shared record still gets a general
  // name, and the remark about being outside the group is added where `nameMarks` has no entry for
  // the id.
  const gone = chosen
    .filter((id) => !members.some((member) => member.id === id))
    .map((id) => ({
      ...participants.get(id),
      id,
      name: joinFacts(
        participants.get(id)?.name ?? translate('Uczestnik'),
        !nameMarks().get(id) && translate('poza grupą'),
      ),
    }));
  // Warns that unticking ends the charging, the last month included. It matters when the list
  // holds people who have left, so otherwise it is empty. The leading space separates it from the
  // picker's hint, to which it is appended.
  const cost = gone.length
    ? ` ${translate('Kogo odznaczysz, temu ta taryfa nic już nie naliczy, także za ostatni miesiąc.')}`
    : '';
  // Worked out from the unsaved form on each render, so the notice follows the choices. The id
  // comes from `initial`, because without it a stored tariff could be named as charged beside
  // itself.
  const beside = besideText({ ...form, id: initial?.id }, tariffs);
  // A season needs both dates and may be paid in up to 12 instalments. Values typed for another
  // kind stay in the form when their fields disappear, and `tariffTerms` leaves them out of what
  // is sent.
  const isSeason = form.kind === 'season';
  // A pass needs its number of entries, 1 to 200, and may be linked to a product on offer.
  const isPass = form.kind === 'pass';

  return (
    <PricingDialog
      {...outlets}
      title={translate(initial ? 'Edytuj taryfę' : 'Nowa taryfa')}
      submitLabel={initial ? translate('Zapisz zmiany') : joinFacts(translate('Dodaj taryfę'), distinctName(group))}
      check={() => tariffRefusal(form)}
      send={() => saveTariff(tariffTerms(form), initial)}
      notice={translate(
        initial
          ? 'Zapisano zmiany taryfy. Obowiązują przy kolejnym wystawieniu należności.'
          : 'Dodano taryfę. Możesz wystawić należności w zakładce Wystaw należności.',
      )}
      fallback={translate('Nie udało się zapisać taryfy.')}
    >
      <FieldGrid>
        <TextField
          label={translate('Nazwa taryfy')}
          hint={translate('Widoczna w opisie należności, np. Abonament październik–czerwiec.')}
          required
          minLength={2}
          maxLength={120}
          autoComplete="off"
          {...field('name')}
        />
        <SelectField
          label={translate('Grupa zajęć')}
          options={nameOptions(groups)}
          value={form.group_id}
          // Back at its own group, a tariff also keeps whoever has left and still owes the last month.
          onValue={(group_id) =>
            change({ group_id, participant_ids: (group_id === initial?.group_id && initial.participant_ids) || [] })
          }
        >
          {!group && <option value={form.group_id}>{translate('Grupa jest niedostępna')}</option>}
        </SelectField>
      </FieldGrid>
      {!!group?.price && <DoubleChargeWarning price={group.price} />}
      <ChoiceGroup
        boxed
        className="tf-kinds"
        label={translate('Rodzaj opłaty')}
        options={Object.entries(tariffKinds).map(([kind, { name, hint, icon }]) => ({
          value: kind as TariffKind,
          label: translate(name),
          note: translate(hint),
          icon,
        }))}
        {...field('kind')}
      />
      <FieldGrid>
        <MoneyInput label={translate(entryOf(tariffKinds, form.kind)?.amountLabel ?? 'Kwota')} {...field('amount')} />
        {isPass && (
          <NumberField span="half" label={translate('Liczba wejść')} required min={1} max={200} {...field('entries')} />
        )}
        <SelectField
          span="half"
          label={translate('Termin płatności')}
          hint={translate('Dzień miesiąca rozliczenia. Gdy minął, termin wynosi 7 dni od wystawienia.')}
          options={numberOptions(1, 28, (day) => translate('{0}. dzień miesiąca', day))}
          {...field('due_day')}
        />
        {isSeason && (
          <SelectField
            span="half"
            label={translate('Liczba rat')}
            hint={translate('Raty co miesiąc od terminu płatności.')}
            options={numberOptions(1, 12, (n) => (n === 1 ? translate('Jednorazowo') : installmentsText(n)))}
            {...field('installments')}
          />
        )}
        {isPass && passes.length > 0 && (
          <SelectField
            span="half"
            label={translate('Powiązany karnet z oferty (opcjonalnie)')}
            options={nameOptions(passes)}
            {...field('pass_product_id')}
          >
            <option value="">{translate('Bez powiązania')}</option>
          </SelectField>
        )}
      </FieldGrid>
      <FieldGrid>
        <TextField
          span="half"
          type="date"
          label={translate(isSeason ? 'Początek sezonu' : 'Obowiązuje od (opcjonalnie)')}
          required={isSeason}
          {...field('starts')}
        />
        <TextField
          span="half"
          type="date"
          label={translate(isSeason ? 'Koniec sezonu' : 'Obowiązuje do (opcjonalnie)')}
          required={isSeason}
          min={form.starts}
          {...field('ends')}
        />
      </FieldGrid>
      {beside && (
        <Notice calm tone="amber">
          {beside}
        </Notice>
      )}
      {canProrate(form.kind) && (
        <CheckField
          label={translate('Naliczaj proporcjonalnie')}
          note={translate('Kwota × dni od zapisu do końca okresu / liczba dni okresu, zaokrąglona do grosza.')}
          checked={form.prorate}
          onValue={(prorate) => change({ prorate })}
        />
      )}
      <ChoiceGroup
        label={translate('Kogo obejmuje taryfa')}
        options={[
          {
            value: 'all',
            label: joinFacts(
              translate('Wszystkich zapisanych do grupy'),
              group && translate('teraz: {0}', members.length),
            ),
          },
          { value: 'selected', label: translate('Wybranych uczestników') },
        ]}
        {...field('applies_to')}
      />
      {form.applies_to === 'selected' && group && (
        <ParticipantMultiPicker
          key={group.id}
          label={translate('Uczestnicy grupy')}
          hint={translate('Osoby zapisane później dodaj tutaj.') + cost}
          people={[...gone, ...members]}
          {...field('participant_ids')}
        />
      )}
      <TextAreaField
        label={translate('Notatka wewnętrzna (opcjonalnie)')}
        rows={2}
        maxLength={500}
        {...field('description')}
      />
      {initial && (
        <CheckField
          label={translate('Taryfa aktywna')}
          note={translate(
            'Wstrzymana taryfa nie jest uwzględniana przy wystawianiu należności. Wystawione należności pozostają bez zmian.',
          )}
          checked={form.active}
          onValue={(active) => change({ active })}
        />
      )}
    </PricingDialog>
  );
}

/**
 * Drawn for a group with a non-zero enrollment price; null and 0 bring no warning. `price` is in
 * grosze, so 15000 stands for 150 zł.
 */
function DoubleChargeWarning({ price }: { price: number }) {
  // Advice only: the group's price is not part of the form that `tariffRefusal` checks, so the
  // tariff can be saved regardless.
  return (
    <Notice calm tone="amber">
      {translate(
        'Grupa ma cenę zapisu {0}, naliczaną jednorazowo przy zapisie. Jeśli opłaty pobierasz z taryfy, ustaw w grupie cenę 0 zł, aby uniknąć podwójnego naliczenia.',
        formatMoney(price),
      )}{' '}
      <LinkButton href="/panel/grupy">{translate('Przejdź do grup')}</LinkButton>
    </Notice>
  );
}
