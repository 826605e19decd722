/*
 * Opens the browser's file chooser from an icon button by clicking a hidden file input, then hands
 * the picked files to `onFiles`.
 */
import { useRef } from 'preact/hooks';
import { IconButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { acceptedTypes } from './uploads';

export function AttachButton({ onFiles, disabled }: { onFiles: (files: File[]) => void; disabled: boolean }) {
  const picker = useRef<HTMLInputElement>(null);
  return (
    <>
      <IconButton
        icon="Paperclip"
        label={translate('Dodaj zdjęcie lub plik PDF')}
        disabled={disabled}
        onClick={() => picker.current?.click()}
      />
      <input
        ref={picker}
        type="file"
        hidden
        multiple
        accept={acceptedTypes.join(',')}
        onChange={({ currentTarget }) => {
          // Copied into an array first, since the list belongs to the input and emptying the value
          // below would clear it.
          onFiles([...(currentTarget.files ?? [])]);
          // So that the same file can be chosen again.
          currentTarget.value = '';
        }}
      />
    </>
  );
}
