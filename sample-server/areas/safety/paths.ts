/*
 * Serves what members can do about content in their own organization: report it, follow their
 * reports, appeal against a decision and block other accounts. A report goes through the content
 * lookup and a search for an open duplicate before it joins the case list, which the operators'
 * queue also reads. An appeal is stored on its case together with the case's version, and that
 * version ties it to the decision it contests.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { BlockList, NewAppeal, NewReport, OwnReports } from '../../../src/panel/communication/safety/api';
import type { SafetyRestriction } from '../../../src/panel/communication/safety/report';
import { iso } from '../../clock';
import { body, type Call, checkVersion, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { find } from '../../records';
import { currentAppeal, isClosed, mayAppeal, outcomeView, rationaleField, reportView } from './cases';
import { findContent } from './content';
import { blocksOf, type SafetyCase, safetyCasesOf } from './state';

const kinds = ['message', 'announcement', 'ai'] as const;
const reasons = ['harassment', 'privacy', 'unsafe', 'other'] as const;

function casesHere(call: Call): SafetyCase[] {
  const world = call.get('world');
  return safetyCasesOf(world).filter(({ tenant_id }) => tenant_id === world.organization.id);
}

/**
 * Tells authors about their content that was hidden, including restrictions since lifted, which
 * have active false. The result has one entry or none, so flatMap drops the cases that do not
 * concern this user.
 */
function restrictionView(report: SafetyCase, userId: string): SafetyRestriction[] {
  const { id, version, kind, restriction, decision } = report;
  if (restriction?.author_id !== userId || kind === 'ai') return [];
  const { active, sent_at } = restriction;
  const appeal = currentAppeal(report);
  const told = { rationale: decision?.rationale, appeal: appeal && outcomeView(appeal) };
  return [{ id, version, kind, active, sent_at, ...told, may_appeal: mayAppeal(report, userId) }];
}

function file(call: Call, sent: Sent<NewReport>): SafetyCase {
  const world = call.get('world');
  const reporter_id = call.get('user').id;
  const kind = kinds.find((known) => known === sent.kind) ?? notFound();
  const reason = reasons.find((known) => known === sent.reason) ?? refuseValue('reason', 'Wybierz powód zgłoszenia.');
  const reference_id = String(sent.reference_id);
  if (kind !== 'ai') {
    const { author_id } = findContent(world, kind, reference_id) ?? notFound();
    if (author_id === reporter_id) refuse(403, 'POLICY_DENIED', 'Nie możesz zgłosić własnej treści.');
  }
  // Messages carry no version, so undefined equals undefined in the search below and a repeat
  // matches. An announcement reported at version 1 and again at version 2 makes two cases.
  const reported_version = kind === 'announcement' ? Number(sent.content_version) : undefined;

  // A report that is sent again, as after a lost answer, stays one case.
  const earlier = casesHere(call).find(
    (report) =>
      report.reporter_id === reporter_id &&
      report.reference_id === reference_id &&
      report.reported_version === reported_version &&
      !isClosed(report),
  );
  // The earlier case comes back unchanged, even if the second report gives another reason. Closed
  // cases do not count, so the same content can be reported afresh after a decision.
  if (earlier) return earlier;
  const report: SafetyCase = {
    id: randomUUID(),
    version: 1,
    tenant_id: world.organization.id,
    state: 'open',
    created_at: iso(Date.now()),
    appeals: [],
    kind,
    reason,
    reference_id,
    reporter_id,
    reported_version,
  };
  // New cases go to the front because the list is kept newest first, as the seed leaves it.
  safetyCasesOf(world).unshift(report);
  return report;
}

/**
 * Removes the caller's own block on the account in the path. A block set by the other side does
 * not match, and having none to remove is no error.
 */
function lift(call: Call): void {
  const blocks = blocksOf(call.get('world'));
  const place = blocks.findIndex(
    ({ user_id, target_id }) => user_id === call.get('user').id && target_id === call.req.param('id'),
  );
  if (place >= 0) blocks.splice(place, 1);
}

/** What everybody can do: report, appeal, block. */
export function communityPaths(api: Hono<Env>): void {
  api.get('/community-safety/reports', (call) => {
    const userId = call.get('user').id;
    const cases = casesHere(call);
    // The reporter does not see an author's appeal here; the author finds it under restrictions.
    const items = cases
      .filter(({ reporter_id }) => reporter_id === userId)
      .map((report) => ({
        ...reportView(report),
        appeals: report.appeals.filter(({ kind }) => kind === 'reporter').map(outcomeView),
        may_appeal: mayAppeal(report, userId),
      }));
    const restrictions = cases.flatMap((report) => restrictionView(report, userId));
    return call.json({ items, restrictions } satisfies OwnReports);
  });

  api.post('/community-safety/reports', async (call) => call.json(reportView(file(call, await body(call))), 201));

  api.post('/community-safety/reports/:id/appeal', async (call) => {
    const userId = call.get('user').id;
    const sent = await body<Sent<NewAppeal>>(call);
    const report = find(casesHere(call), call.req.param('id'));
    // The reporter of hidden content passes this line but is stopped by mayAppeal, since that
    // decision is the author's to contest.
    if (userId !== report.reporter_id && userId !== report.restriction?.author_id) notFound();
    checkVersion(report, sent.decision_version);
    if (!mayAppeal(report, userId)) refuse(409, 'APPEAL_CLOSED', 'Od tej decyzji nie można się już odwołać.');
    // The case's version must stay as it is here, because currentAppeal finds the appeal by
    // comparing the two. An unfit rationale is refused while the object is being built, before
    // anything is stored.
    report.appeals.push({
      state: 'pending',
      version: 1,
      decision_version: report.version,
      kind: report.restriction ? 'author' : 'reporter',
      rationale: rationaleField(sent.rationale),
    });
    return call.json({}, 201);
  });

  api.get('/community-safety/blocks', (call) => {
    const world = call.get('world');
    // A block whose target has no account in this world yields no entry.
    const items = blocksOf(world)
      .filter(({ user_id }) => user_id === call.get('user').id)
      .flatMap(({ target_id }) => world.accounts.filter(({ id }) => id === target_id))
      .map(({ id, name }) => ({ target_id: id, name }));
    return call.json({ items } satisfies BlockList);
  });

  api.put('/community-safety/blocks/:id', (call) => {
    const world = call.get('world');
    const user_id = call.get('user').id;
    // Leaving out the caller means that nobody can block themselves.
    const others = world.accounts.filter(({ id }) => id !== user_id);
    const target = find(others, call.req.param('id'));
    // Lifting first keeps one entry per pair, however often the request is repeated.
    lift(call);
    blocksOf(world).push({ user_id, target_id: target.id });
    return call.json({});
  });

  api.delete('/community-safety/blocks/:id', (call) => {
    lift(call);
    return call.json({});
  });
}
