import { useState } from 'preact/hooks';
import { type Filled, fillIn } from '../fill-in';

/**
 * What an editor holds as it was typed. `field(name)` ties a control to one of its values, and `fill` puts in what a
 * choice brings: see `fillIn`. `given` names the fields that already start with what the program has put in.
 */
export function useForm<Form extends object>(initial: Form | (() => Form), given: readonly (keyof Form)[] = []) {
  const [{ form }, setState] = useState<Filled<Form>>(() => {
    const form = typeof initial === 'function' ? initial() : initial;
    return { form, filled: Object.fromEntries(given.map((name) => [name, form[name]])) as Partial<Form> };
  });
  const change = (values: Partial<Form>) => setState((old) => ({ ...old, form: { ...old.form, ...values } }));
  const fill = (brought: Partial<Form>) => setState((old) => fillIn(old, brought));
  const field = <Name extends keyof Form>(name: Name) => ({
    value: form[name],
    onValue: (value: Form[Name]) => change({ [name]: value } as unknown as Partial<Form>),
  });
  return { form, change, fill, field };
}
