import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { returnTarget } from '../dialogs/layers';
import { Notice } from './Notice';

interface Props {
  error: string;
  notice: string;
  busy: boolean;
  /** Stands beside an error. */
  action?: ComponentChildren;
  /** Follows the notice: the way to what was written. */
  noticeLink?: ComponentChildren;
  /** The notice is a finding, which may be good or bad: it is not drawn as a success. */
  neutral?: boolean;
}

const newsTime = 6000;

/**
 * What became of the last write or load. It follows the page while it is news, since the pressed button may stand far
 * below, and then rests at the top of the screen.
 */
export function ScreenOutcome({ error, notice, busy, action, noticeLink, neutral }: Props) {
  const line = useRef<HTMLDivElement>(null);
  useKeptFocus(line, busy);
  const isNews = useIsNews(notice, busy);

  return (
    <div ref={line} class={error || isNews ? 'outcome is-news' : 'outcome'} tabIndex={-1}>
      {error && (
        <Notice tone="red" live="alert" action={action}>
          {error}
        </Notice>
      )}
      {notice && (
        <Notice tone={neutral ? 'blue' : 'green'} icon={neutral ? 'Info' : 'Check'} live="status">
          {notice}
          {noticeLink && <> {noticeLink}</>}
        </Notice>
      )}
    </div>
  );
}

/** True for some seconds after a notice has come, or a write has begun or ended under it. */
export function useIsNews(notice: unknown, busy: boolean): boolean {
  const [isNews, setNews] = useState(false);
  useLayoutEffect(() => {
    if (!notice) return;
    setNews(true);
    const timer = setTimeout(() => setNews(false), newsTime);
    return () => clearTimeout(timer);
  }, [notice, busy]);
  return isNews;
}

/** A button gives its focus up while it is disabled, and may be gone afterwards: then the outcome takes it. */
export function useKeptFocus(outcome: { readonly current: HTMLElement | null }, busy: boolean) {
  const pressed = useRef<Element | null>(null);
  useLayoutEffect(() => {
    if (busy) {
      pressed.current = returnTarget(document.activeElement, outcome.current);
      return;
    }
    const { current: button } = pressed;
    pressed.current = null;
    if (!button || document.activeElement !== document.body) return;
    const next =
      button instanceof HTMLElement && button.isConnected && !button.matches(':disabled') ? button : outcome.current;
    next?.focus({ preventScroll: true });
  }, [busy]);
}
