import { Component, type FunctionComponent } from 'preact';

/**
 * A component that is drawn again only when one of its properties is another value. (Preact's own `memo` comes with a
 * compatibility layer that changes how the whole program hears events.) A text inside follows the language by
 * `useLanguage`.
 */
export function memo<Props extends object>(Inner: FunctionComponent<Props>) {
  return class Unchanged extends Component<Props> {
    override shouldComponentUpdate(next: Props) {
      const keys = Object.keys({ ...this.props, ...next }) as (keyof Props)[];
      return keys.some((key) => next[key] !== this.props[key as keyof typeof this.props]);
    }
    override render() {
      return <Inner {...(this.props as Props)} />;
    }
  };
}
