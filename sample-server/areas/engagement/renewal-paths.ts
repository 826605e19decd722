/*
 * Lets staff run renewal campaigns between two groups and lets parents answer the offers made in
 * them. Creating a campaign stores it and makes its offers at once; a sync makes offers again
 * later. Staff routes for one campaign go through askedCampaign, or through activeCampaign where
 * it must still be open, and a parent's answer passes ownOffer first. Request bodies are awaited
 * before these checks, so no other request can run between a check and the change that follows it.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  CampaignChange,
  CampaignCreated,
  CampaignDetails,
  CampaignList,
  FamilyOffers,
  NewCampaign,
  OfferAnswer,
  Reminded,
} from '../../../src/panel/families/engagement/renewals/api';
import { warsawDay } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { byName, compare } from '../../lists';
import { ownFamily, participantOf } from '../../people';
import { dayField, find, once, textField } from '../../records';
import { zloty } from '../../texts';
import type { World } from '../../world';
import {
  accept,
  campaignView,
  canRemind,
  decline,
  familyView,
  makeOffers,
  offerStatus,
  offersIn,
  remindOf,
  staffView,
} from './renewals';
import { type Campaign, campaignsOf, type Offer, offersOf } from './state';

function deadlineField(value: unknown): string {
  const deadline = dayField(value, 'deadline');
  // Days are compared as text in the form 2026-03-12, and today itself is still allowed.
  if (deadline < warsawDay()) refuseValue('deadline', 'Termin odpowiedzi nie może być w przeszłości.');
  return deadline;
}

function create(world: World, sent: Sent<NewCampaign>): CampaignCreated {
  const campaign: Campaign = {
    id: randomUUID(),
    version: 1,
    status: 'active',
    name: textField(sent.name, 'name', 3, 120),
    source_group_id: find(world.data.groups, sent.source_group_id).id,
    target_group_id: find(world.data.groups, sent.target_group_id).id,
    deadline: deadlineField(sent.deadline),
    price_note: textField(sent.price_note, 'price_note', 0, 300),
    message: textField(sent.message, 'message', 0, 1000),
  };
  // This check stands before the campaign is stored, so a refused one leaves nothing behind.
  if (campaign.source_group_id === campaign.target_group_id) {
    refuseValue('target_group_id', 'Grupa docelowa musi być inna niż źródłowa.');
  }
  // Newest first, which is also the order in which a parent's offers are listed.
  campaignsOf(world).unshift(campaign);
  return { campaign: { id: campaign.id }, ...makeOffers(world, campaign) };
}

/** Those between two groups that the caller works with. */
function campaignsFor(call: Call): Campaign[] {
  // Reach over one of the two groups is not enough; askedCampaign searches this list, so it does
  // not find such a campaign either.
  const { world, reach } = call.var;
  return campaignsOf(world).filter(({ source_group_id, target_group_id }) =>
    [source_group_id, target_group_id].every((group_id) => reach.has({ group_id })),
  );
}

function askedCampaign(call: Call): Campaign {
  allow(call, ...staffRoles);
  return find(campaignsFor(call), call.req.param('id'));
}

function activeCampaign(call: Call): Campaign {
  const campaign = askedCampaign(call);
  if (campaign.status !== 'active') refuse(409, 'CAMPAIGN_CLOSED', 'Ta kampania jest już zamknięta.');
  return campaign;
}

/** An offer of the parent's own family, as the parent last saw it. */
function ownOffer(call: Call, sent: Sent<OfferAnswer>): Offer {
  allow(call, 'parent');
  const offer = find(offersOf(call.get('world')), call.req.param('id'));
  // The family is checked before the version, so another family's offer is denied whatever version
  // was sent.
  participantOf(call, offer.participant_id);
  checkVersion(offer, sent.version);
  return offer;
}

export function renewalPaths(api: Hono<Env>) {
  api.get('/engagement/renewals', (call) => {
    const { role } = allow(call, ...staffRoles, 'parent');
    const { world, reach } = call.var;
    if (role === 'parent') {
      const family = ownFamily(call);
      const offers = campaignsOf(world)
        .flatMap((campaign) => offersIn(world, campaign))
        .filter(({ participant_id }) => family.includes(participant_id));
      return call.json({ offers: offers.map((offer) => familyView(world, offer)) } satisfies FamilyOffers);
    }
    // Mapping makes a new array, so sorting it leaves the order of the groups in the data alone.
    return call.json({
      campaigns: campaignsFor(call).map((campaign) => campaignView(world, campaign)),
      groups: reach.data.groups.map(({ id, name, capacity }) => ({ id, name, capacity })).sort(byName),
    } satisfies CampaignList);
  });

  api.post('/engagement/renewals', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<NewCampaign>>(call);
    // Stays true when the callback does not run, that is, when the key was used before and the
    // earlier result comes back.
    let idempotent = true;
    const made = once(call, sent.request_key, () => {
      idempotent = false;
      return create(call.get('world'), sent);
    });
    return call.json({ ...made, idempotent } satisfies CampaignCreated);
  });

  api.get('/engagement/renewals/:id', (call) => {
    const campaign = askedCampaign(call);
    const world = call.get('world');
    return call.json({
      campaign: campaignView(world, campaign),
      offers: offersIn(world, campaign)
        .map((offer) => staffView(world, offer))
        .sort((a, b) => compare(a.participant_name, b.participant_name)),
    } satisfies CampaignDetails);
  });

  api.patch('/engagement/renewals/:id', async (call) => {
    const sent = await body<Sent<CampaignChange>>(call);
    const campaign = activeCampaign(call);
    const world = call.get('world');
    checkVersion(campaign, sent.expected_version);
    // The status depends on the deadline, so the expired offers are collected before the change
    // and looked at again after it. Two offers that expired on 12 March give 2 when the deadline
    // moves to the 13th; closing the campaign gives 0.
    const expired = offersIn(world, campaign).filter((offer) => offerStatus(world, offer) === 'expired');
    change(campaign, sent.status === 'closed' ? { status: 'closed' } : { deadline: deadlineField(sent.deadline) });
    return call.json({ reopened: expired.filter((offer) => offerStatus(world, offer) === 'pending').length });
  });

  api.post('/engagement/renewals/:id/remind', async (call) => {
    const { offer_id } = await body(call);
    const world = call.get('world');
    // Without an offer id only pending offers are considered, so answered ones are not counted as
    // skipped.
    const offers = offersIn(world, activeCampaign(call));
    const asked = offer_id
      ? [find(offers, offer_id)]
      : offers.filter((offer) => offerStatus(world, offer) === 'pending');
    const due = asked.filter((offer) => canRemind(world, offer));
    // A single offer that is not due is an error, while a round over the whole campaign may send
    // nothing and still answer with counts.
    if (offer_id && due.length === 0) {
      refuse(
        409,
        'REMINDER_NOT_DUE',
        'Ta oferta nie czeka na odpowiedź, przypomniano o niej w ciągu 24 godzin albo uczestnik nie ma opiekuna z kontem.',
      );
    }
    for (const offer of due) remindOf(world, offer);
    return call.json({ sent: due.length, skipped: asked.length - due.length } satisfies Reminded);
  });

  // A participant who joined the source group after the campaign was made gets an offer here.
  api.post('/engagement/renewals/:id/sync', (call) => call.json(makeOffers(call.get('world'), activeCampaign(call))));

  api.post('/engagement/renewal-offers/:id/accept', async (call) => {
    const offer = ownOffer(call, await body(call));
    const world = call.get('world');
    const fee = accept(world, offer);
    // The status is read after accepting, because that step settles whether there was a seat or
    // only the waiting list.
    const isWaiting = offerStatus(world, offer) === 'waitlisted';
    return call.json({
      message: isWaiting
        ? 'Grupa jest pełna. Uczestnik jest na liście oczekujących.'
        : `Oferta przyjęta. Miejsce zostało zarezerwowane.${fee ? ` Opłata za zapis: ${zloty(fee)}.` : ''}`,
    });
  });

  api.post('/engagement/renewal-offers/:id/decline', async (call) => {
    const sent = await body<Sent<OfferAnswer>>(call);
    decline(call.get('world'), ownOffer(call, sent), textField(sent.reason, 'reason', 0, 500));
    return call.json({});
  });
}
