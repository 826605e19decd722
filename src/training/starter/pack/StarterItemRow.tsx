/*
 * Draws one item of a pack as a row that unfolds into its preview. The row holds no choice of its
 * own: the dialog passes in whether it is ticked and is told of each toggle. What the row offers
 * depends on the item's status, a tick box before the import and the apply form after it.
 */
import { CheckField, Fold, Pill } from '../../../ui';
import { type Language, translate } from '../../../ui/translation';
import type { Labels, StarterItem } from '../api';
import { isAvailable, isPolishOnly } from '../rules';
import { StarterItemApply } from './StarterItemApply';
import { StarterItemPreview } from './StarterItemPreview';

interface Props {
  item: StarterItem;
  lang: Language;
  variables: Labels;
  canImport: boolean;
  checked: boolean;
  onToggle: () => void;
}

/**
 * The tick box needs both the right to import and an available item, so other rows can only be
 * read. The apply form asks just for the imported status here; StarterItemApply itself then checks
 * the kind and the record's id.
 */
export function StarterItemRow({ item, lang, variables, canImport, checked, onToggle }: Props) {
  return (
    <li class="sl-item">
      {canImport && isAvailable(item) && (
        <CheckField
          label={<span class="sr-only">{translate('Zaznacz do importu: {0}', item.title)}</span>}
          checked={checked}
          onValue={onToggle}
        />
      )}
      <Fold
        title={
          <>
            <span class="sl-name">
              {item.title}
              <small>{item.summary}</small>
            </span>
            <PolishOnlyBadge item={item} lang={lang} />
            <StarterItemStatus status={item.status} />
          </>
        }
      >
        <StarterItemPreview item={item} variables={variables} />
        {item.status === 'imported' && <StarterItemApply item={item} />}
      </Fold>
    </li>
  );
}

/**
 * Only the two states that stand out get a pill. An available item, or one with an unknown status,
 * gets none.
 */
function StarterItemStatus({ status }: { status: string }) {
  if (status === 'imported') return <Pill tone="green">{translate('Zaimportowane')}</Pill>;
  return status === 'exists' ? <Pill tone="gold">{translate('Już istnieje')}</Pill> : null;
}

/**
 * Matters only for English content, where a Polish text would be unexpected. The short mark is
 * hidden from screen readers, which get the full phrase instead.
 */
function PolishOnlyBadge({ item, lang }: Pick<Props, 'item' | 'lang'>) {
  if (lang !== 'en' || !isPolishOnly(item)) return null;
  return (
    <span class="pill muted" title={translate('Ten element jest dostępny tylko po polsku')}>
      <span aria-hidden="true">PL</span>
      <span class="sr-only">{translate('Tylko po polsku')}</span>
    </span>
  );
}
