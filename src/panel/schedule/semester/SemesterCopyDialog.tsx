/*
 * Leads through the copy in one modal with three faces: form, plan and done. `usePreview` holds
 * the state: `prepare` turns the form into a plan, `apply` carries that plan out, and the face
 * follows from whether there is a result, a preview or neither. The form is kept here, above the
 * faces, so going back from the plan finds it as it was. One error element serves both form and
 * plan.
 */
import { errorCode } from '../../../core/api';
import { useForm, usePreview } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { warsawToday } from '../../../core/time';
import { Button, DialogFoot, Modal, useFaceFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { plannerErrorText } from '../closures';
import { DoneNote } from '../occurrence';
import { Refusal } from '../Refusal';
import { applyCopy, loadDaysOff, previewCopy } from './api';
import { CopyFields } from './CopyFields';
import { CopyPlan } from './CopyPlan';
import { type CopyForm, copyFormError, defaultCopyWindows } from './copy-form';
import { daysWithout } from './days-without';
import './semester.css';

interface Props {
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/** Copies the classes of one semester into the next: choose the periods, see the whole plan, create exactly that. */
export function SemesterCopyDialog({ data, act, onClose }: Props) {
  const editor = useForm<CopyForm>(() => ({
    ...defaultCopyWindows(warsawToday()),
    targetTo: '',
    groupIds: [],
    skipClosures: true,
  }));
  const { form } = editor;
  // The form is passed as a string because strings compare by content: a new form object with the
  // same values gives the same key.
  const copy = usePreview(JSON.stringify(form), {
    prepare: async () => {
      // Checked first, so that a form with a known problem sends no request.
      const problem = copyFormError(form);
      if (problem) throw new Error(problem);
      const plan = await previewCopy(form);
      // The plan has to come first: its two periods say for which days the closures are loaded.
      return { plan, empty: daysWithout(plan, await loadDaysOff(plan), data) };
    },
    // Sends the plan that was shown, by its id and version, and not the form.
    apply: ({ plan }) => applyCopy(act, plan),
  });
  const { preview, result } = copy;
  // A result outranks a preview, in the same order as the faces are chosen below; the two must
  // agree.
  const faces = useFaceFocus(result ? 'done' : preview ? 'plan' : 'form');
  // The title tells a plan that no longer holds, as with SCHEDULE_CONFLICT, from other failures. A
  // present preview means that applying failed, not preparing.
  const error = copy.error !== undefined && (
    <Refusal
      title={translate(
        /EXPIRED|CONFLICT/.test(errorCode(copy.error))
          ? 'Plan zmienił się od przygotowania podglądu'
          : 'Nie można skopiować semestru',
      )}
      error={copy.error}
    >
      {plannerErrorText(
        copy.error,
        translate(preview ? 'Nie udało się skopiować zajęć' : 'Nie udało się przygotować podglądu'),
      )}
    </Refusal>
  );

  // Locked only while the copy is being written; during the preparation the dialog can still be
  // closed.
  return (
    <Modal title={translate('Kopiuj semestr')} focusForm={false} locked={copy.busy === 'apply'} onClose={onClose}>
      <div ref={faces}>
        {result && <CopyDone count={result.count ?? 0} onClose={onClose} />}
        {!result && preview && <CopyPlan {...preview} skipsClosures={form.skipClosures} copy={copy} error={error} />}
        {!result && !preview && (
          <CopyFields groups={data.groups ?? []} editor={editor} copy={copy} error={error} onClose={onClose} />
        )}
      </div>
    </Modal>
  );
}

/**
 * The count is the number of planned items unless the server's answer brings its own.
 */
function CopyDone({ count, onClose }: { count: number; onClose: () => void }) {
  return (
    <>
      <div class="modal-body">
        <DoneNote
          title={translate('Skopiowano zajęcia: {0}', count)}
          text={translate('Nowe terminy są już w planie. Zapisy uczestników do grup pozostają bez zmian.')}
        />
      </div>
      <DialogFoot>
        <Button type="button" onClick={onClose}>
          {translate('Gotowe')}
        </Button>
      </DialogFoot>
    </>
  );
}
