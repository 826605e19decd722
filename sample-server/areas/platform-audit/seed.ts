/*
 * Fills the log of the operator's own organization with a plausible past: flag changes, then
 * notices, then routine entries. They are appended by kind and not by time, so a reader has to
 * sort them by `created_at`.
 */
import type { Seeding } from '../../area';
import { daytimeAgo, iso } from '../../clock';
import { accountOf, operator, organization } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { auditOf } from '../audit/state';
import { platformNoticesOf } from '../platform-notices/state';

/**
 * The newest change comes first, and null clears a value. The newest row for a flag and scope has
 * to agree with the value that the flags area seeds.
 */
const flagChanges: [hoursAgo: number, flag: string, scope: string, enabled: boolean | null][] = [
  [27, 'online_payments', 'foczka', false],
  [75, 'ai_assistant', 'jezykowe-podworko', true],
  [410, 'sms_delivery', 'global', true],
  [820, 'ai_assistant', 'jezykowe-podworko', null],
  [1300, 'ai_assistant', 'jezykowe-podworko', true],
  [2100, 'ai_assistant', organization.slug, true],
];

const routine = ['auth.login', 'auth.login', 'auth.logout', 'safety.excerpt_opened', 'business.contact_replied'];

/** Half a year of the operator's work, with the entries of the flags and notices that stand. */
export function seedPlatformAudit(world: World, { now, chance }: Seeding): void {
  const log = auditOf(world.platform.worlds.get(operator.id)!);
  const { id, name } = accountOf(world, 'platform');
  // The id is made from the length of the log at that moment, so entries stay distinct as long as
  // the log only grows.
  const add = (action: string, at: number, detail = {}) =>
    log.push({
      id: seedId('platform audit', log.length),
      action,
      actor_id: id,
      actor: name,
      created_at: iso(at),
      resource_id: '',
      detail,
    });

  for (const [hoursAgo, flag, scope, enabled] of flagChanges) {
    add(enabled === null ? 'platform.flag_cleared' : 'platform.flag_set', daytimeAgo(now, hoursAgo), {
      flag,
      scope,
      enabled,
    });
  }
  for (const { severity, audience, visible_from, visible_to, withdrawn } of platformNoticesOf(world)) {
    // A notice that starts in the future must still have been created in the past, so its creation
    // is capped at a recent daytime moment.
    const created = Math.min(Date.parse(visible_from), daytimeAgo(now, 5));
    add('platform.notice_created', created, { severity, audience });
    // The withdrawal falls halfway through the window: one that runs from 14:10 to 20:00 is
    // withdrawn at 17:05.
    if (withdrawn) add('platform.notice_withdrawn', (created + Date.parse(visible_to)) / 2, { severity, audience });
  }
  // Each step reaches 40 hours further back plus a random shift. The last one starts from 109 × 40
  // = 4,360 hours, about 182 days.
  for (let age = 0; age < 110; age++) add(chance.of(routine), daytimeAgo(now, (age + chance.next()) * 40));
}
