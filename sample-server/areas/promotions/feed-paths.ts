/*
 * Shows running promotions to staff and to the public site, and keeps an organization's choice to
 * hide them from its staff. Lists and media pass through the same filter, so the file of a paused
 * or ended campaign is no longer sent. The choice has effect only while the operator grants the
 * right to it.
 */
import type { Hono } from 'hono';
import { isOwnerOrAdmin, ownerRoles, teamRoles } from '../../../src/core/session/roles';
import type { PreferenceChange, PromotionFeed, PromotionPreference } from '../../../src/promotions/api';
import { iso } from '../../clock';
import { sendFile } from '../../files';
import { allow, body, type Call, change, checkVersion, type Env, notFound, refuse, type Sent } from '../../http';
import { type Campaign, campaignsOf, hidingRightOf, preferenceOf, promotionOf } from './state';

/** What is published there and not over. The program itself waits for a campaign's start. */
function published(call: Call, place: 'staff' | 'marketing'): Campaign[] {
  // The public site has no role check: for 'marketing' the `&&` stops before `allow`, and only
  // campaigns not marked as sample remain. Staff get sample campaigns only on a synthetic account.
  const sample = place === 'staff' && allow(call, ...teamRoles).synthetic === true;
  // The end is compared as text, so both times must be written in the same ISO format.
  const now = iso(Date.now());
  return campaignsOf(call.get('world'))
    .filter((one) => one.state === 'scheduled' && one.ends_at > now && one.sample === sample)
    .filter(({ placement }) => placement === 'both' || placement === place)
    .sort((a, b) => b.priority - a.priority);
}

function sendMedia(call: Call, place: 'staff' | 'marketing') {
  const campaign = published(call, place).find(({ file }) => file?.id === call.req.param('id'));
  return sendFile(call, campaign?.file ?? notFound());
}

function preference(call: Call): PromotionPreference {
  const world = call.get('world');
  const { allowed } = hidingRightOf(world, world.organization.id);
  const { hidden, version } = preferenceOf(world);
  // The stored choice is not cleared when the right is lost, so it applies again if the right
  // returns.
  return { hidden: allowed && hidden, version, can_edit: allowed && isOwnerOrAdmin(call.get('user').role) };
}

export function feedPaths(api: Hono<Env>) {
  api.get('/promotions', (call) => {
    // Comes first because the role check is in it, and it must run even when the list will be
    // emptied.
    const items = published(call, 'staff').map(promotionOf);
    const chosen = preference(call);
    return call.json({ ...chosen, items: chosen.hidden ? [] : items } satisfies PromotionFeed);
  });

  api.put('/promotions/preference', async (call) => {
    const user = allow(call, ...ownerRoles);
    const sent = await body<Sent<PreferenceChange>>(call);
    if (sent.tenant_id !== user.tenant_id || !preference(call).can_edit) {
      refuse(403, 'POLICY_DENIED', 'Ta organizacja nie ma prawa do wyłączenia reklam.');
    }
    const stored = preferenceOf(call.get('world'));
    checkVersion(stored, sent.expected_version);
    change(stored, { hidden: sent.hidden === true });
    return call.json(preference(call));
  });

  api.get('/public/promotions', (call) =>
    call.json({ items: published(call, 'marketing').map(promotionOf) } satisfies PromotionFeed),
  );
  api.get('/promotions/media/:id', (call) => sendMedia(call, 'staff'));
  // `media_url` carries no `/public`, so visitors who are not signed in must put it in front.
  api.get('/public/promotions/media/:id', (call) => sendMedia(call, 'marketing'));
}
