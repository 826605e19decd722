import type { ComponentChildren } from 'preact';
import { failureText } from '../../../core/api';
import { downloadDocument } from '../../../core/api/download';
import { useAction } from '../../../core/hooks';
import { translate } from '../../translation';
import { ErrorNote } from '../states/ErrorNote';

interface ExportDownloadButtonProps {
  /** The document's address, beginning with `/api/v1/`. */
  path: string;
  /** The name to save it under. */
  name: string;
  children?: ComponentChildren;
  className?: string;
}

export function ExportDownloadButton({ path, name, children, className = 'small-link' }: ExportDownloadButtonProps) {
  const { run, busy, error } = useAction();
  return (
    <>
      <button
        type="button"
        class={`${className} export-download`}
        disabled={!!busy}
        onClick={() => run(() => downloadDocument(path, name))}
      >
        {busy ? translate('Pobieranie…') : children}
      </button>
      <ErrorNote>{failureText(error)}</ErrorNote>
    </>
  );
}
