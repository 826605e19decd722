import type { Category } from '../../../core/records';
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  category: Category;
  error: string;
  busy: boolean;
  onConfirm: () => unknown;
  onClose: () => void;
}

export function SwitchDialog({ category: { name, enabled, used }, ...dialog }: Props) {
  return (
    <ConfirmDialog
      {...dialog}
      title={translate(enabled ? 'Wyłączyć kategorię?' : 'Włączyć kategorię?')}
      confirmLabel={translate('Potwierdź zmianę')}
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
