/*
 * Fills the sample organization with guardians, requests, consents, pickup persons and handovers,
 * using the same functions as the routes so that histories come about as well. The sample parent's
 * family is written out by hand, while the other families are drawn from the seeded chance.
 * Persons must exist before the handovers, which choose collectors among them. Actors carry a time
 * in the past, and lists filled out of order are sorted at the end.
 */
import type { ClassOccurrence, Participant } from '../../../src/core/records';
import type { GuardianLink, MediaConsentKind } from '../../../src/panel/families/family-safety/records';
import type { Seeding } from '../../area';
import { days, minutes, warsawInstant } from '../../clock';
import { members } from '../../people';
import { find } from '../../records';
import { accountOf, emailOf, makeAccount, signInName } from '../../seed/accounts';
import { motherOf, surname } from '../../seed/names';
import { seedId } from '../../seed/random';
import type { Account, World } from '../../world';
import { isAdult } from './access';
import { consentKinds, decideConsents } from './consents';
import { decide, fileRequest, flagDispute } from './guardians';
import { annul, enter } from './handovers';
import { activePersons, addPerson, issueCode, withdrawPerson } from './pickup';
import { type Actor, contactsOf, guardianLinks, guardianRequestsOf, handoversOf } from './state';

/**
 * First name, relation and note. Neighbouring rows are taken together when a child gets two
 * helpers.
 */
const helpers = [
  ['Krystyna', 'babcia', ''],
  ['Zdzisław', 'dziadek', ''],
  ['Teresa', 'babcia', 'Odbiera w piątki.'],
  ['Monika', 'ciocia', ''],
  ['Julia', 'opiekunka', 'Czeka w szatni.'],
] as const;

/**
 * Entries that stand twice weigh twice in the draw. The empty one is a decision to allow nothing,
 * which differs from a family that has not decided.
 */
const decisions: (readonly MediaConsentKind[])[] = [
  consentKinds,
  ['photos_internal', 'photos_public', 'video_recording'],
  ['photos_internal', 'photos_public', 'video_recording'],
  ['photos_internal', 'video_recording'],
  ['photos_internal'],
  ['photos_internal'],
  [],
];

/** Somebody acting on an afternoon so many days ago. */
type Ago = (person: { id: string; name: string }, daysAgo: number) => Actor;

function parentAccount(world: World, name: string, childIds: string[]): Account {
  // The children come after the spread so that they replace whatever list makeAccount gave. The
  // account must be in the world's list, because guardianLinks finds guardians there.
  const account = { ...makeAccount(signInName(name), name, 'parent'), participant_ids: childIds };
  world.accounts.push(account);
  return account;
}

/** Two children have both parents; the youngest waits for her father to be added, and for a decision on pictures. */
function ownFamily(world: World, ago: Ago) {
  const mother = accountOf(world, 'parent');
  // The order of the ids on the sample account decides which child plays which part, so reordering
  // them would swap the stories.
  const [zuzanna, ignacy, roza] = mother.participant_ids.map((id) => find(world.data.participants, id));
  if (!zuzanna || !ignacy || !roza) throw new Error('The sample parent has three children');
  // He starts without children, since his guardianship is asked for by the requests below.
  const father = parentAccount(world, 'Marek Wójcicki', []);
  const wish = { kind: 'add', target_email: father.email, reason: 'Tata będzie przywozić i odbierać dzieci.' } as const;
  // For each child the steps run from the oldest day to the newest. historyOf puts every entry in
  // front without looking at its time, so another order here would show a muddled history.
  for (const child of [zuzanna, ignacy]) {
    const request = fileRequest(world, child, wish, ago(mother, 96));
    decide(
      world,
      request,
      'approved',
      'Okazano dokument tożsamości w recepcji.',
      ago(accountOf(world, 'reception'), 95),
    );
    const grandmother = { name: 'Krystyna Wójcicka', relation: 'babcia', phone: '+48 600 000 901', note: '' };
    addPerson(world, child.id, { ...grandmother, note: 'Odbiera w poniedziałki i środy.' }, ago(mother, 90));
    decideConsents(world, child.id, ['photos_internal', 'photos_public', 'video_recording'], ago(mother, 88));
  }
  // Filed without a decision, so it is left waiting in the office's list.
  fileRequest(world, roza, wish, ago(mother, 1));
  const aunt = { name: 'Magdalena Ostrowidzka-Przybyszewska', relation: 'ciocia', phone: '+48 600 000 902', note: '' };
  addPerson(world, zuzanna.id, aunt, ago(father, 60));
  const nanny = { name: 'Julia Kruszyńska', relation: 'opiekunka', phone: '+48 600 000 903', note: '' };
  // addPerson returns the stored object, so the withdrawal reaches the list. It leaves one
  // inactive person with both events in the history.
  withdrawPerson(world, addPerson(world, zuzanna.id, nanny, ago(mother, 50)), ago(mother, 21));
  decideConsents(world, zuzanna.id, ['photos_internal', 'video_recording'], ago(mother, 19));
}

/** Most families have decided on pictures, and many have named somebody. */
function otherFamilies(world: World, children: Participant[], { chance }: Seeding, ago: Ago) {
  for (const [index, child] of children.entries()) {
    // Every child outside the sample family needs a contact here; taking the fields from a missing
    // one would throw.
    const { user_id: id, name } = contactsOf(world)[child.id] as GuardianLink;
    const parent = { id, name };
    // Leaves out the places 2, 7, 12 and so on, so one child in five has no decision recorded.
    if (index % 5 !== 2) decideConsents(world, child.id, chance.of(decisions), ago(parent, chance.between(5, 120)));
    // Adults may have decided on pictures above, but nobody is named to collect them.
    if (isAdult(child)) continue;
    const first = chance.between(0, 3);
    // Even a start at 3 with two helpers ends at 5, the length of the list, so the slice never
    // comes up short.
    for (const [firstName, relation, note] of helpers.slice(first, first + chance.of([0, 1, 1, 2]))) {
      const phone = `+48 600 000 ${chance.between(500, 899)}`;
      // The place and the length of the first name choose a surname number from 1 to 70: place 4
      // with Monika gives 1 + 10, which is 11. The flag is false only for the grandfather.
      const fullName = `${firstName} ${surname(1 + ((index + firstName.length) % 70), relation !== 'dziadek')}`;
      addPerson(world, child.id, { name: fullName, relation, phone, note }, ago(parent, 100));
    }
  }
}

/** What waits for the office: a dispute and somebody without an account. One more was rejected. */
function requests(world: World, children: Participant[], ago: Ago) {
  const minors = children.filter((child) => !isAdult(child));
  const family = (place: number) => {
    const child = minors[place] as Participant;
    // Children with the same email and phone count as one family, so a new parent account covers
    // all of them and not just the one in the request.
    const siblings = children.filter(({ email, phone }) => email === child.email && phone === child.phone);
    const known = world.accounts.find(({ participant_ids }) => participant_ids.includes(child.id));
    return {
      child,
      mother:
        known ??
        parentAccount(
          world,
          motherOf(child),
          siblings.map(({ id }) => id),
        ),
    };
  };
  // Needs at least 31 minors outside the sample family. The cast in family hides a missing one
  // from the type checker, and reading its id would then throw.
  const [disputed, invited, rejected] = [family(20), family(25), family(30)];

  // The first word becomes Robert, and the surname gets its masculine ending: ska turns into ski
  // and dzka into dzki. Both halves of a hyphenated surname are changed.
  const fathersName = disputed.child.name.replace(/^\S+/, 'Robert').replace(/(s|c|dz)ka(?=-|$)/g, '$1ki');
  const father = parentAccount(world, fathersName, [disputed.child.id]);
  const reason = 'Sama zajmuję się zapisami. Postanowienie sądu okażę w biurze.';
  const removal = { kind: 'remove', target_user_id: father.id, reason } as const;
  flagDispute(world, fileRequest(world, disputed.child, removal, ago(disputed.mother, 4)), ago(father, 3));

  const addition = (name: string, reason: string) => ({ kind: 'add', target_email: emailOf(name), reason }) as const;
  fileRequest(
    world,
    invited.child,
    addition('piotr.tata', 'Tata też chce widzieć plan zajęć.'),
    ago(invited.mother, 2),
  );
  const mistake = fileRequest(
    world,
    rejected.child,
    addition('babcia.hela', 'Babcia odbiera w środy.'),
    ago(rejected.mother, 30),
  );
  const note = 'Ustalono telefonicznie, że wystarczy upoważnienie do odbioru.';
  decide(world, mistake, 'rejected', note, ago(accountOf(world, 'manager'), 29));
  // The rejected request is the oldest of these but was filed last, so the list has to be sorted
  // back to newest first. ISO times in one format sort correctly as text.
  guardianRequestsOf(world).sort((a, b) => b.created_at.localeCompare(a.created_at));
}

/** The last classes have been collected. Of the running one two children have left early, and one has a code. */
function handovers(world: World, { now, chance }: Seeding) {
  const reception = accountOf(world, 'reception');
  const collect = (occurrence: ClassOccurrence, childId: string, at: number) => {
    const child = find(world.data.participants, childId);
    // When the draw succeeds but the child has no active person, person stays undefined and a
    // guardian collects instead.
    const [person] = chance.hits(0.45) ? activePersons(world, childId) : [];
    const how = person
      ? { method: chance.hits(0.25) ? 'code' : 'list', person_name: person.name, person_relation: person.relation }
      : { method: 'guardian', person_name: chance.of(guardianLinks(world, childId)).name, person_relation: '' };
    const recorder = world.accounts.find(({ id }) => id === occurrence.instructor_id) ?? reception;
    // An adult goes home alone, so no handover is entered and callers must expect undefined.
    return isAdult(child) ? undefined : enter(world, occurrence, child, how, { ...recorder, at });
  };

  // The half hour leaves room for the handover times, which are counted in minutes after the end
  // and should not lie in the future.
  const held = world.data.occurrences.filter(
    ({ status, end }) => status === 'completed' && Date.parse(end) < now - minutes(30),
  );
  const away = new Set(
    world.data.attendance
      .filter(({ status }) => status === 'absent' || status === 'excused')
      .map(({ occurrence_id, participant_id }) => `${occurrence_id} ${participant_id}`),
  );
  const comers = ({ id, group_id }: ClassOccurrence) =>
    members(world, group_id).filter((childId) => !away.has(`${id} ${childId}`));
  for (const occurrence of held.slice(-24)) {
    // Children leave a minute apart: the first 2 minutes after the end, the fourth 5 minutes after
    // it.
    for (const [place, childId] of comers(occurrence).entries()) {
      collect(occurrence, childId, Date.parse(occurrence.end) + minutes(2 + place));
    }
  }
  const mistaken = handoversOf(world)[2];
  if (mistaken)
    annul(world, mistaken, 'Wpis przy niewłaściwym dziecku.', {
      ...reception,
      at: Date.parse(mistaken.created_at) + minutes(3),
    });

  const running = find(world.data.occurrences, seedId('class', 'now'));
  const own = accountOf(world, 'parent').participant_ids;
  const others = comers(running).filter((id) => !own.includes(id));
  // The splice also takes these two out of others, so the code issued below goes to a child still
  // in class. They left 6 and 2 minutes ago.
  for (const [place, childId] of others.splice(0, 2).entries()) {
    const entry = collect(running, childId, now - minutes(6 - 4 * place));
    if (entry && place === 0) entry.note = 'Wyjście przed końcem zajęć, uzgodnione rano.';
  }
  const [expected] = others.flatMap((id) => activePersons(world, id));
  // This actor has no time, so the code runs for four hours from the moment of seeding and is
  // usable at once.
  if (expected) issueCode(world, expected, 'sample', { id: expected.added_by, name: expected.added_by_name ?? '' });
  handoversOf(world).sort((a, b) => b.created_at.localeCompare(a.created_at));
}

export function seedFamilySafety(world: World, seeding: Seeding): void {
  const afternoon = Date.parse(warsawInstant(seeding.today, '15:00'));
  // Gives a moment between 15:00 and 18:00 in Warsaw, counted back by whole days. Each call draws
  // from the shared chance, so adding or moving one shifts later draws.
  const ago: Ago = ({ id, name }, daysAgo) => ({
    id,
    name,
    at: afternoon - days(daysAgo) + minutes(seeding.chance.between(0, 180)),
  });
  const own = accountOf(world, 'parent').participant_ids;
  const children = world.data.participants.filter(({ id }) => !own.includes(id));
  ownFamily(world, ago);
  otherFamilies(world, children, seeding, ago);
  requests(world, children, ago);
  handovers(world, seeding);
}
