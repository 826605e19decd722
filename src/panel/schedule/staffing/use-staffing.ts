import { useSearch } from 'wouter-preact';
import { errorText } from '../../../core/api';
import { useAction, useScreenRecords } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { loadStaffing } from './api';

export type Staffing = ReturnType<typeof useStaffing>;

/** The plan's records. Its writes and questions share one outcome: each step takes away what the last one said. */
export function useStaffing(onDone: Reload) {
  const records = useScreenRecords(loadStaffing, { key: useSearch(), onChange: 'keep', onDone });
  const question = useAction();
  const busy = records.busy || question.busy;

  const write: typeof records.write = (send, options) => {
    question.clear();
    return records.write(send, options);
  };

  return {
    data: records.data,
    loading: records.loading,
    busy,
    error: question.error === undefined ? records.error : errorText(question.error),
    notice: records.notice,
    write,
    /** For a form, which opens with a `clear` and keeps its own failure. */
    save: records.save,
    /** A step that changes nothing, so that nothing is loaded after it: the candidates, a preview. */
    ask: (name: string, work: () => Promise<void>) => {
      records.clear();
      return question.run(work, { name });
    },
    refresh: () => {
      question.clear();
      return records.refresh();
    },
    clear: () => {
      question.clear();
      records.clear();
    },
  };
}
