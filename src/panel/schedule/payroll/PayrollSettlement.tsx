import { useState } from 'preact/hooks';
import { apiRequest, withQuery } from '../../../core/api';
import { useScreenRecords } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { Items, PayrollRow } from '../../../core/records';
import { formatDayKey, warsawToday } from '../../../core/time';
import { Button, EmptyState, Icon, Pill, ScreenOutcome, Skeleton, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import '../plain-card.css';
import './payroll.css';

async function loadMonth(month: string) {
  const { items } = await apiRequest<Items<PayrollRow>>(withQuery('/payroll', { month }));
  return { month, items };
}

/** What each instructor has earned in a month; the office approves it. */
export function PayrollSettlement({ admin }: { admin: boolean }) {
  const [month, setMonth] = useState(() => warsawToday().slice(0, 7));
  const records = useScreenRecords(() => loadMonth(month), { key: month, onChange: 'keep' });
  const { data, loading, busy } = records;
  /** The cards may still be those of the month before. */
  const isCurrent = data?.month === month;

  const approve = ({ staff_id }: PayrollRow) =>
    records.write(() => apiRequest('/payroll/approve', { month, staff_id }), { name: staff_id });

  return (
    <div class="screen">
      <div class="pay-bar">
        <TextField
          label={translate('Miesiąc rozliczenia')}
          type="month"
          required
          value={month}
          onValue={(next) => {
            // Some browsers show this field as plain text, with every letter typed.
            if (/^\d{4}-(0[1-9]|1[0-2])$/.test(next)) setMonth(next);
          }}
        />
        <Pill tone="gold">{translate('Rozliczenie operacyjne · bez podatków')}</Pill>
      </div>
      <ScreenOutcome
        error={records.error}
        notice={records.notice}
        busy={!!busy}
        action={
          !isCurrent && (
            <button type="button" class="small-link" disabled={!!busy} onClick={() => records.refresh()}>
              {translate('Spróbuj ponownie')}
            </button>
          )
        }
      />
      {!data && loading && <Skeleton shape="cards" label={translate('Wczytywanie…')} />}
      {data && (
        <section class="pay-month" aria-busy={!isCurrent && loading}>
          <h2>{formatDayKey(`${data.month}-01`, { month: 'long', year: 'numeric' })}</h2>
          {data.items.length === 0 ? (
            <div class="card">
              <EmptyState
                icon="UserRoundCheck"
                title={translate('Brak rozliczeń w tym miesiącu')}
                text={translate('Dodaj kadrę i harmonogram, aby obliczyć godziny.')}
              />
            </div>
          ) : (
            <ul class="res-grid">
              {data.items.map((row) => (
                <PayrollCard
                  key={row.staff_id}
                  row={row}
                  admin={admin}
                  disabled={!isCurrent || !!busy}
                  busy={busy === row.staff_id}
                  onApprove={() => approve(row)}
                />
              ))}
            </ul>
          )}
        </section>
      )}
    </div>
  );
}

interface CardProps {
  row: PayrollRow;
  admin: boolean;
  disabled: boolean;
  busy: boolean;
  onApprove: () => void;
}

function PayrollCard({ row, admin, disabled, busy, onApprove }: CardProps) {
  const hours = (count: number) => `${count.toFixed(1)} h`;
  const facts = [
    [translate('Stawka godzinowa'), formatMoney(row.hourly_rate)],
    [translate('Zaplanowane godziny'), hours(row.planned_hours)],
    [translate('Godziny z zapisaną obecnością'), hours(row.recorded_hours)],
    [translate('Planowana kwota'), formatMoney(row.planned_amount)],
    [translate('Do zatwierdzenia'), formatMoney(row.recorded_amount)],
  ] as const;
  return (
    <li class="card scr-card pay-card">
      <div class="pay-name">
        <Icon name="UserRoundCheck" />
        <h3>{row.name}</h3>
      </div>
      <dl>
        {facts.map(([label, value]) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <p class="sub">
        {translate(
          'Obliczenie według stawki godzinowej i długości zajęć. Zapis obecności nie jest potwierdzeniem faktycznej wypłaty.',
        )}
      </p>
      {(row.approved || admin) && (
        <footer>
          {row.approved ? (
            <Pill tone="green">{translate('Zatwierdzono rozliczenie')}</Pill>
          ) : (
            <Button type="button" secondary disabled={disabled} busy={busy} onClick={onApprove}>
              {!busy && <Icon name="Check" size={18} />}
              {translate('Zatwierdź rozliczenie')}
            </Button>
          )}
        </footer>
      )}
    </li>
  );
}
