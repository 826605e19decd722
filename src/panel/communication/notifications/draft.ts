import { useState } from 'preact/hooks';

interface Draft<Values> {
  values: Values;
  changed: boolean;
  edit(changes: Partial<Values>): void;
  undo(): void;
}

/** The edited copy of a loaded record. A newly loaded one replaces it, so disable the fields while that is under way. */
export function useDraft<Source, Values extends object>(
  source: Source,
  copyOf: (source: Source) => Values,
): Draft<Values> {
  const [edited, setEdited] = useState<{ source: Source; values: Values }>();
  const saved = copyOf(source);
  const values = edited && edited.source === source ? edited.values : saved;
  return {
    values,
    changed: JSON.stringify(values) !== JSON.stringify(saved),
    edit: (changes) => setEdited({ source, values: { ...values, ...changes } }),
    undo: () => setEdited(undefined),
  };
}
