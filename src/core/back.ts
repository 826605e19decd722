import { isNative } from './platform';

/** What lies over the page, the topmost last. The back button of a phone closes it before it leads to another page. */
const open: (() => void)[] = [];
let watcher: CloseWatcher | undefined;
/** Set while what the button has closed is taken away. */
let closing: ReturnType<typeof setTimeout> | undefined;

/** Lets the back button call `close` while nothing else has opened above. Gives the end of that. */
export function closeOnBack(close: () => void): () => void {
  open.push(close);
  watchBrowser();
  return () => {
    open.splice(open.indexOf(close), 1);
    if (open.length) return;
    watcher?.destroy();
    watcher = undefined;
  };
}

/** Closes the topmost thing; false when nothing lies over the page. */
export function closeTopmost(): boolean {
  const close = open.at(-1);
  if (close) closing = setTimeout(() => (closing = undefined));
  close?.();
  return close !== undefined;
}

/** What is locked by a step under way stays. */
export function closeEverything(): void {
  for (const close of [...open].reverse()) close();
}

/** The phone's own button raises no event in the page. */
export const isGoingBack = () => closing !== undefined;

/** Browsers on Android ask a watcher before they go back, and each watcher only once. */
function watchBrowser() {
  if (watcher || !open.length || isNative || !('CloseWatcher' in window)) return;
  watcher = new CloseWatcher();
  watcher.onclose = () => {
    watcher = undefined;
    closeTopmost();
    watchBrowser();
  };
}
