/*
 * Shows the field components side by side in their usual states: with a hint, an error, disabled,
 * ticked, without options. Most get fixed values and no handler; the reason, the search and one
 * switch are held in state, so these three can be tried out. Nothing is saved or sent.
 */
import { useState } from 'preact/hooks';
import {
  CheckField,
  Field,
  FieldGrid,
  NoOptionsHint,
  PasswordField,
  SearchField,
  SecretField,
  SelectField,
  TextAreaField,
  TextField,
} from '../..';
import { Piece } from '../../kit-page/Piece';

export function Fields() {
  // These 56 characters start the counter under the text area at "56/500". It follows the typing
  // because `value` comes back from this state on every draw.
  const [reason, setReason] = useState('Zawody w hali, zajęcia przenosimy do Sali gimnastycznej.');
  // Starts empty, so the placeholder shows. `SearchField` would put its label there, but the
  // placeholder given below is spread later and wins. Without `clearable` no button appears once
  // something is typed.
  const [search, setSearch] = useState('');
  // Drives the first of the two switches; its label stays the same text when it is turned off.
  const [module, setModule] = useState(true);
  return (
    <Piece title="Pola" text="Etykieta nad polem, podpowiedź lub błąd pod nim. Obrys pola ma kontrast 3:1.">
      <FieldGrid>
        <TextField label="Nazwa grupy" placeholder="np. Balet 6–8 lat" hint="Widoczna dla rodzin." />
        <TextField label="E-mail" type="email" value="anna@" error="Podaj pełny adres e-mail." />
        <TextField label="Numer należności" value="2026/10/0148" disabled hint="Nadawany automatycznie." />
        <SelectField
          label="Prowadzący"
          value="kd"
          options={[
            { value: 'kd', label: 'Karolina Dąbrowska' },
            { value: 'mk', label: 'Michał Kaczmarek' },
          ]}
        />
        <SelectField
          label="Sala"
          disabled
          value=""
          options={[{ value: '', label: 'Brak pozycji' }]}
          hint={<NoOptionsHint type="rooms" />}
        />
        <TextField label="Nowy dzień" type="date" value="2026-10-15" />
        <Field label="Hasło">{(control) => <PasswordField {...control} value="trudnehaslo1" />}</Field>
        <div class="field">
          <SearchField label="Szukaj w sekcji" value={search} onValue={setSearch} placeholder="Wpisz nazwę lub opis…" />
        </div>
        <TextAreaField
          label="Powód"
          note="(opcjonalnie, widoczny dla rodzin)"
          value={reason}
          onValue={setReason}
          maxLength={500}
        />
        <Field label="Klucz dostępu">
          {(control) => <SecretField {...control} rows={3} value={'-----BEGIN KEY-----\nMIIBOgIBAAJBAKj34G'} />}
        </Field>
      </FieldGrid>
      <div class="kit-checks">
        <CheckField
          label="Powiadom rodziny i prowadzących"
          note="Jedno powiadomienie z dotychczasowym i nowym terminem, także dla całej serii."
          checked
        />
        <CheckField label="Publikuj ofertę" />
        <CheckField label="Wymagana akceptacja" checked disabled />
        <CheckField type="radio" name="scope" label="Tylko ten termin" checked />
        <CheckField type="radio" name="scope" label="Ten i kolejne przyszłe terminy serii" />
        <CheckField instant label="Moduł włączony" checked={module} onValue={setModule} />
        <CheckField instant label="Moduł wyłączony" />
      </div>
    </Piece>
  );
}
