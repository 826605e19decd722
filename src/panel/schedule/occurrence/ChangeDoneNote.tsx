import { Link } from 'wouter-preact';
import { withQuery } from '../../../core/api';
import { Button, Icon, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import './occurrence.css';

interface Props {
  /** The change that an announcement can be written about; may be empty. */
  changeId?: string;
  title: string;
  text: string;
  onClose: () => void;
}

/** What a change of the timetable has done, in place of the form that made it. */
export function ChangeDoneNote({ changeId, title, text, onClose }: Props) {
  return (
    <div class="occ-done" role="status" tabIndex={-1} ref={takeFocus}>
      <Icon name="CircleCheck" size={32} />
      <div>
        <b>{title}</b>
        <p>{text}</p>
      </div>
      <div class="modal-actions">
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        {changeId && (
          <Link class="button" href={withQuery('/panel/ogloszenia', { zmiana: changeId })}>
            <Icon name="Megaphone" size={18} />
            {translate('Opublikuj ogłoszenie o zmianie')}
          </Link>
        )}
      </div>
    </div>
  );
}
