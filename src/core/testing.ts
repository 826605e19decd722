import { type ComponentChild, createElement, render } from 'preact';
import { act } from 'preact/test-utils';
import { vi } from 'vitest';

/** Stands in for the browser's page in tests of what runs without being drawn. */
export function playPage() {
  const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
  const host = { onLine: true };
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', page);
  vi.stubGlobal('navigator', host);
  return {
    show(visible: boolean) {
      page.visibilityState = visible ? 'visible' : 'hidden';
      page.dispatchEvent(new Event('visibilitychange'));
    },
    connect(online: boolean) {
      host.onLine = online;
      window.dispatchEvent(new Event(online ? 'online' : 'offline'));
    },
  };
}

/** Runs a hook as a screen would that draws nothing. */
export function renderHook<Result, Props = void>(hook: (props: Props) => Result, props?: NoInfer<Props>) {
  const root = {} as Element;
  const latest = { current: undefined as Result };
  const Screen = ({ props }: { props: Props }): ComponentChild => {
    latest.current = hook(props);
    return null;
  };
  const draw = (props: Props) => act(() => render(createElement(Screen, { props }), root));
  void draw(props as Props);
  return {
    result: latest as { readonly current: Result },
    change: draw,
    close: () => act(() => render(null, root)),
  };
}
