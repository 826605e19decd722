/*
 * Serves the calendar download and the sample pictures, and records that a user accepted a
 * document. The calendar is built as text lines from the data shared with the caller, narrowed by
 * role, then folded and joined. Pictures are not stored but made from the id, so an id gives the
 * same picture each time.
 */
import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';
import type { Hono } from 'hono';
import { allow, body, checkVersion, type Env, notFound } from '../http';
import { find } from '../records';
import { sharedData } from './bootstrap';

/**
 * Turns 2030-03-04T15:00:00.000Z into 20300304T150000Z, the short form that calendar files use.
 */
const stamp = (instant: string) => instant.replace(/[-:]|\.\d+/g, '');
/**
 * Line breaks are replaced second; otherwise the backslash put in for them would be doubled by the
 * first step.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Lines of a calendar file hold at most 75 bytes; longer ones go on after a space. */
function folded(line: string): string {
  let length = 0;
  // Spreading goes by whole characters, so a Polish letter of two bytes is never cut in half. Of
  // 100 plain letters, 74 stay on the first line and 26 follow the space on the next.
  return [...line]
    .map((letter) => {
      const size = Buffer.byteLength(letter);
      length += size;
      if (length <= 74) return letter;
      // The leading space counts as one byte of the new line.
      length = size + 1;
      return `\r\n ${letter}`;
    })
    .join('');
}

function pngPart(type: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(type), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  // PNG takes the checksum over the type and the data, but not over the length.
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, sum]);
}

/** A plain picture whose colour follows from the id. */
function makePng(id: string): Uint8Array<ArrayBuffer> {
  const size = 64;
  const colour = createHash('md5').update(id).digest().subarray(0, 3);
  // Each PNG row starts with a filter byte, and 0 means that the pixels follow unfiltered.
  const row = Buffer.concat([Buffer.alloc(1), ...Array.from({ length: size }, () => colour)]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  // Eight bits for each channel, and colour type 2, which is plain RGB without a palette or
  // transparency.
  header.set([8, 2], 8);
  return new Uint8Array(
    Buffer.concat([
      Buffer.from('89504e470d0a1a0a', 'hex'),
      pngPart('IHDR', header),
      pngPart('IDAT', deflateSync(Buffer.concat(Array.from({ length: size }, () => row)))),
      pngPart('IEND', Buffer.alloc(0)),
    ]),
  );
}

export function filePaths(api: Hono<Env>) {
  api.get('/calendar.ics', (call) => {
    const { occurrences = [], rooms = [], enrollments = [] } = sharedData(call);
    const { id: userId, role } = call.get('user');
    const ownGroups = new Set(enrollments.map(({ group_id }) => group_id));
    // Parents see the classes of groups with an enrollment, instructors those they teach, and
    // other roles everything in the shared data.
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
    // The empty last item makes the join end the file with a line break.
    const lines = ['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Orvano//PL', ...events, 'END:VCALENDAR', ''];
    return call.body(lines.map(folded).join('\r\n'), 200, { 'Content-Type': 'text/calendar; charset=utf-8' });
  });

  api.get('/store/media/:id', (call) => {
    const id = call.req.param('id');
    if (!/^[0-9a-f-]{36}$/.test(id)) notFound();
    return call.body(makePng(id), 200, { 'Content-Type': 'image/png' });
  });

  api.post('/documents/:id/accept', async (call) => {
    const { id: userId } = allow(call, 'owner', 'admin', 'manager', 'reception', 'instructor', 'parent');
    const document = find(sharedData(call).documents ?? [], call.req.param('id'));
    checkVersion(document, (await body(call)).version);
    const { acceptances } = call.get('world');
    // An earlier acceptance of the same document is dropped, so each user has one entry for it,
    // with the version accepted last.
    const others = (acceptances[userId] ?? []).filter(({ document_id }) => document_id !== document.id);
    acceptances[userId] = [...others, { document_id: document.id, document_version: document.version }];
    return call.json({ message: 'Dokument został zaakceptowany.' });
  });
}
