/*
 * Asks for the terms of a tournament, both for a new one and for one being edited. The draft made
 * from the initial tournament holds the values, the fields write into it, and on submit the whole
 * draft goes to the caller's save, whose answer is passed on to onSaved. The form doesn't know how
 * saving is done. The chosen format decides which further fields show: a size where the format has
 * one, and points for all but single elimination. Format, entrant type and size can be set only
 * while creating.
 */
import { useId } from 'preact/hooks';
import { useForm, useLoad, useMountedRef, useRequestKey } from '../../../core/hooks';
import { nameOptions, optionsOf } from '../../../core/labels';
import {
  CheckField,
  Checklist,
  FieldGrid,
  FormDialog,
  NumberField,
  SelectField,
  Skeleton,
  TextField,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadTournamentOptions } from './api';
import { tournamentFormatLabels } from './labels';
import type { Tournament, TournamentFormat } from './records';
import { formatSizes } from './tournament';
import { type TournamentDraft, tournamentDraft } from './tournament-draft';

/**
 * Suggestions only, offered through the datalist: the field takes other text too, within 2 to 60
 * characters. They are marked here and translated when drawn, so the value that lands in the field
 * is in the reader's language.
 */
const disciplineSuggestions = [
  text('Piłka nożna'),
  text('Koszykówka'),
  text('Siatkówka'),
  text('Szachy'),
  text('Judo'),
  text('Tenis'),
  text('Tenis stołowy'),
  text('Pływanie'),
  text('Lekkoatletyka'),
  text('Robotyka'),
];

/**
 * The first of each pair is a name in the draft. "as const" keeps these as exact names instead of
 * plain strings, so that field(name) can be checked by type.
 */
const pointFields = [
  ['points_win', text('Zwycięstwo')],
  ['points_draw', text('Remis')],
  ['points_loss', text('Porażka')],
] as const;

/**
 * Answer is whatever save resolves to. The form never looks inside it, so a caller can return a
 * tournament or something else, as long as its onSaved takes the same type.
 */
interface Props<Answer> {
  /** The tournament to edit; without it the form makes a new one. */
  initial?: Tournament;
  /** The key is the same for every try of one opening. */
  save: (draft: TournamentDraft, requestKey: string) => Promise<Answer>;
  onSaved: (answer: Answer) => unknown;
  onClose: () => void;
}

export function TournamentForm<Answer>({ initial, save, onSaved, onClose }: Props<Answer>) {
  // The draft is the form's own copy of the values to work on. Without an initial tournament,
  // tournamentDraft is called with undefined and has to supply the starting values itself.
  const { form, change, field } = useForm(() => tournamentDraft(initial));
  const requestKey = useRequestKey();
  const mounted = useMountedRef();
  const suggestionsId = useId();
  // Locks format, entrant type and size as well as changing the wording. The points, names, date,
  // staff and visibility stay open to change.
  const editing = !!initial;
  // Undefined for a format without a size, and then the size field isn't drawn. Choosing another
  // format also sets format_size to that format's usual size, or to undefined, so a size picked
  // for the earlier format is never carried over.
  const size = formatSizes[form.format];

  // Given to the dialog as its send. An error from save is not caught here: it leaves before
  // onSaved and reaches the dialog through the promise.
  const submitTournamentForm = async () => {
    // Sends the draft as it stood when the form was submitted, since form belongs to the render
    // that made this function.
    const answer = await save(form, requestKey.current());
    // The form may be closed while the save is under way; the tournament is then saved, but
    // onSaved is not called. Waiting for onSaved keeps the promise open until the caller has
    // finished with the answer, and lets its failure reach the dialog too.
    if (mounted.current) await onSaved(answer);
  };

  return (
    <FormDialog
      title={translate(editing ? 'Edytuj turniej' : 'Nowy turniej')}
      submitLabel={translate(editing ? 'Zapisz zmiany' : 'Utwórz turniej')}
      busyLabel={translate('Zapisywanie…')}
      cancelLabel={translate('Anuluj')}
      send={submitTournamentForm}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField
          {...field('name')}
          label={translate('Nazwa turnieju')}
          placeholder={translate('np. Puchar Jesieni')}
          required
          minLength={2}
          maxLength={120}
        />
        <TextField
          {...field('discipline')}
          label={translate('Dyscyplina')}
          span="half"
          list={suggestionsId}
          required
          minLength={2}
          maxLength={60}
        />
        <TextField
          {...field('category')}
          label={translate('Kategoria (opcjonalnie)')}
          span="half"
          placeholder={translate('np. U10')}
          maxLength={40}
        />
        <TextField {...field('date')} label={translate('Data')} span="half" type="date" required />
        <TextField {...field('location')} label={translate('Miejsce (opcjonalnie)')} span="half" maxLength={160} />
        <SelectField<TournamentFormat>
          label={translate('Format')}
          span="half"
          disabled={editing}
          value={form.format}
          onValue={(format) => change({ format, format_size: formatSizes[format]?.usual })}
          options={optionsOf(tournamentFormatLabels)}
        />
        <SelectField
          {...field('entrant_type')}
          label={translate('Uczestnicy')}
          span="half"
          disabled={editing}
          options={[
            { value: 'individual', label: translate('Indywidualni zawodnicy') },
            { value: 'team', label: translate('Drużyny (nazwa i skład)') },
          ]}
        />
        {size && (
          <SelectField
            label={translate(size.label)}
            disabled={editing}
            value={String(form.format_size ?? size.usual)}
            onValue={(chosen) => change({ format_size: Number(chosen) })}
            options={size.choices.map(String).map((value) => ({ value, label: value }))}
            hint={
              form.format === 'groups_playoff' &&
              translate('Po dwie najlepsze drużyny lub osoby z każdej grupy awansują do drabinki.')
            }
          />
        )}
      </FieldGrid>
      <datalist id={suggestionsId}>
        {disciplineSuggestions.map((name) => (
          <option key={name} value={translate(name)} />
        ))}
      </datalist>
      {editing && <p class="footnote">{translate('Format i rodzaj zgłoszeń są ustalane przy tworzeniu turnieju.')}</p>}
      {form.format !== 'single_elimination' && (
        <fieldset class="field choices">
          <legend class="field-label">{translate('Punktacja ligi')}</legend>
          <div class="trn-points">
            {pointFields.map(([name, label]) => (
              <NumberField key={name} {...field(name)} label={translate(label)} min={0} max={100} step={1} />
            ))}
          </div>
        </fieldset>
      )}
      <StaffChoice {...field('staff_ids')} />
      <fieldset class="field choices">
        <legend class="field-label">{translate('Widoczność')}</legend>
        <CheckField
          checked={form.published}
          onValue={(published) => change({ published })}
          label={translate(
            'Opublikuj turniej rodzicom — widzą go tylko rodzice uczestników, a w nim wyłącznie mecze swojego dziecka.',
          )}
        />
        <CheckField
          checked={form.public_results}
          onValue={(public_results) => change({ public_results })}
          label={translate(
            'Udostępnij wyniki publicznie (bez logowania). Zawodnicy indywidualni są pokazywani wyłącznie jako imię i inicjał nazwiska, a składy drużyn nie są ujawniane. Wymaga opublikowania turnieju.',
          )}
        />
      </fieldset>
    </FormDialog>
  );
}

/**
 * The list of staff who can be given the tournament. It has its own load, so the rest of the form
 * can be filled in before the names arrive; until then the place for an empty list holds a
 * skeleton.
 */
function StaffChoice(choice: { value: string[]; onValue: (ids: string[]) => void }) {
  // The key is fixed because the list is asked for without any argument and doesn't depend on the
  // tournament being edited.
  const { data, loading } = useLoad(loadTournamentOptions, { key: 'options' });
  return (
    <Checklist
      {...choice}
      label={translate('Obsługa turnieju')}
      hint={translate('Wskazani prowadzący widzą ten turniej i mogą wpisywać wyniki meczów.')}
      options={nameOptions(data?.staff ?? [])}
      empty={
        loading ? (
          <Skeleton shape="rows" count={1} label={translate('Wczytywanie kadry')} />
        ) : (
          translate('Brak kadry do wskazania.')
        )
      }
    />
  );
}
