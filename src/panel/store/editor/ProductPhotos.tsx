/*
 * Shows the photos of a product and lets the user add, reorder and detach them. The list belongs
 * to the parent: a chosen file goes up through onFile, and a new order or a shorter list through
 * onChange. The order carries meaning, as the first photo is the cover.
 */
import { useState } from 'preact/hooks';
import { CheckField, Field, LinkButton, photoSources } from '../../../ui';
import { translate } from '../../../ui/translation';
import { photoTypes } from '../photos/prepare-photo';
import { StorePhoto } from '../photos/StorePhoto';
import { mostPhotos } from './product-form';

interface Props {
  photos: readonly string[];
  /**
   * Holds back only the file input; the cover and detach buttons keep working during an upload.
   */
  busy: boolean;
  onFile: (file: File) => void;
  onChange: (photos: string[]) => void;
}

export function ProductPhotos({ photos, busy, onFile, onChange }: Props) {
  // Stays in this component and is not part of the product, so it has to be ticked again each time
  // the editor is opened.
  const [hasRights, setRights] = useState(false);
  // Gives a new array and leaves the one from the parent untouched.
  const without = (id: string) => photos.filter((other) => other !== id);
  const take = (input: HTMLInputElement) => {
    // Taken before the input is cleared, because clearing it empties its file list too.
    const file = input.files?.[0];
    // So that the same file can be chosen again.
    input.value = '';
    // There is no file when the choice was cancelled.
    if (file) onFile(file);
  };

  // Making c the cover of a, b, c gives c, a, b: the others keep their order. Detaching the first
  // photo makes the next one the cover. At mostPhotos the input is disabled until one is detached.
  return (
    <fieldset class="shop-part">
      <legend>{translate('Własne fotografie produktu')}</legend>
      <p class="footnote">
        {translate(
          'Do 8 zdjęć. Aplikacja przygotuje bezpieczny PNG, usunie metadane i ograniczy rozmiar. Dodawaj wyłącznie produkt, bez wizerunków dzieci i dokumentów.',
        )}
      </p>
      <CheckField
        label={translate('Mam prawa do wykorzystania tych zdjęć w ofercie.')}
        checked={hasRights}
        onValue={setRights}
      />
      <Field label={translate('Dodaj zdjęcie produktu')}>
        {(control) => (
          <input
            {...control}
            type="file"
            class="file-input"
            accept={photoTypes.join(',')}
            disabled={busy || !hasRights || photos.length >= mostPhotos}
            onChange={(event) => take(event.currentTarget)}
          />
        )}
      </Field>
      {photos.length > 0 && (
        <div class="shop-gallery">
          {photos.map((id, place) => (
            <div key={id}>
              <StorePhoto id={id} fallback={photoSources('sport').src} alt={translate('Zdjęcie produktu')} />
              <b>{place === 0 ? translate('Okładka') : translate('Zdjęcie {0}', place + 1)}</b>
              <LinkButton quiet onClick={() => onChange([id, ...without(id)])}>
                {translate('Ustaw okładkę')}
              </LinkButton>
              <LinkButton danger onClick={() => onChange(without(id))}>
                {translate('Odłącz')}
              </LinkButton>
            </div>
          ))}
        </div>
      )}
    </fieldset>
  );
}
