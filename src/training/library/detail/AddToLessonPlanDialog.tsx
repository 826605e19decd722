import { useState } from 'preact/hooks';
import { errorText, withQuery } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useLoad } from '../../../core/hooks';
import { type BootstrapData, type LessonPlan, newestFirst } from '../../../core/records';
import { Button, EmptyState, ErrorState, LoadingState, Modal, pickLocalized, useFaceFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadLessonPlans } from '../../studio/api';
import type { LibraryExercise } from '../exercise';
import { minutesRange, phaseLabel, unbroken } from '../labels';
import { DoneFace } from './DoneFace';
import { PlaceInPlanForm } from './PlaceInPlanForm';

interface Props {
  exercise: LibraryExercise;
  data: BootstrapData;
  /** As soon as a plan has changed, however the dialog is left afterwards. */
  onSaved: () => void;
  onClose: () => void;
  onDone: (message: string) => void;
}

export function AddToLessonPlanDialog({ exercise, data, onSaved, onClose, onDone }: Props) {
  const list = useLoad<LessonPlan[]>(loadLessonPlans, { key: 'plans' });
  const action = useAction();
  const [saved, setSaved] = useState<Pick<LessonPlan, 'id' | 'name'>>();
  const faces = useFaceFocus(saved ? 'done' : 'form');
  const plans = newestFirst(list.data);
  const title = pickLocalized(exercise.title);

  const save = (plan: LessonPlan, send: () => Promise<Partial<LessonPlan>>) =>
    action.run(async () => {
      setSaved({ ...plan, ...(await send()) });
      onSaved();
    });

  return (
    <Modal
      narrow
      title={translate('Dodaj do konspektu')}
      subject={
        <>
          <b>{title}</b> · {joinFacts(phaseLabel(exercise.phase), unbroken(minutesRange(exercise.minutes, ' min')))}
        </>
      }
      locked={!!action.busy}
      onClose={onClose}
    >
      <div ref={faces}>
        {saved ? (
          <DoneFace
            message={translate('Ćwiczenie „{0}” jest w konspekcie „{1}”.', title, saved.name)}
            href={withQuery('/panel/materialy', { lesson: saved.id })}
            linkLabel={translate('Otwórz konspekt')}
            onClose={() => onDone(translate('Dodano do konspektu „{0}”.', saved.name))}
          />
        ) : plans.length > 0 ? (
          <PlaceInPlanForm
            exercise={exercise}
            plans={plans}
            groups={data.groups ?? []}
            action={action}
            onSubmit={save}
            onCancel={onClose}
          />
        ) : (
          <div class="modal-body">
            {list.loading ? (
              <LoadingState compact rows={2} />
            ) : list.error !== undefined ? (
              <ErrorState compact text={errorText(list.error)} />
            ) : (
              <EmptyState
                icon="NotebookPen"
                title={translate('Nie masz jeszcze konspektów')}
                text={translate('Utwórz konspekt w Pracowni zajęć, a potem dodawaj do niego ćwiczenia.')}
                action={<Button href="/panel/materialy">{translate('Przejdź do konspektów')}</Button>}
              />
            )}
          </div>
        )}
      </div>
    </Modal>
  );
}
