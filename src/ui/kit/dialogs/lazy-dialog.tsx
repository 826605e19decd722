import { translate } from '../../translation';
import { lazyComponent, type ScreenLoader } from '../states/LazyScreen';
import { Modal } from './Modal';

/** A dialog whose code is fetched when it is first opened. Its failure stands in a dialog too, and can be closed. */
export function lazyDialog<Props extends { onClose: () => void }>(load: ScreenLoader<Props>) {
  return lazyComponent(
    load,
    () => null,
    (failure, { onClose }) => (
      <Modal narrow title={translate('Coś poszło nie tak')} onClose={onClose}>
        <div class="modal-body">{failure}</div>
      </Modal>
    ),
  );
}
