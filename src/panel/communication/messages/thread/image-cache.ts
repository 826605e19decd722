import { fetchPicture } from '../../../../core/api/download';
import { listen } from '../../../../core/events';
import { translate } from '../../../../ui/translation';
import { isAttachmentAddress } from '../api';

const mostImages = 60;
const apiRoot = '/api/v1';

/** Object URLs by the attachment's address, the longest unused first. */
const images = new Map<string, Promise<string>>();
let owner = '';
let stopListening: (() => void) | undefined;

function release(url: string): void {
  images.get(url)?.then(URL.revokeObjectURL, () => {});
  images.delete(url);
}

export const attachmentImageCache = {
  /** Pictures that were fetched for one person in one organization are never shown to another. */
  setOwner(key: string): void {
    if (key === owner) return;
    for (const url of images.keys()) release(url);
    owner = key;
    stopListening?.();
    stopListening = key ? listen('orva-session-expired', () => attachmentImageCache.setOwner('')) : undefined;
  },
};

/** The object URL of an attached picture. It stays the cache's, so ask again whenever the picture is shown. */
export function loadAttachmentImage(url: string): Promise<string> {
  if (!isAttachmentAddress(url)) return Promise.reject(new Error(translate('Zdjęcie jest niedostępne')));
  const image = images.get(url) ?? fetchPicture(url.slice(apiRoot.length));
  images.delete(url);
  images.set(url, image);
  image.catch(() => images.get(url) === image && images.delete(url));
  const [oldest = ''] = images.keys();
  if (images.size > mostImages) release(oldest);
  return image;
}
