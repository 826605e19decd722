import { useState } from 'preact/hooks';
import { useLoad } from '../../../core/hooks';
import { type ImportDetails, loadImport, type TransferStatus } from './api';

/** The import that is on screen. `turn` counts the openings, also those of the same import. */
export function useOpenImport() {
  const [{ id, turn, loads }, setOpened] = useState({ id: '', turn: 0, loads: 0 });
  const details = useLoad(async () => (id ? loadImport(id) : undefined), { key: String(loads) });

  /** With `known`, such as the answer to an upload, the server is not asked again. */
  const open = (id: string, known?: ImportDetails) => {
    setOpened((old) => ({ id, turn: old.turn + 1, loads: known ? old.loads : old.loads + 1 }));
    if (known) details.replace(known);
  };
  /** Shows what the server has said of transfers before they load again: what was chosen for them goes with that. */
  const mark = (ids: readonly string[], status: TransferStatus) =>
    details.patch(
      (old) => old && { ...old, items: old.items?.map((one) => (ids.includes(one.id) ? { ...one, status } : one)) },
    );
  return { id, turn, details, open, mark };
}
