import { useLayoutEffect } from 'preact/hooks';
import { translate } from '../../ui/translation';
import { closeEverything } from '../back';
import { pressNow } from '../events';
import { useLatest } from '../hooks/latest';
import { isPageEnding } from '../session/tabs';
import { isAsked, isBeingSaved, isSent, keepLockedFields, noteAsked } from './being-saved';
import { followTyping, holdsTyped, settleTyped } from './typed';

/** Asks before something is left, and calls `go` when the person may go on. */
type Ask = (go: () => void) => void;

export interface LeaveQuestion {
  /** What would be lost, where it has a name. */
  subject: string;
  /** What would be lost: what was typed or, only if its save fails, what was sent. "" once it has been saved. */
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
 * Has the person asked before the page is left, whichever way, while `active`. For work that no field shows, such as the
 * invoices chosen for a transfer: typed text is asked about without it. An attendance list asks in words of its own (`ask`),
 * and its marks are still there on coming back: so only the page's end asks and, while `mindsLinks`, a link elsewhere.
 */
export function useLeaveGuard(active: boolean, ask?: Ask, mindsLinks = true): void {
  const latest = useLatest({ ask, mindsLinks });
  // At once: somebody may go back right after the first change.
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

export function askOnLeaving(draw: typeof drawQuestion): void {
  drawQuestion = draw;
}

/** How to ask about what would be lost; undefined when nothing would. */
function questionFor(way: Way): Ask | undefined {
  const place = way.place ?? document.body;
  // The guards speak for the page, not for a dialog or tab in it.
  const minding = () => (way.place ? [] : [...guards].map((guard) => guard(way)).filter(Boolean));
  // Whoever has closed a dialog while it was being saved is not asked about it again on leaving the page.
  if (!minding().length && !holdsTyped(place, way.forGood ? undefined : isAsked)) return undefined;
  const atStake = () => {
    if (!minding().length && !holdsTyped(place)) return '';
    return isBeingSaved(place) && !holdsTyped(place, isSent) ? 'sent' : 'typed';
  };
  const askHere = (go: () => void) => {
    noteAsked(place);
    const discard = () => {
      settleTyped((field) => place.contains(field));
      go();
    };
    drawQuestion({ subject: place.ariaLabel ?? '', atStake, go: discard });
  };
  const ownAsk = minding().find((one) => typeof one === 'function');
  // Whoever has saved the list may still lose something else.
  return ownAsk ? (go) => ownAsk(() => leave(go, way)) : askHere;
}

/** Carries on at once, unless typed work would be lost: then the person is asked first. */
export function leave(go: () => void, way: Way = {}): void {
  const ask = questionFor(way);
  if (ask) ask(go);
  else go();
}

type Options = { replace?: boolean };

/** All links, search results and notifications lead on by this way. A replaced address belongs to the same page. */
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
  const isElsewhere = target.pathname !== location.pathname;
  const go = () => {
    // Another section takes its dialogs along, and coming back opens again what the address names.
    if (!isElsewhere) closeEverything();
    navigate(to, options);
  };
  leave(go, { byLink: isLink && isElsewhere });
}

const addressOf = ({ pathname, search }: URL | Location) => pathname + search;

/** Without `navigation`, an older browser tells no place among the tab's pages: it is taken to go back only. */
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
    // The address has changed already. The page's own is put on top of it, so that going on means going back once.
    event.stopImmediatePropagation();
    const forward = Math.max(pageNow().place - here.place, 0);
    history.pushState(here.state, '', here.href);
    // After a step forward the page's own entry still lies behind, with the right pages before and after it.
    if (forward) history.go(-forward - 1);
    ask(() => {
      isAnswered = true;
      // A move within the same section would leave its open dialog standing.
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
