/*
 * Takes uploaded pictures and PDFs, keeps them in a waiting list per organization and hands them
 * over to messages. An upload is parsed, checked for size and recognised by its first bytes; then
 * it waits under its uploader's id until `takeUploads` moves it into a message or a DELETE drops
 * it. Downloads search only the messages that the `Reader` lets through for the caller, so a file
 * that is still waiting is not found there.
 */
import type { Hono } from 'hono';
import type { UploadedFile } from '../../../src/panel/communication/messages/api';
import { sendFile, storedFile } from '../../files';
import { type Call, type Env, notFound, refuseValue } from '../../http';
import { find } from '../../records';
import { conversationsOf, type StoredAttachment, uploadsOf } from './state';
import { attachmentView, Reader } from './views';

/**
 * 10,485,760 bytes, measured on the file's content without the upload's header.
 */
const largestFile = 10 * 1024 * 1024;
const mostFiles = 5;

type Size = { width: number; height: number };

/** The types that are taken, by how their bytes begin, and where a picture tells its size. */
const formats: [type: string, start: RegExp, size?: (bytes: Buffer) => Size | undefined][] = [
  ['image/jpeg', /^\xff\xd8\xff/, jpegSize],
  ['image/png', /^\x89PNG.{20}/s, (bytes) => ({ width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) })],
  ['image/gif', /^GIF8.{6}/s, (bytes) => ({ width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) })],
  [
    'image/webp',
    /^RIFF.{4}WEBPVP8 .{14}/s,
    (bytes) => ({ width: bytes.readUInt16LE(26), height: bytes.readUInt16LE(28) }),
  ],
  ['image/webp', /^RIFF.{4}WEBP/s],
  ['application/pdf', /^%PDF/],
];

/**
 * Walks the JPEG segments from behind the two-byte start marker. Each step covers the marker and
 * the length stored after it, which counts its own two bytes: a segment at 2 with length 16 leads
 * to 2 + 2 + 16 = 20. The bound of nine bytes keeps all reads inside the buffer. If no frame
 * header turns up, the result is undefined and the attachment simply has no size.
 */
function jpegSize(bytes: Buffer): Size | undefined {
  for (let at = 2; at + 9 <= bytes.length; at += 2 + bytes.readUInt16BE(at + 2)) {
    const startsFrame = [0xffc0, 0xffc1, 0xffc2].includes(bytes.readUInt16BE(at));
    if (startsFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
  }
}

export function makeAttachment(uploader_id: string, name: string, content: Uint8Array, id?: string): StoredAttachment {
  const bytes = Buffer.from(content);
  // Latin-1 maps each byte to one character, so the patterns can test raw bytes. 32 are enough:
  // the longest pattern, WEBP with a size, needs 4 + 4 + 8 + 14 = 30. The first match wins, so
  // that entry has to stand before the plain WEBP one.
  const [type, , size] =
    formats.find(([, start]) => start.test(bytes.toString('latin1', 0, 32))) ??
    refuseValue('file', 'Dodaj zdjęcie (JPG, PNG, WEBP, GIF) lub dokument PDF.');
  return { ...storedFile(name, type, bytes, id), uploader_id, ...size?.(bytes) };
}

/** Four bytes with the header's length, the header, the file. */
function readUpload(body: Buffer): { name: string; content: Buffer } {
  // A body under four bytes, a header that is not JSON and a missing name all throw in here and
  // end in the same refusal. With a header of 20 bytes the file begins at 24.
  try {
    const end = 4 + body.readUInt32BE(0);
    return { name: JSON.parse(body.toString('utf8', 4, end)).name.trim(), content: body.subarray(end) };
  } catch {
    return refuseValue('file', 'Nie udało się dodać pliku.');
  }
}

function ownUploads(call: Call): StoredAttachment[] {
  return uploadsOf(call.get('world')).filter(({ uploader_id }) => uploader_id === call.get('user').id);
}

/** Takes the person's own uploads out of the waiting ones. */
export function takeUploads(call: Call, ids: unknown): StoredAttachment[] {
  // An id named twice counts once, and anything but an array means no files.
  const wanted = [...new Set(Array.isArray(ids) ? ids : [])];
  const taken = wanted.flatMap((id) => ownUploads(call).find((file) => file.id === id) ?? []);
  // Checked before anything is removed, so one unknown or foreign id refuses the whole set and
  // leaves the waiting list as it was.
  if (taken.length < wanted.length || taken.length > mostFiles) {
    refuseValue('attachment_ids', 'Nie można dołączyć tych plików. Usuń je i dodaj ponownie.');
  }
  const uploads = uploadsOf(call.get('world'));
  for (const file of taken) uploads.splice(uploads.indexOf(file), 1);
  return taken;
}

export function attachmentPaths(api: Hono<Env>) {
  api.post('/message-center/attachments', async (call) => {
    const { name, content } = readUpload(Buffer.from(await call.req.arrayBuffer()));
    if (content.length > largestFile) refuseValue('file', 'Plik przekracza limit 10 MB.');
    const file = makeAttachment(call.get('user').id, name, content);
    uploadsOf(call.get('world')).push(file);
    return call.json({ file: attachmentView(file) satisfies UploadedFile });
  });

  api.delete('/message-center/attachments/:id', (call) => {
    // Deleting is taking the upload and dropping the result. A file that was sent has left the
    // waiting list, so its message keeps it.
    takeUploads(call, [find(ownUploads(call), call.req.param('id')).id]);
    return call.json({});
  });

  api.get('/message-center/attachments/:id', (call) => {
    const world = call.get('world');
    const reader = new Reader(world, call.get('user'));
    const messages = conversationsOf(world).flatMap((conversation) => reader.visible(conversation));
    const file = find(
      messages.flatMap(({ attachments }) => attachments),
      call.req.param('id'),
    );
    if (file.removed) notFound();
    return sendFile(call, file, call.req.query('download') ? 'attachment' : 'inline');
  });
}
