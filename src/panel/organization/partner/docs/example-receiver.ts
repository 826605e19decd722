// npm install hono @hono/node-server tsx && npx tsx receiver.ts
import { createHmac, timingSafeEqual } from 'node:crypto';
import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';

interface WebhookEnvelope {
  id: string;
  event: string;
  created_at: string;
  tenant: string;
  data: Record<string, string>;
}

// The secret (orv_hook_…) is shown once, when the endpoint is registered.
const secret = process.env.ORVA_WEBHOOK_SECRET ?? '';
if (!secret) throw new Error('Set ORVA_WEBHOOK_SECRET');

function isSigned(header: string, body: Buffer, toleranceSeconds = 300): boolean {
  const parts = header.split(',').map((part) => part.trim().split('='));
  const t = parts.find(([name]) => name === 't')?.[1] ?? '';
  if (!/^\d{1,12}$/.test(t)) return false;
  // An old request may be a replay.
  if (Math.abs(Math.floor(Date.now() / 1000) - Number(t)) > toleranceSeconds) return false;
  const digest = createHmac('sha256', secret).update(`${t}.`).update(body).digest();
  // While the secret is being rotated there are two signatures, and one match is enough.
  return parts.some(
    ([name, value = '']) =>
      name === 'v1' && /^[0-9a-f]{64}$/.test(value) && timingSafeEqual(Buffer.from(value, 'hex'), digest),
  );
}

const seen = new Set<string>();
const app = new Hono();

app.post('/orva-webhook', bodyLimit({ maxSize: 100_000 }), async (c) => {
  // Compute the signature over the raw application/json body, before any parsing.
  const body = Buffer.from(await c.req.arrayBuffer());
  if (!isSigned(c.req.header('X-Orva-Signature') ?? '', body)) return c.body(null, 400);

  const envelope: WebhookEnvelope = JSON.parse(body.toString('utf8'));
  // Store the envelope's id in your database, and ignore repeats.
  if (!seen.has(envelope.id)) {
    seen.add(envelope.id);
    // Queue your own work here: the answer is due within 8 seconds.
    process.stdout.write(`${envelope.event} ${envelope.id}\n`);
  }
  return c.body(null, 204);
});

serve({ fetch: app.fetch, port: Number(process.env.PORT ?? 3000) });
