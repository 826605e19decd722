/*
 * Turns one exercise into a page for print by handing its localized texts to `PrintSheet`. The
 * short facts go into the head, while the diagram, the setup and the lists follow as children.
 * Gaps in the exercise need little care here, because `PrintSheet` drops a fact with a falsy value
 * and `PrintList` draws nothing for a missing or empty list.
 */
import { joinFacts } from '../../../core/facts';
import { pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DrillDiagramFrames } from '../../diagram';
import type { LibraryExercise } from '../exercise';
import { ageRangeLabel, minutesRange, phaseLabel } from '../labels';
import { PrintList, PrintSection, PrintSheet } from './PrintSheet';

/**
 * An intensity of 3 prints as "3/5"; a missing or zero one stays falsy, so its fact is left out
 * instead of reading "undefined/5".
 */
export function ExercisePrintSheet({ exercise }: { exercise: LibraryExercise }) {
  const title = pickLocalized(exercise.title);
  // `PrintSection` draws its heading whatever it holds, so the markup below has to test the setup
  // itself.
  const setup = pickLocalized(exercise.setup);
  return (
    <PrintSheet
      eyebrow={joinFacts(translate('Biblioteka ćwiczeń Orvano'), phaseLabel(exercise.phase))}
      title={title}
      lead={pickLocalized(exercise.summary)}
      facts={[
        [translate('Czas'), minutesRange(exercise.minutes, ' min')],
        [translate('Wiek'), ageRangeLabel(exercise.age)],
        [translate('Liczba osób'), minutesRange(exercise.players)],
        [translate('Intensywność'), exercise.intensity && `${exercise.intensity}/5`],
      ]}
    >
      <DrillDiagramFrames diagram={exercise.diagram} title={title} />
      {setup && (
        <PrintSection title={translate('Organizacja ćwiczenia')}>
          <p>{setup}</p>
        </PrintSection>
      )}
      <PrintList numbered title={translate('Przebieg')} items={exercise.steps} />
      <PrintList title={translate('Na co zwrócić uwagę')} items={exercise.coaching_points} />
      <PrintList title={translate('Wersja łatwiejsza')} items={exercise.variations_easier} />
      <PrintList title={translate('Wersja trudniejsza')} items={exercise.variations_harder} />
      <PrintList title={translate('Częste błędy')} items={exercise.common_mistakes} />
      <PrintList title={translate('Zasady bezpieczeństwa')} items={exercise.safety} />
      <PrintList title={translate('Sprzęt')} items={exercise.equipment} />
    </PrintSheet>
  );
}
