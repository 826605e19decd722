/*
 * Draws one tariff as a card: its kind, price, reach, dates, payment terms and last billing, with
 * two buttons when editing is on. It holds no state and sends nothing. Clicks go up through the
 * two callbacks, and the outcome comes back down as a new `tariff` or `busy`.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { distinctName } from '../../../../core/namesakes';
import { entryOf } from '../../../../core/tables';
import {
  Button,
  classNames,
  LinkButton,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { KindBadge } from '../KindBadge';
import { formatMonthLabel, formatShortDay, installmentsText, visitsText } from '../wording';
import type { Tariff } from './api';
import { canProrate, tariffKinds } from './kinds';

/**
 * The parent owns both the data and the writes.
 */
interface Props {
  tariff: Tariff;
  /**
   * Without it the card has no foot, so neither button is drawn.
   */
  editing: boolean;
  /** The id of the tariff that is being paused or resumed. */
  busy: string;
  /**
   * Opens the editor in the parent; the card itself stays as it is.
   */
  onEdit: () => void;
  /**
   * Gets no argument: the parent works out the new state from the tariff's own `active`.
   */
  onToggle: () => void;
}

/**
 * Any non-empty `busy` disables both buttons, also on cards other than the one being changed, so a
 * second change can't be started from here meanwhile. The busy look goes to the toggle whose
 * tariff id equals `busy`.
 */
export function TariffCard({ tariff, editing, busy, onEdit, onToggle }: Props) {
  // `installments` is mentioned from 2 up, since 1 means a single payment. An empty `last_billed`
  // reads as never billed yet.
  const { active, entries, starts, ends, installments, last_billed } = tariff;
  // Undefined for a kind the table lacks. The card then falls back to the `Tag` icon, the muted
  // tone, no unit under the price and the raw kind as its text.
  const kind = entryOf(tariffKinds, tariff.kind);
  // The reach depends on `applies_to`: `all` shows the enrolled count, `selected` the covered out
  // of the enrolled, such as 3 of 12. A missing count is shown as 0.
  return (
    <RecordCard state={active ? undefined : 'ended'} className={classNames('tf-card', !active && 'paused')}>
      <RecordHead
        lead={<KindBadge icon={kind?.icon ?? 'Tag'} tone={kind?.tone ?? 'muted'} />}
        title={tariff.name}
        detail={
          tariff.group_missing
            ? translate('Grupa jest niedostępna')
            : distinctName({ id: tariff.group_id, name: tariff.group_name })
        }
      />
      <RecordKey
        value={formatMoney(tariff.amount)}
        note={kind && translate(kind.unit)}
        pill={<Pill tone={active ? 'green' : 'muted'}>{translate(active ? 'Aktywna' : 'Wstrzymana')}</Pill>}
      />
      <RecordFacts>
        <RecordFact icon="Tag">
          {joinFacts(
            kind ? translate(kind.name) : tariff.kind,
            tariff.kind === 'pass' && !!entries && visitsText(entries),
          )}
        </RecordFact>
        <RecordFact icon="Users">
          {tariff.applies_to === 'all'
            ? translate('Wszyscy zapisani: {0}', tariff.enrolled ?? 0)
            : translate('Wybrani uczestnicy: {0} z {1}', tariff.covered ?? 0, tariff.enrolled ?? 0)}
        </RecordFact>
        <RecordFact icon="CalendarRange">
          {(starts || ends) && translate('Obowiązuje: {0} – {1}', formatShortDay(starts), formatShortDay(ends))}
        </RecordFact>
        <RecordFact icon="BadgePercent">
          {canProrate(tariff.kind) &&
            translate(
              tariff.prorate
                ? 'Proporcjonalnie przy dołączeniu w trakcie okresu'
                : 'Pełna kwota niezależnie od daty zapisu',
            )}
        </RecordFact>
        <RecordFact icon="Clock3">
          {joinFacts(
            translate('Termin płatności: {0}. dzień miesiąca', tariff.due_day),
            installments > 1 && installmentsText(installments),
          )}
        </RecordFact>
        <RecordFact icon="ReceiptText">
          {last_billed
            ? translate('Ostatnie wystawienie: {0}', formatMonthLabel(last_billed))
            : translate('Jeszcze nie wystawiano należności')}
        </RecordFact>
        {tariff.description && <li class="footnote tf-note">{tariff.description}</li>}
      </RecordFacts>
      {editing && (
        <RecordFoot>
          <Button type="button" lead icon="PenLine" disabled={!!busy} onClick={onEdit}>
            {translate('Edytuj')}
          </Button>
          <LinkButton
            quiet
            className="push"
            icon={active ? 'CircleSlash' : 'Play'}
            disabled={!!busy}
            busy={busy === tariff.id}
            onClick={onToggle}
          >
            {translate(active ? 'Wstrzymaj' : 'Wznów')}
          </LinkButton>
        </RecordFoot>
      )}
    </RecordCard>
  );
}
