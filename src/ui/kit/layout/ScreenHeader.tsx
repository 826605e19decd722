/*
 * Draws a screen's h1, optional subtitle and action; unlike PageHead it holds no slot, so a
 * PageAction finds no place here.
 */
import type { ComponentChildren } from 'preact';

interface ScreenHeaderProps {
  title: ComponentChildren;
  subtitle?: ComponentChildren;
  action?: ComponentChildren;
}

export function ScreenHeader({ title, subtitle, action }: ScreenHeaderProps) {
  return (
    <header class="ov-screen-head">
      <div>
        <h1>{title}</h1>
        {subtitle && <p>{subtitle}</p>}
      </div>
      {action}
    </header>
  );
}
