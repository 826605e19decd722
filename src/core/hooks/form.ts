import { useState } from 'preact/hooks';

/** What an editor holds as it was typed. `field(name)` ties a control to one of its values. */
export function useForm<Form extends object>(initial: Form | (() => Form)) {
  const [form, setForm] = useState(initial);
  const change = (values: Partial<Form>) => setForm((old) => ({ ...old, ...values }));
  const field = <Name extends keyof Form>(name: Name) => ({
    value: form[name],
    onValue: (value: Form[Name]) => setForm((old) => ({ ...old, [name]: value })),
  });
  return { form, change, field };
}
