import { translate } from '../../ui/translation';
import { closeEverything } from '../back';
import { isPageEnding } from '../session/tabs';
import { isBeingSaved, isOnItsWay, keepLockedFields } from './answered';
import { followTyping, holdsTyped, settleTyped } from './typed';

/** Work that would be lost with the page and does not stand in its fields alone. */
export interface LeaveGuard {
  /** Asks in words of its own, and calls `go` when the person may leave. */
  ask?: (go: () => void) => void;
  /** It is found again on coming back: only a link asks about it, and the closing of the page. */
  kept?: boolean;
}

export interface LeaveQuestion {
  /** What would be lost, where it has a name. */
  subject: string;
  /** What to think of before leaving; "" as soon as nothing would be lost any more. */
  warn: () => string;
  go: () => void;
}

interface Way {
  /** What goes, such as a dialog or a tab's panel; the whole page unless given. */
  place?: Element | null;
  /** A link to another screen. */
  byLink?: boolean;
  /** The session or the page ends with it, so that nothing is found again on coming back. */
  forGood?: boolean;
}

const guards = new Set<LeaveGuard>();
/** Whether something waits that is found again on coming back, but goes with the session. */
const waiting = new Set<() => boolean>();
/** The browser's own question stands in until ours can be drawn. */
let drawQuestion = ({ warn, go }: LeaveQuestion) => {
  if (confirm(warn())) go();
};

export function addGuard(guard: LeaveGuard): () => void {
  guards.add(guard);
  return () => {
    guards.delete(guard);
  };
}

export const askForGood = (isWaiting: () => boolean) => void waiting.add(isWaiting);

/** For the one who draws the question. */
export function answerLeaving(draw: typeof drawQuestion): void {
  drawQuestion = draw;
}

/** How to ask about what would be lost; undefined when nothing would. */
function questionFor({ place, byLink, forGood }: Way): ((go: () => void) => void) | undefined {
  const root = place ?? document.body;
  const guardOf = () => (place ? undefined : [...guards].filter(({ kept }) => byLink || forGood || !kept).at(-1));
  const isNeeded = () =>
    !!guardOf() ||
    (!!forGood && [...waiting].some((isWaiting) => isWaiting())) ||
    holdsTyped(root, place ? isOnItsWay : undefined);
  if (!isNeeded()) return undefined;
  const warn = () => {
    if (!isNeeded()) return '';
    return isBeingSaved(root)
      ? translate('Zapisywanie jeszcze trwa. Jeśli się nie uda, to, co wpisano w formularzu, przepadnie.')
      : translate('To, co wpisano w formularzu, nie zostało zapisane i przepadnie.');
  };
  const askHere = (go: () => void) => {
    const discard = () => {
      settleTyped((field) => root.contains(field));
      go();
    };
    drawQuestion({ subject: root.ariaLabel ?? '', warn, go: discard });
  };
  return guardOf()?.ask ?? askHere;
}

/** Carries on at once, unless typed work would be lost: then the person is asked first. */
export function leave(go: () => void, way: Way = {}): void {
  const ask = questionFor(way);
  if (ask) ask(go);
  else go();
}

type Options = { replace?: boolean };

/** By here come all links, search results and notifications that lead on. A replaced address belongs to the same page. */
export function navigateCarefully(
  navigate: (to: string, options?: Options) => void,
  to: string,
  options?: Options,
): void {
  const target = new URL(to, location.href);
  const isHere = addressOf(target) === addressOf(location);
  if (isHere || options?.replace) {
    navigate(to, options);
    return;
  }
  // Handlers run within the press, so the browser still names it.
  const pressed = globalThis.event?.target;
  const isLink = pressed instanceof Element && !!pressed.closest('a[href]');
  leave(() => navigate(to, options), { byLink: isLink && target.pathname !== location.pathname });
}

const addressOf = ({ pathname, search }: URL | Location) => pathname + search;

/** Browsers that do not tell the place among the tab's pages are taken to go back only. */
const pageNow = () => ({
  address: addressOf(location),
  href: location.href,
  state: history.state,
  place: globalThis.navigation?.currentEntry?.index ?? 0,
});

/** Called once, before the router begins to listen. */
export function watchLeaving(): void {
  followTyping();
  keepLockedFields();

  let here = pageNow();
  let isAnswered = false;
  const noteAddress = () => {
    here = pageNow();
  };
  const onMove = (event: Event) => {
    const ask = isAnswered || here.address === addressOf(location) ? undefined : questionFor({});
    isAnswered = false;
    if (!ask) return noteAddress();
    // The browser has gone already. With the page's address put back nobody notices, and the way on is one step back.
    event.stopImmediatePropagation();
    const forward = Math.max(pageNow().place - here.place, 0);
    history.pushState(here.state, '', here.href);
    // Whoever went forward has the page itself behind them still: there, what lies before and after it is in order.
    if (forward) history.go(-forward - 1);
    ask(() => {
      isAnswered = true;
      // The move may lead to the same section, which takes nothing away by itself.
      closeEverything();
      history.go(forward || -1);
    });
  };
  window.addEventListener('popstate', onMove, true);
  // The router tells of these two by events of its own.
  for (const name of ['pushState', 'replaceState']) window.addEventListener(name, noteAddress);

  window.addEventListener('beforeunload', (event) => {
    if (isPageEnding() || !questionFor({ forGood: true })) return;
    event.preventDefault();
    event.returnValue = '';
  });
}
