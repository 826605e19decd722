/*
 * Shows one class in a dialog: its time and room, then whatever else is known about it, leaving
 * out the parts without data. Changes are not made here but passed to the parent through the
 * callbacks. An individual appointment never gets the actions, even where planning is allowed; a
 * notice points to the Rezerwacje module instead.
 */
import { formatDate, formatHours, formatTime } from '../../../core/time';
import { Modal, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassActions } from '../ClassActions';
import type { ClassChange } from '../ClassChangeDialog';
import type { CalendarItem } from './days';

interface Props {
  item: CalendarItem;
  editable: boolean;
  onClose: () => void;
  onEdit: () => void;
  onChange: (kind: ClassChange['kind']) => void;
}

/**
 * `actions` gathers `onEdit` and `onChange`, which go to `ClassActions` as they are.
 */
export function ClassDetails({ item, editable, onClose, ...actions }: Props) {
  const { name, start, end, status, cancel_reason, individual, participants, topic } = item.occurrence;
  // An appointment gets the longer wording here; its item carries only the short category
  // "Indywidualne".
  const category = individual ? translate('Zajęcia indywidualne') : item.category;
  return (
    <Modal title={name} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <div class="cal-facts">
          <p>
            {formatDate(start)} ·{' '}
            <span class="num">
              {formatTime(start)} – {formatHours(end)}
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
      </div>
      {editable && !individual && <ClassActions occurrence={item.occurrence} main="move" {...actions} />}
    </Modal>
  );
}
