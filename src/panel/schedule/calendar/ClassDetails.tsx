import { Link } from 'wouter-preact';
import { withQuery } from '../../../core/api';
import { formatDate, formatTime } from '../../../core/time';
import { Button, Icon, Modal, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CalendarItem } from './days';

interface Props {
  item: CalendarItem;
  editable: boolean;
  onClose: () => void;
  onMove: () => void;
  onEdit: () => void;
  onRepeat: () => void;
  onCancel: () => void;
}

export function ClassDetails({ item, editable, onClose, ...actions }: Props) {
  const { name, start, end, status, cancel_reason, individual, participants, topic } = item.occurrence;
  const category = individual ? translate('Zajęcia indywidualne') : item.category;
  return (
    <Modal title={name} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <div class="cal-facts">
          <p>
            {formatDate(start)} ·{' '}
            <span class="num">
              {formatTime(start)} – {formatTime(end)}
            </span>
          </p>
          {item.room && <p>{item.room}</p>}
          {category && <Pill tone={item.tone}>{category}</Pill>}
        </div>
        {status === 'cancelled' && (
          <Notice tone="red">{[translate('Zajęcia odwołane'), cancel_reason].filter(Boolean).join(': ')}</Notice>
        )}
        {!!participants?.length && <p>{participants.map((participant) => participant.name).join(', ')}</p>}
        {topic && <p>{topic}</p>}
        {individual && <Notice>{translate('Szczegóły i anulowanie dostępne w module Rezerwacje.')}</Notice>}
        {editable && !individual && <Actions item={item} {...actions} />}
      </div>
    </Modal>
  );
}

function Actions({ item, onMove, onEdit, onRepeat, onCancel }: Omit<Props, 'editable' | 'onClose'>) {
  const { id, end, status } = item.occurrence;
  const ended = Date.parse(end) <= Date.now();
  const scheduled = status === 'scheduled';
  return (
    <div class="cal-actions">
      <Button type="button" onClick={onMove}>
        <Icon name="CalendarClock" size={18} />
        {translate('Przenieś termin lub serię')}
      </Button>
      <Button type="button" secondary onClick={onEdit}>
        <Icon name="Pencil" size={18} />
        {translate('Edytuj zajęcia')}
      </Button>
      {scheduled && (
        <Button type="button" secondary onClick={onRepeat}>
          <Icon name="Repeat" size={18} />
          {translate('Powtórz co tydzień')}
        </Button>
      )}
      {scheduled && !ended && (
        <Button type="button" secondary onClick={onCancel}>
          <Icon name="CalendarX2" size={18} />
          {translate('Odwołaj zajęcia')}
        </Button>
      )}
      {!ended && (
        <Link class="button secondary" href={withQuery('/panel/ogloszenia', { zajecia: id })}>
          <Icon name="Megaphone" size={18} />
          {translate('Ogłoszenie o zmianie')}
        </Link>
      )}
    </div>
  );
}
