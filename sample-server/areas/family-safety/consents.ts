/*
 * Keeps the guardians' decisions about photos, recordings and names, with a history of changes.
 * Each real change replaces the child's whole record, raises its version by one and adds one event
 * to the history. Guardians decide for their own child, while the team reads the decisions of a
 * whole group.
 */
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import type { ConsentHistory, GroupConsents, Versioned } from '../../../src/panel/families/family-safety/api';
import type { ConsentChoices, MediaConsentKind } from '../../../src/panel/families/family-safety/records';
import { allow, body, checkVersion, type Env, refuseValue, type Sent } from '../../http';
import { members, participantOf } from '../../people';
import { checkReach } from '../../reach';
import { find } from '../../records';
import type { World } from '../../world';
import { ownChild, sortedChildren } from './access';
import { type Actor, consentsOf, historyOf, mediaConsentOf, safetyEventsOf, timeOf } from './state';

export const consentKinds = ['photos_internal', 'photos_public', 'video_recording', 'name_with_photo'] as const;

/** Grants these consents and no others. False when that was the decision already. */
export function decideConsents(
  world: World,
  childId: string,
  given: readonly MediaConsentKind[],
  actor: Actor,
): boolean {
  const before = mediaConsentOf(world, childId);
  // With public photos agreed before and only internal ones given now, the internal ones are
  // granted and the public ones withdrawn.
  const granted = given.filter((kind) => !before[kind]);
  const withdrawn = consentKinds.filter((kind) => before[kind] && !given.includes(kind));
  // A first decision is stored even when it grants nothing, so that a refusal differs from no
  // answer yet.
  if (before.recorded && granted.length + withdrawn.length === 0) return false;
  // Kinds that were not given are written as false, not left as they were.
  consentsOf(world)[childId] = {
    ...(Object.fromEntries(consentKinds.map((kind) => [kind, given.includes(kind)])) as ConsentChoices),
    recorded: true,
    version: before.version + 1,
    updated_at: timeOf(actor),
    updated_by_name: actor.name,
  };
  historyOf(world, childId, actor)('consent', 'consent_changed', { granted, withdrawn });
  return true;
}

export function consentPaths(api: Hono<Env>) {
  api.get('/family-safety/media-consents/:id', (call) => {
    const child = participantOf(call, call.req.param('id'));
    // Events stand newest first and each matches one version, so the version follows from the
    // place: of three changes the first has 3 and the last 1.
    const changes = (safetyEventsOf(call.get('world'))[child.id] ?? []).filter(({ domain }) => domain === 'consent');
    return call.json({
      history: changes.map(({ id, detail, created_at, actor_name }, place) => ({
        ...detail,
        id,
        version: changes.length - place,
        created_at,
        actor_name,
      })),
    } satisfies ConsentHistory);
  });

  api.put('/family-safety/media-consents/:id', async (call) => {
    const sent = await body<Sent<ConsentChoices & Versioned>>(call);
    const { world, user } = call.var;
    // Goes through ownChild, so the office cannot decide for a guardian, though the history above
    // does not ask for that role.
    const child = ownChild(call, call.req.param('id'));
    checkVersion(mediaConsentOf(world, child.id), sent.expected_version);
    // Only a plain true counts as consent; a missing field or the text "true" is a no.
    const given = consentKinds.filter((kind) => sent[kind] === true);
    // A name needs a picture to stand beside, so this kind is refused alone and accepted with any
    // other.
    if (given.length === 1 && given[0] === 'name_with_photo') {
      refuseValue('name_with_photo', 'Podpis wymaga zgody na zdjęcia lub nagrania.');
    }
    return call.json({ changed: decideConsents(world, child.id, given, user) });
  });

  api.get('/family-safety/media-consents', (call) => {
    allow(call, ...teamRoles);
    const world = call.get('world');
    const group = find(world.data.groups, call.req.query('group_id'));
    checkReach(call, { group_id: group.id });
    // Children without a decision get a row too, so the total covers the whole group.
    const items = sortedChildren(world, members(world, group.id)).map(({ id, name }) => ({
      ...mediaConsentOf(world, id),
      participant_id: id,
      name,
    }));
    const count = (kind: MediaConsentKind) => items.filter((item) => item[kind]).length;
    return call.json({
      summary: {
        total: items.length,
        photos_internal: count('photos_internal'),
        photos_public: count('photos_public'),
        video_recording: count('video_recording'),
      },
      items,
    } satisfies GroupConsents);
  });
}
