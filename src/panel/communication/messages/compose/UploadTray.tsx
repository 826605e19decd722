/*
 * Lists the files chosen for a message, each with a thumbnail, its upload state and a button to
 * remove it. The list and its changes belong to the caller's `uploads`; nothing is drawn while it
 * is empty.
 */
import { useObjectUrl } from '../../../../core/hooks';
import { Icon, IconButton, ProgressBar } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { fileSizeText } from '../wording';
import type { UploadItem, UploadList } from './uploads';
import './compose.css';

interface Props {
  uploads: UploadList;
  disabled: boolean;
  /** Several families will see what is sent. */
  toGroup: boolean;
}

export function UploadTray({ uploads, disabled, toGroup }: Props) {
  if (uploads.items.length === 0) return null;
  // A picture that failed does not bring up the note about consent.
  const hasPicture = uploads.items.some(({ kind, status }) => kind === 'image' && status !== 'error');
  return (
    <>
      <ul class="msg-tray" aria-label={translate('Załączniki do wysłania')}>
        {uploads.items.map((item) => (
          <li key={item.key} class="msg-file">
            <Thumbnail item={item} />
            <span class="grow">
              <b class="clip" translate={false}>
                {item.name}
              </b>
              <UploadState item={item} />
            </span>
            <IconButton
              icon="X"
              label={translate('Usuń załącznik {0}', item.name)}
              title={translate('Usuń załącznik')}
              disabled={disabled}
              onClick={() => uploads.remove(item.key)}
            />
          </li>
        ))}
      </ul>
      {toGroup && hasPicture && (
        <p class="msg-hint">{translate('Na zdjęcie dziecka potrzebna jest zgoda opiekuna.')}</p>
      )}
    </>
  );
}

function Thumbnail({ item: { local, kind, status } }: { item: UploadItem }) {
  // The preview is made from the local file, so it needs no finished upload. Without a URL, as for
  // a PDF or a failed file, an icon chosen by `kind` takes its place.
  const { url } = useObjectUrl(local.type.startsWith('image/') && status !== 'error' ? local : null);
  return url ? <img src={url} alt="" /> : <Icon name={kind === 'image' ? 'Image' : 'FileText'} size={22} />;
}

function UploadState({ item: { status, name, local, progress, error } }: { item: UploadItem }) {
  if (status === 'error') return <small role="alert">{error}</small>;
  if (status === 'queued') return <small>{translate('W kolejce…')}</small>;
  if (status === 'ready') return <small>{fileSizeText(local.size)}</small>;
  // Only a running upload gets this far, as the other states returned above. `progress` is a
  // fraction: 0.426 is shown as 43%.
  const percent = Math.round(progress * 100);
  return (
    <>
      <small>{translate('Wysyłanie… {0}%', percent)}</small>
      <ProgressBar value={percent} max={100} label={translate('Postęp wysyłania pliku {0}', name)} />
    </>
  );
}
