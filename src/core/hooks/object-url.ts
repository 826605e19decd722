import { useEffect, useState } from 'preact/hooks';

/** Gives an object URL that is the caller's to release, as `fetchStorePhoto` and `apiMedia` do. */
type UrlLoader = (signal: AbortSignal) => Promise<string>;

interface ObjectUrl {
  /** "" while it loads, after a failure and without a source. */
  url: string;
  error?: unknown;
}

const none: ObjectUrl = { url: '' };

/**
 * An address under which a picture or film can be shown: of a file on this device, or of what a loader fetches (a new
 * `key` fetches anew). It is released, and its loading aborted, once it is no longer shown. Null rests.
 */
export function useObjectUrl(file: Blob | null): ObjectUrl;
export function useObjectUrl(loader: UrlLoader | null, options: { key: string }): ObjectUrl;
export function useObjectUrl(source: Blob | UrlLoader | null, options?: { key: string }): ObjectUrl {
  const subject = typeof source === 'function' ? options?.key : source;
  const [shown, setShown] = useState<ObjectUrl & { subject: typeof subject }>();

  useEffect(() => {
    if (!source) return;
    const loading = new AbortController();
    const made = typeof source === 'function' ? source(loading.signal) : Promise.resolve(URL.createObjectURL(source));
    const show = (outcome: ObjectUrl) => {
      if (!loading.signal.aborted) setShown({ ...outcome, subject });
    };
    made.then(
      (url) => show({ url }),
      (error: unknown) => show({ url: '', error }),
    );
    return () => {
      loading.abort();
      setShown(undefined);
      made.then(URL.revokeObjectURL, () => {});
    };
  }, [subject]);

  return shown && shown.subject === subject ? shown : none;
}
