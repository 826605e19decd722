/*
 * Shows a lesson being led stage by stage, with a clock, its controls and the first known drill of
 * the current stage. The state lives in useRun: the buttons call its toggle, next and restart, and
 * the view is drawn again from the index and remaining time it returns. An index equal to the
 * number of stages means the lesson is over, and the closing message replaces the clock. Reaching
 * zero only changes the status text and disables the timer button; moving on takes a press.
 */
import type { LessonPlan, LessonStage } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, DialogFoot, EmptyState, Fold, Icon, Modal, pickLocalized, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { DrillDiagram } from '../../diagram';
import { type ExerciseMap, TextList } from '../../library';
import { clockText } from './timer';
import { useRun } from './use-run';
import './runner.css';

interface Props {
  plan: LessonPlan;
  user: SessionUser;
  map: ExerciseMap;
  onClose: () => void;
}

/** Leads through a plan with a countdown for each stage. It never moves on by itself. */
export function LessonRunner({ plan, user, map, onClose }: Props) {
  const run = useRun(plan, user);
  const stages = plan.stages ?? [];
  // Undefined once the index has passed the last stage, and at once for a plan without stages;
  // both lead to the closing view.
  const stage = stages[run.index];
  // One text serves both the visible clock and its spoken label, so the two cannot differ.
  const time = clockText(run.remaining);

  // The progress bar counts finished stages: in the second of four its value is 1, and it reaches
  // 4 only at the end. The live region holds the stage's number and name but not the clock, so
  // that a new stage is announced without reading out every tick.
  return (
    <Modal title={translate('Prowadź zajęcia')} onClose={onClose}>
      <div class="modal-body">
        <div>
          <p class="eyebrow">{translate('TWOJE ZAJĘCIA · KROK PO KROKU')}</p>
          <h3>{plan.name}</h3>
          <p class="sub">{translate('Przechodzisz do kolejnego etapu, gdy grupa jest gotowa.')}</p>
        </div>
        <div
          class="lr-track"
          role="progressbar"
          aria-label={translate('Przebieg zajęć')}
          aria-valuemin={0}
          aria-valuemax={stages.length}
          aria-valuenow={run.index}
        >
          {stages.map(({ id }, place) => (
            <span key={id} class={place < run.index ? 'is-done' : place === run.index ? 'is-current' : undefined} />
          ))}
        </div>
        {stage ? (
          <>
            <div class="lr-clock">
              <div aria-live="polite" aria-atomic="true">
                <p class="sub">{translate('Etap {0} z {1}', run.index + 1, stages.length)}</p>
                <h3>{stage.name}</h3>
              </div>
              <p class="lr-time num" role="timer" aria-label={translate('Pozostały czas {0}', time)}>
                {time}
              </p>
              <p role="status">{statusOf(run)}</p>
              <div class="lr-buttons">
                <Button
                  type="button"
                  secondary
                  icon={run.isRunning ? 'Pause' : 'Play'}
                  disabled={run.remaining === 0}
                  onClick={run.toggle}
                >
                  {translate(run.isRunning ? 'Pauza' : 'Uruchom minutnik')}
                </Button>
                <Button type="button" onClick={run.next}>
                  {translate(run.index === stages.length - 1 ? 'Zakończ zajęcia' : 'Następny etap')}
                  <Icon name="ArrowRight" size={18} />
                </Button>
              </div>
            </div>
            {stage.instructions && <p class="typed is-quiet">{stage.instructions}</p>}
            <FirstDrill key={stage.id} stage={stage} map={map} />
          </>
        ) : (
          <div ref={takeFocus} class="lr-end" tabIndex={-1}>
            <EmptyState
              icon="CircleCheck"
              title={translate('Zajęcia zakończone')}
              text={translate('Podziękuj grupie i zapisz swoje wnioski w konspekcie.')}
            />
          </div>
        )}
        <p class="footnote">
          {translate(
            run.isKept
              ? 'Postęp minutnika jest zapisany na tym urządzeniu przez dobę.'
              : 'Zapis na urządzeniu jest niedostępny. Zachowaj otwarty widok.',
          )}
        </p>
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={run.restart}>
          {translate('Rozpocznij od nowa')}
        </Button>
        <Button type="button" secondary onClick={onClose}>
          {translate('Wróć do konspektu')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}

function statusOf({ remaining, isRunning }: { remaining: number; isRunning: boolean }): string {
  // Zero comes first because isRunning is false by then too, and the stage would otherwise read as
  // ready to start. A stage with no length shows this text from the outset.
  if (remaining === 0) return translate('Etap zakończony. Możesz przejść dalej.');
  return translate(isRunning ? 'Minutnik działa' : 'Gotowi do działania?');
}

/**
 * The caller keys this by stage id, so another stage mounts a new instance instead of reusing the
 * last one's state.
 */
function FirstDrill({ stage, map }: { stage: LessonStage; map: ExerciseMap }) {
  // Ids the map does not know are skipped: for drills x and b with only b known, b is shown. A
  // stage without exercises, or with none known, shows nothing.
  const [drill] = stage.exercises?.flatMap(({ id }) => map.get(id) ?? []) ?? [];
  if (!drill) return null;
  const title = pickLocalized(drill.title);
  return (
    <Fold className="card" title={translate('Pokaż ćwiczenie i diagram')}>
      <h4>{title}</h4>
      <DrillDiagram diagram={drill.diagram} title={title} />
      <TextList numbered items={drill.steps} />
    </Fold>
  );
}
