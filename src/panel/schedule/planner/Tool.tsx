import { Icon, type IconName } from '../../../ui';

interface Props {
  icon: IconName;
  label: string;
  onClick: () => void;
  /** It opens a dialog. */
  dialog?: boolean;
}

/** A quiet button beside the timetable; on a phone its icon alone. */
export function Tool({ icon, label, onClick, dialog = false }: Props) {
  return (
    <button
      type="button"
      class="wp-tool"
      title={label}
      aria-haspopup={dialog ? 'dialog' : undefined}
      onClick={() => onClick()}
    >
      <Icon name={icon} size={17} />
      <span>{label}</span>
    </button>
  );
}
