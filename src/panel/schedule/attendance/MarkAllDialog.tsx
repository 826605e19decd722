/*
 * Asks how far marking everybody present should reach and hands the answer to onMark, changing no
 * status itself. Submitting the form answers 'unmarked', the extra button answers 'all', and the
 * text tells how many other statuses the latter would replace.
 */
import type { ClassOccurrence } from '../../../core/records';
import { Button, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import type { AttendanceCounts, MarkAllMode } from './rows';
import { people } from './use-saving';

interface Props {
  occurrence: ClassOccurrence;
  counts: AttendanceCounts;
  onMark: (mode: MarkAllMode) => void;
  onClose: () => void;
}

/** Asks before statuses that somebody has chosen are replaced. */
export function MarkAllDialog({ occurrence, counts, onMark, onClose }: Props) {
  // With no unmarked editable row the submit button is disabled, which leaves replacing all or
  // cancelling. The extra button has the type "button" because a submitting one would bring on the
  // answer 'unmarked' as well.
  return (
    <FormDialog
      focusForm={false}
      title={translate('Oznaczyć wszystkich jako obecnych?')}
      subject={<ClassSubject of={occurrence} />}
      submitLabel={translate('Tylko nieoznaczonych ({0})', counts.unmarkedEditable)}
      submitDisabled={counts.unmarkedEditable === 0}
      cancelLabel={translate('Anuluj')}
      actions={
        <Button type="button" secondary onClick={() => onMark('all')}>
          {translate('Wszystkich jako obecnych')}
        </Button>
      }
      onSubmit={() => onMark('unmarked')}
      onClose={onClose}
    >
      <p>
        {translate(
          'Inny status ma już: {0}. Po zapisaniu zmiana nadpisze te statusy, np. Nieobecny lub Usprawiedliwiony.',
          people(counts.otherEditable),
        )}
      </p>
    </FormDialog>
  );
}
