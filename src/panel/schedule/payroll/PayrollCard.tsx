/*
 * Shows one person's pay for a month as a card: rate, planned and recorded hours, and the amounts
 * that follow. The card keeps no state; the parent decides when the button is disabled or busy and
 * what approving does. An approved row shows a pill instead of the button, and the button itself
 * is for admins.
 */
import { formatMoney } from '../../../core/money';
import { type Figure, noFigure } from '../../../core/numbers';
import type { PayrollRow } from '../../../core/records';
import { Avatar, Button, Detail, Notice, Pill, RecordCard, RecordFoot, RecordHead, SumList } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  row: PayrollRow;
  /** The linked account, which gives a person one colour everywhere. */
  userId: string | null | undefined;
  admin: boolean;
  disabled: boolean;
  /**
   * Concerns this row's own approval, while `disabled` may hold back the button for other reasons.
   */
  busy: boolean;
  onApprove: () => void;
}

/**
 * A figure that is not a number becomes the placeholder, while zero is a real result: 0 gives "0.0
 * h" and 12 gives "12.0 h".
 */
const hours = (count: Figure) => (typeof count === 'number' ? `${count.toFixed(1)} h` : noFigure);
const money = (grosze: Figure) => (typeof grosze === 'number' ? formatMoney(grosze) : noFigure);

/**
 * The missing-rate notice needs recorded hours with neither a rate nor a recorded amount, so a
 * person without hours gets none.
 */
export function PayrollCard({ row, userId, admin, disabled, busy, onApprove }: Props) {
  return (
    <RecordCard className="pay-card">
      <RecordHead lead={<Avatar id={userId || row.staff_id} name={row.name} size={36} />} title={row.name} />
      <SumList>
        <Detail label={translate('Stawka godzinowa')}>{money(row.hourly_rate)}</Detail>
        <Detail label={translate('Zaplanowane godziny')}>{hours(row.planned_hours)}</Detail>
        <Detail label={translate('Godziny z zapisaną obecnością')}>{hours(row.recorded_hours)}</Detail>
        <Detail label={translate('Planowana kwota')}>{money(row.planned_amount)}</Detail>
        <Detail total label={translate('Do zatwierdzenia')}>
          {money(row.recorded_amount)}
        </Detail>
      </SumList>
      {admin && !row.approved && !row.hourly_rate && !row.recorded_amount && !!row.recorded_hours && (
        <Notice tone="amber">{translate('Brak stawki. Uzupełnij ją w Kadrze przed zatwierdzeniem.')}</Notice>
      )}
      <RecordFoot>
        {row.approved ? (
          <Pill tone="green">{translate('Zatwierdzono rozliczenie')}</Pill>
        ) : (
          admin && (
            <Button type="button" lead icon="Check" disabled={disabled} busy={busy} onClick={onApprove}>
              {translate('Zatwierdź rozliczenie')}
            </Button>
          )
        )}
      </RecordFoot>
    </RecordCard>
  );
}
