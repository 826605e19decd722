/*
 * Loads one pack, previews its items and lets the user tick those to import. The outer component
 * owns the loading and the dialog frame, and the inner one the ticks and the search, which start
 * once the pack is there. Confirming and sending are left to the parent, which receives the chosen
 * ids and passes back a refusal if the import fails.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import { Button, DialogFoot, ErrorNote, FilterBar, LinkButton, Modal, SearchField, Skeleton } from '../../../ui';
import { type Language, translate } from '../../../ui/translation';
import { type Labels, loadStarterPack, type StarterPackDetail } from '../api';
import { starterNewItemsCount } from '../labels';
import { findItems, isAvailable, starterSearchThreshold, toggled } from '../rules';
import { KindSections } from './KindSections';
import { StarterItemRow } from './StarterItemRow';

interface Props {
  id: string;
  lang: Language;
  variables: Labels;
  categories: Labels;
  canImport: boolean;
  /** Why the last import failed: the screen's own line is behind the dialog. */
  refusal: string;
  onClose: () => void;
  /**
   * The item ids are passed even when all are ticked, so an import from here covers exactly what
   * was chosen, not the pack as a whole.
   */
  onImport: (packIds: string[], itemIds: string[]) => void;
}

export function StarterPackDialog(props: Props) {
  const { id, lang, onClose } = props;
  // Pack and language are both in the key, as a change of either calls for other content.
  const { data: pack, error } = useLoad(() => loadStarterPack(id, lang), { key: `${id} ${lang}` });
  return (
    <Modal title={pack?.title ?? translate('Podgląd pakietu')} focusForm={false} onClose={onClose}>
      {pack ? (
        <PackContent {...props} pack={pack} />
      ) : (
        <div class="modal-body">
          {error ? (
            <ErrorNote>{errorText(error)}</ErrorNote>
          ) : (
            <Skeleton shape="rows" label={translate('Wczytywanie podglądu…')} />
          )}
        </div>
      )}
    </Modal>
  );
}

/**
 * Rendered only once the pack has loaded. This matters because useState reads its initial value
 * just once: mounted earlier, the ticks would start from an empty list and stay so.
 */
function PackContent(props: Props & { pack: StarterPackDetail }) {
  const { id, pack, lang, variables, categories, canImport, refusal, onImport } = props;
  const available = pack.items.filter(isAvailable).map((item) => item.id);
  // All available items start ticked. The ticks are not corrected when the pack changes but
  // filtered at each render: with a, b and c ticked and b no longer available, the choice is a and
  // c.
  const [ticked, setTicked] = useState(available);
  // What has been imported meanwhile is no choice any more.
  const chosen = ticked.filter((one) => available.includes(one));
  const [search, setSearch] = useState('');
  // The search narrows only what is drawn. Ticks on hidden items remain, count in the foot and go
  // into the import.
  const shown = findItems(pack.items, search);
  const hasSearch = pack.items.length >= starterSearchThreshold;
  // With a single available item the row's own box does the same job, so the link appears from two
  // upwards.
  const hasChooseAll = canImport && available.length > 1;
  // Comparing lengths is enough, as the choice is a part of the available ids. With 3 of 5 chosen
  // the link ticks all 5; with 5 of 5 it clears them. Like the choice, it ignores the search.
  const isAllChosen = chosen.length === available.length;

  return (
    <>
      <div class="modal-body sl-dialog">
        {pack.description && <p class="typed is-quiet">{pack.description}</p>}
        {(hasSearch || hasChooseAll) && (
          <FilterBar>
            {hasSearch && <SearchField label={translate('Szukaj w pakiecie')} value={search} onValue={setSearch} />}
            {hasChooseAll && (
              <LinkButton className="push" onClick={() => setTicked(isAllChosen ? [] : available)}>
                {translate(isAllChosen ? 'Odznacz wszystkie' : 'Zaznacz wszystkie dostępne')}
              </LinkButton>
            )}
          </FilterBar>
        )}
        {shown.length === 0 && <p class="footnote">{translate('Brak elementów pasujących do wyszukiwania.')}</p>}
        <KindSections
          items={shown}
          categories={categories}
          draw={(item) => (
            <StarterItemRow
              key={item.id}
              item={item}
              lang={lang}
              variables={variables}
              canImport={canImport}
              checked={chosen.includes(item.id)}
              onToggle={() => setTicked((ids) => toggled(ids, item.id))}
            />
          )}
        />
      </div>
      <DialogFoot error={refusal}>
        <p class="sl-state" aria-live="polite">
          {canImport
            ? choiceLine(chosen.length, available.length)
            : translate('Podgląd jest dostępny dla całej kadry. Import wykonuje właściciel lub administrator.')}
        </p>
        {canImport && (
          <Button type="button" disabled={chosen.length === 0} onClick={() => onImport([id], chosen)}>
            {translate('Importuj zaznaczone')}
          </Button>
        )}
      </DialogFoot>
    </>
  );
}

/**
 * The choice is tested first. With 0 chosen, 4 available leads to the request to tick something,
 * while 0 available means there is nothing left to add.
 */
function choiceLine(chosen: number, available: number): string {
  if (chosen > 0) return translate('Zaznaczono: {0}', starterNewItemsCount(chosen));
  return translate(
    available > 0 ? 'Zaznacz elementy, które chcesz dodać.' : 'Wszystkie elementy tego pakietu są już w organizacji.',
  );
}
