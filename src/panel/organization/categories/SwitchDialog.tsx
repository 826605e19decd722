/*
 * Asks for confirmation before a category is switched on or off, with wording chosen by its
 * present state. It changes nothing itself: the caller's onConfirm does the write.
 */
import type { Category } from '../../../core/records';
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  category: Category;
  onConfirm: () => Promise<unknown>;
  onClose: () => void;
}

/**
 * `enabled` is the state before the change, so true asks about switching off. A missing value
 * counts as switched off, and a missing `used` is shown as 0.
 */
export function SwitchDialog({ category: { name, enabled, used }, onConfirm, onClose }: Props) {
  return (
    <ConfirmDialog
      title={translate(enabled ? 'Wyłączyć kategorię?' : 'Włączyć kategorię?')}
      submitLabel={translate('Potwierdź zmianę')}
      send={onConfirm}
      onClose={onClose}
    >
      <h3>{name}</h3>
      <p>
        {translate(
          enabled
            ? 'Kategoria i jej podkategorie znikną z wyboru nowych ofert. Istniejące oferty i historia pozostaną dostępne.'
            : 'Kategoria pojawi się w wyborze, o ile jej kategorie nadrzędne również są aktywne.',
        )}
      </p>
      <p class="footnote">{translate('Powiązane bezpośrednio oferty: {0}. Zmiana jest odwracalna.', used ?? 0)}</p>
    </ConfirmDialog>
  );
}
