/*
 * Lists the organization's equipment and its reservations, and opens the dialogs that edit or
 * reserve a resource. One `dialog` state holds both the kind of dialog and its resource, so at
 * most one is open. The dialogs save through the shared `records`, while releasing a reservation
 * writes straight from its row. What is shown comes from `camps`, so a change appears here once
 * the parent passes new data.
 */
import { joinFacts } from '../../../core/facts';
import { useOpened } from '../../../core/hooks';
import type { Branch } from '../../../core/records';
import { formatDeviceDateTime } from '../../../core/time';
import { Block, Button, Card, PanelEmptyState, Pill, QuietLine, Row, StatusPill } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { type CampsData, type EquipmentResource, releaseReservation } from './api';
import type { CampsRecords } from './dialog';
import { EquipmentEditor } from './EquipmentEditor';
import { equipmentStates } from './equipment';
import { ReservationEditor } from './ReservationEditor';

interface Props {
  camps: CampsData;
  records: CampsRecords;
  branches: readonly Branch[];
}

/**
 * The editor may open without a resource, to add one; a reservation needs an existing resource,
 * and the type enforces it.
 */
type OpenDialog = { kind: 'editor'; resource?: EquipmentResource } | { kind: 'reserve'; resource: EquipmentResource };

/**
 * The abbreviation does not change with the number, so all three plural forms are the same: 1
 * szt., 3 szt., 5 szt.
 */
const pieces = (count: number) => plural(count, 'szt.', 'szt.', 'szt.');

export function EquipmentTab({ camps, records, branches }: Props) {
  const { dialog, open, close } = useOpened<OpenDialog>();
  // What both dialogs need alike: the records to save through and the way to close.
  const frame = { records, onClose: close };
  return (
    <Block
      title={translate('Wspólny magazyn zasobów')}
      action={
        <Button type="button" icon="Plus" onClick={() => open({ kind: 'editor' })}>
          {translate('Dodaj zasób')}
        </Button>
      }
    >
      {camps.equipment.length === 0 ? (
        <PanelEmptyState
          icon="Package"
          title={translate('Każdy zasób na swoim miejscu')}
          text={translate('Dodaj tory, instrumenty, pojazdy lub zestawy robotyczne z rzeczywistą liczbą sztuk.')}
        />
      ) : (
        <ul class="card rows">
          {camps.equipment.map((resource) => (
            <ResourceRow
              key={resource.id}
              resource={resource}
              branch={branches.find(({ id }) => id === resource.branch_id)}
              onEdit={() => open({ kind: 'editor', resource })}
              onReserve={() => open({ kind: 'reserve', resource })}
            />
          ))}
        </ul>
      )}
      <Reservations camps={camps} records={records} />

      {dialog?.kind === 'editor' && <EquipmentEditor resource={dialog.resource} branches={branches} {...frame} />}
      {dialog?.kind === 'reserve' && <ReservationEditor resource={dialog.resource} {...frame} />}
    </Block>
  );
}

interface ResourceRowProps {
  resource: EquipmentResource;
  /**
   * Undefined when the resource's branch is not among those given; the row then goes without its
   * name.
   */
  branch?: Branch;
  onEdit: () => void;
  onReserve: () => void;
}

function ResourceRow({
  resource: { name, quantity, inspection_due, state },
  branch,
  onEdit,
  onReserve,
}: ResourceRowProps) {
  // The date is shown just as it is stored, without formatting.
  const inspection = inspection_due ? translate('Przegląd: ') + inspection_due : translate('Bez terminu przeglądu');
  // Only an available resource can be reserved. Editing stays possible in every state, since the
  // editor is where the state is changed back.
  return (
    <Row
      title={name}
      detail={joinFacts(branch?.name, pieces(quantity), inspection)}
      end={<StatusPill states={equipmentStates} status={state} />}
      actions={
        <>
          <Button type="button" small secondary onClick={onEdit}>
            {translate('Edytuj')}
          </Button>
          <Button type="button" small lead disabled={state !== 'available'} onClick={onReserve}>
            {translate('Zarezerwuj')}
          </Button>
        </>
      }
    />
  );
}

/**
 * Reservations carry only the id of their resource, so the name is looked up in the equipment
 * list, with a general word when it is not found there.
 */
function Reservations({ camps: { reservations, equipment }, records }: Pick<Props, 'camps' | 'records'>) {
  return (
    <Card title={translate('Rezerwacje wyposażenia')} icon="CalendarClock">
      {reservations.length === 0 ? (
        <QuietLine icon="CalendarClock">{translate('Nic nie jest jeszcze zarezerwowane.')}</QuietLine>
      ) : (
        <ul class="rows">
          {reservations.map((reservation) => {
            // The quantity here is the number of pieces reserved, not how many the resource has.
            const { id, resource_id, start, end, quantity, status } = reservation;
            // Every status other than 'reserved' is drawn as released and gets no button.
            const held = status === 'reserved';
            // The reservation's id names the write. While it runs `records.busy` equals that id,
            // so this row's button shows the progress and the release buttons of the other rows
            // are merely disabled.
            const release = () => records.write(() => releaseReservation(reservation), { name: id, notice: '' });
            return (
              <Row
                key={id}
                title={equipment.find(({ id }) => id === resource_id)?.name ?? translate('Zasób')}
                detail={joinFacts(`${formatDeviceDateTime(start)} — ${formatDeviceDateTime(end)}`, pieces(quantity))}
                end={<Pill tone={held ? 'green' : 'muted'}>{translate(held ? 'Zarezerwowano' : 'Zwolniono')}</Pill>}
                actions={
                  held && (
                    <Button
                      type="button"
                      small
                      secondary
                      disabled={!!records.busy}
                      busy={records.busy === id}
                      onClick={release}
                    >
                      {translate('Zwolnij zasób')}
                    </Button>
                  )
                }
              />
            );
          })}
        </ul>
      )}
    </Card>
  );
}
