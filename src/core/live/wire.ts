/**
 * Reads a text event stream piece by piece, wherever the pieces were cut, and hands on each complete event with its
 * name and data.
 */
export function eventStreamParser(dispatch: (name: string, data: string) => void): (chunk: string) => void {
  let buffer = '';
  let name = '';
  let data: string[] = [];

  function takeLine(line: string) {
    if (line === '') {
      const event = { name: name || 'message', data };
      name = '';
      data = [];
      if (event.data.length) dispatch(event.name, event.data.join('\n'));
      return;
    }
    // A comment begins with the colon and so has a field name that nobody reads.
    const colon = line.indexOf(':');
    const field = colon < 0 ? line : line.slice(0, colon);
    const value = colon < 0 ? '' : line.slice(colon + 1).replace(/^ /, '');
    if (field === 'event') name = value;
    if (field === 'data') data.push(value);
  }

  return (chunk) => {
    buffer += chunk;
    // A CR at the very end waits: the LF that belongs to it may come with the next piece.
    const lines = buffer.split(/\r\n|\n|\r(?!$)/);
    buffer = lines.pop() ?? '';
    for (const line of lines) takeLine(line);
  };
}
