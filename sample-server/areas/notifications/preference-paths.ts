/*
 * Serves the preference form, the test sends and the confirmation of a phone number for the
 * current user. Reads and writes go through `held` and `ownPhone`, which return the stored
 * records, creating them when absent, so handlers change those directly. A phone number passes
 * through two steps: the challenge keeps it aside, and only a correct code in time makes it the
 * confirmed one that text messages depend on.
 */
import type { Hono } from 'hono';
import type {
  NotificationPreferences,
  PhoneState,
  ReceivingChoices,
  TestSend,
} from '../../../src/panel/communication/notifications/preferences/api';
import { minutes } from '../../clock';
import { body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { mailOf } from '../../mail';
import { notify } from './notify';
import { available, deviceCount, ownPreferences, relevantTo } from './preferences';
import { phonesOf } from './state';

/** No text message leaves the sample server, so the code is always this one. */
const sampleCode = '123456';

const held = (call: Call) => ownPreferences(call.get('world'), call.get('user'));

function view(call: Call): NotificationPreferences {
  const { id, role } = call.get('user');
  return { ...held(call), relevant: relevantTo(role), available, devices: deviceCount(call.get('world'), id) };
}

/**
 * Accepts whole hours from 0 to 23; 24, 7.5 and "22" are refused.
 */
function hourOf(value: unknown): number {
  if (typeof value === 'number' && Number.isInteger(value) && value >= 0 && value < 24) return value;
  return refuseValue('quiet_start', 'Wybierz pełne godziny ciszy nocnej.');
}

function ownPhone(call: Call) {
  const phones = phonesOf(call.get('world'));
  const { id } = call.get('user');
  phones[id] ??= {};
  return phones[id];
}

const accepted = (count: number): TestSend => ({
  results: Array.from({ length: count }, () => ({ status: 'accepted', provider_id: crypto.randomUUID() })),
});

export function preferencePaths(api: Hono<Env>) {
  api.get('/notifications/preferences', (call) => call.json(view(call)));

  api.post('/notifications/preferences', async (call) => {
    const sent = await body<Sent<ReceivingChoices & { version: number }>>(call);
    const preferences = held(call);
    checkVersion(preferences, sent.version);
    // Anything but an object counts as no change to the matrix.
    const matrix = typeof sent.matrix === 'object' ? sent.matrix : {};
    // The form is expected whole: a channel that is left out is switched off, while a missing
    // `urgent_bypass` means on. The matrix is merged by category, so categories not sent keep
    // their choices, but a sent category replaces its whole row.
    change(preferences, {
      email: sent.email === true,
      push: sent.push === true,
      sms: sent.sms === true,
      matrix: { ...preferences.matrix, ...matrix },
      quiet_start: hourOf(sent.quiet_start),
      quiet_end: hourOf(sent.quiet_end),
      urgent_bypass: sent.urgent_bypass !== false,
      language: sent.language === 'en' ? 'en' : 'pl',
      language_set: true,
    });
    return call.json(view(call));
  });

  // The version stays: the client goes on with the one it holds.
  api.post('/notifications/language', async (call) => {
    const language = (await body(call)).language === 'en' ? 'en' : 'pl';
    Object.assign(held(call), { language, language_set: true });
    return call.json({ language });
  });

  api.post('/notifications/test-push', (call) => {
    const world = call.get('world');
    const { id } = call.get('user');
    const devices = deviceCount(world, id);
    // Without a registered device nothing is put into the inbox either; the client gets one
    // skipped result with the reason.
    if (!devices)
      return call.json({ results: [{ status: 'skipped', code: 'DEVICE_UNREGISTERED' }] } satisfies TestSend);
    // The default matrix has no `system` row. `enqueue` then adds no delivery, yet the notice
    // still reaches the inbox, because only an explicit `inapp: false` keeps it out.
    notify(world, [id], {
      category: 'system',
      title: 'Próbne powiadomienie',
      body: 'Powiadomienia push działają.',
      path: '/panel',
    });
    return call.json(accepted(devices));
  });

  api.post('/notifications/test-email', (call) => {
    mailOf(call.get('world')).push({
      to: call.get('user').email,
      subject: 'Próbne powiadomienie',
      link: '/panel/powiadomienia',
    });
    return call.json(accepted(1));
  });

  api.get('/notifications/phone', (call) => {
    const { number } = ownPhone(call);
    // Only the first three and last three characters are shown, as in +48 ••• ••• 214. Without a
    // confirmed number `masked` stays undefined.
    const masked = number && `${number.slice(0, 3)} ••• ••• ${number.slice(-3)}`;
    return call.json({ verified: !!number, masked } satisfies PhoneState);
  });

  api.post('/notifications/phone/challenge', async (call) => {
    const number = String((await body(call)).number);
    // A plus sign and 8 to 15 digits, the first not zero. A missing number becomes the text
    // "undefined" and fails here too.
    if (!/^\+[1-9]\d{7,14}$/.test(number)) refuseValue('number', 'Podaj numer z prefiksem kraju.');
    // A new challenge replaces the pending one and restarts its time; a number confirmed earlier
    // stays in use until the new one is verified.
    ownPhone(call).challenge = { number, sent_at: Date.now() };
    return call.json({});
  });

  api.post('/notifications/phone/verify', async (call) => {
    const { code } = await body(call);
    const phone = ownPhone(call);
    const { challenge } = phone;
    // Expiry is checked before the code, so even the right code is refused after ten minutes. The
    // lines below rely on a challenge being there.
    if (!challenge || Date.now() - challenge.sent_at > minutes(10))
      refuse(410, 'CODE_EXPIRED', 'Kod wygasł. Wyślij nowy kod.');
    if (code !== sampleCode) refuseValue('code', 'Kod z SMS jest nieprawidłowy.');
    // Confirming also clears the challenge, so the same code cannot be used twice for it.
    Object.assign(phone, { number: challenge.number, challenge: undefined });
    return call.json({});
  });
}
