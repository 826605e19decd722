/*
 * Serves the workflow studio, open to leaders only, where rules are saved as drafts, published and
 * paused. A rule carries two counters, `version` for its content and `control_version` for
 * pausing, and a change to a stored rule must name the one it was based on. Publishing copies the
 * content into a separate list, so later edits leave the running version untouched.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { leaderRoles } from '../../../src/core/session/roles';
import type {
  PublishedWorkflow,
  StoredWorkflow,
  Studio,
  WorkflowCheck,
  WorkflowControl,
  WorkflowPublication,
  WorkflowSave,
  WorkflowTrial,
} from '../../../src/panel/insight/workflows/api';
import { iso } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { find } from '../../records';
import { definitionOf, fingerprintOf, matches, type Payload } from './definition';
import { emittedEvents, eventFields } from './runs';
import { publicationsOf, rulesOf, runsOf } from './state';

const latestRuns = 30;

/**
 * The role is checked before the search, so others can't learn which ids exist.
 */
function addressedRule(call: Call): StoredWorkflow {
  allow(call, ...leaderRoles);
  return find(rulesOf(call.get('world')), call.req.param('id'));
}

export function workflowPaths(api: Hono<Env>) {
  api.get('/workflow-studio', (call) => {
    allow(call, ...leaderRoles);
    const world = call.get('world');
    return call.json({
      items: rulesOf(world),
      runs: runsOf(world).slice(0, latestRuns),
      events: [...emittedEvents],
      fields: eventFields,
    } satisfies Studio);
  });

  api.post('/workflow-studio', async (call) => {
    allow(call, ...leaderRoles);
    const definition = definitionOf(await body<Sent<WorkflowSave>>(call));
    // Without a `published_version` the new rule runs on no event yet.
    const rule: StoredWorkflow = { ...definition, id: randomUUID(), version: 1, paused: false, control_version: 0 };
    rulesOf(call.get('world')).unshift(rule);
    return call.json(rule);
  });

  api.post('/workflow-studio/:id', async (call) => {
    const rule = addressedRule(call);
    const sent = await body<Sent<WorkflowSave>>(call);
    // Checked after the body has arrived, with no await before the change: of two saves based on
    // the same version, the second is refused.
    checkVersion(rule, sent.expected_version);
    return call.json(change(rule, definitionOf(sent)));
  });

  api.post('/workflow-studio/preview', async (call) => {
    allow(call, ...leaderRoles);
    const { definition: sent, payload } = await body<Sent<WorkflowTrial>>(call);
    if (!payload || typeof payload !== 'object' || Array.isArray(payload)) {
      refuseValue('payload', 'Dane przykładu muszą być obiektem JSON.');
    }
    const definition = definitionOf(sent ?? {});
    const matched = matches(definition, payload as Payload);
    return call.json({
      matched,
      actions: matched ? definition.actions : [],
      fingerprint: fingerprintOf(definition),
    } satisfies WorkflowCheck);
  });

  api.post('/workflow-studio/:id/publish', async (call) => {
    const rule = addressedRule(call);
    const sent = await body<Sent<WorkflowPublication>>(call);
    checkVersion(rule, sent.expected_version);
    // Reading the stored rule through definitionOf again leaves out id, versions and pause, so the
    // fingerprint covers the content alone.
    const definition = definitionOf(rule);
    if (sent.confirm !== true || sent.fingerprint !== fingerprintOf(definition)) {
      refuse(409, 'PREVIEW_STALE', 'Sprawdzona wersja różni się od zapisanej. Zapisz szkic i sprawdź go ponownie.');
    }
    // Publishing the same version again adds no second entry.
    if (rule.published_version !== rule.version) {
      const publications = publicationsOf(call.get('world'));
      const published = { version: rule.version, created_at: iso(Date.now()), definition };
      publications[rule.id] = [published, ...(publications[rule.id] ?? [])];
      rule.published_version = rule.version;
    }
    return call.json(rule);
  });

  api.post('/workflow-studio/:id/control', async (call) => {
    const rule = addressedRule(call);
    const sent = await body<Sent<WorkflowControl>>(call);
    // Pausing has its own counter, so it doesn't outdate a draft that someone is editing.
    const version = rule.control_version ?? 0;
    checkVersion({ version }, sent.expected_version);
    return call.json(Object.assign(rule, { paused: sent.paused === true, control_version: version + 1 }));
  });

  api.get('/workflow-studio/:id/history', (call) => {
    const { id } = addressedRule(call);
    // A rule that was never published has no entry and gives an empty list.
    return call.json({ items: publicationsOf(call.get('world'))[id] ?? [] } satisfies Items<PublishedWorkflow>);
  });
}
