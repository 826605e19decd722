import { useMemo, useState } from 'preact/hooks';
import { useForm, useOwnChanges } from '../../../core/hooks';
import { type Category, categorySlug } from '../../../core/records';
import { CheckField, FieldGrid, FormDialog, NumberField, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type Catalog, type CategoryDraft, loadCatalog, saveCategory } from './api';
import { parseAliases, pathOf, possibleParents } from './catalog';
import { iconOptions, pictureOptions } from './looks';

interface Props {
  start: CategoryDraft;
  catalog: Catalog;
  error: string;
  busy: boolean;
  onSave: (send: () => Promise<Category>) => unknown;
  onClose: () => void;
}

export function CategoryEditor({ start, catalog, error, busy, onSave, onClose }: Props) {
  const { form, change, field } = useForm(() => ({
    ...start,
    aliases: (start.aliases ?? []).join('\n'),
    description: start.description ?? '',
    order: String(start.order ?? 0),
  }));
  const [slugFollows, setSlugFollows] = useState(!start.id);
  const parents = useMemo(
    () =>
      possibleParents(catalog.items, start.id).map((parent) => ({
        value: parent.id,
        label: pathOf(parent).join(' / '),
      })),
    [catalog.items, start.id],
  );

  const saveChanges = useOwnChanges(start, async () => {
    const stored = (await loadCatalog()).items.find(({ id }) => id === start.id);
    // A new name leaves the former one among the aliases.
    return stored && { ...stored, aliases: stored.aliases?.filter((alias) => alias !== start.name) };
  });
  const save = () => {
    const { name, slug, parent_id, description, icon, color, image, enabled } = form;
    const typed = { name, slug, parent_id, description, icon, color, image, enabled };
    const changes = { ...typed, aliases: parseAliases(form.aliases), order: Number(form.order) };
    return form.id
      ? saveChanges(changes, (version) => saveCategory({ ...form, ...changes, version }))
      : saveCategory({ ...form, ...changes });
  };

  const setName = (name: string) => change(slugFollows ? { name, slug: categorySlug(name) } : { name });
  const setSlug = (slug: string) => {
    setSlugFollows(false);
    change({ slug: slug.toLowerCase() });
  };

  return (
    <FormDialog
      title={translate(start.id ? 'Edytuj kategorię i aliasy' : 'Nowa kategoria')}
      submitLabel={translate('Zapisz kategorię')}
      submitIcon="Check"
      cancelLabel={translate('Anuluj')}
      error={error}
      busy={busy}
      onSubmit={() => onSave(save)}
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
          value={form.slug}
          onValue={setSlug}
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
