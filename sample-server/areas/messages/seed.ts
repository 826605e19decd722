/*
 * Turns the written stories into stored conversations and adds one of 500 messages when the
 * seeding is large. Names in a story are resolved to accounts, groups and files, while ids are
 * derived from subjects, positions and file names. The sample accounts, participants and groups
 * therefore have to exist before it runs. A guardian's account may be added to the world on the
 * way.
 */
import { readFileSync } from 'node:fs';
import type { Seeding } from '../../area';
import { addDays, iso, minutes, warsawInstant } from '../../clock';
import { makePdf } from '../../pdf';
import { guardians, members } from '../../people';
import { find } from '../../records';
import { accountOf, makeAccount, signInName } from '../../seed/accounts';
import { groupNamed } from '../../seed/club';
import { motherOf } from '../../seed/names';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { makeAttachment } from './attachments';
import { groupCircle } from './people';
import { type Conversation, conversationsOf, type StoredAttachment, type StoredMessage } from './state';
import { type Line, type Story, stories } from './stories';

export function seedMessages(world: World, seeding: Seeding): void {
  const told = seeding.isLarge ? [...stories, longStory()] : stories;
  conversationsOf(world).push(...told.map((story) => conversation(world, story, seeding)));
}

/** Years of small talk between the sample instructor and parent. */
function longStory(): Story {
  // Borrows the lines of direct stories whose first person is the sample instructor. Where
  // `between` is a group's name, `[0]` is only its first letter, so group stories never match.
  const said = stories.flatMap(({ between, lines }) => (between[0] === 'instructor' ? lines : []));
  const lines = Array.from({ length: 500 }, (_, index): Line => {
    const { from, body } = said[index % said.length] as Line;
    // Minutes before now, shrinking with the index to keep the oldest first: index 0 lies 550,000
    // minutes back, index 499 only 1,100. Indexes 0, 6, 12 and so on carry a photo.
    return { from, body, at: (500 - index) * 1100, files: index % 6 ? [] : ['sport'] };
  });
  return { subject: 'Dziennik treningów', between: ['instructor', 'parent'], lines };
}

/** A child of the group outside the sample parent's family, and its guardian, who gets an account if there is none. */
function otherFamily(world: World, groupName: string) {
  const own = accountOf(world, 'parent').participant_ids;
  // Leaving out the sample parent's own children makes sure that the story's guardian is somebody
  // else.
  const child = find(
    world.data.participants,
    members(world, groupNamed(world, groupName)).find((id) => !own.includes(id)),
  );
  if (guardians(world, [child.id]).length === 0) {
    const name = motherOf(child);
    // Children with the same email and phone are treated as siblings and share the one new
    // account.
    const siblings = world.data.participants.filter((one) => one.email === child.email && one.phone === child.phone);
    world.accounts.push({
      ...makeAccount(signInName(name), name, 'parent'),
      participant_ids: siblings.map(({ id }) => id),
    });
  }
  // The guardians are asked for again, since the account may have been added just above. Only the
  // first word of the child's name is kept for the texts.
  return { child: child.name.split(' ')[0] as string, guardian: guardians(world, [child.id])[0] as string };
}

function attachment(senderId: string, name: string, id: string): StoredAttachment {
  // Builds an ordinary PDF attachment through a second call and flags it; the message still lists
  // the file, but a download is answered as not found.
  if (name === 'removed') return { ...attachment(senderId, 'Wniosek.pdf', id), removed: true };
  if (name.endsWith('.pdf')) {
    return makeAttachment(senderId, name, makePdf([name.replace('.pdf', ''), 'Klub Zielony Latawiec']), id);
  }
  const photo = readFileSync(new URL(`../../../public/assets/photos/${name}-960.webp`, import.meta.url));
  // The first three hexadecimal digits of the id make a camera-like number from 1000 to 5095:
  // `1a4` is 420 and gives `IMG_1420.webp`.
  return makeAttachment(senderId, `IMG_${Number.parseInt(id.slice(0, 3), 16) + 1000}.webp`, photo, id);
}

function conversation(world: World, story: Story, { now, today }: Seeding): Conversation {
  const family = story.family ? otherFamily(world, story.family) : undefined;
  const idOf = (name: string) => (name === 'guardian' && family ? family.guardian : accountOf(world, name).id);
  // A line without text gets an empty body. Only the first `{child}` in a text is replaced.
  const fill = (text = '') => text.replace('{child}', family?.child ?? '');
  const { between } = story;
  const group_id = typeof between === 'string' ? groupNamed(world, between) : null;
  // A group's story names no people, so its writers are collected from the lines. They come before
  // the group's circle among the members, which puts the writer of the first line in first place.
  const writers = typeof between === 'string' ? story.lines.map(({ from }) => from) : between;
  const member_ids = [...new Set([...writers.map(idOf), ...(group_id ? groupCircle(world, group_id) : [])])];

  const messages = story.lines.map(({ from, to, at, body, files = [], unread }, index): StoredMessage => {
    const id = seedId('message', `${story.subject} ${index}`);
    const sender_id = idOf(from);
    // Without `to`, a line reaches all members but its writer. In a story between two that leaves
    // one person, who then becomes the `recipient_id` as well: a line from `admin` to `instructor`
    // has just the instructor here.
    const audience = to ? [idOf(to)] : member_ids.filter((member) => member !== sender_id);
    return {
      id,
      sender_id,
      recipient_id: group_id && !to ? null : (audience[0] as string),
      audience,
      read_by: unread ? [] : [...audience],
      body: fill(body),
      attachments: files.map((name) => attachment(sender_id, name, seedId('attachment', `${id} ${name}`))),
      created_at: typeof at === 'number' ? iso(now - minutes(at)) : warsawInstant(addDays(today, -at[0]), at[1]),
    };
  });
  const archived_by = (story.archivedBy ?? []).map(idOf);
  return {
    id: seedId('conversation', story.subject),
    subject: fill(story.subject),
    group_id,
    member_ids,
    archived_by,
    messages,
  };
}
