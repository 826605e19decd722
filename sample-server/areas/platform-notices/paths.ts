/*
 * Publishes the operator's notices to the users of the panel, and lets the operator list, create
 * and withdraw them. The state is not stored: `view` derives it at each read, so a notice appears
 * and expires without any job. Notices of a sample operator reach sample users only, while those
 * of a real operator reach both kinds.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { leaderRoles } from '../../../src/core/session/roles';
import type { NewNotice, NoticeContent, PlatformNotice, Published } from '../../../src/panel/operator/notices/api';
import { days } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, type Sent } from '../../http';
import { find, textField, timeFields } from '../../records';
import { audit } from '../audit/state';
import { platformNoticesOf, type StoredNotice, stateOf } from './state';

/**
 * Takes out `withdrawn` and `request_key`, which serve the server alone, and adds the state in
 * their place.
 */
const view = (stored: StoredNotice): PlatformNotice => {
  const { withdrawn, request_key, ...notice } = stored;
  return { ...notice, state: stateOf(stored) };
};

function ownNotices(call: Call): StoredNotice[] {
  const user = allow(call, 'platform');
  return platformNoticesOf(call.get('world')).filter(({ synthetic }) => synthetic || !user.synthetic);
}

/**
 * An unknown severity becomes `info` and an unknown audience `all`, whereas the texts and times go
 * through the field checks.
 */
function checked(sent: Sent<NewNotice>): NoticeContent {
  const { start, end } = timeFields({ start: sent.visible_from, end: sent.visible_to });
  // A window of exactly 30 days still passes.
  if (Date.parse(end) - Date.parse(start) > days(30)) {
    invalid('visible_to', 'Komunikat może być widoczny najwyżej 30 dni.');
  }
  return {
    title: textField(sent.title, 'title', 3, 120),
    body: textField(sent.body, 'body', 3, 1000),
    severity: sent.severity === 'critical' || sent.severity === 'warning' ? sent.severity : 'info',
    audience: sent.audience === 'admins' ? 'admins' : 'all',
    visible_from: start,
    visible_to: end,
  };
}

function record(call: Call, action: string, { id, severity, audience }: StoredNotice): void {
  audit(call.get('world'), call.get('user'), action, id, { severity, audience });
}

export function platformNoticePaths(api: Hono<Env>) {
  // Open to any role. Notices for admins are then kept to the users whose role is in
  // `leaderRoles`.
  api.get('/platform-center/notices/active', (call) => {
    const user = call.get('user');
    const items = platformNoticesOf(call.get('world'))
      .map(view)
      .filter(({ state, synthetic }) => state === 'active' && (!synthetic || user.synthetic))
      .filter(({ audience }) => audience === 'all' || leaderRoles.includes(user.role));
    return call.json({ items } satisfies Items<PlatformNotice>);
  });

  api.get('/platform-center/notices', (call) =>
    call.json({ items: ownNotices(call).map(view) } satisfies Items<PlatformNotice>),
  );

  api.post('/platform-center/notices', async (call) => {
    const { synthetic } = allow(call, 'platform');
    const sent = await body<Sent<NewNotice>>(call);
    const notices = platformNoticesOf(call.get('world'));
    const request_key = textField(sent.request_key, 'request_key', 1, 80);
    // A key seen before means that the same form came again. The answer is a success with
    // `duplicate` set, and the content is not checked or compared.
    const duplicate = notices.some((notice) => notice.request_key === request_key);
    if (!duplicate) {
      // `synthetic` comes from the caller's account and not from the body.
      const notice = { id: crypto.randomUUID(), version: 1, ...checked(sent), synthetic, request_key };
      // Added at the front, because the list is kept newest first.
      notices.unshift(notice);
      record(call, 'platform.notice_created', notice);
    }
    return call.json({ duplicate } satisfies Published);
  });

  api.post('/platform-center/notices/:id/withdraw', async (call) => {
    // The search covers only the notices that this operator may see, so others end as not found.
    const notice = find(ownNotices(call), call.req.param('id'));
    checkVersion(notice, (await body(call)).expected_version);
    // An expired or withdrawn notice is refused even with the right version.
    if (!['scheduled', 'active'].includes(stateOf(notice))) {
      refuse(409, 'NOTICE_ENDED', 'Ten komunikat nie jest już widoczny.');
    }
    // The stored notice is changed in place, so the view returned below already shows it as
    // withdrawn.
    record(call, 'platform.notice_withdrawn', change(notice, { withdrawn: true }));
    return call.json(view(notice));
  });
}
