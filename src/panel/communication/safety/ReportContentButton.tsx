/*
 * Lets a person report a message, an announcement or an AI reply. A link opens a dialog that asks
 * for a reason, and once the report is filed a note takes the place of both. The chosen reason
 * belongs to this component and not to the dialog, so it is still selected when a closed dialog is
 * opened again.
 */
import { useState } from 'preact/hooks';
import { FormDialog, Icon, LinkButton, SelectField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { fileReport } from './api';
import { DoneNote } from './DoneNote';
import { type Pair, type SafetyReportKind, type SafetyReportReason, safetyReasonLabel, safetyReasons } from './report';

/**
 * Polish comes first and English second, the order in which `pair` takes them when spread. The
 * `Record` type makes the compiler demand a label for each new kind.
 */
const linkLabels: Record<SafetyReportKind, Pair> = {
  message: ['Zgłoś wiadomość', 'Report message'],
  announcement: ['Zgłoś ogłoszenie', 'Report announcement'],
  ai: ['Zgłoś odpowiedź AI', 'Report AI response'],
};

interface Props {
  kind: SafetyReportKind;
  /** The id of the message or announcement, or the request id of the AI reply. */
  reference: string;
  /**
   * Matters only for announcements; `fileReport` drops it for the other kinds.
   */
  contentVersion?: number | string;
}

/** Reports once: a new `key` offers it again. */
export function ReportContentButton({ kind, reference, contentVersion }: Props) {
  const pair = useLanguagePair();
  const [step, setStep] = useState<'link' | 'asking' | 'done'>('link');
  // The empty string stands for the option "Choose a reason" and keeps the submit button disabled.
  const [reason, setReason] = useState<SafetyReportReason | ''>('');

  const report = async () => {
    // Also narrows the type: after this line `reason` can no longer be empty, as `fileReport`
    // requires.
    if (!reason) return;
    await fileReport({ kind, reference_id: reference, reason, content_version: contentVersion });
    // Reached only after the request has succeeded; a rejection leaves the step at 'asking' with
    // the reason kept.
    setStep('done');
  };

  if (step === 'done') return <DoneNote>{pair('Zgłoszenie zapisane.', 'Report submitted.')}</DoneNote>;
  return (
    <>
      <LinkButton quiet onClick={() => setStep('asking')}>
        <Icon name="Flag" size={14} />
        {pair(...linkLabels[kind])}
      </LinkButton>
      {step === 'asking' && (
        <FormDialog
          narrow
          title={pair('Zgłoszenie treści', 'Report content')}
          submitLabel={pair('Wyślij zgłoszenie', 'Submit report')}
          submitDisabled={!reason}
          send={report}
          onClose={() => setStep('link')}
        >
          <p>
            {pair(
              'Operator może sprawdzić fragment wskazanej treści. Do zgłoszenia nie dołączamy historii rozmowy ani załączników.',
              'An operator can inspect an excerpt of the selected content. Conversation history and attachments are excluded.',
            )}
          </p>
          <SelectField
            label={pair('Powód zgłoszenia', 'Reason')}
            required
            value={reason}
            onValue={(value) => setReason(value as SafetyReportReason | '')}
            options={safetyReasons.map((value) => ({ value, label: safetyReasonLabel(pair, value) }))}
          >
            <option value="">{pair('Wybierz powód', 'Choose a reason')}</option>
          </SelectField>
        </FormDialog>
      )}
    </>
  );
}
