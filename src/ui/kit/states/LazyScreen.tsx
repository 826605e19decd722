import type { ComponentType, VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorState } from './ErrorState';
import { LoadingState } from './LoadingState';

export type ScreenLoader<Props> = () => Promise<ComponentType<Props>>;

type LazyScreen<Props> = ComponentType<Props> & {
  /** Fetches the screen ahead, so that its first drawing is already whole. */
  preload: () => Promise<void>;
};

/** Stands in the place of what could not be fetched. */
export function CodeFailure() {
  return (
    <ErrorState
      title={translate('Nie udało się otworzyć tego widoku.')}
      text={translate('Sprawdź połączenie z internetem i wczytaj stronę ponownie.')}
      retryLabel={translate('Wczytaj ponownie')}
      onRetry={() => window.location.reload()}
    />
  );
}

/** A screen that is fetched when it is first drawn: `lazyScreen(() => import('./Page').then((m) => m.Page))`. */
export function lazyScreen<Props extends object>(
  load: ScreenLoader<Props>,
  waiting: () => VNode | null = () => <LoadingState />,
) {
  return lazyComponent(load, waiting);
}

/** The same for a part of a screen that takes no place until it is there. */
export function lazyCard<Props extends object>(load: ScreenLoader<Props>) {
  return lazyComponent(load, () => null);
}

/**
 * `waiting` stands in its place until the code is there. One that cannot be fetched (the connection broke, or a new
 * version replaced the files) offers to load the page again, one that throws offers a retry; `around` frames both.
 */
export function lazyComponent<Props extends object>(
  load: ScreenLoader<Props>,
  waiting: () => VNode | null,
  around: (failure: VNode, props: Props) => VNode = (failure) => failure,
): LazyScreen<Props> {
  let Screen: ComponentType<Props> | undefined;
  const preload = async () => {
    Screen ??= await load();
  };

  function Lazy(props: Props) {
    const [failed, setFailed] = useState(false);
    // What is drawn, because the screen can arrive between the first drawing and the effect.
    const [Shown, show] = useState(() => Screen);
    useEffect(() => {
      if (Shown) return;
      let open = true;
      preload().then(
        () => open && show(() => Screen),
        () => open && setFailed(true),
      );
      return () => {
        open = false;
      };
    }, []);

    if (Shown) {
      return (
        <ErrorBoundary around={(failure) => around(failure, props)}>
          <Shown {...props} />
        </ErrorBoundary>
      );
    }
    if (!failed) return waiting();
    return around(<CodeFailure />, props);
  }

  return Object.assign(Lazy, { preload });
}
