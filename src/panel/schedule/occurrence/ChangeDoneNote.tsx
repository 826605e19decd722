import { withQuery } from '../../../core/api';
import { Button, DialogFoot } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DoneNote } from './DoneNote';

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
    <>
      <div class="modal-body">
        <DoneNote title={title} text={text} />
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        {changeId && (
          <Button icon="Megaphone" href={withQuery('/panel/ogloszenia', { zmiana: changeId })}>
            {translate('Opublikuj ogłoszenie o zmianie')}
          </Button>
        )}
      </DialogFoot>
    </>
  );
}
