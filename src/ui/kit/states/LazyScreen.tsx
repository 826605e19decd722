import type { ComponentType, VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { ErrorState } from './ErrorState';

type ScreenLoader<Props> = () => Promise<ComponentType<Props>>;

type LazyScreen<Props> = ComponentType<Props> & {
  /** Fetches the screen ahead, so that its first drawing is already whole. */
  preload: () => Promise<void>;
};

/**
 * A screen whose code is fetched when it is first drawn. `waiting` stands in its place until then; a screen that cannot
 * be fetched (the connection broke, or a new version replaced the files) offers to load the page again.
 */
export function lazyScreen<Props extends object>(load: ScreenLoader<Props>, waiting: () => VNode): LazyScreen<Props> {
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

    if (Shown) return <Shown {...props} />;
    if (!failed) return waiting();
    return (
      <ErrorState
        title={translate('Nie udało się otworzyć tego widoku.')}
        text={translate('Sprawdź połączenie z internetem i wczytaj stronę ponownie.')}
        retryLabel={translate('Wczytaj ponownie')}
        onRetry={() => window.location.reload()}
      />
    );
  }

  return Object.assign(Lazy, { preload });
}
