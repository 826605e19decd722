import type { ComponentChildren, VNode } from 'preact';
import { useErrorBoundary } from 'preact/hooks';
import { translate } from '../../translation';
import { ErrorState } from './ErrorState';

interface ErrorBoundaryProps {
  /** Puts the error state into a frame of its own. */
  around?: (state: VNode) => VNode;
  children?: ComponentChildren;
}

/** A throw while drawing ends here: what is around keeps working, and a retry begins the children afresh. */
export function ErrorBoundary({ around = (state) => state, children }: ErrorBoundaryProps) {
  // Still reported as uncaught, so that neither a developer nor a test overlooks it.
  const [error, retry] = useErrorBoundary((thrown) => reportError(thrown));
  if (!error) return <>{children}</>;
  return around(
    <ErrorState
      title={translate('Nie udało się otworzyć tego widoku.')}
      text={translate('Spróbuj ponownie. Jeśli to nie pomoże, wczytaj stronę od nowa.')}
      onRetry={retry}
    />,
  );
}
