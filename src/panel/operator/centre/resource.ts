import { type Loaded, type LoadOptions, useDebounced, useLoad } from '../../../core/hooks';

/** What a tab shows. It stays until there is an answer to what is asked now. */
export function usePlatformResource<T>(load: () => Promise<T>, options: LoadOptions & { key: string }): Loaded<T> {
  return useLoad(load, { onChange: 'await', ...options });
}

/** What was typed into a search field, once the typing has paused. */
export function useAppliedQuery(typed: string): string {
  return useDebounced(typed, 300).trim();
}
