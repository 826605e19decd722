import { Component, type FunctionComponent } from 'preact';
import { textEdition } from '../translation';

/**
 * A component that is drawn again only when one of its properties is another value, or the language has changed.
 * (Preact's own `memo` comes with a compatibility layer that changes how the whole program hears events.)
 */
export function memo<Props extends object>(Inner: FunctionComponent<Props>) {
  return class Unchanged extends Component<Props> {
    edition = 0;
    override shouldComponentUpdate(next: Props) {
      const keys = Object.keys({ ...this.props, ...next }) as (keyof Props)[];
      return this.edition !== textEdition() || keys.some((key) => next[key] !== (this.props as Props)[key]);
    }
    override render() {
      this.edition = textEdition();
      return <Inner {...(this.props as Props)} />;
    }
  };
}
