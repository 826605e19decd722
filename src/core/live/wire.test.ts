/*
 * Feeds the event stream parser texts cut at different places and compares the events that come
 * out. Each case states one rule of the format, and the result must not depend on the cuts.
 */
import { expect, test } from 'vitest';
import { eventStreamParser } from './wire';

function read(...chunks: string[]) {
  const events: [name: string, data: string][] = [];
  const feed = eventStreamParser((name, data) => events.push([name, data]));
  for (const chunk of chunks) feed(chunk);
  return events;
}

// In the case about spaces, `data:  x: y` loses one of its two spaces, and a bare `data` adds an
// empty line, hence the final line end.
test.each([
  {
    rule: 'takes any line end',
    text: 'event: a\r\ndata: 1\r\n\r\ndata: 2\r\rdata: 3\n\n',
    events: [
      ['a', '1'],
      ['message', '2'],
      ['message', '3'],
    ],
  },
  { rule: 'joins the lines of one event', text: 'data: {"a":\ndata: 1}\n\n', events: [['message', '{"a":\n1}']] },
  { rule: 'removes one space only', text: 'data:  x: y\ndata:z\ndata\n\n', events: [['message', ' x: y\nz\n']] },
  {
    rule: 'skips comments and other fields',
    text: ': hello\nid: 7\nretry: 5\ndata: 1\n\n',
    events: [['message', '1']],
  },
  { rule: 'forgets the name of an event without data', text: 'event: a\n\ndata: 1\n\n', events: [['message', '1']] },
  { rule: 'drops an unfinished event', text: 'data: 1\n\ndata: 2\n', events: [['message', '1']] },
])('$rule, wherever the text is cut', ({ text, events }) => {
  // One more comment shows events whose last line end waits for what follows it.
  const whole = `${text}:\n`;
  // A cut between CR and LF is the delicate one: read as two line ends, they would make an empty
  // line, and `event: a` would lose its name before its data came.
  for (let cut = 0; cut <= whole.length; cut++) expect(read(whole.slice(0, cut), whole.slice(cut))).toEqual(events);
  expect(read(...whole)).toEqual(events);
});
