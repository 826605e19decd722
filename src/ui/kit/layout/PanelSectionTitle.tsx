/*
 * Sets a title in an h2, with the optional action after it, outside the heading.
 */
import type { ComponentChildren } from 'preact';

export function PanelSectionTitle({ title, action }: { title: ComponentChildren; action?: ComponentChildren }) {
  return (
    <div class="ov-section-title">
      <h2>{title}</h2>
      {action}
    </div>
  );
}
