/*
 * Seeds the flag values and mounts their routes. The versions match the number of changes in the
 * seeded audit log: the assistant of `jezykowe-podworko` was set, cleared and set again, which
 * makes 3.
 */
import type { Area } from '../../area';
import { organization } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import { flagPaths } from './paths';
import { flagValuesOf, valueKey } from './state';

export const area: Area = {
  seed(world) {
    Object.assign(flagValuesOf(world), {
      [valueKey('online_payments', seedId('organization', 'foczka'))]: { enabled: false, version: 1 },
      [valueKey('ai_assistant', organization.id)]: { enabled: true, version: 1 },
      [valueKey('ai_assistant', seedId('organization', 'jezykowe-podworko'))]: { enabled: true, version: 3 },
      [valueKey('sms_delivery', null)]: { enabled: true, version: 1 },
    });
  },
  paths: flagPaths,
};
