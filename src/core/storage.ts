/** Storage of this browser that never throws: blocked or full storage reads as empty and forgets writes. */
function guarded(area: () => Storage) {
  return {
    get(key: string): string | null {
      try {
        return area().getItem(key);
      } catch {
        return null;
      }
    },
    set(key: string, value: string): void {
      try {
        area().setItem(key, value);
      } catch {
        // Nothing to do: the value lives for this visit only.
      }
    },
    remove(key: string): void {
      try {
        area().removeItem(key);
      } catch {
        // See above.
      }
    },
  };
}

export const deviceStorage = guarded(() => localStorage);
export const visitStorage = guarded(() => sessionStorage);
