import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import { CheckField } from './Field';

interface SettingRowProps {
  icon: IconName;
  /** Also names the switch. */
  title: string;
  /** Stands behind the title. */
  pill?: ComponentChildren;
  text: ComponentChildren;
  /** A lighter second line. */
  note?: ComponentChildren;
  /** The words beside the switch. */
  state?: ComponentChildren;
  checked: boolean;
  onValue: (checked: boolean) => void;
  /** Changed and not saved yet. */
  dirty?: boolean;
  disabled?: boolean;
}

/** A switch with what it is for; an item of `<ul class="card rows">`. */
export function SettingRow({ icon, title, pill, text, note, state, dirty, ...control }: SettingRowProps) {
  const id = useId();
  return (
    <li class={classNames('setting', control.checked && 'is-on', dirty && 'is-dirty')}>
      <Icon name={icon} />
      <div>
        <header>
          <h3 id={`${id}-title`}>{title}</h3>
          {pill}
        </header>
        <p id={`${id}-text`}>{text}</p>
        {note && <p>{note}</p>}
      </div>
      <CheckField {...control} instant label={state} aria-labelledby={`${id}-title`} aria-describedby={`${id}-text`} />
    </li>
  );
}
