/*
 * Shows a guardian the coming absences already reported and opens a form for reporting another.
 * The card's button fixes the starting values, and the form exists only while those values are
 * held, so each opening starts afresh. Inside the form the chosen child determines which classes
 * are offered, and the chosen class is checked against that list at each render. A successful
 * report closes the form; the summary and the list are both derived from `data`.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm, useOpened } from '../../../core/hooks';
import { nameOptions, namesOf } from '../../../core/labels';
import { type BootstrapData, type ClassOccurrence, compareByStart, nameInFamily } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { formatDate, formatHours, shortDay } from '../../../core/time';
import { Button, FormDialog, Icon, Notice, Pill, SelectField, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import {
  absencePill,
  childAbsences,
  isAhead,
  listedAbsences,
  makeupCreditLabel,
  type ReportedAbsence,
  reportableOccurrences,
} from './absences';
import { reportAbsence } from './api';
import './absence.css';

interface Props {
  data: BootstrapData;
  /** The participant that the family looks at; "" for all. */
  child: string;
  /** The class that the family has open, if any. */
  occurrence?: ClassOccurrence;
  /**
   * Sends the report; the form passes it to `reportAbsence`.
   */
  act: Act;
}

/** Lets a guardian say that a child will miss a class, and shows what is reported already. */
export function AbsenceReportDialog({ data, child, occurrence, act }: Props) {
  // What is held here is the form's starting values. When a class is open but no child is
  // selected, the child is left blank to be picked; without a class, the first participant of the
  // family is preselected.
  const { dialog: initial, open, close } = useOpened<FormProps['initial']>();
  return (
    <div class="absence-card">
      <Button
        type="button"
        secondary
        icon="CalendarX2"
        onClick={() =>
          open({
            participant_id: child || (!occurrence && data.participants?.[0]?.id) || '',
            occurrence_id: occurrence?.id ?? '',
            start: occurrence?.start ?? '',
          })
        }
      >
        {translate('Zgłoś nieobecność')}
      </Button>
      <Summary data={data} child={child} />
      {initial && <ReportForm data={data} act={act} initial={initial} onClose={close} />}
    </div>
  );
}

/**
 * One line about the coming absences of the selected child, or of the whole family when `child` is
 * empty.
 */
function Summary({ data, child }: Pick<Props, 'data' | 'child'>) {
  const now = Date.now();
  const family = data.participants ?? [];
  // `childAbsences` sorts within one child only, so the merged list is sorted again to bring the
  // nearest class of the whole family to the front. The child's name is added only if the family
  // has more than one participant.
  const labels = family
    .filter(({ id }) => !child || id === child)
    .flatMap(({ id, name }) => childAbsences(data, id).map(({ occurrence }) => ({ occurrence, name })))
    .filter(({ occurrence }) => isAhead(occurrence, now))
    .sort((a, b) => compareByStart(a.occurrence, b.occurrence))
    .map(({ occurrence, name }) =>
      joinFacts(
        family.length > 1 && nameInFamily(name, family),
        occurrence.name,
        `${formatDate(occurrence.start, shortDay)} ${formatHours(occurrence.start)}`,
      ),
    );
  // The nearest absence after sorting; with none ahead the line disappears. One absence is named
  // by itself, while three give the count 3 and the nearest.
  const [first] = labels;
  if (!first) return null;
  return (
    <p class="sub">
      {labels.length === 1
        ? translate('Zgłoszona nieobecność: {0}', first)
        : translate('Zgłoszone nieobecności: {0}. Najbliższa: {1}', labels.length, first)}
    </p>
  );
}

interface FormProps {
  data: BootstrapData;
  act: Act;
  /**
   * `start` is kept beside the class's id so that a later change of its time can be noticed.
   */
  initial: { participant_id: string; occurrence_id: string; start: string };
  onClose: () => void;
}

/**
 * Keeps the choice as raw form values and derives the rest from `data`, so refreshed data can
 * withdraw a class that is no longer reportable.
 */
function ReportForm({ data, act, initial, onClose }: FormProps) {
  const { form, change, field } = useForm({ ...initial, reason: '' });
  // While this is empty, picking a child keeps the class the form was opened with. Once a child is
  // set, switching to another clears the class.
  const participant = form.participant_id;
  const family = data.participants ?? [];
  const { run, busy, error, clear } = useAction();
  // One instant for the whole render, so that the offered classes, the listed absences and their
  // pills agree on what is still ahead.
  const now = Date.now();
  const absences = childAbsences(data, participant);
  // Already leaves out classes with a report. When nothing remains, the notice uses `absences` to
  // tell "all reported" from "no coming classes".
  const classes = reportableOccurrences(data, participant, now);
  const listed = listedAbsences(absences, now);
  const listId = 'absence-list';
  // One that is moved meanwhile has to be chosen again: on its new day the child may well come.
  const chosen = classes.find(({ id, start }) => id === form.occurrence_id && start === form.start)?.id ?? '';

  // Sends `chosen` and not the raw form value, so a class that has moved or dropped out can't be
  // submitted. The form closes only if `run` gives a truthy result; otherwise it stays open with
  // what was typed.
  const submit = async () => {
    const report = { participant_id: participant, occurrence_id: chosen, reason: form.reason.trim() };
    if (await run(() => reportAbsence(act, report))) onClose();
  };

  // Submitting needs a valid class and a reason of at least 2 characters after trimming. The
  // field's own `minLength` counts spaces too, so a letter followed by a space would satisfy it
  // but is held back here.
  return (
    <FormDialog
      narrow
      closableWhileBusy
      byButton
      title={translate('Zgłoś nieobecność')}
      submitLabel={joinFacts(
        translate('Potwierdź nieobecność'),
        nameInFamily(namesOf(family).get(participant), family),
      )}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={!chosen || form.reason.trim().length < 2}
      cancelLabel={translate('Anuluj')}
      busy={!!busy}
      error={failureText(error)}
      onSubmit={submit}
      onClose={onClose}
    >
      <p>
        {translate('Wybierz dziecko i dokładny termin. Zgłoszenie zostanie zapisane w dzienniku organizatora.')}{' '}
        {translate('Tego nie cofniesz tutaj.')}
      </p>
      <SelectField
        label={translate('Uczestnik')}
        required
        value={participant}
        onValue={(id) => {
          // Another child may not go to the chosen class.
          change({ participant_id: id, ...(participant && { occurrence_id: '' }) });
          // An error from the previous attempt concerned the other child.
          clear();
        }}
        options={[{ value: '', label: translate('Wybierz dziecko') }, ...nameOptions(family)]}
      />
      <SelectField
        label={translate('Termin zajęć')}
        required
        value={chosen}
        onValue={(id) => change({ occurrence_id: id, start: classes.find((one) => one.id === id)?.start ?? '' })}
        aria-describedby={listed.length ? listId : undefined}
        options={[
          { value: '', label: translate('Wybierz termin') },
          ...classes.map((one) => ({ value: one.id, label: classLabel(one) })),
        ]}
      />
      {participant && !classes.length && (
        <Notice>
          {translate(
            absences.some((one) => isAhead(one.occurrence, now))
              ? 'Na wszystkie najbliższe zajęcia tej osoby nieobecność jest już zgłoszona.'
              : 'Brak przyszłych zajęć do zgłoszenia dla tej osoby.',
          )}
        </Notice>
      )}
      <TextAreaField
        label={translate('Powód')}
        hint={translate(
          'Powód widzi organizator i pozostali opiekunowie dziecka; prowadzący dostaje tylko informację o nieobecności.',
        )}
        required
        minLength={2}
        maxLength={500}
        {...field('reason')}
      />
      {listed.length > 0 && <Reported id={listId} data={data} absences={listed} now={now} />}
    </FormDialog>
  );
}

/**
 * Carries both date and hour, since classes of one group usually share a name.
 */
const classLabel = ({ name, start }: ClassOccurrence) => joinFacts(name, formatDate(start), formatHours(start));

interface ReportedProps {
  id: string;
  data: BootstrapData;
  /**
   * Shown in the order given, which `listedAbsences` has already set.
   */
  absences: ReportedAbsence[];
  now: number;
}

/**
 * The `id` lets the class selector refer to this section as its description while there are
 * entries to show.
 */
function Reported({ id, data, absences, now }: ReportedProps) {
  return (
    <section id={id} class="absence-list">
      <h3>
        <Icon name="CalendarCheck" size={18} />
        {translate('Zgłoszone nieobecności')}
      </h3>
      <ul>
        {absences.map((one) => {
          const { report, occurrence, credit } = one;
          // Needs the whole entry: the mark is looked up by the participant of the report and the
          // id of the class.
          const [label, tone] = absencePill(data, one, now);
          // An empty label means there is nothing to say about a credit, and its line is left out.
          const creditLabel = makeupCreditLabel(credit, now);
          return (
            <li key={report.id}>
              <div>
                <b>{occurrence.name}</b>
                <p class="sub">{joinFacts(formatDate(occurrence.start, shortDay), formatHours(occurrence.start))}</p>
                {creditLabel && (
                  <p class="sub">
                    <Icon name="Repeat" size={14} />
                    {creditLabel}
                  </p>
                )}
              </div>
              <Pill tone={tone}>{label}</Pill>
            </li>
          );
        })}
      </ul>
    </section>
  );
}
