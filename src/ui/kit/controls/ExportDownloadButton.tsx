/*
 * Draws a download button whose progress, failure and closing notice all come from `useAction`, so
 * it keeps no state itself. A press passes the download to `run`, along with the translated caveat
 * if there is one.
 */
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
  /** What to know about the file, told once it is there. */
  caveat?: string;
  /**
   * Gives way to the progress text while busy, together with any icon in it.
   */
  children?: ComponentChildren;
  /**
   * Takes the place of `small-link`, not of `export-download`.
   */
  className?: string;
}

export function ExportDownloadButton(props: ExportDownloadButtonProps) {
  const { path, name, caveat, children, className = 'small-link' } = props;
  // `busy` need not be a boolean, hence the `!!` where the button is disabled.
  const { run, busy, error, notice } = useAction();
  return (
    <>
      <button
        type="button"
        class={`${className} export-download`}
        disabled={!!busy}
        onClick={() => run(() => downloadDocument(path, name), { notice: caveat && translate(caveat) })}
      >
        {busy ? translate('Pobieranie…') : children}
      </button>
      <ErrorNote>{failureText(error)}</ErrorNote>
      {notice && (
        <p class="footnote" role="status">
          {notice}
        </p>
      )}
    </>
  );
}
