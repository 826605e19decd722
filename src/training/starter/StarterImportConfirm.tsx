/*
 * Asks for a last confirmation before an import. It works out from the plan and the listing which
 * items would be added, and shows their total, their number by kind and their language. The parent
 * runs the import and tells the dialog through busy that it is under way.
 */
import { joinFacts } from '../../core/facts';
import { FormDialog, Icon, Notice, Row } from '../../ui';
import { type Language, translate } from '../../ui/translation';
import type { StarterImportPlan, StarterLibraryListing } from './api';
import { starterKinds, starterNewItemsCount } from './labels';
import { isPolishOnly, plannedItems } from './rules';

interface Props {
  plan: StarterImportPlan;
  data: StarterLibraryListing;
  lang: Language;
  busy: boolean;
  onCancel: () => void;
  onConfirm: () => unknown;
}

export function StarterImportConfirm({ plan, data, lang, busy, onCancel, onConfirm }: Props) {
  // Every number in the dialog comes from this one list, so the total and the counts by kind
  // agree. When it is empty, the submit button is disabled.
  const items = plannedItems(data.packs, plan);
  const countOf = (kind: string) => items.filter((item) => item.kind === kind).length;
  // Counted only for an English import, where these items have no English text to offer. For a
  // Polish one it stays 0 and the footnote names just the language.
  const polishOnly = lang === 'en' ? items.filter(isPolishOnly).length : 0;
  // Kinds without items get no row, and the warning about document templates appears only when at
  // least one document is planned.
  return (
    <FormDialog
      narrow
      focusForm={false}
      title={translate('Potwierdź import')}
      cancelLabel={translate('Anuluj')}
      submitLabel={translate('Importuj')}
      busyLabel={translate('Importowanie…')}
      submitDisabled={items.length === 0}
      busy={busy}
      onClose={onCancel}
      onSubmit={onConfirm}
    >
      <p>
        {translate(
          'Do organizacji zostanie dodane: {0}. Istniejące dane pozostaną bez zmian — elementy o tej samej nazwie zostaną pominięte.',
          starterNewItemsCount(items.length),
        )}
      </p>
      <ul class="card rows">
        {starterKinds
          .filter(({ kind }) => countOf(kind) > 0)
          .map(({ kind, icon, count, destination }) => (
            <Row key={kind} lead={<Icon name={icon} />} title={count(countOf(kind))} detail={translate(destination)} />
          ))}
      </ul>
      <p class="footnote">
        {joinFacts(
          translate(lang === 'en' ? 'Język treści: angielski' : 'Język treści: polski'),
          polishOnly > 0 && translate('elementy tylko po polsku: {0}', polishOnly),
        )}
      </p>
      {countOf('document') > 0 && (
        <Notice tone="amber" icon="ShieldAlert">
          {translate(
            'Wzory dokumentów trafią jako szkice widoczne tylko dla kadry. Uzupełnij pola, sprawdź treść i dopiero wtedy udostępnij je rodzinom.',
          )}
        </Notice>
      )}
    </FormDialog>
  );
}
