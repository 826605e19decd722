/*
 * Fills the sample club with renewal campaigns, attendance signals and proposals for missed
 * classes, each at a different stage. Groups, enrollments, accounts and attendance must be there
 * already, as the stories are laid over them. Campaigns and offers are written straight into their
 * stores, while follow-ups and proposals go through the area's own functions. Children are picked
 * by their position in a group, and times are counted back from the moment of seeding.
 */
import type { Seeding } from '../../area';
import { addDays, days, hours, iso } from '../../clock';
import { members } from '../../people';
import { find } from '../../records';
import { accountOf } from '../../seed/accounts';
import { groupNamed } from '../../seed/club';
import { motherOf } from '../../seed/names';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { placeOf } from '../enrollments/places';
import { acceptProposal, dismissProposal, propose, undoBooking } from './proposals';
import { addContactTask, followUp, signalKey, signalsOf, visitsOf } from './signals';
import { campaignsOf, type Offer, offersOf } from './state';

/** A group's members but for the sample parent's children. */
function otherChildren(world: World, groupId: string): string[] {
  const family = accountOf(world, 'parent').participant_ids;
  return members(world, groupId).filter((id) => !family.includes(id));
}

/**
 * In groups the source comes first and the target second. daysLeft counts from the day of seeding:
 * 12 and 6 are still open, -2 is past its deadline but not closed, and -75 is closed, being below
 * the limit of -30 used below.
 */
const campaigns = [
  {
    name: 'Akrobatyka — przejście do starszej grupy',
    groups: ['Akrobatyka, młodsi', 'Akrobatyka, starsi'],
    daysLeft: 12,
    price_note: 'Cena bez zmian — 189 zł miesięcznie',
    message: 'Dzieci są gotowe na trudniejsze elementy. Ta sama trenerka i te same dni, początek o 17:45.',
  },
  {
    name: 'Robotyka w nowym semestrze',
    groups: ['Judo, białe pasy', 'Robotyka, konstruktorzy'],
    daysLeft: 6,
    price_note: '210 zł miesięcznie, klocki na miejscu',
    message: 'Chętnych jest więcej niż stanowisk. Zwolnione miejsca proponujemy w kolejności zgłoszeń.',
  },
  {
    name: 'Pływanie w soboty',
    groups: ['Pływanie, żółwiki', 'Pływanie, sobota rano'],
    daysLeft: -2,
    price_note: '125 zł miesięcznie',
    message: '',
  },
  {
    name: 'Gitara dla tancerzy',
    groups: ['Taniec współczesny', 'Gitara w małej grupie'],
    daysLeft: -75,
    price_note: '',
    message: '',
  },
] as const;

/**
 * Picked by turn % 3 among the turns that decline: turn 1 gets the empty reason, turn 5 the last
 * one and turn 9 the first.
 */
const reasons = ['Godzina koliduje z lekcjami.', '', 'Na razie zostajemy w obecnej grupie.'];

/** Whoever has a place in the target group, or waits for one, has accepted; of the other families some have not. */
function seedCampaigns(world: World, { now, today }: Seeding): void {
  for (const [index, { groups, daysLeft, ...texts }] of campaigns.entries()) {
    const id = seedId('campaign', index);
    const [source_group_id, target_group_id] = [groupNamed(world, groups[0]), groupNamed(world, groups[1])];
    const status = daysLeft < -30 ? 'closed' : 'active';
    const deadline = addDays(today, daysLeft);
    // The order of the list above becomes the order in the store, which is meant to have the
    // newest first.
    campaignsOf(world).push({ id, version: 1, status, deadline, source_group_id, target_group_id, ...texts });

    // Positions in this list decide the stories. In the first campaign the last child gets no
    // offer unless there is an answer, so makeOffers can still find somebody to invite.
    const others = otherChildren(world, source_group_id);
    for (const participant_id of members(world, source_group_id)) {
      const offer: Offer = {
        id: seedId('renewal offer', `${index} ${participant_id}`),
        version: 1,
        campaign_id: id,
        participant_id,
      };
      // The sample parent's children get -1, and -1 % 4 is -1, so they match neither branch below
      // and stay unanswered unless they have a place. Among the others, turns 1, 5 and 9 decline,
      // and turns 2, 6 and 10 were reminded. Turn 2 was reminded 5 hours ago, too recently for
      // canRemind, the later ones 70 hours ago.
      const turn = others.indexOf(participant_id);
      const has = (place: 'active' | 'waitlist') => placeOf(world, participant_id, target_group_id, place);
      if (has('active') || has('waitlist')) offer.answer = 'accepted';
      else if (turn % 4 === 1) Object.assign(offer, { answer: 'declined', reason: reasons[turn % reasons.length] });
      else if (turn % 4 === 2) offer.last_reminded_at = iso(now - hours(turn === 2 ? 5 : 70));
      // The first campaign's last child has joined the group since.
      if (index > 0 || offer.answer || turn !== others.length - 1) offersOf(world).push(offer);
    }
  }
}

/** The latest visits of a child, the last one first: away or here. */
const patterns: [group: string, visits: string][] = [
  ['Akrobatyka, starsi', 'aaaah'],
  ['Taniec współczesny', 'haahaaha'],
  ['Judo, białe pasy', 'aaaaah'],
  ['Koszykówka, młodzicy', 'aaah'],
  ['Angielski, klasy 3–4', 'aaah'],
];

/** Some children have been staying away; one has a task, one was talked about, and one is away again. */
function seedSignals(world: World, { now }: Seeding): void {
  const visits = visitsOf(world, now);
  // The patterns are made to pass the limits for a signal: "aaaah" is four absences in a row,
  // while "haahaaha" starts with a presence and has to count as 3 attended out of 8, which is less
  // than half.
  const keys = patterns.map(([group, pattern]) => {
    const group_id = groupNamed(world, group);
    const key = signalKey({ group_id, participant_id: otherChildren(world, group_id).at(-2) ?? '' });
    // The first letter belongs to the latest visit. The marks are the stored objects themselves,
    // so changing them here changes the attendance. A child with fewer visits than letters gets
    // just the first letters.
    for (const [index, { mark }] of (visits.get(key) ?? []).slice(0, pattern.length).entries()) {
      Object.assign(mark, { status: pattern[index] === 'a' ? 'absent' : 'present', note: '' });
    }
    return key;
  });

  // Asked for after the marks were rewritten, because signals are worked out from them.
  const signals = signalsOf(world, now);
  // The places follow the order of patterns, so the first two signals stay untouched.
  const [, , reopened, withTask, handled] = keys.map((key) => signals.find((signal) => signal.key === key));
  const { id, name: by_name } = accountOf(world, 'reception');
  if (withTask) addContactTask(world, withTask, 'Zapytać, czy piątki nadal pasują.', id, seedId('task', 'signal'));
  if (reopened) {
    // Handled a week before the latest absence, so that absence counts as new and the signal is
    // open again.
    const last_absence_at = iso(Date.parse(reopened.last_absence_at) - days(7));
    followUp(world, reopened, { handled: { last_absence_at, by_name, note: 'Wracają w przyszłym tygodniu.' } });
  }
  if (handled) {
    const note = 'Zmienił się plan lekcji, wracają od przyszłego miesiąca.';
    followUp(world, handled, { handled: { last_absence_at: handled.last_absence_at, by_name, note } });
  }
}

/** Three children who were excused from a class got proposals; their mothers chose, changed their minds or declined. */
function seedProposals(world: World, { now }: Seeding): void {
  const visits = visitsOf(world, now);
  const excused = ['Akrobatyka, młodsi', 'Pływanie, żółwiki'].flatMap((group) => {
    const group_id = groupNamed(world, group);
    return otherChildren(world, group_id).flatMap((participant_id) => {
      // Visits come latest first, so this is the latest excused one. A child who already has a
      // credit is passed over.
      const missed = visits.get(signalKey({ participant_id, group_id }))?.find(({ mark }) => mark.status === 'excused');
      return missed && !world.data.credits.some((credit) => credit.participant_id === participant_id)
        ? [missed.mark]
        : [];
    });
  });

  let story = 0;
  for (const { participant_id, occurrence_id } of excused) {
    if (story === 3) break;
    // The three stories begin 50, 29 and 8 hours ago, and their later steps still fall before the
    // time of seeding.
    const at = now - hours(50 - story * 21);
    const credit = {
      id: seedId('proposed credit', occurrence_id + participant_id),
      version: 1,
      participant_id,
      source_occurrence_id: occurrence_id,
      status: 'available' as const,
      expires: iso(now + days(26)),
    };
    world.data.credits.push(credit);
    const [first, , last] = propose(world, credit, at);
    // At least three proposals are needed. With fewer, the credit stays but the story is not used
    // up, and the next child gets it.
    if (!first || !last) continue;
    const name = motherOf(find(world.data.participants, participant_id));
    const by = (later: number) => ({ name, role: 'parent', at: at + hours(later) });
    // Story 0 accepts the last proposal, takes that back at 14.1 hours and dismisses the first.
    // Story 1 just accepts. Story 2 just dismisses the first, with true as the last argument. Each
    // ends with another round of proposals.
    if (story < 2) acceptProposal(world, last, by(1.3));
    if (story === 0) undoBooking(world, last, by(14.1));
    if (story !== 1) dismissProposal(world, first, by(0.7), story === 2);
    propose(world, credit, at + hours(story ? 1.4 : 14.1));
    story++;
  }
}

export function seedEngagement(world: World, seeding: Seeding): void {
  seedCampaigns(world, seeding);
  seedSignals(world, seeding);
  seedProposals(world, seeding);
}
