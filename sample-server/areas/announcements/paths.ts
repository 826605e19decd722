/*
 * Lets the team write, plan, publish, correct and archive announcements. Writes to an existing one
 * pass through target, which checks access, audience, version and state in that order before
 * anything changes. The list comes from currentAnnouncements, which also sends whatever has come
 * due, so even a plain listing can publish. Drafts and plans can still change their audience;
 * after publication it is locked, and a correction can only take recipients away.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { teamRoles } from '../../../src/core/session/roles';
import type {
  Amendment,
  AnnouncementFields,
  NewAnnouncement,
  Reach,
  Saved,
  SentList,
} from '../../../src/panel/communication/announcements/api';
import { iso } from '../../clock';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  invalid,
  refuse,
  refuseValue,
  type Sent,
} from '../../http';
import { isStaff } from '../../people';
import { find, textField } from '../../records';
import { audienceField, audienceOptions, mayAddress, mostRecipients, recipientsOf } from './audience';
import { changeSources, describeChange } from './changes';
import { checkPlannedTime, currentAnnouncements, deliver, tellReaders } from './publication';
import type { StoredAnnouncement } from './state';
import { byRole, senderView, statusOf } from './views';

type Status = StoredAnnouncement['status'];
/**
 * 'failed' is among these so that an announcement that could not be sent can be corrected and
 * published again.
 */
const unpublished: Status[] = ['draft', 'scheduled', 'failed'];
/**
 * After publication a change to one of these counts as new wording and goes through reworded;
 * pinning, urgency and expiry do not.
 */
const content = ['title', 'body', 'place_name', 'address', 'map_url'] as const;

/**
 * Every path below comes through here, directly or by way of managed, so callers without a team
 * role are refused throughout.
 */
const writer = (call: Call) => allow(call, ...teamRoles);

/** Everybody looks after the own announcements, the office also after all that it could have written. */
function managed(call: Call): StoredAnnouncement[] {
  const { id } = writer(call);
  const world = call.get('world');
  return currentAnnouncements(world).filter(
    ({ author_id, audience }) => author_id === id || (isStaff(call) && mayAddress(world, id, audience)),
  );
}

/** The announcement that a write is about, if its version and its state allow that write. */
function target(call: Call, version: unknown, states: Status[]): StoredAnnouncement {
  const world = call.get('world');
  const found = find(managed(call), call.req.param('id'));
  // Authors still see their own announcements after losing a group, but can no longer write to
  // that audience.
  if (!mayAddress(world, writer(call).id, found.audience))
    refuse(403, 'POLICY_DENIED', 'Nie możesz pisać do tych odbiorców.');
  checkVersion(found, version);
  if (!states.some((status) => status === statusOf(world, found))) {
    refuse(409, 'INVALID_STATE', 'W obecnym stanie ogłoszenia nie można tego zrobić.');
  }
  return found;
}

/**
 * Empty input means no time and gives null. Anything readable is brought into the one format of
 * iso, since planned and expiry times are later compared as text.
 */
function instantField(value: unknown, field: string): string | null {
  if (!value) return null;
  const time = Date.parse(String(value));
  return Number.isNaN(time) ? invalid(field, 'Wybierz datę i godzinę.') : iso(time);
}

function commonFields(sent: Sent<AnnouncementFields>): AnnouncementFields {
  const map_url = textField(sent.map_url, 'map_url', 0, 500);
  if (map_url && !/^https:\/\/\S+$/.test(map_url)) invalid('map_url', 'Link do mapy musi zaczynać się od https://');
  return {
    title: textField(sent.title, 'title', 3, 140),
    body: textField(sent.body, 'body', 1, 5000),
    place_name: textField(sent.place_name, 'place_name', 0, 140),
    address: textField(sent.address, 'address', 0, 250),
    map_url,
    pinned: sent.pinned === true,
    urgent: sent.urgent === true,
    expires_at: instantField(sent.expires_at, 'expires_at'),
  };
}

/**
 * deliver checks everything before it changes the announcement, so a refusal here leaves it as it
 * was.
 */
function publishNow(call: Call, announcement: StoredAnnouncement): string {
  const failure = deliver(call.get('world'), announcement, iso(Date.now()));
  return failure ? refuseValue('audience', failure) : 'Ogłoszenie zostało opublikowane.';
}

function schedule(announcement: StoredAnnouncement, time: unknown): string {
  const schedule_at = instantField(time, 'schedule_at');
  // Refuses a missing or past time before the status changes. An old failure is cleared
  // afterwards, because a failed announcement may be planned again.
  checkPlannedTime(schedule_at, announcement.expires_at);
  change(announcement, { status: 'scheduled', schedule_at, failure: '' });
  return 'Publikacja została zaplanowana.';
}

function saved(call: Call, announcement: StoredAnnouncement, message: string) {
  return call.json({ announcement: senderView(call.get('world'), announcement), message } satisfies Saved);
}

/** What a PATCH does to audience and planned time. Without a time, a scheduled announcement is a draft again. */
function amendedPlan(call: Call, stored: StoredAnnouncement, sent: Sent<Amendment>, expires: string | null) {
  const plan: Partial<StoredAnnouncement> = {};
  if (sent.audience !== undefined) {
    // Decided by published_at and not by status, so it holds for whatever has once gone out.
    if (stored.published_at) refuse(409, 'AUDIENCE_LOCKED', 'Po publikacji nie można zmienić odbiorców.');
    plan.audience = audienceField(call.get('world'), writer(call).id, sent.audience);
  }
  // A field that was not sent leaves the plan alone, while null or an empty string removes the
  // time. The check uses the expiry as it will be after this PATCH, so both can be moved in one
  // request.
  if (sent.schedule_at !== undefined && !stored.published_at) {
    plan.schedule_at = instantField(sent.schedule_at, 'schedule_at');
    if (plan.schedule_at) checkPlannedTime(plan.schedule_at, expires);
    else Object.assign(plan, { status: 'draft', failure: '' });
  }
  return plan;
}

/** What was sent stays sent, but new words are not for whoever has left the audience. */
function reworded(call: Call, { audience, author_id, recipients, content_version }: StoredAnnouncement) {
  // The filter only removes: if A, B and C received it and the audience is now B, C and D, then B
  // and C remain and D is not added. Those who remain keep their receipts, with any reading time.
  const present = new Set(recipientsOf(call.get('world'), audience, author_id).map(({ user_id }) => user_id));
  return {
    edited_at: iso(Date.now()),
    content_version: content_version + 1,
    recipients: recipients.filter(({ user_id }) => present.has(user_id)),
  };
}

export function senderPaths(api: Hono<Env>) {
  // Must stand before /announcements/:id, which would take 'options' for an id.
  api.get('/announcements/options', (call) => call.json(audienceOptions(call.get('world'), writer(call).id)));

  api.post('/announcements/audience-preview', async (call) => {
    const user = writer(call);
    const world = call.get('world');
    // Uses the same functions as sending, so the preview counts the people whom deliver would find
    // at this moment. Too many are reported here and not refused.
    const people = recipientsOf(world, audienceField(world, user.id, (await body(call)).audience), user.id);
    return call.json({
      total: people.length,
      by_role: byRole(people, (some) => some.length),
      too_many: people.length > mostRecipients,
      limit: mostRecipients,
    } satisfies Reach);
  });

  api.get('/announcements/schedule-change/sources', (call) =>
    call.json(changeSources(call.get('world'), writer(call).id)),
  );

  api.post('/announcements/schedule-change/preview', async (call) =>
    call.json({ change: describeChange(call.get('world'), writer(call).id, (await body(call)).change_source) }),
  );

  api.get('/announcements', (call) => {
    const wanted = call.req.query('status') ?? 'all';
    // managed gives a new array, so sorting it does not reorder the stored list. The counts below
    // are taken from all of it, so they stay the same whichever status is asked for.
    const all = managed(call)
      .sort((a, b) => b.created_at.localeCompare(a.created_at))
      .map((one) => senderView(call.get('world'), one));
    const having = (status: string) => all.filter((one) => one.status === status);
    return call.json({
      items: wanted === 'all' ? all : having(wanted),
      counts: {
        published: having('published').length,
        scheduled: having('scheduled').length,
        draft: having('draft').length,
      },
    } satisfies SentList);
  });

  api.get('/announcements/:id', (call) => {
    const found = find(managed(call), call.req.param('id'));
    const announcement = { ...senderView(call.get('world'), found), recipients: found.recipients };
    return call.json({ announcement } satisfies Saved);
  });

  api.post('/announcements', async (call) => {
    const user = writer(call);
    const sent = await body<Sent<NewAnnouncement>>(call);
    const world = call.get('world');
    const kind = sent.kind === 'schedule_change' ? sent.kind : 'general';
    // Even a draft needs valid fields and an audience that the writer may address. It starts as a
    // draft in every mode, and publishNow or schedule then moves it on.
    const announcement: StoredAnnouncement = {
      ...commonFields(sent),
      id: randomUUID(),
      version: 1,
      status: 'draft',
      kind,
      author_id: user.id,
      audience: audienceField(world, user.id, sent.audience),
      change: kind === 'general' ? null : describeChange(world, user.id, sent.change_source),
      created_at: iso(Date.now()),
      schedule_at: null,
      published_at: null,
      edited_at: null,
      content_version: 1,
      failure: '',
      recipients: [],
    };
    let message = 'Szkic został zapisany.';
    if (sent.mode === 'publish') message = publishNow(call, announcement);
    if (sent.mode === 'schedule') message = schedule(announcement, sent.schedule_at);
    // Added last on purpose: when publishing or planning is refused, the request ends before this
    // and no announcement is left behind.
    currentAnnouncements(world).push(announcement);
    return saved(call, announcement, message);
  });

  api.patch('/announcements/:id', async (call) => {
    const sent = await body<Sent<Amendment & { version: number }>>(call);
    const stored = target(call, sent.version, ['published', ...unpublished]);
    // Stored values fill in what was not sent, so a PATCH with only a title is still checked as a
    // whole.
    const fields = commonFields({ ...stored, ...sent });
    // All parts are worked out before change runs. The wording is therefore compared with the old
    // text, and a refusal in amendedPlan leaves the announcement untouched.
    change(stored, {
      ...fields,
      ...amendedPlan(call, stored, sent, fields.expires_at),
      ...(stored.published_at && content.some((name) => fields[name] !== stored[name]) && reworded(call, stored)),
    });
    tellReaders(call.get('world'), stored, writer(call).id);
    return saved(call, stored, 'Zmiany zostały zapisane');
  });

  api.post('/announcements/:id/publish', async (call) => {
    const sent = await body(call);
    const stored = target(call, sent.version, unpublished);
    // A scheduled announcement may also be sent early this way; deliver then clears its planned
    // time.
    return saved(call, stored, sent.schedule_at ? schedule(stored, sent.schedule_at) : publishNow(call, stored));
  });

  api.post('/announcements/:id/unschedule', async (call) => {
    // Looking it up first sends what is due, so once the planned time has passed it is no longer
    // scheduled and this is refused.
    const stored = target(call, (await body(call)).version, ['scheduled']);
    change(stored, { status: 'draft', schedule_at: null });
    return saved(call, stored, 'Publikacja została wstrzymana. Ogłoszenie jest szkicem.');
  });

  api.post('/announcements/:id/archive', async (call) => {
    const sent = await body(call);
    // Only an explicit false restores; a request without the field archives.
    const away = sent.archived !== false;
    const stored = target(call, sent.version, away ? ['published', ...unpublished] : ['archived']);
    // The planned time is cleared on the way, so a formerly scheduled announcement returns as a
    // draft. A published one returns as published with its old recipients, and deliver does not
    // run again, so nobody is notified twice.
    const restored = stored.published_at ? 'published' : 'draft';
    change(stored, { status: away ? 'archived' : restored, schedule_at: null, failure: '' });
    tellReaders(call.get('world'), stored, writer(call).id);
    return saved(call, stored, away ? 'Ogłoszenie trafiło do archiwum.' : 'Ogłoszenie zostało przywrócone.');
  });
}
