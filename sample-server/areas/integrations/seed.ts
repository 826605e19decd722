/*
 * Gives the sample organization connections that agree with the payments and AI data seeded
 * earlier. Each one goes through connect, so operator statuses, invoicing and provider readiness
 * are worked out as after a real save. The AI providers must exist already, because the loop reads
 * them.
 */
import type { IntegrationValues } from '../../../src/panel/organization/integrations/api';
import type { Seeding } from '../../area';
import { addDays, warsawInstant } from '../../clock';
import type { World } from '../../world';
import { providersOf } from '../ai/state';
import { type Key, models } from './catalogue';
import { connect, marker } from './state';

/** The settings behind what the payments and the AI studio already work with. */
export function seedIntegrations(world: World, { today }: Seeding): void {
  const { slug } = world.organization;
  const enable = (key: Key, values: IntegrationValues) => connect(world, key, { enabled: true, values });
  const from = `biuro@${slug}.example`;
  enable('smtp', { host: `smtp.${slug}.example`, port: 465, user: from, password: marker, from, secure: true });
  enable('p24', { merchant_id: 184_207, crc: marker, api_key: marker, sandbox: true });
  // Has no token, so it is enabled but shows as configuration_missing.
  enable('sms', { sender: 'Latawiec' });
  // Complete and unverified, which is the status that makes connect switch invoicing on.
  enable('fakturownia', { account: slug, token: marker, department_id: 1 });

  for (const { provider, model, reason, limit_micro } of providersOf(world)) {
    // Readiness allows 14 days: 19 days back gives pricing_stale again, while 4 days back is
    // recent enough.
    const day = addDays(today, reason === 'pricing_stale' ? -19 : -4);
    const checked_at = warsawInstant(day, '10:20');
    // The limit makes a round trip: 20000000 micro is written as '20', and connect multiplies it
    // back.
    connect(world, provider, {
      enabled: true,
      values: {
        secret: marker,
        model,
        monthly_limit: String(limit_micro / 1_000_000),
        pricing_checked_at: day,
        input_rate: '8',
        output_rate: '32',
        pricing_confirmed: true,
        cloud_opt_in: true,
      },
      verification: { checked_at, verified_at: checked_at, outcome: 'verified', models, models_total: models.length },
    });
  }
}
