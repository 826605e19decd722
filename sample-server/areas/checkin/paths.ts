/*
 * Confirms attendance with short-lived codes. A parent fetches a participant's code in two forms,
 * a token for a QR image and eight digits to type, and the scan route turns either one back into
 * the participant and marks them present at a class. Codes are not stored: both forms derive from
 * a signature over the participant's id and the number of a 30-second period, and are computed
 * again when a code comes in.
 */
import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { AttendanceStatus, CheckinAnswer, CheckinCode, Participant } from '../../../src/core/records';
import { iso, minutes } from '../../clock';
import { allow, body, change, type Env, refuse } from '../../http';
import { classOf, members, participantOf } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { findMark } from '../attendance/paths';

/** Seconds for which one code is shown. It is accepted for one period more, so that nobody is late by a moment. */
const period = 30;
/**
 * Made anew when the module loads, so codes issued before a restart no longer match after it.
 */
const secret = randomBytes(32);

/**
 * Numbers the 30-second periods since 1970: second 1000 falls in period 33, which runs from 990 up
 * to 1020.
 */
const currentPeriod = () => Math.floor(Date.now() / 1000 / period);
const sign = (participantId: string, at: number) => createHmac('sha256', secret).update(`${participantId} ${at}`);
const isValid = (at: number) => at === currentPeriod() || at === currentPeriod() - 1;

/** What the QR code holds: whose it is, from when, and the proof that it was made here. */
const tokenOf = (participantId: string, at: number) =>
  `ORV1.${participantId}.${at}.${sign(participantId, at).digest('base64url')}`;

/**
 * Takes the first four bytes of the signature as a number and keeps its last eight digits, with
 * leading zeros: 4200000123 gives 00000123.
 */
const digitsOf = (participantId: string, at: number) =>
  String(sign(participantId, at).digest().readUInt32BE() % 100_000_000).padStart(8, '0');

/**
 * Digits name nobody, so they are compared with the codes of each participant for the current and
 * the previous period. A token names its participant, so one comparison is enough.
 */
function ownerOf(world: World, text: string): Participant {
  const { participants } = world.data;
  const digits = text.replace(/\s/g, '');
  if (/^\d+$/.test(digits)) {
    const at = currentPeriod();
    return (
      participants.find(({ id }) => digits === digitsOf(id, at) || digits === digitsOf(id, at - 1)) ??
      refuse(422, 'CHECKIN_CODE_INVALID', 'Ten kod jest nieprawidłowy lub już się zmienił. Wpisz aktualny kod.')
    );
  }
  // Only the second and third parts are read, so an id must not contain a dot. Comparing the whole
  // rebuilt token also refuses a wrong prefix, extra parts or text without dots.
  const [, participantId = '', at = ''] = text.split('.');
  if (text !== tokenOf(participantId, Number(at))) {
    refuse(422, 'CHECKIN_INVALID', 'To nie jest kod obecności tej organizacji.');
  }
  // Comes after the signature check, so that only a token really signed here is reported as
  // expired.
  if (!isValid(Number(at))) refuse(410, 'CHECKIN_EXPIRED', 'Ten kod już się zmienił. Zeskanuj aktualny kod.');
  return find(participants, participantId);
}

const counted: readonly AttendanceStatus[] = ['present', 'late', 'makeup'];

export function checkinPaths(api: Hono<Env>) {
  api.get('/checkin/code', (call) => {
    allow(call, 'parent');
    const { id, name } = participantOf(call, call.req.query('participant_id'));
    const at = currentPeriod();
    // At second 1000 the period is 33: a new code is due at 1020, so refresh_in is 20, while this
    // one is accepted until 1050.
    const endOf = (one: number) => (one + 1) * period * 1000;
    return call.json({
      token: tokenOf(id, at),
      code: digitsOf(id, at),
      issued_at: iso(Date.now()),
      expires_at: iso(endOf(at + 1)),
      refresh_in: Math.ceil((endOf(at) - Date.now()) / 1000),
      period,
      participant: { id, name },
    } satisfies CheckinCode);
  });

  api.post('/checkin/scan', async (call) => {
    const sent = await body<{ occurrence_id?: string; token?: string }>(call);
    const world = call.get('world');
    const occurrence = classOf(call, sent.occurrence_id);
    if (occurrence.status === 'cancelled') {
      refuse(409, 'CHECKIN_CANCELLED', 'Zajęcia są odwołane — obecności nie potwierdza się kodem.');
    }
    // Both ends are included: a class from 17:00 to 18:00 takes codes from 16:30 to 18:30.
    const opens = Date.parse(occurrence.start) - minutes(30);
    const closes = Date.parse(occurrence.end) + minutes(30);
    if (Date.now() < opens || Date.now() > closes) {
      refuse(
        409,
        'CHECKIN_WINDOW',
        'Kody można skanować od 30 minut przed rozpoczęciem do 30 minut po zakończeniu zajęć.',
      );
    }
    const { id, name } = ownerOf(world, String(sent.token ?? '').trim());
    // An existing mark admits a person who is not a member of the group.
    const mark = findMark(world, occurrence.id, id);
    if (!mark && !members(world, occurrence.group_id).includes(id)) {
      refuse(409, 'CHECKIN_NOT_ENROLLED', 'Ta osoba nie jest zapisana na te zajęcia.');
    }
    const answer: CheckinAnswer = { participant: { id, name }, status: 'present', already: false };
    // A repeated scan changes nothing, and late or makeup is not overwritten with present.
    if (mark && counted.includes(mark.status)) {
      return call.json({ ...answer, status: mark.status, already: true });
    }
    if (mark) {
      // Noted before the change, which overwrites the status in the mark itself.
      answer.changed_from = mark.status;
      change(mark, { status: 'present' });
    } else {
      world.data.attendance.push({
        id: randomUUID(),
        version: 1,
        occurrence_id: occurrence.id,
        participant_id: id,
        status: 'present',
        note: '',
      });
    }
    return call.json(answer);
  });
}
