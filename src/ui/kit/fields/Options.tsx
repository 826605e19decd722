import { Component } from 'preact';

export interface SelectOption {
  value: string;
  label: string;
  disabled?: boolean;
}

interface Props {
  options: readonly SelectOption[];
}

const isSame = (a: SelectOption, b: SelectOption | undefined) =>
  a.value === b?.value && a.label === b.label && a.disabled === b.disabled;

/** The options of a select, drawn again only when they read otherwise: a large club's participants are thousands. */
export class Options extends Component<Props> {
  override shouldComponentUpdate({ options }: Props) {
    const drawn = this.props.options;
    return options.length !== drawn.length || !options.every((option, place) => isSame(option, drawn[place]));
  }
  override render() {
    return this.props.options.map(({ value, label, disabled }) => (
      <option key={value} value={value} disabled={disabled}>
        {label}
      </option>
    ));
  }
}
