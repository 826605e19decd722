/*
 * Records that the calling user accepts a document from their own shared data, in the version that
 * the server holds now.
 */
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import { allow, body, checkVersion, type Env } from '../../http';
import { find } from '../../records';
import { sharedData } from '../bootstrap/paths';
import { acceptancesOf } from './state';

export function documentPaths(api: Hono<Env>) {
  api.post('/documents/:id/accept', async (call) => {
    const { id: userId } = allow(call, ...teamRoles, 'parent');
    const document = find(sharedData(call).documents ?? [], call.req.param('id'));
    checkVersion(document, (await body(call)).version);
    const acceptances = acceptancesOf(call.get('world'));
    // An earlier acceptance of the same document is replaced, not kept beside the new one: after
    // version 2 and then 3, only 3 remains.
    const others = (acceptances[userId] ?? []).filter(({ document_id }) => document_id !== document.id);
    acceptances[userId] = [...others, { document_id: document.id, document_version: document.version }];
    return call.json({ message: 'Dokument został zaakceptowany.' });
  });
}
