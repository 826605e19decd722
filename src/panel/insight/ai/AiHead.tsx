/*
 * Draws the heading that the studio and the assistant share, with an optional pill after the
 * title.
 */
import type { ComponentChildren } from 'preact';
import { Icon } from '../../../ui';
import './ai.css';

export function AiHead({ eyebrow, title, pill }: { eyebrow: string; title: string; pill?: ComponentChildren }) {
  return (
    <header class="ai-head">
      <span class="ov-tile purple">
        <Icon name="Sparkles" />
      </span>
      <div>
        <p class="eyebrow">{eyebrow}</p>
        <h2>{title}</h2>
      </div>
      {pill}
    </header>
  );
}
