/*
 * Lays out the family's makeup credits as cards, or an empty state when there are none. The
 * current time is taken once here and given to each card, so that all of them judge their classes
 * by the same moment. The act and reload functions pass through to the cards unchanged.
 */
import type { BootstrapData } from '../../../core/records';
import type { Act, Reload } from '../../../core/screen-props';
import { useNow } from '../../../core/time';
import { PanelEmptyState, RecordGrid } from '../../../ui';
import { translate } from '../../../ui/translation';
import { CreditCard } from './CreditCard';

/** The family's credits for missed classes, each with the classes that it can be used for. */
export function MakeupCredits({ data, ...shell }: { data: BootstrapData; act: Act; reload: Reload }) {
  const now = useNow();
  // A list that is null or absent reads as empty and leads to the empty state.
  const credits = data.credits ?? [];
  if (credits.length === 0) {
    return (
      <PanelEmptyState
        icon="CalendarCheck"
        title={translate('Wszystko wykorzystane na rozwój')}
        text={translate('Po zgłoszonej na czas nieobecności pojawi się tutaj kredyt na odrabianie.')}
      />
    );
  }
  return (
    <section>
      <h2 class="sr-only">{translate('Kredyty odrabiania')}</h2>
      <RecordGrid>
        {credits.map((credit) => (
          <CreditCard key={credit.id} credit={credit} data={data} now={now} {...shell} />
        ))}
      </RecordGrid>
    </section>
  );
}
