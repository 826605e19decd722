import { type BootstrapData, comingGuests, dataIndex, type Group } from '../../../../core/records';
import type { AudienceChoice, AudienceScope } from '../announcement';
import type { AudienceOptions } from '../api';
import { changedGroupName } from '../change';
import { type AnnouncementDraft, isPublished } from './draft';

export const offeredScopes = ({ scopes }: AudienceOptions): AudienceScope[] => (scopes?.length ? scopes : ['groups']);

/** The nearest audience that this writer may address. */
export function fitAudience(audience: AudienceChoice, options: AudienceOptions): AudienceChoice {
  const scopes = offeredScopes(options);
  const liked: AudienceScope[] = [audience.scope, 'groups', ...scopes];
  const roles = audience.roles.filter((role) => options.roles?.includes(role));
  return {
    ...audience,
    scope: liked.find((scope) => scopes.includes(scope)) ?? 'groups',
    roles: roles.length > 0 ? roles : ['parents'],
  };
}

export function isIncomplete({ scope, branch_ids, group_ids, roles }: AudienceChoice): boolean {
  return !roles.length || (scope === 'branch' && !branch_ids.length) || (scope === 'groups' && !group_ids.length);
}

/** The children who make up for a class in the chosen groups or branches, and whose families would not hear of it. */
export function guestsLeftOut({ kind, audience }: AnnouncementDraft, data: BootstrapData): string[] {
  const { scope, branch_ids, group_ids, roles } = audience;
  if (scope === 'organization' || !roles.includes('parents')) return [];
  const { rooms } = dataIndex(data);
  const isThere = ({ room_id }: Group) => branch_ids.includes(rooms.get(room_id ?? '')?.branch_id ?? '');
  const groupIds = scope === 'groups' ? group_ids : (data.groups ?? []).filter(isThere).map(({ id }) => id);
  // A change of the timetable is no news to whoever was a guest before it.
  const after = kind === 'schedule_change' ? Date.now() : undefined;
  return comingGuests(data, groupIds, after).map(({ name }) => name);
}

/** The groups whose classes change, but which would not hear of it. */
export function groupsLeftOut(draft: AnnouncementDraft): { id: string; name: string }[] {
  const { kind, audience, change } = draft;
  if (kind !== 'schedule_change' || audience.scope !== 'groups' || isPublished(draft)) return [];
  return (change?.items ?? [])
    .filter((item, index, items) => items.findIndex(({ group_id }) => group_id === item.group_id) === index)
    .filter(({ group_id }) => group_id && !audience.group_ids.includes(group_id))
    .map((item) => ({ id: item.group_id, name: changedGroupName(item) }));
}
