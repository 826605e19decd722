/*
 * Serves a person's classes as an iCalendar file, built from the same shared data that the panel
 * loads, so the limits of each role apply here too.
 */
import type { Hono } from 'hono';
import type { Env } from '../../http';
import { sharedData } from '../bootstrap/paths';

/**
 * Turns 2026-03-10T16:00:00.000Z into 20260310T160000Z.
 */
const stamp = (instant: string) => instant.replace(/[-:]|\.\d+/g, '');
/**
 * Line breaks come second, or the backslash of their `\n` would itself be escaped.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Lines of a calendar file hold at most 75 bytes; longer ones go on after a space. */
function folded(line: string): string {
  let length = 0;
  // Goes by whole characters, so a fold never splits a multi-byte letter.
  return [...line]
    .map((letter) => {
      const size = Buffer.byteLength(letter);
      length += size;
      if (length <= 74) return letter;
      // The leading space counts towards the new line.
      length = size + 1;
      return `\r\n ${letter}`;
    })
    .join('');
}

export function calendarFilePaths(api: Hono<Env>) {
  api.get('/calendar.ics', (call) => {
    const { occurrences = [], rooms = [], enrollments = [] } = sharedData(call);
    const { id: userId, role } = call.get('user');
    const ownGroups = new Set(enrollments.map(({ group_id }) => group_id));
    // Parents' shared data also holds classes of groups that are merely on offer; those are left
    // out.
    const own = occurrences.filter(
      ({ group_id, instructor_id }) =>
        (role !== 'parent' || ownGroups.has(group_id)) && (role !== 'instructor' || instructor_id === userId),
    );
    const events = own.flatMap((one) => [
      'BEGIN:VEVENT',
      `UID:${one.id}@orvano`,
      `DTSTAMP:${stamp(new Date().toISOString())}`,
      `DTSTART:${stamp(one.start)}`,
      `DTEND:${stamp(one.end)}`,
      `SUMMARY:${escaped(one.name)}`,
      `LOCATION:${escaped(rooms.find(({ id }) => id === one.room_id)?.name ?? '')}`,
      `STATUS:${one.status === 'cancelled' ? 'CANCELLED' : 'CONFIRMED'}`,
      'END:VEVENT',
    ]);
    // The empty last item ends the file with a line break.
    const lines = ['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Orvano//PL', ...events, 'END:VCALENDAR', ''];
    return call.body(lines.map(folded).join('\r\n'), 200, { 'Content-Type': 'text/calendar; charset=utf-8' });
  });
}
