/*
 * Shows the draft as the card that its recipients would see, opened and closed by a link. The card
 * is built from the current draft only while shown, so it follows the typing, and autoRead is
 * turned off for it.
 */
import { useState } from 'preact/hooks';
import { LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { AnnouncementContent } from '../announcement';
import type { AudienceOptions } from '../api';
import { AnnouncementCard } from '../card/AnnouncementCard';
import { placeMapSearchLink } from '../change';
import { type AnnouncementDraft, plannedInstant } from './draft';
import { fromWarsawWallTime } from './wall-time';

interface Props {
  draft: AnnouncementDraft;
  options: AudienceOptions | undefined;
}

export function DraftPreview(props: Props) {
  const [shown, setShown] = useState(false);
  return (
    <>
      <LinkButton className="an-toggle" icon="Eye" aria-expanded={shown} onClick={() => setShown(!shown)}>
        {translate(shown ? 'Ukryj podgląd' : 'Pokaż, jak zobaczą to odbiorcy')}
      </LinkButton>
      {shown && <AnnouncementCard item={asPublished(props)} preview autoRead={false} />}
    </>
  );
}

function asPublished({ draft, options }: Props): AnnouncementContent {
  const { scope, group_ids, branch_ids } = draft.audience;
  // Ids that the options do not hold yield no name, and without options there is no list at all.
  // The counts below come from the ids: with a and b chosen but only a offered, there is one name
  // and a count of 2.
  const names = (all: { id: string; name: string }[] | null | undefined, ids: string[]) =>
    all?.filter(({ id }) => ids.includes(id)).map(({ name }) => name);
  // The draft is spread first so that the fields below can replace its raw values.
  return {
    ...draft,
    id: 'preview',
    title: draft.title.trim() || translate('Tytuł'),
    author: { name: translate('Ty') },
    published_at: plannedInstant(draft) ?? new Date().toISOString(),
    expires_at: fromWarsawWallTime(draft.expires),
    map_link: draft.map_url || placeMapSearchLink(draft.place_name.trim(), draft.address.trim()),
    read: true,
    audience: {
      scope,
      groups: names(options?.groups, group_ids),
      branches: names(options?.branches, branch_ids),
      group_count: group_ids.length,
      branch_count: branch_ids.length,
    },
  };
}
