/*
 * Shows what is written about one class in three cards of the same frame: its topic, the lesson
 * plans of its group and the notes on participants. The first two can only be read here and link
 * to the pages where they belong. The third changes nothing itself either: it passes a row to
 * onNote, whether somebody picks an existing note or a person who has none yet.
 */
import type { ComponentChildren } from 'preact';
import { nameOptions } from '../../../core/labels';
import { useEnabledModules } from '../../../core/modules';
import { newestFirst } from '../../../core/records';
import { canRead, isStaff } from '../../../core/session';
import { Avatar, Icon, type IconName, LinkButton, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { planSummary } from '../lesson-plans';
import { Flag } from './AttendanceRow';
import type { ClassProps } from './class-props';
import type { AttendanceRowState } from './rows';

interface Props extends ClassProps {
  noted: AttendanceRowState[];
  onNote: (row: AttendanceRowState) => void;
}

/**
 * A topic of nothing but spaces counts as missing, yet a real one is shown as it was typed,
 * without trimming.
 */
export function NotesTab(props: Props) {
  const { user, occurrence } = props;
  return (
    <>
      <NoteCard icon="BookOpen" title={translate('Temat zajęć')}>
        <p class="ova-topic">
          {occurrence.topic?.trim() ? occurrence.topic : translate('Temat nie został dodany do tych zajęć.')}
        </p>
        {isStaff(user.role) && (
          <LinkButton href="/panel/kalendarz">{translate('Temat zmienisz w kalendarzu zajęć')}</LinkButton>
        )}
      </NoteCard>
      <LessonPlans {...props} />
      <ParticipantNotes {...props} />
    </>
  );
}

function NoteCard({ icon, title, children }: { icon: IconName; title: string; children: ComponentChildren }) {
  return (
    <section class="card ova-notes">
      <div class="card-head">
        <Icon name={icon} />
        <h3>{title}</h3>
      </div>
      <div class="ova-notes-body">{children}</div>
    </section>
  );
}

function LessonPlans({ data, user, occurrence }: ClassProps) {
  const { enabled } = useEnabledModules();
  // As long as there is no set of enabled modules, the right to read decides alone. The link below
  // then appears for an instructor even without plans, so that a first one can be reached; others
  // need at least one plan, of whichever group.
  const isStudioOpen = canRead(user, 'learning') && (!enabled || enabled.has('learning'));
  const all = data.lesson_plans ?? [];
  // The group is filtered before the cut to four, or plans of other groups would use up the
  // places.
  const plans = newestFirst(all.filter(({ group_id }) => group_id === occurrence.group_id)).slice(0, 4);
  return (
    <NoteCard icon="NotebookPen" title={translate('Konspekty grupy')}>
      {plans.map((plan) => {
        // Kept in a variable so that an empty summary leaves out its paragraph. The minutes are
        // turned into a boolean for a like reason: a plain 0 would be drawn.
        const summary = planSummary(plan, 220);
        return (
          <div key={plan.id}>
            <b>{plan.name}</b>
            {!!plan.minutes && <span class="ova-minutes num">{translate('{0} min', plan.minutes)}</span>}
            {summary && <p class="sub">{summary}</p>}
          </div>
        );
      })}
      {!plans.length && <p>{translate('Brak konspektów dla tej grupy.')}</p>}
      {isStudioOpen && (user.role === 'instructor' || all.length > 0) && (
        <LinkButton href="/panel/materialy">{translate('Otwórz konspekty')}</LinkButton>
      )}
    </NoteCard>
  );
}

/**
 * The select at the bottom starts a note and stores no choice, so its value is always "". People
 * with a note are edited from the list above it and are missing from its options. When every
 * editable row has a note, the field remains with its placeholder alone.
 */
function ParticipantNotes({ list, noted, onNote }: Props) {
  const editable = list.rows.filter((row) => row.editable);
  // A note of spaces only counts as none, so that person can still be picked.
  const withoutNote = editable.filter(({ note }) => !note.trim());
  const options = nameOptions(editable.map(({ p }) => p));
  return (
    <NoteCard icon="StickyNote" title={translate('Notatki o uczestnikach')}>
      <p class="sub">
        {translate('Notatki zapisują się razem z obecnością. Opiekunowie uczestnika mogą je zobaczyć.')}
      </p>
      {noted.length > 0 && (
        <ul class="ova-noted">
          {noted.map((row) => (
            <li key={row.p.id}>
              <Avatar name={row.p.name} id={row.p.id} size={34} />
              <div>
                <b>{row.p.name}</b>
                {row.dirty && <Flag>{translate('Niezapisane')}</Flag>}
                <p>{row.note}</p>
              </div>
              <LinkButton aria-label={translate('Edytuj notatkę: {0}', row.p.name)} onClick={() => onNote(row)}>
                {translate(row.editable ? 'Edytuj' : 'Pokaż')}
              </LinkButton>
            </li>
          ))}
        </ul>
      )}
      {!noted.length && <p>{translate('Brak notatek na tej liście.')}</p>}
      {editable.length > 0 && (
        <SelectField
          label={translate('Dodaj notatkę dla')}
          value=""
          onChange={(event) => {
            // The row is looked up before the field is emptied, because the lookup reads the
            // field's value. Emptying it lets the same person be picked again after a note was
            // given up, as an unchanged select raises no change event. The placeholder matches no
            // row and opens nothing.
            const row = withoutNote.find(({ p }) => p.id === event.currentTarget.value);
            event.currentTarget.value = '';
            if (row) onNote(row);
          }}
          options={[
            { value: '', label: translate('Wybierz uczestnika…') },
            ...options.filter(({ value }) => withoutNote.some(({ p }) => p.id === value)),
          ]}
        />
      )}
    </NoteCard>
  );
}
