import { Icon, takeFocus } from '../../../ui';
import './occurrence.css';

/** Says in a dialog that its work is done, and takes the focus that went with the form. */
export function DoneNote({ title, text }: { title: string; text?: string }) {
  return (
    <div class="occ-done" role="status" tabIndex={-1} ref={takeFocus}>
      <Icon name="CircleCheck" size={32} />
      <div>
        <b>{title}</b>
        {text && <p>{text}</p>}
      </div>
    </div>
  );
}
