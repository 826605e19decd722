import { withQuery } from '../../../core/api';
import { canWrite, type SessionUser } from '../../../core/session';
import { Button, DialogFoot } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DoneNote } from './DoneNote';

interface Props {
  /** The change that an announcement can be written about; may be empty. */
  changeId?: string;
  user?: SessionUser;
  title: string;
  /** What has followed from it; without it nobody was told. */
  text?: string;
  onClose: () => void;
}

/** What a change of the timetable has done, in place of the form that made it. */
export function ChangeDoneNote({ changeId, user, title, text, onClose }: Props) {
  const mayTell = changeId && user && canWrite(user, 'messages');
  const untold = translate(
    mayTell
      ? 'Powiadomienie nie zostało wysłane. Możesz opublikować ogłoszenie o zmianie.'
      : 'Powiadomienie nie zostało wysłane.',
  );
  return (
    <>
      <div class="modal-body">
        <DoneNote title={title} text={text ?? untold} />
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        {mayTell && (
          <Button icon="Megaphone" href={withQuery('/panel/ogloszenia', { zmiana: changeId })}>
            {translate('Opublikuj ogłoszenie o zmianie')}
          </Button>
        )}
      </DialogFoot>
    </>
  );
}
