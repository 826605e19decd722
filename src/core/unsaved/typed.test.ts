/*
 * Runs typing, locking and leaving together on small doubles of the page, with no real DOM.
 * `start` puts the doubles in place and loads the modules afresh, so no changed field, lock or
 * count of writes passes from one test to the next. Tests then work through `program`: entering
 * notes what a field held before, and pressing locks what is saved and gives the function that
 * settles it. The form of the moment is `unit`, shared by doubles and tests, and it must be set
 * before a field is made.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/** As much of a field as is looked at. */
class Field {
  isConnected = true;
  inputMode = '';
  autocomplete = '';
  checked = false;
  readOnly = false;
  constructor(
    readonly type: string,
    public value = '',
    private isKept = false,
  ) {}
  /**
   * Tells selectors apart by their text: the first is `fields` exactly as typed.ts spells it, and
   * the second is part of the list of what is nobody's loss. If that spelling changed, no double
   * would count as a field.
   */
  matches(selector: string) {
    return selector === 'input, textarea, select' || (this.isKept && selector.includes('[data-kept]'));
  }
  /** Each stands in a form of a dialog. */
  form = unit;
  closest(): unknown {
    return this.form;
  }
}

/** The form, which is its dialog, too. */
class Form extends Field {
  localName = 'form';
  fields: Field[] = [];
  override matches() {
    return false;
  }
  override closest(): Form {
    return this;
  }
  /**
   * `fields` begins with "input"; the other query, for `marks.dirtyFoot`, must find nothing, or
   * the form would count as unsaved without any typing.
   */
  querySelectorAll(selector: string) {
    return selector.startsWith('input') ? this.fields : [];
  }
  contains(field: Field) {
    return field === this || this.fields.includes(field);
  }
}

let unit: Form;

async function start() {
  const page = new EventTarget();
  vi.stubGlobal('Element', Field);
  vi.stubGlobal('KeyboardEvent', class {});
  vi.stubGlobal('document', page);
  vi.stubGlobal('window', page);
  vi.resetModules();
  unit = new Form('form');
  const { followTyping, holdsTyped } = await import('./typed');
  const { isBeingSaved, keepLockedFields, lockBeingSaved } = await import('./being-saved');
  const { askOnLeaving, leave } = await import('./leaving');
  const { raise } = await import('../events');
  followTyping();
  keepLockedFields();
  const happens = (type: string, target: Field) => {
    const event = Object.defineProperty(new Event(type, { cancelable: true }), 'target', { value: target });
    page.dispatchEvent(event);
    return event;
  };
  return {
    happens,
    isAsked: () => holdsTyped(unit as unknown as HTMLElement),
    isBeingSaved: () => isBeingSaved(unit as unknown as HTMLElement),
    write: () => raise('orva-write'),
    /** The person closes the dialog around everything; gives what the question says, or "" when it just closes. */
    close() {
      let atStake = '';
      // The question's `go` is not called, so the person stays and what was typed remains for the
      // next closing. Naming a place keeps the page's guards out.
      askOnLeaving((question) => {
        atStake = question.atStake();
      });
      leave(() => {}, { place: { contains: () => true, querySelectorAll: () => [] } as unknown as Element });
      return atStake;
    },
    /** The person presses something; gives what its answer calls. */
    press(target: Field) {
      vi.stubGlobal('event', { type: 'submit', target });
      const settle = lockBeingSaved();
      vi.stubGlobal('event', undefined);
      return settle;
    },
    /** The person goes to the field and puts something in. */
    enter(field: Field, value: string | boolean) {
      if (!unit.fields.includes(field)) unit.fields.push(field);
      // Comes before the value changes, so that the old one is found. On a second entry the first
      // stays noted: "Ala", "Ola", "Ala" ends as no change.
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

// Fields are made inside functions, since this table is built before `beforeEach` has set `unit`.
test.each<[string, () => [Field, ...(string | boolean)[]][], boolean]>([
  ['nothing was touched', () => [], false],
  ['a text was typed', () => [[new Field('textarea'), 'Zabierz wodę']], true],
  ['it was taken back', () => [[new Field('text', 'Ala'), 'Ola', 'Ala']], false],
  ['it waits there for the next visit', () => [[new Field('textarea', '', true), 'Zabierz wodę']], false],
  ['one amount was typed', () => [[new Field('number'), '150']], false],
  ['one box was ticked', () => [[new Field('checkbox'), true]], false],
  ['several were', () => [1, 2].map(() => [new Field('checkbox'), true]), true],
])('%s', (_, changes, isAsked) => {
  for (const [field, ...values] of changes()) for (const value of values) program.enter(field, value);
  expect(program.isAsked()).toBe(isAsked);
});

test('a form is locked until its press is answered, and what was written is no longer unsaved', () => {
  const [field, tick, colour] = [new Field('text'), new Field('checkbox'), new Field('color')];
  program.enter(field, 'Zabierz wodę.\n');
  program.enter(tick, true);
  program.enter(colour, '#0b7d57');
  const settle = program.press(unit);
  program.write();
  expect([field.readOnly, program.isBeingSaved(), program.isAsked()]).toEqual([true, true, true]);
  for (const choice of [tick, colour]) expect(program.happens('click', choice).defaultPrevented).toBe(true);
  settle(true);
  expect([field.readOnly, program.isBeingSaved(), program.isAsked()]).toEqual([false, false, false]);
  for (const choice of [tick, colour]) expect(program.happens('click', choice).defaultPrevented).toBe(false);
  // As the server has it, or another record's.
  field.value = 'Zabierz wodę';
  expect(program.isAsked()).toBe(false);
  program.enter(field, 'Zabierz wodę i buty');
  expect(program.isAsked()).toBe(true);
});

// The two flags are whether a write set out and whether the press succeeded; only both together
// settle anything, and then only the pressed unit's own fields. The last two rows have both, but
// their unit leaves out the textarea.
test.each<[string, () => Field, boolean, boolean]>([
  ['a refused write', () => unit, true, false],
  ['a press that only asks', () => unit, false, true],
  ['a write from another form', () => new Form('form'), true, true],
  ['a box that acts at once', () => new Field('checkbox'), true, true],
])('%s saves nothing', (_, pressed, writes, isDone) => {
  program.enter(new Field('textarea'), 'Zabierz wodę');
  const settle = program.press(pressed());
  if (writes) program.write();
  settle(isDone);
  expect(program.isAsked()).toBe(true);
});

test('one save asks once before its dialog closes; what is typed beside it asks anew', () => {
  program.enter(new Field('textarea'), 'Zabierz wodę');
  const settle = program.press(unit);
  expect([program.close(), program.close()]).toEqual(['sent', '']);
  // The save under way still holds the old form, which does not contain the new field. So that
  // text is neither sent nor already asked about, and each closing asks.
  unit = new Form('form');
  program.enter(new Field('textarea'), 'I buty');
  expect([program.close(), program.close()]).toEqual(['typed', 'typed']);
  settle(false);
  expect(program.close()).toBe('typed');
});
