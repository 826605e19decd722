import { fetchStorePhoto } from '../../../core/api/download';
import { useObjectUrl } from '../../../core/hooks';
import { translate } from '../../../ui/translation';

interface Props {
  id: string | undefined;
  /** The address of the picture that stands in while the photo is not there. */
  fallback: string;
  alt: string;
}

/** A product's own photo, fetched with the session. */
export function StorePhoto({ id, fallback, alt }: Props) {
  const { url } = useObjectUrl(id ? (signal) => fetchStorePhoto(id, signal) : null, { key: id ?? '' });
  return <img src={url || fallback} alt={url ? alt : translate('Zdjęcie ilustracyjne kolekcji')} />;
}
