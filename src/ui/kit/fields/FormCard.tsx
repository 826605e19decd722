import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';

/** A long form's card of `FormSection`s. It and its `SaveBar` stand in a `<form class="block">`. */
export function FormCard({ title, text, children }: { title: string; text?: string; children: ComponentChildren }) {
  return (
    <div class="card form-card">
      <div class="card-head">
        <div>
          <h2>{title}</h2>
          {text && <p class="sub">{text}</p>}
        </div>
      </div>
      {children}
    </div>
  );
}

/** Three to six fields, with their name at the left. */
export function FormSection({
  title,
  icon,
  children,
}: {
  title: string;
  icon?: IconName;
  children: ComponentChildren;
}) {
  const id = useId();
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset's legend cannot be a column of the grid
    <div class="form-section" role="group" aria-labelledby={id}>
      <h3 id={id}>
        {icon && <Icon name={icon} size={18} />}
        {title}
      </h3>
      <FieldGrid>{children}</FieldGrid>
    </div>
  );
}

/** Each field takes a whole line unless it has a `span`, which counts inside a dialog or a `FormCard`. */
export function FieldGrid({ children }: { children: ComponentChildren }) {
  return <div class="field-grid">{children}</div>;
}

interface SaveBarProps {
  /** What stands at the left: a sentence, or a `b` with a `small` below it. */
  state?: ComponentChildren;
  /** There are unsaved changes. */
  dirty?: boolean;
  /** Nothing follows it on the screen. */
  last?: boolean;
  /** Names the bar for screen readers. */
  label?: string;
  /** The buttons, the filled one last. */
  children: ComponentChildren;
}

/** Stays in sight while its form or table is. */
export function SaveBar({ state, dirty, last, label, children }: SaveBarProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields
    <div
      class={classNames('save-bar', dirty && 'is-dirty', last && 'is-last')}
      data-form-foot={dirty ? 'dirty' : ''}
      role="group"
      aria-label={label}
    >
      <p aria-live="polite">
        {dirty && <i class="ov-dot" />}
        {state}
      </p>
      {children}
    </div>
  );
}
