/*
 * Draws a card for each group with its picture, its name and the alternative names it can be found
 * under. The component keeps no state: the edit button passes the group to onEdit, and the parent
 * opens the dialog and later supplies the updated groups. With no groups an empty state is shown
 * above the empty grid.
 */
import type { Group } from '../../../core/records';
import {
  Block,
  LinkButton,
  LongList,
  PanelEmptyState,
  Pill,
  photoSources,
  RecordCard,
  RecordFoot,
  RecordGrid,
  RecordHead,
} from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  groups: readonly Group[];
  /**
   * Disables the edit buttons while the screen is saving, so no second change to a group is begun
   * from here meanwhile.
   */
  busy: boolean;
  onEdit: (group: Group) => void;
}

/** The further names under which each group is found. */
export function GroupNames({ groups, busy, onEdit }: Props) {
  // Draw function for LongList, one group per call. A missing alias list and an empty one both
  // lead to the "no further names" text. Each name serves as the key of its pill, so names have to
  // be unique within a group; NamesDialog removes duplicates before saving.
  const card = (group: Group) => (
    <RecordCard key={group.id} label={group.name} className="brand-group">
      <RecordHead lead={<img {...photoSources(group.image, '56px')} alt="" loading="lazy" />} title={group.name} />
      <p class="pill-row footnote">
        {group.aliases?.length
          ? group.aliases.map((name) => <Pill key={name}>{name}</Pill>)
          : translate('Bez dodatkowych nazw')}
      </p>
      <RecordFoot>
        <LinkButton icon="Pencil" disabled={busy} onClick={() => onEdit(group)}>
          {translate('Edytuj nazwy')}
        </LinkButton>
      </RecordFoot>
    </RecordCard>
  );
  return (
    <Block
      eyebrow={translate('02 · NAZWY W WYSZUKIWARCE')}
      title={translate('Każda pasja ma wiele nazw.')}
      action={<LinkButton href="/panel/katalog">{translate('Kategorie, podkategorie i wspólne aliasy')}</LinkButton>}
      note={translate(
        'Dodaj do 32 alternatywnych nazw. „Angielski”, „English” i „konwersacje” mogą prowadzić do tych samych zajęć.',
      )}
    >
      {groups.length === 0 && (
        <PanelEmptyState icon="Users" title={translate('Nazwy dodasz, gdy powstanie pierwsza grupa')} />
      )}
      <RecordGrid>
        <LongList rows={groups} draw={card} />
      </RecordGrid>
    </Block>
  );
}
