/*
 * Shows a form card with its save bar, and a setting row beside a covered key. In `Forms` one
 * state object feeds every field, and whether it is still the `saved` object decides what the bar
 * says and whether the undo button is there. Submitting is stopped, so nothing is stored and the
 * bar stays as it was.
 */
import { useState } from 'preact/hooks';
import { moneyAsTyped } from '../../../core/money';
import {
  Button,
  Checklist,
  ChoiceGroup,
  CopyButton,
  Field,
  FormCard,
  FormSection,
  MoneyField,
  NumberField,
  PasswordField,
  Pill,
  SaveBar,
  SettingRow,
  TextField,
} from '../..';
import { Piece } from '../../kit-page/Piece';

/**
 * Four first names times four surnames give 16 options. A value is both names without a blank,
 * such as "HannaLis", and `chosen` below has to use the same spelling.
 */
const children = ['Łucja', 'Hanna', 'Oliwia', 'Zofia'].flatMap((first) =>
  ['Gil', 'Lis', 'Pająk', 'Sikora'].map((last) => ({ value: first + last, label: `${first} ${last}` })),
);
/**
 * The starting values and the mark for "unchanged" at once, so it must not be altered in place.
 * The price goes in as 18900 grosze, that is 189 zł, and is held as text like the visits, since
 * both fields hold what was typed.
 */
const saved = {
  name: 'Abonament miesięczny',
  price: moneyAsTyped(18900),
  visits: '4',
  period: 'month',
  chosen: ['HannaLis'],
};

export function Forms() {
  const [form, setForm] = useState(saved);
  // Gives a field its value and its handler by name; the type parameter ties both to that key, so
  // `chosen` takes a list and `visits` a text.
  const field = <Name extends keyof typeof form>(name: Name) => ({
    value: form[name],
    onValue: (value: (typeof form)[Name]) => setForm({ ...form, [name]: value }),
  });
  // Compares the object, not its content: visits changed from 4 to 5 and back to 4 still count as
  // dirty, because each change makes a new object. Setting `saved` itself again clears it.
  const dirty = form !== saved;
  return (
    <Piece title="Formularz" text="Karta z sekcjami i pasek zapisu, który zostaje na widoku.">
      <form class="block" onSubmit={(event) => event.preventDefault()}>
        <FormCard title="Taryfa">
          <FormSection icon="Wallet" title="Cena">
            <TextField span="third" label="Nazwa" required {...field('name')} />
            <MoneyField span="third" short label="Kwota (zł)" required {...field('price')} />
            <NumberField span="third" short label="Liczba wejść" min={1} {...field('visits')} />
            <ChoiceGroup
              boxed
              label="Naliczanie"
              options={[
                { value: 'month', label: 'Co miesiąc', note: 'Stała kwota' },
                { value: 'class', label: 'Za zajęcia', note: 'Według grafiku' },
              ]}
              {...field('period')}
            />
          </FormSection>
          <FormSection icon="Users" title="Kogo dotyczy">
            <Checklist
              label="Uczestnicy"
              note={`Wybrano: ${form.chosen.length}`}
              searchLabel="Szukaj osoby"
              options={children}
              {...field('chosen')}
            />
          </FormSection>
        </FormCard>
        <SaveBar dirty={dirty} state={dirty ? 'Masz niezapisane zmiany.' : 'Taryfa · wersja 7'}>
          {dirty && (
            <Button type="button" secondary onClick={() => setForm(saved)}>
              Cofnij zmiany
            </Button>
          )}
          <Button icon="Check">Zapisz taryfę</Button>
        </SaveBar>
      </form>
    </Piece>
  );
}

export function Settings() {
  // On counts as the stored state here, so switching off marks the row as changed.
  const [on, setOn] = useState(true);
  // The covered field and the copy button get the same text, so copying does not need the key to
  // be shown first.
  const key = 'przyklad-przyklad-przyklad';
  return (
    <Piece title="Ustawienie i sekret" text="Przełącznik stoi w wierszu ze swoim opisem. Sekret jest zakryty.">
      <ul class="card rows">
        <SettingRow
          icon="BookOpen"
          title="Materiały i ćwiczenia"
          pill={<Pill tone="green">Włączony</Pill>}
          text="Konspekty, ćwiczenia i zadania domowe."
          note="Widzą: Administracja · Trenerzy · Rodzice"
          state={on ? 'Moduł włączony' : 'Moduł wyłączony'}
          checked={on}
          dirty={!on}
          onValue={setOn}
        />
      </ul>
      <div class="secret">
        <Field label="Klucz">{(control) => <PasswordField {...control} readOnly value={key} />}</Field>
        <CopyButton outlined text={key} label="Kopiuj klucz" />
      </div>
    </Piece>
  );
}
