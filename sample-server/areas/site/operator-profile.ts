import { operator } from '../../seed/accounts';
import type { World } from '../../world';
import { companyOf } from '../company/state';

/** What the public site tells of the operator: the profile as it was published, or until then as it is saved. */
export function operatorProfile(world: World) {
  const { profile, publication } = companyOf(world.platform.worlds.get(operator.id)!);
  const shown = publication?.profile ?? profile;
  return {
    profile: shown,
    publishedAt: publication?.created_at,
    revision: `${publication ? 'publication' : 'preparation'}-${shown.version}`,
  };
}
