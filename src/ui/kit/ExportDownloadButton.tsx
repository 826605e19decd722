/*
 * Draws a button that hands a document's address and file name to `downloadDocument` and shows a
 * failure beneath itself. A ref blocks overlapping downloads, while state drives what is drawn.
 */
import type { ComponentChildren } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { errorText } from '../../core/api';
import { downloadDocument } from '../../core/api/download';
import { translate } from '../translation';
import { ErrorNote } from './ErrorNote';

export interface ExportDownloadButtonProps {
  /** The document's address, beginning with `/api/v1/`. */
  path: string;
  /** The name to save it under. */
  name: string;
  children?: ComponentChildren;
  /**
   * Replaces the default `small-link`; `export-download` is added in either case.
   */
  className?: string;
}

export function ExportDownloadButton({ path, name, children, className = 'small-link' }: ExportDownloadButtonProps) {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  // Two presses may come before the first one is drawn.
  const running = useRef(false);
  const download = async () => {
    // `busy` keeps its old value in this closure until the next render, whereas the ref changes at
    // once.
    if (running.current) return;
    running.current = true;
    setBusy(true);
    // Takes away the last failure, so that it does not stand beside a new attempt.
    setError('');
    try {
      await downloadDocument(path, name);
    } catch (failure) {
      setError(errorText(failure));
    } finally {
      // Runs after success and failure alike, so a failed download can be tried again.
      running.current = false;
      setBusy(false);
    }
  };
  return (
    <>
      <button type="button" class={`${className} export-download`} disabled={busy} onClick={download}>
        {busy ? translate('Pobieranie…') : children}
      </button>
      <ErrorNote>{error}</ErrorNote>
    </>
  );
}
