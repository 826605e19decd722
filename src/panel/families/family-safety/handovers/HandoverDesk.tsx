/*
 * Lets staff pick a class and shows the roster of its children below. The choice is kept as an id
 * and looked up again in the current `occurrences`, so a class that drops out of the list cannot
 * stay on screen. With no classes at all, an empty state explains the time window instead.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useReturned } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { Notice, PanelEmptyState, SelectField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { HandoverOccurrence } from '../records';
import type { Refresh } from '../safety-action';
import { formatSafetyStamp, withBrackets } from '../words';
import { Roster } from './Roster';

/**
 * A class outside its window stays selectable and is marked in its label, so its roster can still
 * be read.
 */
function occurrenceLabel({ start, name, participants, can_record }: HandoverOccurrence): string {
  const label = joinFacts(formatSafetyStamp(start), name, translate('uczestników: {0}', participants));
  return withBrackets(label, can_record ? '' : translate('poza oknem odbioru'));
}

interface Props {
  occurrences: HandoverOccurrence[];
  data: BootstrapData;
  /** Changes when an entry has been voided: its child can then be registered again. */
  revision?: number;
  refresh: Refresh;
}

/** At the door after a class: who collects each child. */
export function HandoverDesk({ occurrences, data, revision, refresh }: Props) {
  // Prefers a class that can be recorded now: of a closed A and an open B it takes B, of two
  // closed ones the first. It is undefined for an empty list.
  const first = occurrences.find(({ can_record }) => can_record) ?? occurrences[0];
  const [chosenId, choose] = useState(first?.id);
  const isLoading = useReturned(() => {
    // Keeps the user's choice while that class is listed and can be recorded; otherwise moves on
    // to `first`.
    if (!occurrences.some(({ id, can_record }) => id === chosenId && can_record)) choose(first?.id);
  }, occurrences);
  // Falls back within the same render, without waiting for the state to change.
  const chosen = occurrences.find(({ id }) => id === chosenId) ?? first;
  if (!chosen) {
    return (
      <PanelEmptyState
        icon="DoorOpen"
        title={translate('Brak zajęć w oknie odbioru')}
        text={translate('Odbiór można zarejestrować od godziny przed zajęciami do 8 godzin po ich zakończeniu.')}
      />
    );
  }
  // The roster's key joins class and revision. A change in either mounts a new `Roster`, so a
  // dialog open for the former class does not carry over.
  return (
    <div class="block">
      <Notice calm>
        {translate(
          'Rejestr potwierdza, kto odebrał dziecko. To nie jest decyzja o opiece — w razie wątpliwości skontaktuj się z opiekunem lub administracją.',
        )}
      </Notice>
      <div class="fs-choice">
        <SelectField
          label={translate('Zajęcia')}
          value={chosen.id}
          onValue={choose}
          options={occurrences.map((occurrence) => ({ value: occurrence.id, label: occurrenceLabel(occurrence) }))}
        />
      </div>
      <Roster
        key={`${chosen.id} ${revision}`}
        occurrenceId={chosen.id}
        data={data}
        locked={isLoading}
        refresh={refresh}
      />
    </div>
  );
}
