import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { hapticFeedback } from '../../../../core/device';
import { useAction } from '../../../../core/hooks';
import { useAttachmentUploads } from './uploads';

export const longestBody = 6000;

type AddFiles = (files: File[]) => void;

function fileDropHandlers(addFiles: AddFiles, setDragging: (dragging: boolean) => void) {
  const takesOver = (event: DragEvent) => {
    const carriesFiles = !!event.dataTransfer?.types.includes('Files');
    if (carriesFiles) event.preventDefault();
    return carriesFiles;
  };
  return {
    onDragOver(event: DragEvent) {
      if (takesOver(event)) setDragging(true);
    },
    onDragLeave({ currentTarget, relatedTarget }: DragEvent) {
      if (!(currentTarget as Node).contains(relatedTarget as Node | null)) setDragging(false);
    },
    onDrop(event: DragEvent) {
      if (!takesOver(event)) return;
      setDragging(false);
      const files = [...(event.dataTransfer?.files ?? [])];
      if (files.length > 0) addFiles(files);
    },
  };
}

/** None beside a text: cells of a spreadsheet bring a picture of themselves. A copied file may bring its name or path. */
function clipboardFiles({ clipboardData }: ClipboardEvent): File[] {
  const files = [...(clipboardData?.files ?? [])];
  const text = clipboardData?.getData('text/plain') ?? '';
  return text && !files.some(({ name }) => text.includes(name)) ? [] : files;
}

interface Options {
  failureText: string;
  /** Says after the composer was closed that its message has gone out. */
  sentText: string;
}

/** What both composers share: files by button, drop and paste, one send at a time, and one line for what went wrong. */
export function useComposer({ failureText, sentText }: Options) {
  const uploads = useAttachmentUploads();
  const action = useAction();
  const [fault, setFault] = useState('');
  const [dragging, setDragging] = useState(false);
  const setError = (text: string) => {
    action.clear();
    setFault(text);
  };
  const addFiles: AddFiles = (files) => setError(uploads.add(files));

  return {
    uploads,
    error: fault || (action.error === undefined ? '' : errorText(action.error, failureText)),
    setError,
    sending: !!action.busy,
    addFiles,
    dragging,
    dropArea: fileDropHandlers(addFiles, setDragging),
    onPaste(event: ClipboardEvent) {
      const files = clipboardFiles(event);
      if (files.length === 0) return;
      event.preventDefault();
      addFiles(files);
    },
    /** Gives the answer. A closed composer gives none: the user may be writing something else by now. */
    async send<Answer>(write: (attachmentIds: string[] | undefined) => Promise<Answer>) {
      setFault('');
      let answer: Answer | undefined;
      const sending = async () => {
        answer = await uploads.send(write);
        hapticFeedback('success');
      };
      await action.run(sending, { notice: sentText });
      return uploads.closed ? undefined : answer;
    },
  };
}
