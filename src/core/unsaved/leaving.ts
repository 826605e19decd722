import { useLayoutEffect } from 'preact/hooks';
import { translate } from '../../ui/translation';
import { closeEverything } from '../back';
import { pressNow } from '../events';
import { useLatest } from '../hooks/latest';
import { isPageEnding } from '../session/tabs';
import { isAsked, isBeingSaved, isOnItsWay, keepLockedFields, noteAsked } from './being-saved';
import { followTyping, holdsTyped, settleTyped } from './typed';

/** Asks before something is left, and calls `go` when the person may go on. */
type Ask = (go: () => void) => void;

export interface LeaveQuestion {
  /** What would be lost, where it has a name. */
  subject: string;
  /** What would be lost, maybe only if its save fails; "" as soon as nothing would be any more. */
  atStake: () => 'typed' | 'sent' | '';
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

/** Each tells whether it minds a way out, and may bring a question of its own. */
export const guards = new Set<(way: Way) => Ask | boolean | undefined>();
/** The browser's own question stands in until ours can be drawn. */
let drawQuestion = ({ go }: LeaveQuestion) => {
  if (confirm(translate('To, co wpisano w formularzu, nie zostało zapisane i przepadnie.'))) go();
};

/**
 * Has the person asked before the page is left, whichever way, while `active`. Only for work that the fields on the page
 * do not show: what is typed into them is asked about without it. With `ask`, in words of its own, it is for what is found
 * again on coming back: then only a link asks, unless told otherwise, and the closing of the page.
 */
export function useLeaveGuard(active: boolean, ask?: Ask, mindsLinks = true): void {
  const latest = useLatest({ ask, mindsLinks });
  // Before anything else can happen, such as the way back right after the first letter.
  useLayoutEffect(() => {
    if (!active) return;
    const guard = ({ byLink, forGood }: Way) => {
      const { ask, mindsLinks } = latest.current;
      return !ask || ((forGood || (byLink && mindsLinks)) && ask);
    };
    guards.add(guard);
    return () => void guards.delete(guard);
  }, [active]);
}

/** For the one who draws the question. */
export function askOnLeaving(draw: typeof drawQuestion): void {
  drawQuestion = draw;
}

/** How to ask about what would be lost; undefined when nothing would. */
function questionFor(way: Way): Ask | undefined {
  const root = way.place ?? document.body;
  const minding = () => (way.place ? [] : [...guards].map((guard) => guard(way)).filter(Boolean));
  const isNeeded = (isSafe?: (element: Element) => boolean) => minding().length > 0 || holdsTyped(root, isSafe);
  // During one save, one question is enough.
  if (!isNeeded(way.forGood ? undefined : isAsked)) return undefined;
  const atStake = () => {
    if (!isNeeded()) return '';
    return isBeingSaved(root) && !holdsTyped(root, isOnItsWay) ? 'sent' : 'typed';
  };
  const askHere = (go: () => void) => {
    noteAsked(root);
    const discard = () => {
      settleTyped((field) => root.contains(field));
      go();
    };
    drawQuestion({ subject: root.ariaLabel ?? '', atStake, go: discard });
  };
  return minding().find((one) => typeof one === 'function') ?? askHere;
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
  const isLink = !!pressNow().control?.closest('a[href]');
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
