/*
 * Draws one exercise as a list item whose large button opens it, with an optional star and an
 * optional action beside that button. Star and action are siblings of the button, not children,
 * because buttons must not be nested. A press on the star runs through `useAction`, and a refusal
 * goes up to the list by `onRefused`, so the card itself shows no error. The card keeps no copy of
 * the favourite state: it changes when a new exercise record comes in.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { Icon, IconButton, type IconName, memo, Pill, pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ActivityArt } from '../../art';
import { disciplineArtName } from '../disciplines';
import { isBuiltin, type LibraryExercise } from '../exercise';
import { ageRangeLabel, minutesRange, phaseLabel, phaseTone } from '../labels';
import { Thumbnail } from './Thumbnail';
import './search.css';

interface Props {
  exercise: LibraryExercise;
  onOpen: (exercise: LibraryExercise) => void;
  star?: Star;
  /** Stands under the card's body. */
  action?: ComponentChildren;
  /** The reader comes back from this exercise, and goes on from its card. */
  returnedFrom?: boolean;
}

interface Star {
  /**
   * A rejected promise is what leads to `onRefused`; the resolved value is not used.
   */
  toggle: (exercise: LibraryExercise) => Promise<unknown>;
  onRefused: (message: string) => void;
}

export const ExerciseCard = memo(({ exercise, onOpen, star, action, returnedFrom }: Props) => {
  const body = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // Focus is taken only while it rests on the body, that is, when nothing else holds it, so a
    // field in use is not interrupted. The effect runs once, on mounting; setting `returnedFrom`
    // later moves nothing.
    if (returnedFrom && document.activeElement === document.body) body.current?.focus();
  }, []);
  const { diagram, phase } = exercise;
  const title = pickLocalized(exercise.title);
  // Used twice below, as a tooltip and as text for screen readers, since the house icon alone says
  // nothing to them.
  const homeSafe = translate('Można wysłać jako ćwiczenie domowe');

  return (
    <li class="card ex-card">
      <button
        ref={body}
        type="button"
        aria-label={translate('Otwórz ćwiczenie: {0}', title)}
        onClick={() => onOpen(exercise)}
      >
        {diagram ? (
          <Thumbnail diagram={diagram} title={title} />
        ) : (
          <ActivityArt name={disciplineArtName(exercise.discipline)} />
        )}
        <span class="ex-tags">
          <Pill tone={phaseTone(phase)}>{phaseLabel(phase)}</Pill>
          {!isBuiltin(exercise) && <Pill tone="gold">{translate('Własne')}</Pill>}
          {exercise.family_safe && (
            <span class="ex-home green" title={homeSafe}>
              <Icon name="House" size={13} />
              <span class="sr-only">{homeSafe}</span>
            </span>
          )}
        </span>
        <b>{title}</b>
        <span class="ex-summary">{pickLocalized(exercise.summary)}</span>
        <span class="ex-card-facts">
          <CardFact icon="Clock3" value={minutesRange(exercise.minutes, ' min')} />
          <CardFact icon="Users" value={minutesRange(exercise.players)} />
          <CardFact icon="Cake" value={ageRangeLabel(exercise.age)} />
        </span>
      </button>
      {star && <StarButton exercise={exercise} title={title} {...star} />}
      {action && <div class="ex-card-action">{action}</div>}
    </li>
  );
});

/** Its own action, since several stars may be pressed in a row. */
function StarButton({ exercise, title, toggle, onRefused }: Star & { exercise: LibraryExercise; title: string }) {
  const { run, error } = useAction();
  // Reported in an effect and not while drawing, because `onRefused` may set state in a parent. It
  // depends on `error` alone, so drawing again with the same error does not repeat the message.
  useEffect(() => {
    if (error !== undefined) onRefused(errorText(error));
  }, [error]);
  // May be undefined, hence the `!!` at `aria-pressed`: the attribute then reads "false" instead
  // of being left out, and the button is still announced as a toggle.
  const { favorite } = exercise;
  return (
    <IconButton
      icon="Star"
      className="round ex-star ex-favorite"
      label={favorite ? translate('Usuń z ulubionych: {0}', title) : translate('Dodaj do ulubionych: {0}', title)}
      aria-pressed={!!favorite}
      onClick={() => run(() => toggle(exercise))}
    />
  );
}

function CardFact({ icon, value }: { icon: IconName; value: string }) {
  // The label helpers give '' for a missing range, which would otherwise leave a lone icon.
  if (!value) return null;
  return (
    <span class="fact num">
      <Icon name={icon} size={15} />
      {value}
    </span>
  );
}
