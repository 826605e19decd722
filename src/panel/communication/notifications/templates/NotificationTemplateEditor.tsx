/*
 * Edits the title and body of one notification template in a dialog. Both texts live in local
 * state until they are saved; going back to the built-in text is offered only for a customized
 * template. Saving and resetting take the same path, so they share one busy state and one place
 * for errors, and the parent is told only after a success. The variable buttons write into the
 * body, not the title.
 */
import { useId, useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { AskFirst, FormDialog, LinkButton, TextAreaField, TextField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type NotificationTemplate, resetTemplate, saveTemplate } from './api';
import { templateLabel, variableLabel } from './templates';

interface Props {
  template: NotificationTemplate;
  onClose: () => void;
  /** With what is to be said, as a Polish source text. */
  onSaved: (notice: string) => void;
}

export function NotificationTemplateEditor({ template, onClose, onSaved }: Props) {
  // The template is read only on the first render, so another one needs a newly mounted editor.
  const [title, setTitle] = useState(template.title);
  const [body, setBody] = useState(template.body);
  const bodyId = useId();
  const action = useAction();
  const busy = action.busy !== '';

  // Does not call `onSaved` when `run` gives a falsy result, so the parent is not told to close
  // the dialog and the typed text remains.
  const write = async (send: () => Promise<unknown>, notice: string) => {
    if (await action.run(send)) onSaved(notice);
  };
  const insert = (form: string) => {
    // Relies on `TextAreaField` putting the given id on the textarea itself, because the selection
    // is read from that element.
    const area = document.getElementById(bodyId) as HTMLTextAreaElement;
    // Replaces the selected text, or inserts at the caret when nothing is selected, and leaves the
    // caret behind it. With the caret at 4 in "Hej !", `{{name}}` gives "Hej {{name}}!" and the
    // caret moves to 12.
    area.setRangeText(form, area.selectionStart, area.selectionEnd, 'end');
    // A change made by script fires no input event, so without this line the state, and with it
    // the saved text, would lack the variable.
    setBody(area.value);
    area.focus();
  };

  return (
    <FormDialog
      title={translate('Dostosuj szablon · {0}', templateLabel(template))}
      submitLabel={translate('Zapisz szablon')}
      submitDisabled={!title.trim() || !body.trim()}
      busy={busy}
      error={failureText(action.error)}
      onSubmit={() => write(() => saveTemplate(template, { title, body }), text('Szablon zapisany.'))}
      onClose={onClose}
      actions={
        template.customized && (
          <AskFirst subject={templateLabel(template)} loses={translate('Własna treść zostanie usunięta.')}>
            <LinkButton
              icon="RotateCcw"
              disabled={busy}
              onClick={() => write(() => resetTemplate(template), text('Przywrócono treść domyślną.'))}
            >
              {translate('Przywróć treść domyślną')}
            </LinkButton>
          </AskFirst>
        )
      }
    >
      <TextField required label={translate('Tytuł')} maxLength={180} value={title} onValue={setTitle} />
      <TextAreaField
        required
        id={bodyId}
        label={translate('Treść')}
        rows={6}
        maxLength={2000}
        value={body}
        onValue={setBody}
      />
      {!!template.variables?.length && (
        <fieldset class="line nd-chips">
          <legend class="field-label">{translate('Wstaw zmienną')}</legend>
          {template.variables.map((variable) => {
            // The outer braces are literal: the variable `name` becomes `{{name}}`.
            const form = `{{${variable}}}`;
            const label = variableLabel(variable);
            return (
              <button key={variable} type="button" class="chip" title={label || variable} onClick={() => insert(form)}>
                <span class="code">{form}</span> {label && <small class="sub">{label}</small>}
              </button>
            );
          })}
        </fieldset>
      )}
      <details class="nd-built-in">
        <summary>{translate('Treść domyślna i wersja angielska')}</summary>
        <p class="nc-text">
          <b>{translate('Domyślnie: ')}</b>
          <span lang="pl">{[template.default_title, template.default_body].join('\n')}</span>
        </p>
        <p class="nc-text">
          <b>{translate('Po angielsku: ')}</b>
          <span lang="en">{[template.english_title, template.english_body].join('\n')}</span>
        </p>
      </details>
    </FormDialog>
  );
}
