/*
 * Edits the phase of one stage and the drills in it. Changes to a drill go through changeDrill and
 * removeDrill, which give a new stage for onChange; choosing a drill is left to the parent, which
 * opens the picker. The rows report only values and focus. The stage's minutes at the time of
 * focus are kept in a ref, so that each keystroke is reckoned from the same start.
 */
import { useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { optionsOf } from '../../../core/labels';
import type { LessonStage, LessonStageExercise } from '../../../core/records';
import { Icon, IconButton, LinkButton, NumberField, SelectField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DrillDiagram } from '../../diagram';
import {
  drillMinutes,
  type ExerciseMap,
  type LibraryExercise,
  longestDrill,
  minutesRange,
  phaseLabel,
  phaseLabels,
  sumMinutes,
  unbroken,
} from '../../library';
import { drillTitle } from '../drill-title';
import { changeDrill, limits, removeDrill } from './draft';

interface Props {
  stage: LessonStage;
  map: ExerciseMap;
  /**
   * Gets the whole stage. The empty choice of the phase field arrives as an empty string and is
   * stored as undefined.
   */
  onChange: (stage: LessonStage) => void;
  onPick: () => void;
}

/**
 * Typing 12 into a drill's minutes reports 1 and then 12. If the stage had 20 minutes when the row
 * took the focus, both calls of changeDrill start from 20, whatever the 1 did to the stage in
 * between.
 */
export function StageExercises({ stage, map, onChange, onPick }: Props) {
  // The rows are keyed by drill id, which relies on a drill standing only once in a stage.
  const entries = stage.exercises ?? [];
  // The sum of the drills, which is separate from the stage's own length: drills of 5 and 10 in a
  // stage of 20 read as 15 of 20. The line is left out at 0, and an emptied stage length is shown
  // as 0.
  const minutes = sumMinutes(entries);
  /** The stage's, when a drill's field took the focus: it grows from there, not from a figure mistyped since. */
  const found = useRef(stage.minutes);
  return (
    <>
      <SelectField
        label={translate('Rodzaj etapu')}
        span="half"
        value={stage.phase ?? ''}
        onValue={(phase) => onChange({ ...stage, phase: phase || undefined })}
        options={[{ value: '', label: translate('Bez oznaczenia') }, ...optionsOf(phaseLabels)]}
      />
      {entries.map((entry, place) => (
        <DrillRow
          key={entry.id}
          entry={entry}
          drill={map.get(entry.id)}
          number={place + 1}
          onFocus={() => (found.current = stage.minutes)}
          onChange={(values) => onChange(changeDrill({ ...stage, minutes: found.current }, place, values))}
          onRemove={() => onChange(removeDrill(stage, place, map))}
        />
      ))}
      <div class="line ls-line">
        {minutes > 0 && (
          <p class="footnote">{translate('Ćwiczenia w etapie: {0} min z {1} min', minutes, stage.minutes || 0)}</p>
        )}
        <LinkButton icon="Plus" disabled={entries.length >= limits.drills} onClick={onPick}>
          {translate('Dodaj ćwiczenie z biblioteki')}
        </LinkButton>
      </div>
    </>
  );
}

interface DrillRowProps {
  entry: LessonStageExercise;
  drill: LibraryExercise | undefined;
  /**
   * From 1. Used only to name the removal button while the drill is not in the map.
   */
  number: number;
  /**
   * Focus events of this kind bubble, so each control in the row triggers it. The note needs that
   * too: its changes also carry the remembered minutes, which would otherwise be those from an
   * earlier focus and undo what was entered since.
   */
  onFocus: () => void;
  onChange: (values: Partial<LessonStageExercise>) => void;
  onRemove: () => void;
}

function DrillRow({ entry, drill, number, onFocus, onChange, onRemove }: DrillRowProps) {
  // An emptied field stays empty until it is left: the 1 that is stored would stand before the next figure typed.
  const [isEmptied, setEmptied] = useState(false);
  // Falls back to a general title without a drill. Several unknown drills would share it, which is
  // why the removal button then uses the number.
  const title = drillTitle(drill);
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset's legend cannot be a column of the grid
    <div class="le-drill" role="group" aria-label={title} onFocusIn={onFocus}>
      <div class="le-drill-picture">
        {drill?.diagram ? <DrillDiagram diagram={drill.diagram} title={title} compact /> : <Icon name="Dumbbell" />}
      </div>
      <p>
        <b>{title}</b>
        {drill && (
          <span class="sub">
            {joinFacts(
              phaseLabel(drill.phase),
              !!drill.minutes && translate('zalecane {0}', unbroken(minutesRange(drill.minutes, ' min'))),
            )}
          </span>
        )}
      </p>
      <IconButton icon="Trash2" label={translate('Usuń ćwiczenie {0}', drill ? title : number)} onClick={onRemove} />
      <div class="le-pair is-reversed">
        <NumberField
          label={translate('Minuty')}
          required
          min={1}
          max={longestDrill}
          value={isEmptied ? '' : entry.minutes}
          onValue={(typed) => {
            // Emptying the field shows an empty string although a figure is stored. Typing 8
            // clears the flag and the stored 8 is shown; leaving the field clears it as well, and
            // the stored figure appears.
            setEmptied(typed === '');
            // The raw text goes through drillMinutes, so the entry gets a usable figure even while
            // the field looks empty.
            onChange({ minutes: drillMinutes(typed) });
          }}
          onBlur={() => setEmptied(false)}
        />
        <TextField
          label={translate('Notatka')}
          maxLength={500}
          value={entry.note ?? ''}
          onValue={(note) => onChange({ note })}
        />
      </div>
    </div>
  );
}
