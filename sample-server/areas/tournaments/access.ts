/*
 * Guards the tournament paths and wraps their writes. A write reads the body, finds a tournament
 * the caller may see, runs its work and answers with the whole tournament. The wrappers nest:
 * managerWrite adds the role check to versionedWrite, which adds the version check to partWrite.
 * Work reports failure by refusing, which ends the request before the version is raised.
 */
import { teamRoles } from '../../../src/core/session/roles';
import { body, type Call, refuse } from '../../http';
import { type Competition, competitionsOf } from './state';
import { mayManage, mayRecord, maySee, tournamentOf } from './view';

export function deny(message: string): never {
  refuse(403, 'POLICY_DENIED', message);
}

export function needViewer(call: Call): void {
  if (![...teamRoles, 'parent'].includes(call.get('user').role)) deny('Brak uprawnień do turniejów');
}

export function needManager(call: Call): void {
  if (!mayManage(call)) deny('Turnieje konfiguruje administrator lub kierownik');
}

export function needRecorder(call: Call, competition: Competition): void {
  if (!mayRecord(call, competition)) deny('Wyniki wpisuje organizator lub osoba przypisana do tego turnieju');
}

/** The tournament that the path names, if the caller may see it. */
export function askedCompetition(call: Call): Competition {
  needViewer(call);
  const found = competitionsOf(call.get('world')).find(({ id }) => id === call.req.param('id'));
  // An unseen tournament gives the same 404 as an unknown id, so the answer does not reveal that
  // it exists.
  return found && maySee(call, found) ? found : refuse(404, 'NOT_FOUND', 'Nie znaleziono turnieju');
}

export function askedMatch(call: Call, { matches }: Competition) {
  return matches.find(({ id }) => id === call.req.param('match')) ?? refuse(404, 'NOT_FOUND', 'Nie znaleziono meczu');
}

export type Work = (competition: Competition, sent: Record<string, unknown>, call: Call) => void;

/** A write that checks the version of some part itself. Every write is answered with the whole tournament. */
export const partWrite = (work: Work) => async (call: Call) => {
  // The body is awaited before the tournament is looked up. From there on nothing waits, so no
  // other request can slip in between the version check and the change.
  const sent = await body(call);
  const competition = askedCompetition(call);
  work(competition, sent, call);
  return call.json(tournamentOf(call, competition));
};

/** A write under the tournament's own version. */
export const versionedWrite = (work: Work) =>
  partWrite((competition, sent, call) => {
    // A missing expected_version counts as a conflict too, since undefined equals no version.
    if (sent.expected_version !== competition.version) {
      refuse(409, 'VERSION_CONFLICT', 'Turniej został zmieniony przez inną osobę. Odśwież widok i spróbuj ponownie.');
    }
    work(competition, sent, call);
    // Raised only when the work has gone through, so a refused write leaves the caller's version
    // valid.
    competition.version++;
  });

/**
 * The version is checked before the role: with a stale version even a caller who is no manager
 * gets 409, not 403.
 */
export const managerWrite = (work: Work) =>
  versionedWrite((competition, sent, call) => {
    needManager(call);
    work(competition, sent, call);
  });
