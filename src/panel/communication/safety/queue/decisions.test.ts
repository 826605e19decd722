/*
 * Checks `choicesFor` and `isReady` together: each case builds a report, filters its choices by
 * readiness and compares the decisions left, including their order.
 */
import { expect, test } from 'vitest';
import type { SafetyReport } from '../report';
import { choicesFor, isReady } from './decisions';

/**
 * Eighteen characters, above the minimum of ten. The first case trims to nine and so leaves just
 * `reviewing`, which needs no reasoning.
 */
const reasoned = 'Narusza regulamin.';
const appeal = { state: 'pending', decision_version: 2 } as const;
const appealed = { state: 'resolved', appeal, independent_review: true } as const;

// The columns are the case name, the changes to the report, the reasoning, whether an excerpt was
// read, and the expected decisions.
test.each<[string, Partial<SafetyReport>, string, boolean, string[]]>([
  ['nine characters and spaces', {}, ' 123456789 ', true, ['reviewing']],
  ['unread content', {}, reasoned, false, ['reviewing', 'dismissed', 'resolved']],
  ['under review', { state: 'reviewing' }, reasoned, true, ['dismissed', 'resolved', 'hide']],
  ['an AI reply', { kind: 'ai' }, reasoned, true, ['reviewing', 'dismissed', 'resolved']],
  ['an appeal about a message', appealed, reasoned, false, ['rejected', 'accepted']],
  ['an appeal about an unread announcement', { ...appealed, kind: 'announcement' }, reasoned, false, ['rejected']],
  ['an appeal against the own decision', { ...appealed, independent_review: false }, reasoned, true, []],
])('what can be decided: %s', (_, values, rationale, hasExcerpt, decisions) => {
  // An open message report unless the case overrides it.
  const report = { kind: 'message', state: 'open', ...values } as SafetyReport;
  const ready = choicesFor(report).filter((choice) => isReady(choice, rationale, hasExcerpt));
  expect(ready.map(({ decision }) => decision)).toEqual(decisions);
});
