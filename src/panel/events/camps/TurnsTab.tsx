/*
 * Lists the turns as cards and keeps track of the one dialog that may be open over them. A card
 * only reports what was pressed; the tab turns that into a dialog state, from which either the
 * details with booking or the editor is drawn. Both dialogs get the same records and the same way
 * to close. The staff can also add and edit turns.
 */
import { useOpened } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { BootstrapData } from '../../../core/records';
import { formatDayRange } from '../../../core/time';
import {
  Block,
  Button,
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
} from '../../../ui';
import { polishForm, translate } from '../../../ui/translation';
import type { CampsData, CampTurn, TurnBooking } from './api';
import type { CampsRecords } from './dialog';
import { TurnDialog } from './TurnDialog';
import { TurnEditor } from './TurnEditor';

interface Props {
  camps: CampsData;
  records: CampsRecords;
  data: BootstrapData;
  admin: boolean;
}

/**
 * An editor without a turn creates a new one.
 */
type OpenDialog = { kind: 'details'; turn: CampTurn } | { kind: 'editor'; turn?: CampTurn };

export function TurnsTab({ camps, records, data, admin }: Props) {
  const { dialog, open, close } = useOpened<OpenDialog>();
  // Spread into either dialog, as both take the props of `CampDialogProps`.
  const frame = { records, onClose: close };
  // False while the editor or no dialog is open, so the lookup below is skipped.
  const opened = dialog?.kind === 'details' && dialog.turn;
  // A turn that is withdrawn meanwhile stays: the server says so to whoever books it.
  const shown = opened && (camps.turns.find(({ id }) => id === opened.id) ?? opened);

  // The details show the turn as the latest list has it, while the editor keeps the one it was
  // opened with. Its version therefore stays the one the typing began from: opened at version 3,
  // it sends 3 even when the list has moved on to 4. Handing it the fresh turn would hide that
  // somebody else changed the record.
  return (
    <Block
      title={translate('Terminy, które łączą')}
      action={
        admin && (
          <Button type="button" icon="Plus" onClick={() => open({ kind: 'editor' })}>
            {translate('Dodaj turnus')}
          </Button>
        )
      }
    >
      {camps.turns.length === 0 && (
        <PanelEmptyState
          icon="Tent"
          title={translate('Przygotuj kolejny wyjazd')}
          text={translate(
            admin
              ? 'Najpierw utwórz wydarzenie w module Obozy i wydarzenia, potem dodaj jego turnusy.'
              : 'Organizator udostępni tutaj terminy i dokumenty.',
          )}
        />
      )}
      <RecordGrid>
        {camps.turns.map((turn) => (
          <TurnCard
            key={turn.id}
            turn={turn}
            bookings={camps.bookings.filter(({ turn_id }) => turn_id === turn.id)}
            admin={admin}
            onOpen={() => open({ kind: 'details', turn })}
            onEdit={() => open({ kind: 'editor', turn })}
          />
        ))}
      </RecordGrid>

      {shown && <TurnDialog turn={shown} camps={camps} data={data} admin={admin} {...frame} />}
      {dialog?.kind === 'editor' && <TurnEditor turn={dialog.turn} data={data} {...frame} />}
    </Block>
  );
}

interface TurnCardProps {
  turn: CampTurn;
  /**
   * Already narrowed to this turn by the tab. For a parent these are the family's own bookings,
   * not everybody's.
   */
  bookings: readonly TurnBooking[];
  admin: boolean;
  onOpen: () => void;
  /**
   * Passed for every viewer, but the link that calls it is drawn for the staff alone.
   */
  onEdit: () => void;
}

function TurnCard({ turn, bookings, admin, onOpen, onEdit }: TurnCardProps) {
  const { name, start, end, transport, price, deposit, capacity, published } = turn;
  // Cancelled bookings stay in the list, so counting by status is what keeps them out of both
  // numbers.
  const countOf = (wanted: TurnBooking['status']) => bookings.filter(({ status }) => status === wanted).length;
  const [booked, waiting] = [countOf('booked'), countOf('waiting')];
  // `polishForm` picks the wording by the number, and `translate` then fills in the count and the
  // limit: a family with 2 bookings on a turn for 20 reads “2 Twoje zapisy · limit 20”. Only the
  // staff's figure tells how full the turn is. The waiting list is mentioned only when somebody is
  // on it.
  return (
    <RecordCard>
      <RecordHead
        eyebrow={formatDayRange(start, end)}
        title={name}
        pill={<Pill tone={published ? 'green' : 'amber'}>{translate(published ? 'Zapisy otwarte' : 'Szkic')}</Pill>}
      />
      <RecordKey value={formatMoney(price)} note={translate('zaliczka {0}', formatMoney(deposit))} />
      <RecordFacts>
        <RecordFact icon="Bus">{transport || translate('Transport organizowany indywidualnie')}</RecordFact>
        <RecordFact icon="Users">
          {translate(
            admin
              ? polishForm(
                  booked,
                  '{0} zapisany · limit {1}',
                  '{0} zapisanych · limit {1}',
                  '{0} zapisanych · limit {1}',
                )
              : polishForm(
                  booked,
                  '{0} Twój zapis · limit {1}',
                  '{0} Twoje zapisy · limit {1}',
                  '{0} Twoich zapisów · limit {1}',
                ),
            booked,
            capacity,
          )}
          {waiting > 0 && ` · ${translate('lista oczekujących: {0}', waiting)}`}
        </RecordFact>
      </RecordFacts>
      <RecordFoot>
        <Button type="button" lead onClick={onOpen}>
          {translate('Szczegóły i zapisy')}
        </Button>
        {admin && (
          <LinkButton quiet onClick={onEdit}>
            {translate('Edytuj')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
