/*
 * Plays sequences of typing and choosing against fillIn and compares the form at the end. Every
 * row of the table gives a title, the starting form, the steps and the expected form, and play
 * carries the state from step to step.
 */
import { expect, test } from 'vitest';
import { type Filled, fillIn } from './fill-in';

interface Form {
  room: string;
  hour?: string | null;
  notify?: boolean;
}

const swimming = { room: 'Basen', hour: '15:15' };
const judo = { room: 'Mata', hour: '16:15' };
/**
 * What clearing the choice brings: empty texts for both fields, rather than leaving them out.
 */
const nothing = { room: '', hour: '' };

type Step = Partial<Form> | [brought: Partial<Form>];

/** What stands in the form after each of these: a choice is an array, anything else was typed. */
function play(start: Form, steps: Step[]): Form {
  // Nothing counts as filled at first, so whatever the starting form holds is treated as typed.
  let state: Filled<Form> = { form: start, filled: {} };
  for (const step of steps) {
    // Typing changes the form but leaves the record of filled values alone, so the next choice can
    // tell the two apart. After swimming fills 15:15 and 15:30 is typed, judo changes the room to
    // Mata and 15:30 stays.
    state = Array.isArray(step) ? fillIn(state, step[0]) : { ...state, form: { ...state.form, ...step } };
  }
  return state.form;
}

test.each<[string, Form, Step[], Form]>([
  ['a choice fills what is empty', { room: '', hour: null }, [[swimming]], swimming],
  ['another one replaces it', { room: '' }, [[swimming], [judo]], judo],
  ['no choice takes it away', { room: '' }, [[swimming], [nothing]], nothing],
  ['what was typed before stays', { room: 'Hala' }, [[swimming], [judo]], { room: 'Hala', hour: '16:15' }],
  [
    'and what was typed over it',
    { room: '' },
    [[swimming], { hour: '15:30' }, [judo]],
    { room: 'Mata', hour: '15:30' },
  ],
  [
    'no choice takes nothing typed',
    { room: '' },
    [[swimming], { hour: '15:30' }, [nothing]],
    { room: '', hour: '15:30' },
  ],
  [
    'what was typed just as the choice has it',
    { room: 'Basen' },
    [[swimming], [judo]],
    { room: 'Basen', hour: '16:15' },
  ],
  [
    'a mis-tap leaves no trace',
    { room: '' },
    [[swimming], { hour: '15:30' }, [judo], [swimming]],
    { room: 'Basen', hour: '15:30' },
  ],
  ['an emptied field is filled again', { room: '' }, [[swimming], { room: '' }, [judo]], judo],
  [
    'a choice leaves what it does not speak of',
    { room: '' },
    [[swimming], [{ hour: '17:00' }]],
    { room: 'Basen', hour: '17:00' },
  ],
  [
    'a box that was unticked stays so',
    { room: '' },
    [[{ notify: true }], { notify: false }, [{ notify: true }]],
    { room: '', notify: false },
  ],
  [
    'a box follows',
    { room: '' },
    [[{ notify: true }], [{ notify: false }], [{ notify: true }]],
    { room: '', notify: true },
  ],
])('%s', (_, start, steps, form) => expect(play(start, steps)).toEqual(form));
