import type { Hono } from 'hono';
import type { ConsentDecision } from '../../../src/panel/organization/legal/api';
import { iso } from '../../clock';
import { body, type Env, invalid, refuse, type Sent } from '../../http';
import { giveConsent, withdrawConsent } from './state';

export function legalPaths(api: Hono<Env>) {
  api.post('/legal/consents', async (call) => {
    const { key, granted, age_adult } = await body<Sent<ConsentDecision>>(call);
    const world = call.get('world');
    const { id } = call.get('user');
    if (key !== 'ai_processing') invalid('key', 'Nie znamy takiej zgody.');
    if (granted === true) {
      if (age_adult !== true) refuse(403, 'AI_ADULTS_ONLY', 'Z funkcji AI mogą korzystać tylko osoby pełnoletnie.');
      for (const given of ['age_adult', key]) giveConsent(world, id, given, iso(Date.now()));
    } else {
      withdrawConsent(world, id, key);
    }
    return call.json({ ok: true });
  });
}
