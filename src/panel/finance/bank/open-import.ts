import { useState } from 'preact/hooks';
import { useLoad } from '../../../core/hooks';
import { type ImportDetails, loadImport } from './api';

/** The import that is on screen. `turn` counts the openings, also those of the same import. */
export function useOpenImport() {
  const [{ id, turn, loads }, setOpened] = useState({ id: '', turn: 0, loads: 0 });
  const details = useLoad(async () => (id ? loadImport(id) : undefined), { key: String(loads) });

  /** With `known`, such as the answer to an upload, the server is not asked again. */
  const open = (id: string, known?: ImportDetails) => {
    setOpened((old) => ({ id, turn: old.turn + 1, loads: known ? old.loads : old.loads + 1 }));
    if (known) details.replace(known);
  };
  return { id, turn, details, open };
}
