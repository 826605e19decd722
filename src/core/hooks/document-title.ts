import { useEffect } from 'preact/hooks';

/** Names the browser's tab while a page is open, and gives the former title back when it closes. */
export function useDocumentTitle(name: string): void {
  useEffect(() => {
    const former = document.title;
    document.title = `${name} — Orvano`;
    return () => {
      document.title = former;
    };
  }, [name]);
}
