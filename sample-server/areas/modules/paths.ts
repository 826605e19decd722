/*
 * Serves the module settings and guards the paths of switched-off modules against writes. The
 * settings come from modulesOf, the entries from the catalogue, and a successful change is written
 * to the audit log before the answer is built. Guards look up the settings per request, so they
 * follow a change without being registered again.
 */
import type { Hono } from 'hono';
import { isOwnerOrAdmin, ownerRoles } from '../../../src/core/session/roles';
import type { ModuleChoice, ModuleSettings } from '../../../src/panel/organization/modules/api';
import { allow, body, type Call, type Env, refuse } from '../../http';
import { audit } from '../audit/state';
import { catalogue } from './catalogue';
import { modulesOf } from './state';

function answer(call: Call): ModuleSettings {
  const { enabled, version } = modulesOf(call.get('world'));
  const items = catalogue.map(([key, label, icon, description, roles]) => ({
    key,
    label,
    icon,
    description,
    roles,
    enabled: enabled.includes(key),
  }));
  return { items, enabled, version, can_edit: isOwnerOrAdmin(call.get('user').role) };
}

export function modulePaths(api: Hono<Env>) {
  for (const [key, , , , , paths = []] of catalogue) {
    for (const path of paths) {
      api.use(`${path}/*`, async (call, next) => {
        // Reads pass whatever the setting; any other method needs the module's key in the enabled
        // list.
        if (call.req.method !== 'GET' && !modulesOf(call.get('world')).enabled.includes(key)) {
          refuse(403, 'MODULE_DISABLED', 'Ten moduł jest wyłączony w Twojej organizacji.');
        }
        await next();
      });
    }
  }

  api.get('/org-modules', (call) => call.json(answer(call)));

  api.put('/org-modules', async (call) => {
    const user = allow(call, ...ownerRoles);
    const { enabled = [], expected_version } = await body<Partial<ModuleChoice>>(call);
    const modules = modulesOf(call.get('world'));
    // Has to come before the write, since the version is raised there and an outdated form would
    // otherwise overwrite a newer choice.
    if (expected_version !== modules.version) {
      refuse(409, 'VERSION_CONFLICT', 'Ustawienia modułów zmieniły się w międzyczasie. Odśwież je i spróbuj ponownie.');
    }
    // Changes the stored object in place, so later calls of modulesOf see it. If enabled was not
    // sent, the empty default switches every module off.
    Object.assign(modules, {
      enabled: catalogue.map(([key]) => key).filter((key) => enabled.includes(key)),
      version: modules.version + 1,
    });
    // Passes a copy, because the next save changes the same modules object and would alter a
    // shared one.
    audit(call.get('world'), user, 'org_modules.updated', '', { ...modules });
    return call.json(answer(call));
  });
}
