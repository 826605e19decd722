/*
 * Lets platform operators page through the safety cases, open the reported content and decide on
 * reports and appeals. Requests for a single case go through openCase, which checks the role and
 * finds the content in the organization where it was reported. A decision then compares the sent
 * versions with the stored ones and refuses what the state does not allow, before it changes the
 * case and notifies the people concerned. The case's version rises with a decision, which
 * separates earlier appeals from the current one.
 */
import type { Hono } from 'hono';
import type {
  AppealDecision,
  QueuePage,
  ReportContext,
  ReportDecision,
  SafetyQueueView,
} from '../../../src/panel/communication/safety/api';
import type { SafetyReport } from '../../../src/panel/communication/safety/report';
import { allow, body, type Call, change, checkVersion, type Env, notFound, refuse, type Sent } from '../../http';
import { publish } from '../../live';
import { find } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { notify } from '../notifications/notify';
import { currentAppeal, isClosed, rationaleField, reportView } from './cases';
import { type Content, findContent } from './content';
import { type SafetyCase, safetyCasesOf } from './state';

const pageSize = 200;
const excerptLength = 1000;

const isAppealed = (report: SafetyCase) => currentAppeal(report)?.state === 'pending';

/**
 * A closed case with a pending appeal is listed under appeals and not under closed, where it
 * returns once the appeal is rejected.
 */
const views = {
  active: (report) => !isClosed(report),
  appeals: isAppealed,
  closed: (report) => isClosed(report) && !isAppealed(report),
} satisfies Record<SafetyQueueView, (report: SafetyCase) => boolean>;

const homeOf = (call: Call, { tenant_id }: SafetyCase) => call.get('world').platform.worlds.get(tenant_id);

/**
 * The flag independent_review is false just for the operator who made the decision, whom
 * decideAppeal refuses; on an undecided case it is true.
 */
function operatorView(call: Call, report: SafetyCase): SafetyReport {
  const appeal = currentAppeal(report);
  return {
    ...reportView(report),
    organisation: homeOf(call, report)?.organization.name,
    appeal,
    appeals: report.appeals.filter((earlier) => earlier !== appeal),
    independent_review: report.decision?.operator_id !== call.get('user').id,
  };
}

/** The case that the path names, the organization where it happened, and the content as it is now. */
function openCase(call: Call) {
  allow(call, 'platform');
  const report = find(safetyCasesOf(call.get('world')), call.req.param('id'));
  const home = homeOf(call, report) ?? notFound();
  return { report, home, content: findContent(home, report.kind, report.reference_id) };
}

function unavailable(): never {
  refuse(409, 'INVALID_TRANSITION', 'Ta decyzja nie jest dostępna w obecnym stanie sprawy.');
}

/**
 * Stops a decision that rests on an outdated excerpt: if the operator saw version 1 and the
 * announcement is now at 2, it is refused. Messages have no version and pass, as does missing
 * content.
 */
function checkInspected(content: Content | undefined, sentVersion: unknown): void {
  if (content?.content_version !== undefined && content.content_version !== sentVersion) {
    refuse(409, 'VERSION_CONFLICT', 'Ogłoszenie zmieniło się od otwarcia podglądu. Odśwież fragment treści.');
  }
}

function tellReaders(home: World, content: Content | undefined): void {
  if (content?.thread_id) publish(home, 'message.moderated', { thread_id: content.thread_id });
}

function tellOutcome(home: World, userId: string, title: string, rationale: string): void {
  notify(home, [userId], { category: 'system', title, body: rationale, path: '/panel/konto?bezpieczenstwo=1' });
}

function decide(call: Call, sent: Sent<ReportDecision>): void {
  const { report, home, content } = openCase(call);
  const action = sent.decision;
  checkVersion(report, sent.expected_version);
  // A case can be taken up just once. Sending reviewing again falls through to the refusal below.
  if (action === 'reviewing' && report.state === 'open') {
    change(report, { state: 'reviewing' });
    return;
  }
  if (isClosed(report) || (action !== 'dismissed' && action !== 'resolved' && action !== 'hide')) unavailable();
  const decision = { action, rationale: rationaleField(sent.rationale), operator_id: call.get('user').id };
  if (action !== 'hide') {
    change(report, { state: action, decision });
    tellOutcome(home, report.reporter_id, 'Rozpatrzono Twoje zgłoszenie', decision.rationale);
    return;
  }
  // Hiding needs content that still exists, so it is refused for AI replies too, where findContent
  // gives undefined.
  const { author_id, sent_at } = content ?? unavailable();
  checkInspected(content, sent.content_version);
  // Storing the restriction moves the right to appeal from the reporter to the author.
  change(report, { state: 'resolved', decision, restriction: { author_id, sent_at, active: true } });
  tellOutcome(home, report.reporter_id, 'Rozpatrzono Twoje zgłoszenie', decision.rationale);
  tellOutcome(home, author_id, 'Operator ukrył Twoją treść', decision.rationale);
  tellReaders(home, content);
}

function decideAppeal(call: Call, sent: Sent<AppealDecision>): void {
  const { report, home, content } = openCase(call);
  const { outcome } = sent;
  // Two versions are checked: decision_version against the case, and expected_version against the
  // appeal itself.
  checkVersion(report, sent.decision_version);
  const appeal = currentAppeal(report) ?? notFound();
  checkVersion(appeal, sent.expected_version);
  if (appeal.state !== 'pending' || (outcome !== 'accepted' && outcome !== 'rejected')) unavailable();
  if (report.decision?.operator_id === call.get('user').id) {
    refuse(403, 'INDEPENDENT_REVIEW_REQUIRED', 'Odwołanie musi rozpatrzyć inny operator.');
  }
  // A rejection leaves the earlier decision standing, so it does not depend on what the content
  // says now.
  if (outcome === 'accepted') checkInspected(content, sent.content_version);
  const resolution = rationaleField(sent.rationale);
  change(appeal, { state: outcome, resolution });
  tellOutcome(home, report.restriction?.author_id ?? report.reporter_id, 'Rozpatrzono Twoje odwołanie', resolution);

  if (outcome === 'rejected') return;
  if (report.restriction) {
    // Set directly and not through change: a new case version would detach the accepted appeal
    // from its decision, and mayAppeal would let the author appeal again.
    report.restriction.active = false;
    tellReaders(home, content);
  } else {
    // Here the version has to rise. If the decision stood at version 2, the reopened case is at 3,
    // the accepted appeal becomes an earlier one, and the next decision can be appealed afresh.
    change(report, { state: 'open', decision: undefined });
  }
}

/** The operators' side. */
export function queuePaths(api: Hono<Env>): void {
  api.get('/platform-center/safety-reports', (call) => {
    allow(call, 'platform');
    const [, isInView] = Object.entries(views).find(([view]) => view === call.req.query('view')) ?? notFound();
    const all = safetyCasesOf(call.get('world')).filter(isInView);
    // With 450 cases, offset 200 gives places 200 to 399, and has_more is true as 450 > 400. A
    // missing or non-numeric offset becomes 0.
    const offset = Number(call.req.query('offset')) || 0;
    const items = all.slice(offset, offset + pageSize).map((report) => operatorView(call, report));
    return call.json({ items, has_more: all.length > offset + pageSize } satisfies QueuePage);
  });

  api.get('/platform-center/safety-reports/:id/context', (call) => {
    const { report, content } = openCase(call);
    const context = content && {
      subject: content.subject,
      excerpt: content.body.slice(0, excerptLength),
      content_version: content.content_version,
      reported_version: report.reported_version,
    };
    // The audit records an opening just when there was content to show.
    if (context) audit(call.get('world'), call.get('user'), 'safety.excerpt_opened', report.id);
    return call.json({
      report_id: report.id,
      report_version: report.version,
      context: context ?? null,
    } satisfies ReportContext);
  });

  api.put('/platform-center/safety-reports/:id', async (call) => {
    decide(call, await body(call));
    return call.json({});
  });

  api.put('/platform-center/safety-reports/:id/appeal', async (call) => {
    decideAppeal(call, await body(call));
    return call.json({});
  });
}
