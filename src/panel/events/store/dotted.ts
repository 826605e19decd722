/** Short facts in one line, without those that are missing. */
export function dotted(...facts: (string | null | undefined | false)[]): string {
  return facts.filter(Boolean).join(' · ');
}
