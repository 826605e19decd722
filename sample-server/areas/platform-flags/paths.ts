/*
 * Lists the flags with their global value and the overrides of organizations, and changes one
 * value at a time. A null value means that nothing is set in that scope. Cleared values are not
 * listed as overrides, yet their versions are sent, because the next change has to name them.
 * Sample operators work with sample organizations only and cannot edit the global values.
 */
import type { Hono } from 'hono';
import type { FlagChange, FlagList } from '../../../src/panel/operator/flags/api';
import { allow, body, checkVersion, type Env, notFound, refuse, type Sent } from '../../http';
import { byName } from '../../lists';
import { find } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { organizationsFor } from '../platform-organizations/directory';
import { flags, flagValuesOf, valueKey } from './state';

/**
 * A value that was not set before reads as version 0, so its first change must expect 0.
 */
const storedValue = (world: World, flag: string, tenantId: string | null) =>
  flagValuesOf(world)[valueKey(flag, tenantId)] ?? { enabled: null, version: 0 };

export function flagPaths(api: Hono<Env>) {
  api.get('/platform-center/flags', (call) => {
    const world = call.get('world');
    // `organizationsFor` also checks the role here. It returns a new array, so sorting in place
    // disturbs nothing shared.
    const tenants = organizationsFor(call).sort(byName);
    const items = flags.map((flag) => {
      const values = tenants.map(({ id, name, slug }) => ({
        tenant_id: id,
        tenant_name: name,
        slug,
        ...storedValue(world, flag.key, id),
      }));
      // The version tells a cleared value from one that was not set before, which appears in
      // neither `overrides` nor `versions`.
      const cleared = values.filter(({ enabled, version }) => enabled === null && version > 0);
      return {
        ...flag,
        global: storedValue(world, flag.key, null),
        overrides: values.flatMap(({ enabled, ...value }) => (enabled === null ? [] : { ...value, enabled })),
        versions: Object.fromEntries(cleared.map(({ tenant_id, version }) => [tenant_id, version])),
      };
    });
    return call.json({ items, tenants, can_edit_global: !call.get('user').synthetic } satisfies FlagList);
  });

  api.put('/platform-center/flags', async (call) => {
    const user = allow(call, 'platform');
    const world = call.get('world');
    const sent = await body<Sent<FlagChange>>(call);
    const flag = flags.find(({ key }) => key === sent.flag)?.key ?? notFound();
    // Without a `tenant_id` the change is for the global value. An organization that the caller
    // may not see ends as not found.
    const tenant = sent.tenant_id ? find(organizationsFor(call), sent.tenant_id) : undefined;
    if (!tenant && user.synthetic) refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');

    const before = storedValue(world, flag, tenant?.id ?? null);
    // The version is checked even when the value would stay the same, so an outdated screen is
    // refused either way.
    checkVersion(before, sent.expected_version);
    // Anything but a boolean clears the value.
    const enabled = typeof sent.enabled === 'boolean' ? sent.enabled : null;
    const changed = enabled !== before.enabled;
    // An unchanged value gets no new version and no audit entry. Clearing what was not set counts
    // as unchanged, so it creates no record.
    if (changed) {
      flagValuesOf(world)[valueKey(flag, tenant?.id ?? null)] = { enabled, version: before.version + 1 };
      const action = enabled === null ? 'platform.flag_cleared' : 'platform.flag_set';
      audit(world, user, action, flag, { flag, scope: tenant?.slug ?? 'global', enabled });
    }
    return call.json({ changed });
  });
}
