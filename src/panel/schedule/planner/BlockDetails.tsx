/*
 * Shows the facts of one planner block in a modal, with actions below for those who may edit. The
 * block supplies names that are already resolved, and its occurrence supplies the status, topic
 * and reason of cancellation. The modal changes nothing itself: closing, editing and other changes
 * go back through callbacks.
 */
import { joinFacts } from '../../../core/facts';
import { type FamilyClass, occurrenceStatusLabels } from '../../../core/records';
import { formatDayKey, longDay } from '../../../core/time';
import { Fact, Facts, Modal, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassActions } from '../ClassActions';
import type { ClassChange } from '../ClassChangeDialog';
import type { PlannerBlock } from './blocks';

interface Props {
  block: PlannerBlock;
  /** The day off that the class falls on. */
  dayOff?: string;
  /**
   * Not enough by itself to show the actions: an individual class gets a notice pointing to the
   * bookings module instead.
   */
  editable: boolean;
  onClose: () => void;
  onEdit: () => void;
  onChange: (kind: ClassChange['kind']) => void;
}

/**
 * The keys also serve as the list of statuses that this dialog knows, so a new status needs an
 * entry here to be shown as itself.
 */
const statusTones = { cancelled: 'pink', completed: 'green', scheduled: 'purple' } as const;

/**
 * What is left in `actions` is `onEdit` and `onChange`, spread straight into `ClassActions`. A
 * prop added here without being taken out by name would travel there too.
 */
export function BlockDetails({ block, dayOff, editable, onClose, ...actions }: Props) {
  const { occurrence, cancelled, categoryName, groupName, roomName, branch, instructorName } = block;
  // A status without a tone is shown as scheduled, which keeps both the tone and the label lookup
  // on known keys. `hasOwn` ignores inherited names such as "toString".
  const status = Object.hasOwn(statusTones, occurrence.status) ? occurrence.status : 'scheduled';
  // Just some occurrences carry an organization, hence the partial type. It is shown where no
  // instructor's name is known.
  const { organization } = occurrence as Partial<FamilyClass>;
  return (
    <Modal title={occurrence.name || categoryName} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <Facts>
          <Fact icon="Clock3" label={translate('Data i godzina')}>
            {formatDayKey(block.day, longDay)} · <span class="num">{block.time}</span>
          </Fact>
          <Fact icon="Users" label={translate('Grupa')}>
            {groupName}
          </Fact>
          <Fact icon="Layers3" label={translate('Kategoria')}>
            {categoryName}
          </Fact>
          <Fact icon="MapPin" label={translate('Sala')}>
            {roomName && joinFacts(roomName, branch?.name)}
          </Fact>
          <Fact icon="UserRound" label={translate('Prowadzący')}>
            {instructorName}
          </Fact>
          <Fact icon="Building2" label={translate('Organizacja')}>
            {!instructorName && organization}
          </Fact>
          <Fact icon="CalendarCheck" label={translate('Status')}>
            <Pill tone={statusTones[status]}>{translate(occurrenceStatusLabels[status])}</Pill>
          </Fact>
          <Fact icon="CalendarX2" label={translate('Powód odwołania')}>
            {cancelled && occurrence.cancel_reason}
          </Fact>
          <Fact icon="Info" label={translate('Temat / informacje')}>
            {occurrence.topic}
          </Fact>
        </Facts>
        {dayOff && (
          <Notice tone="amber" icon="CalendarX2">
            {translate('Ten dzień jest w kalendarzu dni wolnych: {0}', dayOff)}
          </Notice>
        )}
        {block.individual && <Notice>{translate('Szczegóły i anulowanie dostępne w module Rezerwacje.')}</Notice>}
      </div>
      {editable && !block.individual && (
        <ClassActions occurrence={occurrence} main="edit" movable={block.movable} {...actions} />
      )}
    </Modal>
  );
}
