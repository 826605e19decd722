import { lazyComponent, type ScreenLoader } from '../states/LazyScreen';
import { FailedDialog } from './DialogBoundary';

/** A dialog whose code is fetched when it is first opened. Its failure stands in a dialog too, and can be closed. */
export function lazyDialog<Props extends { onClose: () => void }>(load: ScreenLoader<Props>) {
  return lazyComponent(
    load,
    () => null,
    (failure, { onClose }) => <FailedDialog onClose={onClose}>{failure}</FailedDialog>,
  );
}
