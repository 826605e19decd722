import { formatMoney } from '../../../core/money';
import { type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { formatDate, formatTime, longDay } from '../../../core/time';
import { Button, EmptyState, Icon, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import '../plain-card.css';

interface Props {
  slots: readonly AppointmentSlot[] | undefined;
  loading: boolean;
  data: BootstrapData;
  admin: boolean;
  /** The name of the write under way. */
  busy: string;
  onBook: (slot: AppointmentSlot) => void;
  onWithdraw: (slot: AppointmentSlot) => void;
}

export function FreeSlots({ slots, loading, data, admin, busy, onBook, onWithdraw }: Props) {
  const { rooms } = dataIndex(data);
  return (
    <section class="apt-free">
      <header>
        <h2>{translate('Zajęcia indywidualne')}</h2>
        <p class="sub">{translate('Cena za jeden termin')}</p>
      </header>
      {!slots && loading && <Skeleton shape="cards" label={translate('Wczytywanie terminów…')} />}
      {slots?.length === 0 && (
        <div class="card">
          <EmptyState
            icon="CalendarPlus"
            title={translate('Brak terminów do rezerwacji')}
            text={translate(
              admin ? 'Udostępnij pierwszy termin dla klientów.' : 'Organizator nie udostępnił jeszcze terminów.',
            )}
          />
        </div>
      )}
      <ul class="res-grid">
        {slots?.map((slot) => (
          <li key={slot.id} class="card scr-card">
            <div class="apt-name">
              <Icon name="Sparkles" />
              <h3>{slot.name}</h3>
            </div>
            <div>
              <p class="apt-day">{formatDate(slot.start, longDay)}</p>
              <time class="apt-time" dateTime={slot.start}>
                {formatTime(slot.start)} – {formatTime(slot.end)}
              </time>
            </div>
            <p>
              {rooms.get(slot.room_id)?.name ?? translate('Sala')}
              <small class="sub">{translate('Anulowanie do {0} h przed zajęciami', slot.cancel_hours)}</small>
            </p>
            <footer>
              <div class="apt-price">
                <b>{formatMoney(slot.price)}</b>
                <Button type="button" secondary onClick={() => onBook(slot)}>
                  {translate('Zarezerwuj')}
                </Button>
              </div>
              {admin && (
                <button
                  type="button"
                  class="small-link"
                  disabled={!!busy}
                  aria-busy={busy === slot.id || undefined}
                  onClick={() => onWithdraw(slot)}
                >
                  {translate('Wycofaj termin')}
                </button>
              )}
            </footer>
          </li>
        ))}
      </ul>
    </section>
  );
}
