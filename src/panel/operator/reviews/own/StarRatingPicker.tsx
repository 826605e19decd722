/*
 * Lets a person choose a rating from radio inputs drawn as stars. The chosen value belongs to the
 * caller and changes only through `onValue`; the component itself remembers just the star under
 * the pointer, which previews a choice without making it.
 */
import { useId, useState } from 'preact/hooks';
import { ErrorNote } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { Star, starValues } from '../ReviewParts';

const ratingWords: Record<number, string> = {
  1: text('Bardzo słabo'),
  2: text('Słabo'),
  3: text('Przeciętnie'),
  4: text('Dobrze'),
  5: text('Znakomicie'),
};

/**
 * A rating of 0, the state before a choice, has no entry in the table and therefore gives the
 * prompt to choose.
 */
const wordOf = (rating: number) => translate(ratingWords[rating] ?? text('Wybierz od 1 do 5 gwiazdek'));

interface Props {
  value: number;
  onValue: (value: number) => void;
  error?: string;
}

export function StarRatingPicker({ value, onValue, error }: Props) {
  const errorId = useId();
  const [hovered, setHovered] = useState(0);
  // With 2 chosen and the pointer on the fourth star, four stars are filled and the word for 4 is
  // shown. When the pointer leaves, `hovered` is 0 again and the display falls back to 2.
  const shown = hovered || value;
  return (
    <fieldset class="field choices" aria-invalid={!!error} aria-describedby={error ? errorId : undefined}>
      <legend class="field-label">
        {translate('Twoja ocena')} <small aria-hidden="true">*</small>
      </legend>
      <div class="line">
        <div class="rv-picker" onPointerLeave={() => setHovered(0)}>
          {starValues.map((star) => (
            <label key={star} onPointerEnter={() => setHovered(star)}>
              <input type="radio" name="rating" value={star} checked={star === value} onChange={() => onValue(star)} />
              <Star filled={star <= shown} size={28} />
              <span class="sr-only">{translate('{0} z 5 — {1}', star, wordOf(star))}</span>
            </label>
          ))}
        </div>
        <span class="sub" aria-hidden="true">
          {wordOf(shown)}
        </span>
      </div>
      <ErrorNote id={errorId}>{error}</ErrorNote>
    </fieldset>
  );
}
