/*
 * Shows a prepared plan term by term, old start against new, and lets the user confirm it or go
 * back. Submitting calls `move.apply`, while the other button calls `move.back` to return to the
 * choice. The reason and the notification are edited here, in the same form that held the day and
 * scope, and they are sent along when the plan is applied.
 */
import { useEffect, useRef } from 'preact/hooks';
import type { Preview, useForm } from '../../../core/hooks';
import type { ScheduleChangePreview } from '../../../core/records';
import { formatTerm, shortDay } from '../../../core/time';
import { Button, CheckField, DialogForm, Icon, Notice, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { MoveProblem } from './MoveProblem';
import type { MoveForm } from './move-form';

interface Props {
  /**
   * The server's preview. It is drawn as it came, so the number on the submit button is the number
   * of its items.
   */
  plan: ScheduleChangePreview;
  move: Preview<unknown, unknown>;
  /**
   * Shared with the step before. The dialog keys its preview by day and scope alone, so typing a
   * reason or switching the notification here leaves that key unchanged.
   */
  editor: ReturnType<typeof useForm<MoveForm>>;
  /**
   * Set for the work planner. It adds the line about no conflicts and the amber count of closed
   * days, and it formats terms with `shortDay`. The closure under a single term is shown either
   * way.
   */
  detailed: boolean;
}

export function MovePlan({ plan, move, editor: { form, change, field }, detailed }: Props) {
  // An answer may come without `warnings`: the check below then compares undefined with 0, which
  // is false, and no amber note appears.
  const { items, warnings } = plan;
  const busy = !!move.busy;
  const face = useRef<HTMLDivElement>(null);
  // Runs once, after the plan has taken the place of the form before it, and focuses the last
  // button in the foot. `preventScroll` keeps a long list from jumping down to that button. The
  // selector relies on class names rendered by the dialog components; if nothing matches, the
  // optional chaining leaves the focus alone.
  useEffect(
    () => face.current?.querySelector<HTMLElement>('.modal-foot .button:last-child')?.focus({ preventScroll: true }),
    [],
  );

  // Outside the detailed variant undefined is passed, which leaves the day format to `formatTerm`.
  const term = (start: string) => formatTerm(start, detailed ? shortDay : undefined);
  return (
    <div ref={face}>
      <DialogForm
        submitLabel={translate('Zatwierdź plan ({0})', items.length)}
        busyLabel={translate('Zapisywanie…')}
        busy={busy}
        error={
          move.error !== undefined && (
            <MoveProblem error={move.error} fallback={translate('Nie udało się zapisać zmiany')} />
          )
        }
        actions={
          <Button type="button" secondary disabled={busy} onClick={move.back}>
            {translate('Popraw wybór')}
          </Button>
        }
        onSubmit={move.apply}
      >
        <Notice>
          {translate(
            'Plan obejmuje terminy: {0}. Zatwierdzenie utworzy powiadomienia. Podgląd jest ważny 30 minut; system ponownie sprawdzi konflikty i wersje przed zapisem.',
            items.length,
          )}
        </Notice>
        {detailed && (
          <p class="mv-clear">
            <Icon name="CircleCheck" size={18} />
            {translate('Nie wykryto konfliktów sal, prowadzących, urlopów ani uczestników.')}
          </p>
        )}
        {detailed && warnings?.length > 0 && (
          <Notice tone="amber">
            {translate(
              'Część nowych terminów wypada w dni wolne: {0}. Zmiana jest możliwa, ale sprawdź, czy placówka będzie otwarta.',
              warnings.length,
            )}
          </Notice>
        )}
        <ul class="mv-terms">
          {items.map(({ id, name, before, next, closure }) => (
            <li key={id}>
              <b>{name}</b>
              <p>
                <s>{term(before.start)}</s>
                <Icon name="ArrowRight" size={16} />
                <span>{term(next.start)}</span>
              </p>
              {closure && <small>{translate('Dzień wolny: {0}', closure.name)}</small>}
            </li>
          ))}
        </ul>
        <TextAreaField
          label={translate('Powód zmiany (opcjonalnie, widoczny dla rodzin)')}
          placeholder={translate('np. zawody w hali, remont sali')}
          rows={2}
          maxLength={500}
          disabled={busy}
          {...field('reason')}
        />
        <CheckField
          label={translate('Powiadom rodziny i prowadzących')}
          note={translate('Jedno powiadomienie z dotychczasowym i nowym terminem, także dla całej serii.')}
          disabled={busy}
          checked={form.notify}
          onValue={(notify) => change({ notify })}
        />
      </DialogForm>
    </div>
  );
}
