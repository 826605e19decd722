/*
 * Previews the starter set of categories and has the user confirm its import. The counts and names
 * come from the preview, while the one choice made here, whether to reorganize existing main
 * categories, is kept in local state and handed over when the form is sent. The import itself is
 * the caller's.
 */
import { useState } from 'preact/hooks';
import { CheckField, FormDialog, Pill } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { StarterPreview } from './api';

interface Props {
  preview: StarterPreview;
  /**
   * Gets only the state of the checkbox at sending. The caller must keep the preview, whose
   * fingerprint the import request needs.
   */
  onImport: (organizeExisting: boolean) => Promise<unknown>;
  onClose: () => void;
}

export function StarterDialog({ preview, onImport, onClose }: Props) {
  // Starts unticked, so existing categories are rearranged only on an explicit choice.
  const [organize, setOrganize] = useState(false);
  // A missing or null parent marks a domain: of { name: 'Sport' } and { name: 'Woda', parent:
  // 'Sport' } only the first becomes a pill.
  const domains = preview.items.filter(({ parent }) => !parent);
  // `as const` keeps each pair a tuple, so the destructuring below gets a number and a string. The
  // labels also serve as keys and so must differ.
  const sizes = [
    [preview.roots, translate('dziedzin')],
    [preview.total, translate('kategorii')],
    [preview.aliases, translate('aliasów')],
  ] as const;
  return (
    <FormDialog
      title={translate('Twoja baza startowa')}
      submitLabel={translate('Importuj bazę do mojej organizacji')}
      submitIcon="ArrowRight"
      focusForm={false}
      send={() => onImport(organize)}
      onClose={onClose}
    >
      <ul class="card intro-facts">
        {sizes.map(([count, label]) => (
          <li key={label}>
            <div>
              <b>{count}</b>
              <small>{label}</small>
            </div>
          </li>
        ))}
      </ul>
      <p>{preview.description}</p>
      <p>
        {plural(preview.new_categories, 'nowa pozycja', 'nowe pozycje', 'nowych pozycji')}
        {' · '}
        {plural(
          preview.existing_categories,
          'nazwa już w Twoim katalogu.',
          'nazwy już w Twoim katalogu.',
          'nazw już w Twoim katalogu.',
        )}
      </p>
      <p class="pill-row">
        {domains.map(({ name }) => (
          <Pill key={name}>{name}</Pill>
        ))}
      </p>
      <CheckField
        label={translate('Uporządkuj dotychczasowe kategorie główne według hierarchii bazy startowej')}
        checked={organize}
        onValue={setOrganize}
      />
      <p class="footnote">
        {translate(
          'Istniejące nazwy i identyfikatory zostają. Własne aliasy, kolory i opisy są zachowane. Zajęte aliasy zostaną pominięte i wymienione w wyniku. Import nie tworzy ofert ani nie publikuje danych.',
        )}
      </p>
    </FormDialog>
  );
}
