import { useId } from 'preact/hooks';
import type { EventOffer, Group } from '../../core/records';
import type { Edit, ResourceKind } from '../../core/screen-props';
import { entryOf } from '../../core/tables';
import { categoryPhotoKeys, Icon, memo, photoSources } from '../../ui';
import { translate, useLanguage } from '../../ui/translation';
import type { CardList } from './card-list';
import { resourceKinds } from './kinds';
import type { ResourceRow } from './list-search';
import { resourceFacts } from './resource-facts';

interface Props {
  kind: ResourceKind;
  row: ResourceRow;
  list: CardList;
  /** Opens the row in the editor; absent where the person may only read. */
  onEdit?: Edit;
}

export const ResourceCard = memo(({ kind, row, list, onEdit }: Props) => {
  useLanguage();
  const headingId = useId();
  const Facts = resourceFacts(kind);
  const subtitle = cardSubtitle(kind, row);
  return (
    <article class="card res" aria-labelledby={headingId}>
      {(kind === 'groups' || kind === 'events') && <CardPhoto row={row as Group | EventOffer} />}
      <div class="res-body">
        <header>
          <Icon name={resourceKinds[kind].icon} size={24} />
          <div>
            <h2 id={headingId}>{row.name}</h2>
            {subtitle && <p class="sub">{subtitle}</p>}
          </div>
          {onEdit && (
            <button
              type="button"
              class="icon-button"
              aria-label={`${translate('Edytuj ')}${row.name}`}
              title={translate('Edytuj')}
              onClick={() => onEdit(kind, row)}
            >
              <Icon name="Pencil" size={18} />
            </button>
          )}
        </header>
        {Facts && <Facts row={row} list={list} />}
      </div>
    </article>
  );
});

/** Kinds whose facts show the whole description, so that the head need not begin it. */
const describedBelow: readonly ResourceKind[] = ['groups', 'programs', 'events'];

function cardSubtitle(kind: ResourceKind, { category, role, email, description }: ResourceRow): string | undefined {
  return category || role || email || (describedBelow.includes(kind) ? undefined : description?.slice(0, 90));
}

function CardPhoto({ row }: { row: Partial<Group & EventOffer> }) {
  const key = row.image || entryOf(categoryPhotoKeys, row.category);
  return (
    <img {...photoSources(key || 'camp', '(max-width: 720px) 100vw, 400px')} alt="" loading="lazy" decoding="async" />
  );
}
