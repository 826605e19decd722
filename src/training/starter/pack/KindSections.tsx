/*
 * Sorts items into one section per kind and leaves the drawing of each row to the caller. The
 * sections follow the order of starterKinds, not that of the items, and message templates are
 * split once more by category.
 */
import type { ComponentChild } from 'preact';
import { labelOf } from '../../../core/labels';
import { Icon, PanelSectionTitle } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Labels, StarterItem } from '../api';
import { starterKinds } from '../labels';
import { byCategory } from '../rules';

interface Props {
  items: readonly StarterItem[];
  categories: Labels;
  /**
   * The results go straight into a list, so each should carry a key, as the rows of the pack
   * dialog do.
   */
  draw: (item: StarterItem) => ComponentChild;
}

export function KindSections({ items, categories, draw }: Props) {
  return starterKinds.map(({ kind, icon, label, destination }) => {
    // Items keep their given order within a kind. One whose kind is not in starterKinds matches no
    // section and is not drawn.
    const ofKind = items.filter((item) => item.kind === kind);
    // A kind without items leaves no empty heading, which matters when a search narrows the list.
    if (ofKind.length === 0) return null;
    return (
      <section key={kind} class="sl-kind">
        <PanelSectionTitle
          title={
            <>
              <Icon name={icon} size={18} />
              {translate(label)}
            </>
          }
        />
        <p class="footnote">{translate('Po imporcie: ') + translate(destination)}</p>
        {kind === 'message_template' ? (
          byCategory(ofKind).map(([category, templates]) => (
            <div key={category}>
              <h3 class="sl-category">
                {labelOf(categories ?? {}, category)} <small class="num">{templates.length}</small>
              </h3>
              <ul>{templates.map(draw)}</ul>
            </div>
          ))
        ) : (
          <ul>{ofKind.map(draw)}</ul>
        )}
      </section>
    );
  });
}
