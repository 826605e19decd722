/*
 * Answers three GET routes: the whole report as JSON, one of its tables as a CSV file, and one raw
 * list as a CSV file. Each begins with `scopeOf`, so the person's rights and the branch asked for
 * bind them alike.
 */
import type { Hono } from 'hono';
import { sendFile, storedFile } from '../../files';
import { type Call, type Env, notFound } from '../../http';
import { rawSheets, reportSheets, type Sheet, writeSheet } from './exports';
import { periodOf } from './periods';
import { reportOf } from './report';
import { denied, scopeOf } from './scope';

const askedReport = (call: Call) => reportOf(scopeOf(call), periodOf(call.req.query('period')));

function sendSheet(call: Call, sheets: Record<string, Sheet>, key = '') {
  // An unknown key ends as 404 and a known sheet without rows to show as 403; an empty array still
  // gives a file.
  const { fields, rows } = (Object.hasOwn(sheets, key) && sheets[key]) || notFound();
  const csv = writeSheet(fields, rows || denied(), call.req.query('lang') === 'en');
  return sendFile(call, storedFile(`${key}.csv`, 'text/csv; charset=utf-8', csv), 'attachment');
}

export function reportPaths(api: Hono<Env>) {
  api.get('/reports/analytics', (call) => call.json(askedReport(call)));
  api.get('/reports/analytics/export', (call) =>
    sendSheet(call, reportSheets(askedReport(call)), call.req.query('dimension')),
  );
  api.get('/reports/export', (call) => sendSheet(call, rawSheets(scopeOf(call)), call.req.query('kind')));
}
