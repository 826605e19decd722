/*
 * Supplies the pieces from which reviews are drawn: a star rating, the reply block and a text area
 * with a counter. The stars are hidden from screen readers, so ReviewRating puts the same rating
 * beside them as text for those readers.
 */
import type { ComponentChildren } from 'preact';
import { Field, Icon, memo } from '../../../ui';
import { translate } from '../../../ui/translation';
import { counterText } from './review';
import './reviews.css';

/**
 * The text in ReviewRating names 5 as the highest rating by itself, so a change of scale has to be
 * made in both places.
 */
export const starValues = [1, 2, 3, 4, 5] as const;

export function Star({ filled, size }: { filled: boolean; size: number }) {
  return <Icon name="Star" size={size} className={filled ? 'rv-star is-filled' : 'rv-star'} />;
}

/**
 * The value may be a fraction: 3.5 rounds to 4 and fills four stars, 3.4 fills three. The text for
 * screen readers keeps the value unrounded.
 */
const ReviewStars = memo(({ value, size }: { value: number; size: number }) => (
  <span class="rv-stars" aria-hidden="true">
    {starValues.map((star) => (
      <Star key={star} filled={star <= Math.round(value)} size={size} />
    ))}
  </span>
));

export function ReviewRating({ value, size = 18 }: { value: number; size?: number }) {
  return (
    <span>
      <ReviewStars value={value} size={size} />
      <span class="sr-only">{translate('Ocena: {0} z 5', value)}</span>
    </span>
  );
}

/**
 * The date is shown just as it comes, so the caller formats it.
 */
export function ReplyBlock({ text, date }: { text: string; date?: string }) {
  return (
    <div class="rv-reply">
      <b>{translate('Odpowiedź Orvano')}</b> {date && <small>{date}</small>}
      <p class="typed">{text}</p>
    </div>
  );
}

interface CountedTextAreaProps {
  label: string;
  value: string;
  onValue: (value: string) => void;
  limit: number;
  rows: number;
  name?: string;
  required?: boolean;
  placeholder?: string;
  'data-kept'?: boolean;
  readOnly?: boolean;
  error?: string;
  /** In place of the plain counter. */
  counter?: ComponentChildren;
}

/** Counts in code points, as the limits of reviews do. */
export function CountedTextArea({ label, onValue, limit, error, counter, ...rest }: CountedTextAreaProps) {
  // The order of the attributes matters: rest follows control, so a property present in both is
  // taken from rest, while the class, the limit and the input handler come last and cannot be
  // replaced. The value stays in rest, where the counter reads it too.
  return (
    <Field
      label={label}
      note={rest.required && <span aria-hidden="true">*</span>}
      hint={counter ?? <span class="num">{counterText(rest.value, limit)}</span>}
      error={error}
    >
      {(control) => (
        <textarea
          {...control}
          {...rest}
          class="textarea"
          maxLength={limit}
          onInput={(event) => onValue(event.currentTarget.value)}
        />
      )}
    </Field>
  );
}
