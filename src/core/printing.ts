import { pauseLiveStream } from './live';
import { isNative } from './platform';

/** What needs a printer is left out where there is no printing. */
export function canPrint(): boolean {
  return !isNative && typeof globalThis.print === 'function';
}

const moment = 1000;

/**
 * Opens the browser's print dialog and calls `onDone` once the person is back on the page: until then the browser may
 * still draw from it. What it gives ends the waiting without `onDone`. All printing goes this way.
 */
export function printPage(onDone = () => {}): () => void {
  let isOver = false;
  const noticeEnd = () => {
    isOver = true;
  };
  window.addEventListener('afterprint', noticeEnd);
  // Safari opens its dialog only once it reads no answer. The live stream, which never ends, resumes with the dialog.
  pauseLiveStream();
  try {
    window.print();
  } catch {
    // A blocked dialog leaves nothing to wait for.
    isOver = true;
  }
  window.removeEventListener('afterprint', noticeEnd);

  // Safari goes on at once, with its dialog open, and may say that it has printed before it has.
  const signs = ['pointerdown', 'keydown'];
  const capture = { capture: true };
  const begunAt = Date.now();
  const stop = () => {
    for (const sign of signs) window.removeEventListener(sign, finish, capture);
  };
  const finish = () => {
    // The other half of a double press, or a key that is still held.
    if (Date.now() - begunAt < moment) return;
    stop();
    onDone();
  };
  if (isOver) onDone();
  else for (const sign of signs) window.addEventListener(sign, finish, capture);
  return stop;
}
