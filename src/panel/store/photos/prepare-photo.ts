/*
 * Turns a picked image file into PNG text fit for upload: it checks type and size, decodes the
 * file, draws it scaled down on a canvas and encodes the result. Each failed check throws an error
 * with a translated message.
 */
import { translate } from '../../../ui/translation';

export const photoTypes = ['image/jpeg', 'image/png', 'image/webp'];

const largestFile = 12 * 1024 * 1024;
const longestSide = 1200;
const longestText = 2_800_000;

/** Never larger than it was, and never thinner than a pixel. */
export function fittedSize(width: number, height: number): { width: number; height: number } {
  // The tighter side decides: 2400 × 1600 gives min(1, 0.5, 0.75) = 0.5, so 1200 × 800.
  const scale = Math.min(1, longestSide / width, longestSide / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

/** A picked picture as the Base64 text of a PNG. Drawn anew, it carries none of the file's metadata. */
export async function preparePhotoUpload(file: File): Promise<string> {
  if (!photoTypes.includes(file.type) || file.size > largestFile) {
    throw new Error(translate('Wybierz JPEG, PNG lub WebP do 12 MB.'));
  }
  const url = URL.createObjectURL(file);
  try {
    const image = Object.assign(new Image(), { src: url });
    // `naturalWidth` and `naturalHeight` are needed below, so decoding must finish first.
    await image.decode().catch(() => {
      throw new Error(translate('Nie można odczytać zdjęcia.'));
    });
    const canvas = Object.assign(document.createElement('canvas'), fittedSize(image.naturalWidth, image.naturalHeight));
    const surface = canvas.getContext('2d');
    if (!surface) throw new Error(translate('Urządzenie nie udostępnia przetwarzania zdjęć.'));
    surface.drawImage(image, 0, 0, canvas.width, canvas.height);
    const [, png = ''] = canvas.toDataURL('image/png').split(',');
    // A file under the size limit can still grow as a PNG, so the result is measured too.
    if (png.length > longestText) {
      throw new Error(translate('Zdjęcie jest zbyt szczegółowe. Wybierz mniejszy plik lub prostszy kadr.'));
    }
    return png;
  } finally {
    URL.revokeObjectURL(url);
  }
}
