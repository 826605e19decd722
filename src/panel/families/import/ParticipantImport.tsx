import { useEffect, useRef, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction, usePreview } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { Button, Card, Notice, TextAreaField, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { commitImport, type ParticipantImportPreview, previewImport, rollBackImport } from './api';
import { CsvFileField } from './CsvFileField';
import { ImportPreview } from './ImportPreview';
import './import.css';

const sampleCsv = 'name;birth_date;email;phone\nJan Przykładowy;2017-05-12;;';

/** Brings participants over from a spreadsheet: the server checks the text first, and only that text is imported. */
export function ParticipantImport({ onDone }: { onDone: Reload }) {
  const [csv, setCsv] = useState('');
  const [skipErrors, setSkipErrors] = useState(false);
  const [lastImport, setLastImport] = useState('');
  // What became of an undo stands until a check or an import has newer news.
  const undoing = useAction();
  const steps = usePreview(csv, {
    prepare: () => previewImport(csv).finally(undoing.clear),
    apply: async ({ hash }: ParticipantImportPreview) => {
      const result = await commitImport({ csv, hash, skip_errors: skipErrors }).finally(undoing.clear);
      // A repeat that created nobody must not take the place of the import that did.
      if (result.created > 0) setLastImport(result.id);
      await onDone();
      return result;
    },
  });
  const status = useRef<HTMLDivElement>(null);
  useKeptFocus(status, !!(steps.busy || undoing.busy));

  const takeFile = (content: string) => {
    steps.back();
    setCsv(content);
  };
  const undo = () =>
    undoing.run(
      async () => {
        await rollBackImport(lastImport);
        await onDone();
        setLastImport((newest) => (newest === lastImport ? '' : newest));
      },
      { notice: translate('Import cofnięty. Historia pozostaje zachowana.') },
    );

  const failure = undoing.notice ? undefined : (undoing.error ?? steps.error);
  const created = steps.result && translate('Utworzono uczestników: {0}', steps.result.created);
  const outcome = failure === undefined ? undoing.notice || created : errorText(failure);
  // It stands below the pressed button, which is often the last thing in sight.
  useEffect(() => {
    if (outcome) status.current?.scrollIntoView({ block: 'nearest' });
  }, [outcome]);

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
        onClick={() => steps.prepare()}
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
        {outcome && <Notice tone={failure === undefined ? 'green' : 'red'}>{outcome}</Notice>}
      </div>
      {lastImport && (
        <Button type="button" secondary icon="ArrowLeft" busy={!!undoing.busy} onClick={undo}>
          {translate('Cofnij ostatni import')}
        </Button>
      )}
    </Card>
  );
}
