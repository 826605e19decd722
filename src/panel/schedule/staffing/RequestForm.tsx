/*
 * Lets a user pick one of the classes they may ask a substitute for, add a note, and send the
 * request. The choice is kept as an id and looked up in the current list on each render, so a
 * reload can't leave an outdated class behind. Sending goes through the plan, and the id of the
 * new request is reported to the parent, which decides what to show next.
 */
import { useMemo, useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import type { BootstrapData } from '../../../core/records';
import { isStaff, type SessionUser } from '../../../core/session';
import { formatTerm } from '../../../core/time';
import { FormDialog, NoOptionsHint, Notice, SelectField, TextAreaField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { requestSubstitute } from './api';
import { classesToCover } from './staffing';
import type { Staffing } from './use-staffing';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  /** The class to begin with; else the soonest. */
  classId?: string;
  plan: Staffing;
  /**
   * Receives the id of the request just created, so that the parent can open it.
   */
  onSent: (requestId: string) => void;
  onClose: () => void;
}

/** Asks the office for somebody to lead a class. */
export function RequestForm({ user, data, classId, plan, onSent, onClose }: Props) {
  // The clock is read only when data or user changes, so typing a note doesn't rebuild the list or
  // shift the options.
  const classes = useMemo(() => classesToCover(data, user, Date.now()), [data, user]);
  // Evaluated on the first render only. When a classId was given but is not among the classes
  // offered, the choice starts at '' and not at the soonest class; otherwise a link to one class
  // could lead to a request for another.
  const [chosen, setChosen] = useState(() => {
    const first = classId ? classes.find(({ id }) => id === classId) : classes[0];
    return first?.id ?? '';
  });
  // Lives apart from the choice, so switching to another class keeps the note already written.
  const [reason, setReason] = useState('');
  // A reload may have taken the class out of those offered.
  const occurrence = classes.find(({ id }) => id === chosen);

  // The check runs inside the saved function, so a missing class is reported as a rejected save,
  // just as a refusal from the server would be.
  const send = () =>
    plan.save(
      async () => {
        // The chosen id may no longer match any class, for instance after a reload. Throwing here
        // stops before requestSubstitute is called, and it also narrows the type for the next
        // line.
        if (!occurrence) throw new Error(translate('Wybierz zajęcia'));
        return requestSubstitute(occurrence, reason);
      },
      { notice: text('Prośba zgłoszona. Organizator może zaproponować zastępstwo.'), onSaved: ({ id }) => onSent(id) },
    );

  // Submitting is disabled only when there is nothing to choose from. With classes on offer, the
  // required select and the 3 to 1000 characters asked of the note guard the form. The hint for an
  // empty list points staff to the calendar, while others are just told that they have no classes
  // planned.
  return (
    <FormDialog
      narrow
      title={translate('Prośba o zastępstwo')}
      submitLabel={joinFacts(translate('Wyślij prośbę'), formatTerm(occurrence?.start))}
      submitDisabled={classes.length === 0}
      send={send}
      onClose={onClose}
    >
      <SelectField
        label={translate('Zajęcia')}
        required
        value={chosen}
        onValue={setChosen}
        hint={
          classes.length === 0 &&
          (isStaff(user.role) ? (
            <NoOptionsHint what={{ object: text('zajęcia'), path: '/panel/kalendarz' }} />
          ) : (
            translate('Nie masz zaplanowanych zajęć.')
          ))
        }
        options={[
          { value: '', label: translate('Wybierz termin') },
          ...classes.map(({ id, start, name }) => ({ value: id, label: `${formatTerm(start)} · ${name}` })),
        ]}
      />
      <TextAreaField
        label={translate('Informacja dla organizatora')}
        hint={translate('Ta notatka jest dostępna zgłaszającemu, dotychczasowemu prowadzącemu i administracji.')}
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
    </FormDialog>
  );
}
