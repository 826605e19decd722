import type { Category } from '../../../src/core/records';
import { refuseValue } from '../../http';
import { byName } from '../../lists';
import { signInName } from '../../seed/accounts';

/** The form in which names and aliases are compared. */
export const folded = (name: string) => signInName(name.trim());

/** The category other than `own` that has this name or alias. */
export function holderOf(all: readonly Category[], word: string, own?: string): Category | undefined {
  const wanted = folded(word);
  return all.find(
    ({ id, name, aliases = [] }) => id !== own && [name, ...aliases].some((held) => folded(held) === wanted),
  );
}

/** The categories in display order, each with its path and inherited state. Refuses what is no tree of four levels. */
export function arranged(all: readonly Category[]): Category[] {
  const below = (parent?: Category): Category[] =>
    all
      .filter(({ parent_id }) => (parent_id || undefined) === parent?.id)
      .sort((a, b) => (a.order ?? 0) - (b.order ?? 0) || byName(a, b))
      .flatMap((category) => {
        const path = [...(parent?.path ?? []), category.name];
        if (path.length > 4) refuseValue('parent_id', 'Katalog może mieć najwyżej 4 poziomy.');
        const placed = {
          ...category,
          path,
          effective_enabled: !!category.enabled && (parent?.effective_enabled ?? true),
        };
        return [placed, ...below(placed)];
      });
  const tree = below();
  // A circle, like a missing parent, cannot be reached from any main category.
  if (tree.length < all.length) refuseValue('parent_id', 'Wybierz inną kategorię nadrzędną.');
  return tree;
}
