import { useMemo, useState } from 'preact/hooks';
import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, ErrorNote, Modal, Notice, SelectField, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classesToCover, dayAndTime } from './staffing';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  /** The class to begin with; else the soonest. */
  classId?: string;
  error: string;
  busy: boolean;
  onSend: (occurrence: ClassOccurrence | undefined, reason: string) => void;
  onClose: () => void;
}

/** Asks the office for somebody to lead a class. */
export function RequestForm({ user, data, classId, error, busy, onSend, onClose }: Props) {
  const classes = useMemo(() => classesToCover(data, user, Date.now()), [data, user]);
  const [chosen, setChosen] = useState(() => {
    const first = classId ? classes.find(({ id }) => id === classId) : classes[0];
    return first?.id ?? '';
  });
  const [reason, setReason] = useState('');

  return (
    <Modal title={translate('Prośba o zastępstwo')} locked={busy} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          onSend(
            classes.find(({ id }) => id === chosen),
            reason,
          );
        }}
      >
        <SelectField
          label={translate('Zajęcia')}
          required
          value={chosen}
          onValue={setChosen}
          options={[
            { value: '', label: translate('Wybierz termin') },
            ...classes.map(({ id, start, name }) => ({ value: id, label: `${dayAndTime(start)} · ${name}` })),
          ]}
        />
        <TextAreaField
          label={translate('Informacja dla organizatora')}
          placeholder={translate(
            'Podaj informacje potrzebne do organizacji zastępstwa. Pomiń dane zdrowotne i inne szczegóły prywatne.',
          )}
          required
          minLength={3}
          maxLength={1000}
          rows={4}
          value={reason}
          onValue={setReason}
        />
        <Notice>{translate('Zgłoszenie nie odwołuje zajęć i nie zmienia ich obsady.')}</Notice>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button busy={busy} disabled={classes.length === 0}>
            {translate('Wyślij prośbę')}
          </Button>
        </div>
      </form>
    </Modal>
  );
}
