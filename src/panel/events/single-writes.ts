import { useState } from 'preact/hooks';
import type { ScreenRecords } from '../../core/hooks';

/**
 * For a screen whose dialogs can be left while they write: such a dialog tells its own failure, and the records stay
 * busy until its write has ended, so that no other begins meanwhile.
 */
export function useSingleWrites<Data>(records: ScreenRecords<Data>): ScreenRecords<Data> {
  const [saving, setSaving] = useState(false);
  return {
    ...records,
    busy: records.busy || (saving ? 'save' : ''),
    async save(send, options) {
      setSaving(true);
      try {
        return await records.save(send, options);
      } finally {
        setSaving(false);
      }
    },
  };
}
