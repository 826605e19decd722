/*
 * Turns a chosen file into text for the parent component. The change handler reads the bytes,
 * decodes them and hands the text to onText; a failed read shows an error on the field instead and
 * leaves the parent's text as it was.
 */
import { useState } from 'preact/hooks';
import { decodeText } from '../../../core/text-file';
import { Field } from '../../../ui';
import { translate } from '../../../ui/translation';

export function CsvFileField({ onText }: { onText: (csv: string) => void }) {
  const [unreadable, setUnreadable] = useState(false);
  const read = async (input: HTMLInputElement) => {
    const file = input.files?.[0];
    if (!file) return;
    const bytes = await file.arrayBuffer().catch(() => undefined);
    // Reading takes time. If another file was chosen or the input was emptied meanwhile, this late
    // result is dropped.
    if (input.files?.[0] !== file) return;
    // An empty file still gives a buffer, which is truthy, so it is a failed read alone that
    // counts as unreadable.
    setUnreadable(!bytes);
    if (bytes) onText(decodeText(bytes));
  };
  // Otherwise the same file, corrected in the meantime, could not be chosen again.
  const forget = (input: HTMLInputElement) => {
    input.value = '';
    setUnreadable(false);
  };
  return (
    <Field label={translate('Plik CSV')} error={unreadable ? translate('Nie udało się odczytać pliku.') : undefined}>
      {(control) => (
        <input
          {...control}
          type="file"
          class="file-input"
          accept=".csv,text/csv"
          onClick={(event) => forget(event.currentTarget)}
          onChange={(event) => read(event.currentTarget)}
        />
      )}
    </Field>
  );
}
