/*
 * Edits the alternative names of one group as plain text, one name per line. The text is local
 * state until the form is submitted; then it is split into a clean list, wrapped as a request and
 * handed to onSave, which decides how it is sent and what follows. Progress and failure of that
 * call are shown inside the dialog.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { Group } from '../../../core/records';
import { Button, FormDialog, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { saveGroupNames } from './api';

interface Props {
  group: Group;
  /**
   * Gets a function, not a promise, so that the parent can prepare its own state before the
   * request starts.
   */
  onSave: (send: () => Promise<unknown>) => Promise<unknown>;
  onClose: () => void;
}

/** 32 names of 70 characters, and the line breaks between them. */
const longestText = 32 * 70 + 31;

export function NamesDialog({ group, onSave, onClose }: Props) {
  const { run, busy, error } = useAction();
  // Read from the group at mount only. A later reload of the group does not overwrite what the
  // user is typing.
  const [lines, setLines] = useState((group.aliases ?? []).join('\n'));
  const save = () => {
    // Trimming comes before the Set so that names differing in outer spaces collapse into one, and
    // filter then drops the blank line that may be left. For example " English", "English" and ""
    // become just "English". Case still counts: "English" and "english" both stay.
    const aliases = [...new Set(lines.split('\n').map((line) => line.trim()))].filter(Boolean);
    // Sends the complete list, so an emptied text field is saved as an empty array.
    return saveGroupNames(group, aliases);
  };
  return (
    <FormDialog
      narrow
      title={translate('Nazwy · {0}', group.name)}
      submitLabel={translate('Zapisz nazwy')}
      busy={!!busy}
      error={failureText(error)}
      actions={
        <Button type="button" secondary disabled={!!busy} onClick={() => setLines('')}>
          {translate('Wyczyść listę')}
        </Button>
      }
      onSubmit={() => run(() => onSave(save))}
      onClose={onClose}
    >
      <TextAreaField
        label={translate('Jedna nazwa w każdym wierszu')}
        rows={8}
        maxLength={longestText}
        value={lines}
        onValue={setLines}
      />
      <p class="footnote">
        {translate(
          'Maksymalnie 32 nazwy po 2–70 znaków. Widoczne nazwy służą też publicznemu wyszukiwaniu opublikowanych ofert.',
        )}
      </p>
    </FormDialog>
  );
}
