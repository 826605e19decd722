import { useState } from 'preact/hooks';
import { apiPath, apiRequest } from '../../../core/api';
import type { ScreenRecords } from '../../../core/hooks';
import type { StaffAvailability, StaffingData } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, EmptyState, Icon, Pill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { AvailabilityForm } from './AvailabilityForm';
import { dayAndTime } from './staffing';
import '../plain-card.css';

interface Props {
  user: SessionUser;
  records: ScreenRecords<StaffingData>;
  busy: boolean;
}

/** When people are ready to lead classes, and when they are away. */
export function AvailabilityTab({ user, records, busy }: Props) {
  const [adding, setAdding] = useState(false);
  const { availability, staff = [] } = records.data ?? {};
  const nameOf = (userId: string) => staff.find(({ user_id }) => user_id === userId)?.name;

  const archive = ({ id, version }: StaffAvailability) =>
    records.write(() => apiRequest(apiPath`/staffing/availability/${id}/archive`, { version }), {
      name: id,
      notice: text('Przedział przeniesiono do archiwum. Historia została zachowana.'),
    });

  return (
    <>
      <div class="stf-bar">
        <p class="sub">
          {translate('Nieobecność blokuje nowe przypisania. Istniejące zajęcia wymagają osobnej prośby o zastępstwo.')}
        </p>
        <Button
          type="button"
          secondary
          onClick={() => {
            records.clearError();
            setAdding(true);
          }}
        >
          <Icon name="Plus" size={18} />
          {translate('Dodaj przedział')}
        </Button>
      </div>
      {availability?.length === 0 && (
        <div class="card">
          <EmptyState
            icon="CalendarDays"
            title={translate('Dodaj swój czas')}
            text={translate('Zaznacz gotowość do prowadzenia zajęć lub planowaną nieobecność.')}
          />
        </div>
      )}
      <ul class="res-grid">
        {availability?.map((range) => (
          <li key={range.id} class="card scr-card">
            <div>
              {range.status === 'leave' ? (
                <Pill tone="gold">{translate('Nieobecność')}</Pill>
              ) : (
                <Pill tone="green">{translate('Dostępność')}</Pill>
              )}
            </div>
            <div>
              <h3>{range.name}</h3>
              <p class="sub">{nameOf(range.staff_id) ?? translate('Prowadzący')}</p>
            </div>
            <p class="num stf-range">
              <span>{dayAndTime(range.start)}</span>
              <span>{translate('do {0}', dayAndTime(range.end))}</span>
            </p>
            <footer>
              <Button
                type="button"
                secondary
                disabled={busy}
                busy={records.busy === range.id}
                onClick={() => archive(range)}
              >
                {translate('Archiwizuj')}
              </Button>
            </footer>
          </li>
        ))}
      </ul>
      {adding && (
        <AvailabilityForm
          user={user}
          staff={staff}
          error={records.error}
          busy={busy}
          onSave={(range) =>
            records.write(() => apiRequest('/staffing/availability', range), {
              notice: text('Przedział zapisany. Sprawdź istniejące zajęcia w swoim kalendarzu.'),
              onSaved: () => setAdding(false),
            })
          }
          onClose={() => setAdding(false)}
        />
      )}
    </>
  );
}
