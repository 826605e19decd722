/*
 * Edits one stage of the lesson: its name, length and instructions, with the phase and drills
 * handed on to StageExercises. It keeps no state; an edit copies the stage with one field replaced
 * and passes up the whole. Moving, removing and picking drills are only signalled, since they
 * concern the list that the parent owns.
 */
import type { LessonStage } from '../../../core/records';
import { FieldGrid, LinkButton, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ExerciseMap } from '../../library';
import { limits } from './draft';
import { MinutesField } from './MinutesField';
import { StageExercises } from './StageExercises';

interface Props {
  stage: LessonStage;
  /** From 1. */
  number: number;
  /**
   * Together with number 1 it decides which arrow is disabled; a lone stage has both disabled.
   */
  isLast: boolean;
  map: ExerciseMap;
  /**
   * The copy keeps the id, which the list uses as key, so the fields stay mounted and keep the
   * focus while typing.
   */
  onChange: (stage: LessonStage) => void;
  /**
   * Minus 1 is up, towards the start. The disabled arrows keep the first stage from asking for -1
   * and the last for 1.
   */
  onMove: (by: -1 | 1) => void;
  onRemove: () => void;
  onPick: () => void;
}

/**
 * While the minutes field is empty, NaN is passed up as the stage's length, so whoever reads it
 * has to cope with that. Missing instructions are shown as an empty text and stored only once
 * something is typed.
 */
export function StageFields({ stage, number, isLast, map, onChange, onMove, onRemove, onPick }: Props) {
  return (
    <fieldset class="le-entry">
      <legend>{translate('Etap {0}', number)}</legend>
      <FieldGrid>
        <div class="le-pair">
          <TextField
            label={translate('Nazwa etapu')}
            required
            maxLength={limits.stageName}
            value={stage.name}
            onValue={(name) => onChange({ ...stage, name })}
          />
          <MinutesField
            label={translate('Minuty')}
            min={1}
            value={stage.minutes}
            onValue={(minutes) => onChange({ ...stage, minutes })}
          />
        </div>
        <TextAreaField
          label={translate('Przebieg ćwiczenia')}
          rows={2}
          maxLength={2000}
          value={stage.instructions ?? ''}
          onValue={(instructions) => onChange({ ...stage, instructions })}
        />
        <StageExercises stage={stage} map={map} onChange={onChange} onPick={onPick} />
        <div class="le-entry-foot">
          <LinkButton
            quiet
            aria-label={translate('Przenieś etap {0} w górę', number)}
            disabled={number === 1}
            onClick={() => onMove(-1)}
          >
            {translate('↑ W górę')}
          </LinkButton>
          <LinkButton
            quiet
            aria-label={translate('Przenieś etap {0} w dół', number)}
            disabled={isLast}
            onClick={() => onMove(1)}
          >
            {translate('↓ W dół')}
          </LinkButton>
          <LinkButton danger onClick={onRemove}>
            {translate('Usuń etap {0}', number)}
          </LinkButton>
        </div>
      </FieldGrid>
    </fieldset>
  );
}
