import { useLocationProperty } from 'wouter-preact/use-browser-location';

const readToken = () => new URLSearchParams(window.location.hash.slice(1)).get('token') ?? '';

/** The token of a private link, or "". It stands in the fragment, which never travels to a server. */
export function useFragmentToken(): string {
  return useLocationProperty(readToken);
}
