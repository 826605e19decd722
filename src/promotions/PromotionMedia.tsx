import { useState } from 'preact/hooks';
import { apiMedia } from '../core/api/download';
import { useObjectUrl } from '../core/hooks';
import { takeFocus } from '../ui';
import { type Promotion, promotionFile, publicMediaAddress } from './api';
import { isFilm } from './promotion';

interface Props {
  item: Promotion;
  /** The site reads the file at a public address; the panel fetches it with the session. */
  publicLook: boolean;
  /** A film is not loaded before somebody asks for it. */
  filmOpen: boolean;
  unavailable: string;
}

export function PromotionMedia({ item, publicLook, filmOpen, unavailable }: Props) {
  const [broken, setBroken] = useState(false);
  const path = isFilm(item) && !filmOpen ? '' : promotionFile(item);
  const fetched = useObjectUrl(path && !publicLook ? (signal) => apiMedia(path, { signal }) : null, { key: path });
  if (!path) return null;

  const src = publicLook ? publicMediaAddress(path) : fetched.url;
  const source = { src, onError: () => setBroken(true) };
  const content = () => {
    if (broken || fetched.error !== undefined) return <p role="status">{unavailable}</p>;
    if (!src) return null;
    if (!isFilm(item)) return <img loading="lazy" alt="" {...source} />;
    return <video ref={takeFocus} controls playsInline preload="metadata" aria-label={item.title} {...source} />;
  };
  return <div class="promo-media">{content()}</div>;
}
