/*
 * Edits one question or adds a new one in a dialog, with Polish text, optional English text and
 * two visibility switches. The starting values are fixed when the dialog opens; saving compares
 * the form with them and sends only the differences, or the full content for a new question. After
 * a successful save the caller gets a notice and closes the dialog; a failed one leaves it open
 * with the error.
 */
import { useState } from 'preact/hooks';
import { errorCode, errorText, fieldErrors } from '../../../../core/api';
import { useAction, useForm } from '../../../../core/hooks';
import { CheckField, Fold, FormDialog, Notice, SelectField, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { addQuestion, changeQuestion, type FaqQuestion, type FaqTopic } from '../api';
import { changesOf, contentOf, hasEnglish, isEnglishBehind, startingForm } from './question-form';

interface Props {
  /** Left out for a new question. */
  item?: FaqQuestion;
  topics: readonly FaqTopic[];
  /** May put questions on the public site. */
  publisher: boolean;
  onClose: () => void;
  /**
   * Receives a notice that is already translated. It is not called when nothing was changed.
   */
  onSaved: (notice: string) => void;
}

export function FaqQuestionEditor({ item, topics, publisher, onClose, onSaved }: Props) {
  // Computed once and kept for the life of the dialog. The list of changes and the warning about
  // English both compare with it, so recomputing it from a refreshed item would hide or invent
  // edits.
  const [start] = useState(() => startingForm(item, topics, publisher));
  const { form, change, field } = useForm(start);
  const { run, busy, error } = useAction();
  // Messages for single fields. Topic, Polish question and Polish answer show theirs beside the
  // input.
  const refused = fieldErrors(error);

  // Failures are not caught here: a rejected request skips the notice and reaches `run`, whose
  // error the dialog shows.
  const save = async () => {
    if (!item) {
      await addQuestion(contentOf(form));
      return onSaved(translate('Dodano pytanie.'));
    }
    const changes = changesOf(form, start);
    // Without changes there is no request and no notice, just a closed dialog. Pressing save on an
    // untouched ready-made answer therefore makes no copy.
    if (Object.keys(changes).length === 0) return onClose();
    await changeQuestion(item, changes);
    // The notice speaks of a copy only when the wording of a ready-made answer was changed. If
    // just its visibility was switched, the general notice is used.
    const isCopied = item.source === 'builtin' && (changes.question || changes.answer);
    onSaved(translate(isCopied ? 'Zapisano kopię odpowiedzi dla Twojej organizacji.' : 'Zapisano zmiany.'));
  };

  // The switches are tied together: turning the app off also turns the site off, and turning the
  // site on also turns the app on. From app off and site off, one click on the site switch gives
  // both on. The warning about the English version only informs and does not stop saving.
  return (
    <FormDialog
      title={translate(item ? 'Edytuj pytanie' : 'Nowe pytanie')}
      submitLabel={translate('Zapisz')}
      busyLabel={translate('Zapisywanie…')}
      cancelLabel={translate('Anuluj')}
      busy={!!busy}
      error={!!error && saveFailure(error)}
      onSubmit={() => run(save)}
      onClose={onClose}
    >
      {item?.source === 'builtin' && (
        <Notice>
          {translate(
            'Zapisanie zmian utworzy kopię tej odpowiedzi dla Twojej organizacji. Gotowy tekst pozostanie bez zmian.',
          )}
        </Notice>
      )}
      <SelectField
        label={translate('Temat')}
        options={topics.map(({ id, title }) => ({ value: id, label: title }))}
        error={refused.topic}
        {...field('topic')}
      />
      <TextField
        label={translate('Pytanie (polski)')}
        required
        minLength={3}
        maxLength={300}
        error={refused.question}
        {...field('questionPl')}
      />
      <TextAreaField
        label={translate('Odpowiedź (polski)')}
        required
        minLength={3}
        maxLength={4000}
        rows={5}
        error={refused.answer}
        {...field('answerPl')}
      />
      <Fold className="card" title={translate('Wersja angielska (opcjonalnie)')} open={hasEnglish(start)}>
        <p class="sub">
          {translate(
            'Rodzice korzystający z aplikacji po angielsku zobaczą tę wersję. Bez niej wyświetlimy tekst polski.',
          )}
        </p>
        <TextField label={translate('Pytanie (angielski)')} lang="en" maxLength={300} {...field('questionEn')} />
        <TextAreaField
          label={translate('Odpowiedź (angielski)')}
          lang="en"
          maxLength={4000}
          rows={4}
          {...field('answerEn')}
        />
      </Fold>
      {isEnglishBehind(form, start) && (
        <Notice tone="amber" icon="Languages" live="status">
          {translate('Zmieniłeś tekst polski. Sprawdź, czy wersja angielska nadal do niego pasuje.')}
        </Notice>
      )}
      <div class="hc-switches">
        <CheckField
          instant
          label={translate('Widoczne w aplikacji i w gotowych odpowiedziach')}
          checked={form.enabled}
          onValue={(enabled) => change({ enabled, onSite: enabled && form.onSite })}
        />
        <CheckField
          instant
          label={translate('Na stronie organizacji (sekcja FAQ)')}
          note={!publisher && translate('Na stronie organizacji pytania publikuje właściciel lub administrator.')}
          checked={form.onSite}
          disabled={!publisher}
          onValue={(onSite) => change({ onSite, enabled: onSite || form.enabled })}
        />
      </div>
    </FormDialog>
  );
}

/**
 * A conflict gets its own text because trying again in the same dialog would send the same
 * outdated item; the list has to be refreshed first.
 */
function saveFailure(error: unknown): string {
  return errorCode(error) === 'VERSION_CONFLICT'
    ? translate('Ktoś w międzyczasie zmienił to pytanie. Zamknij okno, odśwież listę i spróbuj ponownie.')
    : errorText(error, translate('Nie udało się zapisać zmian.'));
}
