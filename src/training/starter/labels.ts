/*
 * Holds the names, icons, destinations and order of the item kinds, along with the phrases that
 * count kinds, new items and packs. Labels and destinations are fixed strings passed through text
 * once and translated where they are drawn, as KindSections does, while the counting phrases are
 * built at each call because they depend on the number.
 */
import type { IconName } from '../../ui';
import { plural, text } from '../../ui/translation';
import type { StarterItemKind, StarterSkipReason } from './api';

interface KindLook {
  kind: StarterItemKind;
  icon: IconName;
  label: string;
  /** Where its items land. */
  destination: string;
  count: (items: number) => string;
}

/** In the order in which every list shows them. */
export const starterKinds: readonly KindLook[] = [
  {
    kind: 'program',
    icon: 'Layers3',
    label: text('Programy'),
    destination: text('Programy'),
    // Polish needs three forms: 1 takes the first, 3 the second and 5 the third. The tens matter
    // too, as 12 takes the third form but 22 the second.
    count: (items) => plural(items, 'program', 'programy', 'programów'),
  },
  {
    kind: 'skill_map',
    icon: 'Award',
    label: text('Ścieżki umiejętności'),
    destination: text('Postępy — szablony ścieżek'),
    count: (items) => plural(items, 'ścieżka', 'ścieżki', 'ścieżek'),
  },
  {
    kind: 'lesson_template',
    icon: 'NotebookPen',
    label: text('Konspekty zajęć'),
    destination: text('Materiały — szablony konspektów'),
    count: (items) => plural(items, 'konspekt', 'konspekty', 'konspektów'),
  },
  {
    kind: 'document',
    icon: 'FileText',
    label: text('Wzory dokumentów i zgód'),
    destination: text('Dokumenty i zgody (szkice widoczne dla kadry)'),
    count: (items) => plural(items, 'wzór', 'wzory', 'wzorów'),
  },
  {
    kind: 'message_template',
    icon: 'MessageSquare',
    label: text('Szablony wiadomości'),
    destination: text('Wiadomości — szablony'),
    count: (items) => plural(items, 'szablon', 'szablony', 'szablonów'),
  },
  {
    kind: 'checklist',
    icon: 'ListChecks',
    label: text('Listy kontrolne'),
    destination: text('Zadania'),
    count: (items) => plural(items, 'lista', 'listy', 'list'),
  },
];

/**
 * With satisfies, a reason added to StarterSkipReason without a label here fails to compile, and
 * so does a label for an unknown reason.
 */
export const starterSkipReasonLabels = {
  already_imported: text('już zaimportowane wcześniej'),
  exists: text('organizacja ma już rekord o tej nazwie'),
  module_disabled: text('moduł jest wyłączony w organizacji'),
  policy_denied: text('brak uprawnień do modułu'),
  category_disabled: text('kategoria jest wyłączona w katalogu'),
  category_unavailable: text('nie można dodać kategorii do katalogu'),
} satisfies Record<StarterSkipReason, string>;

/**
 * Shared by the save bar and the foot of the pack dialog, so both count new items in the same
 * words.
 */
export const starterNewItemsCount = (count: number) =>
  plural(count, 'nowy element', 'nowe elementy', 'nowych elementów');

export const starterPackCount = (count: number) => plural(count, 'pakiet', 'pakiety', 'pakietów');
