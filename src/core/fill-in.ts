/** A form, and what the program itself has put into its fields. */
export interface Filled<Form> {
  form: Form;
  filled: Partial<Form>;
}

/**
 * Puts in what a choice brings, with an empty value for what it does not bring. It takes the place of what the choice
 * before has brought; what a person typed stays.
 */
export function fillIn<Form extends object>(state: Filled<Form>, brought: Partial<Form>): Filled<Form> {
  const { form, filled } = state;
  const takes = ([name, value]: [string, unknown]) => {
    const held = form[name as keyof Form];
    const isFree = held === '' || held == null || (name in filled && held === filled[name as keyof Form]);
    return isFree && held !== value;
  };
  const put = Object.fromEntries(Object.entries(brought).filter(takes));
  // A form in which nothing has changed stays the same object.
  return Object.keys(put).length ? { form: { ...form, ...put }, filled: { ...filled, ...put } } : state;
}
