/*
 * Draws one attachment of a message as a picture button, a file row or a notice of removal. A
 * picture is asked for from the shared image cache while its frame is in view, and a click shows
 * the same object URL enlarged. A file row hands its download to the parent, while the enlarged
 * picture runs its own, so that a failure is told inside the dialog.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useAction, useInView } from '../../../../core/hooks';
import { Button, classNames, DialogFoot, Icon, IconButton, Modal } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { downloadAttachment } from '../api';
import type { MessageAttachment } from '../message';
import { fileSizeText } from '../wording';
import { loadAttachmentImage } from './image-cache';
import { thumbnailBox } from './layout';

interface Props {
  attachment: MessageAttachment;
  onDownload: (attachment: MessageAttachment) => void;
}

export function Attachment(props: Props) {
  // Removal is tested before the kind, so a removed attachment gets neither a cache request nor a
  // download button.
  if (props.attachment.removed) return <RemovedAttachment />;
  return props.attachment.kind === 'image' ? (
    <ImageAttachment attachment={props.attachment} />
  ) : (
    <FileAttachment {...props} />
  );
}

/** The picture's object URL: "" while it loads, null after a failure. Each showing asks the cache again. */
function useAttachmentImage(url: string, isShown: boolean): string | null {
  // The source is kept with the address it was loaded for. After a change of url the old result no
  // longer matches and reads as "" (loading), so the previous picture is not shown under the new
  // name.
  const [image, setImage] = useState<{ url: string; source: string | null }>();
  useEffect(() => {
    if (!isShown) return;
    // Cleared by the cleanup, so an answer that comes after the frame has left the view or the url
    // has changed is dropped.
    let wanted = true;
    // The failure is turned into null before it is stored, because null is what the button shows
    // as an unavailable picture.
    void loadAttachmentImage(url)
      .catch(() => null)
      .then((source) => wanted && setImage({ url, source }));
    return () => {
      wanted = false;
    };
  }, [url, isShown]);
  return image?.url === url ? image.source : '';
}

function ImageAttachment({ attachment }: Pick<Props, 'attachment'>) {
  const frame = useRef<HTMLButtonElement>(null);
  const source = useAttachmentImage(attachment.url ?? '', useInView(frame, { once: false, threshold: 0 }));
  // Opening needs both this flag and a source, so the lightbox is not drawn while the picture is
  // loading or has failed.
  const [enlarged, setEnlarged] = useState(false);
  return (
    <>
      <button
        ref={frame}
        type="button"
        class={classNames('msg-picture', source === '' && 'ov-skeleton')}
        style={thumbnailBox(attachment)}
        aria-label={translate('Powiększ zdjęcie {0}', attachment.name ?? '')}
        disabled={!source}
        onClick={() => setEnlarged(true)}
      >
        {source && <img src={source} alt="" loading="lazy" />}
        {source === null && (
          <>
            <Icon name="ImageOff" />
            {translate('Zdjęcie jest niedostępne')}
          </>
        )}
      </button>
      {enlarged && source && <Lightbox attachment={attachment} source={source} onClose={() => setEnlarged(false)} />}
    </>
  );
}

interface LightboxProps {
  attachment: MessageAttachment;
  source: string;
  onClose: () => void;
}

function Lightbox({ attachment, source, onClose }: LightboxProps) {
  const download = useAction();
  // An empty name falls back as well as a missing one, since the dialog's title and the picture's
  // alt text both use it.
  const name = attachment.name || translate('Zdjęcie');
  return (
    <Modal title={name} onClose={onClose}>
      <div class="modal-body">
        <img class="msg-enlarged" src={source} alt={name} />
      </div>
      <DialogFoot error={failureText(download.error, translate('Nie udało się pobrać pliku.'))}>
        <Button secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        <Button
          icon="Download"
          busy={!!download.busy}
          onClick={() => download.run(() => downloadAttachment(attachment))}
        >
          {translate('Pobierz')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}

/**
 * A missing size counts as 0, which fileSizeText raises to 1 KB.
 */
function FileAttachment({ attachment, onDownload }: Props) {
  const { name, mime, size } = attachment;
  return (
    <div class="msg-file">
      <Icon name="FileText" size={22} />
      <span class="grow">
        <b translate={false}>{name}</b>
        <small>
          {mime === 'application/pdf' && 'PDF · '}
          {fileSizeText(size ?? 0)}
        </small>
      </span>
      <IconButton
        icon="Download"
        label={translate('Pobierz plik {0}', name ?? '')}
        title={translate('Pobierz')}
        onClick={() => onDownload(attachment)}
      />
    </div>
  );
}

function RemovedAttachment() {
  return (
    <div class="msg-file is-removed" role="note">
      <Icon name="FileQuestion" size={22} />
      <span class="grow">
        <b>{translate('Załącznik został usunięty')}</b>
        <small>{translate('Plik nie jest już dostępny')}</small>
      </span>
    </div>
  );
}
