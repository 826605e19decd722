import { randomUUID } from 'node:crypto';
import type { Call } from './http';

/** A file as an area keeps it in its state. Copies share the bytes of a `Blob`, so seeded files cost them nothing. */
export interface StoredFile {
  id: string;
  name: string;
  content: Blob;
}

export function storedFile(name: string, type: string, bytes: BlobPart, id: string = randomUUID()): StoredFile {
  return { id, name, content: new Blob([bytes], { type }) };
}

/** Answers with a file, to be shown or to be saved under its name. */
export async function sendFile(call: Call, { name, content }: StoredFile, way: 'inline' | 'attachment' = 'inline') {
  return call.body(await content.arrayBuffer(), 200, {
    'Content-Type': content.type,
    'Content-Disposition': `${way}; filename*=UTF-8''${encodeURIComponent(name)}`,
    'X-Content-Type-Options': 'nosniff',
  });
}
