/*
 * Builds the texts of the documentation's code samples: the authorization header, two curl
 * commands for a given base address, and a webhook envelope.
 */
import { translate } from '../../../../ui/translation';

export const authorization = 'Authorization: Bearer orv_live_…';

export function offersRequest(base: string): string {
  return `curl -H "${authorization}" \\\n  "${base}/offers?limit=20"`;
}

export function leadRequest(base: string): string {
  const lead = {
    name: 'Anna Kowalska',
    email: 'anna@example.com',
    phone: '+48600000000',
    message: translate('Proszę o kontakt w sprawie zajęć.'),
    consent: true,
    external_id: 'formularz-123',
  };
  // Each part but the last ends in a backslash and a line break, so a shell reads the pasted lines
  // as one command.
  return [
    `curl -X POST "${base}/leads"`,
    `-H "${authorization}" -H "Content-Type: application/json"`,
    `-d '${JSON.stringify(lead)}'`,
  ].join(' \\\n  ');
}

export const envelope = `{
  "id": "0d9f…",
  "event": "participant.enrolled",
  "created_at": "2026-10-16T10:00:00.000Z",
  "tenant": "identyfikator-organizacji",
  "data": { "participant_id": "…", "group_id": "…" }
}`;
