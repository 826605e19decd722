/*
 * Leads an import through check, confirmation and undo. Text from a file or from the text area
 * lands in the same csv state; the preview step sends it to be examined, and the apply step
 * commits it with the hash that the preview returned. Successes and refusals of the steps and of
 * the undo share one outcome notice. The id of the last import lives in component state, so the
 * chance to undo ends when the screen is left.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { errorText, isAnswerLost } from '../../../core/api';
import { useAction, usePreview } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { Button, bringIntoView, Card, Notice, TextAreaField, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { commitImport, type ParticipantImportPreview, previewImport, rollBackImport } from './api';
import { CsvFileField } from './CsvFileField';
import { ImportPreview } from './ImportPreview';
import './import.css';

const sampleCsv = 'name;birth_date;email;phone\nJan Przykładowy;2017-05-12;;';

interface Outcome {
  text: string;
  tone: 'green' | 'red';
}

/** Brings participants over from a spreadsheet: the server checks the text first, and only that text is imported. */
export function ParticipantImport({ onDone }: { onDone: Reload }) {
  const [csv, setCsv] = useState('');
  const [skipErrors, setSkipErrors] = useState(false);
  // Id of the import that the undo button would roll back. Empty means that there is none, and
  // hides the button and its hint.
  const [lastImport, setLastImport] = useState('');
  const [outcome, setOutcome] = useState<Outcome>();
  const undoing = useAction();
  /** The text whose import got no answer: it may have created those whom a repeat leaves out. */
  const unanswered = useRef('');
  const steps = usePreview(csv, {
    prepare: () => previewImport(csv),
    // The hash is taken from the preview, so the commit names the examined text along with the
    // text itself.
    apply: async ({ hash }: ParticipantImportPreview) => {
      // After a lost answer the server may or may not have imported the text. The handler notes
      // this and throws the error on, so the lines below run only when an answer has come.
      const { id, created } = await commitImport({ csv, hash, skip_errors: skipErrors }).catch((error: unknown) => {
        if (isAnswerLost(error)) {
          unanswered.current = csv;
          // Nobody knows any more which import is the last.
          setLastImport('');
        }
        throw error;
      });
      // An import that created nobody has nothing to undo, and does not take the place of the one that did.
      if (created) setLastImport(id);
      // Zero created has two readings. If the answer for this same text was lost before, the
      // earlier try may have created the people, and the message says so; for any other text a
      // plain zero is enough. Example: the answer for a file of 12 people is lost, the repeat
      // returns created 0, and the longer message appears.
      const text =
        created || unanswered.current !== csv
          ? translate('Utworzono uczestników: {0}', created)
          : translate(
              'Utworzono uczestników: 0. Osoby z tego pliku są już na liście. Mogła je dodać poprzednia próba, której nie można tu cofnąć.',
            );
      // Set ahead of onDone, so that the result is told even if the reload is slow or fails.
      setOutcome({ text, tone: 'green' });
      await onDone();
    },
  });
  const tellRefusal = (error: unknown) => {
    // Undefined means that there is no error, and must not replace an outcome already shown.
    if (error !== undefined) setOutcome({ text: errorText(error), tone: 'red' });
  };
  // Tied to the error value, so that a render for some other reason does not bring an old refusal
  // back over a newer outcome.
  useEffect(() => tellRefusal(steps.error), [steps.error]);
  useEffect(() => tellRefusal(undoing.error), [undoing.error]);

  const status = useRef<HTMLDivElement>(null);
  useKeptFocus(status, !!(steps.busy || undoing.busy));
  const undoHint = useRef<HTMLParagraphElement>(null);
  // They stand below the pressed button, which is often the last thing in sight.
  useEffect(() => {
    if (outcome) for (const line of [undoHint, status]) bringIntoView(line.current);
  }, [outcome]);

  const takeFile = (content: string) => {
    steps.back();
    setCsv(content);
  };
  const check = async () => {
    // The earlier outcome goes only when the check succeeds. Cleared regardless, it could wipe the
    // refusal that the effect above has just told.
    if (await steps.prepare()) setOutcome(undefined);
  };
  const undo = () =>
    undoing.run(async () => {
      await rollBackImport(lastImport);
      setOutcome({ text: translate('Import cofnięty. Historia pozostaje zachowana.'), tone: 'green' });
      await onDone();
      // Compares with the id that this undo began with. If another id has taken its place while
      // the undo was waiting, the newer one is kept and its import can still be undone.
      setLastImport((newest) => (newest === lastImport ? '' : newest));
    });

  return (
    <Card
      padded
      className="imp"
      icon="FileSpreadsheet"
      tone="purple"
      title={translate('Przenieś uczestników do swojej organizacji')}
      subtitle={translate(
        'CSV do 1000 wierszy. Wymagane kolumny: name, birth_date (RRRR-MM-DD). Opcjonalnie: email, phone, notes. Import korzysta wyłącznie z legalnie pozyskanego eksportu.',
      )}
    >
      <CsvFileField onText={takeFile} />
      <TextAreaField
        label={translate('Treść do importu')}
        hint={translate('Notatki zobaczą opiekunowie uczestnika, ale nie prowadzący.')}
        className="textarea code"
        rows={6}
        spellcheck={false}
        placeholder={sampleCsv}
        value={csv}
        onValue={setCsv}
      />
      <Button
        type="button"
        icon="Search"
        secondary={!!steps.preview}
        busy={steps.busy === 'prepare'}
        disabled={!csv || !!steps.busy}
        onClick={check}
      >
        {translate('Sprawdź przed importem')}
      </Button>
      {steps.preview && (
        <ImportPreview
          preview={steps.preview}
          skipErrors={skipErrors}
          onSkipErrors={setSkipErrors}
          busy={!!steps.busy}
          onConfirm={() => steps.apply()}
        />
      )}
      <div ref={status} class="outcome" role="status" tabIndex={-1}>
        {outcome && <Notice tone={outcome.tone}>{outcome.text}</Notice>}
      </div>
      {lastImport && (
        <>
          <Button type="button" secondary icon="ArrowLeft" busy={!!undoing.busy} disabled={!!steps.busy} onClick={undo}>
            {translate('Cofnij ostatni import')}
          </Button>
          <p ref={undoHint} class="footnote">
            {translate('Cofniesz go tylko, dopóki nie opuścisz tego ekranu.')}
          </p>
        </>
      )}
    </Card>
  );
}
