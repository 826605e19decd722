/*
 * Edits the organization's automatic reminders as a draft over the loaded data. Saving loads the
 * newest policy and merges in only what this form has changed, so a colleague's simultaneous
 * change to another setting survives. Tries whose answer was lost are remembered in the draft,
 * because the server may already hold them. When newer data arrive, a draft that adds nothing to
 * them is dropped.
 */
import { useLayoutEffect } from 'preact/hooks';
import { isAnswerLost } from '../../../../core/api';
import { type ScreenRecords, useDraft } from '../../../../core/hooks';
import { Button, Card, CheckField, SelectField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type DeliveryCentreData, type ReminderPolicy, saveReminders } from './api';
import { canToggleDay, daysBefore, daysOverdue, mergePolicy, policyOf, toggleDay } from './reminder-policy';

interface Props {
  data: DeliveryCentreData;
  records: ScreenRecords<DeliveryCentreData>;
}

/**
 * Monday comes first because the position gives the stored number: index 0 is saved as 1 and index
 * 6, Sunday, as 7. Reordering the names would change what is saved.
 */
const weekdayNames = [
  text('poniedziałek'),
  text('wtorek'),
  text('środa'),
  text('czwartek'),
  text('piątek'),
  text('sobota'),
  text('niedziela'),
];

/**
 * 0 means the due date itself, 1 takes the singular and 3 gives "3 dni przed".
 */
function beforeLabel(days: number): string {
  if (days === 0) return translate('W dniu terminu');
  return days === 1 ? translate('1 dzień przed') : translate('{0} dni przed', days);
}

const overdueLabel = (days: number) =>
  days === 1 ? translate('1 dzień po terminie') : translate('{0} dni po terminie', days);

/** `sent` are the tries to save it of which the server may hold one, although no answer came. */
const formOf = (data: DeliveryCentreData) => ({ ...policyOf(data), sent: [] as ReminderPolicy[] });

export function ReminderPolicyForm({ data, records }: Props) {
  const { source, values, edit, undo } = useDraft(data, formOf);
  // `sent` is the form's own bookkeeping and is split off here, so that it does not reach the
  // server with the policy.
  const { sent, ...policy } = values;
  // The states that the form's values are compared with to find what was changed: the policy the
  // draft began from, then each try with a lost answer.
  const earlier = [policyOf(source), ...sent];
  // What newer data hold already is saved: beside a colleague's later change it would look like one's own.
  useLayoutEffect(() => {
    const newest = policyOf(data);
    // An unchanged merge means the draft has nothing left to add. The comparison is by JSON text,
    // so it relies on `mergePolicy` keeping the key order of `policyOf`; with another order, equal
    // policies would look different and the draft would stay. As a layout effect it runs before
    // the browser paints, and only when `data` changes, not on each edit.
    if (JSON.stringify(mergePolicy(newest, policy, earlier)) === JSON.stringify(newest)) undo();
  }, [data]);
  const { busy, write } = records;
  // Props for a checkbox bound to one setting. The names are limited to the boolean fields, so a
  // day list or the weekday cannot be bound by mistake.
  const tick = (name: 'enabled' | 'payments' | 'digest' | 'invoice_notices' | 'event_notices') => ({
    checked: policy[name],
    onValue: (on: boolean) => edit({ [name]: on }),
  });
  const submit = (event: Event) => {
    event.preventDefault();
    // `records` is shared with the other sections, so another section's write in progress blocks
    // this one too.
    if (busy) return;
    const save = async () => {
      const days = [...policy.before_days, ...policy.overdue_days];
      // Thrown inside `save` so that it takes the same path as a failed request. Payments switched
      // on with both day lists empty stops here before anything is sent; with payments off, empty
      // lists are accepted.
      if (policy.payments && days.length === 0) throw new Error(translate('Wybierz dzień przypomnienia o płatności.'));
      return saveReminders(policy, earlier).catch((failure) => {
        // Suppose the digest was off, is ticked and sent, and the answer is lost. If it is then
        // unticked, it equals the starting state and would look untouched, although the server may
        // hold it as on. Remembering the try makes the unticking count as a change. The failure is
        // thrown on so that `write` still learns of it.
        if (isAnswerLost(failure)) edit({ sent: [...sent, policy] });
        throw failure;
      });
    };
    void write(save, {
      name: 'policy',
      notice: text('Harmonogram przypomnień zapisany.'),
      onSaved: (saved) => {
        // The saved data go in before the draft is dropped, so the form falls back to the policy
        // just saved and not to the previous one. Dropping the draft also forgets the lost tries.
        records.replace(saved);
        undo();
      },
    });
  };

  return (
    <Card
      padded
      title={translate('Automatyczne przypomnienia')}
      subtitle={translate(
        'Przypomnienia o zajęciach i o płatnościach działają niezależnie. Rodziny mogą wyłączyć wybrane kanały w swoich ustawieniach.',
      )}
    >
      <form onSubmit={submit}>
        <fieldset class="nd-policy" disabled={!!busy}>
          <CheckField
            label={translate('Przypominaj o zajęciach w ciągu najbliższych 24 godzin')}
            {...tick('enabled')}
          />
          <CheckField label={translate('Przypominaj o płatnościach według terminów poniżej')} {...tick('payments')} />
          <DayChips
            label={translate('Przed terminem płatności')}
            offered={daysBefore}
            labelOf={beforeLabel}
            disabled={!policy.payments}
            days={policy.before_days}
            onDays={(before_days) => edit({ before_days })}
          />
          <DayChips
            label={translate('Po terminie (kolejne, coraz rzadsze przypomnienia)')}
            offered={daysOverdue}
            labelOf={overdueLabel}
            disabled={!policy.payments}
            days={policy.overdue_days}
            onDays={(overdue_days) => edit({ overdue_days })}
          />
          <CheckField
            label={translate('Tygodniowe zestawienie zaległości dla właściciela i administratorów')}
            {...tick('digest')}
          />
          {policy.digest && (
            <SelectField
              label={translate('Dzień zestawienia (od 8:00)')}
              value={String(policy.digest_weekday)}
              onValue={(day) => edit({ digest_weekday: Number(day) })}
              options={weekdayNames.map((name, index) => ({ value: String(index + 1), label: translate(name) }))}
            />
          )}
          <CheckField
            label={translate(
              'Powiadamiaj rodziny o nowych należnościach, wpłatach, zwrotach i nieudanych płatnościach',
            )}
            {...tick('invoice_notices')}
          />
          <CheckField
            label={translate(
              'Powiadamiaj o zapisach, zgłoszonych nieobecnościach i obecności (dla rodzin, które to włączą)',
            )}
            {...tick('event_notices')}
          />
          <Button busy={busy === 'policy'}>{translate('Zapisz harmonogram')}</Button>
        </fieldset>
      </form>
    </Card>
  );
}

interface DayChipsProps {
  label: string;
  offered: readonly number[];
  labelOf: (day: number) => string;
  disabled: boolean;
  days: readonly number[];
  onDays: (days: number[]) => void;
}

/**
 * The day list belongs to the parent: a press passes up the complete new list. Disabling the
 * fieldset disables all its chips at once, while `canToggleDay` can hold back single ones
 * depending on the days already chosen.
 */
function DayChips({ label, offered, labelOf, disabled, days, onDays }: DayChipsProps) {
  return (
    <fieldset class="line nd-chips" disabled={disabled}>
      <legend class="field-label">{label}</legend>
      {offered.map((day) => (
        <button
          key={day}
          type="button"
          class="chip"
          aria-pressed={days.includes(day)}
          disabled={!canToggleDay(days, day)}
          onClick={() => onDays(toggleDay(days, day))}
        >
          {labelOf(day)}
        </button>
      ))}
    </fieldset>
  );
}
