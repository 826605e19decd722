interface Typed {
  currentTarget: HTMLInputElement;
}

/**
 * For a text with one way of writing: `{...tidied(field('slug'), (slug) => slug.toLowerCase())}`. It is tidied once its
 * field is left, or sent with Enter. Whatever changes it sooner sends the caret to the end, and a phone's keyboard, which
 * still has the word in hand, writes it again with each letter.
 */
export function tidied<Field extends { value: string; onValue: (value: string) => void }>(
  { onValue, ...field }: Field,
  tidy: (typed: string) => string,
) {
  return {
    ...field,
    onInput: ({ currentTarget }: Typed) => onValue(currentTarget.value),
    onChange: ({ currentTarget }: Typed) => onValue(tidy(currentTarget.value.trim())),
  };
}
