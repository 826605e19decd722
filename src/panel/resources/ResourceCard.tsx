/*
 * Draws a record of any resource kind as a card: a photo for groups and events, a head, and below
 * it the facts component that resourceFacts gives for the kind. The kind steers these choices,
 * while the row supplies the texts and the ids.
 */
import { distinctName } from '../../core/namesakes';
import type { EventOffer, Group } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { entryOf } from '../../core/tables';
import { Avatar, categoryPhotoKeys, Icon, memo, RecordCard, RecordCover, RecordHead } from '../../ui';
import { type CardList, editPencil } from './card-list';
import { resourceKinds } from './kinds';
import type { ResourceRow } from './list-search';
import { resourceFacts } from './resource-facts';

interface Props {
  kind: ResourceKind;
  row: ResourceRow;
  list: CardList;
}

export const ResourceCard = memo(({ kind, row, list }: Props) => {
  // Capitalized because JSX reads a lower-case tag as an HTML element. Where there is none for a
  // kind, the card ends with its head.
  const Facts = resourceFacts(kind);
  const lead =
    kind === 'participants' || kind === 'staff' ? (
      <Avatar name={row.name} id={(kind === 'staff' && row.user_id) || row.id} size={36} />
    ) : (
      <Icon name={resourceKinds[kind].icon} size={24} />
    );
  return (
    <RecordCard className="res-card" edit={editPencil(list, kind, row)}>
      {(kind === 'groups' || kind === 'events') && <CardPhoto row={row as Group | EventOffer} />}
      <RecordHead lead={lead} title={distinctName(row)} detail={cardSubtitle(kind, row)} />
      {Facts && <Facts row={row} list={list} />}
    </RecordCard>
  );
});

/** Kinds whose facts show the whole description, so that the head need not begin it. */
const describedBelow: readonly ResourceKind[] = ['groups', 'programs', 'events'];

/**
 * The first non-empty value wins, as || also passes over an empty string: a row with an empty
 * category and a role shows the role. A description is cut to 90 characters.
 */
function cardSubtitle(kind: ResourceKind, { category, role, email, description }: ResourceRow): string | undefined {
  return category || role || email || (describedBelow.includes(kind) ? undefined : description?.slice(0, 90));
}

/**
 * The row's own image comes first, then the photo found for its category, then 'camp', so the
 * cover always gets a key or an image.
 */
function CardPhoto({ row }: { row: Partial<Group & EventOffer> }) {
  return <RecordCover photo={row.image || entryOf(categoryPhotoKeys, row.category) || 'camp'} />;
}
