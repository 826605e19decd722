/*
 * Shows the text of a document and, until its present version is accepted, a form whose submit
 * sends the acceptance through acceptDocument. On each render isAccepted is asked of the shared
 * data and chooses between the plain window and the form.
 */
import { useAction } from '../../core/hooks';
import type { BootstrapData, OrganizationDocument } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { DialogFoot, FormDialog, Modal, Pill } from '../../ui';
import { translate } from '../../ui/translation';
import { acceptDocument } from './api';
import { isAccepted } from './card-list';

interface Props {
  /** As it stood when the dialog was opened: what is accepted is what was read. */
  document: OrganizationDocument;
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/** A document to read and to accept in its present version. */
export function DocumentDialog({ document, data, act, onClose }: Props) {
  const action = useAction();
  const accept = async () => {
    // Closes only on a truthy result of run; otherwise the dialog stays open with its text.
    if (await action.run(() => acceptDocument(act, document))) onClose();
  };

  const frame = { title: document.name, subject: `${translate('Wersja ')}${document.version}`, onClose };
  const body = <p class="res-text">{document.body}</p>;
  // While the request runs the form stays, even if refreshed data already counts the version as
  // accepted; without the busy check the window could change its shape just before it closes.
  if (isAccepted(document, data) && !action.busy) {
    return (
      <Modal {...frame}>
        <div class="modal-body">{body}</div>
        <DialogFoot>
          <Pill tone="green">{translate('Zaakceptowano tę wersję')}</Pill>
        </DialogFoot>
      </Modal>
    );
  }
  return (
    <FormDialog
      {...frame}
      closableWhileBusy
      submitLabel={translate('Akceptuję dokument (wersja {0})', document.version)}
      busy={!!action.busy}
      onSubmit={accept}
    >
      {body}
    </FormDialog>
  );
}
