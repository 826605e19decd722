/*
 * Lets platform operators write campaigns, replace their files and decide which organizations may
 * hide promotions. A change to an existing record finds it among those open to the caller,
 * compares versions, checks the values and only then writes. Campaigns are answered through
 * `promotionOf`, which gives the file's address in place of the file and leaves out the sample
 * mark.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import type { CampaignList, CampaignWrite, HidingRight, RightChange } from '../../../src/panel/operator/promotions/api';
import { iso } from '../../clock';
import { sendFile, storedFile } from '../../files';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  notFound,
  refuse,
  refuseValue,
  type Sent,
} from '../../http';
import { byName } from '../../lists';
import { find, numberField, textField } from '../../records';
import { organizationsFor } from '../platform-organizations/directory';
import { type Campaign, campaignsOf, hidingRightOf, promotionOf } from './state';

const placements = ['both', 'staff', 'marketing'] as const;
const states = ['draft', 'scheduled', 'paused', 'archived'] as const;
const megabyte = 1024 * 1024;
/**
 * A file is known by its first bytes, not by the type the sender names. In an MP4, `ftyp` follows
 * four bytes of length; the `s` flag lets the dot match a length byte of 10, which reads as a line
 * break.
 */
const mediaKinds = [
  { type: 'image/png', largest: 2 * megabyte, start: /^\x89PNG/ },
  { type: 'video/mp4', largest: 8 * megabyte, start: /^.{4}ftyp/s },
];

function campaignsFor(call: Call): Campaign[] {
  // An account without the flag counts as not synthetic, so the comparison below is between two
  // booleans. Each kind of operator sees only its own campaigns.
  const { synthetic = false } = allow(call, 'platform');
  return campaignsOf(call.get('world')).filter(({ sample }) => sample === synthetic);
}

function requireRights(declared: boolean): void {
  if (!declared) refuseValue('rights', 'Potwierdź prawa do publikacji materiału.');
}

/**
 * Returns only the fields listed here, so an id, version, file or sample mark sent along cannot
 * overwrite the stored one.
 */
function termsOf(sent: Sent<CampaignWrite>) {
  requireRights(sent.rights === true);
  const href = textField(sent.href, 'href', 0, 500);
  // An empty address passes and means a campaign without a link.
  if (href && !/^https:\/\/\S+$/.test(href)) refuseValue('href', 'Adres docelowy musi zaczynać się od https://.');
  const starts = Date.parse(String(sent.starts_at));
  const ends = Date.parse(String(sent.ends_at));
  // Negated on purpose of the result: an unreadable date becomes NaN, every comparison with NaN is
  // false, and so it is refused here along with equal times.
  if (!(starts < ends)) refuseValue('ends_at', 'Koniec kampanii musi być po jej początku.');
  // `find` returns the listed word rather than the sent value, which gives the field its exact
  // type; an unknown word gives undefined.
  const placement = placements.find((one) => one === sent.placement);
  const state = states.find((one) => one === sent.state);
  if (!placement || !state) refuseValue('state', 'Wybierz miejsce emisji i status kampanii.');
  return {
    title: textField(sent.title, 'title', 3, 100),
    sponsor: textField(sent.sponsor, 'sponsor', 2, 100),
    body: textField(sent.body, 'body', 3, 420),
    href,
    link_text: textField(sent.link_text, 'link_text', 0, 48),
    placement,
    state,
    starts_at: iso(starts),
    ends_at: iso(ends),
    priority: numberField(sent.priority, 'priority', 0, 100),
    seconds: numberField(sent.seconds, 'seconds', 20, 180),
  };
}

/** The campaign of the call, when its file may be changed. */
function openForMedia(call: Call): Campaign {
  const campaign = find(campaignsFor(call), call.req.param('id'));
  checkVersion(campaign, call.req.query('version'));
  requireRights(call.req.query('rights') === 'yes');
  // Pausing is itself a save that raises the version, so a campaign paused at version 1 needs
  // `version=2` for its file.
  if (campaign.state === 'scheduled') {
    refuse(409, 'CAMPAIGN_PUBLISHED', 'Przed wymianą pliku zapisz kampanię jako wstrzymaną.');
  }
  return campaign;
}

export function studioPaths(api: Hono<Env>) {
  api.get('/platform-center/promotions', (call) => {
    const items = campaignsFor(call).map(promotionOf);
    return call.json({ items, scope: call.get('user').synthetic ? 'qa' : 'global' } satisfies CampaignList);
  });

  api.post('/platform-center/promotions', async (call) => {
    const { synthetic = false } = allow(call, 'platform');
    // The sample mark comes from the operator's account, so the new campaign appears in that
    // operator's own list.
    const campaign = { ...termsOf(await body(call)), id: randomUUID(), version: 1, file: null, sample: synthetic };
    campaignsOf(call.get('world')).unshift(campaign);
    return call.json(promotionOf(campaign));
  });

  api.put('/platform-center/promotions/:id', async (call) => {
    const sent = await body<Sent<CampaignWrite>>(call);
    const campaign = find(campaignsFor(call), call.req.param('id'));
    checkVersion(campaign, sent.expected_version);
    // `termsOf` finishes before `change` begins, so a refused field leaves the campaign and its
    // version as they were.
    return call.json(promotionOf(change(campaign, termsOf(sent))));
  });

  api.get('/platform-center/promotions/:id/media', (call) =>
    sendFile(call, find(campaignsFor(call), call.req.param('id')).file ?? notFound()),
  );

  api.put('/platform-center/promotions/:id/media', async (call) => {
    // Read before the checks, so that nothing is awaited between comparing the version and storing
    // the file.
    const bytes = await call.req.arrayBuffer();
    const campaign = openForMedia(call);
    // Latin-1 turns each byte into one character, so the patterns count bytes; UTF-8 would lose
    // the 0x89 of a PNG. Eight bytes cover the four of length and `ftyp`.
    const head = Buffer.from(bytes.slice(0, 8)).toString('latin1');
    // Kind and size are judged together, so a PNG of 3 MB matches nothing and gets the same answer
    // as a text file.
    const kind = mediaKinds.find(({ start, largest }) => start.test(head) && bytes.byteLength <= largest);
    if (!kind) refuseValue('file', 'Wybierz plik PNG do 2 MB lub MP4 do 8 MB.');
    return call.json(promotionOf(change(campaign, { file: storedFile('kampania', kind.type, bytes) })));
  });

  api.delete('/platform-center/promotions/:id/media', (call) =>
    call.json(promotionOf(change(openForMedia(call), { file: null }))),
  );

  api.get('/platform-center/promotions/enterprise', (call) => {
    // An organization never decided on gets a record at version 0 without the right, so its first
    // change must expect 0.
    const items = organizationsFor(call)
      .map(({ id, name, slug }) => ({ id, name, slug, ...hidingRightOf(call.get('world'), id) }))
      .sort(byName);
    return call.json({ items } satisfies Items<HidingRight>);
  });

  api.put('/platform-center/promotions/enterprise/:id', async (call) => {
    const sent = await body<Sent<RightChange>>(call);
    // The organization is looked up first, because `hidingRightOf` would create a record for any
    // id it is given.
    const right = hidingRightOf(call.get('world'), find(organizationsFor(call), call.req.param('id')).id);
    checkVersion(right, sent.expected_version);
    // Only a literal `true` grants the right. Taking it away leaves the organization's stored
    // choice alone; the feed stops heeding it.
    return call.json(change(right, { allowed: sent.allowed === true }));
  });
}
