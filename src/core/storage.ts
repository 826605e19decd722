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
    /** Whether the value was kept. */
    set(key: string, value: string): boolean {
      try {
        area().setItem(key, value);
        return true;
      } catch {
        return false;
      }
    },
    remove(key: string): void {
      try {
        area().removeItem(key);
      } catch {
        // What cannot be reached cannot be read again either.
      }
    },
  };
}

export const deviceStorage = guarded(() => localStorage);
export const visitStorage = guarded(() => sessionStorage);
