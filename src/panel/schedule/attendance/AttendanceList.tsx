/*
 * Decides who gets the attendance screen and what it shows. Staff and instructors pass to the
 * inner screen, which takes its whole state from useAttendanceList and hands it down to the
 * picker, the chosen class and the dialog about unsaved marks. Until the occurrences are there a
 * skeleton stands in, and without classes an empty state does. Choosing a class goes through the
 * list state, so that it can hold the change back while something is unsaved.
 */
import { isStaff } from '../../../core/session';
import { Button, EmptyState, Notice, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassAttendance } from './ClassAttendance';
import { ClassPicker } from './ClassPicker';
import { RefusedWrites } from './RefusedWrites';
import { UnsavedDialog } from './UnsavedDialog';
import { type AttendanceListProps, useAttendanceList } from './use-attendance-list';
import './attendance.css';

/** Taking attendance, class by class. */
export function AttendanceList(props: AttendanceListProps) {
  const { role } = props.user;
  // The hook with the list state sits in the inner component, so it does not run at all for a role
  // that is turned away here.
  if (isStaff(role) || role === 'instructor') return <AttendanceScreen {...props} />;
  return (
    <EmptyState
      icon="Lock"
      title={translate('Lista obecności jest niedostępna')}
      text={translate('Obecności prowadzą instruktorzy oraz zespół organizacji.')}
    />
  );
}

function AttendanceScreen(props: AttendanceListProps) {
  const { data, user } = props;
  // Has to stay above the early returns below, since hooks must run in the same order at every
  // render.
  const list = useAttendanceList(props);
  const { classes, occurrence } = list;

  if (!data.occurrences) return <Skeleton shape="page" label={translate('Wczytywanie listy obecności')} />;
  // Made once for both ways out below, so refused writes stay in sight even when no class is left
  // to show.
  const refused = <RefusedWrites data={data} user={user} open={occurrence?.id} />;
  if (!classes.length) {
    return (
      <>
        {refused}
        <NoClasses isInstructor={user.role === 'instructor'} />
      </>
    );
  }
  // The key on ClassAttendance mounts it anew for another class, which drops the open tab, menu
  // and scanner of the previous one. The dialog about leaving needs an occurrence, because it
  // speaks of the class that is being left.
  return (
    <section class="ova">
      {refused}
      {list.unknownClass && (
        <Notice tone="amber">
          {translate('Nie znaleziono wskazanych zajęć albo nie masz do nich dostępu. Pokazujemy najbliższe zajęcia.')}
        </Notice>
      )}
      <ClassPicker
        data={data}
        classes={classes}
        selected={occurrence?.id ?? ''}
        now={list.now}
        onChoose={list.chooseOccurrence}
      />
      {occurrence ? (
        <ClassAttendance key={occurrence.id} data={data} user={user} occurrence={occurrence} list={list} />
      ) : (
        <EmptyState
          className="card"
          icon="ClipboardCheck"
          title={translate('Wybierz zajęcia')}
          text={translate('Wskaż zajęcia powyżej, aby sprawdzić obecność.')}
        />
      )}
      {list.leave && occurrence && <UnsavedDialog occurrence={occurrence} leave={list.leave} list={list} />}
    </section>
  );
}

/**
 * The two texts differ because an instructor waits for classes to be assigned, while the staff can
 * plan them in the calendar.
 */
function NoClasses({ isInstructor }: { isInstructor: boolean }) {
  return (
    <EmptyState
      className="card"
      icon="ClipboardCheck"
      title={translate('Brak zajęć do sprawdzenia obecności')}
      text={translate(
        isInstructor
          ? 'Zajęcia przypisane do Ciebie pojawią się tutaj.'
          : 'Zaplanuj zajęcia w kalendarzu, aby prowadzić listę obecności.',
      )}
      action={
        <Button secondary href="/panel/kalendarz">
          {translate('Otwórz kalendarz')}
        </Button>
      }
    />
  );
}
