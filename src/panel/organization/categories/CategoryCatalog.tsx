/*
 * Runs the category catalog screen: loading the tree, filtering by main category, and editing,
 * switching, importing and viewing history in dialogs. The records hook carries the data, the busy
 * state and the outcome of requests, while a single dialog value decides which dialog is open.
 * Dialogs that need more data are opened after it has been fetched; the others open at once. Saves
 * go through records.save, and their onSaved closes the dialog, so a failed one leaves it open
 * with its input.
 */
import { useState } from 'preact/hooks';
import { useOpened, useScreenRecords, useStableCall } from '../../../core/hooks';
import type { Category } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { Button, Card, PanelEmptyState, ScreenOutcome, Skeleton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import {
  applyStarter,
  type Catalog,
  type CategoryDraft,
  type CategoryVersion,
  loadCatalog,
  loadCategoryHistory,
  loadStarter,
  type StarterPreview,
  saveCategory,
} from './api';
import { CatalogIntro } from './CatalogIntro';
import type { CardAction } from './CategoryCard';
import { CategoryEditor } from './CategoryEditor';
import { CategoryList } from './CategoryList';
import { newCategory } from './catalog';
import { HistoryDialog } from './HistoryDialog';
import { StarterDialog } from './StarterDialog';
import { SwitchDialog } from './SwitchDialog';
import './categories.css';

/**
 * One union value instead of several flags, so two dialogs cannot be open together and each kind
 * carries exactly the data its dialog needs.
 */
type OpenDialog =
  | { kind: 'editor'; start: CategoryDraft }
  | { kind: 'switch'; category: Category }
  | { kind: 'history'; versions: CategoryVersion[] }
  | { kind: 'starter'; preview: StarterPreview };

const unloaded: Catalog = { items: [], icons: [], pictures: [], can_manage: false };

/** The organization's tree of activity categories, with the aliases under which its offers are found. */
export function CategoryCatalog({ onDone }: { onDone: Reload }) {
  const records = useScreenRecords(loadCatalog, { key: 'catalog', onDone });
  const { dialog, open, close } = useOpened<OpenDialog>(records.clear);
  // The id as picked in the filter, possibly out of date. Use root below for anything shown or
  // created.
  const [chosenRoot, setRoot] = useState('');

  const catalog = records.data ?? unloaded;
  const busy = !!records.busy;
  // An edit or an import may have put the chosen main category below another.
  const root = catalog.items.some(({ id, parent_id }) => id === chosenRoot && !parent_id) ? chosenRoot : '';

  // Fetches first and opens second, so no dialog appears without its data. The whole fetch runs
  // inside ask, and when that yields nothing the screen stays as it is.
  const fetchAndOpen = async (fetchDialog: () => Promise<OpenDialog>) => {
    const fetched = await records.ask(fetchDialog);
    if (fetched) open(fetched);
  };
  // An empty parent starts a main category. The button in the intro passes the current root, so a
  // new category begins below the filtered one, while the button in the empty list passes "".
  const add = (parent: string) => open({ kind: 'editor', start: newCategory(parent) });
  // A stable function is needed because the cards are memoized: a new callback on each render
  // would make them all draw again.
  const onAction = useStableCall((action: CardAction, category: Category) => {
    if (action === 'edit') open({ kind: 'editor', start: category });
    else if (action === 'add') add(category.id);
    else if (action === 'switch') open({ kind: 'switch', category });
    else fetchAndOpen(async () => ({ kind: 'history', versions: (await loadCategoryHistory(category)).items }));
  });

  // Takes the request from the editor, which knows the form, and adds what the screen is
  // responsible for: closing and the notice.
  const save = (send: () => Promise<Category>) =>
    records.save(send, {
      onSaved: close,
      // Uses the name in the saved category that the request returned, not the one typed into the
      // form.
      notice: ({ name }) =>
        translate('Zapisano „{0}”. Powiązane oferty i wyszukiwanie korzystają z aktualnego katalogu.', name),
    });
  // Sends the full category with its own enabled flag reversed. The flag effective_enabled is not
  // the basis here, as it may differ from the category's own setting.
  const switchOver = (category: Category) =>
    records.save(() => saveCategory({ ...category, enabled: !category.enabled }), {
      onSaved: close,
      notice: text('Status kategorii zapisany.'),
    });
  // Applies the very preview the user has seen, along with the choice made in the dialog.
  const importStarter = (preview: StarterPreview, organize: boolean) =>
    records.save(() => applyStarter(preview, organize), {
      onSaved: close,
      // Two counts and one list: skipped holds the entries themselves, so its length is reported.
      // With 12 created, 3 updated and 2 skipped, the notice reads 12, 3 and 2.
      notice: ({ created, updated, skipped }) =>
        translate(
          'Baza gotowa: {0} dodanych, {1} uzupełnionych kategorii. Pominięte zajęte aliasy: {2}.',
          created,
          updated,
          skipped.length,
        ),
    });

  if (records.loading) return <Skeleton shape="page" count={2} label={translate('Wczytywanie katalogu')} />;
  // Replaces the screen only when data did arrive and denies management. With an error present the
  // normal screen is kept, so the message and the refresh button remain reachable; the list is
  // then drawn only if there is data.
  if (records.data && !catalog.can_manage && !records.error) {
    return (
      <PanelEmptyState
        icon="Layers3"
        title={translate('Katalogiem zarządza administrator')}
        text={translate('Kategorie i aliasy są dostępne w formularzach oraz wyszukiwaniu.')}
      />
    );
  }

  return (
    <div class="screen">
      <ScreenOutcome
        error={records.error}
        notice={records.notice}
        busy={busy}
        action={
          <Button type="button" secondary small disabled={busy} onClick={() => records.refresh()}>
            {translate('Odśwież')}
          </Button>
        }
      />
      <CatalogIntro
        categories={records.data?.items}
        busy={busy}
        onNew={() => add(root)}
        onStarter={() => fetchAndOpen(async () => ({ kind: 'starter', preview: await loadStarter() }))}
      />
      {records.data && (
        <CategoryList
          categories={catalog.items}
          root={root}
          onRoot={setRoot}
          busy={busy}
          onAction={onAction}
          onNew={() => add('')}
        />
      )}
      <Card
        padded
        icon="Lightbulb"
        title={translate('Aliasy pomagają odnaleźć właściwe zajęcia.')}
        link={{ label: translate('Zarządzaj także krótkimi adresami strony i ofert'), path: '/panel/marka' }}
      >
        <p>
          {translate(
            '„English” może prowadzić do „Języka angielskiego”, a wyszukanie „Sportu” obejmuje jego podkategorie. Zmiana nazwy zachowuje identyfikator i dodaje dotychczasową nazwę jako alias. Nieaktywna kategoria pozostaje w historii i dotychczasowych ofertach.',
          )}
        </p>
      </Card>

      {dialog?.kind === 'editor' && (
        <CategoryEditor start={dialog.start} catalog={catalog} onSave={save} onClose={close} />
      )}
      {dialog?.kind === 'switch' && (
        <SwitchDialog category={dialog.category} onConfirm={() => switchOver(dialog.category)} onClose={close} />
      )}
      {dialog?.kind === 'starter' && (
        <StarterDialog
          preview={dialog.preview}
          onImport={(organize) => importStarter(dialog.preview, organize)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'history' && <HistoryDialog versions={dialog.versions} onClose={close} />}
    </div>
  );
}
