/*
 * Writes fixtures and travel manifests as CSV attachments, in Polish or in English. Each export
 * builds rows of raw cells, and one shared function picks the language, turns the cells into text
 * and sends the file. Times are shown as Warsaw wall time.
 */
import { warsawClock } from '../../clock';
import { csvText, quoted } from '../../csv';
import { sendFile, storedFile } from '../../files';
import type { Call } from '../../http';
import type { Competition, Plan } from './state';

/**
 * The order matters: the language is picked by position.
 */
type Words = readonly [polish: string, english: string];
type Cell = string | number | Words | null | undefined;

function sendSheet(call: Call, name: string, lines: Cell[][]) {
  const inEnglish = call.req.query('lang') === 'en';
  // Number(false) is 0 and takes the Polish word; Number(true) is 1 and takes the English. Null
  // and undefined give an empty cell, while a score of 0 is kept as '0'.
  const write = (cell: Cell) => quoted(Array.isArray(cell) ? cell[Number(inEnglish)] : String(cell ?? ''));
  const cells = lines.map((line) => line.map(write));
  return sendFile(call, storedFile(name, 'text/csv; charset=utf-8', csvText(cells, inEnglish)), 'attachment');
}

/**
 * A match without a slot passes undefined through, which ends as an empty cell.
 */
const wallTime = (instant?: string) => instant && Object.values(warsawClock(instant)).join(' ');

export function sendFixtures(call: Call, { entrants, matches }: Competition) {
  // An open side or a drawn match finds no entrant, so its cell stays empty too.
  const label = (entrantId: unknown) => entrants.find(({ id }) => id === entrantId)?.label;
  return sendSheet(call, 'fixtures.csv', [
    [
      ['Runda', 'Round'],
      'A',
      'B',
      ['Wynik A', 'Score A'],
      ['Wynik B', 'Score B'],
      ['Zwycięzca', 'Winner'],
      ['Początek', 'Start'],
      ['Obiekt', 'Facility'],
      ['Sędzia', 'Referee'],
    ],
    ...matches.map(({ round, a, b, score_a, score_b, winner_id, schedule: slot }) => [
      round,
      label(a),
      label(b),
      score_a,
      score_b,
      label(winner_id),
      wallTime(slot?.starts),
      slot?.room,
      slot?.referee,
    ]),
  ]);
}

/**
 * Each state needs its pair of words here before it can appear in a manifest.
 */
const seatWords = {
  pending: ['Oczekuje na decyzję', 'Awaiting decision'],
  confirmed: ['Miejsce potwierdzone', 'Place confirmed'],
  waitlisted: ['Lista rezerwowa', 'Waiting list'],
  declined: ['Odrzucono', 'Declined'],
  withdrawn: ['Wycofano', 'Withdrawn'],
} as const;

export function sendManifest(call: Call, { title, place, starts, requests }: Plan) {
  return sendSheet(call, 'manifest.csv', [
    [['Uczestnik', 'Participant'], 'Status', 'Plan', ['Miejsce', 'Place'], ['Początek', 'Start']],
    ...requests.map(({ participant, state }) => [participant, seatWords[state], title, place, wallTime(starts)]),
  ]);
}
