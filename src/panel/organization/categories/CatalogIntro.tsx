/*
 * Draws the head of the catalog screen, with buttons for a new category and for the starter set,
 * and three figures worked out from the categories. It computes the figures anew on each render
 * and leaves both actions to the parent.
 */
import type { Category } from '../../../core/records';
import { Button, IntroPhoto, ScreenIntro } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  /** Undefined while none could be loaded. */
  categories?: readonly Category[];
  /**
   * Holds back both buttons while a request is running.
   */
  busy: boolean;
  onNew: () => void;
  onStarter: () => void;
}

/**
 * An undefined list and an empty one look different: optional chaining with the fallback gives a
 * dash when nothing was loaded, while an empty array gives a real 0. Main categories are those
 * without a parent_id. The alias figure adds up the lists of all categories, so lists of 2, none
 * and 3 give 5, and a name used in two categories counts twice. Inactive categories are counted as
 * well.
 */
export function CatalogIntro({ categories, busy, onNew, onStarter }: Props) {
  return (
    <ScreenIntro
      eyebrow={translate('TWOJA OFERTA. TWÓJ JĘZYK.')}
      title={[translate('Każda pasja'), translate('ma swoją nazwę.')]}
      text={translate(
        'Buduj kategorie, podkategorie i aliasy. Jeden uporządkowany katalog dla strony, paneli i aplikacji.',
      )}
      action={
        <p class="line cc-actions">
          <Button type="button" icon="Plus" disabled={busy} onClick={onNew}>
            {translate('Nowa kategoria')}
          </Button>
          <Button type="button" secondary icon="BookOpen" disabled={busy} onClick={onStarter}>
            {translate('Wczytaj bazę startową')}
          </Button>
        </p>
      }
      aside={
        <IntroPhoto
          photo="robotics"
          alt={translate('Różne pomysły na zajęcia — zdjęcie ilustracyjne')}
          icon="Sparkles"
          caption={translate('Jedna przestrzeń. Tysiące możliwości.')}
        />
      }
      facts={[
        {
          icon: 'Layers3',
          value: categories?.filter(({ parent_id }) => !parent_id).length ?? '–',
          label: translate('Kategorie główne'),
        },
        { icon: 'BookOpen', tone: 'blue', value: categories?.length ?? '–', label: translate('Cały katalog') },
        {
          icon: 'Search',
          tone: 'green',
          value: categories?.flatMap(({ aliases }) => aliases ?? []).length ?? '–',
          label: translate('Aliasy wyszukiwania'),
        },
      ]}
    />
  );
}
