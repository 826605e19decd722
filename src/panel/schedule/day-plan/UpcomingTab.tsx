import { Button, EmptyState, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { dayLabel, groupByDay } from './day-plan';
import type { DayPlanProps } from './day-plan-props';
import { InstructorClassCard } from './InstructorClassCard';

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
  return (
    <>
      {groupByDay(plan.upcoming).map(({ day, classes }) => (
        <section key={day} class="dp-day">
          <h2>{dayLabel(day, plan.today)}</h2>
          <ul class="card dp-classes">
            {classes.map((one) => (
              <InstructorClassCard
                key={one.id}
                occurrence={one}
                data={data}
                now={now}
                can={can}
                onOpen={() => onOpen(one)}
              />
            ))}
          </ul>
        </section>
      ))}
      {can.schedule && <LinkButton href="/panel/kalendarz">{translate('Pełny kalendarz')}</LinkButton>}
    </>
  );
}
