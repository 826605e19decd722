/*
 * Plays a person who types into fields and a program that saves them, and asks after each step
 * whether something would be lost. One event target serves as both document and window, and the
 * fields are plain objects sent along as the targets of its events. Each test starts with newly
 * loaded modules, because the changes are remembered in module state.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/** As much of a field as is looked at. */
class Field {
  isConnected = true;
  inputMode = '';
  autocomplete = '';
  checked = false;
  constructor(
    readonly type: string,
    public value = '',
    private isKept = false,
  ) {}
  /**
   * Asked with two selectors: the list of field tags, which every field here meets, and the
   * exceptions, which name data-kept and which only a kept field meets.
   */
  matches(selector: string) {
    return this.isKept || !selector.includes('[data-kept]');
  }
  /** Each stands in a form of a dialog. */
  closest() {
    return this;
  }
}

async function start() {
  const page = new EventTarget();
  // A target counts as a field only if it is an instance of Element.
  vi.stubGlobal('Element', Field);
  vi.stubGlobal('document', page);
  vi.stubGlobal('window', page);
  vi.resetModules();
  const { followTyping, holdsTypedWork } = await import('./typed-work');
  // Imported after the reset as well, so that raise reaches the same copy of the events module on
  // which the tracker listens.
  const { raise } = await import('./events');
  followTyping();
  // dispatchEvent would name the page as the target; an own property on the event hides that and
  // names the field.
  const happens = (type: string, target: Field) =>
    page.dispatchEvent(Object.defineProperty(new Event(type), 'target', { value: target }));
  return {
    isAsked: () => holdsTypedWork({ contains: () => true } as unknown as Node),
    write: (body: unknown, answer: Promise<unknown>) => raise('orva-write', { body, answer }),
    /** The person goes to the field and puts something in. */
    enter(field: Field, value: string | boolean) {
      // Has to come before the value changes, for it records what the field held until then.
      happens('focusin', field);
      Object.assign(field, typeof value === 'string' ? { value } : { checked: value });
      happens('input', field);
    },
  };
}

let program: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  program = await start();
});

const line = () => new Field('text');

// Only the first change of a field sets its safe value: after Ala, Ola, Ala that is still Ala, so
// nothing is lost. Amounts and boxes are no text and count only when more than one of them in a
// form has changed.
test.each<[string, [Field, ...(string | boolean)[]][], boolean]>([
  ['nothing was touched', [], false],
  ['a text was typed', [[new Field('textarea'), 'Zabierz wodę']], true],
  ['it was taken back', [[new Field('text', 'Ala'), 'Ola', 'Ala']], false],
  ['it waits there for the next visit', [[new Field('textarea', '', true), 'Zabierz wodę']], false],
  ['one amount was typed', [[new Field('number'), '150']], false],
  ['one box was ticked', [[new Field('checkbox'), true]], false],
  ['several were', [1, 2].map(() => [new Field('checkbox'), true]), true],
])('%s', (_, changes, isAsked) => {
  for (const [field, ...values] of changes) for (const value of values) program.enter(field, value);
  expect(program.isAsked()).toBe(isAsked);
});

test('what is being saved, and what has been, is not lost; what was typed since is', async () => {
  const field = line();
  program.enter(field, 'Zabierz  "wodę"');
  let answer = () => {};
  // Both texts come down to the same letters, since blanks, quotes and the backslashes that JSON
  // adds are dropped before they are compared.
  program.write({ text: 'Zabierz "wodę"' }, new Promise<void>((done) => (answer = done)));
  expect(program.isAsked()).toBe(false);
  answer();
  await vi.waitFor(() => expect(program.isAsked()).toBe(false));
  // As the server has it.
  field.value = 'Zabierz "wodę"';
  expect(program.isAsked()).toBe(false);
  program.enter(field, 'Zabierz "wodę" i buty');
  expect(program.isAsked()).toBe(true);
});

test('a field that shows another record once its text has been saved is nobody’s work', async () => {
  const field = line();
  program.enter(field, 'Turniej wiosenny, grupa 1');
  program.write({ name: 'Turniej wiosenny, grupa 1' }, Promise.resolve());
  // Lets the answer's callbacks run, which drop the field from the changes. Three of the four
  // typed words are still there in the next record, so the comparison of words alone would take it
  // for the person's text.
  await new Promise((done) => setTimeout(done));
  field.value = 'Turniej wiosenny, grupa 2';
  expect(program.isAsked()).toBe(false);
});

test('a write that fails, hangs or carries something else saves nothing', async () => {
  program.enter(line(), 'Zabierz wodę');
  program.write({ text: 'Inny tekst' }, Promise.resolve());
  expect(program.isAsked()).toBe(true);

  vi.useFakeTimers();
  program.write({ text: 'Zabierz wodę' }, new Promise(() => {}));
  // Longer than the 2000 ms for which a text without an answer passes for saved.
  vi.advanceTimersByTime(3000);
  expect(program.isAsked()).toBe(true);
  vi.useRealTimers();

  program.write({ text: 'Zabierz wodę' }, Promise.reject(new Error('Refused')));
  // Until the refusal has been handled, the text still counts as under way and the answer is
  // false, hence the wait.
  await vi.waitFor(() => expect(program.isAsked()).toBe(true));
});

// More than half of the typed words must still be there: with another name six of eight are, with
// the other message none.
test('a text stays the person’s when the program exchanges a name in it, not when it puts in another record', () => {
  const field = new Field('textarea', 'Zaległość: Anna Nowak');
  program.enter(field, 'Prosimy o wpłatę do piątku. Zaległość: Anna Nowak');
  field.value = 'Prosimy o wpłatę do piątku. Zaległość: Jan Lis';
  expect(program.isAsked()).toBe(true);
  field.value = 'Dziękujemy za udział w turnieju';
  expect(program.isAsked()).toBe(false);
});
