import { type ComponentChildren, createContext } from 'preact';
import { useContext } from 'preact/hooks';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';

interface StateCardProps {
  icon: IconName;
  iconSize?: number;
  /** An illustration in place of the icon. */
  art?: ComponentChildren;
  title: ComponentChildren;
  text?: ComponentChildren;
  compact?: boolean;
  failed?: boolean;
  className?: string;
  actions?: ComponentChildren;
}

/** What is known of old data, as a Polish source text. While newer ones are on their way, it stands for "nothing found". */
export interface DataNote {
  text: string;
  isLoading?: boolean;
}

/** The panel tells it to every empty state. */
export const DataNoteContext = createContext<DataNote | undefined>(undefined);

/** What stands where data would be: every empty state and every error. */
export function StateCard({ icon, iconSize, art, title, text, compact, failed, className, actions }: StateCardProps) {
  const known = useContext(DataNoteContext);
  const note = failed ? undefined : known;
  return (
    <div
      class={classNames(
        'ov-state',
        failed && 'is-error',
        compact && 'is-compact',
        note?.isLoading && 'is-behind',
        className,
      )}
      role={failed ? 'alert' : undefined}
    >
      <div class={art ? undefined : 'ov-state-icon'} aria-hidden="true">
        {art || <Icon name={icon} size={iconSize ?? (compact ? 22 : 26)} />}
      </div>
      <h2>{title}</h2>
      {text && <p>{text}</p>}
      {note && <p class="ov-state-note">{translate(note.text)}</p>}
      {actions && <div class="actions">{actions}</div>}
    </div>
  );
}
