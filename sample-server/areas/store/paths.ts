/*
 * Answers with a PNG that makePng builds from the id, once the id proves to be 36 lowercase hex
 * digits or hyphens.
 */
import type { Hono } from 'hono';
import { sendFile, storedFile } from '../../files';
import { type Env, notFound } from '../../http';
import { makePng } from '../../png';

export function storePaths(api: Hono<Env>) {
  api.get('/store/media/:id', (call) => {
    const id = call.req.param('id');
    if (!/^[0-9a-f-]{36}$/.test(id)) notFound();
    return sendFile(call, storedFile(`${id}.png`, 'image/png', makePng(id)));
  });
}
