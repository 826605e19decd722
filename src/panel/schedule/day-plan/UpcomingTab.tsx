/*
 * Lists the planned classes from tomorrow on under a heading for each day, or an empty state. The
 * links to the calendar appear only for those who may read the schedule.
 */
import { Button, EmptyState, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { dayLabel, groupByDay } from './day-plan';
import type { DayPlanProps } from './day-plan-props';
import { InstructorClasses } from './InstructorClassCard';

export function UpcomingTab({ data, plan, now, can, onOpen }: DayPlanProps) {
  if (!plan.upcoming.length) {
    return (
      <EmptyState
        icon="CalendarDays"
        title={translate('Brak nadchodzących zajęć')}
        text={translate('Nowe terminy pojawią się, gdy organizator je zaplanuje.')}
        action={
          can.schedule && (
            <Button secondary href="/panel/kalendarz">
              {translate('Otwórz kalendarz')}
            </Button>
          )
        }
      />
    );
  }
  // The plan stops at twelve classes, hence the link to the full calendar below. groupByDay merges
  // neighbours only; as the list is sorted by start, each day comes up once and can be the key.
  return (
    <>
      {groupByDay(plan.upcoming).map(({ day, classes }) => (
        <section key={day} class="dp-day">
          <h2>{dayLabel(day, plan.today)}</h2>
          <InstructorClasses {...{ classes, data, now, can, onOpen }} />
        </section>
      ))}
      {can.schedule && <LinkButton href="/panel/kalendarz">{translate('Pełny kalendarz')}</LinkButton>}
    </>
  );
}
