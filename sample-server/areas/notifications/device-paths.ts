/*
 * Hands out the push settings for clients and keeps a register of device tokens. The register is
 * keyed by token, so a device belongs to one user at a time, and both registering and removing
 * check that owner first.
 */
import type { Hono } from 'hono';
import { body, type Env, refuse } from '../../http';
import { devicesOf } from './state';

export function devicePaths(api: Hono<Env>) {
  api.get('/notifications/client-config', (call) =>
    call.json({
      enabled: true,
      android: {
        project_id: 'orvano-przyklad',
        application_id: '1:100:android:1',
        api_key: 'przyklad',
        sender_id: '100',
      },
      ios: { enabled: true },
    }),
  );

  api.post('/notifications/devices', async (call) => {
    const { token, platform } = await body<{ token?: string; platform?: string }>(call);
    const devices = devicesOf(call.get('world'));
    const { id: user_id, tenant_id } = call.get('user');
    if (!token) refuse(422, 'VALIDATION', 'Brakuje tokenu urządzenia.');
    // The same user may register a token again, which replaces the entry. Another user has to wait
    // until the owner has removed it.
    if (devices[token] && devices[token].user_id !== user_id) {
      refuse(409, 'DEVICE_BOUND', 'To urządzenie jest przypisane do innej osoby.');
    }
    devices[token] = { user_id, tenant_id, platform: String(platform) };
    return call.json({ message: 'Urządzenie zostało zarejestrowane.' });
  });

  api.delete('/notifications/devices', async (call) => {
    const { token = '' } = await body<{ token?: string }>(call);
    const devices = devicesOf(call.get('world'));
    // An unknown token or one held by somebody else is left alone, yet the answer is the same, so
    // a client can repeat the call.
    if (devices[token]?.user_id === call.get('user').id) delete devices[token];
    return call.json({ message: 'Urządzenie zostało wyrejestrowane.' });
  });
}
