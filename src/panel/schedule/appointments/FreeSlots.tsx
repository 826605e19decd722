import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import { type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { formatDate, formatTime, longDay } from '../../../core/time';
import {
  Block,
  Button,
  Icon,
  LinkButton,
  PanelEmptyState,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
  RecordKey,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';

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
  const isLeaderAway = ({ instructor_id, start, end }: AppointmentSlot) =>
    admin &&
    data.availability?.some(
      (range) =>
        range.status === 'leave' &&
        range.staff_id === instructor_id &&
        Date.parse(range.start) < Date.parse(end) &&
        Date.parse(start) < Date.parse(range.end),
    );
  return (
    <Block title={translate('Zajęcia indywidualne')} note={translate('Cena za jeden termin')}>
      {!slots && loading && <Skeleton shape="cards" label={translate('Wczytywanie terminów…')} />}
      {slots?.length === 0 && (
        <PanelEmptyState
          icon="CalendarPlus"
          title={translate('Brak terminów do rezerwacji')}
          text={translate(
            admin ? 'Udostępnij pierwszy termin dla klientów.' : 'Organizator nie udostępnił jeszcze terminów.',
          )}
        />
      )}
      <RecordGrid>
        {slots?.map((slot) => (
          <RecordCard key={slot.id}>
            <RecordHead
              title={slot.name}
              detail={
                <>
                  <Icon name="Sparkles" size={14} />
                  {formatDate(slot.start, longDay)}
                </>
              }
            />
            <RecordFacts>
              <RecordFact icon="Clock3">
                <time class="num" dateTime={slot.start}>
                  {formatTime(slot.start)} – {formatTime(slot.end)}
                </time>
              </RecordFact>
              <RecordFact icon="MapPin">{distinctName(rooms.get(slot.room_id)) || translate('Sala')}</RecordFact>
              <RecordFact icon="Undo2">
                {translate('Anulowanie do {0} h przed zajęciami', slot.cancel_hours)}
              </RecordFact>
            </RecordFacts>
            <RecordKey
              value={formatMoney(slot.price)}
              pill={isLeaderAway(slot) && <Pill tone="gold">{translate('Nieobecność prowadzącego')}</Pill>}
            />
            <RecordFoot>
              <Button type="button" lead onClick={() => onBook(slot)}>
                {translate('Zarezerwuj')}
              </Button>
              {admin && (
                <LinkButton
                  danger
                  className="push"
                  disabled={!!busy}
                  busy={busy === slot.id}
                  onClick={() => onWithdraw(slot)}
                >
                  {translate('Wycofaj termin')}
                </LinkButton>
              )}
            </RecordFoot>
          </RecordCard>
        ))}
      </RecordGrid>
    </Block>
  );
}
