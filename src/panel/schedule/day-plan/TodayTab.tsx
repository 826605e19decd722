/*
 * Shows the instructor's day: the lesson plan part first, then a card for each class. On a day
 * without classes it names the nearest upcoming one and offers the way to that tab.
 */
import { formatTime, warsawDayKey } from '../../../core/time';
import { Button, EmptyState } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassLessonPlan } from './ClassLessonPlan';
import { dayLabel } from './day-plan';
import type { DayPlanProps } from './day-plan-props';
import { InstructorClasses } from './InstructorClassCard';

/**
 * The lesson plan part gets `active`, the cards get `todays`. A cancelled class therefore keeps
 * its card but takes no part in the lesson plan, and a day with nothing but cancelled classes
 * still shows cards, not the empty state.
 */
export function TodayTab({ data, plan, now, can, onOpen, onUpcoming }: DayPlanProps & { onUpcoming: () => void }) {
  // Undefined when nothing is planned; then the text turns general and the button is dropped.
  const [first] = plan.upcoming;
  return (
    <>
      <ClassLessonPlan classes={plan.active} {...{ data, now, can }} onAttendance={onOpen} />
      {plan.todays.length > 0 ? (
        <InstructorClasses classes={plan.todays} {...{ data, now, can, onOpen }} />
      ) : (
        <EmptyState
          icon="CalendarDays"
          title={translate('Dziś nie masz zajęć')}
          text={
            first
              ? translate(
                  'Najbliższe zajęcia: {0}, {1}.',
                  dayLabel(warsawDayKey(first.start), plan.today),
                  formatTime(first.start),
                )
              : translate('Przypisane zajęcia pojawią się tutaj.')
          }
          action={
            first && (
              <Button type="button" secondary onClick={onUpcoming}>
                {translate('Zobacz nadchodzące')}
              </Button>
            )
          }
        />
      )}
    </>
  );
}
