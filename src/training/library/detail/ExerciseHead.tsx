import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { LinkButton, pickLocalized } from '../../../ui';
import type { LibraryExercise } from '../exercise';
import { phaseTone } from '../labels';
import './detail.css';

interface Props {
  exercise: LibraryExercise;
  eyebrow: string;
  backLabel: string;
  onBack: () => void;
  /** The buttons. */
  children: ComponentChildren;
}

/** The beginning of an exercise's page, to which it brings the window and the focus. */
export function ExerciseHead({ exercise, eyebrow, backLabel, onBack, children }: Props) {
  const heading = useRef<HTMLHeadingElement>(null);
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
    if (document.activeElement === document.body) heading.current?.focus({ preventScroll: true });
  }, []);
  return (
    <header class="ex-head">
      <LinkButton icon="ArrowLeft" onClick={onBack}>
        {backLabel}
      </LinkButton>
      <div class={`ex-title ${phaseTone(exercise.phase)}`}>
        <i class="ov-tick" />
        <div>
          <small>{eyebrow}</small>
          <h1 ref={heading} tabIndex={-1}>
            {pickLocalized(exercise.title)}
          </h1>
          <p>{pickLocalized(exercise.summary)}</p>
        </div>
      </div>
      <div class="line ex-actions">{children}</div>
    </header>
  );
}
