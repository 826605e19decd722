/*
 * Draws one search result of the picker: a wide button that opens or closes a preview, and a small
 * one that adds the drill. Both states, `previewed` and `picked`, belong to the parent; the row
 * only reports presses and waits for new props. Its own work is keeping the scroll position and
 * the focus steady when those props change the layout.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { Button, Icon, memo, pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DrillDiagram } from '../../diagram';
import type { LibraryExercise } from '../exercise';
import { ageRangeLabel, minutesRange, phaseLabel, unbroken } from '../labels';
import { Thumbnail } from '../search/Thumbnail';
import { TextList } from '../TextList';

interface Props {
  exercise: LibraryExercise;
  picked: boolean;
  previewed: boolean;
  /** With the id to preview, or "" for none. */
  onPreview: (id: string) => void;
  onPick: (exercise: LibraryExercise) => void;
}

/**
 * Memoized, so a row whose props stay the same is not drawn again when another row is opened or
 * picked. This relies on the parent passing stable handlers.
 */
export const PickerRow = memo(({ exercise, picked, previewed, onPreview, onPick }: Props) => {
  const { id, diagram, equipment } = exercise;
  const title = pickLocalized(exercise.title);
  // A missing range gives "", and minutes of 8 to 12 give "8–12 min". `unbroken` is applied later,
  // to each range apart, so the line can still wrap between the facts.
  const ranges = [minutesRange(exercise.minutes, ' min'), ageRangeLabel(exercise.age)];
  const main = useRef<HTMLButtonElement>(null);
  useLayoutEffect(() => {
    // Opening this row may close a taller preview above it and shift it out of view. The layout
    // effect runs before the browser paints, and "nearest" moves no further than needed, or not at
    // all if the button is already visible.
    if (previewed) main.current?.scrollIntoView({ block: 'nearest' });
  }, [previewed]);
  // Focus has to move before `onPick`, while the button is still enabled. It goes to the row's
  // main button, so keyboard users keep their place in the list, and `preventScroll` keeps the
  // list from jumping.
  const pick = () => {
    // The pressed button is about to be disabled, and would drop the focus.
    main.current?.focus({ preventScroll: true });
    onPick(exercise);
  };

  return (
    <li class="card ex-pick">
      <button
        ref={main}
        type="button"
        class="ex-pick-main"
        aria-expanded={previewed}
        onClick={() => onPreview(previewed ? '' : id)}
      >
        <span class="ex-pick-picture" aria-hidden="true">
          {diagram ? <Thumbnail diagram={diagram} title={title} /> : <Icon name="BookOpen" />}
        </span>
        <span>
          <b>{title}</b>
          <small>{joinFacts(phaseLabel(exercise.phase), ...ranges.map(unbroken))}</small>
        </span>
      </button>
      <Button
        type="button"
        small
        secondary
        lead={!picked}
        icon={picked ? 'Check' : 'Plus'}
        disabled={picked}
        aria-label={picked ? translate('Już w etapie: {0}', title) : translate('Dodaj do etapu: {0}', title)}
        onClick={pick}
      >
        {picked ? translate('Dodane') : translate('Dodaj')}
      </Button>
      {previewed && (
        <div class="ex-pick-preview">
          <p>{pickLocalized(exercise.summary)}</p>
          <DrillDiagram diagram={diagram} title={title} />
          <TextList numbered items={exercise.steps} />
          {!!equipment?.length && (
            <p class="footnote">
              {translate('Sprzęt')}: {equipment.map(pickLocalized).join(', ')}
            </p>
          )}
        </div>
      )}
    </li>
  );
});
