/*
 * Edits a new or existing category in a form dialog. Aliases and order are held as text while
 * being edited and turned back into a list and a number on saving. The parent receives the
 * finished request through onSave and handles its outcome. Choices for parent, icon and picture
 * are drawn from the loaded catalog.
 */
import { useMemo } from 'preact/hooks';
import { useForm } from '../../../core/hooks';
import { type Category, categorySlug } from '../../../core/records';
import {
  CheckField,
  FieldGrid,
  FormDialog,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
  tidied,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { type Catalog, type CategoryDraft, saveCategory } from './api';
import { parseAliases, pathOf, possibleParents } from './catalog';
import { iconOptions, pictureOptions } from './looks';

interface Props {
  /**
   * Either an existing category or a fresh draft. The presence of an id tells them apart and picks
   * the dialog title.
   */
  start: CategoryDraft;
  catalog: Catalog;
  /**
   * Expects a function that starts the request when called, so the form values are read at the
   * time of sending.
   */
  onSave: (send: () => Promise<Category>) => Promise<unknown>;
  onClose: () => void;
}

export function CategoryEditor({ start, catalog, onSave, onClose }: Props) {
  // Spreading start first carries along fields that have no input here, such as the id, so they
  // reach saveCategory again. The lines after it must come later to replace the stored values with
  // text: two aliases become two lines, and a missing order becomes "0".
  const { form, change, fill, field } = useForm(() => ({
    ...start,
    aliases: (start.aliases ?? []).join('\n'),
    description: start.description ?? '',
    order: String(start.order ?? 0),
  }));
  // Memoized because each keystroke in the form renders the dialog again, while the choices depend
  // only on the catalog and the edited category. Labels show the full path, which tells apart
  // equally named categories in different branches.
  const parents = useMemo(
    () =>
      possibleParents(catalog.items, start.id).map((parent) => ({
        value: parent.id,
        label: pathOf(parent).join(' / '),
      })),
    [catalog.items, start.id],
  );

  // The reverse of the initial conversion. The aliases text is parsed into a list, and order goes
  // from "20" to 20; an empty order field becomes 0, as Number('') is 0. Both must follow the
  // spread of the form, or the raw text would be sent.
  const save = () => saveCategory({ ...form, aliases: parseAliases(form.aliases), order: Number(form.order) });

  // Typing a name also proposes a slug derived from it. The name goes through change as the user's
  // own input, the derived slug through fill.
  const setName = (name: string) => {
    change({ name });
    fill({ slug: categorySlug(name) });
  };

  // The parent select takes its value after the spread of field('parent_id'), so a category
  // without a parent shows the "none" option with its empty value. The icon and picture options
  // are also given the starting values, not just the lists in the catalog.
  return (
    <FormDialog
      title={translate(start.id ? 'Edytuj kategorię i aliasy' : 'Nowa kategoria')}
      submitLabel={translate('Zapisz kategorię')}
      submitIcon="Check"
      cancelLabel={translate('Anuluj')}
      send={() => onSave(save)}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField
          span="half"
          label={translate('Nazwa kategorii')}
          required
          minLength={2}
          maxLength={100}
          value={form.name}
          onValue={setName}
        />
        <TextField
          span="half"
          label={translate('Nazwa adresowa')}
          title={translate('Od 2 do 80 małych liter, cyfr i łączników, bez łącznika na początku.')}
          required
          pattern="[a-z0-9][a-z0-9\-]{1,79}"
          maxLength={80}
          autoCapitalize="none"
          {...tidied(field('slug'), (slug) => slug.toLowerCase())}
        />
        <SelectField
          label={translate('Kategoria nadrzędna')}
          options={[{ value: '', label: translate('Brak — kategoria główna') }, ...parents]}
          {...field('parent_id')}
          value={form.parent_id ?? ''}
        />
        <TextAreaField
          label={translate('Aliasy i alternatywne nazwy')}
          placeholder={`${translate('Każdy alias w nowym wierszu, np.')}\nenglish\nangielski dla każdego`}
          hint={translate(
            'Do 64 nazw. Wielkość liter i polskie znaki nie utrudniają wyszukiwania. Zajęty alias zostanie wskazany przed zapisem.',
          )}
          rows={5}
          maxLength={6500}
          {...field('aliases')}
        />
        <TextAreaField label={translate('Opis')} maxLength={2000} {...field('description')} />
        <SelectField<string>
          span="half"
          short
          label={translate('Ikona')}
          options={iconOptions(catalog.icons, start.icon)}
          {...field('icon')}
        />
        <TextField span="half" short type="color" label={translate('Kolor')} {...field('color')} />
        <SelectField<string>
          span="half"
          short
          label={translate('Motyw zdjęcia')}
          options={pictureOptions(catalog.pictures, start.image)}
          {...field('image')}
        />
        <NumberField span="half" short label={translate('Kolejność')} min={0} max={100000} {...field('order')} />
        <CheckField
          label={translate('Kategoria aktywna')}
          checked={!!form.enabled}
          onValue={(enabled) => change({ enabled })}
        />
      </FieldGrid>
    </FormDialog>
  );
}
