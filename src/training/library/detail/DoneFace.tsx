import { Button, DialogFoot, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  message: string;
  /** The way to what was written. */
  href: string;
  linkLabel: string;
  onClose: () => void;
}

/** Takes the place of a dialog's form once it is sent. */
export function DoneFace({ message, href, linkLabel, onClose }: Props) {
  return (
    <>
      <div class="modal-body">
        <p class="ex-done" role="status">
          <Icon name="CircleCheck" size={40} />
          {message}
        </p>
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        <Button href={href}>{linkLabel}</Button>
      </DialogFoot>
    </>
  );
}
