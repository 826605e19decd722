/*
 * Builds the row of buttons under a class's details from its status, its end and what the caller
 * allows. It changes nothing itself: editing goes to `onEdit`, the other changes go to `onChange`
 * by kind, and the announcement is a link that carries the class's id in the query.
 */
import { withQuery } from '../../core/api';
import type { ClassOccurrence } from '../../core/records';
import { Button, DialogFoot } from '../../ui';
import { translate } from '../../ui/translation';
import type { ClassChange } from './ClassChangeDialog';
import './occurrence/occurrence.css';

interface Props {
  occurrence: ClassOccurrence;
  /** What stands first: where classes are dragged, moving them from here is the longer way. */
  main: 'edit' | 'move';
  /**
   * Hides the move button when false; editing stays available.
   */
  movable?: boolean;
  onEdit: () => void;
  onChange: (kind: ClassChange['kind']) => void;
}

/** What the office can do with a class: the foot of its details. */
export function ClassActions({ occurrence, main, movable = true, onEdit, onChange }: Props) {
  const scheduled = occurrence.status === 'scheduled';
  // Compared with the clock at each render. A class ending at this very moment counts as ended,
  // which removes cancelling and announcing but not repeating.
  const ended = Date.parse(occurrence.end) <= Date.now();
  // Built once because `main` decides its place: before the move button as the primary one, or
  // after it as a secondary one.
  const edit = (
    <Button type="button" secondary={main !== 'edit'} onClick={onEdit} icon="Pencil">
      {translate('Edytuj zajęcia')}
    </Button>
  );
  return (
    <DialogFoot>
      <div class="occ-actions">
        {main === 'edit' && edit}
        {movable && (
          <Button type="button" secondary={main !== 'move'} onClick={() => onChange('move')} icon="CalendarClock">
            {translate('Przenieś termin lub serię')}
          </Button>
        )}
        {main !== 'edit' && edit}
        {scheduled && (
          <Button type="button" secondary onClick={() => onChange('repeat')} icon="Repeat">
            {translate('Powtórz co tydzień')}
          </Button>
        )}
        {scheduled && !ended && (
          <Button type="button" secondary danger onClick={() => onChange('cancel')} icon="CalendarX2">
            {translate('Odwołaj zajęcia')}
          </Button>
        )}
        {!ended && (
          <Button secondary href={withQuery('/panel/ogloszenia', { zajecia: occurrence.id })} icon="Megaphone">
            {translate('Ogłoszenie o zmianie')}
          </Button>
        )}
      </div>
    </DialogFoot>
  );
}
