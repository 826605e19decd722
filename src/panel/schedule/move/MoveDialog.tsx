import { useEffect } from 'preact/hooks';
import { useForm, usePreview } from '../../../core/hooks';
import type { ClassOccurrence, ScheduleChangePreview } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { warsawDayKey, warsawToday } from '../../../core/time';
import { Modal, useFaceFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ChangeDoneNote } from '../occurrence';
import { applyMove, previewMove } from './api';
import { MoveChoice } from './MoveChoice';
import { MovePlan } from './MovePlan';
import type { MoveForm } from './move-form';
import './move.css';

export interface MoveDialogProps {
  occurrence: ClassOccurrence;
  /** The day it was dropped on, or its own one when the new day is chosen here. */
  day: string;
  user?: SessionUser;
  act?: Act;
  onClose: () => void;
  /**
   * Set by the work planner, whose dialog says more, leads to the editor for another hour, and prepares the plan by
   * itself when nothing is left to choose.
   */
  planner?: { edit: Edit };
}

/** Moves a class to another day at its own hour: choose, see the whole plan, confirm exactly that plan. */
export function MoveDialog({ occurrence, day, user, act, onClose, planner }: MoveDialogProps) {
  const editor = useForm<MoveForm>({ day, scope: 'one', reason: '', notify: true });
  const { form } = editor;
  const move = usePreview(`${form.day} ${form.scope}`, {
    prepare: () => previewMove(occurrence, form),
    apply: async (plan: ScheduleChangePreview) => {
      if (!act) throw new Error(translate('Brak akcji zapisu'));
      return applyMove(act, plan, form);
    },
  });
  const { preview, result } = move;

  const isDecided =
    !!planner && !occurrence.series_id && day !== warsawDayKey(occurrence.start) && day >= warsawToday();
  useEffect(() => {
    if (isDecided) void move.prepare();
  }, []);

  const title = translate(result ? 'Zmiana zapisana' : preview ? 'Sprawdź plan zmian' : 'Przenieś termin lub serię');
  const faces = useFaceFocus(title);
  return (
    <Modal
      title={title}
      subject={<b>{occurrence.name}</b>}
      locked={move.busy === 'apply'}
      focusForm={!isDecided}
      onClose={onClose}
    >
      <div ref={faces}>
        {result && (
          <ChangeDoneNote
            changeId={result.change_id}
            user={user}
            title={translate('Przeniesiono terminy: {0}', result.count ?? 1)}
            text={
              form.notify
                ? translate(
                    'Prowadzący i rodziny z kontem otrzymają jedno powiadomienie z dotychczasowym i nowym terminem.',
                  )
                : undefined
            }
            onClose={onClose}
          />
        )}
        {!result && preview && <MovePlan plan={preview} move={move} editor={editor} detailed={!!planner} />}
        {!result && !preview && (
          <MoveChoice
            occurrence={occurrence}
            move={move}
            editor={editor}
            openEditor={
              planner &&
              (() => {
                onClose();
                planner.edit('occurrences', occurrence);
              })
            }
          />
        )}
      </div>
    </Modal>
  );
}
