/*
 * Turns an exercise into a letter to a group's families and keeps a note of it for their homework
 * list. `letter` only composes the text; `sendHomework` checks, sends and records, in that order,
 * so a refused exercise leaves no trace.
 */
import type { Exercise, TextPair } from '../../../src/training/exercise';
import type { Share } from '../../../src/training/library/api';
import { iso } from '../../clock';
import { type Call, refuse, type Sent } from '../../http';
import { guardians, members } from '../../people';
import { find, textField } from '../../records';
import { sendMessage } from '../messages/paths';
import { homeworkOf } from './state';

const headings = {
  subject: { pl: 'Ćwiczenie domowe', en: 'Home practice' },
  steps: { pl: 'Przebieg', en: 'Steps' },
  safety: { pl: 'Zasady bezpieczeństwa', en: 'Safety rules' },
  equipment: { pl: 'Sprzęt', en: 'Equipment' },
};

function letter(exercise: Exercise, note: string, lang: keyof TextPair) {
  // An empty translation falls back to Polish, so an English letter may hold some Polish lines.
  const say = (pair: TextPair) => pair[lang] || pair.pl;
  // The order here is the order in the letter, and an empty list gets no heading.
  const lists = (['steps', 'safety', 'equipment'] as const)
    .filter((name) => exercise[name].length > 0)
    .map((name) => {
      const lines = exercise[name].map((item, place) => `${name === 'steps' ? `${place + 1}.` : '•'} ${say(item)}`);
      return [`${say(headings[name])}:`, ...lines].join('\n');
    });
  // Empty parts are dropped, so a letter without a note starts with the summary.
  return {
    subject: `${say(headings.subject)}: ${say(exercise.title)}`,
    body: [note, say(exercise.summary), ...lists].filter(Boolean).join('\n\n'),
  };
}

/** Writes to a group's families and puts the exercise among their homework. Gives the number of guardians. */
export function sendHomework(call: Call, exercise: Exercise, sent: Sent<Share>): number {
  const world = call.get('world');
  if (!exercise.family_safe) {
    refuse(409, 'NOT_FAMILY_SAFE', 'Wysyłamy tylko ćwiczenia oznaczone jako bezpieczne do wykonania w domu.');
  }
  const { id: group_id } = find(world.data.groups, sent.group_id);
  const note = textField(sent.note, 'note', 0, 600);
  // Any language but 'en' gives a Polish letter.
  sendMessage(call, { group_id, ...letter(exercise, note, sent.lang === 'en' ? 'en' : 'pl') });
  // Put at the front, so that the newest homework comes first.
  homeworkOf(world).unshift({
    exercise_id: exercise.id,
    group_id,
    note,
    shared_by_name: call.get('user').name,
    shared_at: iso(Date.now()),
  });
  return guardians(world, members(world, group_id)).length;
}
