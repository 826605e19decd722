/*
 * Keeps proposals of tasks and lesson plans until their author decides on them. A draft is checked
 * when it is stored and once more on approval, both times by checkedDraft. Approval creates the
 * real record first and closes the proposal afterwards; rejection just closes it.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { staffRoles, teamRoles } from '../../../src/core/session/roles';
import type { AiProposal, ProposalDraft } from '../../../src/panel/insight/ai/api';
import { iso } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, type Sent } from '../../http';
import { dayField, find, textField } from '../../records';
import { addLessonPlan } from '../learning/plans';
import { addItem } from '../work/state';
import { proposalsOf, type StoredProposal } from './state';

/**
 * A decision searches this list too, so nobody can approve the proposal of another user.
 */
const ownProposals = (call: Call) =>
  proposalsOf(call.get('world')).filter(({ user_id }) => user_id === call.get('user').id);

function checkedDraft(call: Call, sent: Sent<ProposalDraft>): ProposalDraft {
  // Missing data becomes an empty object, so the field checks answer instead of a read from
  // undefined throwing.
  const data = (sent.data ?? {}) as Record<string, unknown>;
  const name = textField(data.name, 'name', 1, 200);
  if (sent.kind === 'lesson_plans') {
    // The group must lie within the caller's reach, and the id is taken from the group found.
    const group_id = find(call.get('reach').data.groups, data.group_id).id;
    return { kind: sent.kind, data: { name, group_id, body: textField(data.body, 'body', 1, 6000) } };
  }
  if (sent.kind !== 'tasks') invalid('kind', 'Uzupełnij to pole.');
  // Stricter than the paths themselves: the whole team may propose lesson plans, but tasks are for
  // the staff.
  allow(call, ...staffRoles);
  const description = textField(data.description, 'description', 1, 6000);
  // Built anew from checked fields. Status and priority are fixed, whatever was sent.
  return {
    kind: sent.kind,
    data: { name, description, due: dayField(data.due, 'due'), status: 'todo', priority: 'normal' },
  };
}

/** Checked again: a group or a right may have gone while the proposal waited. */
function carryOut(call: Call, proposal: StoredProposal): void {
  const world = call.get('world');
  const { id, name } = call.get('user');
  const { kind, data } = checkedDraft(call, proposal);
  if (kind === 'tasks') addItem(world, 'tasks', { ...data, created_by: id }, name);
  else addLessonPlan(world, data);
}

export function proposalPaths(api: Hono<Env>) {
  api.get('/ai/proposals', (call) => {
    allow(call, ...teamRoles);
    return call.json({ items: ownProposals(call) } satisfies Items<AiProposal>);
  });

  api.post('/ai/proposals', async (call) => {
    const user = allow(call, ...teamRoles);
    const proposal: StoredProposal = {
      ...checkedDraft(call, await body(call)),
      id: randomUUID(),
      user_id: user.id,
      status: 'pending',
      created_at: iso(Date.now()),
      version: 1,
    };
    // Put first, as the list runs from the newest.
    proposalsOf(call.get('world')).unshift(proposal);
    return call.json(proposal satisfies AiProposal);
  });

  api.post('/ai/proposals/:id/decision', async (call) => {
    allow(call, ...teamRoles);
    const { version, decision } = await body(call);
    const proposal = find(ownProposals(call), call.req.param('id'));
    checkVersion(proposal, version);
    if (decision !== 'approve' && decision !== 'reject') invalid('decision', 'Wybierz decyzję.');
    // A closed proposal stays closed, so one approval cannot create its record twice.
    if (proposal.status !== 'pending') refuse(409, 'PROPOSAL_CLOSED', 'Ta propozycja nie czeka już na decyzję.');
    // Comes before the status changes: if the second check refuses, the proposal is still pending.
    if (decision === 'approve') carryOut(call, proposal);
    return call.json(
      change(proposal, { status: decision === 'approve' ? 'approved' : 'rejected' }) satisfies AiProposal,
    );
  });
}
