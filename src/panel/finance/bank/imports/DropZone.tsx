/*
 * Takes one statement file, dropped or picked, and hands it to `onFile`. The label wraps the
 * hidden input, so a click anywhere on it opens the picker. Both ways end in `take`.
 */
import { useState } from 'preact/hooks';
import { classNames, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { inMegabytes } from './upload';

interface Props {
  /** Bytes. */
  limit: number;
  busy: boolean;
  onFile: (file: File) => void;
}

const accepted = '.csv,.txt,.tsv,.sta,.mt940,.940,.exp,text/csv,text/plain';

export function DropZone({ limit, busy, onFile }: Props) {
  const [isOver, setOver] = useState(false);
  // Only the first of several files is used, and an empty or missing list does nothing.
  const take = (files: FileList | null | undefined) => files?.[0] && onFile(files[0]);

  return (
    <label
      class={classNames('bi-drop', (isOver || busy) && 'is-active')}
      onDragOver={(event) => {
        // Dragged text or links leave the zone unmarked.
        if (!event.dataTransfer?.types.includes('Files')) return;
        // Without this the browser would not allow a drop here.
        event.preventDefault();
        setOver(true);
      }}
      onDragLeave={({ currentTarget, relatedTarget }) => {
        // The event also fires when the pointer moves onto the icon or text inside the label; the
        // mark must stay then.
        if (!currentTarget.contains(relatedTarget as Node | null)) setOver(false);
      }}
      onDrop={(event) => {
        // Otherwise the browser would handle the file itself, for example by opening it in place
        // of the panel.
        event.preventDefault();
        setOver(false);
        take(event.dataTransfer?.files);
      }}
    >
      <input
        type="file"
        class="sr-only"
        accept={accepted}
        disabled={busy}
        onChange={({ currentTarget }) => {
          take(currentTarget.files);
          // So that the same file can be chosen again.
          currentTarget.value = '';
        }}
      />
      {busy ? <span class="ov-spinner" aria-hidden="true" /> : <Icon name="FileUp" size={24} />}
      <b>{translate(busy ? 'Wczytujemy wyciąg…' : 'Wybierz plik lub upuść go tutaj')}</b>
      <small class="sub">
        {translate('CSV lub MT940, do {0} MB. Rozpoznajemy kodowanie i układ kolumn.', inMegabytes(limit))}
      </small>
    </label>
  );
}
