/*
 * Lets the user pick a month, loads its payroll and draws a card per person, with approval for
 * admins. The chosen month drives the loading, and each result carries the month it was loaded
 * for. Comparing the two tells whether the cards on screen match the choice. Approving goes
 * through the same records object, which also supplies the errors, notices and busy state shown
 * above the cards.
 */
import { useScreenRecords, useTodays, useVisibleInterval } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import { formatDayKey, warsawToday } from '../../../core/time';
import {
  Block,
  FilterBar,
  LinkButton,
  MonthFilter,
  PanelEmptyState,
  Pill,
  RecordGrid,
  ScreenOutcome,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { approvePay, loadPayroll } from './api';
import { PayrollCard } from './PayrollCard';
import './payroll.css';

/** What each instructor has earned in a month; the office approves it. */
export function PayrollSettlement({ data: shared, admin }: { data: BootstrapData; admin: boolean }) {
  // The first seven characters of the day are the month: "2026-03-15" gives "2026-03".
  const [month, setMonth] = useTodays(() => warsawToday().slice(0, 7));
  // The month travels with the rows, so the heading names the month of the cards even after
  // another one has been chosen.
  const load = async () => ({ ...(await loadPayroll(month)), month });
  // With the month cleared there is nothing to ask for, so null takes the place of the loader.
  const records = useScreenRecords(month ? load : null, { key: month, onChange: 'keep' });
  // Whoever approves names no amount: the server takes what has been recorded and corrected until then. Quietly, since
  // an error of a line that drops would move the buttons under the finger.
  useVisibleInterval(records.follow, 30_000);
  const { data, loading, busy } = records;
  /** The cards may still be those of the month before. */
  const isCurrent = data?.month === month;

  // The staff id given as the name comes back in `busy`, which is how the one card being approved
  // is told from the others.
  const approve = (staff_id: string) => records.write(() => approvePay({ month, staff_id }), { name: staff_id });

  return (
    <div class="screen">
      <FilterBar>
        <MonthFilter label={translate('Miesiąc rozliczenia')} value={month} onValue={setMonth} />
        <Pill tone="gold">{translate('Rozliczenie operacyjne · bez podatków')}</Pill>
      </FilterBar>
      <ScreenOutcome
        error={records.error}
        notice={records.notice}
        busy={!!busy}
        action={
          !isCurrent && (
            <LinkButton disabled={!!busy} onClick={() => records.refresh()}>
              {translate('Spróbuj ponownie')}
            </LinkButton>
          )
        }
      />
      {!data && loading && <Skeleton shape="cards" label={translate('Wczytywanie…')} />}
      {data && (
        <div class="pay-month" aria-busy={!isCurrent && loading}>
          <Block
            title={formatDayKey(`${data.month}-01`, { month: 'long', year: 'numeric' })}
            note={translate(
              'Obliczenie według stawki godzinowej i długości zajęć. Zapis obecności nie jest potwierdzeniem faktycznej wypłaty.',
            )}
          >
            {data.items.length === 0 ? (
              <PanelEmptyState
                icon="UserRoundCheck"
                title={translate('Brak rozliczeń w tym miesiącu')}
                text={translate('Dodaj kadrę i harmonogram, aby obliczyć godziny.')}
              />
            ) : (
              <RecordGrid>
                {data.items.map((row) => (
                  <PayrollCard
                    key={row.staff_id}
                    row={row}
                    userId={shared.staff?.find(({ id }) => id === row.staff_id)?.user_id}
                    admin={admin && !!month}
                    disabled={!isCurrent || !!busy}
                    busy={busy === row.staff_id}
                    onApprove={() => approve(row.staff_id)}
                  />
                ))}
              </RecordGrid>
            )}
          </Block>
        </div>
      )}
    </div>
  );
}
