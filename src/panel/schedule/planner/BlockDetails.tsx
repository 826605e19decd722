import type { ComponentChildren } from 'preact';
import { Link } from 'wouter-preact';
import { withQuery } from '../../../core/api';
import { type FamilyClass, occurrenceStatusLabels } from '../../../core/records';
import { formatDayKey } from '../../../core/time';
import { Button, Icon, Modal, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { longDay, type PlannerBlock } from './blocks';

interface Props {
  block: PlannerBlock;
  /** The day off that the class falls on. */
  dayOff?: string;
  editable: boolean;
  onClose: () => void;
  onEdit: () => void;
  onMove: () => void;
  onRepeat: () => void;
  onCancel: () => void;
}

const statusTones = { cancelled: 'pink', completed: 'green', scheduled: 'purple' } as const;

export function BlockDetails({ block, dayOff, editable, onClose, ...actions }: Props) {
  const { occurrence, cancelled, categoryName, groupName, roomName, branch, instructorName } = block;
  const status = Object.hasOwn(statusTones, occurrence.status) ? occurrence.status : 'scheduled';
  const { organization } = occurrence as Partial<FamilyClass>;
  return (
    <Modal title={occurrence.name || categoryName} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <dl class="wp-facts">
          <Fact label={translate('Data i godzina')}>
            {formatDayKey(block.day, longDay)} · <span class="num">{block.time}</span>
          </Fact>
          <Fact label={translate('Grupa')}>{groupName}</Fact>
          <Fact label={translate('Kategoria')}>{categoryName}</Fact>
          <Fact label={translate('Sala')}>{roomName && [roomName, branch?.name].filter(Boolean).join(' · ')}</Fact>
          <Fact label={translate('Prowadzący')}>{instructorName}</Fact>
          <Fact label={translate('Organizacja')}>{!instructorName && organization}</Fact>
          <Fact label={translate('Status')}>
            <Pill tone={statusTones[status]}>{translate(occurrenceStatusLabels[status])}</Pill>
          </Fact>
          <Fact label={translate('Powód odwołania')}>{cancelled && occurrence.cancel_reason}</Fact>
          <Fact label={translate('Temat / informacje')}>{occurrence.topic}</Fact>
        </dl>
        {dayOff && (
          <Notice tone="amber" icon="CalendarX2">
            {translate('Ten dzień jest w kalendarzu dni wolnych: {0}', dayOff)}
          </Notice>
        )}
        {block.individual && <Notice>{translate('Szczegóły i anulowanie dostępne w module Rezerwacje.')}</Notice>}
        {editable && !block.individual && <Actions block={block} {...actions} />}
      </div>
    </Modal>
  );
}

function Fact({ label, children }: { label: string; children: ComponentChildren }) {
  if (!children) return null;
  return (
    <div>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </div>
  );
}

type ActionsProps = Pick<Props, 'block' | 'onEdit' | 'onMove' | 'onRepeat' | 'onCancel'>;

function Actions({ block, onEdit, onMove, onRepeat, onCancel }: ActionsProps) {
  const scheduled = block.occurrence.status === 'scheduled';
  return (
    <div class="wp-actions">
      <Button type="button" onClick={onEdit}>
        <Icon name="Pencil" size={18} />
        {translate('Edytuj zajęcia')}
      </Button>
      {block.movable && (
        <Button type="button" secondary onClick={onMove}>
          <Icon name="CalendarClock" size={18} />
          {translate('Przenieś termin lub serię')}
        </Button>
      )}
      {scheduled && (
        <Button type="button" secondary onClick={onRepeat}>
          <Icon name="Repeat" size={18} />
          {translate('Powtórz co tydzień')}
        </Button>
      )}
      {scheduled && !block.past && (
        <Button type="button" className="button secondary wp-cancel" onClick={onCancel}>
          <Icon name="CalendarX2" size={18} />
          {translate('Odwołaj zajęcia')}
        </Button>
      )}
      {!block.past && (
        <Link class="button secondary" href={withQuery('/panel/ogloszenia', { zajecia: block.occurrence.id })}>
          <Icon name="Megaphone" size={18} />
          {translate('Ogłoszenie o zmianie')}
        </Link>
      )}
    </div>
  );
}
