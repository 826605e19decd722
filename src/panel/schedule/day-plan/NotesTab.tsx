/*
 * Shows what there is to read before the next classes in up to three cards: topics, lesson plans
 * and attendance notes. classNotes has already chosen, ordered and limited the entries, so this
 * code only looks up names and lays them out. NotesCard is the frame and Note one row in it. A
 * card without entries is left out, and one empty state replaces them when all three lists are
 * empty.
 */
import type { ComponentChildren } from 'preact';
import { joinFacts } from '../../../core/facts';
import { dataIndex } from '../../../core/records';
import { formatDate, formatTime, warsawDayKey } from '../../../core/time';
import { Button, EmptyState, Icon, type IconName, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { planSummary } from '../lesson-plans';
import { classNotes } from './class-notes';
import { dayLabel } from './day-plan';
import type { DayPlanProps } from './day-plan-props';

export function NotesTab({ data, plan, now, can, onOpen }: DayPlanProps) {
  // Lookups by id. A group or participant that is not found is shown under a general word, so the
  // row itself stays.
  const { groups, participants } = dataIndex(data);
  const { topics, plans, notes } = classNotes(data, plan, now);
  if (!topics.length && !plans.length && !notes.length) {
    return (
      <EmptyState
        icon="NotebookPen"
        title={translate('Brak notatek')}
        text={translate('Tematy zajęć, konspekty i notatki z obecności pojawią się tutaj, gdy zostaną dodane.')}
        action={
          can.materials && (
            <Button secondary href="/panel/materialy">
              {translate('Przejdź do konspektów')}
            </Button>
          )
        }
      />
    );
  }
  // Topics and attendance notes belong to a class and open its list; a lesson plan belongs to a
  // group, so its row gets no `onOpen`. Texts are trimmed here because classNotes trims only to
  // test for blanks and passes the raw value on. The key of an attendance note joins class and
  // participant, as one class can have notes on several people. Zero, negative or missing minutes
  // leave just the group name above a plan.
  return (
    <>
      {topics.length > 0 && (
        <NotesCard icon="CalendarDays" title={translate('Tematy najbliższych zajęć')}>
          {topics.map((one) => (
            <Note
              key={one.id}
              when={`${dayLabel(warsawDayKey(one.start), plan.today)} · ${formatTime(one.start)}`}
              title={one.name}
              onOpen={() => onOpen(one)}
            >
              {one.topic?.trim()}
            </Note>
          ))}
        </NotesCard>
      )}
      {plans.length > 0 && (
        <NotesCard
          icon="NotebookPen"
          title={translate('Konspekty Twoich grup')}
          foot={can.materials && <LinkButton href="/panel/materialy">{translate('Wszystkie konspekty')}</LinkButton>}
        >
          {plans.map((one) => (
            <Note
              key={one.id}
              when={joinFacts(
                groups.get(one.group_id)?.name ?? translate('Grupa'),
                !!one.minutes && one.minutes > 0 && translate('{0} min', one.minutes),
              )}
              title={one.name}
            >
              {planSummary(one)}
            </Note>
          ))}
        </NotesCard>
      )}
      {notes.length > 0 && (
        <NotesCard icon="ClipboardList" title={translate('Ostatnie notatki z obecności')}>
          {notes.map(({ occurrence, mark }) => (
            <Note
              key={`${occurrence.id} ${mark.participant_id}`}
              when={`${occurrence.name} · ${formatDate(occurrence.start, { day: 'numeric', month: 'short' })}`}
              title={participants.get(mark.participant_id)?.name ?? translate('Uczestnik')}
              onOpen={() => onOpen(occurrence)}
            >
              {mark.note?.trim()}
            </Note>
          ))}
        </NotesCard>
      )}
    </>
  );
}

interface CardProps {
  icon: IconName;
  title: string;
  /**
   * A false value, as from `can.materials && …`, leaves the footer out together with its wrapper.
   */
  foot?: ComponentChildren;
  children: ComponentChildren;
}

/**
 * The children land directly in a `ul`, so they have to render list items, as Note does.
 */
function NotesCard({ icon, title, foot, children }: CardProps) {
  return (
    <section class="card dp-notes">
      <header class="card-head">
        <Icon name={icon} size={20} />
        <div>
          <h2>{title}</h2>
        </div>
      </header>
      <ul>{children}</ul>
      {foot && <div class="card-foot">{foot}</div>}
    </section>
  );
}

interface NoteProps {
  when: string;
  title: string;
  children: ComponentChildren;
  /** Opens the attendance list of the class; without it the note is only read. */
  onOpen?: () => void;
}

function Note({ when, title, children, onOpen }: NoteProps) {
  // Built once for both kinds of row. The arrow depends on `onOpen` as well, so it appears only
  // where a click leads somewhere.
  const content = (
    <>
      <span class="grow">
        <small>{when}</small>
        <b>{title}</b>
        <span class="typed is-quiet">{children}</span>
      </span>
      {onOpen && <Icon name="ChevronRight" size={18} />}
    </>
  );
  // A row that opens nothing stays a plain `div`, so the keyboard does not stop at it.
  return (
    <li>
      {onOpen ? (
        <button type="button" class="row" onClick={onOpen}>
          {content}
        </button>
      ) : (
        <div class="row">{content}</div>
      )}
    </li>
  );
}
