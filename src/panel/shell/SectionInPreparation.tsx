/*
 * Shows a fixed empty state saying that a section is being prepared and pointing to the
 * navigation.
 */
import { PanelEmptyState } from '../../ui';
import { translate } from '../../ui/translation';

export function SectionInPreparation() {
  return (
    <PanelEmptyState
      icon="Hourglass"
      title={translate('Ta sekcja jest w przygotowaniu.')}
      text={translate('Pracujemy nad nią. Pozostałe sekcje znajdziesz w nawigacji.')}
    />
  );
}
