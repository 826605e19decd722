/*
 * Shows a prepared copy plan and asks for consent: figures, periods, the terms to be created and,
 * folded away, the skipped ones with their reasons. Nothing can be edited here; submitting runs
 * `copy.apply`, and the second button runs `copy.back` to return to the form. Both lists are cut
 * at `listed` and closed by More, while the totals and reasonsSummary are taken from the full
 * lists. Reason codes become words only through reasonLabel, so a list row and the summary name a
 * reason alike.
 */
import type { ComponentChildren } from 'preact';
import { joinFacts } from '../../../core/facts';
import type { Preview } from '../../../core/hooks';
import type { CopySkipReason, SemesterCopyPlan } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatTerm, shortDay } from '../../../core/time';
import { Button, DialogForm, EmptyState, Figures, Notice, StatTile } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { formatClosureRange } from '../closures';

interface Props {
  plan: SemesterCopyPlan;
  /** New days without classes. */
  empty: readonly string[];
  /** Days off were to be left out. */
  skipsClosures: boolean;
  copy: Preview<unknown, unknown>;
  error: ComponentChildren;
}

/**
 * `satisfies` makes the type check fail when a reason has no label or a label has no reason, yet
 * keeps the exact type of the table. The labels are translated in reasonLabel, at the time of use.
 */
const copySkipReasonLabels = {
  closure: text('Dzień wolny'),
  conflict: text('Sala lub prowadzący zajęci'),
  leave: text('Nieobecność prowadzącego'),
  capacity: text('Sala ma mniej miejsc niż grupa'),
  exists: text('Już w planie'),
  past: text('Termin w przeszłości'),
  after_end: text('Po końcu nowego semestru'),
  dst: text('Zmiana czasu'),
  reference: text('Nieaktualne dane zajęć'),
} satisfies Record<CopySkipReason, string>;

/**
 * Takes any string, since a reason arrives as data and the table may not know it. Such a reason
 * gets the general label instead of an empty one.
 */
const reasonLabel = (reason: string) => translate(entryOf(copySkipReasonLabels, reason) ?? 'Inny powód');

/**
 * The keys of `plan.counts` that get a tile, in the order shown; a count the plan lacks is shown
 * as 0. Reasons without a tile, such as 'past', still appear in the summary of skipped terms.
 */
const counts = [
  ['planned', text('do utworzenia')],
  ['closure', text('w dni wolne')],
  ['conflict', text('konflikty')],
  ['exists', text('już w planie')],
] as const;

/** A longer list is not read to its end. */
const listed = 80;

const term = (start: string) => formatTerm(start, shortDay);

export function CopyPlan({ plan, empty, skipsClosures, copy, error }: Props) {
  // `skipped` may be absent, hence the `?.` below: the comparison with 0 is then false and the
  // section stays out. `items` must be there, even if empty; an empty list disables submitting and
  // brings up the empty state.
  const { items, skipped, source, target } = plan;
  const busy = !!copy.busy;
  // The hint to check the days off needs three things: they were to be left out, something is
  // planned, and no term was skipped for a closure. A single closure among the skipped terms shows
  // that days off were found, and the hint goes.
  return (
    <DialogForm
      submitLabel={translate('Utwórz zajęcia ({0})', items.length)}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={items.length === 0}
      busy={busy}
      error={error}
      actions={
        <Button type="button" secondary disabled={busy} onClick={copy.back}>
          {translate('Popraw wybór')}
        </Button>
      }
      onSubmit={copy.apply}
    >
      <Figures look="small" label={translate('Podsumowanie podglądu')}>
        {counts.map(([key, label]) => (
          <StatTile key={key} main={key === 'planned'} label={translate(label)} value={plan.counts?.[key] ?? 0} />
        ))}
      </Figures>
      <p>
        {translate(
          'Okres: {0} → {1}. Przesunięcie: {2} tyg.',
          formatClosureRange(source.from, source.to),
          formatClosureRange(target.from, target.to),
          plan.weeks,
        )}
      </p>
      {skipsClosures && items.length > 0 && !skipped?.some(({ reason }) => reason === 'closure') && (
        <Notice tone="amber">{translate('Sprawdź, czy święta i ferie są już w „Dniach wolnych”.')}</Notice>
      )}
      {empty.length > 0 && (
        <Notice tone="amber">
          {translate('Bez zajęć, bo w kopiowanym okresie było wolne: {0}', empty.join('; '))}
        </Notice>
      )}
      {items.length > 0 ? (
        <ul class="sc-terms">
          {items.slice(0, listed).map(({ source_id, name, start, room_name, group_name }) => (
            <li key={source_id}>
              <b>{name}</b>
              <span>{joinFacts(term(start), room_name, group_name !== name && group_name)}</span>
            </li>
          ))}
          <More count={items.length - listed} />
        </ul>
      ) : (
        <EmptyState
          icon="CalendarX2"
          title={translate('Nie ma zajęć do utworzenia')}
          text={translate('Wszystkie terminy zostały pominięte. Zmień okres, grupy lub ustawienia.')}
        />
      )}
      {skipped?.length > 0 && (
        <details class="sc-skipped">
          <summary>{translate('Pominięte terminy: {0}', skipped.length)}</summary>
          <p>{reasonsSummary(skipped)}</p>
          <ul class="sc-terms">
            {skipped.slice(0, listed).map(({ source_id, name, start, reason, detail }) => (
              <li key={source_id}>
                <b>{name}</b>
                <span>
                  {term(start)} · {reasonLabel(reason)}
                  {reason === 'closure' && detail && `: ${detail}`}
                </span>
              </li>
            ))}
            <More count={skipped.length - listed} />
          </ul>
        </details>
      )}
      <Notice>
        {translate(
          'Podgląd jest ważny 30 minut. Przed zapisem system ponownie sprawdzi sale, prowadzących i dni wolne.',
        )}
      </Notice>
    </DialogForm>
  );
}

/**
 * The count is the list's length less `listed`, so a short list gives zero or a negative number
 * and no row. With 95 terms, 80 are listed and the row says 15.
 */
function More({ count }: { count: number }) {
  return count > 0 ? <li>{translate('i {0} więcej', count)}</li> : null;
}

/** How often each reason was met, the most frequent first. */
export function reasonsSummary(skipped: SemesterCopyPlan['skipped']): string {
  // Counted by label, not by code, so that different unknown reasons add up to one entry.
  const found = new Map<string, number>();
  for (const { reason } of skipped) {
    const label = reasonLabel(reason);
    found.set(label, (found.get(label) ?? 0) + 1);
  }
  // The sort is stable and a Map keeps the order of insertion, so reasons met equally often stay
  // in the order in which they first came up.
  return [...found]
    .sort(([, a], [, b]) => b - a)
    .map(([label, count]) => `${label}: ${count}`)
    .join(' · ');
}
