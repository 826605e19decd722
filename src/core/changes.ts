/**
 * What a form has changed of the values that it showed. For a record without a version, only this goes over the newest one:
 * the whole form would undo what a colleague has saved meanwhile. A field holds 465 as "465", and what is missing as "".
 */
export function changesOf<Form extends object>(form: Form, shown: Partial<Form>): Partial<Form> {
  const inField = (value: unknown) => (value === false ? '' : String(value ?? ''));
  const isChange = ([name, value]: [string, unknown]) => inField(value) !== inField(shown[name as keyof Form]);
  return Object.fromEntries(Object.entries(form).filter(isChange)) as Partial<Form>;
}
