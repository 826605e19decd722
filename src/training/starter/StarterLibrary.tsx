/*
 * Shows the packs of one content language, collects a selection of them and carries an import from
 * plan to result. A plan comes either from the save bar, naming whole packs, or from the pack
 * dialog, naming single items, and both pass through the same confirmation before a request is
 * sent. Success closes the confirmation and the dialog, empties the selection and shows the
 * result; failure closes just the confirmation. The listing, the busy state and the errors come
 * from one records object, which the loading and the import share.
 */
import { useEffect, useState } from 'preact/hooks';
import { failureText } from '../../core/api';
import { useOpened, useScreenRecords } from '../../core/hooks';
import type { Reload } from '../../core/screen-props';
import { Button, ErrorState, LinkButton, Notice, SaveBar, ScreenHeader, ScreenOutcome, Skeleton } from '../../ui';
import { type Language, translate, useLanguage } from '../../ui/translation';
import {
  importStarterItems,
  loadStarterLibrary,
  type StarterImportPlan,
  type StarterImportResult,
  type StarterLibraryListing,
} from './api';
import { ImportResult } from './ImportResult';
import { starterNewItemsCount, starterPackCount } from './labels';
import { PackShelf } from './PackShelf';
import { StarterPackDialog } from './pack/StarterPackDialog';
import { isComplete, toggled } from './rules';
import { StarterImportConfirm } from './StarterImportConfirm';
import './starter.css';

/** Ready content in packs. An import only adds: what the organization has already is skipped. */
export function StarterLibrary({ onDone }: { onDone: Reload }) {
  const interfaceLanguage = useLanguage();
  const [chosenLanguage, chooseLanguage] = useState<Language>();
  // Until a language is chosen on this screen, the content follows the interface. After a choice
  // it stays put, even when the interface language changes.
  const lang = chosenLanguage ?? interfaceLanguage;
  // The language is both the argument of the loader and the key, so a listing is tied to the
  // language it was asked for in.
  const records = useScreenRecords(() => loadStarterLibrary(lang), { key: lang, onChange: 'keep', onDone });
  const [selection, setSelection] = useState<string[]>([]);
  const { dialog: previewed, open: preview, close: closePreview } = useOpened<string>(records.clear);
  // The plan is kept apart from the preview, so the confirmation can be cancelled while the pack
  // dialog beneath it stays open with its ticks.
  const { dialog: plan, open: askToImport, close: closePlan } = useOpened<StarterImportPlan>();
  const [result, setResult] = useState<StarterImportResult>();
  // A result tells of an import made in the former language, so a change of language drops it.
  useEffect(() => setResult(undefined), [lang]);
  const { data, error } = records;
  const busy = !!records.busy;

  // A new choice starts a new round, so the report of the last import goes away with the first
  // tick.
  const toggle = (id: string) => {
    setResult(undefined);
    setSelection((ids) => toggled(ids, id));
  };
  // The result is drawn on the screen itself, so both layers above it must close for it to be
  // seen. The selection is emptied because its packs have just been dealt with.
  const onSaved = (answer: StarterImportResult) => {
    setResult(answer);
    closePlan();
    closePreview();
    setSelection([]);
  };
  // The notice is empty because the result panel reports the outcome in detail. On failure onSaved
  // has not cleaned up, so the plan is closed here; a preview that is open stays, and its foot
  // shows the refusal, so the user can try again with the same ticks.
  const runImport = async (confirmed: StarterImportPlan) => {
    setResult(undefined);
    const isDone = await records.write(() => importStarterItems(confirmed, lang), { notice: '', onSaved });
    if (!isDone) closePlan();
  };

  // This covers only the case of no listing at all. An error that comes while a listing is present
  // is shown above the packs instead, and they stay usable.
  if (!data) {
    return records.loading ? (
      <Skeleton shape="page" count={3} label={translate('Wczytywanie Biblioteki startowej')} />
    ) : (
      <ErrorState
        title={translate('Nie udało się wczytać Biblioteki startowej.')}
        text={error}
        onRetry={records.reload}
      />
    );
  }

  // The selection holds bare ids, which can outlive a change in the listing. Filtering at each
  // render drops ids that are gone from the listing and packs that have become complete, so
  // neither the counts nor the plan includes them.
  const selected = data.packs.filter((pack) => selection.includes(pack.id) && !isComplete(pack));
  // Two selected packs with 12 and 5 available items give 17, the number shown in the save bar;
  // with 0 there is nothing to import and the button is disabled.
  const newItems = selected.reduce((sum, { available }) => sum + available, 0);
  return (
    <div class="screen">
      <Head listing={data} lang={lang} />
      <ScreenOutcome
        error={error}
        notice=""
        busy={busy}
        action={
          records.refusal === undefined && (
            <LinkButton onClick={() => records.reload()}>{translate('Spróbuj ponownie')}</LinkButton>
          )
        }
      />
      {result && <ImportResult result={result} onClose={() => setResult(undefined)} />}
      <PackShelf
        listing={data}
        lang={lang}
        selection={selection}
        onLanguage={chooseLanguage}
        onToggle={toggle}
        onPreview={preview}
      />
      {data.can_import && selected.length > 0 && (
        <SaveBar
          state={translate('Wybrano {0}: {1}', starterPackCount(selected.length), starterNewItemsCount(newItems))}
        >
          <Button type="button" secondary onClick={() => setSelection([])}>
            {translate('Wyczyść')}
          </Button>
          <Button
            type="button"
            disabled={newItems === 0 || busy}
            onClick={() => askToImport({ packIds: selected.map(({ id }) => id) })}
          >
            {translate('Importuj wybrane')}
          </Button>
        </SaveBar>
      )}
      <p class="footnote">
        {translate(
          'Treści są autorskimi wzorami Orvano przygotowanymi bez AI. Po imporcie możesz je dowolnie edytować; dokumenty wymagają weryfikacji przed udostępnieniem.',
        )}
      </p>

      {previewed !== undefined && (
        <StarterPackDialog
          id={previewed}
          lang={lang}
          variables={data.variables}
          categories={data.message_categories}
          canImport={data.can_import}
          refusal={failureText(records.refusal)}
          onClose={closePreview}
          onImport={(packIds, itemIds) => askToImport({ packIds, itemIds })}
        />
      )}
      {plan && (
        <StarterImportConfirm
          plan={plan}
          data={data}
          lang={lang}
          busy={busy}
          onCancel={closePlan}
          onConfirm={() => runImport(plan)}
        />
      )}
    </div>
  );
}

/**
 * The two notices are independent. The first explains a missing import only when the reason is the
 * user's role, that is the code FORBIDDEN; the second depends on the content language, not on that
 * of the interface. A missing bilingual total counts as 0, so with 50 items the notice would read
 * 0 of 50.
 */
function Head({ listing, lang }: { listing: StarterLibraryListing; lang: Language }) {
  const { totals, can_import, import_blocked } = listing;
  return (
    <>
      <ScreenHeader
        title={translate('Biblioteka startowa')}
        subtitle={translate(
          'Gotowe programy, ścieżki umiejętności, konspekty, wzory dokumentów, wiadomości i listy kontrolne. Wybierz, co pasuje do Twojej organizacji — import nigdy nie nadpisuje Twoich danych.',
        )}
        action={
          <p class="sl-total" aria-live="polite" aria-atomic>
            <b class="num">{totals.imported}</b> {translate('z {0} w organizacji', totals.items)}
          </p>
        }
      />
      {!can_import && import_blocked?.code === 'FORBIDDEN' && (
        <Notice calm icon="Lock">
          {translate(
            'Możesz przeglądać wszystkie treści. Import do organizacji wykonuje właściciel lub administrator.',
          )}
        </Notice>
      )}
      {lang === 'en' && (
        <Notice calm icon="Languages">
          {translate(
            'Treści po angielsku: {0} z {1} elementów. Elementy oznaczone „PL” są dostępne tylko po polsku — po imporcie możesz je dowolnie edytować i przetłumaczyć.',
            totals.bilingual ?? 0,
            totals.items,
          )}
        </Notice>
      )}
    </>
  );
}
