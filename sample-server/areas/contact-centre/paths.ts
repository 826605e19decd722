/*
 * Gives the platform role its distribution links and the enquiries from the contact form, with
 * retries and replies for their deliveries. Enquiries and links live in shared state and are
 * changed in place, so the next read shows the outcome. A retry or a reply only marks a delivery
 * as queued here; nothing in these routes sends it.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import type {
  ContactReply,
  ContactSubmission,
  DeliveryRetry,
  DistributionLinks,
} from '../../../src/panel/operator/contact/api';
import { allow, body, type Env, refuse, refuseValue, type Sent } from '../../http';
import { find, once, textField } from '../../records';
import { audit } from '../audit/state';
import { distributionOf } from '../site/state';
import { enquiriesOf, queuedDelivery } from './state';

/**
 * With least at 0 an empty address passes and skips the pattern, which lets ios_url stay blank
 * while android_url needs at least one character.
 */
function addressField(value: unknown, field: string, least: number): string {
  const address = textField(value, field, least, 500);
  if (address && !/^https?:\/\/\S+$/.test(address)) refuseValue(field, 'Podaj adres zaczynający się od https://.');
  return address;
}

export function contactCentrePaths(api: Hono<Env>) {
  api.get('/business/distribution', (call) => {
    allow(call, 'platform');
    const links = distributionOf(call.get('world'));
    // At first it is a file of this server, which learns its own address only from a call.
    const android_url = new URL(links.android_url, call.req.url).href;
    // The full address goes into a copy, so the stored link stays relative and follows whichever
    // host the next call uses.
    return call.json({ ...links, android_url } satisfies DistributionLinks);
  });

  api.put('/business/distribution', async (call) => {
    allow(call, 'platform');
    const sent = await body<Sent<DistributionLinks>>(call);
    // The checked values come after the spread and so win over the raw ones. They are all worked
    // out before Object.assign writes, so a refused field leaves the old links whole.
    const links = Object.assign(distributionOf(call.get('world')), {
      ...sent,
      android_url: addressField(sent.android_url, 'android_url', 1),
      ios_url: addressField(sent.ios_url, 'ios_url', 0),
      ios_team_id: textField(sent.ios_team_id, 'ios_team_id', 0, 10),
    });
    return call.json(links satisfies DistributionLinks);
  });

  api.get('/business/contact-center', (call) => {
    allow(call, 'platform');
    return call.json({ items: enquiriesOf(call.get('world')) } satisfies Items<ContactSubmission>);
  });

  api.post('/business/contact-center/delivery/:id/retry', async (call) => {
    allow(call, 'platform');
    const { acknowledge_duplicate } = await body<Sent<DeliveryRetry>>(call);
    // The route names a delivery without its enquiry, so the search runs over the deliveries of
    // all enquiries.
    const all = enquiriesOf(call.get('world')).flatMap(({ deliveries }) => deliveries);
    const delivery = find(all, call.req.param('id'));
    // With an unknown outcome the message may have arrived, so the caller must accept a duplicate.
    // The three listed states need no such consent; others, such as queued or accepted, get a 409.
    const mayRetry =
      delivery.status === 'unknown'
        ? acknowledge_duplicate === true
        : ['blocked', 'failed', 'dead_letter'].includes(delivery.status);
    if (!mayRetry) refuse(409, 'RETRY_NOT_ALLOWED', 'Tej wiadomości nie można teraz ponowić.');
    // The number of attempts is kept; only the status and the last code are reset.
    return call.json(Object.assign(delivery, { status: 'queued', last_code: null }));
  });

  api.post('/business/contact-center/:id/reply', async (call) => {
    const user = allow(call, 'platform');
    const sent = await body<Sent<ContactReply>>(call);
    const enquiry = find(enquiriesOf(call.get('world')), call.req.param('id'));
    // The push and the audit entry both sit inside the callback, under the request_id, so that a
    // repeated request is not meant to add a second reply.
    const queued = once(call, sent.request_id, () => {
      const reply = queuedDelivery('reply', textField(sent.body, 'body', 2, 6000));
      enquiry.deliveries.push(reply);
      audit(call.get('world'), user, 'business.contact_replied', enquiry.id);
      return reply;
    });
    return call.json(queued);
  });
}
