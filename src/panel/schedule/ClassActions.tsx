import { Link } from 'wouter-preact';
import { withQuery } from '../../core/api';
import type { ClassOccurrence } from '../../core/records';
import { Button, Icon } from '../../ui';
import { translate } from '../../ui/translation';
import type { ClassChange } from './ClassChangeDialog';
import './occurrence/occurrence.css';

interface Props {
  occurrence: ClassOccurrence;
  /** What stands first: where classes are dragged, moving them from here is the longer way. */
  main: 'edit' | 'move';
  movable?: boolean;
  onEdit: () => void;
  onChange: (kind: ClassChange['kind']) => void;
}

/** What the office can do with a class from its details. */
export function ClassActions({ occurrence, main, movable = true, onEdit, onChange }: Props) {
  const scheduled = occurrence.status === 'scheduled';
  const ended = Date.parse(occurrence.end) <= Date.now();
  const edit = (
    <Button type="button" secondary={main !== 'edit'} onClick={onEdit}>
      <Icon name="Pencil" size={18} />
      {translate('Edytuj zajęcia')}
    </Button>
  );
  return (
    <div class="occ-actions">
      {main === 'edit' && edit}
      {movable && (
        <Button type="button" secondary={main !== 'move'} onClick={() => onChange('move')}>
          <Icon name="CalendarClock" size={18} />
          {translate('Przenieś termin lub serię')}
        </Button>
      )}
      {main !== 'edit' && edit}
      {scheduled && (
        <Button type="button" secondary onClick={() => onChange('repeat')}>
          <Icon name="Repeat" size={18} />
          {translate('Powtórz co tydzień')}
        </Button>
      )}
      {scheduled && !ended && (
        <Button type="button" secondary danger onClick={() => onChange('cancel')}>
          <Icon name="CalendarX2" size={18} />
          {translate('Odwołaj zajęcia')}
        </Button>
      )}
      {!ended && (
        <Link class="button secondary" href={withQuery('/panel/ogloszenia', { zajecia: occurrence.id })}>
          <Icon name="Megaphone" size={18} />
          {translate('Ogłoszenie o zmianie')}
        </Link>
      )}
    </div>
  );
}
