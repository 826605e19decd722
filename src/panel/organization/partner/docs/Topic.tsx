import type { ComponentChildren } from 'preact';
import { Card, type IconName } from '../../../../ui';

export function Topic(props: { title: string; icon: IconName; children: ComponentChildren }) {
  return <Card {...props} padded className="pa-doc" />;
}

/** A name or a value of the contract inside a sentence. */
export const code = (literal: string) => <code class="code">{literal}</code>;
