/*
 * Serves the AI studio's figures, history, replies and cost scenarios. A reply needs consent and
 * is booked through bill. A request left without an outcome is settled or released by the staff,
 * which replaces its reservation in the budget with a final charge.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { staffRoles, teamRoles } from '../../../src/core/session/roles';
import type { AiRequest, Assumptions, CloudQuestion, CloudReply, Scenario } from '../../../src/panel/insight/ai/api';
import { allow, body, type Env, invalid, refuse, type Sent } from '../../http';
import { find, numberField, once, textField } from '../../records';
import { sampleAnswer } from './answers';
import { bill, budgetFor, checkConsent } from './billing';
import { insightsFor } from './insights';
import { requestsOf } from './state';

export function studioPaths(api: Hono<Env>) {
  api.get('/ai/insights', (call) => {
    allow(call, ...teamRoles);
    return call.json(insightsFor(call));
  });

  api.get('/ai/budget', (call) => {
    allow(call, ...teamRoles);
    return call.json(budgetFor(call));
  });

  api.get('/ai/history', (call) => {
    allow(call, ...staffRoles);
    // The list covers the whole organization, but user_id is taken off, so the history does not
    // tell who asked.
    const items = requestsOf(call.get('world')).map(({ user_id, ...request }) => ({
      ...request,
      resolvable: request.status === 'unknown',
    }));
    return call.json({ items } satisfies Items<AiRequest>);
  });

  api.post('/ai/reply', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<CloudQuestion>>(call);
    checkConsent(call);
    const prompt = textField(sent.prompt, 'prompt', 1, 3000);
    // Kept as a function, so that nothing is booked unless once runs it.
    const reply = (): CloudReply => {
      const text = sampleAnswer(prompt, 'pl');
      return { text, request_id: bill(call, sent.provider, prompt, text).id };
    };
    return call.json(once(call, sent.request_key, reply));
  });

  api.post('/ai/requests/:id/resolve', async (call) => {
    allow(call, ...staffRoles);
    const { resolution } = await body(call);
    const request = find(requestsOf(call.get('world')), call.req.param('id'));
    if (resolution !== 'release' && resolution !== 'settle') invalid('resolution', 'Wybierz decyzję.');
    // Guards the charge: an outcome is set once and cannot be turned round later.
    if (request.status !== 'unknown') refuse(409, 'AI_REQUEST_RESOLVED', 'To zapytanie jest już rozliczone.');
    request.status = resolution === 'settle' ? 'settled' : 'released';
    // Settling a request with 60 000 reserved charges all 60 000; releasing it charges 0 and frees
    // that room in the provider's limit.
    request.charged = resolution === 'settle' ? request.reserved : 0;
    return call.json({ ok: true });
  });

  api.post('/ai/scenario', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<Assumptions>>(call);
    const given = (name: keyof Assumptions) => numberField(sent[name], name, 0, 10_000_000);
    // 20 participants at 300 bring 6000. 16 hours at 80 for staff and 40 for the room cost 1920,
    // which leaves a margin of 4080.
    const revenue = given('participants') * given('price');
    const cost = given('hours') * (given('staff_cost') + given('room_cost'));
    return call.json({ revenue, cost, margin: revenue - cost } satisfies Scenario);
  });
}
