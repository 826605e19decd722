import { apiPath } from '../../core/api';
import { useAction } from '../../core/hooks';
import type { BootstrapData, OrganizationDocument } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { Button, Modal, Pill } from '../../ui';
import { translate } from '../../ui/translation';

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
  const accepted = data.acceptances?.some(
    ({ document_id, document_version }) => document_id === document.id && document_version === document.version,
  );
  const accept = async () => {
    const done = await action.run(() => act(apiPath`/documents/${document.id}/accept`, { version: document.version }));
    if (done) onClose();
  };
  return (
    <Modal title={document.name} onClose={onClose}>
      <div class="modal-body">
        <p class="res-text">{document.body}</p>
        <div class="modal-actions">
          {accepted ? (
            <Pill tone="green">{translate('Zaakceptowano tę wersję')}</Pill>
          ) : (
            <Button type="button" busy={!!action.busy} onClick={accept}>
              {translate('Akceptuję dokument (wersja {0})', document.version)}
            </Button>
          )}
        </div>
      </div>
    </Modal>
  );
}
