/*
 * Draws a short label as a coloured span; the tone doubles as its CSS class.
 */
import type { ComponentChildren } from 'preact';

export type Tone = 'purple' | 'blue' | 'green' | 'success' | 'gold' | 'amber' | 'orange' | 'red' | 'pink' | 'muted';

export function Pill({ tone = 'purple', children }: { tone?: Tone; children?: ComponentChildren }) {
  return <span class={`pill ${tone}`}>{children}</span>;
}
