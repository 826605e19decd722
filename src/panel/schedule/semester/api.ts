import { apiPath, apiQuestion } from '../../../core/api';
import type { SemesterCopyPlan } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import type { CopyForm } from './copy-form';

export function previewCopy(form: CopyForm): Promise<SemesterCopyPlan> {
  return apiQuestion('/calendar/semester-copy/preview', {
    source_from: form.sourceFrom,
    source_to: form.sourceTo,
    target_from: form.targetFrom,
    ...(form.targetTo && { target_to: form.targetTo }),
    group_ids: form.groupIds,
    skip_closures: form.skipClosures,
  });
}

export function applyCopy(act: Act, { id, version }: SemesterCopyPlan): Promise<{ count?: number }> {
  return act(apiPath`/calendar/semester-copy/${id}/apply`, { version });
}
