/**
 * What an element is to the rules about presses and typed text, whatever it looks like. The kit's pieces carry these
 * attributes, and so does what stands in for one of them.
 */
export const marks = {
  /** Stands for a `<form>`: the buttons in it save the fields in it. */
  form: '[data-form]',
  /** Has the buttons that send or leave a form. */
  formFoot: '[data-form-foot]',
  dirtyFoot: '[data-form-foot="dirty"]',
  /** Only says what is shown: nobody misses what was typed there. */
  lookUp: '[data-look-up]',
  /** Is found again on the next visit. */
  kept: '[data-kept]',
  /** A dialog that is no drawer. */
  window: '[data-window]',
  /** Takes presses as fast as they come, like an arrow. */
  steps: '[data-steps]',
  /** Chooses whom a form is about. */
  person: '[data-person]',
  /** Says why a form was refused. */
  refusal: '[data-refusal]',
};
